namespace LanternsBelow;

/// <summary>Sinks where it stands, and comes up half a step beside the hero, or beside where he is going. The floor boils there first.</summary>
public sealed class AvatarSpecialAttack(UnitEnemy enemy) : AvatarSecondAttack(enemy)
{
    const float Far = 3, Beside = 0.5f, Splash = 0.8f;

    /// <summary>It has sunk, and will come up there.</summary>
    public event Action<Vector2>? OnSunk;

    /// <summary>Calls it to another place than the hero's.</summary>
    public Func<Vector2?>? lure;

    StrikeMark? mark;
    bool isAttacking;

    public override (string Parameter, string[] Events)[] WaitsFor => [("Attack2Start", ["Phase1End"]), ("Attack2End", ["AttackTrigger", "Phase2End"])];
    public override bool isCanTransition => IsTime && (enemy.GetDistanceToPlayer() > Far || RandomHelper.Dice(10));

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
                enemy.Position = lure?.Invoke() ?? GetClosestPoint();
                enemy.anim.SetBool("Attack2Start", false);
                enemy.anim.SetBool("Attack2End", true);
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

    /// <summary>Water goes further than an arm.</summary>
    float Reach => enemy.meleeParams.AtkRange + Splash;

    Vector2 GetClosestPoint()
    {
        var goal = enemy.Anticipate(0.5f / enemy.meleeParams.AtkSpeed);
        var side = new Vector2(goal.X > enemy.Position.X ? -Beside : Beside, 0);
        return enemy.room.IsPointWithinRoom(goal + side) ? goal + side : enemy.room.IsPointWithinRoom(goal - side) ? goal - side : goal;
    }
}
