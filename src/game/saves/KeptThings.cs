namespace LanternsBelow;

/// <summary>Writes down what the things of a room remember, and gives it back to them.</summary>
public static class KeptThings
{
    public static ThingSaveData[] Write(Room room) =>
        [.. Of(room).Select(it => new ThingSaveData { kind = KindOf(it), place = PlaceOf(it, room), kept = it.kept })];

    /// <summary>Gives each thing in a room what the nearest of its kind has written. What has come into the room since is as it was built.</summary>
    public static void Read(Room room, ThingSaveData[] saved)
    {
        var things = Of(room);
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
            Log.Guard(() => thing.kept = data.kept);
        }
    }

    static List<IKept> Of(Room room) => room.Object.AllBelow<IKept>(inactiveToo: true);
    static string KindOf(IKept it) => it.GetType().Name;
    static Vector2 PlaceOf(IKept it, Room room) => it.home - room.Position;
}
