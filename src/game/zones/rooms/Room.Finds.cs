namespace LanternsBelow;

/// <summary>Tells whoever draws a map what there is to be found in rooms, and what no longer is.</summary>
public partial class Room
{
    /// <summary>Told with a thing that now lies on the floor of a room.</summary>
    public static event Action<SceneObject> OnLaid = _ => { };

    /// <summary>Told with a chest that can be seen from now on.</summary>
    public static event Action<Chest> OnAnnounced = _ => { };

    /// <summary>Told with a thing that somebody has asked for.</summary>
    public static event Action<SceneObject> OnSought = _ => { };

    /// <summary>Told with a thing that was opened, taken, broken or used up, or that nobody asks for any more.</summary>
    public static event Action<SceneObject> OnUsedUp = _ => { };

    /// <summary>Lays a thing on the floor, for the hero to take.</summary>
    public void Lay(SceneObject thing, Vector2 at)
    {
        thing.SetParent(pickableItemsContainer);
        thing.Position = at;
        OnLaid(thing);
    }

    public static void Announce(Chest chest) => OnAnnounced(chest);
    public static void Seek(SceneObject thing) => OnSought(thing);
    public static void UseUp(SceneObject thing) => OnUsedUp(thing);
}
