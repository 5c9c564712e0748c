#pragma warning disable RS0030 // only here, where they are known to be exact
namespace Art;

/// <summary>The functions of System.MathF, but with exactly the same result on every machine. Otherwise the same figure would give other files elsewhere.</summary>
public static class Numbers
{
    public const float PI = MathF.PI, Tau = MathF.Tau;

    public static float Abs(float v) => MathF.Abs(v);
    public static float Min(float a, float b) => MathF.Min(a, b);
    public static float Max(float a, float b) => MathF.Max(a, b);
    public static float Sqrt(float v) => MathF.Sqrt(v);
    public static float Floor(float v) => MathF.Floor(v);
    public static float Round(float v) => MathF.Round(v);
    public static float Ceiling(float v) => MathF.Ceiling(v);
    public static int Sign(float v) => MathF.Sign(v);
    public static float Sq(float v) => v * v;
    public static Vector3 V(float x, float y, float z) => new(x, y, z);

    /// <summary>Mixes two points. Vector3.Lerp rounds once or twice, as the processor likes.</summary>
    public static Vector3 Lerp(Vector3 a, Vector3 b, float t) => a + (b - a) * t;

    public static float Sin(float v)
    {
        double x = v - 2 * Math.PI * Math.Round(v / (2 * Math.PI)), s = x * x;
        return (float)(x * (1 - s / 6 * (1 - s / 20 * (1 - s / 42 * (1 - s / 72 * (1 - s / 110 * (1 - s / 156 * (1 - s / 210 * (1 - s / 272 * (1 - s / 342))))))))));
    }

    public static float Cos(float v) => Sin(v + PI / 2);

    public static float Atan2(float y, float x)
    {
        if (x == 0 && y == 0) return 0;
        double a = Math.Min(Math.Abs((double)x), Math.Abs((double)y)) / Math.Max(Math.Abs((double)x), Math.Abs((double)y));
        double z = a / (1 + Math.Sqrt(1 + a * a)), s = z * z, sum = 0; // half the angle, so that the series ends soon
        for (int i = 25; i >= 1; i -= 2) sum = 1.0 / i - s * sum;
        double angle = 2 * z * sum;
        if (Math.Abs(y) > Math.Abs(x)) angle = Math.PI / 2 - angle;
        if (x < 0) angle = Math.PI - angle;
        return (float)(y < 0 ? -angle : angle);
    }

    public static float Asin(float v) => Atan2(v, Sqrt(Max(0, 1 - v * v)));

    public static float Log(float v) => (float)Math.Round(Math.Log(v), 5); // the last digits differ between machines

    public static float Exp(float v)
    {
        double x = v / 1024.0, e = 1 + x * (1 + x / 2 * (1 + x / 3 * (1 + x / 4)));
        for (int i = 0; i < 10; i++) e *= e;
        return (float)e;
    }

    public static float Pow(float v, float power)
    {
        if (v <= 0) return 0;
        long bits = BitConverter.DoubleToInt64Bits(v); // v = m * 2^exponent
        double m = BitConverter.Int64BitsToDouble(bits & 0xfffffffffffff | 0x3ff0000000000000),
            z = (m - 1) / (m + 1),
            s = z * z,
            sum = 0;
        for (int i = 31; i >= 1; i -= 2) sum = 1.0 / i + s * sum;
        return Exp((float)(power * (2 * z * sum + ((bits >> 52) - 1023) * 0.6931471805599453)));
    }
}
