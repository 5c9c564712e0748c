using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Hazards of the harbour, each of which is heard before it comes.</summary>
public static class HarbourHazards
{
    /// <summary>Wind that blows out of an alley towards the water. The alleys of a street blow one after the other.</summary>
    public static readonly Template Gust = new("Innsmouth/Gust", it =>
    {
        const float Length = 7, Width = 2.2f;
        it.Add(new BoxCollider { Size = new(Width, Length), Offset = new(0, -Length / 2), IsTrigger = true });
        var breath = it.AddChild("Wind").Add(new Particles
        {
            Sprites = [Sheet.Load("world/doors").Sprites["draught_steep"]], Rate = 36, Lifetime = (0.8f, 1.1f), Speed = (6, 8), Direction = -90, Spread = 4,
            Area = new(Width - 0.5f, 0.6f),
            Colour = new(1.2f, 1.75f, 1.9f, 1), Glow = 0.6f, SortingLayer = Sorting.Effects,
        });
        it.Add(new Gust
        {
            flow = new(0, -3.6f), every = 7.5f, lasts = 2.4f, shelter = Layers.Item, particles = breath, sounds = AudioClip.LoadTakes("effects/gust"),
        });
    });

    public static readonly Template
        /// <summary>A wheel that puts out the fire pits of its room. Beside it the hero finds aid kits.</summary>
        FlueWheel = new("Innsmouth/FlueWheel", it =>
        {
            it.BeUsable(Props.Solid("innsmouth", "flue_wheel", 1));
            FlueWheel wheel = new();
            it.Add(new Rhythm { beat = 1.3f, rest = 1.4f, warning = 0.8f });
            it.UsedOnce(Sound("effects/wheel_turn"), Do(wheel.Shut), Line(Texts.ItGoesOutLikeAnOldQuarrel),
                Drop(items: ["AidKit_Small", "AidKit_Medium", "AidKit_Big"]));
            it.Add(new MiniQuestHelper { templateName = "FlueWheel" });
            it.Add(wheel);
        });

    internal static Template Melting(this Template block) => block.With(it =>
    {
        it.AddHitBox(new(0, 0.5f), new(1.15f, 1), Layers.Item);
        it.Add<IceBlock>();
    });

    internal static Template StayingDry(this Template step) => step.With(it => it.Add<DryStep>());

    internal static Template OnWheels(this Template trolley) => trolley.With(it =>
    {
        it.Get<SpriteOrder>()!.isStatic = false;
        it.AddHitBox(new(0, 0.5f), new(1.7f, 0.9f), Layers.Item);
        it.Add(new Rolls { effects = [EffectWords.Read("Physical 4"), EffectWords.Read("Push 300")], sounds = AudioClip.LoadTakes("effects/luggage") });
        it.Add<LuggageTrolley>();
    });
}

/// <summary>The wind of one alley, which waits for its turn in the street.</summary>
public sealed class Gust : Drift
{
    const float AlleyDistance = 8; // tiles

    /// <summary>Makes each alley blow a third of the interval after the one to its left. The fourth blows with the first.</summary>
    protected override void FirstFrame() => first = 1.5f + Object.LocalPosition.X / AlleyDistance % 3 * every / 3;
}

/// <summary>A block of ice as cover. It loses one of four sizes for each second that a unit leans on it, and for each six points of damage.</summary>
public sealed class IceBlock : Unit
{
    const int Sizes = 4;
    const float PointsOfASize = 6, LeaningTime = 1;

    static readonly Vector2[] footprints = [new(1.15f, 0.65f), new(1, 0.6f), new(0.85f, 0.55f), new(0.7f, 0.45f)];

    float sizesLost;
    double lastLeaningAt;

    /// <summary>0 is the largest.</summary>
    int size;

    public override void SetDamage(Damage damage, Vector2 hitPoint) => Melt(damage.value * (damage.type == DamageType.Fire ? 2 : 1) / PointsOfASize);

    protected override void Wake() => type = UnitType.Item;

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (mine.IsTrigger || other.IsTrigger || Time.Now == lastLeaningAt || other.Object.Get<Unit>() is null or { type: UnitType.Item }) return;
        lastLeaningAt = Time.Now; // two units that lean on it do not melt it twice as fast
        Melt(Time.Delta / LeaningTime);
    }

    void Melt(float sizes)
    {
        sizesLost += sizes;
        if ((int)sizesLost <= size) return;
        size = (int)sizesLost;
        SoundManager.PlayAt("effects/ice_crack", Position, volume: 0.6f);
        if (size >= Sizes) Object.Active = false;
        else
        {
            Get<SpriteRenderer>()!.Sprite = Sheet.Load("world/innsmouth").Sprites[$"ice_block{size + 1}"];
            var footprint = footprints[size];
            foreach (var it in Object.AllBelow<BoxCollider>())
                it.Size = it.IsTrigger ? footprint with { Y = 1 - 0.2f * size } : footprint; // the trigger is what shots hit, and as high as the block
            Get<ShadowCaster>()?.Size = footprint;
        }
        ZoneManager.instance?.AdjustNavMaps();
    }
}

/// <summary>Puts out all fire pits of its room for good.</summary>
public sealed class FlueWheel : Component
{
    public void Shut()
    {
        Get<Rhythm>()!.Enabled = false;
        foreach (var pit in Object.GetAbove<Room>()!.roomPropsContainer.AllBelow<FireTrap>()) pit.Deactivate();
    }

    protected override void FirstFrame()
    {
        if (Get<RoomObjectTrigger>()!.isUsed) Shut(); // before the zone was saved
    }
}

/// <summary>Cover on wheels: a blow or a shot sends it off, away from the hero.</summary>
public sealed class LuggageTrolley : Unit
{
    const float LongestDistance = 9;

    protected override void Wake() => type = UnitType.Item;

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (PlayerManager.instancePlayer is { } hero) Get<Rolls>()!.Roll(new(hero.Position.X > Position.X ? -1 : 1, 0), LongestDistance);
    }
}
