using static Engine.Vectors;

namespace LanternsBelow;

/// <summary>The way in which a line runs: that of a wall, or of a corridor.</summary>
public enum LineDir { Vertical, Horizontal }

/// <summary>Segments, polygons and rectangles in the plane. A polygon closes from its last point to its first.</summary>
public static class LineHelper
{
    /// <summary>The left end of a horizontal line, the lower one of a vertical line.</summary>
    public static Vector2 GetLowestCoordPoint(LineDir direction, Vector2 a, Vector2 b) =>
        (direction == LineDir.Horizontal ? b.X < a.X : b.Y < a.Y) ? b : a;

    /// <summary>Tells whether a point is inside. Points on a lower or left edge are, those on an upper or right one are not.</summary>
    public static bool PolyContainsPoint(ReadOnlySpan<Vector2> polyPoints, Vector2 p)
    {
        bool isInside = false; // a line from the point to the right goes in or out at each edge that it crosses
        for (int i = 0, previous = polyPoints.Length - 1; i < polyPoints.Length; previous = i++)
        {
            Vector2 a = polyPoints[i], b = polyPoints[previous];
            bool isAtHeightOfPoint = (a.Y <= p.Y) != (b.Y <= p.Y);
            if (!isAtHeightOfPoint) continue;
            float crossingX = a.X + (p.Y - a.Y) * (b.X - a.X) / (b.Y - a.Y);
            if (p.X < crossingX) isInside = !isInside;
        }
        return isInside;
    }

    /// <summary>Tells whether two segments meet: one from a1 to a2, and one from b1 to b2. Touching ends count, parallel ones never meet.</summary>
    public static bool IsIntersecting(Vector2 a1, Vector2 a2, Vector2 b1, Vector2 b2) => LineSegmentsIntersection(out _, a1, a2, b1, b2);

    /// <summary>Tells the same, and where they meet.</summary>
    public static bool LineSegmentsIntersection(out Vector2 intersection, Vector2 a1, Vector2 a2, Vector2 b1, Vector2 b2)
    {
        intersection = default;
        Vector2 a = a2 - a1, b = b2 - b1, between = b1 - a1;
        float cross = Cross(a, b);
        bool areParallel = cross == 0;
        if (areParallel) return false;
        float partOfA = Cross(between, b) / cross, partOfB = Cross(between, a) / cross; // where the lines cross: 0 at the start of a segment, 1 at its end
        if (partOfA is < 0 or > 1 || partOfB is < 0 or > 1) return false;
        intersection = a1 + a * partOfA;
        return true;
    }

    /// <summary>Finds where the segment from a to b meets an edge: not the nearest one, but the first in the order of the polygon.</summary>
    public static bool GetLineIntersectionWithPoly(ReadOnlySpan<Vector2> polyPoints, Vector2 a, Vector2 b, out Vector2 intersection)
    {
        for (int i = 0; i < polyPoints.Length; i++)
            if (LineSegmentsIntersection(out intersection, polyPoints[i], polyPoints[(i + 1) % polyPoints.Length], a, b)) return true;
        intersection = default;
        return false;
    }

    /// <summary>Tells whether a point is on a segment, or by less than epsilon beside, above or below it.</summary>
    public static bool IsPointOnLine2D(Vector2 pt, Vector2 pt1, Vector2 pt2, float epsilon)
    {
        Vector2 min = Vector2.Min(pt1, pt2), max = Vector2.Max(pt1, pt2), line = pt2 - pt1;
        bool isOutside = pt.X < min.X - epsilon || pt.X > max.X + epsilon || pt.Y < min.Y - epsilon || pt.Y > max.Y + epsilon;
        if (isOutside) return false;
        if (MathF.Abs(line.X) < epsilon) return MathF.Min(MathF.Abs(pt1.X - pt.X), MathF.Abs(pt2.X - pt.X)) < epsilon;
        if (MathF.Abs(line.Y) < epsilon) return MathF.Min(MathF.Abs(pt1.Y - pt.Y), MathF.Abs(pt2.Y - pt.Y)) < epsilon;
        float xBeside = pt1.X + (pt.Y - pt1.Y) * line.X / line.Y; // of the place on the line that is as high as the point
        float yBelow = pt1.Y + (pt.X - pt1.X) * line.Y / line.X; // of the place on the line straight below or above the point
        return MathF.Abs(pt.X - xBeside) < epsilon || MathF.Abs(pt.Y - yBelow) < epsilon;
    }

    /// <summary>The smallest rectangle around the points; turned inside out when there are none.</summary>
    public static Bounds GetMinRect(ReadOnlySpan<Vector2> points)
    {
        Bounds rect = new(new(float.PositiveInfinity), new(float.NegativeInfinity));
        foreach (var point in points) rect = SumMinRectangles(rect, new(point, point));
        return rect;
    }

    public static Bounds SumMinRectangles(Bounds a, Bounds b) => new(Vector2.Min(a.Min, b.Min), Vector2.Max(a.Max, b.Max));
}
