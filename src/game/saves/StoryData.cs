namespace LanternsBelow;

/// <summary>One hero's way through the chapters.</summary>
public sealed class StoryData
{
    public HeroType heroType;
    public HeroData heroData = new();
    public InventoryData inventory = new();

    /// <summary>What the hero carried when he last left the hub. He gets it back if he returns there after his death.</summary>
    public InventoryData inventorySaveRoom = new();

    /// <summary>What lay in storage then, and what he has sent there since; empty in a story that never left the hub.</summary>
    public InventoryData storageSaveRoom = new();
    public Case caseData = new();
    public GameDifficultyType gameDifficultyType;
    public AchivementStoryData achivementData = new();
    public int falls; // how often the hero has died in this chapter
    public bool isFallen; // whether the hero has died since a zone was started last

    /// <summary>Whether the fight that ends a story is won, but its last page not closed yet. A game that was left there goes on with that page.</summary>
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
    public ZoneSaveData? zoneSaveData; // the zone in progress; null when the next start builds a new one
}
