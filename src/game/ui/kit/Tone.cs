namespace LanternsBelow;

/// <summary>The colours of the interface by their meaning.</summary>
public static class Tone
{
    public static readonly Colour
        // texts: usual, chosen and pressed ones, then less and less important ones
        Words = Colour.FromHex(0xe3d5b0), Chosen = Colour.FromHex(0xfff4a8), Pressed = Colour.FromHex(0xf5cb50), Second = Colour.FromHex(0xbfab8e),
        Third = Colour.FromHex(0x8d7a70), Off = Colour.FromHex(0x494f69),
        // panels, their lines and frames
        Ink = Colour.FromHex(0x0b0912), Lacquer = Colour.FromHex(0x0e0d1a), Field = Colour.FromHex(0x1c1c30), Line = Colour.FromHex(0x2f3149),
        Brass = Colour.FromHex(0xd5922f), DarkBrass = Colour.FromHex(0x9d592a), Lit = Colour.FromHex(0xf5cb50),
        // paper, and what is written, printed or stamped on it
        Paper = Colour.FromHex(0xe3d5b0),
        PaperEdge = Colour.FromHex(0xbfab8e),
        Written = Colour.FromHex(0x2a2130),
        Note = Colour.FromHex(0x574851),
        Stamp = Colour.FromHex(0x6c1731),
        // numbers of the hero, and money
        Danger = Colour.FromHex(0xcb4a48), Health = Colour.FromHex(0xcb4a48), Energy = Colour.FromHex(0x9bb04c), Mind = Colour.FromHex(0x9a72bb),
        Dollars = Colour.FromHex(0xf5cb50), Findings = Colour.FromHex(0xd3b2e2);

    public static Colour Of(Appearance appearance) => appearance switch
    {
        Appearance.Selected => Chosen,
        Appearance.Pressed => Pressed,
        Appearance.Disabled => Off,
        _ => Words,
    };
}
