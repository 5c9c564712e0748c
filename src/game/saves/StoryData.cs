namespace LanternsBelow;

/// <summary>One hero's way through the chapters.</summary>
public sealed class StoryData
{
    public HeroType heroType;
    public HeroData heroData = new();
    public InventoryData inventory = new();

    /// <summary>What the hero carried when he left the safe house; a return gives it back.</summary>
    public InventoryData inventorySaveRoom = new();

    /// <summary>What lay in storage then, and what he has sent there since; empty in a story that never left the safe house.</summary>
    public InventoryData storageSaveRoom = new();
    public Case caseData = new();
    public GameDifficultyType gameDifficultyType;
    public AchivementStoryData achivementData = new();

    /// <summary>How often the hero has died in this chapter, and whether he has died since the last start of a zone.</summary>
    public int falls;
    public bool isFallen;

    /// <summary>Whether a sleeper's night is won and its last page still open, so that a player who leaves the game there comes back to that page.</summary>
    public bool isNightWon;
}

/// <summary>What a story keeps of its hero himself.</summary>
public sealed class HeroData
{
    public float mind = 100;
}

/// <summary>What a story has seen that an achievement asks for.</summary>
public sealed class AchivementStoryData
{
    public bool isGetCurse, isUseStore;
}

/// <summary>Where a story stands: its chapters, and the zone in progress.</summary>
public sealed class Case
{
    public ZonesList zoneList = new();

    /// <summary>The zone in progress; null when the next start builds a new one.</summary>
    public ZoneSaveData? zoneSaveData;
}
