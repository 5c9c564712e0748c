using Art.Creatures;

namespace Art.Interface;

/// The large pictures of the front end: the landing where the heroes wait, and the board of the chapters.
public static class Front
{
    const int W = 480, H = 270;

    /// Where the chosen hero stands, and the others behind him.
    public const int Lamp = 96;

    static readonly Creature[] heroes = [new Detective(), new Professor(), new Witch(), new Thief(), new Tull()];

    public static List<(string, Sprite)> All() =>
    [
        ("landing", Landing()), ("shadow", Shadow()), ("board", Board()), ("board_light", BoardLight()), ("pin", Pin()), ("thread", Thread()), ("lamp", Glow()),
        .. heroes.Select(it => ("far_" + it.Name.ToLowerInvariant(), Far(it, c => Rgba.Mix(c, Palette.Night[0], .62f)))),
        .. heroes.Select(it => ("shade_" + it.Name.ToLowerInvariant(), Far(it, _ => Palette.Night[1]))),
    ];

    /// Boards, a wall, one lamp.
    static Sprite Landing()
    {
        var s = Paint.Box(W, H, (x, y) =>
        {
            float d = Sqrt((x - (float)Lamp) * (x - Lamp) + (y - 166f) * (y - 166) * 5.5f);
            return y < 166 ? Palette.Night[y > 40 && (x + 12) % 96 is 0 or 1 ? 1 : 0] : d < 66 ? Palette.Wood[3] : d < 110 ? Palette.Wood[2] : y % 9 == 4 ? Palette.Ink : Palette.Wood[d < 190 ? 1 : 0];
        });
        s.Veil(30, 34, 132, 134, Palette.Gold[2], (x, y) => Abs(x - 66) < 12 + y * .38f ? .30f : 0);
        s.Draw(Paint.Box(17, 9, (x, y) => Abs(x - 8) <= 1 + y ? y == 8 ? Palette.Flame[5] : Palette.Gold[x < 8 ? 3 : 2] : 0), Lamp - 8, 28);
        s.Fill(Lamp, 0, 1, 28, Palette.Gold[1]);
        return s;
    }

    /// What somebody throws on the boards.
    static Sprite Shadow() => Paint.Box(48, 10, (x, y) => (x - 24f) * (x - 24) / 576 + (y - 5f) * (y - 5) / 25 < 1 ? Kit.Veil(Palette.Ink, .6f) : 0);

    /// Who waits stands further back, out of the light.
    static Sprite Far(Creature c, Func<uint, uint> tone)
    {
        var s = Mockups.Figure(c, 54);
        for (int i = 0; i < s.Colour.Length; i++) if (s.Colour[i] != 0) s.Colour[i] = tone(s.Colour[i]);
        return s;
    }

    /// Felt in a wooden frame, and the dark desk below it.
    static Sprite Board()
    {
        var s = Paint.Box(W, H, (x, y) => x is < 8 or > 471 || y is < 8 or > 207 ? y is 207 or 208 ? Palette.Ink : Palette.Wood[(y + (int)(5 * Surface.Noise(x * .2f, y, 5))) % 7 == 0 ? 0 : 1] : Palette.Teal[0]);
        s.Veil(0, 208, W, 62, Palette.Ink, (_, _) => .55f);
        return s;
    }

    /// The lamp hangs over the present chapter.
    static Sprite BoardLight() => Paint.Box(300, 238, (x, y) => Sqrt((x - 150f) * (x - 150) + (y - 119f) * (y - 119) * 1.6f) switch { < 84 => Kit.Veil(Palette.Teal[1], .7f), < 150 => Kit.Veil(Palette.Teal[1], .34f), _ => 0 });

    static Sprite Pin() => Paint.Box(4, 4, (x, y) => x == 3 || y == 3 ? Palette.Ink : x == 0 && y == 0 ? Palette.Gold[5] : Palette.Gold[3]);

    /// Red thread, stretched from pin to pin.
    static Sprite Thread() => Paint.Box(1, 2, (_, y) => Palette.Blood[y == 0 ? 4 : 2]);

    /// What the lamp of the lighthouse below adds to the title's picture while it flares.
    static Sprite Glow() => Paint.Box(96, 96, (x, y) => Sqrt((x - 47.5f) * (x - 47.5f) + (y - 47.5f) * (y - 47.5f)) switch { < 14 => Kit.Veil(Palette.Flame[4], .45f), < 26 => Kit.Veil(Palette.Flame[3], .22f), < 47 => Kit.Veil(Palette.Gold[2], .16f), _ => 0 });
}
