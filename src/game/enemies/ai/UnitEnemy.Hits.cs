namespace LanternsBelow;

/// <summary>What an enemy suffers, and how that is shown.</summary>
public abstract partial class UnitEnemy
{
    const float StainDistance = 0.9f; // tiles from a body to its blood, in the direction of the last blow
    const float SecondsOfBlame = 0.1f; // a death this soon after a blow was caused by it
    const float StopForce = 60; // moves an enemy a quarter of a tile
    const float StopSeconds = 0.14f; // for so long it does not walk on
    const float SecondsBetweenStops = 0.6f;
    const float ForceOfDamage = 6; // the force of a shot for each point of its damage
    const float HeavyHit = 8; // from this damage on a shot holds the clip
    const float HitStop = 0.07f; // seconds for which it does

    Vector2 lastBlow;
    double lastBlowTime = double.NegativeInfinity, standsUntil;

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

    /// <summary>
    /// Shows that it was hurt, also for kinds that never flinch: otherwise the player would not know that he hits them. An enemy that cannot be hit now, but
    /// goes on burning, shows nothing.
    /// </summary>
    public override void DisplayDamage()
    {
        if (isDead || !damageReciever.Enabled) return;
        VisualizeHit();
        if (hit != null && RandomHelper.Dice(hitAnimationChance)) ChangeState(hit);
    }

    /// <summary>Pushes it a little, for a blow or a shot, and notes the direction for its blood.</summary>
    public void Rock(Vector2 way, float force)
    {
        if (!isDead) body?.AddForce(way * force);
        lastBlow = way;
        lastBlowTime = Time.Now;
    }

    public override bool IsOf(EnemyRace race) => (race & monsterRace) == monsterRace;
    public override bool isHitAtFeet => !enemyBaseStats.noDmgOnPhysColHit;
    public override void FeelWound() => HitPosition = Position + UnitParts.Chest;

    public override void Stagger(Vector2 way, float weight)
    {
        Rock(way, weight * ForceOfDamage);
        if (weight > 0) StepBack(way);
        if (weight >= HeavyHit) anim.Hold(HitStop);
    }

    /// <summary>Stops an enemy that walks into a shot, unless it is a master, heavy, or in the air.</summary>
    public void StepBack(Vector2 way)
    {
        if (isDead || monsterRole == EnemyRole.BigBoss || body is not { Mass: 1, IsKinematic: false } || obstacleCollider is { Enabled: false } || Time.Now < standsUntil)
            return;
        standsUntil = Time.Now + SecondsBetweenStops;
        body.AddForce(way * StopForce);
        agent?.Balk(StopSeconds);
    }

    /// <summary>Shows the blow that has killed it.</summary>
    void BeFelled()
    {
        VisualizeHit();
        for (int i = 0; i < 2; i++) vfx?.ShowHitParticles(HitPosition);
        vfx?.ShowGroundStain(Position + lastBlow * StainDistance, room);
        UICursorView.Instance?.ShowHit(isLast: true);
        if (monsterRole == EnemyRole.BigBoss || room.enemyList is [var last] && last == this) room.Linger();
    }

    public void VisualizeHit()
    {
        if (vfx == null) return;
        vfx.AnimateColorBlink(spriteRenderer);
        vfx.ShowHitParticles(HitPosition);
        vfx.ShowHitSplash(HitPosition);
        if (ShowDice.Int(0, 10) == 0) vfx.ShowGroundStain(Position, room);
    }
}
