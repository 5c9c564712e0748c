namespace LanternsBelow;

/// <summary>Something that explodes and is gone: a barrel, a grenade, a mine.</summary>
public class ExplosiveItem : ExplosionComponent
{
    const float explosionEffectorTTL = 0.25f; // seconds for which units are pushed away
    const float explosionLightTTL = 0.5f; // seconds until the light is out
    const float LeastBlaze = 1; // seconds that flames need to grow and be seen
    const int maxRemainsCount = 5;

    public Template[] resultItems = []; // the debris, of which some pieces are left
    public Template? explosionSoot = Explosions.Soot;
    public float ttlAfterExplosion = 0.25f; // seconds until the object is switched off; at least until its light is out
    public DamageMethod damageMethodOverride;
    public Colour lightColour = Explosions.Fire;
    public float force = 40; // the force with which the explosion pushes units away

    public Damage damage { get => allDamage[0]; set => allDamage = [value]; }

    AreaForce? effector;
    Lamp? explosionLight;
    bool hasExploded;

    /// <summary>Makes the thing as new, also when it comes out of a pool.</summary>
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
        CameraManager.Instance?.Shake(1, time: 0.2f);
        LeaveRemains();
        if (damageMethodOverride != DamageMethod.Unspecified) damage = damage.With(damageMethodOverride, damage.value);
        base.Explode();
        SetSeen(false);
        StartRoutine(BurnOut());
    }

    protected override void FirstFrame() => Initialize();

    /// <summary>Ends the fire when the hero leaves the room.</summary>
    protected override void SwitchedOff()
    {
        if (hasExploded) Object.Active = false;
    }

    /// <summary>Tells whether the explosion hurts a unit. A hero who is safe from his own mines is not hurt.</summary>
    protected override bool IsHit(Unit unit) => unit.Object != Object && (unit is not UnitPlayer hero || hero.IsVulnerableToDamageMethod(damage.method));

    void LeaveRemains()
    {
        if (ZoneManager.instance?.actualRoom is not { } room) return;
        int count = resultItems.Length == 0 ? 0 : ShowDice.Int(1, maxRemainsCount + 1);
        for (int i = 0; i < count; i++)
        {
            var place = Position + new Vector2(ShowDice.Real(-1, 1), ShowDice.Real(-1, 1));
            resultItems[ShowDice.Int(0, resultItems.Length)].Instantiate(PixelHelper.SnapToPixel(place), parent: room.stainsContainer);
        }
        explosionSoot?.Instantiate(PixelHelper.SnapToPixel(Position), parent: room.stainsContainer);
        if (damage.type != DamageType.Fire || explosionSoot != Explosions.Soot) return; // other explosions leave no flames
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
