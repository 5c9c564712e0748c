namespace LanternsBelow;

/// <summary>A place for one of several things. The room chooses while it is built.</summary>
public sealed class RandomItem : Component, IPlaced
{
    public Template?[] itemList = [];

    public void PlaceIn(Room room)
    {
        int index = Rng.Int(0, itemList.Length);
        if (itemList[index] is { } template) Replace(Object, template);
        else Log.Warning($"Template #{index} is null in RandomItem \"{Object.Name}\"");
    }

    /// <summary>Puts a thing where only its place was kept.</summary>
    internal static SceneObject Replace(SceneObject place, Template template)
    {
        var chosen = template.Instantiate(place.Position, parent: place.Parent);
        chosen.LocalScale = place.LocalScale;
        chosen.LocalRotation = place.LocalRotation;
        if (chosen.Get<RoomItem>() is { } item) item.room = place.GetAbove<Room>();
        place.GetAbove<Room>()?.AddShadow(chosen);
        place.Active = false;
        return chosen;
    }
}
