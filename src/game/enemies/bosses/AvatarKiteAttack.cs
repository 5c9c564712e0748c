namespace LanternsBelow;

/// <summary>Reaches out, follows the hero for a second or two, and strikes if he is still within reach.</summary>
public sealed class AvatarKiteAttack(UnitEnemy enemy) : EnemyState(enemy)
{
    const float MinDistance = 1.3f; // tiles; nearer, its picture would cover the hero

    float kitingTime; // seconds for which it has followed the hero
    int timeToKite; // seconds for which it follows him in this attack
    bool isOver; // whether the last clip has ended

    /// <summary>Whether it follows the hero. A hit that interrupts the attack does not end that: the next attack then follows him from its start.</summary>
    bool isFollowing;

    public override ClipEvents[] WaitsFor => [("Attack1Start", ["PhaseOneEnd"]), ("Attack1End", ["AttackTrigger", "PhaseTwoEnd"])];
    public override bool isCanTransition => IsInReach;

    public override void Start()
    {
        isOver = false;
        enemy.anim.Speed = enemy.meleeParams.AtkSpeed;
        enemy.anim.SetBool("Attack1Start", true);
        enemy.FlipToAttackDirection();
    }

    public override void Update()
    {
        if (isFollowing && enemy.IsPlayerSeen()) Follow();
        if (isOver || !enemy.IsPlayerSeen()) ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        switch (eventName)
        {
            case "PhaseOneEnd":
                isFollowing = true;
                timeToKite = Rng.Int(1, 3);
                SwitchClip("Attack1Start", "Move");
                break;
            case "AttackTrigger":
                Strike();
                break;
            case "PhaseTwoEnd":
                isFollowing = false;
                isOver = true;
                break;
        }
    }

    void Strike()
    {
        enemy.PlayAttackSound(); // also if it misses
        if (!IsInReach) return;
        enemy.meleeWeapon.AttackUnit(Player!, enemy.meleeParams);
        enemy.FlipToAttackDirection();
    }

    void Follow()
    {
        if (enemy.GetDistanceToPlayer() > MinDistance) enemy.agent!.SetDestination(Player!.Center);
        else enemy.agent!.Stop();
        enemy.FlipToAttackDirection();
        kitingTime += Time.Delta;
        if (kitingTime <= timeToKite) return;
        kitingTime = 0;
        SwitchClip("Move", "Attack1End");
    }

    void SwitchClip(string from, string to)
    {
        enemy.anim.SetBool(from, false);
        enemy.anim.SetBool(to, true);
    }

    public override void Finish()
    {
        foreach (string clip in (string[])["Attack1Start", "Move", "Attack1End"]) enemy.anim.SetBool(clip, false);
        enemy.anim.Speed = 1;
        enemy.agent!.Stop();
    }
}
