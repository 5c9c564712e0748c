namespace LanternsBelow;

/// <summary>Makes something break out of the floor where the hero stood when the attack began, and perhaps all around it.</summary>
public sealed class CommonThornsAttack(UnitEnemy enemy, Template thornsTemplate, float minShotRange, float maxShotRange, int attackChance,
    string animName, int pegs = 1)
    : EnemyAct(enemy, animName, "OnAttackEnd", "AttackTrigger")
{
    const float PegDistance = 1.1f;

    Vector2 playerPos;

    public override bool isCanTransition =>
        enemy.IsPlayerSeen() && enemy.IsPlayerBetween(minShotRange, maxShotRange) && RandomHelper.Dice(attackChance);

    public override void Start()
    {
        base.Start();
        playerPos = Player!.Position;
        enemy.FlipToAttackDirection();
        enemy.anim.Speed = enemy.rangedParameters.AtkSpeed;
    }

    public override void Update()
    {
        if (isActive && enemy.IsPlayerSeen()) return;
        if (!isActive) enemy.FlipToAttackDirection();
        ChangeStateIfPossible();
    }

    protected override void Act()
    {
        enemy.PlayAttackSound();
        List<Damage> damage = [.. enemy.rangedParameters.allDamage];
        for (int i = 0; i < pegs; i++)
        {
            var place = playerPos + (i == 0 ? default : PegDistance * AngleHelper.DegreeToVector(360f * i / (pegs - 1)));
            if (!enemy.room.IsPointWithinRoom(place)) continue;
            var thorn = thornsTemplate.Instantiate<GroundThorn>(place, parent: enemy.room.Object);
            thorn.Inititalize(damage, enemy.rangedParameters.AtkSpeed);
            thorn.OnStrike = damage.Clear; // whoever stands between two is struck once
        }
    }
}
