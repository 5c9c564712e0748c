using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The sides of an area with holes.</summary>
sealed class Outline
{
    // PERF: the ends of the sides number by number, so that one instruction looks at eight sides
    float[] startX = [], startY = [], endX = [], endY = [];

    public bool IsEmpty => startX.Length == 0;

    public void Fit(Vector2[][] loops)
    {
        int count = loops.Sum(it => it.Length);
        int filled = (count + Vector<float>.Count - 1) / Vector<float>.Count * Vector<float>.Count; // whole vectors
        int i = 0;
        startX = new float[filled];
        startY = new float[filled];
        endX = new float[filled];
        endY = new float[filled];
        foreach (var loop in loops)
            for (int corner = 0; corner < loop.Length; corner++, i++)
            {
                startX[i] = loop[corner].X;
                startY[i] = loop[corner].Y;
                endX[i] = loop[(corner + 1) % loop.Length].X;
                endY[i] = loop[(corner + 1) % loop.Length].Y;
            }
        for (; i < filled; i++)
        {
            // sides without length meet nothing
            startX[i] = startX[0];
            startY[i] = startY[0];
            endX[i] = startX[0];
            endY[i] = startY[0];
        }
    }

    /// <summary>Tells whether a straight way meets one of the sides.</summary>
    public bool Crosses(Vector2 from, Vector2 to)
    {
        var way = to - from;
        Vector<float> wayX = new(way.X), wayY = new(way.Y);
        Vector<float> fromX = new(from.X), fromY = new(from.Y);
        Vector<float> toX = new(to.X), toY = new(to.Y);
        ReadOnlySpan<Vector<float>> ax = MemoryMarshal.Cast<float, Vector<float>>(startX);
        ReadOnlySpan<Vector<float>> ay = MemoryMarshal.Cast<float, Vector<float>>(startY);
        ReadOnlySpan<Vector<float>> bx = MemoryMarshal.Cast<float, Vector<float>>(endX);
        ReadOnlySpan<Vector<float>> by = MemoryMarshal.Cast<float, Vector<float>>(endY);
        for (int i = 0; i < ax.Length; i++)
        {
            Vector<float> sideX = bx[i] - ax[i], sideY = by[i] - ay[i];
            var isStartLeft = Vector.GreaterThan(wayX * (ay[i] - fromY) - wayY * (ax[i] - fromX), Vector<float>.Zero);
            var isEndLeft = Vector.GreaterThan(wayX * (by[i] - fromY) - wayY * (bx[i] - fromX), Vector<float>.Zero);
            var isFromLeft = Vector.GreaterThan(sideX * (fromY - ay[i]) - sideY * (fromX - ax[i]), Vector<float>.Zero);
            var isToLeft = Vector.GreaterThan(sideX * (toY - ay[i]) - sideY * (toX - ax[i]), Vector<float>.Zero);
            if (((isStartLeft ^ isEndLeft) & (isFromLeft ^ isToLeft)) != Vector<int>.Zero) return true;
        }
        return false;
    }

    /// <summary>Tells whether a place is in the area: a line from there to the right then crosses an odd number of sides.</summary>
    public bool Contains(Vector2 place)
    {
        bool isInside = false;
        for (int i = 0; i < startX.Length; i++)
            if (startY[i] > place.Y != endY[i] > place.Y && place.X < startX[i] + (endX[i] - startX[i]) * (place.Y - startY[i]) / (endY[i] - startY[i]))
                isInside = !isInside;
        return isInside;
    }

    /// <summary>The nearest place that lies a little inside the area.</summary>
    /// <param name="inside">how far from the sides</param>
    public Vector2 Nearest(Vector2 place, float inside)
    {
        const float Rounding = 1e-4f;
        Vector2 nearest = place, inwards = default;
        float least = float.MaxValue;
        for (int i = 0; i < startX.Length; i++)
        {
            Vector2 start = new(startX[i], startY[i]), side = new Vector2(endX[i], endY[i]) - start;
            if (side == default) continue;
            var at = start + side * Math.Clamp(Vector2.Dot(place - start, side) / side.LengthSquared(), 0, 1);
            float distance = Vector2.Distance(place, at);
            if (distance > least + Rounding) continue;
            bool isSameCorner = distance >= least - Rounding && Vector2.Distance(at, nearest) <= 5 * inside; // as near as the last side, and meets it there
            if (!isSameCorner)
            {
                nearest = at;
                inwards = default;
                least = distance;
            }
            inwards += new Vector2(-side.Y, side.X).Normalized(); // in a corner, away from both sides
        }
        return nearest + inwards * inside;
    }
}
