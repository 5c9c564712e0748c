namespace Art.World;

/// <summary>Scenery and machines of the playhouse's stage.</summary>
public static partial class YellowPlayhouse
{
    static (string, Sprite)[] Sets() =>
    [
        ("painted_tree", Tree(1)), ("painted_tree2", Tree(2)), ("painted_tower", Tower()), ("house_back", HouseBack()), ("prompt_box", PromptBox()), ("throne", Throne()),
        ("stage_runner", Runner()), ("thrown_roses", ThrownRoses()), ("star_trap", StarTrap().Centred()), ("chalk_cross", ChalkCross().Centred()), ("wing_drape", WingDrape()),
        ("fly_weights", FlyWeights()), ("pin_rail", PinRail()),
    ];

    /// <summary>Draws a painted picture as if it was sawn out of board, with a pale edge and a prop behind it.</summary>
    /// <param name="paint">returns the point that is so many pixels to the right of the middle and above the floor</param>
    static Sprite CutOut(int w, int h, Func<float, float, Texel> paint, float foot)
    {
        var s = new Sprite(w + 12, h + 10, w / 2 + 2, h + 2);
        s.Draw(Prop(m =>
        {
            m.Part().Limb(new(foot * .5f, .05f, 1.0f), new(foot + .25f, .3f, .04f), .035f, .035f, Deal).Part().Box(new(0, 0, .04f), new(foot * 2, .14f, .08f), Deal, round: .01f);
            m.Part(.05f).Blob(new(foot + .12f, -.02f, .1f), new(.17f, .13f, .11f), Sack);
        }), w / 2 + 2, h + 2);
        var face = Surface.Paint(w, h, Surface.Upright, (x, y) => paint(x - w / 2f + .5f, h - 1 - y));
        for (int shift = 2; shift >= 0; shift--)
            for (int y = 0; y < h; y++)
                for (int x = 0; x < w; x++)
                    if (face.Solid(x, y)) s.Set(x + 2 + shift, y, shift > 0 ? Palette.Wood.Soft(shift == 2 ? .30f : .98f) : face.Colour[y * w + x], face.Light[y * w + x]);
        return s;
    }

    static Sprite Tree(int seed) => CutOut(84, 112, (u, v) =>
    {
        float best = 0, tone = 0;
        for (int i = 0; i < 11; i++) // clouds of leaves; each hides part of the one behind it
        {
            float turn = i * 2.4f + seed,
                far = i switch { < 7 => 22, < 10 => 11, _ => 0 },
                cx = far * 1.15f * Cos(turn),
                cy = 76 + far * .82f * Sin(turn) - (i > 6 ? 3 : 0),
                r = (i < 7 ? 12.5f : 13.5f) + 3 * Surface.Hash(i, seed, 23);
            float dx = u - cx,
                dy = v - cy,
                edge = r + 1.5f * Abs(Sin(Atan2(dy, dx) * 4 + i)),
                d = Sqrt(dx * dx + dy * dy) / edge,
                lit = Sqrt((dx + r * .34f) * (dx + r * .34f) + (dy - r * .42f) * (dy - r * .42f)) / r;
            if (d < 1)
            {
                best = 1 + i;
                tone = lit switch { < .30f => .80f, < .58f => .64f, < 1.0f => .46f, _ => .34f };
                if (d > .91f) tone = .22f; // the edge
            }
        }
        if (best > 0) return new(tone > .6f ? Palette.Moss : Palette.Teal, tone switch { > .7f => .66f, > .6f => .52f, _ => tone }, Height: .5f, Glow: .14f);
        float trunk = 5 + (v < 12 ? (12 - v) * .45f : 0), bough = v > 38 ? Min(Abs(u - (v - 38) * .8f), Abs(u + (v - 38) * .7f)) : 99;
        if (v < 70 && (Abs(u) < trunk || bough < 3)) return new(Palette.Leather, Abs(u) > trunk - 1.4f && bough > 2 ? .26f : u < -1 ? .70f : .52f, Height: .4f, Glow: .12f);
        return default;
    }, .62f);

    static Sprite Tower() => CutOut(62, 128, (u, v) =>
    {
        float half = v switch { > 104 => Max(0, (127 - v) * .86f), > 96 => 24, _ => 19 + (v < 8 ? 3 : 0) };
        if (Abs(u) > half || v is > 96 and < 100 && (int)(u + 40) % 8 < 3) return default;
        if (half - Abs(u) < 1.4f) return new(Palette.Violet, .20f);
        if (v > 104) return new(Palette.Gold, ((int)(v / 4) + (int)((u + 60) / 5)) % 2 == 0 ? .40f : .52f, Height: .4f);
        foreach (var (wx, wy) in ((float, float)[])[(-8, 78), (8, 62), (-7, 44)])
            if (Abs(u - wx) < 4 && v > wy - 7 && v < wy + 5 - (u - wx) * (u - wx) * .25f)
                return Abs(u - wx) < .8f || Abs(v - wy + 1) < .8f ? new(Palette.Violet, .20f) : new(Palette.Gold, .84f, Height: 0, Glow: .5f);
        if (Abs(u) < 8 && v < 20 - u * u * .1f) return new(Palette.Night, Abs(u) < .8f || v > 18 - u * u * .1f ? .30f : .10f);
        int row = (int)v / 8;
        return (int)v % 8 == 0 || (int)(u + 64 + row % 2 * 7) % 14 == 0 ? new(Palette.Violet, .34f)
            : new(Palette.Violet, (u switch { < -6 => .60f, < 8 => .50f, _ => .42f }) + .05f * Surface.Hash((int)(u + 64 + row % 2 * 7) / 14, row, 3), Height: .5f);
    }, .6f);

    /// <summary>Draws the back of a street's scenery.</summary>
    static Sprite HouseBack() => Prop(m =>
    {
        Material cloth = new(Palette.Bone, Lift: -.04f, Grain: p => Surface.Noise(p.X * 20 + 200, p.Z * 20 + 80, 9, 3) > .66f ? -.07f : 0);
        m.Part().Box(new(0, .04f, 1.35f), new(2.3f, .04f, 2.6f), cloth, round: 0).Part().Limb(new(-1.16f, .04f, 2.62f), new(0, .04f, 3.3f), .05f, .05f, Deal)
            .Limb(new(1.16f, .04f, 2.62f), new(0, .04f, 3.3f), .05f, .05f, Deal);
        for (int i = 0; i < 6; i++) m.Part().Box(new(0, .05f, 2.68f + i * .1f), new(2.1f - i * .34f, .03f, .12f), cloth, round: 0);
        foreach (float x in (float[])[-1.12f, 0, 1.12f]) m.Part().Box(new(x, -.02f, 1.35f), new(.13f, .08f, 2.66f), Deal, round: .01f);
        foreach (float z in (float[])[.1f, 1.3f, 2.62f]) m.Part().Box(new(0, -.05f, z), new(2.36f, .07f, .13f), Deal, round: .01f);
        m.Part().Limb(new(.1f, -.08f, .2f), new(1.04f, -.08f, 1.22f), .05f, .05f, Deal).Part().Limb(new(-.56f, -.1f, 2f), new(-.56f, -.62f, .04f), .045f, .045f, Deal)
            .Part(.05f).Blob(new(-.56f, -.62f, .1f), new(.26f, .17f, .13f), Sack);
        for (int i = 0; i < 5; i++) m.Mark(new(-.84f + i * .14f, -.02f, 1.98f), Palette.Night[1], 3, i % 2 == 0 ? 5 : 4); // a number in stencil
        m.Part().Tube([new(.56f, -.04f, 2.56f), new(.5f, -.06f, 2.2f), new(.62f, -.06f, 1.9f), new(.54f, -.06f, 1.62f)], .025f, .025f, Rope);
    }, size: 224);

    /// <summary>Draws a throne: three steps, a canopy of plaster rays, and a cushion.</summary>
    static Sprite Throne() => Prop(m =>
    {
        Material carpet = new(Palette.Blood, Lift: -.14f);
        for (int i = 0; i < 3; i++)
            m.Part().Box(new(0, -.1f * (2 - i), .09f + i * .16f), new(2.5f - i * .42f, 1.3f - i * .26f, .17f),
                    new Material(Palette.Wood, Lift: -.14f, Grain: Workshop.Planks), round: .02f)
                .Part().Box(new(0, -.1f * (2 - i) - .02f, .10f + i * .16f), new(.96f, 1.3f - i * .26f, .18f), carpet, round: .02f);
        for (int i = 0; i < 13; i++)
        {
            float a = PI * (.16f + .68f * i / 12), far = i % 2 == 0 ? 1.0f : .76f;
            m.Part().Limb(new(0, .3f, 1.72f), new(far * Cos(a), .3f, 1.72f + far * Sin(a)), .09f, .015f, Gilt);
        }
        m.Part(.03f).Box(new(0, .24f, 1.28f), new(.88f, .16f, 1.44f), Gilt, round: .07f).Part().Box(new(0, .15f, 1.34f), new(.62f, .06f, 1.10f), Plush, round: .05f);
        m.Part().Box(new(0, -.04f, .80f), new(.80f, .60f, .18f), Gilt, round: .04f).Part(.03f).Blob(new(0, -.06f, .92f), new(.36f, .26f, .09f),
            new Material(Palette.Gold, Gloss: .1f, Lift: -.30f));
        foreach (int side in (int[])[-1, 1])
            m.Part(.02f).Limb(new(side * .44f, .1f, 1.16f), new(side * .46f, -.28f, 1.12f), .06f, .07f, Gilt)
                .Limb(new(side * .46f, -.28f, 1.12f), new(side * .44f, -.28f, .56f), .06f, .05f, Gilt).Part().Ball(new(side * .44f, .2f, 2.06f), .10f, Gilt);
    }, size: 192);

    /// <summary>Draws the red cloth before the throne, with a worn place.</summary>
    static Sprite Runner()
    {
        const int W = 76, H = 352;
        return Surface.Paint(W, H, Surface.Flat, (x, y) =>
        {
            float edge = Min(x, W - 1 - x) - 1.6f * Surface.Noise(x < W / 2 ? 40 : 90, y, 9, 5);
            if (edge < 0) return default;
            if (y > H - 5) return x % 3 == 0 ? default : new(Palette.Gold, .46f);
            if (edge is > 3 and < 6) return new(Palette.Gold, y % 12 < 9 ? .46f : .26f, Height: .5f);
            float worn = Surface.Noise(x, y, 23, 8);
            int far = (x - W / 2) * (x - W / 2) + (y % 44 - 22) * (y % 44 - 22); // from the middle of a flower, squared
            bool isFlower = far is > 34 and < 62 or < 7;
            return new(Palette.Blood, (isFlower ? .38f : .29f) - (worn > .70f ? .03f : 0), isFlower ? .4f : 0);
        }).Centred();
    }

    static Sprite ThrownRoses() => Surface.Paint(46, 28, Surface.Flat, (x, y) =>
    {
        for (int i = 0; i < 6; i++)
        {
            float cx = 7 + 32 * Surface.Hash(i, 1, 61),
                cy = 6 + 16 * Surface.Hash(i, 2, 61),
                d = Sqrt((x - cx) * (x - cx) + (y - cy) * (y - cy) * 1.4f),
                stem = (x - cx) * .5f + cy + 2;
            if (d < 3.4f) return new(i == 4 ? Palette.Gold : Palette.Blood, (int)(d + Atan2(y - cy, x - cx)) % 2 == 0 ? .74f : .50f, Height: 2);
            if (x > cx && x < cx + 11 && Abs(y - stem) < .8f) return new(Palette.Moss, .42f, Height: 1);
        }
        return default;
    });

    static Sprite PromptBox() => Prop(m => Backstage.PromptHood(m, Gilt));

    /// <summary>Draws a trap door that opens upwards, in wedges.</summary>
    static Sprite StarTrap() => Surface.Paint(50, 36, Surface.Flat, (x, y) =>
    {
        float u = (x - 24.5f) / 24.5f,
            v = (y - 17.5f) / 17.5f,
            d = Sqrt(u * u + v * v),
            turn = (Atan2(v, u) / (2 * PI) + 1) % 1,
            ray = Abs(turn * 8 % 1 - .5f) * 2;
        if (d > 1) return default;
        if (d > .88f) return new(Palette.Gold, d > .95f ? .34f : .66f, Height: 1, Glow: .1f);
        if (d > .82f) return new(Palette.Night, .05f);
        bool isJoint = ray < .07f || Abs(d - .36f - .42f * ray) < .03f, isStar = d < .36f + .42f * ray;
        if (isJoint) return new(Palette.Night, .06f);
        return isStar ? new(Palette.Gold, .40f + .12f * (turn * 8 % 1 > .5f ? 1 : 0), Height: .6f, Glow: .08f) : new(Palette.Wood, .28f, Height: .4f);
    });

    static Sprite ChalkCross() => Surface.Paint(34, 24, Surface.Flat, (x, y) =>
    {
        float u = (x - 16.5f) / 16.5f, v = (y - 11.5f) / 11.5f, line = Min(Abs(u - v), Abs(u + v));
        return line < .17f && Surface.Hash(x, y, 7) > .22f ? new(Palette.Bone, .66f + .1f * Surface.Hash(x / 2, y / 2, 4)) : default;
    });

    /// <summary>Draws a curtain at the side of the stage.</summary>
    static Sprite WingDrape()
    {
        const int W = 58, H = 150;
        var s = Surface.Paint(W, H, Surface.Upright, (x, y) =>
        {
            float sway = 2.4f * Sin(y * .021f),
                u = x - 3 - sway,
                fold = Sin(u * PI / 6.5f + .6f * Sin(y * .03f)),
                hem = H - 5 + .8f * fold;
            if (u < 0 || u > W - 8 || y > hem) return default;
            if (y > hem - 4) return new(Palette.Gold, x % 2 == 0 ? .52f : .34f, Height: 1);
            if (y > hem - 8) return new(Palette.Gold, .40f + .10f * fold, 2 * fold);
            return new(Palette.Blood, .28f + .13f * fold - (u > W - 12 ? .08f : 0), 3 * fold);
        });
        s.PivotAt(W / 2, H - 4);
        return Workshop.FadeUp(s, rows: 60);
    }

    /// <summary>Draws sandbags on ropes, each with a label.</summary>
    static Sprite FlyWeights() => Workshop.FadeUp(Prop(m =>
    {
        foreach (var (x, y, z, s) in ((float, float, float, float)[])[(-.34f, 0, 1.5f, 1), (.1f, .1f, 1.1f, 1.15f), (.46f, -.05f, 1.75f, .9f)])
        {
            m.Part().Limb(new(x, y, z + .5f * s), new(x, y, 3.9f), .022f, .022f, Rope).Part(.07f).Blob(new(x, y, z), new(.2f * s, .17f * s, .26f * s), Sack)
                .Blob(new(x, y, z + .26f * s), new(.12f * s, .1f * s, .16f * s), Sack).Part().Cone(new(x, y, z + .38f * s), new(x, y, z + .44f * s), .07f * s, .07f * s, Rope);
            m.Mark(new(x, y - .25f, z + .02f), Palette.Bone[4], 5, 3).Mark(new(x, y - .27f, z + .02f), Palette.Ink, 3, 1);
        }
    }, size: 256), rows: 44);

    /// <summary>Draws the rail to which the ropes are made fast.</summary>
    static Sprite PinRail() => Workshop.FadeUp(Prop(m =>
    {
        foreach (float x in (float[])[-1.3f, 1.3f]) m.Part().Limb(new(x, 0, 0), new(x, 0, 1), .07f, .06f, Deal);
        m.Part().Box(new(0, 0, .92f), new(2.9f, .16f, .14f), Deal, round: .02f).Part().Box(new(0, 0, .42f), new(2.8f, .12f, .1f), Deal, round: .02f);
        for (int i = 0; i < 8; i++)
        {
            float x = -1.16f + i * .33f;
            m.Part().Limb(new(x, -.02f, .78f), new(x, -.02f, 1.16f), .03f, .035f, Gilt).Part(.02f).Limb(new(x - .06f, -.1f, .95f), new(x + .06f, -.1f, .84f), .045f, .045f, Rope)
                .Limb(new(x + .06f, -.1f, .95f), new(x - .06f, -.1f, .84f), .045f, .045f, Rope)
                .Part().Limb(new(x, 0, 1), new(x + .04f * (i % 3 - 1), .04f, 3.6f), .02f, .02f, Rope);
            if (i % 2 == 0) m.Part(.02f)
                .Tube([new(x - .08f, -.12f, .8f), new(x - .1f, -.14f, .44f), new(x + .02f, -.14f, .34f), new(x + .1f, -.14f, .46f), new(x + .06f, -.12f, .8f)], .025f, .025f, Rope);
        }
    }, size: 256), rows: 50);
}
