namespace LanternsBelow;

/// <summary>One aimed shot from the side on which the hero was when it began.</summary>
public class AimedShot(UnitEnemy enemy, string animName, float chance = 100) : EnemyAct(enemy, animName, "OnAttackEnd", "AttackTrigger")
{
    public override bool isCanTransition => !isActive && enemy.IsPlayerSeen() && enemy.IsPlayerInShootArea() && enemy.room.AskForTurn(enemy, enemy.TimeOfShot) && RandomHelper.Dice(chance);
    protected override bool IsOver => !isActive || !enemy.IsPlayerSeen();

    public override void Start()
    {
        base.Start();
        enemy.room.TakeTurn(enemy, enemy.TimeOfShot);
        enemy.agent?.Stop();
        enemy.anim.Speed = enemy.rangedParameters.AtkSpeed;
        enemy.FlipToAttackDirection();
    }

    protected override void Act()
    {
        enemy.rangedWeapon.PreciseShot(enemy.GetPoint("muzzle", enemy.spriteRenderer.FlipX));
        enemy.PlayShootSound();
    }
}

/// <summary>A shot from the barrel on the hero's side, and from there also if he has crossed over meanwhile. Whoever walks behind another takes a step aside first.</summary>
public class CommonFirearmsShot(UnitEnemy enemy, bool isPrecise, int shootingChance) : EnemyAct(enemy, "RangedAttack", "OnRangedAttackEnd", "AttackTrigger")
{
    Direction4 shotDirection;

    public override bool isCanTransition =>
        enemy.IsPlayerInShootArea() && enemy.IsPlayerSeen() && enemy.agent is not { isCrowded: true } && enemy.room.AskForTurn(enemy, enemy.TimeOfShot) && RandomHelper.Dice(shootingChance);

    public override void Start()
    {
        base.Start();
        enemy.room.TakeTurn(enemy, enemy.TimeOfShot);
        enemy.anim.Speed = enemy.rangedParameters.AtkSpeed;
        shotDirection = enemy.FlipToAttackDirection() ? Direction4.Left : Direction4.Right;
    }

    protected override void Act()
    {
        var barrelEndPos = enemy.GetPoint("muzzle", shotDirection == Direction4.Left);
        if (isPrecise) enemy.rangedWeapon.PreciseShot(barrelEndPos);
        else enemy.rangedWeapon.DirectionShot(barrelEndPos, shotDirection);
        enemy.PlayShootSound();
    }
}

/// <summary>Shoots like that, but thinks better of it now and then, and when the hero stands before it.</summary>
public sealed class InterruptedVolley(UnitEnemy enemy, int attackChance, RangedFloat shootTime, int interruptChance) : CommonPreciseRangedAttack(enemy, attackChance, "Ranged")
{
    readonly Interruption interruption = new(shootTime, interruptChance);

    protected override bool IsOver => base.IsOver || interruption.IsDue() || enemy.IsPlayerInMeleeRange() || !enemy.IsPlayerSeen();

    public override void Start()
    {
        base.Start();
        enemy.agent?.Stop();
        interruption.Begin();
    }
}

/// <summary>One way of shooting among several.</summary>
/// <param name="bulletTemplate">the unit keeps it for its later shots</param>
public sealed record RangedAttackParameters(float attackChance, string animationName, bool isPrecise, Template? bulletTemplate = null);

/// <summary>Makes something break out of the floor where the hero stood when the attack began, and perhaps all around it.</summary>
public sealed class CommonThornsAttack(UnitEnemy enemy, Template thornsTemplate, float minShotRange, float maxShotRange, int attackChance, string animName, int pegs = 1)
    : EnemyAct(enemy, animName, "OnAttackEnd", "AttackTrigger")
{
    const float PegDistance = 1.1f;

    Vector2 playerPos;

    public override bool isCanTransition =>
        enemy.IsPlayerSeen() && Time.Now >= enemy.restsUntil && enemy.IsPlayerBetween(minShotRange, maxShotRange) && RandomHelper.Dice(attackChance);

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
        if (enemy.foresight != null) playerPos = enemy.Anticipate(GroundThorn.AttackTime / enemy.rangedParameters.AtkSpeed);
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
