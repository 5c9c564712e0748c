namespace LanternsBelow;

/// <summary>What an enemy suffers, and how that is shown.</summary>
public abstract partial class UnitEnemy
{
    const float StainDistance = 0.9f; // tiles from a body to its blood, in the direction of the last blow
    const float KillingBlowTime = 0.1f; // seconds: a death this soon after a blow was caused by it
    const float StopForce = 60; // moves an enemy a quarter of a tile
    const float StopTime = 0.14f; // seconds in which it does not walk on
    const float TimeBetweenStops = 0.6f; // seconds
    const float ForceOfDamage = 6; // the force of a shot for each point of its damage
    const float HoldingDamage = 8; // the least damage of a shot that stops the clip for a moment
    const float HoldTime = 0.07f; // seconds for which the clip stops

    Vector2 lastBlowDirection;
    double lastBlowAt = double.NegativeInfinity;
    double notStoppedUntil;

    /// <summary>Where the last hit is shown.</summary>
    public Vector2 HitPosition { get; set; }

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

    /// <summary>Shows a hit, also on kinds that never flinch, or the player would not notice it.</summary>
    public override void DisplayDamage()
    {
        if (isDead || !damageReciever.Enabled) return; // an enemy under the floor can still burn, but is not seen
        VisualizeHit();
        if (hit != null && RandomHelper.Dice(hitAnimationChance)) ChangeState(hit);
    }

    /// <summary>Pushes it a little, for a blow or a shot, and notes the direction for its blood.</summary>
    public void PushAway(Vector2 direction, float force)
    {
        if (!isDead) body?.AddForce(direction * force);
        lastBlowDirection = direction;
        lastBlowAt = Time.Now;
    }

    public override bool IsOf(EnemyRace race) => (race & monsterRace) == monsterRace;
    public override bool isHitAtFeet => !enemyBaseStats.noDmgOnPhysColHit; // its physical collider ("PhysCol") is at its feet

    /// <summary>Called when a damage takes effect, perhaps long after the hit: it is shown at the chest.</summary>
    public override void FeelWound() => HitPosition = Position + UnitParts.Chest;

    public override void Stagger(Vector2 direction, float weight)
    {
        PushAway(direction, weight * ForceOfDamage);
        if (weight > 0) StepBack(direction);
        if (weight >= HoldingDamage) anim.Hold(HoldTime);
    }

    /// <summary>Stops an enemy that walks into a shot, unless it is a master, heavy, or in the air.</summary>
    void StepBack(Vector2 direction)
    {
        if (isDead || monsterRole == EnemyRole.BigBoss || Time.Now < notStoppedUntil) return;
        if (body is not { Mass: 1, IsKinematic: false } || obstacleCollider is { Enabled: false }) return;
        notStoppedUntil = Time.Now + TimeBetweenStops;
        body.AddForce(direction * StopForce);
        agent?.StopFor(StopTime);
    }

    void ShowKillingBlow()
    {
        if (Time.Now - lastBlowAt >= KillingBlowTime) return; // it died of something else
        VisualizeHit();
        for (int i = 0; i < 2; i++) vfx?.ShowHitParticles(HitPosition); // more than for other blows
        vfx?.ShowGroundStain(Position + lastBlowDirection * StainDistance, room);
        UICursorView.Instance?.ShowHit(isLast: true);
        if (monsterRole == EnemyRole.BigBoss || room.enemyList is [var last] && last == this) room.ShowEndSlowly();
    }

    public void VisualizeHit()
    {
        if (vfx == null) return;
        vfx.AnimateColorBlink(spriteRenderer);
        vfx.ShowHitParticles(HitPosition);
        vfx.ShowHitSplash(HitPosition);
        if (ShowDice.Percent(10)) vfx.ShowGroundStain(Position, room);
    }
}
