namespace LanternsBelow;

/// <summary>A ghoul, which strikes and leaps at the hero.</summary>
public class Ghoul : UnitEnemy
{
    public static readonly Template Template = new("Enemies/Ghoul", it => it.AddEnemy(new Ghoul
    {
        monsterType = EnemyType.Melee, monsterRace = EnemyRace.Ghouls,
        enemyBaseStats = new(health: 18, movementSpeed: 3.4f, sight: 12),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 3.5f)], atkSpeed = 1.2f, atkRange = 1.1f },
        hitAnimationChance = 35, specialAnimationChance = 10, jumpRange = 2.5f, speedIncreaseDuringJump = 3,
    }));

    // Its leap
    public int jumpChance = 50; // percent, each time that the hero is near enough
    public float jumpRange = 1.75f; // tiles from the hero
    public float speedIncreaseDuringJump = 2; // tiles a second that are added to its speed
    public List<EffectContainer> jumpEffects = []; // what it does to the hero besides the damage of a blow

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var chase = MakeChase();
        var jump = new CommonJumpingMeleeAttack(this, speedIncreaseDuringJump, jumpRange, jumpChance) { effects = jumpEffects };
        var melee = new CommonMeleeAttack(this);
        var rage = new CommonMeleeSpecialAnimation(this);
        var roar = MakeRoar(); // no state, or one, or several
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks([rage, chase, jump, melee, .. roar, idle]);
        chase.AddLinks([jump, .. roar, melee, rage, chase, idle]);
        jump.AddLinks([rage, jump, .. roar, melee, chase, idle]);
        melee.AddLinks([rage, jump, .. roar, melee, chase, idle]);
        rage.AddLinks([jump, .. roar, melee, idle, chase]);
        foreach (var it in roar) it.AddLinks(jump, melee, rage, chase, idle);
        hit.AddLinks([chase, jump, .. roar, melee, idle, rage]);
        endGame.AddLinks(idle, rage);
        Begin(idle);
    }

    protected virtual UnitState MakeChase() => new CommonMeleeChase(this);

    /// <summary>Makes the states in which it roars, or does something like that. Most kinds have none.</summary>
    protected virtual UnitState[] MakeRoar() => [];
}

/// <summary>A ghoul whose leap freezes the hero.</summary>
public sealed class Ghast : Ghoul
{
    public static new readonly Template Template = new("Enemies/Ghast", it => it.AddEnemy(new Ghast
    {
        monsterType = EnemyType.Melee, monsterRace = EnemyRace.Ghouls, baseDamageResists = [new(DamageType.Ice, 50)],
        enemyBaseStats = new(health: 27, movementSpeed: 3, sight: 12),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 4.5f)], atkSpeed = 0.9f, atkRange = 1.3f },
        hitAnimationChance = 15, specialAnimationChance = 10, jumpRange = 2.5f, jumpChance = 80, jumpEffects = [EffectWords.Read("Freeze~2")],
    }, size: 1.2f));
}

/// <summary>A ghoul whose claws make the hero bleed, and whose roar dazes him.</summary>
public class WildGhoul : Ghoul
{
    public static new readonly Template Template = new("Enemies/WildGhoul", it => it.AddEnemy(new WildGhoul
    {
        monsterType = EnemyType.Melee, monsterRace = EnemyRace.Ghouls,
        enemyBaseStats = new(health: 26, movementSpeed: 3.4f, sight: 13),
        meleeParams = new()
        {
            allDamage = [new(DamageType.Physical, 4)], specialEffects = [EffectWords.Read("Bleeding 0.4*3")], atkSpeed = 1.1f, atkRange = 1.2f,
        },
        hitAnimationChance = 25, specialAnimationChance = 10, jumpRange = 2.5f, speedIncreaseDuringJump = 3, roarChance = 25,
    }, size: 1.1f));

    public float roarChance = 50; // percent, each time that it could roar

    protected override UnitState[] MakeRoar() =>
        [new AvatarRageRoar(this, RoarRing.Dazing, AudioClip.LoadTakes("effects/shoggoth_roar"), roarChance, needShake: false)];
}
