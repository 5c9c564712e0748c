using Clipper2Lib;
using static Engine.Vectors;

namespace Engine;

/// <summary>
/// Where one kind of walker can go: the floor without its obstacles, and without a margin along walls and obstacles. The shortest way bends only at corners,
/// so it is looked for among corners with a free line between them.
/// </summary>
public sealed class NavMap
{
    const float Slack = 0.01f; // ways pass the walls at this distance, so that rounding never puts them inside
    const int Digits = 4; // behind the point, with which areas are worked out

    /// <summary>A corner that ways may turn around.</summary>
    /// <param name="Before">the corner before it on the wall; After is the one after it</param>
    /// <param name="FirstLink">where in `links` the corners begin that can be seen from this one; they end before LinksEnd</param>
    readonly record struct Corner(Vector2 Place, Vector2 Before, Vector2 After, int FirstLink = 0, int LinksEnd = 0);

    readonly Outline walls = new(); // the sides of the floor, behind the margin
    Corner[] corners = [];
    int[] links = []; // places in the list of corners, together for all of them

    // The search for the shortest way
    readonly PriorityQueue<int, float> open = new(); // the corners to go on from; first the one with the shortest way, if nothing stood behind it
    int search; // the number of the present search
    int[] reachedIn = []; // for each corner, the last search that has reached it
    int[] reachedFrom = []; // the corner before it on the shortest way there; -1 for none
    float[] distances = []; // the length of that way

    /// <summary>How near a walker's middle comes to walls and obstacles.</summary>
    public float Margin { get; init; } = 0.3f;

    /// <summary>Replaces the map by that of a new floor, given by its corners in the scene.</summary>
    public void Fit(IReadOnlyList<Vector2> outline, IEnumerable<Collider> obstacles)
    {
        Physics.PlaceMoved();
        var floor = ToPath(outline);
        if (!Clipper.IsPositive(floor)) floor.Reverse();
        var free = Grow([floor], -Margin);
        var blocked = FindBlocked(obstacles);
        if (blocked.Count > 0) free = Clipper.Difference(free, blocked, FillRule.NonZero, Digits);
        // this removes slits: a walker that was pushed into one would find no way out
        free = Grow(free, -2 * Slack);
        free = Grow(free, 2 * Slack);
        Vector2[][] loops = [.. free.Select(path => path.Select(it => new Vector2((float)it.x, (float)it.y)).ToArray())];
        walls.Fit(loops);
        LinkCorners([.. loops.SelectMany(Bends)]);
    }

    /// <summary>The areas that obstacles and the margin around them take from the floor.</summary>
    PathsD FindBlocked(IEnumerable<Collider> obstacles)
    {
        PathsD blocked = [];
        // the corners of circles and capsules are only a point or a line: their rounding makes them an area
        foreach (var alike in obstacles.Where(it => it.IsRunning).GroupBy(it => (it.Rounding, IsThin: it.Corners.Length < 3)))
        {
            var (rounding, isThin) = alike.Key;
            PathsD shapes = [.. alike.Select(it => ToPath(it.Corners))];
            blocked.AddRange(Clipper.InflatePaths(shapes, Margin + rounding, rounding > 0 ? JoinType.Round : JoinType.Miter,
                isThin ? EndType.Round : EndType.Polygon, precision: Digits, arcTolerance: 0.03));
        }
        return blocked;
    }

    static PathsD Grow(PathsD area, float by) => Clipper.InflatePaths(area, by, JoinType.Miter, EndType.Polygon, precision: Digits);
    static PathD ToPath(IEnumerable<Vector2> corners) => new(corners.Select(it => new PointD(it.X, it.Y)));

    /// <summary>Tells whether nothing stands between two places on the floor.</summary>
    public bool IsFree(Vector2 from, Vector2 to) => !walls.Crosses(from, to);

    public bool IsOnFloor(Vector2 place) => walls.Contains(place);

    /// <summary>Finds the nearest place on the floor, which may be the place itself.</summary>
    public Vector2 Pull(Vector2 place)
    {
        var near = walls.Nearest(place, Slack);
        // by rounding, a walker who touches a wall would count as inside it
        return walls.Contains(place) && Vector2.Distance(place, near) > 2 * Slack ? place : near;
    }

    /// <summary>Fills the list with the turns of the shortest way and its end; it stays empty when there is no way.</summary>
    public void FindWay(Vector2 from, Vector2 to, List<Vector2> way)
    {
        way.Clear();
        if (walls.IsEmpty) return;
        (from, to) = (Pull(from), Pull(to));
        if (IsFree(from, to))
        {
            way.Add(to);
            return;
        }
        const float Rounding = 1e-4f;
        open.Clear();
        search++;
        for (int i = 0; i < corners.Length; i++)
            if (IsTurn(corners[i], from) && IsFree(from, corners[i].Place)) Reach(i, from: -1, Vector2.Distance(from, corners[i].Place), to);
        while (open.TryDequeue(out int corner, out float length))
        {
            var place = corners[corner].Place;
            bool isOutdated = length > distances[corner] + Vector2.Distance(place, to) + Rounding; // a shorter way there was found since
            if (isOutdated) continue;
            if (IsFree(place, to))
            {
                way.Add(to);
                for (int turn = corner; turn >= 0; turn = reachedFrom[turn]) way.Add(corners[turn].Place);
                way.Reverse();
                return;
            }
            for (int i = corners[corner].FirstLink; i < corners[corner].LinksEnd; i++)
                Reach(links[i], corner, distances[corner] + Vector2.Distance(place, corners[links[i]].Place), to);
        }
    }

    /// <summary>Notes a way to a corner, unless a shorter one is known.</summary>
    /// <param name="from">the corner before it; -1 for none</param>
    /// <param name="distance">the length of the whole way there</param>
    void Reach(int corner, int from, float distance, Vector2 goal)
    {
        if (reachedIn[corner] == search && distances[corner] <= distance) return;
        reachedIn[corner] = search;
        reachedFrom[corner] = from;
        distances[corner] = distance;
        open.Enqueue(corner, distance + Vector2.Distance(corners[corner].Place, goal));
    }

    /// <summary>The corners of a loop that stick out into the floor. The floor lies to the left of each side, so there the loop bends to the right.</summary>
    static IEnumerable<Corner> Bends(Vector2[] loop)
    {
        for (int i = 0; i < loop.Length; i++)
        {
            Vector2 before = loop[(i + loop.Length - 1) % loop.Length], at = loop[i], after = loop[(i + 1) % loop.Length];
            Vector2 arriving = (at - before).Normalized(), leaving = (after - at).Normalized();
            bool bendsRight = Cross(arriving, leaving) < -1e-3f;
            var ontoFloor = (arriving - leaving).Normalized() * Slack * 1.5f; // ways turn a little before the corner
            if (bendsRight) yield return new(at + ontoFloor, before, after);
        }
    }

    /// <summary>Finds out for each corner which others a way can go straight on to.</summary>
    void LinkCorners(Corner[] found)
    {
        List<int> allLinks = [];
        for (int i = 0; i < found.Length; i++)
        {
            int firstLink = allLinks.Count;
            for (int j = 0; j < found.Length; j++)
                if (i != j && AreLinked(found[i], found[j])) allLinks.Add(j);
            found[i] = found[i] with { FirstLink = firstLink, LinksEnd = allLinks.Count };
        }
        corners = found;
        links = [.. allLinks];
        reachedFrom = new int[found.Length];
        reachedIn = new int[found.Length];
        distances = new float[found.Length];
    }

    bool AreLinked(in Corner a, in Corner b) => IsTurn(a, b.Place) && IsTurn(b, a.Place) && IsFree(a.Place, b.Place);

    /// <summary>
    /// Tells whether a way from there can turn around the corner. Then it only grazes the wall, and both neighbours of the corner lie on the same side of the
    /// way. If one lies to its left and one to its right, the way runs into the wall.
    /// </summary>
    static bool IsTurn(in Corner corner, Vector2 from)
    {
        var way = corner.Place - from;
        float slack = way.Length() * 5 * Slack; // for neighbours that lie on the way itself, or nearly so
        float before = Cross(way, corner.Before - corner.Place), after = Cross(way, corner.After - corner.Place);
        bool runsIntoWall = before > slack && after < -slack || before < -slack && after > slack;
        return !runsIntoWall;
    }
}
