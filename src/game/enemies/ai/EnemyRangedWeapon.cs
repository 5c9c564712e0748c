namespace LanternsBelow;

/// <summary>Fires an enemy's shots. The enemy's states decide when.</summary>
public sealed class EnemyRangedWeapon(UnitEnemy enemy)
{
    EnemyRangedWeapParams pars = null!;
    Vector2 start;
    float directionAngle;

    /// <summary>Shoots at the hero.</summary>
    public void PreciseShot(Vector2 barrelEndPos)
    {
        if (PlayerManager.instancePlayer is { } player) ShotAt(enemy.HoldBack(barrelEndPos), player.Center + UnitParts.Chest);
    }

    /// <summary>Shoots at a place.</summary>
    public void ShotAt(Vector2 barrelEndPos, Vector2 target)
    {
        var toTarget = target - barrelEndPos;
        directionAngle = AngleHelper.Vector2EulerZ(toTarget);
        Fire(barrelEndPos, AngleHelper.Vector2Direction4(toTarget));
    }

    /// <summary>Shoots straight in one direction, at the height of the chest, wherever the hero is.</summary>
    public void DirectionShot(Vector2 barrelEndPos, Direction4 shotDirection)
    {
        barrelEndPos = enemy.HoldBack(barrelEndPos);
        directionAngle = AngleHelper.Direction2EulerZ(shotDirection);
        Fire(barrelEndPos, shotDirection, barrelEndPos with { Y = enemy.Position.Y + UnitParts.Chest.Y });
    }

    /// <param name="start">where the shot begins, if not at the muzzle</param>
    void Fire(Vector2 barrelEndPos, Direction4 shotDirection, Vector2? start = null)
    {
        pars = enemy.rangedParameters;
        this.start = start ?? barrelEndPos;
        if (pars.projectileAmount < 1)
        {
            Log.Error("Projectile amount is less than 1");
            return;
        }
        if (pars.projectileAmount == 1) SpawnBullet();
        else SpawnBullets(pars.projectileAmount);
        ShowFlash(barrelEndPos, directionAngle);
        if (pars.shellTemplate != null) Shell.Eject(pars.shellTemplate, enemy.Position, shotDirection);
    }

    /// <summary>Shows fire at the muzzle, with or without a shot.</summary>
    public void ShowFlash(Vector2 at, float angle)
    {
        if (enemy.rangedParameters.gunFireTemplate is not { } template) return;
        var fire = ZoneManager.instance!.pool.GetObject<CultistGunfire>(template);
        fire.Position = at;
        fire.Object.LocalRotation = angle;
        fire.Init(enemy.spriteRenderer.Order + (AngleHelper.Angle2Direction(angle) == Direction4.Up ? -1 : 1));
    }

    void SpawnBullet()
    {
        List<Damage> damages = [];
        foreach (var damage in pars.allDamage) damages.Add(damage.With(DamageMethod.Ranged, damage.value + pars.AtkBonus, enemy.monsterRace));
        Spawn(Rng.Real(directionAngle - pars.dispersionAngle, directionAngle + pars.dispersionAngle), damages);
    }

    /// <summary>Launches several projectiles side by side. They share the damage.</summary>
    void SpawnBullets(int amount)
    {
        List<Damage> damages = [];
        foreach (var damage in pars.allDamage) damages.Add(damage.With(DamageMethod.Ranged, (damage.value + pars.AtkBonus) / amount, EnemyRace.AnyRace));
        float spread = pars.dispersionAngle;
        for (int i = 0; i < amount; i++) Spawn(directionAngle - spread + i * 2 * spread / amount + Rng.Real(-spread, spread) / amount, damages);
    }

    void Spawn(float angle, List<Damage> damages) => Bullet.Launch(pars.bulletTemplate, start, angle)
        .Initialize(pars.projectileSpeed, pars.AtkRange, damages, pars.specialEffects, pars.projectileAmount, pars.ttlAfterCollision);
}
