using static Engine.Vectors;

namespace Engine;

/// <summary>What outlines of any shape need to become colliders.</summary>
public static class Polygons
{
    /// <summary>Adds as many convex colliders as the outline needs.</summary>
    public static void AddPolygon(this SceneObject it, Vector2[] outline, bool isTrigger = false)
    {
        foreach (var part in Split(outline)) it.Add(new PolygonCollider { Points = part, IsTrigger = isTrigger });
    }

    /// <summary>Cuts an outline from each dent to the nearest corner that it sees, until no part has one.</summary>
    public static IEnumerable<Vector2[]> Split(Vector2[] outline)
    {
        outline = AgainstTheClock(outline);
        int count = outline.Length, dent = Enumerable.Range(0, outline.Length).FirstOrDefault(i => IsDent(outline, i), -1);
        if (dent < 0) return [outline];
        int? best = null;
        for (int step = 2; step < count - 1; step++)
        {
            int other = (dent + step) % count;
            if ((best is not { } known || Vector2.Distance(outline[dent], outline[other]) < Vector2.Distance(outline[dent], outline[known])) && Sees(outline, dent, other))
                best = other;
        }
        if (best is not { } end) return [outline]; // it crosses itself
        var (first, last) = (Math.Min(dent, end), Math.Max(dent, end));
        return Split(outline[first..(last + 1)]).Concat(Split([.. outline[..(first + 1)], .. outline[last..]]));
    }

    internal static Vector2[] AgainstTheClock(Vector2[] points)
    {
        float area = 0;
        for (int i = 0; i < points.Length; i++) area += Cross(points[i], points[(i + 1) % points.Length]);
        return area < 0 ? [.. points.Reverse()] : points;
    }

    static bool IsDent(Vector2[] outline, int i)
    {
        Vector2 before = outline[(i + outline.Length - 1) % outline.Length], after = outline[(i + 1) % outline.Length];
        return Cross(outline[i] - before, after - outline[i]) < -1e-5f;
    }

    /// <summary>The cut lies inside the outline and meets none of its sides.</summary>
    static bool Sees(Vector2[] outline, int from, int to)
    {
        Vector2 start = outline[from], end = outline[to], way = end - start;
        bool isInside = false;
        var middle = start + way / 2;
        for (int i = 0; i < outline.Length; i++)
        {
            Vector2 a = outline[i], b = outline[(i + 1) % outline.Length], side = b - a;
            if (a.Y > middle.Y != b.Y > middle.Y && middle.X < a.X + side.X * (middle.Y - a.Y) / side.Y) isInside = !isInside;
            if (a == start || b == start || a == end || b == end) continue;
            if (Cross(way, a - start) * Cross(way, b - start) <= 0 && Cross(side, start - a) * Cross(side, end - a) <= 0) return false;
        }
        return isInside;
    }
}
