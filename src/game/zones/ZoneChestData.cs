namespace LanternsBelow;

/// <summary>The loot of one kind of chest in a zone.</summary>
public sealed class ZoneChestData : ListPoint
{
    public ChestType type;

    /// <summary>How many of them the zone gets, and what is left of the percentage while they are dealt out.</summary>
    public int amount;
    public float procents;
}
