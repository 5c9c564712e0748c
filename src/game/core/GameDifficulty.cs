namespace LanternsBelow;

/// <summary>What one difficulty changes.</summary>
public sealed class GameDifficultyStats
{
    public List<DamageResist> baseDamageResists = [.. Enum.GetValues<DamageType>().Select(it => new DamageResist(it, 0))];
    public int damageBonus, hpBonus, energyBonus;

    /// <summary>Seconds before the monsters of an entered room stir.</summary>
    public float monsterWakeUpDealy = 0.5f;

    /// <summary>New rooms between two automatic saves.</summary>
    public int limitNewRoomForSave = 2;
}

public sealed class GameDifficultyDatabase : DataAsset
{
    public GameDifficultyStats easy = new(), normal = new(), hard = new();

    public GameDifficultyStats GetStatOfType(GameDifficultyType type) => type switch
    {
        GameDifficultyType.Normal => normal,
        GameDifficultyType.Easy => easy,
        _ => hard,
    };
}
