using LanternsBelow;

/// <summary>Finds ways round obstacles in the eight directions of the keys. A hero who is stuck goes back the way he came.</summary>
sealed class Walker
{
    const float Reached = 0.12f; // tiles from a point of the way at which the next one is the goal
    const float Pace = 0.3f; // tiles between two points of the trail
    const int Remembered = 40; // points of the trail

    static readonly Vector2[] Around = [new(1, 1), new(-1, 0), new(0, 1), new(1, -1), new(0, -1), new(-1, 1), new(1, 0), new(-1, -1)];

    readonly List<Vector2> way = []; // the points still to walk to
    readonly List<Vector2> trail = []; // the points where the hero has been
    Vector2 goal, last;
    int frame;
    int still, back; // frames without a step, and frames for which he still goes back
    int tries; // how often he was stuck

    /// <summary>Whether no way leads to the goal. A roll over low things may still do.</summary>
    public bool IsLost { get; private set; }

    /// <summary>Returns the keys for walking in this direction, with the pointer on an empty place.</summary>
    public static Hands Walk(Vector2 direction) => Hands.Holding(new(240, 20), [.. Keys(direction)]);

    public static IEnumerable<Key> Keys(Vector2 direction)
    {
        if (direction.X > 0) yield return Key.D;
        if (direction.X < 0) yield return Key.A;
        if (direction.Y > 0) yield return Key.W;
        if (direction.Y < 0) yield return Key.S;
    }

    /// <summary>Returns the direction to walk in now, each axis -1, 0 or 1; zero at the goal.</summary>
    public Vector2 To(Vector2 place, Vector2 from)
    {
        bool isPlanOld = frame % 20 == 0;
        frame++;
        if (isPlanOld || place != goal)
        {
            goal = place;
            Plan(from, place);
            for (int i = 0; way.Count == 0 && i < Around.Length; i++) Plan(from, place + Around[i].Normalized()); // also tries places around the goal, which may be behind a table
            IsLost = way.Count == 0;
        }
        while (way.Count > 0 && Vector2.Distance(way[0], from) < Reached) way.RemoveAt(0);
        if (Back(from) is { } direction) return direction;
        if (way.Count > 0) return Straight(way[0] - from);
        return IsLost ? Straight(place - from) : default;
    }

    public static Vector2 Straight(Vector2 to) => new(Math.Abs(to.X) < 0.08f ? 0 : Math.Sign(to.X), Math.Abs(to.Y) < 0.08f ? 0 : Math.Sign(to.Y));

    /// <summary>Returns a direction out of a corner for one and a half seconds, or null if the hero is not stuck.</summary>
    Vector2? Back(Vector2 from)
    {
        still = (way.Count > 0 || IsLost) && Vector2.Distance(from, last) < 0.01f ? still + 1 : 0;
        last = from;
        if (still > 15)
        {
            if (back > 0 && trail.Count > 0) trail.RemoveAt(trail.Count - 1); // the way back is blocked too
            still = 0;
            back = 90;
            tries++;
        }
        if (back == 0)
        {
            if (trail.Count == 0 || Vector2.Distance(trail[^1], from) > Pace) trail.Add(from);
            if (trail.Count > Remembered) trail.RemoveAt(0);
            return null;
        }
        back--;
        while (trail.Count > 0 && Vector2.Distance(trail[^1], from) < Reached) trail.RemoveAt(trail.Count - 1);
        return trail.Count > 0 && tries % 3 != 0 ? Straight(trail[^1] - from) : Around[tries / 3 % Around.Length];
    }

    void Plan(Vector2 from, Vector2 to) => NavMapManager.Instance!.allObstaclesMap.FindWay(from, to, way);
}
