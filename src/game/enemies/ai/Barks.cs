namespace LanternsBelow.UnitMessage;

/// <summary>
/// Finds the lines that enemies and heroes call out. They are consecutive numbers of texts: ten for each occasion of an enemy, twenty for each hero.
/// </summary>
public static class Barks
{
    // the numbers of their first texts
    const int consoled = 22000, nightShift = 22200, doubles = 18900, heroes = 1100;

    static readonly Colour calm = new(0.93f, 0.88f, 0.74f), tired = new(0.62f, 0.78f, 0.72f), lost = new(0.72f, 0.62f, 0.86f);

    /// <summary>Returns the lines of an enemy, or null if it never speaks. Those of a master are empty: his room adds them.</summary>
    public static UnitMessages? Of(UnitEnemy enemy) => enemy switch
    {
        { monsterRole: EnemyRole.BigBoss } => new(),
        { monsterRace: EnemyRace.Cultist } => Make(consoled, calm, onSight: 10, onLoss: 6, inBattle: 10, atEnd: 4, dying: 7),
        { monsterRace: EnemyRace.Undead, monsterType: EnemyType.Melee or EnemyType.Ranged } =>
            Make(nightShift, tired, onSight: 8, onLoss: 5, inBattle: 9, atEnd: 3, dying: 6),
        _ => null,
    };

    public static PlayerMessages Of(HeroType type) => new() { mindMessage = Pool(heroes + 20 * (int)type, 6, 1, lost) };

    static UnitMessages Make(int first, Colour colour, int onSight, int onLoss, int inBattle, int atEnd, int dying) => new()
    {
        delayOfBattleMessageTime = 4,
        firstSeenPlayer = Pool(first, onSight, 15, colour),
        loseSightOfPlayer = Pool(first + 10, onLoss, 15, colour),
        battle = Pool(first + 20, inBattle, 4, colour),
        playerIsDead = Pool(first + 30, atEnd, 25, colour),
        die = Pool(first + 40, dying, 8, colour),
    };

    /// <summary>Returns the lines of a hero's double. In a fight it says aloud what the hero only thinks.</summary>
    public static UnitMessages OfDouble(HeroType type)
    {
        int first = doubles + 3 * (type switch { HeroType.Detective => 0, HeroType.Professor => 1, HeroType.Thief => 2, _ => 3 });
        return new()
        {
            delayOfBattleMessageTime = 4,
            firstSeenPlayer = Pool(first, 1, 40, lost),
            loseSightOfPlayer = Pool(first + 1, 1, 60, lost),
            battle = Pool(heroes + 20 * (int)type, 6, 12, lost),
            die = Pool(first + 2, 1, 60, lost),
        };
    }

    static UnitMessagePool Pool(int first, int count, int chance, Colour colour) =>
        new() { messagesId = [.. Enumerable.Range(first, count)], randomChance = chance, messageColor = colour };
}
