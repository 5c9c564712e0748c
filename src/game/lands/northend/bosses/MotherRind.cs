using LanternsBelow.UnitMessage;

namespace LanternsBelow;

/// <summary>
/// Old Mother Rind, a boss: a ghoul who strikes, leaps, and draws breath before she roars. If the hero roars first, she is dazed. Once she has lost a third of
/// her health, her roar calls other ghouls.
/// </summary>
public sealed class MotherRind : Ghoul
{
    public static readonly Colour Voice = new(0.95f, 0.9f, 0.7f);

    public static new readonly Template Template = new("Enemies/MotherRind", it =>
    {
        it.AddBoss(new MotherRind
        {
            monsterType = EnemyType.Melee, monsterRace = EnemyRace.Ghouls,
            enemyBaseStats = new(health: 480, movementSpeed: 4, sight: 24),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 4.4f)], atkSpeed = 0.98f, atkRange = 1.6f },
            hitAnimationChance = 0, specialAnimationChance = 6, jumpChance = 45, jumpRange = 3.4f, speedIncreaseDuringJump = 3,
        }, new() { name = Texts.OldMotherRind }, size: 1.25f);
        it.AddPhasesAtHealth(new(1.3f, 0.9f, 0.5f), 2 / 3f, 1 / 3f);
        it.Add(new UnitMessages
        {
            battle = new() { messagesId = [Texts.EatTheyDontMind, Texts.NamesAreGristle], randomChance = 18, messageColor = Voice },
            delayOfBattleMessageTime = 4, die = new() { messagesId = [Texts.ICouldStillManageSomething], randomChance = 100, messageColor = Voice },
        });
    });

    static readonly Template hotDish = EnemyThrows.Thrown("SecondHelping", "world/northend", "covered_dish", DamageType.Fire, 3, radius: 1.6f,
        "effects/break_metal", burnTime: 0.3f);

    public DrawsBreath breath { get; private set; } = null!;
    public ThrowUniversalState.ThrowProps throwProps = new()
    {
        grenades = [hotDish], grenadeChance = 30, grenadeMinRange = 3.5f, grenadeMaxRange = 11, grenadeThrowSpeed = 1.6f, grenadeDispersion = 60,
    };

    /// <summary>A chase that she interrupts to leap, roar or throw.</summary>
    protected override UnitState MakeChase() => new CommonInterruptedChase(this);

    protected override UnitState[] MakeRoar() => [breath = new DrawsBreath(this) { pause = 6, bowTime = 2 }, new ThrowUniversalState(this, throwProps)];

    /// <summary>Makes her scold the hero the first time that he roars before her.</summary>
    protected override void PostInitialize() => breath.OnGreeted = () =>
    {
        GameUIMessages.DisplayUnitText(Texts.DontInterruptYourMother, Voice, Object);
        breath.OnGreeted = () => { };
    };
}
