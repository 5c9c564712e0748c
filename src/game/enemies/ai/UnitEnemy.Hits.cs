namespace LanternsBelow;

/// <summary>What an enemy suffers, and how that is shown.</summary>
public abstract partial class UnitEnemy
{
    // The last blow or shot that pushed it: the blood of a dying enemy lies in that direction
    Vector2 lastBlowDirection;
    double lastBlowAt = double.NegativeInfinity; // the time

    double noStepBackUntil; // the time from which a shot may throw it back again

    /// <summary>Where the last hit is shown.</summary>
    public Vector2 HitPosition { get; set; }

    public override bool IsOf(EnemyRace race) => (race & monsterRace) == monsterRace;
    public override bool isHitAtFeet => !enemyBaseStats.noDmgOnPhysColHit; // its physical collider ("PhysCol") is at its feet

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        HitPosition = hitPoint + Rng.InsideCircle() * 0.1f;
        effectManager.SetEffect(damage.Clone());
    }

    public override void SetEffect(ISpecialEffect effect, Vector2 hitPoint)
    {
        HitPosition = hitPoint;
        effectManager.SetEffect(effect);
    }

    /// <summary>Called when a damage takes effect, perhaps long after the hit: it is shown at the chest.</summary>
    public override void FeelWound() => HitPosition = Position + UnitParts.Chest;

    /// <summary>Shows a hit, also on kinds that never flinch, or the player would not notice it.</summary>
    public override void DisplayDamage()
    {
        if (isDead || !damageReciever.Enabled) return; // an enemy under the floor can still burn, but is not seen
        VisualizeHit();
        if (hit != null && RandomHelper.Dice(hitAnimationChance)) ChangeState(hit);
    }

    public void VisualizeHit()
    {
        if (vfx == null) return;
        vfx.AnimateColorBlink(spriteRenderer);
        vfx.ShowHitParticles(HitPosition);
        vfx.ShowHitSplash(HitPosition);
        if (ShowDice.Percent(10)) vfx.ShowGroundStain(Position, room); // not after each hit, or the floor would be covered
    }

    public override void Stagger(Vector2 direction, float damage)
    {
        const float ForceOfDamage = 6; // for each point
        const float HoldingDamage = 8; // from which the clip stops for a moment
        const float HoldTime = 0.07f; // seconds

        PushAway(direction, damage * ForceOfDamage);
        if (damage > 0) StepBack(direction);
        if (damage >= HoldingDamage) anim.Hold(HoldTime);
    }

    /// <summary>Pushes it a little, for a blow or a shot, and notes the direction for its blood.</summary>
    public void PushAway(Vector2 direction, float force)
    {
        if (!isDead) body?.AddForce(direction * force);
        lastBlowDirection = direction;
        lastBlowAt = Time.Now;
    }

    /// <summary>Throws an enemy that walks into a shot a step back, unless it is a boss, heavy, or in the air.</summary>
    void StepBack(Vector2 direction)
    {
        const float StepForce = 60; // moves an enemy a quarter of a tile
        const float StopTime = 0.14f; // seconds in which it does not walk on
        const float TimeBetweenSteps = 0.6f; // seconds

        bool isLight = monsterRole != EnemyRole.BigBoss && body is { Mass: 1, IsKinematic: false };
        bool isInAir = obstacleCollider is { Enabled: false };
        if (isDead || !isLight || isInAir || Time.Now < noStepBackUntil) return;
        noStepBackUntil = Time.Now + TimeBetweenSteps;
        body!.AddForce(direction * StepForce);
        agent?.StopFor(StopTime);
    }
}
