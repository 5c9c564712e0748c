namespace LanternsBelow;

/// <summary>A zoog: a small, quick creature whose only blow is a leap.</summary>
public sealed class ZoogFighter : UnitEnemy
{
    public static readonly Template Template = new("Enemies/ZoogFighter", it => it.AddEnemy(new ZoogFighter
    {
        monsterType = EnemyType.Melee, monsterRace = EnemyRace.Zoog,
        enemyBaseStats = new(health: 9, movementSpeed: 4.4f, sight: 12),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 1)], atkSpeed = 1.3f, atkRange = 1 },
        hitAnimationChance = 45, specialAnimationChance = 10,
    }, size: 0.7f));

    public float jumpRange = 2.6f, speedIncreaseDuringJump = 3;

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var chasePlayer = new CommonMeleeChase(this);
        var meleeAttack = new CommonJumpingMeleeAttack(this, speedIncreaseDuringJump, jumpRange, jumpChance: 100);
        var specialAnimation = new CommonMeleeSpecialAnimation(this);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(idle, chasePlayer, meleeAttack);
        chasePlayer.AddLinks(meleeAttack, specialAnimation, chasePlayer, idle);
        meleeAttack.AddLinks(specialAnimation, meleeAttack, chasePlayer, idle);
        specialAnimation.AddLinks(meleeAttack, idle, chasePlayer);
        hit.AddLinks(chasePlayer, meleeAttack, specialAnimation);
        endGame.AddLinks(idle, specialAnimation);
        Begin(idle);
    }
}

/// <summary>A zoog that runs about, and heals and hastens all zoogs of the room.</summary>
public sealed class ZoogMage : Caster
{
    public static readonly Template Template = new("Enemies/ZoogMage", it =>
    {
        it.Add(EnemySpells.Comfort());
        it.AddEnemy(new ZoogMage
        {
            glow = it.AddCastingGlow(new(0.6f, 1.5f, 0.7f), height: 0.6f), chanceToCastSpell = 70,
            monsterType = EnemyType.Mage, monsterRace = EnemyRace.Zoog,
            enemyBaseStats = new(health: 12, movementSpeed: 3, sight: 13),
            hitAnimationChance = 50, specialAnimationChance = 5,
        }, size: 0.7f);
    });

    protected override void LinkActs()
    {
        var specialAnimation = new CommonMeleeSpecialAnimation(this);
        movement.AddLinks(spellCast, specialAnimation, idle, movement);
        spellCast.AddLinks(specialAnimation, spellCast, movement, idle);
        specialAnimation.AddLinks(spellCast, idle, movement);
    }
}
