namespace LanternsBelow;

/// <summary>Makes something break out of the floor where the hero stood when the attack began.</summary>
public sealed class CommonThornsAttack(UnitEnemy enemy, Template thornsTemplate, float minShotRange, float maxShotRange, int attackChance, string animName)
    : EnemyAct(enemy, animName, endAt: "OnAttackEnd", actAt: "AttackTrigger")
{
    Vector2 playerPos; // where the hero stood

    public override bool isCanTransition =>
        enemy.IsPlayerSeen() && enemy.IsPlayerBetween(minShotRange, maxShotRange) && RandomHelper.Dice(attackChance);

    protected override bool IsOver => !isActive || !enemy.IsPlayerSeen();

    public override void Start()
    {
        base.Start();
        playerPos = Player!.Position;
        enemy.FlipToAttackDirection();
        enemy.anim.Speed = enemy.rangedParameters.AtkSpeed;
    }

    public override void Update()
    {
        if (!isActive) enemy.FlipToAttackDirection(); // while it waits for its next state
        base.Update();
    }

    protected override void Act()
    {
        enemy.PlayAttackSound();
        var thorn = thornsTemplate.Instantiate<GroundThorn>(playerPos, parent: enemy.room.Object);
        thorn.Inititalize(enemy.rangedParameters.allDamage, enemy.rangedParameters.AtkSpeed);
    }
}
