namespace LanternsBelow;

/// <summary>The ten colours that mean something: of effects, tints and floating texts.</summary>
public static class ColorHelper
{
    public static readonly Colour Lime = Of(0xb6d84a), Green = Of(0x66b38e), Aqua = Of(0x7fdcd6), Blue = Of(0x7ea3d8), Navy = Of(0x5b74c4),
        Purple = Of(0xb07ad0), Pink = Of(0xe88fb0), Red = Of(0xd8504a), Orange = Of(0xf08a30), Yellow = Of(0xf5cb50);

    /// <summary>Marks a part of a text that is shown in another colour.</summary>
    public static string ColorText(string color, string text) => $"<color={color}>{text}</color>";

    public static Colour HalfAlpha(Colour c) => c with { A = 0.5f };

    static Colour Of(int rgb) => new((rgb >> 16) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f);
}
