namespace LanternsBelow;

/// <summary>A place for one of several things. The room chooses while it is built.</summary>
public sealed class RandomItem : Component
{
    public Template[] itemList = [];

    public void Initialize()
    {
        var chosen = itemList[Rng.Int(0, itemList.Length)].Instantiate(Object.Position, parent: Object.Parent);
        chosen.LocalScale = Object.LocalScale;
        if (chosen.Get<RoomItem>() is { } item) item.room = Object.GetAbove<Room>();
        Object.Active = false;
    }
}
