using System.Runtime.Intrinsics;

namespace Art;

/// <summary>Measures the distance from a point to a set of shapes. Where shapes of one part touch, their surfaces melt together.</summary>
public static class DistanceField
{
    static readonly Vector3[] Around = [new(1, -1, -1), new(-1, -1, 1), new(-1, 1, -1), new(1, 1, 1)];

    [ThreadStatic] static Vector256<float>[]? distances;

    /// <summary>Returns how far it is from a point to the nearest surface.</summary>
    public static float At(ReadOnlySpan<Prim> set, Vector3 p) => At(set, p, Vector256<float>.AllBitsSet, out _)[0];

    /// <summary>Returns the distance from eight points to the nearest surface, and the shape that it belongs to.</summary>
    public static Vector256<float> At(ReadOnlySpan<Prim> set, in Eight p, Vector256<float> isAsked, out Vector256<int> who)
    {
        var far = distances ??= new Vector256<float>[64];
        if (far.Length < set.Length) far = distances = new Vector256<float>[2 * set.Length];
        // PERF: apart from what follows, where the processor keeps all in its registers; i < far.Length is always true, and spares the check of bounds
        for (int i = 0; i < set.Length && i < far.Length; i++) far[i] = set[i].Distance(p);

        // best: distance to the parts before this one; melt: to this part, whose shapes have melted together; nearest: to the closest single shape of this part
        Vector256<float> best = Eight.All(float.MaxValue), melt = best, nearest = best;
        Vector256<int> bestWho = default, partWho = default;
        int part = -1, first = set.Length > 0 ? set[0].Part : 0;
        for (int i = 0; i < set.Length && i < far.Length; i++)
        {
            ref readonly var s = ref set[i];
            if (s.Part != part)
            {
                var isBetter = Vector256.LessThan(melt, best);
                best = Eight.If(isBetter, melt, best);
                bestWho = Vector256.ConditionalSelect(isBetter.AsInt32(), partWho, bestWho);
                part = s.Part;
                melt = Eight.All(float.MaxValue);
                nearest = Eight.All(float.MaxValue);
            }
            var isNear = isAsked;
            if (s.Part != first) // else nothing is closer yet
            {
                var reach = best + Eight.All(s.Blend) + Eight.All(s.Bound);
                // too far to matter; squares tell nothing where reach is below 0, deep inside another part
                isNear = Vector256.AndNot(isNear, Vector256.GreaterThan((p - s.Centre).LengthSquared, reach * reach) & Vector256.GreaterThan(reach, Eight.Zero));
            }
            var d = far[i];
            var isNearest = isNear & Vector256.LessThan(d, nearest);
            nearest = Eight.If(isNearest, d, nearest);
            partWho = Vector256.ConditionalSelect(isNearest.AsInt32(), Vector256.Create(i), partWho);
            var joined = Eight.Min(melt, d);
            if (s.Blend > 0)
            {
                var gap = Eight.Max(Eight.All(s.Blend) - Vector256.Abs(melt - d), Eight.Zero);
                joined -= gap * gap / (4 * s.Blend);
            }
            melt = Eight.If(isNear, joined, melt);
        }
        var isLast = Vector256.LessThan(melt, best);
        who = Vector256.ConditionalSelect(isLast.AsInt32(), partWho, bestWho);
        return Eight.If(isLast, melt, best);
    }

    /// <summary>Returns which way the surface looks at a point.</summary>
    public static Vector3 Normal(ReadOnlySpan<Prim> set, Vector3 p)
    {
        Span<Vector3> normal = stackalloc Vector3[1];
        Normals(set, [p], normal);
        return normal[0];
    }

    /// <summary>Finds which way the surface looks at some points. PERF: two are measured at once.</summary>
    public static void Normals(ReadOnlySpan<Prim> set, ReadOnlySpan<Vector3> points, Span<Vector3> normals)
    {
        const float e = .006f;
        Span<Vector3> near = stackalloc Vector3[8];
        for (int i = 0; i < points.Length; i += 2)
        {
            int count = Math.Min(2, points.Length - i);
            for (int k = 0; k < 4 * count; k++) near[k] = points[i + k / 4] + Around[k % 4] * e;
            var far = At(set, Eight.Of(near), Eight.First(4 * count), out _);
            for (int k = 0; k < count; k++)
                normals[i + k] = Vector3.Normalize(Around[0] * far[4 * k] + Around[1] * far[4 * k + 1] + Around[2] * far[4 * k + 2] + Around[3] * far[4 * k + 3]
                    + new Vector3(1e-9f));
        }
    }
}
