namespace LanternsBelow;

/// <summary>What reaches an enemy, and what is seen of it.</summary>
public abstract partial class UnitEnemy
{
    /// <summary>How far behind whoever falls his blood lies.</summary>
    const float StainDistance = 0.9f;

    /// <summary>Seconds after a blow in which a death counts as its doing.</summary>
    const float SecondsOfBlame = 0.1f;

    /// <summary>
    /// The force of a shot that stops somebody: a quarter of a tile. The seconds in which he does not walk on, and those until the next shot can stop him.
    /// </summary>
    const float StopForce = 60, StopSeconds = 0.14f, SecondsBetweenStops = 0.6f;

    /// <summary>The force of a shot for each point of its damage; and the damage that stops somebody's movements, and for how many seconds.</summary>
    const float ForceOfDamage = 6, HeavyHit = 8, HitStop = 0.07f;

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
    /// Shows that it was hurt: once in a quarter of a second, however many hits there were; and never while it is where no hit can reach it, but a wound
    /// goes on. Kinds that never flinch show it too, such as parasites, lumps and lights: else a player would not know that he hits them.
    /// </summary>
    public override void DisplayDamage()
    {
        if (isDead || !damageReciever.Enabled) return;
        VisualizeHit();
        if (hit != null && RandomHelper.Dice(hitAnimationChance)) ChangeState(hit);
    }

    /// <summary>Pushes it a little, for a blow or a shot, and remembers which way.</summary>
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

    /// <summary>Stops whoever walks into a shot. Neither masters nor the heavy, nor who is in the air.</summary>
    public void StepBack(Vector2 way)
    {
        if (isDead || monsterRole == EnemyRole.BigBoss || body is not { Mass: 1, IsKinematic: false } || obstacleCollider is { Enabled: false } || Time.Now < standsUntil)
            return;
        standsUntil = Time.Now + SecondsBetweenStops;
        body.AddForce(way * StopForce);
        agent?.Balk(StopSeconds);
    }

    /// <summary>Shows everybody what the last blow did.</summary>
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
