namespace LanternsBelow;

/// <summary>Fires an enemy's shots. The enemy's states decide when.</summary>
public sealed class EnemyRangedWeapon(UnitEnemy enemy)
{
    /// <summary>Shoots at the hero.</summary>
    public void PreciseShot(Vector2 muzzle)
    {
        if (PlayerManager.instancePlayer is { } player) ShotAt(enemy.KeepBeforeHero(muzzle), player.Center + UnitParts.Chest);
    }

    public void ShotAt(Vector2 muzzle, Vector2 target)
    {
        var toTarget = target - muzzle;
        Fire(muzzle, start: muzzle, AngleHelper.Vector2EulerZ(toTarget), AngleHelper.Vector2Direction4(toTarget));
    }

    /// <summary>Shoots straight in one direction, at the height of the chest, wherever the hero is.</summary>
    public void DirectionShot(Vector2 muzzle, Direction4 direction)
    {
        muzzle = enemy.KeepBeforeHero(muzzle);
        var start = muzzle with { Y = enemy.Position.Y + UnitParts.Chest.Y };
        Fire(muzzle, start, AngleHelper.Direction2EulerZ(direction), direction);
    }

    /// <summary>Shows the flash at the muzzle, and launches one projectile or several side by side, which share the damage.</summary>
    void Fire(Vector2 muzzle, Vector2 start, float angle, Direction4 direction)
    {
        var shot = enemy.rangedParameters;
        int amount = shot.projectileAmount;
        if (amount < 1)
        {
            Log.Error("Projectile amount is less than 1");
            return;
        }
        var race = amount == 1 ? enemy.monsterRace : EnemyRace.AnyRace; // a share of the damage belongs to no race
        List<Damage> damages = [.. shot.allDamage.Select(it => it.With(DamageMethod.Ranged, (it.value + shot.AtkBonus) / amount, race))];
        // one shot may miss by the whole spread; of five with a spread of 10 degrees, the middles are at -10, -6, -2, 2 and 6, and each may miss by 2
        float spread = shot.dispersionAngle;
        float firstAngle = amount == 1 ? angle : angle - spread;
        for (int i = 0; i < amount; i++)
        {
            float miss = Rng.Real(-spread, spread) / amount;
            Bullet.Launch(shot.bulletTemplate, start, firstAngle + i * 2 * spread / amount + miss)
                .Initialize(shot.projectileSpeed, shot.AtkRange, damages, shot.specialEffects, amount, shot.ttlAfterCollision);
        }
        ShowFlash(muzzle, angle);
        if (shot.shellTemplate != null) Shell.Eject(shot.shellTemplate, enemy.Position, direction);
    }

    /// <summary>Shows fire at the muzzle, with or without a shot.</summary>
    public void ShowFlash(Vector2 at, float angle)
    {
        if (enemy.rangedParameters.gunFireTemplate is not { } template) return;
        var fire = ZoneManager.instance!.pool.GetObject<CultistGunfire>(template);
        fire.Position = at;
        fire.Object.LocalRotation = angle;
        bool isBehindEnemy = AngleHelper.Angle2Direction(angle) == Direction4.Up;
        fire.Init(enemy.spriteRenderer.Order + (isBehindEnemy ? -1 : 1));
    }
}
