using LanternsBelow;

/// <summary>
/// Finds what is in the scene. PERF: the bot asks for the same things several times a frame, and to search the whole scene each time took more time than the game. So it is
/// searched now and then, and what is there is sorted by its class.
/// </summary>
static class SceneCache
{
    const double Lifetime = 0.05; // seconds until the scene is searched again

    static readonly Dictionary<Type, List<Component>> byClass = [];
    static readonly List<Action> forgetAnswers = []; // one for each T that was asked for
    static ZoneManager? zone;
    static double searchedAt = -1; // -1 is never

    /// <summary>The answer to the last question for this class or interface.</summary>
    static class Answer<T> where T : class
    {
        public static readonly List<T> all = [];
        public static readonly List<List<Component>> lists = []; // those of all classes that are a T
        public static int classesChecked;
        public static double givenAt = -1;

        static Answer() => forgetAnswers.Add(() =>
        {
            all.Clear();
            givenAt = -1;
        });
    }

    /// <summary>Returns all objects of this class, but perhaps not those of the last moment. The list is shared.</summary>
    public static List<T> All<T>() where T : class
    {
        SearchIfDue();
        if (Answer<T>.givenAt == Time.RealNow) return Answer<T>.all;
        Answer<T>.givenAt = Time.RealNow;
        Answer<T>.all.Clear();
        if (Answer<T>.classesChecked < byClass.Count)
            Answer<T>.lists.AddRange(byClass.Skip(Answer<T>.classesChecked).Where(it => it.Key.IsAssignableTo(typeof(T))).Select(it => it.Value));
        Answer<T>.classesChecked = byClass.Count;
        foreach (var list in Answer<T>.lists)
            foreach (var it in list)
                if (it is { IsDestroyed: false, Object.IsActiveInScene: true }) Answer<T>.all.Add((T)(object)it);
        return Answer<T>.all;
    }

    public static T? Find<T>() where T : Component => All<T>() is [var first, ..] ? first : null;

    /// <summary>Makes the next question search the scene, for things that have just appeared.</summary>
    public static void Forget()
    {
        searchedAt = -1;
        forgetAnswers.ForEach(it => it());
    }

    /// <summary>Searches the scene, unless that was done a moment ago. Objects of the zone before are forgotten.</summary>
    static void SearchIfDue()
    {
        bool isSameZone = zone == ZoneManager.instance;
        bool isFresh = searchedAt >= 0 && Time.RealNow - searchedAt is >= 0 and < Lifetime; // the clock starts anew with the program
        if (isSameZone && isFresh) return;
        if (!isSameZone) forgetAnswers.ForEach(it => it());
        zone = ZoneManager.instance;
        searchedAt = Time.RealNow;
        foreach (var list in byClass.Values) list.Clear();
        foreach (var it in Scene.All<Component>())
        {
            if (!byClass.TryGetValue(it.GetType(), out var list)) byClass.Add(it.GetType(), list = []);
            list.Add(it);
        }
    }
}
