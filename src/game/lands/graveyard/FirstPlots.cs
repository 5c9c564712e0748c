using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Things in the first rooms of the churchyard: the bell at the gate, rows of graves, and angels with urns.</summary>
public static class FirstPlots
{
    const float RowHeight = 0.5f;

    public static readonly Template
        /// <summary>A bell rope: the number of strokes decides which enemies come from then on in this zone.</summary>
        BellRope = new("Graveyard/BellRope", it =>
        {
            it.BeSpot();
            var stroke = Sound("effects/grave_bell");
            AnswerItem Ring(int text, string enemies, params float[] nextStrokesAfter) =>
                Answer(text, [ChangeEnemies(enemies), stroke, .. nextStrokesAfter.Select(seconds => Later(seconds, stroke)),
                    Later(2, Line(Texts.SmallerBellAnswers))]).Ends();
            it.Asks(Talk(Texts.BellRope, "", Texts.WarmAsIfSomebodyHadJustLet, Answer(Texts.LetItHang), Ring(Texts.RingOnce, "Up Before the Bell"),
                Ring(Texts.RingTwice, "Mourners", 0.6f),
                Ring(Texts.RingThreeTimes, "Guests", 0.6f, 1.2f)));
        }),

        Bell = new("Graveyard/GraveBell", it =>
        {
            AddBell(it, isOnce: false);
            it.MetOnce(2, Line(Texts.BellOnAStringInCase)); // also in a fight, since it helps there
        }),
        PotterBell = new("Graveyard/PottersBell", it => AddBell(it, isOnce: true)),

        /// <summary>A row of graves out of which enemies rise.</summary>
        Row = new("Graveyard/DeadRow", it =>
        {
            foreach (int side in (int[])[-1, 1]) it.Add(new BoxCollider { Size = new(7, RowHeight), Offset = new(side * 5.2f, -0.05f), IsTrigger = true });
            it.Add<DeadRow>();
        }),

        /// <summary>An angel that drops its urn on the hero when he passes.</summary>
        UrnAngel = new("Graveyard/UrnAngel", it =>
        {
            GraveyardProps.UrnAngel.Shadowed().Extend(it);
            var trap = Hazards.StoneTrap.Instantiate<StoneTrap>(new(0, -1), parent: it);
            trap.stone.Get<SpriteRenderer>()!.Sprite = StoryThings.Picture("churchyard/urn");
            trap.stone.LocalPosition = new(0, 1.9f);
            trap.effects = [EffectWords.Read("Physical 5"), EffectWords.Read("Stun 60~1")]; // slows by 60 percent for a second
        }),

        /// <summary>An angel that drops no urn. Unlike the others it has no shadow.</summary>
        ShadowlessAngel = new("Graveyard/ShadowlessAngel", it =>
        {
            it.BeUsable(GraveyardProps.UrnAngel);
            it.UsedOnce(Line(Texts.SixDropTheirUrns));
        });

    static void AddBell(SceneObject it, bool isOnce)
    {
        GraveyardProps.GraveBell.Extend(it);
        it.Add<SpriteOutline>();
        it.AddHitBox(at: new(0, 0.6f), size: new(0.6f, 1), Layers.Item);
        it.Add(new GraveBell { isOnce = isOnce });
    }
}

/// <summary>A row of graves. Two enemies rise when the hero walks into it, once; the gravel between the rows is safe.</summary>
public sealed class DeadRow : Component, ISavedThing, ITrouble
{
    const float UndeadDistance = 2.2f;

    static Template[] Undead => [Skeleton.Template, SlowZombie.Template];

    bool isAwake;

    public string[] savedState { get => isAwake ? ["awake"] : []; set => isAwake = value is ["awake"]; }

    protected override void Wake()
    {
        foreach (var it in Undead) it.Preload();
    }

    protected override void ContactBegan(Collider mine, Collider other)
    {
        if (isAwake || Feet.Of(other) is not UnitPlayer || Object.GetAbove<Room>() is not { } room) return;
        isAwake = true;
        SoundManager.PlayAt("effects/coffin_lid", Position);
        foreach (int side in (int[])[-1, 1])
        {
            Vector2 place = new(other.Object.Position.X + side * UndeadDistance, Position.Y - 0.3f);
            if (room.IsPointWithinRoom(place)) room.AddEnemy(Undead[Rng.Int(0, Undead.Length)], place).alwaysSeePlayer = true;
        }
    }
}
