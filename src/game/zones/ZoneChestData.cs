namespace LanternsBelow;

/// <summary>The loot of one kind of chest in a zone.</summary>
public sealed class ZoneChestData : ListPoint
{
    public ChestType type;
    public int amount; // how many of them the zone gets
    public float procents; // what is left of their percentage while chests are dealt out
}
