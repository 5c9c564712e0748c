namespace LanternsBelow;

/// <summary>The ten colours of effects and floating texts, and changes of a colour's saturation (S) and brightness (V).</summary>
public static class ColorHelper
{
    public static readonly Colour
        Lime = Colour.FromHex(0xb6d84a), Green = Colour.FromHex(0x66b38e), Aqua = Colour.FromHex(0x7fdcd6), Blue = Colour.FromHex(0x7ea3d8),
        Navy = Colour.FromHex(0x5b74c4),
        Purple = Colour.FromHex(0xb07ad0), Pink = Colour.FromHex(0xe88fb0), Red = Colour.FromHex(0xd8504a), Orange = Colour.FromHex(0xf08a30),
        Yellow = Colour.FromHex(0xf5cb50);

    public static string ColorText(string color, string text) => $"<color={color}>{text}</color>";

    public static Colour HalfAlpha(Colour c) => c with { A = 0.5f };

    /// <summary>Sets the brightness of a colour, which may be above 1.</summary>
    public static Colour SetV(Colour c, float v) => WithHueOf(c, SaturationOf(c), v);

    /// <param name="v">what is added, from -255 to 255</param>
    public static Colour AddV(Colour c, float v) => WithHueOf(c, SaturationOf(c), Math.Clamp(BrightnessOf(c) + v / 255, 0, 1));
    public static Colour AddS(Colour c, float s) => WithHueOf(c, Math.Clamp(SaturationOf(c) + s / 255, 0, 1), BrightnessOf(c));

    static float BrightnessOf(Colour c) => Math.Max(c.R, Math.Max(c.G, c.B));
    static float RangeOf(Colour c) => BrightnessOf(c) - Math.Min(c.R, Math.Min(c.G, c.B));
    static float SaturationOf(Colour c) => BrightnessOf(c) > 0 ? RangeOf(c) / BrightnessOf(c) : 0;

    static Colour WithHueOf(Colour c, float s, float v)
    {
        float range = RangeOf(c);
        if (range == 0) return new(v, v * (1 - s), v * (1 - s)); // a grey has no hue, and counts as red
        float Channel(float channel) => v * (1 - s * ((BrightnessOf(c) - channel) / range));
        return new(Channel(c.R), Channel(c.G), Channel(c.B));
    }
}
