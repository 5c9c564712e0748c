namespace LanternsBelow;

/// <summary>Dies on its back, or bursts.</summary>
public sealed class SpiderDeath(UnitEnemy enemy, int explosionChance) : CommonDeath(enemy)
{
    public override (string Parameter, string[] Events)[] WaitsFor => [("Die", ["OnDieEnd"]), ("Explosion", ["OnDieEnd"])];

    protected override void PlayClip()
    {
        if (RandomHelper.Dice(explosionChance)) enemy.anim.SetBool("Explosion", true);
        else base.PlayClip();
    }
}

/// <summary>Crouches, and leaps far beyond the hero.</summary>
public sealed class SpiderJump(UnitEnemy enemy, float speedIncreaseDuringJump, float jumpRange) : EnemyAct(enemy, "Jump", "OnJumpEnd", "AttackTrigger")
{
    const float MinJumpDist = 1.15f;
    bool isFaster;

    public override bool isCanTransition => !isActive && Player is { isDead: false } && enemy.GetDistanceToPlayer() is > MinJumpDist and var distance && distance <= jumpRange;

    public override void Start()
    {
        base.Start();
        enemy.agent!.Stop();
        enemy.anim.Speed = enemy.meleeParams.AtkSpeed;
        enemy.FlipToAttackDirection();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "JumpStart")
        {
            SetFaster(true);
            enemy.agent!.SetDestination(enemy.Center + 3 * (Player!.Center - enemy.Center));
        }
        base.SetAnimEvent(eventName);
    }

    protected override void Act()
    {
        if (!enemy.IsPlayerInMeleeRange()) return;
        enemy.agent!.Stop();
        enemy.meleeWeapon.AttackUnit(Player!, enemy.meleeParams);
        enemy.PlayAttackSound();
    }

    protected override void End()
    {
        base.End();
        enemy.agent!.Stop();
        Update();
    }

    public override void Finish()
    {
        base.Finish();
        enemy.agent!.Stop();
        SetFaster(false);
    }

    void SetFaster(bool value)
    {
        if (isFaster != value) enemy.unitStatsManager.AddStatValue(UnitStat.MovementSpeed, value ? speedIncreaseDuringJump : -speedIncreaseDuringJump);
        isFaster = value;
    }
}

/// <summary>One spit from the side on which the hero was when it began.</summary>
public sealed class SpiderRangedAttack(UnitEnemy enemy, float attackChance) : EnemyAct(enemy, "Ranged", "OnAttackEnd", "AttackTrigger")
{
    public override bool isCanTransition => enemy.IsPlayerSeen() && !isActive && RandomHelper.Dice(attackChance) && enemy.IsPlayerInShootArea();

    public override void Start()
    {
        base.Start();
        enemy.agent!.Stop();
        enemy.anim.Speed = enemy.rangedParameters.AtkSpeed;
        enemy.FlipToAttackDirection();
    }

    protected override void Act()
    {
        enemy.rangedWeapon.PreciseShot(enemy.GetPoint("muzzle", enemy.spriteRenderer.FlipX));
        enemy.PlayShootSound();
    }
}
