namespace LanternsBelow;

/// <summary>Collects the states of all things in a room, and gives them back.</summary>
public static class SavedThings
{
    public static ThingSaveData[] Write(Room room) =>
        [.. ThingsIn(room).Select(it => new ThingSaveData { kind = KindOf(it), place = PlaceOf(it, room), kept = it.savedState })];

    /// <summary>Gives each saved state to the nearest thing of the same kind. Things that are new in the room stay as they were built.</summary>
    public static void Read(Room room, ThingSaveData[] saved)
    {
        var things = ThingsIn(room);
        var pairs = from data in saved
                    from thing in things
                    where data.kind == KindOf(thing)
                    orderby Vector2.DistanceSquared(data.place, PlaceOf(thing, room))
                    select (data, thing);
        HashSet<object> done = [];
        foreach (var (data, thing) in pairs.ToArray())
        {
            if (done.Contains(data) || done.Contains(thing)) continue;
            done.Add(data);
            done.Add(thing);
            Log.Guard(() => thing.savedState = data.kept);
        }
    }

    static List<ISavedThing> ThingsIn(Room room) => room.Object.AllBelow<ISavedThing>(inactiveToo: true);
    static string KindOf(ISavedThing it) => it.GetType().Name;
    static Vector2 PlaceOf(ISavedThing it, Room room) => it.home - room.Position;
}
