namespace LanternsBelow;

/// <summary>The loot of one kind of chest in a zone.</summary>
public sealed class ZoneChestData : ListPoint
{
    public ChestType type;

    /// <summary>How many of them the zone gets.</summary>
    public int amount;
    /// <summary>What is left of their percentage while chests are dealt out.</summary>
    public float procents;
}
