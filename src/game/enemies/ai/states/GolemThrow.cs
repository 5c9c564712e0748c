namespace LanternsBelow;

/// <summary>Throws a stone, fast and flat, to where the hero stood when the enemy raised its arm.</summary>
public sealed class GolemThrow(UnitEnemy enemy, int rangedChance, Template stone) : EnemyAct(enemy, "Ranged", endAt: "OnAttackEnd", actAt: "AttackTrigger")
{
    const float stoneSpeed = 15; // tiles a second
    const float stoneParabolaHeight = 1.5f; // tiles that its way rises

    Vector2 playerPos; // where it throws to

    public override bool isCanTransition => CanThrowFromHere && RandomHelper.Dice(rangedChance);
    bool CanThrowFromHere => enemy.IsPlayerSeen() && enemy.IsWithinShootRange() && enemy.CanHitPlayer();

    public override void Start()
    {
        base.Start();
        enemy.agent!.Stop();
        enemy.FlipToAttackDirection();
        enemy.anim.Speed = enemy.rangedParameters.AtkSpeed;
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "OnAttackBegin") playerPos = Player!.Center;
        base.SetAnimEvent(eventName);
    }

    protected override void Act() => enemy.Throw(stone, playerPos, enemy.rangedParameters.dispersionAngle, stoneSpeed, stoneParabolaHeight);
}
