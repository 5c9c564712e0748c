using LanternsBelow;

/// <summary>
/// Finds what is in the scene. PERF: the bot asks for the same things several times a frame, and to walk the whole tree each time took more time than the game. So it looks around
/// now and then, and sorts what is there by its kind.
/// </summary>
static class Sight
{
    const double Glance = 0.05; // seconds

    static readonly Dictionary<Type, List<Component>> kinds = [];
    static readonly List<Action> forget = [];
    static ZoneManager? zone;
    static double looked = -1;

    static class Of<T> where T : class
    {
        public static readonly List<T> all = [];
        public static readonly List<List<Component>> kinds = [];
        public static int known; // how many classes were checked so far
        public static double seen = -1;

        static Of() => forget.Add(() =>
        {
            all.Clear();
            seen = -1;
        });
    }

    /// <summary>Returns all objects of this class, but perhaps not those of the last moment. The list is shared.</summary>
    public static List<T> All<T>() where T : class
    {
        Look();
        if (Of<T>.seen == Time.RealNow) return Of<T>.all;
        Of<T>.seen = Time.RealNow;
        Of<T>.all.Clear();
        if (Of<T>.known < kinds.Count) Of<T>.kinds.AddRange(kinds.Skip(Of<T>.known).Where(it => it.Key.IsAssignableTo(typeof(T))).Select(it => it.Value));
        Of<T>.known = kinds.Count;
        foreach (var kind in Of<T>.kinds)
            foreach (var it in kind)
                if (it is { IsDestroyed: false, Object.IsActiveInScene: true }) Of<T>.all.Add((T)(object)it);
        return Of<T>.all;
    }

    public static T? Find<T>() where T : Component => All<T>() is [var first, ..] ? first : null;

    /// <summary>Searches the scene at once, for things that have just appeared.</summary>
    public static void LookAgain()
    {
        looked = -1;
        forget.ForEach(it => it());
    }

    /// <summary>Searches the scene, unless that was done a moment ago. Objects of the zone before are forgotten.</summary>
    static void Look()
    {
        if (zone == ZoneManager.instance && looked >= 0 && Time.RealNow - looked is >= 0 and < Glance) return;
        if (zone != ZoneManager.instance) forget.ForEach(it => it());
        zone = ZoneManager.instance;
        looked = Time.RealNow;
        foreach (var kind in kinds.Values) kind.Clear();
        foreach (var it in Scene.All<Component>())
        {
            if (!kinds.TryGetValue(it.GetType(), out var kind)) kinds.Add(it.GetType(), kind = []);
            kind.Add(it);
        }
    }
}
