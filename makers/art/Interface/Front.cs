using Art.Creatures;

namespace Art.Interface;

/// <summary>Pictures for the screens outside play: where the player chooses a hero and a difficulty, the loading screen, the credits and others.</summary>
public static class Front
{
    public static readonly Sheet Sheet = new("front", All, "interface");
    const int W = 480, H = 270, Floor = 166;

    /// <summary>The x of the lamp: over the chosen hero, and over the musicians beside the credits.</summary>
    const int OverHeroes = 240, OverMusicians = 96;

    public static List<(string, Sprite)> All() =>
    [
        ("landing", Landing(OverHeroes)), ("stage", Landing(OverMusicians)),
        ("shadow", Shadow()), ("board", Board()), ("board_light", BoardLight()), ("desk", Desk()), ("fold", Fold()), ("pin", Pin()), ("thread", Thread()),
        ("lamp", Glow()),
        ("room", Room()), ("dark_easy", Dark(.42f, 0)), ("dark_normal", Dark(.24f, 3)), ("dark_hard", Dark(.08f, 9)), ("headphones", Headphones()), ("lantern", Lantern()),
        ("foghorn", Foghorn()), ("cloud", Cloud()),
        .. Faces.Heroes.Select(it => ("far_" + it.Name.ToLowerInvariant(), Oval(it, c => Rgba.Mix(c, Palette.Night[0], .62f)))),
        .. Faces.Heroes.Select(it => ("shade_" + it.Name.ToLowerInvariant(), Oval(it, _ => Palette.Night[1]))),
    ];

    /// <summary>Draws a rag of cloud, lit by the moon along its upper edge. It drifts over the sky of the title.</summary>
    static Sprite Cloud()
    {
        const int w = 170, h = 30;
        static float Thick(float x, float y) => .62f * Surface.Noise((x + 55) * .45f, y * 1.6f, 15, 21) + .38f * Surface.Noise(x + 55, y * 2.6f, 8, 22) - Sq(Sq(x / w * 2 - 1))
            * .60f - Sq(y / h * 2 - 1) * .50f;
        return Paint.Box(w, h, (x, y) => Thick(x, y) is var cloud && cloud < .26f ? 0 : Kit.Veil(Palette.Night[Thick(x, y - 2) < .26f ? 4 : cloud > .40f ? 2 : 3], strength: .72f));
    }

    /// <summary>Draws the landing: boards, one lamp, and as much of a brick wall as it reaches.</summary>
    static Sprite Landing(int lamp)
    {
        var s = Paint.Box(W, H, (x, y) =>
        {
            if (y < Floor) return Wall(x, y, 1.1f - Sqrt(Sq(x - lamp) + Sq((y - 96) * .9f)) / 88);
            float far = Sqrt(Sq(x - lamp) + Sq((y - Floor) * 2.35f)) + 5 * (Surface.Noise(x * .4f, y * 2, 9, 6) - .5f);
            float last = far + 90 * (Surface.Noise(x * .12f, y * 1.7f, 4, 6) - .5f); // the light ends along the grain, not in an edge across all boards
            return Boards(x, y, far switch { < 66 => 3, < 110 => 2, _ => last < 190 ? 1 : 0 });
        });
        s.Veil(lamp - 66, 34, 132, 134, Palette.Gold[2], (x, y) => (Abs(x - 66) / (12 + y * .38f)) switch { < .45f => .34f, < .78f => .27f, < 1 => .19f, _ => 0 });
        s.Draw(Paint.Box(17, 9, (x, y) => Abs(x - 8) <= 1 + y ? y == 8 ? Palette.Flame[5] : Palette.Gold[x < 8 ? 3 : 2] : 0), lamp - 8, 28);
        s.Fill(lamp, 0, 1, 28, Palette.Gold[1]);
        return s;
    }

    /// <param name="light">1 beside the lamp; the wall is invisible where it is below 0</param>
    static uint Wall(int x, int y, float light)
    {
        int row = y / 11, at = x + row % 2 * 12, brick = at / 24;
        bool isJoint = y % 11 == 0 || at % 24 == 0;
        light += .16f * (Surface.Hash(brick, row, 5) - .5f) + .07f * (Surface.Noise(x, y, 5, 7) - .5f) + (y % 11 == 1 ? .05f : 0);
        if (light < .16f) return Palette.Night[0];
        return isJoint ? Palette.Ink : Rgba.Mix(Palette.Night[0], Palette.Leather[1], light switch { > .80f => .62f, > .58f => .46f, > .36f => .28f, _ => .13f });
    }

    static uint Boards(int x, int y, int light)
    {
        int board = y / 9;
        if (y % 9 == 4 || (x + 60 * (board % 3)) % 190 == 0) return Palette.Ink;
        return Palette.Wood[Math.Max(0, light - (Surface.Noise(x * .12f, y * 1.7f, 3, 9) > .72f ? 1 : 0))];
    }

    /// <summary>Draws the same landing without light.</summary>
    static Sprite Room() => Paint.Box(W, H, (x, y) => y < Floor ? Palette.Night[0] : Boards(x, y, y < 190 ? 1 : 0));

    /// <summary>Draws a lamp for a difficulty: the harder it is, the narrower is the light, and the more eyes are in the dark around it.</summary>
    static Sprite Dark(float reach, int eyes)
    {
        const int w = 144, middle = 72;
        var s = Paint.Box(w, 182, (x, y) =>
        {
            float side = Abs(x - middle), cone = 10 + (y - 34) * reach;
            if (y >= Floor - 6 && Sq(side / (10 + (Floor - 34) * reach)) + Sq((y - Floor) / (3 + 22 * reach)) < 1) return Kit.Veil(Palette.Gold[2], strength: .62f);
            bool isJoint = y % 11 == 0 || (x + y / 11 % 2 * 12) % 24 == 0; // the wall behind the light
            return y is > 36 and < Floor && side < cone ? Kit.Veil(Palette.Gold[2], (side < .45f * cone ? .38f : side < .78f * cone ? .31f : .23f) - (isJoint ? .11f : 0)) : 0;
        });
        s.Draw(Paint.Box(17, 9, (x, y) => Abs(x - 8) <= 1 + y ? y == 8 ? Palette.Flame[reach < .1f ? 2 : 5] : Palette.Gold[x < 8 ? 3 : 2] : 0), middle - 8, 28);
        for (int i = 0; i < eyes; i++)
        {
            int y = 48 + (int)(100 * Surface.Hash(i, 5)), apart = 3 + i % 3;
            int x = middle + (i % 2 == 0 ? 1 : -1) * (int)(16 + (y - 34) * reach + 34 * Surface.Hash(i, 3));
            for (int k = 0; k < 2; k++) s.Fill(x + k * apart, y, 2, i % 3 == 0 ? 1 : 2, Palette.Eerie[i % 2 + 2]);
        }
        return s;
    }

    /// <summary>Draws a paper lantern, white, to be tinted.</summary>
    static Sprite Lantern() => Paint.Box(24, 36, (x, y) =>
    {
        float side = Abs(x - 11.5f);
        if (y < 5) return side is > 3 and < 5 || y == 0 && side < 5 ? 0xffffffff : 0;
        if (y is 5 or 6 or 33 or 34) return side < 6 ? 0xffffffff : 0;
        if (y < 33 && side < 6 + 5.5f * Sqrt(Max(0, 1 - Sq((y - 19.5f) / 14)))) return y % 5 == 0 ? 0 : 0xffffffff;
        return 0;
    });

    static Sprite Headphones() => Paint.Box(44, 38, (x, y) =>
    {
        float side = Abs(x - 21.5f), r = Sqrt(Sq(x - 21.5f) + Sq(y - 20));
        if (side is > 13 and < 21.5f && y is > 17 and < 36 && Paint.Edge((int)(side - 13.5f), y - 18, 8, 18, 2) is var e and >= 0)
        {
            if (e == 0) return Palette.Gold[x < 22 ? 2 : 1];
            return side > 18 ? Palette.Gold[3] : Palette.Leather[y < 24 ? 3 : 2];
        }
        if (y < 20 && r is > 15.5f and < 19) return r > 17.6f ? Palette.Gold[y < 8 ? 4 : 3] : Palette.Leather[2];
        return 0;
    });

    static Sprite Foghorn() => Paint.Box(60, 38, (x, y) =>
    {
        float dy = Abs(y - 18.5f), bell = 3 + Sq(Max(0, x - 8) / 22f) * 11;
        if (x < 7 && dy < 7) return dy > 5 || x == 0 ? Palette.Gold[1] : Palette.Gold[y < 18 ? 3 : 2];
        if (x is >= 7 and < 32 && dy < bell)
        {
            if (x > 29) return Palette.Gold[4];
            return dy > bell - 1.4f ? Palette.Gold[1] : Palette.Gold[y switch { < 17 => 4, < 21 => 3, _ => 2 }];
        }
        float r = Sqrt(Sq(x - 24) + Sq(y - 18.5f)), turn = dy / Max(1, x - 24); // waves of sound
        return x > 35 && turn < .62f && (int)r is 18 or 19 or 25 or 26 or 32 or 33 && r > 17 ? Palette.Bone[r switch { < 21 => 4, < 28 => 3, _ => 2 }] : 0;
    });

    /// <summary>Draws a shadow for the feet of a figure.</summary>
    static Sprite Shadow() => Paint.Box(48, 10, (x, y) => (x - 24f) * (x - 24) / 576 + (y - 5f) * (y - 5) / 25 < 1 ? Kit.Veil(Palette.Ink, strength: .6f) : 0);

    /// <summary>Darkens a hero who waits further back, out of the light.</summary>
    static Sprite Oval(Creature c, Func<uint, uint> tone)
    {
        var s = Creatures.Faces.Figure(c, 56);
        for (int i = 0; i < s.Colour.Length; i++) if (s.Colour[i] != 0) s.Colour[i] = tone(s.Colour[i]);
        return s;
    }

    /// <summary>Draws the board of the loading screen: felt in a wooden frame, and a dark desk below it.</summary>
    static Sprite Board()
    {
        var s = Paint.Box(W, H, (x, y) => x is < 8 or > 471 || y is < 8 or > 207 ? y is 207 or 208 ? Palette.Ink : Grain(x, y) : Felt(x, y));
        s.Veil(0, 208, W, 62, Palette.Ink, (_, _) => .55f);
        return s;
    }

    /// <summary>Paints felt: worn here and there, with the holes of older pins, and dark under the frame.</summary>
    static uint Felt(int x, int y)
    {
        if (x < 11 || y < 12) return Palette.Ink;
        if (Surface.Hash(x, y, 31) > .9985f) return Palette.Ink;
        float worn = .7f * Surface.Noise(x, y, 37, 6) + .3f * Surface.Noise(x, y, 9, 7) + .16f * (Surface.Hash(x, y, 8) - .5f);
        return Rgba.Mix(Palette.Teal[0], Palette.Teal[1], worn switch { > .66f => .34f, > .52f => .20f, > .38f => .10f, _ => 0 });
    }

    static uint Grain(int x, int y) => Palette.Wood[(y + (int)(5 * Surface.Noise(x * .2f, y, 5))) % 7 == 0 ? 0 : 1];

    /// <summary>Draws the desk under the Register.</summary>
    public static Sprite Desk()
    {
        var s = Paint.Box(W, H, Grain);
        s.Veil(0, 0, W, H, Palette.Ink, (_, _) => .45f);
        return s;
    }

    /// <summary>Draws the dark fold between two pages.</summary>
    public static Sprite Fold() => Paint.Box(16, 232, (x, _) => Kit.Veil(Palette.Bone[1], .5f - Abs(x - 8) * .07f));

    /// <summary>Draws the light on the board over the present chapter.</summary>
    static Sprite BoardLight() =>
        Paint.Box(300, 238, (x, y) =>
            (Sqrt((x - 150f) * (x - 150) + (y - 119f) * (y - 119) * 1.6f) + 16 * (Surface.Noise(x, y, 19, 3) - .5f) + 5 * (Surface.Noise(x, y, 4, 5) - .5f)) switch
            {
                < 64 => Kit.Veil(Palette.Teal[1], strength: .66f),
                < 104 => Kit.Veil(Palette.Teal[1], strength: .44f),
                < 141 => Kit.Veil(Palette.Teal[1], strength: .22f),
                _ => 0
            });

    static Sprite Pin() => Paint.Box(4, 4, (x, y) => x == 3 || y == 3 ? Palette.Ink : x == 0 && y == 0 ? Palette.Gold[5] : Palette.Gold[3]);

    /// <summary>Draws red thread, stretched from pin to pin.</summary>
    static Sprite Thread() => Paint.Box(1, 2, (_, y) => Palette.Blood[y == 0 ? 4 : 2]);

    /// <summary>Draws the glow that lies over the title's picture while the lamp of its lower lighthouse flares.</summary>
    static Sprite Glow() =>
        Paint.Box(96, 96, (x, y) =>
            Sqrt((x - 47.5f) * (x - 47.5f) + (y - 47.5f) * (y - 47.5f)) switch
            {
                < 14 => Kit.Veil(Palette.Flame[4], strength: .45f),
                < 26 => Kit.Veil(Palette.Flame[3], strength: .22f),
                < 47 => Kit.Veil(Palette.Gold[2], strength: .16f),
                _ => 0
            });
}
