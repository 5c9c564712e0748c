namespace LanternsBelow;

/// <summary>Tells the maps what can be found in rooms, and what no longer can.</summary>
public sealed partial class Room
{
    public static event Action<SceneObject> OnLaid = _ => { }; // raised with a thing that now lies on the floor of a room
    public static event Action<Chest> OnAnnounced = _ => { }; // raised with a chest that can be seen from now on

    /// <summary>Raised with a thing that a character asks the hero for, or that a shut door waits for.</summary>
    public static event Action<SceneObject> OnSought = _ => { };

    /// <summary>Raised with a thing that was opened, taken, broken or used up, or is no longer asked for.</summary>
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
