namespace LanternsBelow;

/// <summary>The colours of the interface by their meaning.</summary>
public static class Tone
{
    // Words on dark ground
    public static readonly Colour Words = Colour.FromHex(0xe3d5b0);
    public static readonly Colour Chosen = Colour.FromHex(0xfff4a8);
    public static readonly Colour Pressed = Colour.FromHex(0xf5cb50);
    public static readonly Colour Second = Colour.FromHex(0xbfab8e); // what matters less
    public static readonly Colour Third = Colour.FromHex(0x8d7a70); // what matters least
    public static readonly Colour Off = Colour.FromHex(0x494f69);

    // Dark ground, from the darkest on, and what is drawn on it
    public static readonly Colour Ink = Colour.FromHex(0x0b0912);
    public static readonly Colour Lacquer = Colour.FromHex(0x0e0d1a);
    public static readonly Colour Field = Colour.FromHex(0x1c1c30);
    public static readonly Colour Line = Colour.FromHex(0x2f3149);
    public static readonly Colour DarkBrass = Colour.FromHex(0x9d592a);
    public static readonly Colour Brass = Colour.FromHex(0xd5922f);
    public static readonly Colour Lit = Colour.FromHex(0xf5cb50);

    // Paper, and what is on it
    public static readonly Colour Paper = Colour.FromHex(0xe3d5b0);
    public static readonly Colour PaperEdge = Colour.FromHex(0xbfab8e);
    public static readonly Colour Written = Colour.FromHex(0x2a2130);
    public static readonly Colour Note = Colour.FromHex(0x574851); // what is written smaller
    public static readonly Colour Stamp = Colour.FromHex(0x6c1731);

    // The hero's numbers, and what he pays with
    public static readonly Colour Danger = Colour.FromHex(0xcb4a48);
    public static readonly Colour Health = Colour.FromHex(0xcb4a48);
    public static readonly Colour Energy = Colour.FromHex(0x9bb04c);
    public static readonly Colour Mind = Colour.FromHex(0x9a72bb);
    public static readonly Colour Dollars = Colour.FromHex(0xf5cb50);
    public static readonly Colour Findings = Colour.FromHex(0xd3b2e2);

    /// <summary>The colour of the words on something that can be chosen.</summary>
    public static Colour Of(Appearance appearance) => appearance switch
    {
        Appearance.Selected => Chosen,
        Appearance.Pressed => Pressed,
        Appearance.Disabled => Off,
        _ => Words,
    };
}
