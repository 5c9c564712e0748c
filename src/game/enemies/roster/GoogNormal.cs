namespace LanternsBelow;

/// <summary>A large, slow creature. Behind its raised arms it resists more, and does not flinch.</summary>
public sealed class GoogNormal : UnitEnemy
{
    public static readonly Template Template = new("Enemies/GoogNormal", it => it.AddEnemy(new GoogNormal
    {
        monsterType = EnemyType.Melee, monsterRace = EnemyRace.Goog,
        enemyBaseStats = new(health: 35, movementSpeed: 2, sight: 12),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 5.2f)], atkSpeed = 0.8f, atkRange = 1.4f },
        hitAnimationChance = 15, specialAnimationChance = 10, chaseTime = new(2, 4), chaseInterruptChance = 40, roarChance = 30,
    }, new("creatures/goognormal") { { "Defence", "Move" } }, size: 1.5f)); // in defence it shows the clip of walking

    public int normalAttackChance = 70, defenceStateChance = 40; // percent, each time that it could do so
    public float roarChance = 50; // percent, each time that it could do so
    public List<DamageResist> resistBoost = [new(DamageType.Physical, 40), new(DamageType.Fire, 40)]; // what it resists more behind its arms

    UnitState defenceState = null!;

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var chase = new CommonInterruptedChase(this);
        var normalMeleeAttack = new CommonMeleeAttack(this, normalAttackChance);
        // only a roar, in spite of its name: it hurts nobody
        var heavyMeleeAttack = new AvatarRageRoar(this, RoarRing.Template, AudioClip.LoadTakes("effects/goog_rage"), roarChance, needShake: false);
        var rage = new CommonMeleeSpecialAnimation(this);
        defenceState = new GoogNormalDefence(this, resistBoost, defenceStateChance);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(idle, chase, normalMeleeAttack, heavyMeleeAttack);
        chase.AddLinks(normalMeleeAttack, heavyMeleeAttack, rage, defenceState, chase, idle);
        normalMeleeAttack.AddLinks(rage, heavyMeleeAttack, normalMeleeAttack, defenceState, chase, idle);
        heavyMeleeAttack.AddLinks(rage, normalMeleeAttack, heavyMeleeAttack, defenceState, chase, idle);
        defenceState.AddLinks(rage, normalMeleeAttack, heavyMeleeAttack, defenceState, chase, idle);
        rage.AddLinks(normalMeleeAttack, heavyMeleeAttack, idle, defenceState, chase);
        hit.AddLinks(defenceState, defenceState, chase, normalMeleeAttack, heavyMeleeAttack, rage); // twice, for a second chance
        Begin(idle);
    }

    /// <summary>Shows a hit, but does not flinch behind its arms.</summary>
    public override void DisplayDamage()
    {
        if (currentState == defenceState) VisualizeHit();
        else base.DisplayDamage();
    }
}

/// <summary>Walks to where the hero stood, and resists more while it does.</summary>
public sealed class GoogNormalDefence(UnitEnemy enemy, List<DamageResist> resistBoost, int chanceToDefence) : EnemyState(enemy)
{
    static readonly Colour GuardOutline = new(0.75f, 0.85f, 1); // shows the player that it resists more

    readonly EnemyWalk walk = new(enemy);
    readonly Interruption interruption = new(enemy.chaseTime, enemy.chaseInterruptChance);
    bool isMoving;

    public override bool isCanTransition => enemy.IsPlayerSeen() && !enemy.IsPlayerInMeleeRange() && RandomHelper.Dice(chanceToDefence);

    public override void Start()
    {
        walk.GoTo(Player!.Center);
        isMoving = true;
        interruption.Begin();
        foreach (var resist in resistBoost) enemy.unitStatsManager.AddResistValue(resist);
        enemy.anim.Speed = 1;
        enemy.anim.SetBool("Defence", true);
        enemy.spriteRenderer.Outline = GuardOutline;
        StartLoop(SoundClipType.Chase);
    }

    public override void Update()
    {
        bool mayOthersFollow = !isMoving || WalkOn();
        if (mayOthersFollow) ChangeStateIfPossible();
    }

    /// <summary>Walks for one frame. Returns whether other states may follow now.</summary>
    bool WalkOn()
    {
        enemy.FlipToMovement();
        if (walk.IsStuck())
        {
            walk.TurnBack();
            interruption.Begin(EnemyWalk.DetourTime);
            return false;
        }
        isMoving = !walk.IsArrived() && !enemy.IsPlayerInMeleeRange() && enemy.IsPlayerSeen();
        if (isMoving) return interruption.Tick();
        enemy.agent!.Stop();
        return true;
    }

    public override void Finish()
    {
        enemy.anim.SetBool("Defence", false);
        enemy.spriteRenderer.Outline = null;
        enemy.agent!.Stop();
        foreach (var resist in resistBoost) enemy.unitStatsManager.AddResistValue(new(resist.type, -resist.value));
        StopLoop();
    }
}
