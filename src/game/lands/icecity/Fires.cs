namespace LanternsBelow;

/// <summary>Fires that warm all units near them.</summary>
public static class Fires
{
    static readonly Colour Gold = new(1.45f, 0.86f, 0.46f);

    /// <summary>The fire that is left for a while when a drum of oil has blown up.</summary>
    public static readonly Template BurningOil = new("Effects/BurningOil", it =>
    {
        it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/shots").Sprites["soot"], SortingLayer = Sorting.Floor, Order = 9 });
        SpellEffects.FireArea.Instantiate(parent: it);
        it.AddChild("Glow", new(0, 0.4f)).Add(new Lamp { Colour = Gold, Radius = 9, Height = 1.5f, Intensity = 1.4f, Flicker = 0.25f });
        it.Add<Warmth>();
        it.DestroyAfter(seconds: 8);
    });

    /// <summary>Makes a drum blow up when it is shot, and leave burning oil. The damage is low, since a boss may hit the drum beside the hero.</summary>
    public static Template Burning(this Template drum) => drum.Breakable(3, "metal").With(it =>
        it.Add(new ExplosiveItem { damage = new(DamageType.Fire, 9), radius = 2.2f, explosionSoot = BurningOil, vibrationSetting = new(0.6f, 0.3f) }));

    /// <param name="cold">how it looks when it is out</param>
    public static Template Stove(this Template cold, string name, bool isLit) => new("Props/" + name, it =>
    {
        cold.Extend(it);
        it.Add<SpriteOutline>();
        var fire = it.AddChild("Fire");
        Props.Standing("expedition", "lit_stove").Lit(new(0, 0.3f), Gold, 5.5f).Sparking(new(0, 0.5f), Props.ember).Extend(fire);
        fire.Get<SpriteOrder>()!.sortingOrderTweak = 1;
        fire.AddChild("Thaw", at: new(0, -0.1f))
            .Add(new SpriteRenderer { Sprite = Sheet.Load("world/expedition").Sprites["thaw"], SortingLayer = Sorting.Floor, Order = 7 });
        fire.Add(new EnvironmentSoundPlayer { soundToPlay = [AudioClip.Load("backgrounds/stove_ticking")], soundVolume = 0.5f, type = AudioType.Environment });
        fire.Add<Warmth>();
        it.Add(new Stove { fire = fire, isLit = isLit });
    });

    public static Template Melting(this Template ice, int health) => ice.Breakable(health, "glass").With(it => it.Add<Melts>());
}

/// <summary>Makes ice melt that stands beside a fire.</summary>
public sealed class Melts : Component
{
    const float NearDistance = 2.3f; // tiles
    const float MeltTime = 5; // seconds

    float meltedFor;

    protected override void Frame()
    {
        if (!Warmth.IsAt(Position, NearDistance)) return;
        meltedFor += Time.Delta;
        if (meltedFor < MeltTime) return;
        Props.Puddle.Instantiate(Position, parent: Object.Parent);
        SoundManager.PlayAt("effects/ice_crack", Position);
        Object.Active = false;
        ZoneManager.instance?.AdjustNavMaps();
    }
}
