namespace LanternsBelow;

/// <summary>
/// Something in a room that a saved zone gives back as it was. A component that says what it is takes part; no list is kept. It is found
/// again by its kind and its place, so a room may be changed while somebody is on his way through the zone.
/// </summary>
public interface IKept
{
    /// <summary>Where it was built, by which it is found again.</summary>
    Vector2 home => ((Component)this).Position;

    /// <summary>What it is now, in as many words as it needs. It is set before the room was ever entered, and words that it does not know must do no harm.</summary>
    string[] kept { get; set; }
}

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
