namespace LanternsBelow;

/// <summary>How many chests of one kind a zone gets. <see cref="ListPoint.probability"/> is their share in percent.</summary>
public sealed class ZoneChestData : ListPoint
{
    public ChestType type;
    public int amount;
    public float procents; // working value of PercentHelper: the part of the share for which no chest was counted yet
}
