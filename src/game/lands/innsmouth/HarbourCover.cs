namespace LanternsBelow;

/// <summary>A block of ice as cover, which melts in four steps: one for each second that a unit leans on it, and for each six points of damage.</summary>
public sealed class IceBlock : Unit
{
    const float LeaningTime = 1; // seconds a step
    const float DamagePerStep = 6;

    static readonly Vector2[] footprints = [new(1.15f, 0.65f), new(1, 0.6f), new(0.85f, 0.55f), new(0.7f, 0.45f)]; // before each step

    float melted; // steps, with the part of the next one
    int step; // the last that was shown
    double leanedOnAt;

    public static void AddTo(SceneObject ice)
    {
        ice.AddHitBox(new(0, 0.5f), new(1.15f, 1), Layers.Item);
        ice.Add<IceBlock>();
    }

    protected override void Wake() => type = UnitType.Item;

    public override void SetDamage(Damage damage, Vector2 hitPoint) => Melt(damage.value * (damage.type == DamageType.Fire ? 2 : 1) / DamagePerStep);

    protected override void ContactStayed(Collider mine, Collider other)
    {
        bool isLeaning = !mine.IsTrigger && !other.IsTrigger && other.Object.Get<Unit>() is { type: not UnitType.Item };
        if (!isLeaning || Time.Now == leanedOnAt) return; // two units that lean on it do not melt it twice as fast
        leanedOnAt = Time.Now;
        Melt(Time.Delta / LeaningTime);
    }

    void Melt(float steps)
    {
        melted += steps;
        if ((int)melted <= step) return;
        step = (int)melted;
        SoundManager.PlayAt("effects/ice_crack", Position, volume: 0.6f);
        if (step < footprints.Length) Shrink();
        else Object.Active = false;
        ZoneManager.instance?.AdjustNavMaps();
    }

    void Shrink()
    {
        Get<SpriteRenderer>()!.Sprite = Sheet.Load("world/innsmouth").Sprites[$"ice_block{step + 1}"];
        var footprint = footprints[step];
        foreach (var it in Object.AllBelow<BoxCollider>())
            it.Size = it.IsTrigger ? footprint with { Y = 1 - 0.2f * step } : footprint; // the trigger is what shots hit, and as high as the block
        Get<ShadowCaster>()?.Size = footprint;
    }
}

/// <summary>Luggage on wheels as cover: a blow or a shot sends it off, away from the hero.</summary>
public sealed class LuggageTrolley : Unit
{
    const float LongestDistance = 9; // tiles

    public static void AddTo(SceneObject trolley)
    {
        trolley.Get<SpriteOrder>()!.isStatic = false;
        trolley.AddHitBox(new(0, 0.5f), new(1.7f, 0.9f), Layers.Item);
        trolley.Add(new Rolls { effects = [EffectWords.Read("Physical 4"), EffectWords.Read("Push 300")], sounds = AudioClip.LoadTakes("effects/luggage") });
        trolley.Add<LuggageTrolley>();
    }

    protected override void Wake() => type = UnitType.Item;

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (PlayerManager.instancePlayer is { } hero) Get<Rolls>()!.Roll(new(hero.Position.X > Position.X ? -1 : 1, 0), LongestDistance);
    }
}
