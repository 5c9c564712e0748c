namespace LanternsBelow;

/// <summary>Draws back, follows the hero for a second or two, as fast as he is, and closes its hands. Whoever turns aside in the end is not in them.</summary>
public sealed class AvatarKiteAttack(UnitEnemy enemy) : EnemyState(enemy)
{
    const float Reach = 3.5f, ClosingSpeed = 0.75f;

    StrikeMark? mark;
    float kitingTime, timeToKite;
    bool isFollowing, isOver;

    public override (string Parameter, string[] Events)[] WaitsFor => [("Attack1Start", ["PhaseOneEnd"]), ("Attack1End", ["AttackTrigger", "PhaseTwoEnd"])];
    public override bool isCanTransition => enemy.IsPlayerSeen() && enemy.GetDistanceToPlayer() <= Reach;

    public override void Start()
    {
        isFollowing = isOver = false;
        enemy.agent!.Stop();
        enemy.anim.Speed = 2 * enemy.meleeParams.AtkSpeed;
        enemy.anim.SetBool("Attack1Start", true);
        enemy.FlipToAttackDirection();
    }

    public override void Update()
    {
        if (isFollowing) Follow();
        if (isOver || !enemy.IsPlayerSeen()) ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        switch (eventName)
        {
            case "PhaseOneEnd":
                isFollowing = true;
                kitingTime = 0;
                timeToKite = Rng.Real(0.7f, 1.6f);
                enemy.agent!.OverrideSpeed(Player!.playerStatsManager.movementSpeed.Value);
                enemy.anim.Speed = 1;
                Change("Attack1Start", "Move");
                break;
            case "AttackTrigger":
                enemy.PlayAttackSound();
                if (mark!.hasHero) enemy.meleeWeapon.AttackUnit(Player!, enemy.meleeParams);
                break;
            case "PhaseTwoEnd":
                isOver = true;
                break;
        }
    }

    public override void Finish()
    {
        foreach (string clip in (string[])["Attack1Start", "Move", "Attack1End"]) enemy.anim.SetBool(clip, false);
        enemy.anim.Speed = 1;
        enemy.agent!.ResetSpeedOverride();
        enemy.agent.Stop();
    }

    void Follow()
    {
        enemy.agent!.SetDestination(Player!.Center);
        enemy.FlipToAttackDirection();
        if ((kitingTime += Time.Delta) < timeToKite) return;
        isFollowing = false;
        enemy.agent.ResetSpeedOverride(); // the last steps it walks
        enemy.anim.Speed = ClosingSpeed * enemy.meleeParams.AtkSpeed;
        Change("Move", "Attack1End");
        enemy.agent.SetDestination(Player!.Position);
        mark = StrikeMark.Show(enemy, enemy.meleeParams.AtkRange);
    }

    void Change(string from, string to)
    {
        enemy.anim.SetBool(from, false);
        enemy.anim.SetBool(to, true);
    }
}
