namespace LanternsBelow;

/// <summary>A swarm that settles on the hero and bites until he runs away.</summary>
public sealed class Insects : UnitEnemy
{
    public override string voice => "swarm";
    public override string flight => "swarm_flight";

    public static readonly Template Template = new("Enemies/Insects", it => it.AddEnemy(new Insects
    {
        monsterType = EnemyType.Flying, monsterRace = EnemyRace.Beast,
        enemyBaseStats = new(health: 8, movementSpeed: 4.4f, sight: 12),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 1)], atkSpeed = 2, atkRange = 0.7f },
        hitAnimationChance = 30,
    }, size: 0.7f));

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var chase = new CommonMeleeChase(this);
        var attack = new InsectsAttack(this);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(idle, attack, chase);
        chase.AddLinks(attack, chase, idle);
        attack.AddLinks(chase, idle);
        hit.AddLinks(attack, chase, idle);
        Begin(idle);
    }
}

/// <summary>Settles on the hero, and bites for as long as he stays in reach.</summary>
public sealed class InsectsAttack(UnitEnemy enemy) : EnemyState(enemy)
{
    public override ClipEvents[] WaitsFor => [("Attack", ["AttackTrigger"])];
    public override bool isCanTransition => IsInReach;

    public override void Start()
    {
        enemy.agent!.SetDestination(Player!.Center);
        enemy.anim.Speed = enemy.meleeParams.AtkSpeed;
        enemy.anim.SetBool("Attack", true);
        StartLoop(SoundClipType.Attack);
    }

    public override void Update()
    {
        if (!IsInReach) ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "AttackTrigger") enemy.meleeWeapon.AttackUnit(Player!, enemy.meleeParams);
    }

    public override void Finish()
    {
        enemy.anim.SetBool("Attack", false);
        enemy.anim.Speed = 1;
        StopLoop();
    }
}
