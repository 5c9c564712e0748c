namespace LanternsBelow;

/// <summary>The head of a sewn corpse. It flies after the hero and snaps at him.</summary>
public sealed class FlyingHead : UnitEnemy
{
    public static readonly Template Template = new("Enemies/FlyingHead", it => it.AddEnemy(new FlyingHead
    {
        monsterType = EnemyType.Flying, monsterRace = EnemyRace.Construct,
        enemyBaseStats = new(health: 5, movementSpeed: 3.4f, sight: 14),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 1.2f)], atkSpeed = 1.2f, atkRange = 0.8f }, // one bite in 1.2 seconds: see AtkPeriod
    }, size: 0.7f));

    float curentTime; // seconds since it was last ready to bite
    bool isCanAttack; // whether it is ready

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var chase = new CommonMeleeChase(this);
        death = new CommonDeath(this);
        endGame = new CommonIdleState(this);
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(idle, chase);
        chase.AddLinks(chase, idle);
        Begin(idle);
        OnUpdate += UpdateAttack;
    }

    /// <summary>Bites a near hero, at most once in AtkPeriod seconds. A glint warns the player when it is ready again.</summary>
    void UpdateAttack()
    {
        if (isDead) return;
        curentTime += Time.Delta;
        if (curentTime >= meleeParams.AtkPeriod)
        {
            curentTime = 0;
            if (!isCanAttack && IsPlayerSeen()) Glint.Show(this);
            isCanAttack = true;
        }
        bool isHeroInReach = IsPlayerInMeleeRange() && IsPlayerSeen();
        if (!isCanAttack || !isHeroInReach) return;
        isCanAttack = false;
        anim.SetTrigger("Snap");
        StrikePlayer();
    }
}
