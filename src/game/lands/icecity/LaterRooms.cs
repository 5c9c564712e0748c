using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The lid lies beside the vat. To put it on takes a moment, and one has to stand in front of it for so long.</summary>
public sealed class VatLid : Component, IInteractiveItem
{
    const float Lifting = 1.5f, Holds = 1.4f;

    static readonly Vector2 Beside = new(-1.1f, -1.25f), OnTop = new(0, 0.35f);

    double since;
    bool isLifting, isOn;
    ShoggothGenerator? vat;

    public bool isActivate => isOn || isLifting || vat is not { isDead: false };

    public static readonly Template Template = new("IceCity/VatLid", it =>
    {
        it.Add(new BoxCollider { Size = new(2.6f, 2.2f), Offset = new(0, -0.7f), IsTrigger = true });
        it.Add(new RoomItem());
        it.AddChild("Lid", Beside).Add(new SpriteRenderer { Sprite = StoryThings.Picture("icecity/vat_lid"), SortingLayer = Sorting.Floor, Order = 25 });
        it.Add<VatLid>();
    });

    public void Use(UnitPlayer player)
    {
        (isLifting, since) = (true, Time.Now);
        SoundManager.PlayAt(AudioClip.LoadTakes("effects/clank"), Position, 0.6f);
    }

    protected override void FirstFrame() => vat = Object.GetAbove<Room>()!.enemiesContainer.AllBelow<ShoggothGenerator>().MinBy(it => Vector2.Distance(it.Position, Position));

    protected override void Frame()
    {
        vat ??= Object.GetAbove<Room>()!.enemiesContainer.AllBelow<ShoggothGenerator>().MinBy(it => Vector2.Distance(it.Position, Position));
        if (!isLifting || PlayerManager.instancePlayer is not { } hero) return;
        if (Vector2.Distance(hero.Position, Position - new Vector2(0, 1.1f)) > Holds) isLifting = false; // he let go
        else if (Time.Now > since + Lifting) Shut();
    }

    void Shut()
    {
        (isLifting, isOn) = (false, true);
        SoundManager.PlayAt(AudioClip.LoadTakes("effects/clank"), Position);
        Line(16122).Run(this);
        vat!.Die();
        var lid = Object.Find("Lid")!;
        lid.LocalPosition = OnTop;
        lid.Get<SpriteRenderer>()!.SortingLayer = Sorting.EnemyBodies;
    }
}

/// <summary>Out of a gate, in its turn. Whoever runs with it arrives sooner; whoever does not grows cold.</summary>
public sealed class Draught : Drift
{
    const float Turn = 4, Rest = 0.5f, Length = 10, Width = 2.8f;

    public static readonly Template[] All = [Make("Right", new(1, 0), 0), Make("Up", new(0, 1), 1), Make("Left", new(-1, 0), 2)];

    static Template Make(string name, Vector2 way, int turn) => new("IceCity/Draught" + name, it =>
    {
        it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/traps").Sprites["vent"], SortingLayer = Sorting.Floor, Order = 20 });
        it.Add(new BoxCollider { Size = new Vector2(Width) + Vector2.Abs(way) * (Length - Width), Offset = way * Length / 2, IsTrigger = true });
        var snow = it.AddChild("Wind").Add(new Particles
        {
            Sprites = [Sheet.Load("world/doors").Sprites[way.Y == 0 ? "draught" : "draught_steep"]], Rate = 64, Lifetime = (1, 1.4f), Speed = (7, 9), Scale = (1, 2), Direction = AngleHelper.Vector2Angle(way), Spread = 3,
            Area = new Vector2(Width - 0.4f) * (Vector2.One - Vector2.Abs(way)) + new Vector2(0.3f), Colour = new(1.1f, 1.7f, 2.6f, 0.85f), Glow = 0.7f, SortingLayer = Sorting.Effects,
        });
        it.Add(new Draught { flow = way * 2.2f, every = 3 * (Turn + Rest), lasts = Turn, first = 1.5f + turn * (Turn + Rest), shelter = Layers.Item, particles = snow, sounds = AudioClip.LoadTakes("effects/gate_groan") });
    });

    protected override Vector2 ForceOn(Unit unit, Body body)
    {
        if (unit is UnitPlayer && Vector2.Dot(body.Velocity, flow) <= 0.5f) Cold.OfHero!.Feel();
        return base.ForceOn(unit, body);
    }
}

/// <summary>They hang among the carcasses with their feet up, and smell breath.</summary>
public static class MeatSafe
{
    const float Smells = 3.1f;

    public static readonly Template SleepingGhast = new("IceCity/SleepingGhast", it =>
    {
        it.Layer = Layers.Enemy;
        it.AddHitBox(1.1f);
        it.Add(new CircleCollider { Radius = 0.35f });
        it.AddChild("Shadow").Add(new SpriteRenderer { Sprite = Sheet.Load("world/effects").Sprites["shadow"], Colour = new(0, 0, 0, 0.5f), SortingLayer = Sorting.Floor, Order = 100 });
        var figure = it.AddChild("Figure", new(0, 2.1f));
        figure.LocalRotation = 180;
        figure.Add(new SpriteRenderer { SortingLayer = Sorting.Player, Colour = new(0.75f, 0.82f, 1), Glow = 0.15f });
        figure.Add(new SpriteOrder { referenceSceneObject = it });
        figure.Add(new Animator(new("creatures/ghast")) { Speed = 0.3f });
        figure.Add(new Sways { degrees = 3, seconds = 5 });
        it.Add(new Sleeper { enemy = Ghast.Template, wakesWithin = Smells, wakesFor = Wakes.Breath | Wakes.Blow });
    });
}
