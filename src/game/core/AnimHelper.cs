namespace LanternsBelow;

/// <summary>Curves for movements and fades. The parameter r runs from 0 to 1.</summary>
public static class AnimHelper
{
    // How far the curves called Back go beyond their ends
    const float Back = 1.70158f;
    const float BackInOut = Back * 1.525f;

    // The swings of Elastic and Punch, in units of r
    const float Period = 0.3f;
    const float Shift = Period / 4;

    public static Vector2 ParabolicLerp(Vector2 start, Vector2 end, float height, float r) =>
        Vector2.Lerp(start, end, r) + new Vector2(0, MathF.Sin(MathF.PI * r) * height);

    /// <summary>The height of something that is thrown: 0 at the beginning and at the end, and 1 in the middle.</summary>
    public static float Arc(float r) => 4 * r * (1 - r);

    /// <summary>Lifts a place during the first half, and lowers it again during the second.</summary>
    public static Vector2 BounceLerp(Vector2 pos, float height, float r)
    {
        float c = Math.Clamp(r, 0, 1) * height;
        return pos + new Vector2(0, r < 0.5f ? c : height - c);
    }

    public static float EaseInQuad(float r) => r * r;
    public static float EaseOutQuad(float r) => Out(EaseInQuad, r);
    public static float EaseInOutQuad(float r) => InOut(EaseInQuad, r);
    public static float EaseInCubic(float r) => r * r * r;
    public static float EaseOutCubic(float r) => Out(EaseInCubic, r);
    public static float EaseInOutCubic(float r) => InOut(EaseInCubic, r);
    public static float EaseInQuart(float r) => r * r * r * r;
    public static float EaseOutQuart(float r) => Out(EaseInQuart, r);
    public static float EaseInOutQuart(float r) => InOut(EaseInQuart, r);
    public static float EaseInQuint(float r) => r * r * r * r * r;
    public static float EaseOutQuint(float r) => Out(EaseInQuint, r);
    public static float EaseInOutQuint(float r) => InOut(EaseInQuint, r);
    public static float EaseInSine(float r) => 1 - MathF.Cos(r * MathF.PI / 2);
    public static float EaseOutSine(float r) => MathF.Sin(r * MathF.PI / 2);
    public static float EaseInOutSine(float r) => (1 - MathF.Cos(MathF.PI * r)) / 2;
    public static float EaseInExpo(float r) => MathF.Pow(2, 10 * (r - 1));
    public static float EaseOutExpo(float r) => Out(EaseInExpo, r);
    public static float EaseInOutExpo(float r) => InOut(EaseInExpo, r);
    public static float EaseInCirc(float r) => 1 - MathF.Sqrt(1 - r * r);
    public static float EaseOutCirc(float r) => Out(EaseInCirc, r);
    public static float EaseInOutCirc(float r) => InOut(EaseInCirc, r);
    public static float EaseInBounce(float r) => Out(EaseOutBounce, r);
    public static float EaseInOutBounce(float r) => InOut(EaseInBounce, r);
    public static float EaseInBack(float r) => r * r * ((Back + 1) * r - Back);
    public static float EaseOutBack(float r) => Out(EaseInBack, r);
    public static float EaseInOutBack(float r) => InOut(it => it * it * ((BackInOut + 1) * it - BackInOut), r);
    public static float EaseInElastic(float r) => r is 0 or 1 ? r : -MathF.Pow(2, 10 * (r - 1)) * MathF.Sin((r - 1 - Shift) * MathF.Tau / Period);
    public static float EaseOutElastic(float r) => r is 0 or 1 ? r : MathF.Pow(2, -10 * r) * MathF.Sin((r - Shift) * MathF.Tau / Period) + 1;

    public static float EaseInOutElastic(float r)
    {
        if (r is 0 or 1) return r;
        float t = 2 * r - 1, s = MathF.Sin((t - Shift) * MathF.Tau / Period) / 2;
        return r < 0.5f ? -MathF.Pow(2, 10 * t) * s : MathF.Pow(2, -10 * t) * s + 1;
    }

    public static float EaseOutBounce(float r)
    {
        const float Steepness = 7.5625f, Length = 2.75f;
        var (middle, floor) = r switch
        {
            < 1 / Length => (0f, 0f),
            < 2 / Length => (1.5f, 0.75f),
            < 2.5f / Length => (2.25f, 0.9375f),
            _ => (2.625f, 0.984375f),
        };
        r -= middle / Length;
        return Steepness * r * r + floor;
    }

    public static float Spring(float r) =>
        (MathF.Sin(MathF.PI * r * (0.2f + 2.5f * r * r * r)) * MathF.Pow(1 - r, 2.2f) + r) * (1 + 1.2f * (1 - r));

    /// <summary>A value that swings around 0 and dies down.</summary>
    public static float Punch(float amplitude, float r) => r is 0 or 1 ? 0 : amplitude * MathF.Pow(2, -10 * r) * MathF.Sin(MathF.Tau * r / Period);

    static float Out(Func<float, float> curve, float r) => 1 - curve(1 - r);
    static float InOut(Func<float, float> curve, float r) => r < 0.5f ? curve(2 * r) / 2 : 1 - curve(2 - 2 * r) / 2;
}
