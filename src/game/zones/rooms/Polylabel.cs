namespace LanternsBelow;

/// <summary>
/// Finds the place in a polygon farthest from all edges, where a label has most room. It covers the polygon with squares, and divides those in which a better
/// place may lie into four, the most promising first.
/// </summary>
public sealed class Polylabel
{
    readonly List<Vector2[]> polygon = [[]]; // the outline, then the holes
    float precision = 1;

    public void SetOuterPolygon(Vector2[] points) => polygon[0] = points;
    public void AddInnerPolygon(Vector2[] points) => polygon.Add(points);

    public void SetPrecision(float precision)
    {
        if (precision <= 0) Log.Error("Precision must be a positive value");
        this.precision = precision > 0 ? precision : 1;
    }

    public Vector2 GetLabelPos()
    {
        var outline = LineHelper.GetMinRect(polygon[0]);
        float side = Math.Min(outline.Size.X, outline.Size.Y);
        if (side <= 0) return outline.Min;
        PriorityQueue<PolylabelCell, float> promising = new();
        for (float x = outline.Min.X; x < outline.Max.X; x += side)
            for (float y = outline.Min.Y; y < outline.Max.Y; y += side) Add(new(x + side / 2, y + side / 2), side / 2);
        PolylabelCell best = new(Centroid(polygon[0]), 0, polygon), middle = new(outline.Centre, 0, polygon);
        if (middle.d > best.d) best = middle;
        while (promising.TryDequeue(out var cell, out _))
        {
            if (cell.d > best.d) best = cell;
            if (cell.max - best.d <= precision) continue; // no place in it is much better
            float h = cell.h / 2;
            foreach (float y in (float[])[-h, h])
                foreach (float x in (float[])[-h, h]) Add(cell.centre + new Vector2(x, y), h);
        }
        return best.centre;

        void Add(Vector2 centre, float h)
        {
            PolylabelCell cell = new(centre, h, polygon);
            promising.Enqueue(cell, -cell.max);
        }
    }

    static Vector2 Centroid(Vector2[] points)
    {
        Vector2 sum = default;
        float area = 0;
        for (int i = 0, j = points.Length - 1; i < points.Length; j = i++)
        {
            float f = points[i].X * points[j].Y - points[j].X * points[i].Y;
            sum += (points[i] + points[j]) * f;
            area += 3 * f;
        }
        return area == 0 ? points[0] : sum / area;
    }

    /// <summary>A square around a place.</summary>
    /// <param name="h">half its side</param>
    readonly struct PolylabelCell(Vector2 centre, float h, List<Vector2[]> polygon)
    {
        public readonly Vector2 centre = centre;
        public readonly float h = h;
        public readonly float d = PointToPolygonDist(centre, polygon); // from its middle to the nearest edge; below 0 outside the polygon

        /// <summary>No place in the square is farther inside than this: at most as far as its middle, and by the way to a corner more.</summary>
        public float max => d + h * 1.4142135f;

        static float PointToPolygonDist(Vector2 point, List<Vector2[]> polygon)
        {
            bool isInside = false;
            float nearest = float.PositiveInfinity;
            foreach (var ring in polygon)
            {
                isInside ^= LineHelper.PolyContainsPoint(ring, point);
                for (int i = 0, j = ring.Length - 1; i < ring.Length; j = i++) nearest = Math.Min(nearest, GetSegDistSq(point, ring[i], ring[j]));
            }
            return MathF.Sqrt(nearest) * (isInside ? 1 : -1);
        }

        static float GetSegDistSq(Vector2 point, Vector2 a, Vector2 b)
        {
            float length = Vector2.DistanceSquared(a, b), along = length == 0 ? 0 : Math.Clamp(Vector2.Dot(point - a, b - a) / length, 0, 1);
            return Vector2.DistanceSquared(point, a + (b - a) * along);
        }
    }
}
