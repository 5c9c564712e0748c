namespace Art.World;

/// <summary>The shore: a houseboat, its lanterns, and four idols.</summary>
public static partial class Jungle
{
    static (string, Sprite)[] Shore() =>
    [
        ("floor_boards", Boards()), ("quay", Quay()), ("quay_side", QuayBeam(false)), ("quay_far", QuayBeam(true)), ("houseboat", Houseboat()), ("firefly_jar", FireflyJar()),
        ("mooring_post", MooringPost()), ("net_bed", NetBed(isFront: false)), ("net_front", NetBed(isFront: true)), ("cypress", Cypress()), ("cypress_leg", CypressLeg()),
        ("idol_tallest", IdolTallest(1)), ("idol_winged", IdolWinged(1)), ("idol_arms", IdolArms(1)), ("idol_winged_once", IdolWinged(.58f)), ("idol_arms_once", IdolArms(.85f)),
        ("idol_smallest", IdolSmallest(1)), ("idol_tallest_once", IdolTallest(.30f)), ("idol_smallest_once", IdolSmallest(2.5f)), .. Inhabitants(),
    ];

    /// <summary>Draws the boards of a landing stage, with the water between them.</summary>
    static Sprite Boards() => Surface.Ground(size: 128, (x, y) =>
    {
        int board = x / 16,
            iu = x % 16,
            shift = (int)(128 * Surface.Hash(board, 3)),
            v = (y + shift) % 128,
            piece = v / 64;
        bool isNew = Surface.Hash(board, piece, 5) > .86f;
        if (iu == 0 || iu == 15 && Surface.Hash(board, y / 9, 8) > .5f || v % 64 == 0) return new(Palette.Ooze, .08f);
        if (v % 64 is 3 or 61 && iu is 4 or 11) return new(Palette.Bark, .12f);
        float vein = Surface.Drift(x * 4 % 128, y, 16, 40 + board), wet = Surface.Stain(x, y, seed: 44);
        return new(Palette.Bark, (isNew ? .40f : .33f) + .05f * Surface.Hash(board, piece, 6) - (vein > .60f ? .04f : 0) - (wet switch { > .62f => .05f, > .54f => .025f, _ => 0 }),
            iu is 1 or 14 ? .4f : .8f);
    });

    /// <summary>Draws the near edge of a landing stage, on its posts. Its place is the upper left corner.</summary>
    static Sprite Quay() => Surface.Paint(128, 30, Surface.Flat, (x, y) =>
    {
        x = (x + 128) % 128;
        int board = x / 16, end = 5 + (int)(3 * Surface.Hash(board, 2));
        if (y < end) return x % 16 == 0 ? new(Palette.Ooze, .08f) : new(Palette.Bark, y < end - 3 ? .40f : .24f, Height: 1);
        int u = x % 64 - 26;
        if (u is >= 0 and < 9 && y < 22) return new(y > 15 ? Palette.Leaf : Palette.Bark, (u < 3 ? .36f : .22f) - .008f * y, Height: 2);
        if (y is 22 or 23 && u is >= -4 and < 13) return new(Palette.Ooze, .56f, Height: 0, Glow: .1f);
        return y < 13 ? new(Palette.Ooze, .06f) : default;
    });

    /// <summary>Draws the beam under the ends of a landing stage's boards: at its side, or at its far edge.</summary>
    static Sprite QuayBeam(bool isFar) => Surface.Paint(isFar ? 128 : 9, isFar ? 9 : 96, Surface.Flat, (x, y) =>
    {
        int along = isFar ? x : y, across = isFar ? y : x, post = (along + 96) % 48 - 20;
        if (post is >= 0 and < 8) return new(Palette.Bark, post is 0 or 7 || across is 0 or 8 ? .10f : post < 3 ? .62f : .48f, Height: 2);
        if (across is < 2 or > 7) return default;
        return new(Palette.Bark, across switch { 2 or 7 => .08f, 3 => .52f, _ => (along + 128) % 16 == 8 && across == 5 ? .14f : .38f }, Height: 1);
    });

    /// <summary>Draws a houseboat with curtains, a porch, a chair, and a light.</summary>
    static Sprite Houseboat()
    {
        Material paint = new(Palette.Bone, Lift: .02f, Grain: p => (p.Z + 9) % .19f < .035f ? -.15f : Surface.Noise(p.X * 22 + 300, p.Z * 30 + 300, 6, 4) > .70f ? -.13f : 0),
            hull = new(Palette.Bark, Lift: -.06f, Grain: p => (p.Z + 9) % .15f < .03f ? -.12f : 0),
            deck = new(Palette.Bark, Lift: -.28f, Grain: p => (p.X + 9) % .3f < .04f ? -.12f : 0),
            tin = new(Palette.Leather, Lift: -.24f, Grain: p => (p.X + 9) % .24f < .05f ? -.14f : Surface.Noise(p.X * 16 + 300, p.Y * 24 + 300, 7, 5) > .62f ? .09f : 0),
            trim = new(Palette.Teal, Lift: .08f),
            glass = new(Palette.Gold, Glow: .9f, Lift: .16f);
        var s = Prop(m =>
        {
            // hull and deck
            m.Part(.04f).Box(new(0, 0, .2f), new(5.7f, 1.5f, .60f), hull, round: .14f).Part().Box(new(0, -.02f, .52f), new(5.9f, 1.64f, .08f), deck, round: .02f);
            // the cabin
            m.Part().Box(new(-.75f, .22f, 1.55f), new(3.6f, .9f, 2.0f), paint, round: .02f).Part().Box(new(-.75f, -.245f, .64f), new(3.64f, .04f, .16f), trim, round: 0);
            // windows with curtains and flowers
            foreach (float x in (float[])[-2.02f, -1.12f, .58f])
            {
                m.Part().Box(new(x, -.25f, 1.72f), new(.62f, .03f, .80f), trim, round: .01f).Part().Box(new(x, -.28f, 1.72f), new(.50f, .03f, .68f), glass, round: 0)
                    .Part().Limb(new(x, -.31f, 1.38f), new(x, -.31f, 2.06f), .018f, .018f, trim)
                    .Part().Limb(new(x - .25f, -.31f, 1.74f), new(x + .25f, -.31f, 1.74f), .018f, .018f, trim);
                foreach (int side in (int[])[-1, 1]) m.Part(.01f).Limb(new(x + side * .20f, -.32f, 2.02f), new(x + side * .23f, -.32f, 1.44f), .06f, .035f, Linen);
                m.Part().Box(new(x, -.34f, 1.24f), new(.6f, .14f, .12f), hull, round: .01f);
                for (int i = 0; i < 4; i++) m.Part().Ball(new(x - .21f + .14f * i, -.38f, 1.34f), .07f, i % 2 == 0 ? Moss : new Material(Palette.Pale, Lift: .1f));
            }
            // the door
            m.Part().Box(new(-.27f, -.25f, 1.40f), new(.64f, .04f, 1.68f), trim, round: .01f).Part().Box(new(-.27f, -.28f, 1.86f), new(.34f, .02f, .42f), glass, round: 0)
                .Part().Ball(new(-.05f, -.30f, 1.36f), .035f, Brass);
            // the roof and the chimney
            m.Part().Box(new(-.75f, .36f, 2.66f), new(4.0f, .76f, .10f), tin, round: .02f).Part().Box(new(-.75f, -.22f, 2.56f), new(4.1f, .64f, .08f), tin, round: .02f);
            m.Part().Limb(new(-1.9f, .3f, 2.6f), new(-1.9f, .3f, 3.2f), .09f, .09f, Iron).Part().Cone(new(-1.9f, .3f, 3.2f), new(-1.9f, .3f, 3.34f), .17f, .04f, Iron);
            // the porch, a lamp in it, and a step
            foreach (float x in (float[])[1.5f, 2.7f])
                m.Part().Limb(new(x, -.6f, .55f), new(x, -.6f, 2.46f), .05f, .05f, trim).Part().Limb(new(x, .5f, .55f), new(x, .5f, 2.46f), .05f, .05f, trim);
            m.Part().Box(new(2.08f, -.06f, 2.50f), new(1.74f, 1.34f, .08f), tin, round: .02f).Part().Limb(new(2.7f, -.62f, 1.18f), new(2.7f, .5f, 1.18f), .03f, .03f, trim);
            m.Part().Limb(new(1.5f, -.62f, 2.3f), new(1.5f, -.80f, 2.26f), .018f, .018f, Iron)
                .Part(.02f).Cone(new(1.5f, -.80f, 1.84f), new(1.5f, -.80f, 2.12f), .12f, .10f, new Material(Palette.Flame, Glow: 1, Lift: .1f))
                .Part().Cone(new(1.5f, -.80f, 2.12f), new(1.5f, -.80f, 2.22f), .15f, .03f, Iron);
            m.Part().Box(new(.9f, -1.14f, .36f), new(.8f, 1.0f, .06f), deck, round: .01f);
        }, size: 320).Overgrow(.02f, seed: 6).Grown(4, 4, 4, 2);
        for (int i = 0; i < 6; i++) s.Liana(s.PivotX - 84 + 26 * i + 9 * Surface.Hash(i, 4), s.PivotY - 66, 12 + 18 * Surface.Hash(i, 3), Palette.Leaf, .46f, i);
        return s;
    }

    static Sprite FireflyJar() => Prop(m =>
    {
        m.Part().Limb(new(0, 0, 0), new(0, 0, 1.5f), .06f, .05f, Bark).Part().Limb(new(0, 0, 1.46f), new(.26f, -.04f, 1.52f), .03f, .025f, Bark)
            .Part().Limb(new(.25f, -.05f, 1.5f), new(.25f, -.05f, 1.36f), .012f, .012f, Iron);
        m.Part(.02f).Cone(new(.25f, -.05f, 1.02f), new(.25f, -.05f, 1.26f), .13f, .12f, new Material(Palette.Moss, Gloss: .5f, Glow: .75f, Lift: .02f))
            .Part().Cone(new(.25f, -.05f, 1.28f), new(.25f, -.05f, 1.34f), .10f, .10f, Brass);
        foreach (var (x, z) in ((float, float)[])[(.19f, 1.1f), (.29f, 1.18f), (.27f, 1.06f), (.22f, 1.2f)]) m.Mark(new(x, -.2f, z), Palette.Flame[5], 1, 1, glow: 1);
    }, size: 96);

    static Sprite MooringPost() => Prop(m =>
    {
        m.Part(.02f).Cone(new(0, 0, -.1f), new(0, 0, .74f), .21f, .19f, Bark).Part().Cone(new(0, 0, .74f), new(0, 0, .82f), .24f, .22f, Rust);
        for (int i = 0; i < 3; i++)
            m.Part().Cone(new(0, 0, .30f + .1f * i), new(.01f, 0, .38f + .1f * i), .25f, .25f,
                new Material(Palette.Khaki, Lift: -.06f - .03f * i, Grain: p => .10f * Sin(p.X * 60 + p.Z * 40)), round: .03f);
        m.Part().Tube([new(.2f, -.14f, .34f), new(.42f, -.24f, .08f), new(.7f, -.2f, .04f)], .04f, .04f, new Material(Palette.Khaki, Lift: -.1f));
    }, size: 80).Overgrow(.02f, seed: 3);

    /// <summary>Draws a bed under a net.</summary>
    /// <param name="isFront">whether only the net is drawn, which hangs before the hero when he lies there</param>
    static Sprite NetBed(bool isFront)
    {
        var s = Prop(m =>
        {
            foreach (float x in (float[])[-.95f, .95f])
                foreach (float y in (float[])[-.4f, .4f])
                    m.Part().Limb(new(x, y, 0), new(x, y, x < 0 ? .86f : .62f), .035f, .035f, Brass).Part().Ball(new(x, y, x < 0 ? .9f : .66f), .05f, Brass);
            m.Part().Box(new(0, 0, .34f), new(1.84f, .84f, .2f), Linen, round: .04f).Part(.03f).Box(new(.24f, -.01f, .44f), new(1.36f, .9f, .12f),
                new Material(Palette.Teal, Lift: .06f, Grain: p => (p.X + 9) % .3f < .05f ? .12f : 0), .05f).Part().Box(new(-.36f, -.01f, .49f), new(.2f, .9f, .07f), Linen, .03f)
                .Part().Blob(new(-.68f, 0, .5f), new(.18f, .32f, .11f), Linen);
        }).Grown(6, 40, 6, 4);
        if (!isFront) return s.Trim();
        s = new(s.W, s.H, s.PivotX, s.PivotY);
        for (int y = 0; y < s.H; y++)
            for (int x = 0; x < s.W; x++)
            {
                float up = (s.PivotY + 10 - y) / 74f,
                    half = up > 1 ? 0 : 3 + 34 * Pow(1 - up, .55f),
                    u = (x - s.PivotX) / half;
                if (up < 0 || up > 1 || Abs(u) > 1) continue;
                bool isFold = Abs(Abs(u) - .97f) < .05f || Sin(u * 13) > .82f, isMesh = (x + y) % 3 == 0;
                float much = isFold ? .50f : isMesh ? .26f : .14f;
                s.Set(x, y, Palette.Pale[4].WithAlpha(255 * much), Sprite.PackLight(Surface.Upright, glow: 0));
            }
        return s;
    }

    /// <summary>Draws a cypress that stands in the water on its roots.</summary>
    static Sprite Cypress()
    {
        var s = CutAt(Prop(m =>
        {
            Trunk(m, 0);
            foreach (var (x, y, h) in ((float, float, float)[])[(-1.2f, -.3f, .5f), (1.15f, -.4f, .62f), (.7f, -.74f, .36f), (-.74f, -.72f, .3f)])
                m.Part(.03f).Limb(new(x, y, 0), new(x * .98f, y, h), .13f, .06f, Bark);
        }, size: 288), 124);
        return Hoary(s);
    }

    /// <summary>Adds the trunk of a cypress with its foot at a height.</summary>
    static void Trunk(Model m, float up)
    {
        m.Part(.14f).Limb(new(0, 0, up + 1.2f), new(.04f, 0, up + 7), .36f, .32f, Bark).Cone(new(0, 0, up), new(0, 0, up + 1.4f), .86f, .36f, Bark);
        for (int i = 0; i < 7; i++) m.Limb(new(.84f * Cos(i * .9f), .7f * Sin(i * .9f), up), new(.3f * Cos(i * .9f), .3f * Sin(i * .9f), up + 1.3f), .16f, .10f, Bark);
    }

    /// <summary>Hangs moss on a trunk, and darkens its upper end.</summary>
    static Sprite Hoary(Sprite s)
    {
        s = s.Overgrow(.16f, seed: 9).Grown(12, 0, 12, 3);
        for (int i = 0; i < 6; i++) s.Liana(s.PivotX - 26 + 10 * i, 0, 40 + 34 * Surface.Hash(i, 6), Palette.Corpse, .40f, i); // Spanish moss
        return IntoTheDark(s, 56);
    }

    /// <summary>Draws a leg with a hoof that looks like a cypress.</summary>
    static Sprite CypressLeg() => Hoary(CutAt(Prop(m =>
    {
        Trunk(m, 1.15f);
        Material horn = new(Palette.Felt, Gloss: .3f, Lift: -.04f), fur = new(Palette.Bark, Lift: -.22f);
        m.Part(.1f).Limb(new(0, 0, 1.3f), new(0, -.04f, .7f), .42f, .36f, fur);
        foreach (int side in (int[])[-1, 1])
            m.Part(.04f).Cone(new(side * .27f, -.10f, 0), new(side * .16f, -.04f, .74f), .34f, .24f, horn)
                .Part(.02f).Limb(new(side * .36f, .34f, .84f), new(side * .40f, .40f, .62f), .11f, .05f, horn);
    }, size: 320), 160));

    /// <summary>Returns the material of an idol, which is brighter in the water.</summary>
    static Material Hewn(float scale) => scale == 1 ? Stone : new(Palette.Bone, Gloss: .3f, Glow: .25f, Lift: .10f);

    /// <summary>Draws an idol of several faces, one on the other.</summary>
    /// <param name="scale">1 for the idol; other sizes are for its reflection in the water, which shows how it once looked</param>
    static Sprite IdolTallest(float scale) => Prop(m =>
    {
        m.Part().Box(new(0, 0, .12f), new(1.1f, .86f, .24f), Stone, round: .04f);
        for (int i = 0; i < 3; i++)
        {
            float w = .86f - .13f * i, z = .62f + .82f * i;
            m.Part(.04f).Box(new(0, 0, z), new(w, .62f - .06f * i, .74f), Stone, .07f).Part().Box(new(0, -.01f, z + .40f), new(w + .12f, .70f - .06f * i, .09f), Stone, .03f);
            Face(m, -.32f + .03f * i, z + .02f, .98f - .12f * i);
        }
        foreach (int side in (int[])[-1, 0, 1]) m.Part(.02f).Limb(new(side * .12f, 0, 2.7f), new(side * .30f, 0, 3.1f - .1f * Abs(side)), .10f, .05f, Hewn(scale));
    }, size: 192, scale: scale).Overgrow(scale == 1 ? .03f : -1, seed: 3);

    static Sprite IdolWinged(float scale) => Prop(m =>
    {
        m.Part().Box(new(0, 0, .12f), new(1.1f, .86f, .24f), Stone, round: .04f).Part(.1f).Blob(new(0, 0, .72f), new(.40f, .32f, .54f), Hewn(scale))
            .Blob(new(0, -.03f, 1.44f), new(.30f, .28f, .30f), Hewn(scale));
        foreach (int side in (int[])[-1, 1])
            for (int i = 0; i < 5; i++) m.Part(.02f).Limb(new(side * .30f, .12f, 1.12f), new(side * (.70f - .04f * i), .14f, 2.14f - .32f * i), .09f, .06f, Hewn(scale));
        foreach (int side in (int[])[-1, 1])
            m.Part().Blob(new(side * .12f, -.28f, 1.54f), new(.085f, .05f, .085f), Dark)
                .Part().Limb(new(side * .14f, -.3f, .3f), new(side * .2f, -.44f, .26f), .08f, .05f, Hewn(scale));
        m.Part(.02f).Limb(new(0, -.26f, 1.44f), new(0, -.46f, 1.26f), .09f, .03f, Hewn(scale));
    }, size: 160, scale: scale).Overgrow(scale == 1 ? .03f : -1, seed: 5);

    static Sprite IdolArms(float scale) => Prop(m =>
    {
        m.Part().Box(new(0, 0, .12f), new(1.1f, .86f, .24f), Stone, round: .04f).Part(.08f).Blob(new(0, 0, .46f), new(.48f, .36f, .28f), Hewn(scale))
            .Blob(new(0, 0, .92f), new(.30f, .25f, .42f), Hewn(scale)).Blob(new(0, -.02f, 1.52f), new(.25f, .24f, .27f), Hewn(scale));
        foreach (int side in (int[])[-1, 1])
            for (int i = 0; i < 4; i++)
                m.Part(.02f).Tube([new(side * .24f, 0, 1.14f), new(side * (.58f - .05f * i), -.06f, .92f + .22f * i), new(side * (.52f - .08f * i), -.16f, 1.2f + .30f * i)],
                    .085f, .06f, Hewn(scale))
                    .Part().Ball(new(side * (.52f - .08f * i), -.17f, 1.24f + .30f * i), .085f, Hewn(scale));
        Face(m, -.24f, 1.54f, .62f);
    }, size: 160, scale: scale).Overgrow(scale == 1 ? .03f : -1, seed: 7);

    /// <summary>Draws an idol that is no higher than a knee, with a button before it.</summary>
    static Sprite IdolSmallest(float scale) => Prop(m =>
    {
        m.Part().Box(new(0, 0, .08f), new(.72f, .6f / scale, .16f), Stone, round: .03f).Part(.05f).Blob(new(0, 0, .38f), new(.27f, .24f, .25f), Hewn(scale))
            .Blob(new(0, -.03f, .66f), new(.25f, .22f, .19f), Hewn(scale));
        foreach (int side in (int[])[-1, 1])
            m.Part(.02f).Ball(new(side * .15f, -.12f, .86f), .11f, Hewn(scale)).Part().Ball(new(side * .15f, -.20f, .87f), .065f, Dark)
                .Mark(new(side * .15f + .02f, -.30f, .89f), Palette.Gold[4], 1, 1, glow: .6f);
        m.Part().Box(new(0, -.25f, .60f), new(.30f, .04f, .035f), Dark, round: 0).Part().Ball(new(.2f, -.3f, .18f), .05f, Brass);
    }, (int)(80 * scale), scale: scale).Overgrow(scale == 1 ? -.02f : -1, seed: 9);
}
