namespace LanternsBelow;

/// <summary>What one difficulty changes.</summary>
/// <param name="resist">the hero's resistance to all damage, in percent</param>
public sealed class GameDifficultyStats(int resist = 0)
{
    public List<DamageResist> baseDamageResists = [.. Enum.GetValues<DamageType>().Select(it => new DamageResist(it, resist))];
    public int damageBonus, hpBonus, energyBonus;
    public float enemyStrength = 1; // factor on the damage of enemies
    public float sleepersPull = 1; // factor on the mind that a sleeping god takes from the hero while they fight
    public float monsterWakeUpDealy = 0.5f; // seconds until the enemies of an entered room notice the hero
    public int limitNewRoomForSave = 2; // new rooms between two automatic saves
}

/// <summary>The numbers of all difficulties.</summary>
public sealed class GameDifficultyDatabase : DataAsset
{
    public static readonly Asset<GameDifficultyDatabase> Asset = new("Data/GameDifficulty", () => new()
    {
        easy = new(resist: 45) { sleepersPull = 0.6f, hpBonus = 3, energyBonus = 3, monsterWakeUpDealy = 0.8f, limitNewRoomForSave = 1 },
        normal = new(resist: 10),
        hard = new() { enemyStrength = 1.1f, hpBonus = -2, energyBonus = -3, monsterWakeUpDealy = 0.2f, limitNewRoomForSave = 4 },
    });

    public static GameDifficultyStats Current => Asset.Value.GetStatOfType(StoryController.currentStory?.gameDifficultyType ?? GameDifficultyType.Normal);

    public GameDifficultyStats easy = new(), normal = new(), hard = new();

    public GameDifficultyStats GetStatOfType(GameDifficultyType type) => type switch
    {
        GameDifficultyType.Normal => normal,
        GameDifficultyType.Easy => easy,
        _ => hard,
    };
}

public enum GameDifficultyType { Easy, Normal, Hard }
