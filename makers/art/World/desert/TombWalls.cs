namespace Art.World;

/// <summary>Things on the tomb's walls.</summary>
public static partial class TombThings
{
    static (string, Sprite)[] Walls() =>
    [
        ("card_wall", Cards()), ("knock_wall", Hang(m => KnockWall(m, false), 160)), ("kitchen_hatch", Hang(m => KnockWall(m, true), 160)), ("fresh_wall", FreshWall(false)),
        ("broken_wall", FreshWall(isBroken: true)), ("hanging_lights", Hang(HangingLights, 224)), ("framed_lease", Hang(m => Framed(m, isLease: true), 96)),
        ("survey_sheet", Hang(m => Framed(m, isLease: false), 96)), ("street_view", StreetView()), ("sand_fall", SandFall()),
    ];

    /// <summary>Moves the pivot to the middle, for what hangs.</summary>
    static Sprite Hang(Action<Model> build, int size) => Prop(build, size).Centred();

    /// <summary>Draws a string of lamps.</summary>
    static void HangingLights(Model m)
    {
        Vector3 At(float t) => new(-2.0f + 4.0f * t, 0, 2.3f - .36f * Sin(t * PI));
        for (int i = 0; i < 8; i++) m.Part().Limb(At(i / 8f), At((i + 1) / 8f), .016f, .016f, Rope);
        for (int i = 0; i < 7; i++)
        {
            Vector3 top = At((i + .5f) / 7), low = top - new Vector3(0, .02f, .42f + .34f * Surface.Hash(i, 3));
            m.Part().Limb(top, low, .012f, .012f, Brass);
            Light(m, low - new Vector3(0, 0, .2f), i * 5 + 1, 1.05f);
        }
    }

    static void Framed(Model m, bool isLease)
    {
        m.Part().Box(new(0, 0, .7f), new(isLease ? 1.0f : 1.24f, .07f, isLease ? 1.2f : .92f), isLease ? Brass : Cedar, round: .03f)
            .Part().Box(new(0, -.05f, .7f), new(isLease ? .80f : 1.08f, .03f, isLease ? 1.0f : .76f), isLease ? Paper : new Material(Palette.Midnight, Lift: .30f), round: 0);
        if (isLease)
        {
            for (int i = 0; i < 6; i++) m.Mark(new(0, -.08f, 1.08f - i * .12f), Palette.Midnight[2], i % 3 == 2 ? 12 : 17, 1);
            m.Part().Cone(new(.22f, -.08f, .36f), new(.22f, -.11f, .36f), .10f, .10f, Red);
            return;
        }
        m.Mark(new(0, -.08f, .98f), Palette.Bone[4], 22, 1).Mark(new(0, -.08f, .46f), Palette.Bone[4], 22, 1).Mark(new(-.36f, -.08f, .72f), Palette.Bone[4], 1, 13)
            .Mark(new(.36f, -.08f, .72f), Palette.Bone[4], 1, 13).Mark(new(0, -.08f, .72f), Palette.Ochre[4], 7, 2);
    }

    /// <summary>Draws a painted door, with or without a hatch and a tray in it.</summary>
    static void KnockWall(Model m, bool isServed)
    {
        m.Part().Box(new(0, .04f, .90f), new(2.1f, .10f, 1.84f), Pale, round: .03f).Part().Box(new(0, -.02f, .84f), new(1.62f, .06f, 1.66f), Faded, round: .02f)
            .Part().Box(new(0, -.06f, .80f), new(1.20f, .04f, 1.50f), Ochre, round: .01f).Part().Box(new(0, -.09f, .78f), new(.82f, .03f, 1.36f),
            new Material(Palette.Blood, Lift: -.02f), round: .01f).Part().Box(new(0, -.11f, .76f), new(.46f, .02f, 1.24f), Deep, round: .01f);
        m.Part().Limb(new(-.90f, -.06f, 1.86f), new(.90f, -.06f, 1.86f), .09f, .09f, Ochre).Part().Ball(new(0, -.14f, 1.86f), .13f, Brass);
        if (isServed)
        {
            m.Part().Box(new(0, -.14f, .98f), new(.80f, .03f, .56f), new Material(Palette.Flame, Glow: .8f, Lift: .05f), round: 0)
                .Part().Box(new(0, -.17f, 1.16f), new(.30f, .03f, .22f), Dark, round: .05f).Part().Box(new(0, -.30f, .70f), new(.98f, .36f, .06f), Cedar, round: .02f);
            m.Part().Cone(new(-.20f, -.32f, .74f), new(-.20f, -.32f, .90f), .17f, .03f, Brass).Part().Ball(new(-.20f, -.32f, .93f), .035f, Brass)
                .Part().Box(new(.24f, -.36f, .75f), new(.24f, .18f, .02f), Dark, round: 0).Part().Box(new(.24f, -.36f, .77f), new(.18f, .12f, .02f), Paper, round: 0);
            return;
        }
        m.Part().Ball(new(.12f, -.16f, .98f), .07f, Brass).Part().Tube([new(.05f, -.17f, .96f), new(.05f, -.18f, .80f), new(.12f, -.18f, .74f), new(.19f, -.18f, .80f),
            new(.19f, -.17f, .96f)], .026f, .026f, Brass);
    }

    /// <summary>Draws a board of invitations, some of them missing.</summary>
    static Sprite Cards()
    {
        const int W = 146, H = 54;
        return Surface.Paint(W, H, Surface.Upright, (x, y) =>
        {
            int u = Math.Min(x, W - 1 - x), v = Math.Min(y, H - 1 - y);
            if (u + v < 3) return default;
            if (u < 2 || v < 2) return new(Palette.Gold, .62f, Height: 2);
            if (u < 4 || v < 4) return new(Palette.Ochre, .36f, Height: 1);
            int col = (x - 6) / 15, row = (y - 6) / 11, iu = (x - 6) % 15, iv = (y - 6) % 11, who = row * 9 + col;
            if (x < 6 || y < 6 || col > 8 || row > 3 || who is 16 or 30) return new(Palette.Midnight, .40f);
            if (iu > 12 || iv > 8) return new(Palette.Midnight, iu == 13 && iv < 9 || iv == 9 && iu < 13 ? .22f : .40f);
            if (iu is 0 or 12 || iv is 0 or 8) return who == 22 ? new(Palette.Midnight, .02f, Height: 1) : new(Palette.Gold, .74f, Height: 1);
            bool written = iv is 3 or 5 && iu > 2 && iu < 9 + who * 5 % 3 - iv / 4 * 2;
            return written ? new(who == 22 ? Palette.Blood : Palette.Midnight, .46f, Height: 1) : new(Palette.Bone, .94f, Height: 1, Glow: .12f);
        }).Centred();
    }

    /// <summary>Tells whether a pixel lies in the hole in the wall.</summary>
    static bool IsGone(int x, int y)
    {
        float dx = (x - 38) / 19f, dy = (y - 46) / 27f, ragged = .18f * (Surface.Hash((x + y / 9 % 2 * 8) / 8, y / 9, 6) - .5f);
        return dx * dx + (dy < 0 ? dy * dy : 0) < 1 + ragged * 3;
    }

    /// <summary>Draws a wall with one new block in it.</summary>
    static Sprite FreshWall(bool isBroken)
    {
        const int W = 76, H = 68;
        return Surface.Paint(W, H, Surface.Upright, (x, y) =>
        {
            float arch = (x - W / 2 + .5f) / (W / 2f), top = 20 * (1 - Sqrt(Max(0, 1 - arch * arch)));
            if (y < top) return default;
            if (y < top + 5 || x < 5 || x > W - 6) return (x + y) % 13 == 0 ? new(Palette.Midnight, .24f) : new(Palette.Midnight, .66f, Height: 2);
            if (isBroken && IsGone(x, y))
                return y > H - 7 + 3 * Surface.Hash(x / 5, 2) ? new(Palette.Ochre, .34f + .2f * Surface.Hash(x / 4, y / 3), Height: 1)
                    : new(Palette.Midnight, .03f + .05f * Max(0, y - 44) / 24f, Height: -2);
            int row = (y + 2) / 9, iv = (y + 2) % 9, wide = (x + row % 2 * 8 + 64) / 16, iu = (x + row % 2 * 8 + 64) % 16;
            if (iv < 2 || iu < 2) return new(Palette.Bone, .66f + (iv == 0 ? -.12f : 0), Height: .5f); // it runs down
            if (Surface.Hash(wide, row, 4) > .86f && iv < 5 && iu is > 5 and < 9) return new(Palette.Bone, .62f, Height: 1);
            if (row == 3 && wide == 6 && iv > 3 && iu is > 4 and < 12) return new(Palette.Midnight, .02f); // room for an eye
            return new(Palette.Ochre, .46f + .14f * Surface.Hash(wide, row, 3) - (Surface.Noise(x, y, 4, 8) > .70f ? .07f : 0), Height: 1.4f);
        }).Centred();
    }

    /// <summary>Draws a sunny street between curtains.</summary>
    static Sprite StreetView()
    {
        const int W = 300, H = 70;
        return Surface.Paint(W, H, Surface.Upright, (x, y) =>
        {
            int u = Math.Min(x, W - 1 - x), v = Math.Min(y, H - 1 - y);
            if (u < 4 || v < 4) return new(Palette.Gold, u < 1 || v < 1 ? .40f : u == 3 || v == 3 ? .34f : .66f, Height: 2);
            float fold = u + 2.5f * Sin(y * .08f);
            // a curtain, and a hand at it
            if (fold < 30 - 14 * Pow(Abs(y - 42) / 42f, .7f) + (y > 42 ? 6 : 4)) return new(Palette.Blood, .40f + .16f * Sin(fold * .9f), Height: 1, Glow: .2f);
            if (y < 9) return new(Palette.Blood, (x + 4 * (y / 4)) % 14 < 7 ? .52f : .38f, Height: 1, Glow: .2f);
            float sx = x - 214, sy = y - 21, sun = sx * sx + sy * sy;
            int plot = x / 27, ux = x % 27;
            float high = 20 + 9 * Surface.Hash(plot, 5), gable = high + 8 - Abs(ux - 13) * .7f;
            float street = H - 16;
            if (y > street)
                return y < street + 2 ? new(Palette.Stone, .82f, Height: 0, Glow: .5f) : (x * 2 + y * 3) % 17 == 0 ? new(Palette.Sand, .66f, Height: 0, Glow: .5f)
                    : new(Palette.Sand, y > H - 9 ? .78f : .86f, Height: 0, Glow: .5f);
            float up = street - y;
            if (ux > 0 && up < gable)
            {
                var paint = ((Ramp[])[Palette.Bone, Palette.Frost, Palette.Blood, Palette.Straw, Palette.Jade])[(int)(Surface.Hash(plot, 7) * 5)];
                if (up > high - 1) return new(Palette.Leather, ux < 13 ? .56f : .42f, Height: 0, Glow: .45f);
                int wx = (ux - 3) % 8, wy = (int)up % 11;
                if (ux is > 11 and < 16 && up < 9) return new(Palette.Wood, .36f, Height: 0, Glow: .4f);
                if (wx is > 0 and < 5 && wy is > 3 and < 9 && up < high - 2) return wx is 2 or 3 ? new(Palette.Frost, .90f, Height: 0, .62f) : new(Palette.Moss, .50f, 0, .45f);
                return new(paint, ux < 3 ? .66f : .80f, Height: 0, Glow: .5f);
            }
            if (sun < 60) return new(Palette.Gold, .98f, Height: 0, Glow: .62f);
            if (sun < 110) return new(Palette.Gold, .90f, Height: 0, Glow: .62f);
            if (Surface.Noise(x, y * 3, 26, 4) > .66f && y < 30) return new(Palette.Snow, .96f, Height: 0, Glow: .62f);
            return new(Palette.Frost, y switch { < 22 => .58f, < 34 => .70f, _ => .82f }, Height: 0, Glow: .56f);
        }).Centred();
    }

    /// <summary>Draws sand that falls through a crack.</summary>
    static Sprite SandFall()
    {
        const int W = 58, H = 92, Foot = 66;
        return Surface.Paint(W, H, Surface.Upright, (x, y) =>
        {
            float u = x - W / 2 + .5f, wide = 3.4f + y * .035f + .8f * Sin(y * .4f);
            float heap = 26 * (1 - Abs(u) / (W / 2f)), low = Foot + 18 * Sqrt(Max(0, 1 - u * u / (W * W / 4f)));
            if (y > Foot + 8 - heap && y < low) return new(Palette.Sand, y < Foot + 9.4f - heap ? .74f : u < 4 * Sin(y * .3f) ? .56f : .42f, Height: 0, Glow: .06f);
            if (y < Foot && Abs(u) < wide) return new(Palette.Sand, Surface.Hash(x, y / 6, 3) > .6f ? .76f : Abs(u) > wide - 1 ? .46f : .62f, Height: 0, Glow: .10f);
            bool crack = y < 15 && Abs(u + 2 * Sin(y * .9f)) < 8 - y * .3f || y is > 4 and < 8 && Abs(u) < 15 - (y - 6) * (y - 6);
            return crack ? new(Palette.Midnight, .04f, Height: -1) : default;
        }).PivotAt(W / 2, 36);
    }
}
