namespace LanternsBelow;

/// <summary>What makes a room look lived in: chosen by chance, and only where nothing stands.</summary>
public partial class Room
{
    public void PostProcess(IEnumerable<DoorArea> unusedAreas)
    {
        foreach (var area in unusedAreas)
            area.replaceEmptyWith?.Instantiate(parent: wallsContainer).LocalPosition = area.Center;
    }
}
