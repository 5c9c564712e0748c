using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The sides of an area that may have holes. The area lies to the left of each side.</summary>
sealed class Outline
{
    // Where each side starts and ends. PERF: in four lists, so that one instruction looks at eight sides
    float[] startX = [], startY = [], endX = [], endY = [];

    public bool IsEmpty => startX.Length == 0;

    /// <param name="loops">the corners of the area, anticlockwise, and those of each hole, clockwise</param>
    public void Fit(Vector2[][] loops)
    {
        List<(Vector2 Start, Vector2 End)> sides = [];
        foreach (var loop in loops)
            for (int i = 0; i < loop.Length; i++) sides.Add((loop[i], loop[(i + 1) % loop.Length]));
        // the last eight must be complete, so sides without length, which nothing can cross, fill them up
        while (sides.Count % Vector<float>.Count != 0) sides.Add((sides[0].Start, sides[0].Start));
        startX = [.. sides.Select(side => side.Start.X)];
        startY = [.. sides.Select(side => side.Start.Y)];
        endX = [.. sides.Select(side => side.End.X)];
        endY = [.. sides.Select(side => side.End.Y)];
    }

    /// <summary>Tells whether a straight way crosses a side: each of the two then has one end to the left of the other, and one to its right.</summary>
    public bool Crosses(Vector2 from, Vector2 to)
    {
        // the names are those of one side, but each value holds the numbers of eight
        Vector<float> fromX = new(from.X), fromY = new(from.Y), toX = new(to.X), toY = new(to.Y);
        Vector<float> wayX = new(to.X - from.X), wayY = new(to.Y - from.Y);
        ReadOnlySpan<Vector<float>> startsX = MemoryMarshal.Cast<float, Vector<float>>(startX), startsY = MemoryMarshal.Cast<float, Vector<float>>(startY);
        ReadOnlySpan<Vector<float>> endsX = MemoryMarshal.Cast<float, Vector<float>>(endX), endsY = MemoryMarshal.Cast<float, Vector<float>>(endY);
        for (int i = 0; i < startsX.Length; i++)
        {
            Vector<float> sideX = endsX[i] - startsX[i], sideY = endsY[i] - startsY[i];
            var isStartLeftOfWay = IsLeft(wayX, wayY, startsX[i] - fromX, startsY[i] - fromY);
            var isEndLeftOfWay = IsLeft(wayX, wayY, endsX[i] - fromX, endsY[i] - fromY);
            var isFromLeftOfSide = IsLeft(sideX, sideY, fromX - startsX[i], fromY - startsY[i]);
            var isToLeftOfSide = IsLeft(sideX, sideY, toX - startsX[i], toY - startsY[i]);
            var isCrossed = (isStartLeftOfWay ^ isEndLeftOfWay) & (isFromLeftOfSide ^ isToLeftOfSide);
            if (isCrossed != Vector<int>.Zero) return true;
        }
        return false;
    }

    /// <summary>Tells whether the second vector points to the left of the first, as <see cref="Vectors.Cross"/> does, for eight pairs.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector<int> IsLeft(Vector<float> firstX, Vector<float> firstY, Vector<float> secondX, Vector<float> secondY) =>
        Vector.GreaterThan(firstX * secondY - firstY * secondX, Vector<float>.Zero);

    /// <summary>Tells whether a place is in the area: a line from there to the right then crosses an odd number of sides.</summary>
    public bool Contains(Vector2 place)
    {
        bool isInside = false;
        for (int i = 0; i < startX.Length; i++)
        {
            bool startsAbove = startY[i] > place.Y, endsAbove = endY[i] > place.Y;
            if (startsAbove == endsAbove) continue; // the whole side lies above or below the line
            float crossingX = startX[i] + (endX[i] - startX[i]) * (place.Y - startY[i]) / (endY[i] - startY[i]);
            if (place.X < crossingX) isInside = !isInside;
        }
        return isInside;
    }

    /// <summary>The nearest place that lies a little inside the area.</summary>
    /// <param name="depth">how far from the sides</param>
    public Vector2 Nearest(Vector2 place, float depth)
    {
        const float Rounding = 1e-4f;
        Vector2 nearest = place, inwards = default;
        float leastDistance = float.MaxValue;
        for (int i = 0; i < startX.Length; i++)
        {
            Vector2 start = new(startX[i], startY[i]), side = new Vector2(endX[i], endY[i]) - start;
            if (side == default) continue;
            var nearestOnSide = start + side * Math.Clamp(Vector2.Dot(place - start, side) / side.LengthSquared(), 0, 1);
            float distance = Vector2.Distance(place, nearestOnSide);
            if (distance > leastDistance + Rounding) continue;
            // two sides are equally near if they meet in the nearest corner. So are the two walls of a passage, but there only one of them counts
            bool isEquallyNear = distance >= leastDistance - Rounding;
            bool isSameCorner = isEquallyNear && Vector2.Distance(nearestOnSide, nearest) <= 5 * depth;
            if (!isSameCorner)
            {
                nearest = nearestOnSide;
                inwards = default;
                leastDistance = distance;
            }
            inwards += new Vector2(-side.Y, side.X).Normalized(); // in a corner, away from both sides
        }
        return nearest + inwards * depth;
    }
}
