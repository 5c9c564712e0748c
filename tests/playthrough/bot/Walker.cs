using LanternsBelow;

/// <summary>Finds ways round obstacles in the eight directions of the keys. A hero who is stuck goes back the way he came.</summary>
sealed class Walker
{
    const float Reached = 0.12f; // tiles from a point of the way at which the next one is the goal
    const float TrailDistance = 0.3f; // tiles between two points of the trail
    const int TrailLength = 40; // points
    const int PlanFrames = 20; // after which the way is planned anew
    const int StuckFrames = 15; // without a step
    const int BackFrames = 90; // for which a hero who is stuck goes back

    /// <summary>To stand, and the eight directions of the keys.</summary>
    public static readonly Vector2[] Directions = [default, new(1, 0), new(1, 1), new(0, 1), new(-1, 1), new(-1, 0), new(-1, -1), new(0, -1), new(1, -1)];

    /// <summary>The eight directions, each far from the one before, to try them one after another.</summary>
    static readonly Vector2[] around = [new(1, 1), new(-1, 0), new(0, 1), new(1, -1), new(0, -1), new(-1, 1), new(1, 0), new(-1, -1)];

    readonly List<Vector2> way = []; // the points still to walk to
    readonly List<Vector2> trail = []; // the points where the hero has been
    Vector2 goal, last;
    int frame;
    int framesStill, framesBack; // how long he has not moved, and how long he still goes back
    int timesStuck;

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

    /// <summary>Returns the direction of the keys that leads straight over this distance.</summary>
    public static Vector2 Straight(Vector2 distance) => new(Math.Abs(distance.X) < 0.08f ? 0 : Math.Sign(distance.X), Math.Abs(distance.Y) < 0.08f ? 0 : Math.Sign(distance.Y));

    /// <summary>Returns the direction in which to walk now: each axis -1, 0 or 1; zero at the goal.</summary>
    public Vector2 To(Vector2 place, Vector2 from)
    {
        bool isPlanOld = frame % PlanFrames == 0;
        frame++;
        if (isPlanOld || place != goal) Plan(from, place);
        while (way.Count > 0 && Vector2.Distance(way[0], from) < Reached) way.RemoveAt(0);
        if (GoBack(from) is { } direction) return direction;
        if (way.Count > 0) return Straight(way[0] - from);
        return IsLost ? Straight(place - from) : default;
    }

    /// <summary>Plans the way to a goal, or to a place beside it, since it may be behind a table.</summary>
    void Plan(Vector2 from, Vector2 to)
    {
        var map = NavMapManager.Instance!.allObstaclesMap;
        goal = to;
        map.FindWay(from, to, way);
        for (int i = 0; way.Count == 0 && i < around.Length; i++) map.FindWay(from, to + around[i].Normalized(), way);
        IsLost = way.Count == 0;
    }

    /// <summary>Returns a direction out of a corner for one and a half seconds, or null if the hero is not stuck.</summary>
    Vector2? GoBack(Vector2 from)
    {
        bool isAtTheGoal = way.Count == 0 && !IsLost;
        framesStill = !isAtTheGoal && Vector2.Distance(from, last) < 0.01f ? framesStill + 1 : 0;
        last = from;
        if (framesStill > StuckFrames)
        {
            if (framesBack > 0 && trail.Count > 0) trail.RemoveAt(trail.Count - 1); // the way back is blocked too
            framesStill = 0;
            framesBack = BackFrames;
            timesStuck++;
        }
        if (framesBack == 0)
        {
            if (trail.Count == 0 || Vector2.Distance(trail[^1], from) > TrailDistance) trail.Add(from);
            if (trail.Count > TrailLength) trail.RemoveAt(0);
            return null;
        }
        framesBack--;
        while (trail.Count > 0 && Vector2.Distance(trail[^1], from) < Reached) trail.RemoveAt(trail.Count - 1);
        bool followsTrail = trail.Count > 0 && timesStuck % 3 != 0; // each third time he tries another direction
        return followsTrail ? Straight(trail[^1] - from) : around[timesStuck / 3 % around.Length];
    }
}
