using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A bell at a grave, in case somebody was buried too soon. Used or struck, it makes all dead near it turn their heads and wait.</summary>
public sealed class GraveBell : Unit, IInteractiveItem, IKept
{
    public const float Reach = 5, Spell = 3;
    const float Rest = 12;

    static readonly Colour Sounding = new(0.75f, 0.85f, 1.2f);

    /// <summary>Its string breaks.</summary>
    public bool isOnce;
    public Action OnRing = () => { };

    Line ripple = null!;
    double stillUntil = double.NegativeInfinity, rung = double.NegativeInfinity;

    public bool isActivate => Time.Now < stillUntil;

    public string[] kept
    {
        get => isOnce && double.IsPositiveInfinity(stillUntil) ? ["rung"] : [];
        set => stillUntil = value is ["rung"] ? double.PositiveInfinity : stillUntil;
    }

    public static bool IsDead(UnitEnemy it) => it is ConstructBig or ZombieGenerator || it.monsterRace is EnemyRace.Undead or EnemyRace.Skeleton;

    public void Use(UnitPlayer player) => Ring();
    public override void SetDamage(Damage damage, Vector2 hitPoint) => Ring();

    void Ring()
    {
        if (isActivate) return;
        (rung, stillUntil) = (Time.Now, isOnce ? double.PositiveInfinity : Time.Now + Rest);
        this.Outline(false);
        SoundManager.PlayAt(AudioClip.LoadTakes("effects/grave_bell"), Position);
        Object.GetAbove<Room>()!.Heed(it => IsDead(it) && Vector2.Distance(it.Position, Position) <= Reach, Spell, Position);
        OnRing();
    }

    protected override void Wake()
    {
        type = UnitType.Item;
        ripple = Object.AddRing(width: 0.07f, Sorting.EnemyBodies);
        ripple.Object.LocalScale = default;
    }

    /// <summary>How far it is heard is seen.</summary>
    protected override void Frame()
    {
        float part = (float)(Time.Now - rung) / 0.5f;
        if (part > 3) return;
        ripple.Object.LocalScale = new(Reach * MathF.Sqrt(Math.Min(1, part)));
        ripple.Colour = Sounding with { A = Math.Clamp(1 - part / 3, 0, 1) };
    }
}

/// <summary>Who walks in a row of pegs wakes two who sleep in it; once a row. The gravel between is safe.</summary>
public sealed class DeadRow : Component, IKept, ITrouble
{
    const float Beside = 2.2f;

    static Template[] Sleepers => [Skeleton.Template, SlowZombie.Template];

    bool isAwake;

    public string[] kept
    {
        get => isAwake ? ["awake"] : [];
        set => isAwake = value is ["awake"];
    }

    protected override void Wake()
    {
        foreach (var it in Sleepers) it.Foresee();
    }

    protected override void ContactBegan(Collider mine, Collider other)
    {
        if (isAwake || other.IsTrigger || other.Object.Tag != "Player" || Object.GetAbove<Room>() is not { } room) return;
        isAwake = true;
        SoundManager.PlayAt(AudioClip.LoadTakes("effects/coffin_lid"), Position);
        foreach (int side in (int[])[-1, 1])
        {
            Vector2 place = new(other.Object.Position.X + side * Beside, Position.Y - 0.3f);
            if (room.IsPointWithinRoom(place)) room.AddEnemy(Sleepers[Rng.Int(0, Sleepers.Length)], place).alwaysSeePlayer = true;
        }
    }
}

/// <summary>The first rooms of the churchyard: the bell at the gate, the rows of pegs, and angels with urns.</summary>
public static class FirstPlots
{
    const float RowHeight = 0.5f;

    public static readonly Template
        /// <summary>Whoever is rung for comes all night.</summary>
        BellRope = new("Graveyard/BellRope", it =>
        {
            it.BeSpot();
            var stroke = Sound("effects/grave_bell");
            AnswerItem Ring(int text, string company, params float[] later) =>
                Answer(text, [Company(company), stroke, .. later.Select(it => Later(it, stroke)), Later(2, Line(12009))]).Ends();
            it.Asks(Talk(12003, "", 12004, Ring(12005, "Up Before the Bell"), Ring(12006, "Mourners", 0.6f), Ring(12007, "Guests", 0.6f, 1.2f), Answer(12008)));
        }),

        Bell = new("Graveyard/GraveBell", it =>
        {
            AddBell(it, isOnce: false);
            it.MetOnce(2, Line(12020));
        }),
        PotterBell = new("Graveyard/PottersBell", it => AddBell(it, isOnce: true)),

        Row = new("Graveyard/DeadRow", it =>
        {
            foreach (int side in (int[])[-1, 1]) it.Add(new BoxCollider { Size = new(7, RowHeight), Offset = new(side * 5.2f, -0.05f), IsTrigger = true });
            it.Add<DeadRow>();
        }),

        UrnAngel = new("Graveyard/UrnAngel", it =>
        {
            GraveyardProps.UrnAngel.Shadowed().Extend(it);
            var trap = Hazards.StoneTrap.Instantiate<StoneTrap>(new(0, -1), parent: it);
            trap.stone.Get<SpriteRenderer>()!.Sprite = StoryThings.Picture("churchyard/urn");
            (trap.stone.LocalPosition, trap.effects) = (new(0, 1.9f), [EffectWords.Read("Physical 5"), EffectWords.Read("Stun 60~1")]);
        }),

        /// <summary>It has no shadow, and manners.</summary>
        ShadowlessAngel = new("Graveyard/ShadowlessAngel", it =>
        {
            it.BeUsable(GraveyardProps.UrnAngel);
            it.UsedOnce(Line(12040));
        });

    static void AddBell(SceneObject it, bool isOnce)
    {
        GraveyardProps.GraveBell.Extend(it);
        it.Add<SpriteOutline>();
        it.AddHitBox(new(0, 0.6f), new(0.6f, 1), Layers.Item);
        it.Add(new GraveBell { isOnce = isOnce });
    }
}

/// <summary>Two winds cross in a bend and carry shots: with them a ball flies to the end of the lane, against them it drops after four tiles. Feet they leave alone.</summary>
public static class WhistlingCorner
{
    const float Against = 4, Along = 18, Pace = 7.5f;

    public static readonly Template East = Wind("WindEast", Vector2.UnitX, new(17, 7), "spindrift"), North = Wind("WindNorth", Vector2.UnitY, new(7, 7.4f), "spindrift_steep");

    static Template Wind(string name, Vector2 way, Vector2 size, string picture) => new("Graveyard/" + name, it =>
    {
        it.Add(new BoxCollider { Size = size, IsTrigger = true });
        var snow = it.AddChild("Snow").Add(new Particles
        {
            Sprites = [StoryThings.Picture("churchyard/" + picture)], Rate = 22, Lifetime = (0.8f, 1.3f), Speed = (Pace, Pace + 3),
            Direction = AngleHelper.Vector2Angle(way), Spread = 3, Area = size * 0.9f, SortingLayer = Sorting.Effects,
            Colour = new(1, 1, 1.05f, 0.8f), EndColour = new(1, 1, 1.05f, 0), Glow = 0.35f,
        });
        it.Add(new Drift { flow = way * 0.02f, shots = (Against, Along), particles = snow, sounds = AudioClip.LoadTakes("effects/gust") });
    });
}
