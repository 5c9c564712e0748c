using Art.Creatures;

namespace Art.Interface;

/// <summary>The pictures after a won fight with each of the five sleepers.</summary>
public static partial class Afterwards
{
    /// <summary>Tells which part of a small, distant figure a pixel shows: 0 none, 1 the clothes, 2 the head, 3 the lit edge.</summary>
    /// <param name="at">the x of the figure's middle</param>
    /// <param name="foot">the y of its feet</param>
    static int PartOfPerson(int x, int y, float at, float foot, float high)
    {
        float dx = x + .5f - at, up = (foot - y) / high;
        if (up is < 0 or > 1.04f) return 0;
        if (Sq(dx) + Sq((up - .90f) * high) < Sq(high * .088f)) return 2;
        float half = high * up switch
        {
            > .84f => 0,
            > .80f => .045f, // the neck
            > .70f => .155f * Sqrt(1 - Sq((up - .70f) / .13f)) + .02f, // the shoulders
            > .30f => .135f + .03f * (.7f - up),
            _ => .115f,
        };
        if (Abs(dx) > half || up < .28f && Abs(dx) < high * .02f) return 0;
        return half > 2.6f && dx > half - 1 ? 3 : 1;
    }

    /// <summary>The people who have reached the shore, dark against the rising sun.</summary>
    static readonly (Sprite Who, int X, int Foot)[] Ashore =
    [
        .. from it in ((Cast Who, int X, int Foot, float Scale)[])
        [
            (Townsman.Porter, 206, 84, 17), (Townsman.Caroller, 128, 86, 18), (Townsman.Sister, 172, 90, 20), (Townsman.Mourner, 34, 94, 22),
            (Townsman.Conductor, 274, 96, 24), (Townsman.Mother, 226, 102, 27), (Townsman.Boy, 243, 103, 27),
        ]
        select (Remains.Standing(it.Who.Figure, Facing.Down, it.Scale, .5f), it.X, it.Foot),
    ];

    /// <summary>Draws a boat with its lamp lit, and people who wade ashore.</summary>
    static Sprite Shore(Remains who)
    {
        var shore = Dawn();
        var boat = World.Innsmouth.Smack(.66f);
        for (int i = 0; i < boat.Colour.Length; i++)
            if (boat.Colour[i] != 0) boat.Colour[i] = Rgba.Mix(boat.Colour[i], Palette.Dusk[0], i < boat.W || boat.Colour[i - boat.W] != 0 ? .62f : .2f); // the sun is behind it
        Within(shore, boat, 214, 60);
        foreach (var (one, x, foot) in Ashore) shore.With(one, x, foot);
        return shore.With(who.Standing(Facing.Up, 35), 92, 106);
    }

    static Sprite Dawn() => Frame((x, y) =>
    {
        const float Sun = 226, Horizon = 46;
        for (int i = 33; i >= 0; i--)
        {
            float depth = Surface.Hash(i, 4), foot = 56 + 26 * depth, high = 9 + 13 * depth;
            int one = PartOfPerson(x, y, 22 + 276 * ((i * 13 % 35 + Surface.Hash(i, 5)) / 35), foot, high);
            if (one > 0 && y < foot - high * .40f)
            {
                if (one == 2) return Palette.Leather[depth > .5f ? 2 : 1];
                if (one == 3) return Palette.Leather[1];
                return depth > .4f ? Palette.Ink : Palette.Dusk[0];
            }
        }
        if (y > 84 + 5 * Sin(x * .02f) + 2 * Surface.Noise(x, 2, 11, 3)) return Palette.Sand[y > 97 ? 0 : Surface.Noise(x, y * 3, 14, 5) > .55f ? 1 : 0];
        float sun = Sqrt(Sq(x - Sun) + Sq((y - Horizon) * 1.5f));
        if (y >= Horizon)
        {
            bool dash = (y * 7 + x / 7 + (int)(9 * Surface.Noise(x, y * 5, 12, 2))) % 9 < 3;
            if (Abs(x - Sun) < 10 + (y - Horizon) * .9f && dash) return Palette.Skin[4];
            return dash ? Palette.Teal[2] : Palette.Teal[1];
        }
        if (sun < 15) return Palette.Skin[5];
        float Thick(int below) => .7f * Surface.Noise(x * .4f, (y + below) * 2.2f, 17, 8) + .3f * Surface.Noise(x * .8f, (y + below) * 3.4f, 8, 9);
        bool isCloud = Thick(0) > .54f;
        float tone = sun + (isCloud ? Thick(2) < .54f ? -26 : 34 : 0) + 9 * Surface.Noise(x, y * 3, 30, 5); // the sun shines on clouds from below
        if (tone < 40) return Palette.Skin[4];
        if (tone < 72) return Palette.Skin[3];
        if (tone < 108) return Palette.Skin[2];
        if (tone < 142) return Palette.Violet[3];
        if (tone < 180) return Palette.Violet[2];
        return tone < 225 ? Palette.Violet[1] : Palette.Dusk[1];
    });

    /// <summary>The people whom the sleeper has let go, from the foot of the stairs upwards.</summary>
    static readonly Cast[] Released =
    [
        Townsman.Mother, Townsman.Boy, Townsman.Porter, Townsman.Sister, Townsman.Conductor, Townsman.Caroller, Townsman.Mourner, Townsman.SisterWithUmbrella, Townsman.Porter,
        Townsman.Sister, Townsman.Caroller,
    ];

    /// <summary>Draws the sleeper with an open hand, and people who climb the stairs out of his hall.</summary>
    static Sprite OpenHand(Remains who) => new Sprite(W, H).With(LetGo, 0, 0).With(who.Standing(Facing.Up, 33), 206, 109);

    static readonly Sprite LetGo = Release();

    static Sprite Release()
    {
        const int Landing = 196;
        static float Step(int x) => x < Landing ? 98 : 98 - (x - Landing) / 7 * 5f;
        var s = Frame((x, y) =>
        {
            if (Abs(x - 288) < 9 && y is > 6 and < 34) return Palette.Skin[5]; // an open door, lit from behind
            if (Abs(x - 288) < 11 && y is > 4 and < 34) return Palette.Skin[3];
            float top = Step(x), ray = Abs(x - 288 + (y - 20) * 1.5f) / (10 + (y - 8) * 1.1f);
            if (y >= top)
            {
                if (y < top + 1) return ray < 1.3f ? Palette.Skin[2] : Palette.Teal[2];
                if ((x - Landing) % 7 == 0 && x > Landing && y < top + 6) return Palette.Violet[1];
                return (y + (x + y / 9 % 2 * 13) / 26 * 5) % 9 == 0 || (x + y / 9 % 2 * 13) % 26 == 0 ? Palette.Ink : Palette.Teal[0];
            }
            if (ray < .7f) return Palette.Violet[2];
            if (ray < 1.1f) return Palette.Violet[1];
            return (int)(x * .9f + 9 * Surface.Noise(x, y, 30, 4)) % 34 < 12 ? Palette.Ooze[1] : Palette.Ooze[0];
        });
        var sleeper = World.SleepersHall.Asleep(1.45f);
        for (int i = 0; i < sleeper.Colour.Length; i++) if (sleeper.Colour[i] != 0) sleeper.Colour[i] = Rgba.Mix(sleeper.Colour[i], Palette.Teal[0], .28f);
        Within(s, sleeper, 96, 82);
        for (int i = 0; i < Released.Length; i++)
        {
            int x = 134 + 14 * i, foot = (int)Step(x) + (x < Landing ? 4 - i % 2 * 3 : 1);
            Within(s, Remains.Standing(Released[i].Figure, Facing.Up, 15 - .6f * i, .2f), x, foot);
            if (i % 3 != 1) continue;
            s.Veil(x - 2, foot - 14, 15, 15, Palette.Flame[3], (u, v) => Sqrt(Sq(u - 7) + Sq(v - 7)) switch { < 1.5f => 1, < 4 => .45f, < 7.4f => .2f, _ => 0 });
            s.Set(x + 5, foot - 7, Palette.Flame[5], 0);
        }
        return s;
    }

    static readonly string[] Cut = ["ANN", "JOAN", "BRIDGET", "RUTH", "CONSTANCE", "WALTER", "PRUDENCE"];

    /// <summary>Draws a large tree with names cut into it, and the hero, who reads them.</summary>
    static Sprite Names(Remains who)
    {
        var tree = OldestTree();
        for (int i = 0; i < Cut.Length; i++)
        {
            int x = 126 + (int)(3 * Sin(i * 2.1f)), y = 19 + 11 * i;
            Face.Text.Draw(tree, x, y - 1, Cut[i], Palette.Bark[0], align: .5f);
            Face.Text.Draw(tree, x, y, Cut[i], Palette.Gold[i < 2 ? 3 : 4], align: .5f);
        }
        return tree.With(who.Standing(Facing.Up, 35), 214, 106);
    }

    static Sprite OldestTree() => Frame((x, y) =>
    {
        float candle = Sqrt(Sq(x - 212) + Sq(y - 76));
        if (candle < 2.4f) return Palette.Flame[5];
        if (Abs(x - 212) < 1.5f && y is >= 78 and < 85) return Palette.Bone[4];
        float side = x - 128 - 2 * Sin(y * .07f), half = 50 + (y > 70 ? Sq((y - 70) / 6f) : 0);
        if (Abs(side) < half)
        {
            float furrow = Surface.Noise(side * 2.4f + 300, y * .25f, 9, 4);
            return Palette.Bark[Math.Clamp((furrow > .58f ? 1 : 0) + (candle switch { < 66 => 2, < 112 => 1, _ => 0 }) + (side > half - 3 ? 1 : 0), 0, 4)];
        }
        for (int i = 0; i < 6; i++) // roots, and candles between them
        {
            float from = i < 3 ? 72 - 18 * i : 186 + 26 * (i - 3), arch = 96 - 17 * Sin(Math.Clamp((x - from + 16) / 32f, 0, 1) * PI) + 6 * Surface.Hash(i, 8);
            if (Abs(x - from) < 16 && Abs(y - arch) < 3.2f) return y < arch - 1 ? Palette.Bark[3] : Palette.Bark[1];
            if (i != 3 && Abs(x - from) < 2 && y is > 98 and < 104) return y < 100 ? Palette.Flame[5] : Palette.Bone[4];
        }
        if (y > 102 - 2 * Surface.Noise(x, 1, 8, 3)) return Palette.Leaf[Surface.Noise(x, y * 2, 6, 2) > .5f ? 1 : 0];
        float ray = Surface.Noise(x + y * .7f + 40, 3, 13, 6) - y * .002f; // sunlight between the trunks
        int trunk = Trunk(x, y), light = (ray > .56f ? 1 : 0) + (ray > .42f ? 1 : 0);
        if (trunk > 0) return Palette.Leaf[Math.Min(3, trunk % 10 - 1 + (trunk > 10 ? 1 : 0) + (trunk % 10 == 3 ? light - 1 : light / 2))];
        return Palette.Leaf[Math.Min(4, 2 + light)];
    });

    /// <summary>Draws a wall with a pale patch, and below it the hero's broken photograph, which hung there.</summary>
    static Sprite PaleWall(Remains who)
    {
        var wall = Wallpaper();
        var face = who.Standing(Facing.Down, 34);
        for (int y = 82; y < 103; y++)
            for (int x = 184; x < 230; x++)
            {
                var (fx, fy) = InPhotograph(x, y);
                int u = (int)(fx + face.PivotX + 100) - 100, v = y - 83;
                if (Abs(fx) <= 18 && face.Solid(u, v) && !IsBroken(fx, fy)) wall.Set(x, y, face.Colour[v * face.W + u], 0);
            }
        return wall;
    }

    /// <summary>Turns a pixel of the picture into a place in the photograph, which leans against the wall.</summary>
    static (float X, float Y) InPhotograph(int x, int y) => (x - 206 + (y - 92) * .34f, y - 92);

    /// <summary>Tells whether there is a crack in the photograph's glass.</summary>
    static bool IsBroken(float x, float y) => Abs(x - y * .8f - 3) < 1 || Abs(x + y * 1.3f + 6) < 1 || Abs(y + x * .3f) < .8f;

    static Sprite Wallpaper() => Frame((x, y) =>
    {
        float lamp = Sqrt(Sq(x - 58) + Sq(y - 44));
        int near = lamp switch { < 46 => 2, < 118 => 1, _ => 0 };
        var (fx, fy) = InPhotograph(x, y);
        if (Abs(fx) < 21 && Abs(fy) < 14)
        {
            if (Abs(fx) > 18 || Abs(fy) > 11) return Palette.Gold[fy < 0 ? 3 : 2];
            return IsBroken(fx, fy) ? Palette.Frost[5] : Palette.Bone[fy > 4 ? 1 : 2];
        }
        if (Abs(x - 58) < 15 && y is > 32 and < 50 && Abs(x - 58) < 7 + (y - 32) * .5f) return y == 49 ? Palette.Gold[5] : Palette.Flame[Abs(x - 58) < 6 ? 5 : 4];
        if (Abs(x - 58) < 2 && y is >= 50 and < 70) return Palette.Gold[3];
        if (y is >= 70 and < 74 && Abs(x - 58) < 32) return Palette.Wood[4];
        if (y >= 74 && (Abs(x - 34) < 2 || Abs(x - 82) < 2)) return Palette.Wood[2];
        if (y >= 82) // the wainscot and the floor
        {
            if (y > 100) return Palette.Wood[(x + y * 2) % 37 < 1 ? 0 : 1 + near];
            if (y < 84) return Palette.Bone[2 + near];
            return x % 34 < 2 ? Palette.Bone[near] : Palette.Bone[1 + near];
        }
        if (Abs(x - 190) < 31 && Abs(y - 42) < 24) // the wall where a picture has hung
        {
            if (Abs(x - 190) > 29 || Abs(y - 42) > 22) return Palette.Felt[2];
            if (x == 190 && y is 22 or 23) return Palette.Steel[5];
            int sx = (x + y / 12 % 2 * 9) % 18 - 9, sy = y % 12 - 6;
            return Abs(sx) + Abs(sy) < 2 || sx == 0 && Abs(sy) < 4 || sy == 0 && Abs(sx) < 4 ? Palette.Gold[4] : Palette.Midnight[2 + near / 2];
        }
        int u = (x + y / 16 % 2 * 10) % 20 - 10, v = y % 16 - 8;
        float rose = Sqrt(Sq(u) + Sq(v));
        if (rose < 4.4f) return Palette.Blood[rose < 1.5f ? 1 + near : 2 + near];
        if (rose < 7 && Abs(v - u / 2f) < 1.1f) return Palette.Moss[1 + near];
        return x % 20 < 10 ? Palette.Skin[near + 1] : Palette.Leather[near + 1];
    });

    /// <summary>Draws a trolley car in a street in the rain, and the hero, who looks at it.</summary>
    static Sprite Trolley(Remains who)
    {
        var street = Street().With(who.Standing(Facing.Up, 35), 268, 107);
        for (int y = 8; y < H - 8; y++)
            for (int x = 240; x < 296; x++)
                if (IsRain(x, y)) street.Set(x, y, Palette.Night[4], 0);
        return street;
    }

    static Sprite Street() => Frame((x, y) =>
    {
        if (IsRain(x, y)) return Palette.Night[4];
        int tx = x - 176, ty = y - 62;
        if (tx is > -62 and < 62 && ty is > -2 and < 32) // the trolley car
        {
            if (ty < 2) return Palette.Gold[3];
            if (ty is > 4 and < 16 && (tx + 62) % 15 is > 2 and < 13)
            {
                int seat = (tx + 62) / 15;
                float hx = (tx + 62) % 15 - 7.5f;
                return seat != 3 && seat != 6 && (Sq(hx) + Sq(ty - 10) < 7 || ty > 12 && Abs(hx) < 4) ? Palette.Leather[1] : Palette.Flame[ty < 7 ? 5 : 4];
            }
            return ty is > 18 and < 21 ? Palette.Gold[3] : ty switch { > 28 => Palette.Ink, > 16 => Palette.Blood[2], _ => Palette.Blood[1] };
        }
        if (ty is >= 32 and < 36 && (Sq(Abs(tx) - 36) < 40)) return Palette.Ink;
        if (y < 62 && y > 30 && Abs(x - 176 - (62 - y) * .5f) < 1) return Palette.Ink;
        if (y == 30 + (int)(3 * Sin(x * .02f))) return Palette.Ink; // the wire
        if (y > 96)
        {
            bool wet = (y * 5 + x / 6 + (int)(8 * Surface.Noise(x, y * 4, 9, 2))) % 7 < 3;
            if (y is 97 or 103) return Palette.Steel[3];
            if (wet && Abs(tx) < 60) return Palette.Flame[2];
            if (wet && Abs(x - 62) < 16) return Palette.Gold[2];
            return wet ? Palette.Night[2] : Palette.Night[0];
        }
        int house = x / 52, hx2 = x % 52, roof = 34 + (int)(10 * Surface.Hash(house, 2));
        if (y > roof - Max(0, 12 - Abs(hx2 - 26) * .5f))
        {
            if (house == 1 && hx2 is > 4 and < 30 && y is > 54 and < 82) // a lit window with a woman in it
            {
                int wx = hx2 - 17, wy = y - 82;
                if (hx2 is 5 or 29 || y is 55 or 81) return Palette.Bone[3];
                if (Sq(wx) + Sq(wy + 17) < 12) return Palette.Leather[1];
                if (wy > -13 && Abs(wx) < 5) return Palette.Teal[2];
                if (Sq(wx - 8) + Sq(wy + 9) < 9) return Palette.Bone[5];
                return wy > -4 ? Palette.Frost[4] : Palette.Flame[4];
            }
            int u = hx2 % 17 - 5, v = (y - roof) % 22 - 7; // windows: most are dark
            bool isWindow = u is >= 0 and < 8 && v is >= 0 and < 11 && y > roof && hx2 < 50 && house != 1, isLit = Surface.Hash(house, hx2 / 17, (y - roof) / 22) > .62f;
            if (isWindow)
            {
                if (u is 0 or 7 || v is 0 or 10) return Palette.Night[2];
                if (v == 5 || u == 4) return Palette.Dusk[0];
                return isLit ? Palette.Flame[v < 5 ? 2 : 3] : Palette.Ooze[0];
            }
            float near = Abs(tx) - 62 + Max(0, 58 - y) * 1.4f + 12 * Surface.Noise(x, y, 8, 4); // the trolley's light on the boards
            if (y < roof) return Palette.Night[y < roof - Max(0, 10 - Abs(hx2 - 26) * .5f) ? 2 : 1];
            return hx2 == 0 ? Palette.Ink : Palette.Dusk[(near < 12 ? 2 : 1) - (y % 4 == 0 ? 1 : 0)];
        }
        // the closed eye of the sleeper above the clouds
        float lid = y - 15 - .0016f * Sq(x - 196);
        if (Abs(lid) < 1.2f && Abs(x - 196) < 74) return Palette.Violet[3];
        if (lid is > 1 and < 6 && Abs(x - 196) < 70 && x % 9 < 1) return Palette.Violet[3];
        if (Surface.Noise(x * .5f, y * 2, 15, 9) > .55f) return Palette.Dusk[2];
        return Abs(lid) < 9 && Abs(x - 196) < 80 ? Palette.Violet[1] : Palette.Dusk[1];
    });
}
