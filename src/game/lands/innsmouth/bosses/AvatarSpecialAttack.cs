namespace LanternsBelow;

/// <summary>The dive of a boss: he sinks, comes up beside the hero, and strikes.</summary>
public sealed class AvatarSpecialAttack(UnitEnemy enemy) : EnemyState(enemy)
{
    const float FarDistance = 3, SideDistance = 0.5f; // tiles

    public event Action<Vector2>? OnSunk; // with the place where he will come up
    public Func<Vector2?>? lure; // returns the place where he has to come up, or null to let him come up beside the hero

    bool isAttacking;

    public override (string Parameter, string[] Events)[] WaitsFor => [("Attack2Start", ["Phase1End"]), ("Attack2End", ["AttackTrigger", "Phase2End"])];
    public override bool isCanTransition => enemy.IsPlayerSeen() && (enemy.GetDistanceToPlayer() > FarDistance || RandomHelper.Dice(10));

    public override void Start()
    {
        enemy.agent!.Stop();
        enemy.FlipToAttackDirection();
        isAttacking = true;
        enemy.anim.Speed = enemy.meleeParams.AtkSpeed;
        enemy.anim.SetBool("Attack2Start", true);
    }

    public override void Update()
    {
        if (!isAttacking || !enemy.IsPlayerSeen()) ChangeStateIfPossible();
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
                StrikeMark.Show(enemy, enemy.meleeParams.AtkRange);
                break;
            case "Phase2Start":
                enemy.FlipToAttackDirection();
                break;
            case "AttackTrigger":
                if (enemy.IsPlayerInMeleeRange() && enemy.IsPlayerSeen()) enemy.StrikePlayer();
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

    /// <summary>Returns a place beside the hero, on the boss's side if that is in the room.</summary>
    Vector2 GetClosestPoint()
    {
        var hero = Player!.Position;
        var side = new Vector2(hero.X > enemy.Position.X ? -SideDistance : SideDistance, 0);
        if (enemy.room.IsPointWithinRoom(hero + side)) return hero + side;
        return enemy.room.IsPointWithinRoom(hero - side) ? hero - side : hero;
    }
}
