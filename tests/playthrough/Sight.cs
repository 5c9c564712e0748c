using LanternsBelow;

/// <summary>
/// What is in the scene. PERF: the bot asks for the same things several times a frame, and each time the whole tree would be walked: that took more
/// time than the game.
/// </summary>
static class Sight
{
    const double Rarely = 0.5; // seconds after which he looks again whether there is something

    static readonly List<Action> forget = [];
    static ZoneManager? zone;

    static class Of<T> where T : class
    {
        public static readonly List<T> all = [];
        public static double seen = -1, sought = -1;
        public static T? found;

        static Of() => forget.Add(() =>
        {
            all.Clear();
            (seen, sought, found) = (-1, -1, null);
        });
    }

    /// <summary>All that are there in this frame. The list is shared.</summary>
    public static List<T> All<T>() where T : class
    {
        Look();
        if (Of<T>.seen == Time.RealNow) return Of<T>.all;
        Of<T>.seen = Time.RealNow;
        Of<T>.all.Clear();
        Of<T>.all.AddRange(Scene.All<T>());
        return Of<T>.all;
    }

    /// <summary>Something that stays; seen a moment late.</summary>
    public static T? Find<T>() where T : Component
    {
        Look();
        if (Of<T>.found.Exists()) return Of<T>.found;
        if (Of<T>.sought >= 0 && Time.RealNow - Of<T>.sought is >= 0 and < Rarely) return null;
        Of<T>.sought = Time.RealNow;
        return Of<T>.found = Scene.Find<T>();
    }

    /// <summary>Another zone, or none: nothing of the old one is left, and none of it is kept in memory.</summary>
    static void Look()
    {
        if (zone == ZoneManager.instance) return;
        zone = ZoneManager.instance;
        foreach (var it in forget) it();
    }
}
