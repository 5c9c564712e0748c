namespace LanternsBelow;

/// <summary>A blast that something else sets off, as often as it likes.</summary>
public class ExplosionComponent : Component
{
    public float radius = 1.5f;
    public Layer hitMask = Layers.Player | Layers.Enemy | Layers.Item;
    public List<Damage> allDamage = [];
    public List<EffectContainer> specialEffects = [];
    public VibrationSetting? vibrationSetting;
    public Template? explosionViewTemplate = Explosions.View;
    public AudioClip[] explosionSound = AudioClip.LoadTakes("effects/explosion");

    public virtual void Explode()
    {
        SoundManager.PlayAt(explosionSound, Position);
        Blast.Show(explosionViewTemplate, Position);
        foreach (var unit in Blast.FindUnits(Position, radius, hitMask))
            if (IsHit(unit)) Hit(unit);
        if (vibrationSetting is { lifeTimeSc: > 0 } rumble) GlobalInputManager.Vibration(rumble.intensity, rumble.lifeTimeSc);
    }

    protected virtual bool IsHit(Unit unit) => true;

    /// <summary>Hurts a unit. Blood flies where somebody stands; but the hero is thrown back from the middle, and hurt less the further off he is.</summary>
    void Hit(Unit unit)
    {
        var hero = unit as UnitPlayer;
        foreach (var damage in allDamage)
        {
            if (hero?.IsInvulnerable() == false && damage.from == null) hero.assailants.Add(Object, damage.value);
            unit.SetDamage(hero != null && !damage.isPeriodic ? Blast.Weaken(damage, hero, Position, radius) : damage, hero != null ? Position : unit.Position);
        }
        unit.SetEffects(specialEffects, Position);
    }
}

/// <summary>Something that explodes and is gone: a barrel, a grenade, a mine.</summary>
public class ExplosiveItem : ExplosionComponent
{
    const float explosionEffectorTTL = 0.25f, explosionLightTTL = 0.5f;
    const int maxRemainsCount = 5;

    /// <summary>Seconds for which flames lick at what has burnt, at least: they take a moment to grow.</summary>
    const float LeastBlaze = 1;

    public Template[] resultItems = [];
    public Template? explosionSoot = Explosions.Soot;
    public float ttlAfterExplosion = 0.25f;
    public DamageMethod damageMethodOverride;
    public Colour lightColour = Explosions.Fire;

    /// <summary>How hard it throws people about.</summary>
    public float force = 40;

    public Damage damage { get => allDamage[0]; set => allDamage = [value]; }

    AreaForce? effector;
    Lamp? explosionLight;
    bool hasExploded;

    /// <summary>Makes it as new, also when it comes out of a pool.</summary>
    public void Initialize()
    {
        effector ??= Object.AddChild("Effector").Add(new AreaForce { Strength = force, Layers = Layers.Player | Layers.Enemy });
        explosionLight ??= Object.AddChild("ExplosionLight").Add(new Lamp { Colour = lightColour, Radius = 6 });
        effector.Radius = radius;
        effector.Enabled = false;
        explosionLight.Enabled = false;
        hasExploded = false;
        SetSeen(true);
    }

    public override void Explode()
    {
        hasExploded = true;
        CameraManager.Instance?.Shake(1, 0.2f);
        LeaveRemains();
        if (damageMethodOverride != DamageMethod.Unspecified) damage = damage.With(damageMethodOverride, damage.value);
        base.Explode();
        SetSeen(false);
        StartRoutine(BurnOut());
    }

    protected override void FirstFrame() => Initialize();

    /// <summary>Ends its fire when the hero leaves while it burns.</summary>
    protected override void SwitchedOff()
    {
        if (hasExploded) Object.Active = false;
    }

    /// <summary>Tells whether it hurts a unit. Whoever is safe from his own mines feels nothing of them.</summary>
    protected override bool IsHit(Unit unit) => unit.Object != Object && (unit is not UnitPlayer hero || hero.IsVulnerableToDamageMethod(damage.method));

    void LeaveRemains()
    {
        if (ZoneManager.instance?.actualRoom is not { } room) return;
        for (int i = resultItems.Length == 0 ? 0 : Rng.Int(1, maxRemainsCount + 1); i > 0; i--)
        {
            var place = Position + new Vector2(Rng.Real(-1, 1), Rng.Real(-1, 1));
            resultItems[Rng.Int(0, resultItems.Length)].Instantiate(PixelHelper.SnapToPixel(place), parent: room.stainsContainer);
        }
        explosionSoot?.Instantiate(PixelHelper.SnapToPixel(Position), parent: room.stainsContainer);
        if (damage.type != DamageType.Fire || explosionSoot != Explosions.Soot) return; // others leave something of their own
        var flames = ZoneManager.instance.pool.GetObject<FireAreaVFX>(SpellEffects.FireArea);
        flames.Position = Position;
        flames.Destroy(Math.Max(LeastBlaze, ttlAfterExplosion));
    }

    void SetSeen(bool isSeen)
    {
        Object.GetBelow<SpriteRenderer>()?.Enabled = isSeen;
        Get<ShadowCaster>()?.Enabled = isSeen;
        foreach (var it in Object.AllBelow<Collider>()) it.Enabled = isSeen;
    }

    IEnumerator<Wait> BurnOut()
    {
        effector?.Enabled = true;
        explosionLight?.Enabled = true;
        float end = Math.Max(ttlAfterExplosion, explosionLightTTL);
        for (float passed = 0; passed < end; passed += Time.Delta)
        {
            if (passed >= explosionEffectorTTL) effector?.Enabled = false;
            explosionLight?.Intensity = 1 - MathF.Pow(Math.Min(1, passed / explosionLightTTL), 2);
            if (passed >= explosionLightTTL) explosionLight?.Enabled = false;
            yield return Wait.Frame;
        }
        Object.Active = false;
    }
}

/// <summary>What is seen of explosions, and what they leave.</summary>
public static class Explosions
{
    /// <summary>The light of a usual one.</summary>
    public static readonly Colour Fire = new(2.4f, 1.5f, 0.7f);

    public static readonly Template
        View = Make("", Colour.White),
        Soot = new("Effects/Soot",
            it => it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/shots").Sprites["soot"], SortingLayer = Sorting.Floor, Order = 9, Colour = new(1, 1, 1, 0.7f) }));

    static readonly (Template view, Colour light)
        Acid = (Make("Acid", new(0.6f, 1.6f, 0.8f)), new(1.2f, 2.2f, 0.5f)), Poison = (Make("Poison", new(0.4f, 1.4f, 2)), new(0.7f, 2, 1.2f)),
        Mental = (Make("Mental", new(0.8f, 0.6f, 4)), new(1.6f, 0.8f, 2.4f)), Electrical = (Make("Electrical", new(0.8f, 1.5f, 5)), new(1.1f, 1.8f, 2.4f)),
        Ice = (Make("Ice", new(0.5f, 1.3f, 4.5f)), new(0.8f, 1.7f, 2.4f));

    /// <summary>How an explosion looks and shines. Fire is as it is; the others burn in their own colours.</summary>
    public static (Template view, Colour light) Of(DamageType type) => type switch
    {
        DamageType.Acid => Acid,
        DamageType.Poison => Poison,
        DamageType.Mental => Mental,
        DamageType.Electrical => Electrical,
        DamageType.Ice => Ice,
        _ => (View, Fire),
    };

    public static AudioClip[] SoundOf(DamageType type) => AudioClip.LoadTakes("effects/" + type switch
    {
        DamageType.Fire => "blast_fire",
        DamageType.Acid => "blast_acid",
        DamageType.Electrical => "blast_current",
        DamageType.Ice => "blast_ice",
        DamageType.Poison or DamageType.Mental => "blast_gas",
        _ => "explosion",
    });

    static Template Make(string name, Colour tint) => new($"Effects/{name}Explosion", it =>
    {
        HitEffects.Show<BulletImpactAnimation>(it, "Explosion");
        it.Get<SpriteRenderer>()!.Colour = tint;
    });
}
