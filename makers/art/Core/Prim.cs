using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Art;

public enum Shape { Limb, Blob, Box, Cone, Skin }

/// <summary>One simple shape of a model, in the coordinates of the world.</summary>
public struct Prim
{
    public Shape Shape;
    public Frame F;             // centre and axes
    public Vector3 Size;        // Limb: unused. Blob: radii. Box: half sizes. Cone: (ra, rb, half height)
    public Vector3 A, B;        // Limb and Skin; Size is the third corner of a Skin
    public float Ra, Rb, Round, Flat;
    public Material Mat;
    public int Part;            // shapes of the same part melt together where they are nearer than Blend
    public float Blend;
    public Vector3 Centre;      // bounding sphere
    public float Bound;

    /// <summary>The distance from its centre at which the shape may still matter to a pixel.</summary>
    public readonly float Reach => Bound + Blend + .03f;

    /// <summary>Returns how far eight points are from the shape; inside of it less than 0. PERF: most shapes are limbs, so these are measured without another call.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public readonly Vector256<float> Distance(in Eight p)
    {
        if (Shape != Shape.Limb) return DistanceOfOthers(p);
        Vector3 ba = B - A;
        float len = Vector3.Dot(ba, ba);
        Eight pa = p - A;
        // how far along the limb its nearest point is, from 0 to 1; a limb without length is a ball
        var h = len < 1e-9f ? Eight.Zero : Eight.Share(pa.Dot(ba) / len);
        return (pa - Eight.Along(ba, h)).Length - (h * (Rb - Ra) + Eight.All(Ra));
    }

    readonly Vector256<float> DistanceOfOthers(in Eight p)
    {
        if (Shape == Shape.Skin) return (p - Nearest(p, A, B, Size)).Length - Eight.All(Ra);
        Eight d = p - F.O, q = new(d.Dot(F.X), d.Dot(F.Y), d.Dot(F.Z));
        switch (Shape)
        {
            case Shape.Blob: // not quite the distance, but near enough, and 0 exactly at the surface
                Vector256<float> k0 = (q / Size).Length, k1 = (q / (Size * Size)).Length;
                return Eight.If(Vector256.LessThan(k1, Eight.All(1e-6f)), Eight.All(-Min(Size.X, Min(Size.Y, Size.Z))), k0 * (k0 - Eight.All(1)) / k1);
            case Shape.Box:
                Vector256<float> x = Vector256.Abs(q.X) - Eight.All(Size.X) + Eight.All(Round),
                    y = Vector256.Abs(q.Y) - Eight.All(Size.Y) + Eight.All(Round),
                    z = Vector256.Abs(q.Z) - Eight.All(Size.Z) + Eight.All(Round);
                Eight outside = new(Eight.Max(x, Eight.Zero), Eight.Max(y, Eight.Zero), Eight.Max(z, Eight.Zero));
                return outside.Length + Eight.Min(Eight.Max(x, Eight.Max(y, z)), Eight.Zero) - Eight.All(Round);
            default: // a cone along Z with two flat ends, squashed along Y by Flat: the distance is that to the nearer end or that to the slanted side
                float ra = Size.X, rb = Size.Y, half = Size.Z, wider = rb - ra, height = 2 * half;
                var r = Vector256.Sqrt(q.X * q.X + q.Y * q.Y / (Flat * Flat)); // from the axis
                Vector256<float> endX = r - Eight.Min(r, Eight.If(Vector256.LessThan(q.Z, Eight.Zero), Eight.All(ra), Eight.All(rb))),
                    endZ = Vector256.Abs(q.Z) - Eight.All(half);
                var down = Eight.Share(((Eight.All(rb) - r) * wider + (Eight.All(half) - q.Z) * height) / (wider * wider + height * height)); // how far down the side
                Vector256<float> sideX = r - Eight.All(rb) + down * wider, sideZ = q.Z - Eight.All(half) + down * height;
                var isInside = Vector256.LessThan(sideX, Eight.Zero) & Vector256.LessThan(endZ, Eight.Zero);
                var edge = Vector256.Sqrt(Eight.Min(endX * endX + endZ * endZ, sideX * sideX + sideZ * sideZ));
                return (Eight.If(isInside, -edge, edge) - Eight.All(Round)) * Min(1, Flat); // never too far, since a ray goes on by this distance
        }
    }

    /// <summary>Returns the points of a triangle that are closest to eight others.</summary>
    static Eight Nearest(in Eight p, Vector3 a, Vector3 b, Vector3 c)
    {
        Vector3 ab = b - a, ac = c - a, bc = c - b;
        Eight ap = p - a;
        Vector256<float> d1 = ap.Dot(ab), d2 = ap.Dot(ac);
        float ab2 = ab.LengthSquared(), ac2 = ac.LengthSquared(), cross = Vector3.Dot(ab, ac), det = ab2 * ac2 - cross * cross;
        Vector256<float> u = (d1 * ac2 - d2 * cross) / det, v = (d2 * ab2 - d1 * cross) / det;
        var isWithin = Vector256.GreaterThanOrEqual(u, Eight.Zero) & Vector256.GreaterThanOrEqual(v, Eight.Zero) & Vector256.LessThanOrEqual(u + v, Eight.All(1));
        Eight inner = Eight.Along(ab, u) + a + Eight.Along(ac, v);
        if (isWithin.AsInt32() == Vector256<int>.AllBitsSet) return inner;
        Eight e1 = Eight.Along(ab, Eight.Share(d1 / ab2)) + a,
            e2 = Eight.Along(ac, Eight.Share(d2 / ac2)) + a,
            e3 = Eight.Along(bc, Eight.Share((p - b).Dot(bc) / bc.LengthSquared())) + b;
        Vector256<float> l1 = (p - e1).LengthSquared, l2 = (p - e2).LengthSquared, l3 = (p - e3).LengthSquared;
        var isFirst = Vector256.LessThanOrEqual(l1, l2) & Vector256.LessThanOrEqual(l1, l3);
        return Eight.If(isWithin, inner, Eight.If(isFirst, e1, Eight.If(Vector256.LessThanOrEqual(l2, l3), e2, e3)));
    }
}
