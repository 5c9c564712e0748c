using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Art;

/// <summary>Eight points in space, with which the processor calculates at once. PERF: drawing spends most of its time on measuring distances.</summary>
public readonly struct Eight(Vector256<float> x, Vector256<float> y, Vector256<float> z)
{
    public readonly Vector256<float> X = x, Y = y, Z = z;

    public static Vector256<float> Zero => Vector256<float>.Zero;
    public static Vector256<float> All(float v) => Vector256.Create(v);
    public static Vector256<float> Min(Vector256<float> a, Vector256<float> b) => Vector256.MinNative(a, b);
    public static Vector256<float> Max(Vector256<float> a, Vector256<float> b) => Vector256.MaxNative(a, b);

    /// <summary>Limits all eight to 0..1.</summary>
    public static Vector256<float> Share(Vector256<float> v) => Min(Max(v, Zero), All(1));
    public static Vector256<float> If(Vector256<float> which, Vector256<float> yes, Vector256<float> no) => Vector256.ConditionalSelect(which, yes, no);
    public static Eight If(Vector256<float> which, Eight yes, Eight no) => new(If(which, yes.X, no.X), If(which, yes.Y, no.Y), If(which, yes.Z, no.Z));

    /// <summary>Returns a mask that is true for the first so many of the eight.</summary>
    public static Vector256<float> First(int count) => Vector256.LessThan(Vector256<int>.Indices, Vector256.Create(count)).AsSingle();

    /// <summary>Packs up to eight points; the rest is the origin.</summary>
    public static Eight Of(ReadOnlySpan<Vector3> points)
    {
        Span<float> all = stackalloc float[24];
        for (int i = 0; i < points.Length; i++)
        {
            all[i] = points[i].X;
            all[i + 8] = points[i].Y;
            all[i + 16] = points[i].Z;
        }
        return new(Vector256.Create<float>(all), Vector256.Create<float>(all[8..]), Vector256.Create<float>(all[16..]));
    }

    public Vector3 this[int i] => new(X[i], Y[i], Z[i]);
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Eight Along(Vector3 way, Vector256<float> far) => new(far * way.X, far * way.Y, far * way.Z);
    public static implicit operator Eight(Vector3 p) => new(All(p.X), All(p.Y), All(p.Z));
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Eight operator +(Eight a, Eight b) => new(a.X + b.X, a.Y + b.Y, a.Z + b.Z);
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Eight operator -(Eight a, Eight b) => new(a.X - b.X, a.Y - b.Y, a.Z - b.Z);
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Eight operator -(Eight a, in Vector3 b) => new(a.X - All(b.X), a.Y - All(b.Y), a.Z - All(b.Z));
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Eight operator /(Eight a, in Vector3 b) => new(a.X / b.X, a.Y / b.Y, a.Z / b.Z);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public Vector256<float> Dot(in Vector3 v) => X * All(v.X) + Y * All(v.Y) + Z * All(v.Z);
    public Vector256<float> LengthSquared { [MethodImpl(MethodImplOptions.AggressiveInlining)] get => X * X + Y * Y + Z * Z; }
    public Vector256<float> Length { [MethodImpl(MethodImplOptions.AggressiveInlining)] get => Vector256.Sqrt(LengthSquared); }
}
