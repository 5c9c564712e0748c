namespace LanternsBelow;

/// <summary>
/// Finds the place in a polygon that is farthest from all edges, where a label has most room. It covers the polygon with squares. Those in which a better place
/// may lie than the best one so far are divided into four, the most promising first, until no place can be much better.
/// </summary>
public sealed class Polylabel
{
    readonly List<Vector2[]> polygon = [[]]; // the outline, then the holes
    float precision = 1; // by how much the place found may be nearer to an edge than the best one

    public void SetOuterPolygon(Vector2[] points) => polygon[0] = points;
    public void AddInnerPolygon(Vector2[] points) => polygon.Add(points);

    public void SetPrecision(float precision)
    {
        if (precision <= 0) Log.Error("Precision must be a positive value");
        this.precision = precision > 0 ? precision : 1;
    }

    public Vector2 GetLabelPos()
    {
        var around = LineHelper.GetMinRect(polygon[0]);
        float side = Math.Min(around.Size.X, around.Size.Y); // of the first squares
        if (side <= 0) return around.Min;
        PriorityQueue<PolylabelCell, float> promising = new();
        for (float x = around.Min.X; x < around.Max.X; x += side)
            for (float y = around.Min.Y; y < around.Max.Y; y += side) Add(new(x + side / 2, y + side / 2), side / 2);
        // two places that are often good: the sooner a good one is known, the fewer squares are divided
        PolylabelCell best = new(Centroid(polygon[0]), h: 0, polygon), middle = new(around.Centre, h: 0, polygon);
        if (middle.d > best.d) best = middle;
        while (promising.TryDequeue(out var cell, out _))
        {
            if (cell.d > best.d) best = cell;
            bool mayHoldBetterPlace = cell.max - best.d > precision;
            if (!mayHoldBetterPlace) continue;
            float h = cell.h / 2;
            foreach (float y in (float[])[-h, h])
                foreach (float x in (float[])[-h, h]) Add(cell.centre + new Vector2(x, y), h);
        }
        return best.centre;

        void Add(Vector2 centre, float h)
        {
            PolylabelCell cell = new(centre, h, polygon);
            promising.Enqueue(cell, -cell.max); // the queue gives the lowest number first
        }
    }

    /// <summary>The centre of gravity of a polygon: the mean of those of the triangles between (0, 0) and its edges, each by its area.</summary>
    static Vector2 Centroid(Vector2[] points)
    {
        Vector2 sum = default;
        float weight = 0;
        for (int i = 0, previous = points.Length - 1; i < points.Length; previous = i++)
        {
            float twiceTheArea = points[i].X * points[previous].Y - points[previous].X * points[i].Y; // below 0 if the edge runs the other way round
            sum += (points[i] + points[previous]) * twiceTheArea;
            weight += 3 * twiceTheArea; // a triangle's centre is a third of the sum of its corners
        }
        return weight == 0 ? points[0] : sum / weight;
    }

    /// <summary>A square.</summary>
    /// <param name="h">half its side; 0 for a single place</param>
    readonly struct PolylabelCell(Vector2 centre, float h, List<Vector2[]> polygon)
    {
        public readonly Vector2 centre = centre;
        public readonly float h = h;
        public readonly float d = PointToPolygonDist(centre, polygon); // from its centre to the nearest edge of the polygon; below 0 outside

        /// <summary>No place in the square is farther from the edges than this: its corners are that much away from its centre.</summary>
        public float max => d + h * 1.4142135f;

        static float PointToPolygonDist(Vector2 point, List<Vector2[]> polygon)
        {
            bool isInside = false;
            float nearest = float.PositiveInfinity;
            foreach (var ring in polygon)
            {
                isInside ^= LineHelper.PolyContainsPoint(ring, point);
                for (int i = 0, previous = ring.Length - 1; i < ring.Length; previous = i++)
                    nearest = Math.Min(nearest, GetSegDistSq(point, ring[i], ring[previous]));
            }
            return MathF.Sqrt(nearest) * (isInside ? 1 : -1);
        }

        /// <summary>The square of the distance from a point to the edge between a and b.</summary>
        static float GetSegDistSq(Vector2 point, Vector2 a, Vector2 b)
        {
            float squaredLength = Vector2.DistanceSquared(a, b);
            if (squaredLength == 0) return Vector2.DistanceSquared(point, a);
            float part = Math.Clamp(Vector2.Dot(point - a, b - a) / squaredLength, 0, 1); // of the way from a to b
            return Vector2.DistanceSquared(point, a + (b - a) * part);
        }
    }
}
