namespace LanternsBelow;

/// <summary>Fires the hero's gun, with a flash and a casing. The pause between shots is real time: it also ends while the game is paused.</summary>
public class RangedWeapon : Weapon
{
    public event Action OnShootPerform = () => { };
    public event Action OnReloadStart = () => { };
    public event Action OnReloadEnd = () => { };

    public RangedWeaponParams parameters = new();
    public bool isReloading;

    // The last shot. Its direction is kept as it is, as an angle, and as the nearest of the four sides
    protected Vector2 shootVectorDirection;
    protected float directionAngle;
    protected Direction4 shotDirection;
    protected Vector2 barrelEndPos; // where its flash is seen
    protected Vector2 shotStart, shotEnd; // where the bullet begins, and where it is going to end

    static readonly RayHit[] near = new RayHit[16];
    static readonly Collider[] behind = new Collider[1];

    readonly ObjectPoolPool<GunFire> gunFires = Pool<GunFire>(() => ShotEffects.GunFire);
    readonly ObjectPoolPool<BulletTrail> trails = Pool<BulletTrail>(() => ShotEffects.BulletTrail);
    UnitPlayer player = null!;
    bool isCanShoot = true;
    double overdue; // seconds by which the last pause was too long, since it ends with a frame. The next one is shorter by them
    double reloadStartTime;
    int countBeforeReload; // cartridges

    public float totalReloadTime => isReloading ? (float)(Time.Now - reloadStartTime) : 0;

    public override bool IsCanAttack() => isCanShoot && !isReloading;

    /// <param name="barrelEndPos">relative to the hero</param>
    public void Shoot(Vector2 barrelEndPos, Vector2 shotDirection, float shotDelay = 0)
    {
        StartRoutine(CoolDown());
        StartRoutine(Shot(barrelEndPos, shotDirection, shotDelay));
    }

    public void StartReload()
    {
        if (!isReloading && parameters.currentAmmoCount < parameters.magazineSize) Reload();
    }

    public void ForceStopReloading()
    {
        if (isReloading) EndReload();
    }

    protected override void Wake() => player = Get<UnitPlayer>()!;

    protected override void SwitchedOn()
    {
        StopRoutines();
        isCanShoot = true;
    }

    protected override void Frame()
    {
        if (!isReloading) return;
        float loadedPart = Math.Min(1, totalReloadTime / Math.Max(parameters.ReloadTime, Time.Step));
        parameters.currentAmmoCount = countBeforeReload + (int)((parameters.magazineSize - countBeforeReload) * loadedPart);
        if (loadedPart >= 1) EndReload();
    }

    protected virtual void Reload()
    {
        isReloading = true;
        reloadStartTime = Time.Now;
        countBeforeReload = parameters.currentAmmoCount;
        player.unitSfx?.PlaySound(parameters.reloadSounds);
        OnReloadStart();
    }

    void EndReload()
    {
        isReloading = false;
        OnReloadEnd();
    }

    IEnumerator<Wait> CoolDown()
    {
        isCanShoot = false;
        double end = Time.RealNow + 1 / parameters.AtkSpeed - overdue;
        yield return Wait.RealSeconds((float)(end - Time.RealNow));
        overdue = Time.RealNow - end;
        isCanShoot = true;
    }

    IEnumerator<Wait> Shot(Vector2 muzzle, Vector2 way, float delay)
    {
        if (delay > 0)
        {
            yield return Wait.Seconds(delay);
            if (player.input.attack != Direction4.None) way = player.input.attackVector; // the player may aim elsewhere by now
        }
        shootVectorDirection = AimHelp.Bend(Position + UnitParts.Chest, way, parameters.ShotRange, parameters.projectileSpeed);
        directionAngle = AngleHelper.Vector2EulerZ(shootVectorDirection);
        shotDirection = AngleHelper.Axes2Direction(shootVectorDirection.X, shootVectorDirection.Y);
        barrelEndPos = Position + muzzle;
        shotStart = FindStart();
        if (parameters.projectileAmount == 1) SpawnBullet();
        else SpawnBullets();
        Recoil();
        VisualizeShot();
        player.unitSfx?.PlaySound(parameters.shootSounds);
        if (parameters.shellTemplate != null) Shell.Eject(parameters.shellTemplate, Position, shotDirection);
        parameters.currentAmmoCount--;
        OnShootPerform();
    }

    /// <summary>Finds where the shot begins: as far away as the muzzle, but on the line from the hero's chest to his target; or at a nearer enemy.</summary>
    Vector2 FindStart()
    {
        var chest = Position + UnitParts.Chest;
        var kind = parameters.bulletTemplate!.Prototype;
        if (kind.Get<CircleSpawnBullet>() != null) return chest; // a ring of shots begins around the hero
        if (kind.Get<FlamethrowerFlame>() != null) return barrelEndPos; // the flame is seen to leave the weapon, and wide enough to hit from there
        float reach = Math.Max(0, Vector2.Dot(barrelEndPos - chest, shootVectorDirection));
        int count = Physics.RayCast(chest, shootVectorDirection, reach, Layers.Enemy, near);
        for (int i = 0; i < count; i++)
            if (near[i].Collider.IsTrigger && near[i].Object.GetAbove<UnitEnemy>() is { isDead: false }) return near[i].Point;
        return chest + shootVectorDirection * reach;
    }

    /// <summary>Makes camera and gamepad feel the shot. A heavy one pushes the hero back, but not against a wall: a door there might hurt him.</summary>
    void Recoil()
    {
        const float KickOfDamage = 0.015f, LeastKick = 3 * KickOfDamage, MostKick = 0.2f; // tiles that the camera moves; the first for each point of damage
        const float VibrationOfDamage = 0.05f, MostVibration = 0.6f, VibrationTime = 0.06f;
        const float HeavyShot = 10; // damage above which a shot pushes the hero back
        const float ForceOfDamage = 12; // for each point above that
        const float RoomToFall = 0.6f; // tiles that must be free behind the hero

        float power = parameters.allDamage.Sum(it => it.value + parameters.AtkBonus);
        CameraManager.Instance?.Kick(-shootVectorDirection * Math.Clamp(power * KickOfDamage, LeastKick, MostKick));
        GlobalInputManager.Vibration(Math.Min(MostVibration, VibrationOfDamage * power), VibrationTime);
        if (power <= HeavyShot) return;
        bool isAtWall = Physics.OverlapCircle(Position - shootVectorDirection * RoomToFall, RoomToFall, Layers.Wall | Layers.Border, behind) > 0;
        if (!isAtWall) player.body.AddForce(-shootVectorDirection * (power - HeavyShot) * ForceOfDamage);
    }

    protected virtual void SpawnBullet()
    {
        float spread = parameters.dispersionAngle;
        Spawn(Rng.Real(directionAngle - spread, directionAngle + spread), player.GetEffectManager()?.GetAllOnHitEffects());
    }

    /// <summary>Fires several shots at once, spread over the angle. They share the damage.</summary>
    protected virtual void SpawnBullets()
    {
        float spread = parameters.dispersionAngle;
        int amount = parameters.projectileAmount;
        var onHit = player.GetEffectManager()?.GetAllOnHitEffects();
        if (onHit != null)
            foreach (var damage in onHit) damage.value /= amount; // made anew for each shot
        for (int i = 0; i < amount; i++)
        {
            float even = directionAngle - spread + i * 2 * spread / amount; // from one edge of the angle towards the other; then each strays by chance
            Spawn(even + Rng.Real(-spread, spread), onHit);
        }
    }

    void Spawn(float angle, List<Damage>? onHit)
    {
        int amount = parameters.projectileAmount;
        List<Damage> damages = [];
        foreach (var damage in parameters.allDamage) damages.Add(damage.With(DamageMethod.Ranged, Math.Max(0, (damage.value + parameters.AtkBonus) / amount)));
        if (onHit != null) damages.AddRange(onHit);
        var bullet = Bullet.Launch(parameters.bulletTemplate!, shotStart, angle);
        if (bullet is FlamethrowerFlame flame) flame.shooter = player.mainSprite;
        bullet.Initialize(parameters.projectileSpeed, parameters.ShotRange, damages, parameters.specialEffects, amount);
        if (bullet.ExpectedEnd is not { } end) return;
        shotEnd = end;
        if (parameters.gunFireTemplate != null) ShowTrail(angle, end); // guns without a flash, such as magic ones, leave no trail
    }

    /// <summary>Shows the way of a bullet that is too fast to be seen.</summary>
    void ShowTrail(float angle, Vector2 end)
    {
        var trail = trails.Draw();
        trail.Position = shotStart;
        trail.Object.LocalRotation = angle;
        trail.Init(end, AngleHelper.DegreeToVector(angle), shotDirection, Vector2.Distance(shotStart, end) / parameters.projectileSpeed, trails);
    }

    static ObjectPoolPool<T> Pool<T>(Func<Template> template) where T : Component =>
        new(() => template().Instantiate<T>(parent: ZoneManager.instance!.gunEffectsContainer), 100);

    protected virtual void VisualizeShot()
    {
        if (parameters.gunFireTemplate == null) return;
        var fire = gunFires.Draw();
        fire.Position = GunFire.FindMuzzle(player.mainSprite) ?? barrelEndPos; // the hero may have moved since the player shot
        fire.Object.LocalRotation = parameters.dontRotateGunFire ? 0 : directionAngle;
        fire.Init(player.mainSprite.Order + (shotDirection == Direction4.Up ? -1 : 1), gunFires, player.mainSprite);
    }
}
