namespace LanternsBelow;

/// <summary>The avatar sinks where it stands, and comes up beside where the hero is going to be. The floor boils there first.</summary>
public sealed class AvatarSpecialAttack(UnitEnemy enemy) : AvatarSecondAttack(enemy)
{
    const float FarDistance = 3, SideDistance = 0.5f, SplashReach = 0.8f;

    /// <summary>Called when it has sunk, with the place where it will come up.</summary>
    public event Action<Vector2>? OnSunk;

    /// <summary>Returns another place than the hero's for it to come up at, or null.</summary>
    public Func<Vector2?>? lure;

    StrikeMark? mark;
    bool isAttacking;

    public override (string Parameter, string[] Events)[] WaitsFor => [("Attack2Start", ["Phase1End"]), ("Attack2End", ["AttackTrigger", "Phase2End"])];
    public override bool isCanTransition => IsTime && (enemy.GetDistanceToPlayer() > FarDistance || RandomHelper.Dice(10));

    public override void Start()
    {
        base.Start();
        isAttacking = true;
        enemy.anim.Speed = enemy.meleeParams.AtkSpeed;
        enemy.anim.SetBool("Attack2Start", true);
    }

    public override void Update()
    {
        if (!isAttacking) ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        switch (eventName)
        {
            case "Phase1End":
                enemy.anim.SetBool("Attack2Start", false);
                enemy.anim.SetBool("Attack2End", true);
                enemy.Position = lure?.Invoke() ?? GetClosestPoint();
                OnSunk?.Invoke(enemy.Position);
                mark = StrikeMark.Show(enemy, Reach);
                break;
            case "Phase2Start":
                enemy.FlipToAttackDirection();
                break;
            case "AttackTrigger":
                enemy.PlayAttackSound();
                if (mark!.hasHero) Strike();
                break;
            case "Phase2End":
                isAttacking = false;
                break;
        }
    }

    public override void Finish()
    {
        enemy.anim.SetBool("Attack2Start", false);
        enemy.anim.SetBool("Attack2End", false);
        enemy.anim.Speed = 1;
    }

    /// <summary>How far the blow reaches: further than an arm, since water splashes.</summary>
    float Reach => enemy.meleeParams.AtkRange + SplashReach;

    Vector2 GetClosestPoint()
    {
        var goal = Player!.Position;
        var side = new Vector2(goal.X > enemy.Position.X ? -SideDistance : SideDistance, 0);
        return enemy.room.IsPointWithinRoom(goal + side) ? goal + side : enemy.room.IsPointWithinRoom(goal - side) ? goal - side : goal;
    }
}
