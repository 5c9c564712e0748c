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
        var pars = enemy.rangedParameters;
        int amount = pars.projectileAmount;
        if (amount < 1)
        {
            Log.Error("Projectile amount is less than 1");
            return;
        }
        var race = amount == 1 ? enemy.monsterRace : EnemyRace.AnyRace; // a share of the damage belongs to no race
        List<Damage> damages = [.. pars.allDamage.Select(it => it.With(DamageMethod.Ranged, (it.value + pars.AtkBonus) / amount, race))];
        // one shot may miss by the whole spread; of five with a spread of 10 degrees, the middles are at -10, -6, -2, 2 and 6, and each may miss by 2
        float spread = pars.dispersionAngle;
        float first = amount == 1 ? angle : angle - spread;
        for (int i = 0; i < amount; i++)
        {
            float turned = first + i * 2 * spread / amount + Rng.Real(-spread, spread) / amount;
            Bullet.Launch(pars.bulletTemplate, start, turned)
                .Initialize(pars.projectileSpeed, pars.AtkRange, damages, pars.specialEffects, amount, pars.ttlAfterCollision);
        }
        ShowFlash(muzzle, angle);
        if (pars.shellTemplate != null) Shell.Eject(pars.shellTemplate, enemy.Position, direction);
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
}
