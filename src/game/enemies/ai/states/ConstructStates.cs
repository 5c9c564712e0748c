namespace LanternsBelow;

/// <summary>Goes to where a leap will do, and stands there.</summary>
public sealed class ConstructFastChase(ConstructFast construct, float jumpRange) : MeleeChase(construct)
{
    public override bool isCanTransition => enemy.IsPlayerSeen() && !construct.IsInJumpRange();

    public override void Update()
    {
        if (!Run()) return;
        enemy.anim.SetBool("Idle", enemy.agent!.MovingDirection == default);
        if (!enemy.IsPlayerSeen() || construct.IsInJumpRange()) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        enemy.anim.SetBool("Idle", false);
        base.Finish();
    }

    protected override void Follow()
    {
        var hero = Player!.Center;
        var way = enemy.Center - hero;
        walk.GoNear(way.Length() > jumpRange ? hero + way.Normalized() * jumpRange
            : enemy.room.GetRandomPoint(hero, enemy.spriteRenderer.FlipX ? Direction2.Right : Direction2.Left, jumpRange, 0));
    }
}

/// <summary>From wherever the hero can be reached by a leap, seen or not.</summary>
public sealed class ConstructFastJumpAttack(ConstructFast construct, float speedIncreaseDuringJump, int jumpChance)
    : CommonJumpingMeleeAttack(construct, speedIncreaseDuringJump, 0, jumpChance)
{
    readonly int jumpChance = jumpChance;

    public override bool isCanTransition => !isActive && Player is { isDead: false } && construct.IsInJumpRange() && RandomHelper.Dice(jumpChance);
}

/// <summary>The head may have other plans than the body. Which, is settled as long as both live.</summary>
public sealed class DeathHeadSpawn : CommonDeath
{
    readonly Template headTemplate;

    public DeathHeadSpawn(UnitEnemy enemy, int flyingHeadSpawnChance, Template headTemplate) : base(enemy)
    {
        this.headTemplate = headTemplate;
        enemy.isLeavingSomebody = RandomHelper.Dice(flyingHeadSpawnChance);
    }

    public override void OnDeathEnd()
    {
        if (enemy.isLeavingSomebody)
        {
            var neck = enemy.GetPoint("head", enemy.spriteRenderer.FlipX);
            enemy.anim.Show("Headless", atEnd: true);
            enemy.BringForth(headTemplate, enemy.Position with { X = neck.X });
        }
        base.OnDeathEnd();
        enemy.EndLegacy();
    }
}
