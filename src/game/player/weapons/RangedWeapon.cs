namespace LanternsBelow;

/// <summary>
/// Fires the hero's gun, with a flash and a casing. A shot is one pull of the trigger, and has one bullet or several. The pause between shots is real time:
/// it also ends while the game is paused.
/// </summary>
public class RangedWeapon : Weapon
{
    public event Action OnShootPerform = () => { };
    public event Action OnReloadStart = () => { };
    public event Action OnReloadEnd = () => { };

    public RangedWeaponParams parameters = new();

    // The last shot. Its direction is kept in three forms
    protected Vector2 shootVectorDirection; // of length 1
    protected float directionAngle; // degrees
    protected Direction4 shotDirection; // the side to which the hero looks
    protected Vector2 barrelEndPos; // where its flash is seen
    protected Vector2 shotStart, shotEnd; // where its bullets begin, and where the last of them is going to end

    static readonly RayHit[] hits = new RayHit[16];

    readonly ObjectPoolPool<GunFire> gunFires = Pool<GunFire>(() => ShotEffects.GunFire);
    readonly ObjectPoolPool<BulletTrail> trails = Pool<BulletTrail>(() => ShotEffects.BulletTrail);
    bool isCanShoot = true; // false in the pause after a shot
    double overdue; // seconds by which the last pause was too long, since it ends with a frame; the next one is shorter by them

    // Reloading
    public bool isReloading;
    double reloadStartTime;
    int countBeforeReload; // the cartridges that were left

    public float totalReloadTime => isReloading ? (float)(Time.Now - reloadStartTime) : 0;

    protected override void SwitchedOn()
    {
        StopRoutines();
        isCanShoot = true;
    }

    public override bool IsCanAttack() => isCanShoot && !isReloading;

    /// <summary>Fires one shot, and begins the pause after it.</summary>
    /// <param name="barrelEndPos">relative to the hero</param>
    /// <param name="shotDelay">seconds until the bullets leave</param>
    public void Shoot(Vector2 barrelEndPos, Vector2 shotDirection, float shotDelay = 0)
    {
        StartRoutine(CoolDown());
        StartRoutine(Shot(barrelEndPos, shotDirection, shotDelay));
    }

    IEnumerator<Wait> CoolDown()
    {
        isCanShoot = false;
        double end = Time.RealNow + 1 / parameters.AtkSpeed - overdue;
        yield return Wait.RealSeconds((float)(end - Time.RealNow));
        overdue = Time.RealNow - end;
        isCanShoot = true;
    }

    IEnumerator<Wait> Shot(Vector2 muzzle, Vector2 aim, float delay)
    {
        if (delay > 0)
        {
            yield return Wait.Seconds(delay);
            if (player.input.attack != Direction4.None) aim = player.input.attackVector; // the player may aim elsewhere by now
        }
        shootVectorDirection = AimHelp.Bend(Position + UnitParts.Chest, aim, parameters.ShotRange, parameters.projectileSpeed);
        directionAngle = AngleHelper.Vector2EulerZ(shootVectorDirection);
        shotDirection = AngleHelper.Axes2Direction(shootVectorDirection.X, shootVectorDirection.Y);
        barrelEndPos = Position + muzzle;
        shotStart = FindStart();
        if (parameters.projectileAmount == 1) SpawnBullet();
        else SpawnBullets();
        float totalDamage = parameters.allDamage.Sum(it => it.value + parameters.AtkBonus);
        Recoil.Feel(player, shootVectorDirection, totalDamage);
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
        var bullet = parameters.bulletTemplate!.Prototype;
        if (bullet.Get<CircleSpawnBullet>() != null) return chest; // a ring of bullets begins around the hero
        if (bullet.Get<FlamethrowerFlame>() != null) return barrelEndPos; // the flame is seen to leave the weapon, and wide enough to hit from there
        float muzzleDistance = Math.Max(0, Vector2.Dot(barrelEndPos - chest, shootVectorDirection));
        int count = Physics.RayCast(chest, shootVectorDirection, muzzleDistance, Layers.Enemy, hits);
        foreach (var hit in hits.AsSpan(0, count))
            if (hit.Collider.IsTrigger && hit.Object.GetAbove<UnitEnemy>() is { isDead: false }) return hit.Point;
        return chest + shootVectorDirection * muzzleDistance;
    }

    protected virtual void SpawnBullet()
    {
        float spread = parameters.dispersionAngle;
        Spawn(Rng.Real(directionAngle - spread, directionAngle + spread), player.effectsManager.GetAllOnHitEffects() ?? []);
    }

    /// <summary>Fires several bullets at once, spread over the angle. They share the damage.</summary>
    protected virtual void SpawnBullets()
    {
        float spread = parameters.dispersionAngle;
        int amount = parameters.projectileAmount;
        var onHitDamage = player.effectsManager.GetAllOnHitEffects() ?? [];
        foreach (var damage in onHitDamage) damage.value /= amount;
        for (int i = 0; i < amount; i++)
        {
            float evenAngle = directionAngle - spread + i * 2 * spread / amount; // at equal steps, from one edge of the spread towards the other
            float deviation = Rng.Real(-spread, spread);
            Spawn(evenAngle + deviation, onHitDamage);
        }
    }

    /// <param name="onHitDamage">what the hero's clothes add to each bullet</param>
    void Spawn(float angle, List<Damage> onHitDamage)
    {
        int amount = parameters.projectileAmount;
        List<Damage> allDamage = [];
        foreach (var damage in parameters.allDamage)
        {
            float share = (damage.value + parameters.AtkBonus) / amount;
            allDamage.Add(damage.With(DamageMethod.Ranged, Math.Max(0, share)));
        }
        allDamage.AddRange(onHitDamage);
        var bullet = Bullet.Launch(parameters.bulletTemplate!, shotStart, angle);
        if (bullet is FlamethrowerFlame flame) flame.shooter = player.mainSprite;
        bullet.Initialize(parameters.projectileSpeed, parameters.ShotRange, allDamage, parameters.specialEffects, amount);
        if (bullet.ExpectedEnd is not { } end) return; // a slow one
        shotEnd = end;
        if (parameters.gunFireTemplate != null) ShowTrail(angle, end); // guns without a flash, such as magic ones, leave no trail
    }

    /// <summary>Shows the way of a bullet that is too fast to be seen.</summary>
    void ShowTrail(float angle, Vector2 end)
    {
        var trail = trails.Draw();
        trail.Position = shotStart;
        trail.Object.LocalRotation = angle;
        float flightTime = Vector2.Distance(shotStart, end) / parameters.projectileSpeed;
        trail.Init(end, AngleHelper.DegreeToVector(angle), shotDirection, flightTime, trails);
    }

    /// <summary>Shows the flash.</summary>
    protected virtual void VisualizeShot()
    {
        if (parameters.gunFireTemplate == null) return;
        var fire = gunFires.Draw();
        fire.Position = GunFire.FindMuzzle(player.mainSprite) ?? barrelEndPos; // the hero may have moved since the player shot
        fire.Object.LocalRotation = parameters.dontRotateGunFire ? 0 : directionAngle;
        int order = player.mainSprite.Order + (shotDirection == Direction4.Up ? -1 : 1); // behind a hero who looks up, else before him
        fire.Init(order, gunFires, player.mainSprite);
    }

    static ObjectPoolPool<T> Pool<T>(Func<Template> template) where T : Component =>
        new(() => template().Instantiate<T>(parent: ZoneManager.instance!.gunEffectsContainer), 100);

    public void StartReload()
    {
        if (!isReloading && parameters.currentAmmoCount < parameters.magazineSize) Reload();
    }

    protected virtual void Reload()
    {
        isReloading = true;
        reloadStartTime = Time.Now;
        countBeforeReload = parameters.currentAmmoCount;
        player.unitSfx?.PlaySound(parameters.reloadSounds);
        OnReloadStart();
    }

    protected override void Frame()
    {
        if (!isReloading) return;
        float reloadTime = Math.Max(parameters.ReloadTime, Time.Step); // at least one frame
        float loadedPart = Math.Min(1, totalReloadTime / reloadTime);
        parameters.currentAmmoCount = countBeforeReload + (int)((parameters.magazineSize - countBeforeReload) * loadedPart);
        if (loadedPart >= 1) EndReload();
    }

    /// <summary>Ends the reloading early. The cartridges that are loaded already stay in the magazine.</summary>
    public void ForceStopReloading()
    {
        if (isReloading) EndReload();
    }

    void EndReload()
    {
        isReloading = false;
        OnReloadEnd();
    }
}
