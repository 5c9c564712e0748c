namespace LanternsBelow.UnitMessage;

/// <summary>The lines that enemies and heroes call out. Their texts have consecutive numbers: ten for an occasion of an enemy, twenty for a hero.</summary>
public static class Barks
{
    // The numbers of their first texts
    const int CultistTexts = 22000, UndeadTexts = 22200, DoubleTexts = 18900, HeroTexts = 1100;

    static readonly Colour calm = new(0.93f, 0.88f, 0.74f), tired = new(0.62f, 0.78f, 0.72f), lost = new(0.72f, 0.62f, 0.86f);

    /// <summary>Returns the lines of an enemy, or null if it never speaks. Those of a boss are empty: his room adds them.</summary>
    public static UnitMessages? Of(UnitEnemy enemy) => enemy switch
    {
        { monsterRole: EnemyRole.BigBoss } => new(),
        { monsterRace: EnemyRace.Cultist } => Make(CultistTexts, calm, onSight: 10, onLoss: 6, inBattle: 10, atEnd: 4, dying: 7),
        { monsterRace: EnemyRace.Undead, monsterType: EnemyType.Melee or EnemyType.Ranged } =>
            Make(UndeadTexts, tired, onSight: 8, onLoss: 5, inBattle: 9, atEnd: 3, dying: 6),
        _ => null,
    };

    public static PlayerMessages Of(HeroType type) => new() { mindMessage = Pool(HeroTexts + 20 * (int)type, count: 6, chance: 1, lost) };

    static UnitMessages Make(int firstText, Colour colour, int onSight, int onLoss, int inBattle, int atEnd, int dying) => new()
    {
        delayOfBattleMessageTime = 4,
        firstSeenPlayer = Pool(firstText, onSight, chance: 15, colour),
        loseSightOfPlayer = Pool(firstText + 10, onLoss, chance: 15, colour),
        battle = Pool(firstText + 20, inBattle, chance: 4, colour),
        playerIsDead = Pool(firstText + 30, atEnd, chance: 25, colour),
        die = Pool(firstText + 40, dying, chance: 8, colour),
    };

    /// <summary>Returns the lines of a hero's double. In a fight it says aloud what the hero only thinks.</summary>
    public static UnitMessages OfDouble(HeroType type)
    {
        int firstText = DoubleTexts + 3 * (int)type; // each double has three lines of its own
        return new()
        {
            delayOfBattleMessageTime = 4,
            firstSeenPlayer = Pool(firstText, count: 1, chance: 40, lost),
            loseSightOfPlayer = Pool(firstText + 1, count: 1, chance: 60, lost),
            battle = Pool(HeroTexts + 20 * (int)type, count: 6, chance: 12, lost),
            die = Pool(firstText + 2, count: 1, chance: 60, lost),
        };
    }

    /// <param name="chance">percent: how often one of the lines is said</param>
    static UnitMessagePool Pool(int firstText, int count, int chance, Colour colour) =>
        new() { messagesId = [.. Enumerable.Range(firstText, count)], randomChance = chance, messageColor = colour };
}
