namespace LanternsBelow;

/// <summary>Lies under the floor, where nothing is seen of it.</summary>
public sealed class TentacleTrapHidden(TentacleTrap trap) : EnemyState(trap)
{
    public override bool isCanTransition => trap.victim == null;

    public override void Start()
    {
        foreach (var it in trap.tentacles) it.Vanish();
    }

    public override void Update() => ChangeStateIfPossible();
}

/// <summary>Raises all arms when there is a victim, or lowers them when there is none.</summary>
public sealed class TentacleTrapMove(TentacleTrap trap, string clip, string end, bool isForVictim) : EnemyState(trap)
{
    const float LongestMove = 1.5f; // seconds

    double startedAt;
    bool isOver;

    public override bool isCanTransition => (trap.victim != null) == isForVictim;

    public override void Start()
    {
        startedAt = Time.Now;
        isOver = false;
        foreach (var it in trap.tentacles)
        {
            it.Raised += Hear;
            it.Play(clip);
        }
        trap.sfx?.PlaySound(SoundClipType.Special);
    }

    public override void Update()
    {
        if (isOver || Time.Now > startedAt + LongestMove) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        foreach (var it in trap.tentacles) it.Raised -= Hear;
    }

    void Hear(string raised) => isOver |= raised == end;
}

/// <summary>Lashes at the victim with the nearest arm, and hurts it at the first lash and then once a period. Without a victim the arms soon go.</summary>
public sealed class TentacleTrapAttack(TentacleTrap trap) : EnemyState(trap)
{
    readonly AudioClip[] lashing = AudioClip.LoadTakes("effects/slime_crawl");
    double lastSeenAt, nextDamageAt;

    public override bool isCanTransition => trap.victim != null;

    public override void Start()
    {
        lastSeenAt = Time.Now;
        nextDamageAt = double.PositiveInfinity;
        foreach (var it in trap.tentacles)
        {
            it.Play("Idle");
            it.Raised += Hear;
        }
    }

    public override void Update()
    {
        if (trap.victim is { } victim)
        {
            lastSeenAt = Time.Now;
            StartLoop(lashing);
            int side = (int)(AngleHelper.Vector2Angle(victim.Position - trap.Position) / 90) % 4; // anticlockwise from the upper right, as the arms
            trap.tentacles[side].Hit();
            if (Time.Now >= nextDamageAt) SetDamage(victim);
        }
        else
        {
            StopLoop();
            if (Time.Now > lastSeenAt + trap.deactivationTime) trap.Hide();
        }
    }

    public override void Finish()
    {
        StopLoop();
        foreach (var it in trap.tentacles) it.Raised -= Hear;
    }

    void Hear(string raised)
    {
        if (raised == "OnHitDamagePlayer" && double.IsPositiveInfinity(nextDamageAt) && trap.victim is { } victim) SetDamage(victim);
    }

    void SetDamage(Unit victim)
    {
        nextDamageAt = Time.Now + trap.damagePeriod;
        trap.Strike(victim);
        trap.sfx?.PlaySound(SoundClipType.Attack);
    }
}
