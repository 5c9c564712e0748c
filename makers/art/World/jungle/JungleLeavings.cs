namespace Art.World;

/// <summary>Things that people have left in the woods.</summary>
public static partial class Jungle
{
    static (string, Sprite)[] Leavings() =>
    [
        ("track", Track(isSunk: false)), ("sunk_track", Track(isSunk: true)), ("lagoon", Pool(250, 138, 3)), ("semaphore", Semaphore()), ("ironed_cap", IronedCap()),
        ("growth_post", GrowthPost()), ("tea_wagon", TeaWagon()), ("suitcase", Suitcase()), ("parrot", Parrot()), ("platform", Platform()), ("cradle", Cradle()),
        ("oldest_egg", OldestEgg()), ("skep", Skep()), ("terrace", Terrace(96)), ("terrace_end", Terrace(64)), ("monkey_throne", MonkeyThrone()),
        ("umbrella_belfry", UmbrellaBelfry()),
    ];

    /// <summary>Draws overgrown rails; the sunk ones end in the ground.</summary>
    static Sprite Track(bool isSunk)
    {
        const int W = 128, H = 46;
        var s = Surface.Paint(W, H, Surface.Flat, (x, y) =>
        {
            float water = isSunk ? Min(1, .35f + x / 90f) : 0, dim = 1 - .74f * water;
            int v = y - 6, tie = (x + 4) / 16;
            if (isSunk && x > 96 + 20 * Surface.Noise(x, y, 9, 3)) return default;
            if (v is 4 or 5 or 6 or 25 or 26 or 27)
                return Surface.Noise(x, v / 9, 11, 7) > .72f ? new(Palette.Leather, (v is 4 or 25 ? .50f : .26f) * dim, Height: 2)
                    : new(Palette.Steel, (v is 4 or 25 ? .66f : .24f) * dim, Height: 2);
            bool isTie = (x + 4) % 16 < 8 && v > (int)(3 * Surface.Hash(tie, 1, 5)) - 2 && v < 32 - (int)(3 * Surface.Hash(tie, 2, 5)) && Surface.Hash(tie, 3, 5) > .12f;
            if (isTie) return new(Surface.Noise(x, y, 5, 8) > .64f ? Palette.Leaf : Palette.Bark, (.36f + .08f * Surface.Hash(x / 8, v / 3, 4)) * dim, Height: 1.2f);
            return v is > 1 and < 31 && Surface.Noise(x, y, 4, 9) > .60f && !isSunk ? new(Palette.Bark, .24f + .12f * Surface.Hash(x / 2, y / 2, 6), .6f) : default; // ballast
        });
        for (int i = 0; i < 9 && !isSunk; i++)
            for (int k = 0; k < 4; k++)
                s.Leaf(6 + 14 * i + 6 * Surface.Hash(i, 7), 18 + 18 * Surface.Hash(i, 8), PI * (.26f + .16f * k), 8 + 3 * Surface.Hash(i, k), width: 2.2f,
                    Palette.Leaf, .34f + .04f * k, 2);
        return s.Centred();
    }

    /// <summary>Draws a platform: flags with a line, and an overgrown edge. Its place is the lower left corner.</summary>
    static Sprite Platform()
    {
        const int W = 300, H = 158, Face = 11, Foot = 5;
        static float End(float y) => W - 8 - 26 * Surface.Noise(3, y, 17, 3) - 10 * Surface.Noise(9, y, 5, 4) - Max(0, 50 - y) * .5f;
        return Surface.Paint(W, H, Surface.Flat, (x, y) =>
        {
            float end = End(y), below = y - (H - Face - Foot);
            if (below >= Face) return x < end - 2 ? new(Palette.Leaf, .03f) : default; // the shadow of the edge
            int row = y / 24, u = x + row % 2 * 19 + (int)(9 * Surface.Hash(row, 4)), flag = u / 38;
            if (below >= 0)
                return x > end ? default : x % 38 is 0 or 1 || below >= Face - 1 ? new(Palette.Leaf, .06f)
                    : new(Surface.Noise(x, y, 8, 4) > .56f ? Palette.Leaf : Palette.Corpse, .34f - .014f * below + .05f * Surface.Hash(x / 38, 2), Height: .8f);
            float moss = .68f * Surface.Noise(x, y, 27, 12) + .32f * Surface.Noise(x, y, 6, 13) + Max(0, .3f - (end - x) / 90f);
            bool isGone = Surface.Hash(flag, row, 8) > .90f || x > end;
            if (isGone) return x > end ? default : u % 38 < 2 || y % 24 < 2 ? new(Palette.Leaf, .07f) : new(Palette.Bark, .22f + .05f * Surface.Noise(x, y, 5, 6));
            if (below >= -3) return new(Palette.Corpse, u % 38 == 0 ? .30f : .58f - .03f * (below + 3), Height: 1);
            if (u % 38 == 0 || y % 24 == 0) return new(Palette.Leaf, .15f, Height: -.4f);
            if (moss > .64f) return new(Palette.Leaf, moss > .70f ? .27f : .25f, Height: .6f);
            if (below is >= -13 and < -9 && Surface.Noise(x, y, 7, 15) < .66f) return new(Palette.Khaki, .62f - .16f * Surface.Noise(x, y, 5, 16), Height: .8f);
            return new(Palette.Corpse, .31f + .05f * Surface.Hash(flag, row, 5) - (Surface.Noise(x, y, 12, 17) > .62f ? .03f : 0),
                u % 38 is 1 or 37 || y % 24 is 1 or 23 ? .4f : .8f);
        }).PivotAt(0, H);
    }

    /// <summary>Draws a signal with a red arm.</summary>
    static Sprite Semaphore() => Prop(m =>
    {
        Material white = new(Palette.Bone, Lift: -.06f, Grain: p => p.Z < -.5f ? -.16f : 0);
        // the mast and its steps
        m.Part().Limb(new(0, 0, -.1f), new(0, 0, 3.3f), .075f, .06f, white).Part().Limb(new(0, 0, 3.34f), new(0, 0, 3.52f), .05f, .02f, Iron);
        for (int i = 0; i < 7; i++) m.Part().Limb(new(.13f, .04f, .3f + .36f * i), new(.30f, .04f, .3f + .36f * i), .018f, .018f, Iron);
        m.Part().Limb(new(.30f, .04f, .1f), new(.30f, .04f, 2.7f), .02f, .02f, Iron);
        m.Part().Box(new(-.52f, -.08f, 3.04f), new(.92f, .05f, .22f), new Material(Palette.Blood, Lift: .10f), round: .01f) // the arm
            .Part().Box(new(-.78f, -.115f, 3.04f), new(.09f, .02f, .22f), new Material(Palette.Bone, Lift: .1f), round: 0);
        // the lamp
        m.Part().Box(new(.05f, -.1f, 2.72f), new(.24f, .2f, .30f), Iron, round: .02f).Part().Ball(new(.05f, -.22f, 2.72f), .105f, new Material(Palette.Blood, Glow: 1, Lift: .06f))
            .Mark(new(.02f, -.34f, 2.75f), Palette.Blood[5], 2, 2, glow: 1);
    }, size: 200).Overgrow(.10f, seed: 4);

    static Sprite IronedCap() => Prop(m =>
    {
        m.Part(.04f).Limb(new(0, 0, 0), new(.04f, 0, 1.5f), .08f, .055f, Bark).Limb(new(.04f, 0, 1.4f), new(.34f, -.04f, 2.05f), .05f, .035f, Bark)
            .Limb(new(.02f, 0, 1.2f), new(-.34f, 0, 1.9f), .045f, .03f, Bark);
        m.Part(.03f).Blob(new(.36f, -.08f, 2.16f), new(.27f, .24f, .13f), new Material(Palette.Night, Lift: .18f))
            .Part().Cone(new(.36f, -.08f, 2.04f), new(.36f, -.08f, 2.11f), .25f, .26f, Red)
            .Part().Blob(new(.34f, -.32f, 2.03f), new(.20f, .13f, .035f), new Material(Palette.Night, Gloss: .6f, Lift: .05f)).Part().Ball(new(.35f, -.33f, 2.14f), .045f, Brass);
    });

    static Sprite GrowthPost() => Prop(m =>
    {
        m.Part().Box(new(0, 0, 1.05f), new(.26f, .2f, 2.1f), new Material(Palette.Bark, Lift: .02f, Grain: Workshop.Planks), round: .02f)
            .Part().Box(new(0, 0, 2.14f), new(.34f, .28f, .08f), Board, round: .02f);
        foreach (float z in (float[])[.62f, .98f, 1.22f, 1.86f]) m.Mark(new(.02f, -.14f, z), Palette.Bone[5], 6, 1).Mark(new(-.05f, -.14f, z + .07f), Palette.Bone[4], 2, 1);
    });

    static Sprite TeaWagon() => Prop(m =>
    {
        // wheels
        foreach (float x in (float[])[-.6f, .6f])
            foreach (float y in (float[])[-.22f, .26f])
                m.Part().Limb(new(x, y, .12f), new(x, y, .92f), .03f, .03f, Brass).Part().Cone(new(x, y - .03f, .1f), new(x, y + .03f, .1f), .1f, .1f, Iron);
        // boards with cloths
        m.Part().Box(new(0, 0, .34f), new(1.3f, .56f, .05f), Board, .01f).Part().Box(new(0, 0, .82f), new(1.36f, .62f, .06f), new Material(Palette.Leather, Lift: .02f), .02f)
            .Part().Box(new(-.1f, -.02f, .86f), new(.86f, .6f, .03f), Linen, round: .01f).Part().Box(new(-.1f, -.33f, .74f), new(.86f, .02f, .2f), Linen, round: 0);
        // an urn
        m.Part(.02f).Cone(new(.42f, .04f, .86f), new(.42f, .04f, 1.24f), .15f, .19f, Brass).Cone(new(.42f, .04f, 1.24f), new(.42f, .04f, 1.36f), .19f, .06f, Brass)
            .Ball(new(.42f, .04f, 1.4f), .04f, Brass).Part().Limb(new(.42f, -.16f, 1.0f), new(.42f, -.26f, .96f), .025f, .02f, Iron).Part().Ball(new(.42f, -.1f, .86f), .06f, Fire);
        // cups
        for (int i = 0; i < 3; i++)
            m.Part().Cone(new(-.42f + .24f * i, -.1f + .12f * (i % 2), .88f), new(-.42f + .24f * i, -.1f + .12f * (i % 2), .98f), .05f, .075f,
                new Material(Palette.Bone, Gloss: .4f, Lift: .1f)).Mark(new(-.42f + .24f * i, -.18f + .12f * (i % 2), .94f), Palette.Blood[3], 2, 1);
        m.Part().Blob(new(-.3f, 0, .46f), new(.2f, .16f, .1f), new Material(Palette.Khaki, Lift: .06f))
            .Part().Box(new(.24f, 0, .44f), new(.34f, .3f, .16f), new Material(Palette.Blood, Lift: -.06f), round: .02f);
    }, size: 96);

    static Sprite Suitcase() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .27f), new(.86f, .26f, .5f), new Material(Palette.Leather, Lift: .02f), round: .05f)
            .Part().Limb(new(-.12f, 0, .58f), new(.12f, 0, .58f), .035f, .035f, new Material(Palette.Wood));
        foreach (float x in (float[])[-.26f, .26f])
            m.Part().Box(new(x, 0, .27f), new(.07f, .29f, .53f), new Material(Palette.Wood, Lift: -.04f), .02f).Part().Box(new(x, -.15f, .36f), new(.07f, .03f, .07f), Brass, 0);
        m.Mark(new(.02f, -.16f, .22f), Palette.Bone[4], 5, 3).Mark(new(.02f, -.17f, .22f), Palette.Blood[3], 3, 1);
    }, size: 64);

    static Sprite Parrot() => Prop(m =>
    {
        Material green = new(Palette.Leaf, Gloss: .2f, Lift: .22f), gold = new(Palette.Gold, Gloss: .2f);
        // a perch with a cup
        m.Part().Limb(new(0, 0, 0), new(0, 0, 1.02f), .05f, .04f, Bark).Part().Limb(new(-.26f, 0, 1.04f), new(.26f, 0, 1.04f), .035f, .035f, Bark)
            .Part().Cone(new(.2f, -.03f, .82f), new(.2f, -.03f, .94f), .08f, .03f, Brass);
        // the bird
        m.Part(.05f).Limb(new(-.02f, -.02f, 1.18f), new(.03f, -.04f, 1.42f), .13f, .10f, green).Part(.03f).Ball(new(.05f, -.07f, 1.52f), .115f, gold)
            .Part().Limb(new(.15f, -.12f, 1.53f), new(.18f, -.14f, 1.44f), .05f, .015f, new Material(Palette.Night, Gloss: .3f, Lift: .05f));
        m.Part(.02f).Limb(new(-.1f, -.08f, 1.38f), new(-.14f, -.04f, 1.0f), .07f, .03f, new Material(Palette.Teal, Gloss: .2f, Lift: .12f))
            .Part(.02f).Limb(new(-.04f, .04f, 1.08f), new(-.12f, .06f, .72f), .05f, .02f, gold).Mark(new(.08f, -.2f, 1.55f), Palette.Ink, 1, 1);
    }, size: 96);

    /// <summary>Draws a cradle that hangs from a bough.</summary>
    static Sprite Cradle()
    {
        var s = Prop(m =>
        {
            foreach (float x in (float[])[-.36f, .36f]) m.Part().Limb(new(x, 0, 1.1f), new(x * .4f, 0, 3.2f), .02f, .02f, new Material(Palette.Khaki, Lift: -.1f));
            m.Part(.03f).Blob(new(0, 0, .96f), new(.48f, .26f, .22f), new Material(Palette.Khaki, Lift: -.06f, Grain: p => .12f * Sin(p.X * 40) * Sin(p.Z * 50)))
                .Part(.02f).Blob(new(-.02f, -.06f, 1.1f), new(.38f, .2f, .1f), Linen).Part().Blob(new(.3f, 0, 1.18f), new(.18f, .24f, .22f),
                new Material(Palette.Khaki, Lift: .02f, Grain: p => .12f * Sin(p.X * 40) * Sin(p.Z * 50)));
            for (int i = 0; i < 3; i++) m.Part(.02f).Limb(new(-.2f + .14f * i, -.12f, 1.14f), new(-.26f + .16f * i, -.2f, 1.3f), .03f, .015f, Moss);
        });
        return Workshop.FadeUp(s, rows: 24);
    }

    /// <summary>Draws a large grey egg.</summary>
    static Sprite OldestEgg()
    {
        Material shell = new(Palette.Felt, Gloss: .55f, Lift: .10f, Grain: p => Abs(Sin(p.X * 9 + 2 * Sin(p.Z * 7)) * Sin(p.Z * 8 + p.X * 4)) > .93f ? .16f : 0),
            straw = new(Palette.Khaki, Lift: -.12f, Grain: p => .14f * Sin(p.X * 47 + p.Y * 31));
        const float r = 1.25f;
        return Prop(m =>
        {
            m.Part(.02f);
            for (int i = 0; i < 14; i++)
                m.Limb(new(.36f * r * Cos(i * .45f), .28f * r * Sin(i * .45f), .04f), new(.42f * r * Cos(i * .45f + .6f), .33f * r * Sin(i * .45f + .6f), .12f), .05f, .03f, straw);
            m.Part(.05f).Blob(new(0, 0, .36f * r), new(.30f * r, .27f * r, .37f * r), shell).Blob(new(0, 0, .52f * r), new(.22f * r, .20f * r, .28f * r), shell);
            // honey
            for (int i = 0; i < 3; i++)
                m.Part(.02f).Blob(new(-.16f + .15f * i, -.30f, .30f + .13f * (i % 2)), new(.06f, .05f, .13f), new Material(Palette.Gold, Gloss: .6f, Glow: .35f, Lift: .06f));
        }, size: 96);
    }

    static Sprite Skep() => Prop(m =>
    {
        Material straw = new(Palette.Khaki, Lift: .02f, Grain: p => .10f * Sin(p.X * 34 + p.Z * 12));
        m.Part().Cone(new(0, 0, 0), new(0, 0, .12f), .46f, .46f, Board);
        for (int i = 0; i < 7; i++)
            m.Part().Cone(new(0, 0, .12f + .11f * i), new(0, 0, .24f + .11f * i), .40f * Sqrt(1 - Sq(i / 7.4f)), .37f * Sqrt(1 - Sq((i + .4f) / 7.4f)), straw, round: .04f);
        m.Part().Ball(new(0, 0, .96f), .06f, straw).Part().Blob(new(0, -.40f, .22f), new(.10f, .06f, .08f), Dark);
    }, size: 80);

    /// <summary>Draws a high step of field stones, overgrown. Its place is the middle of its foot.</summary>
    static Sprite Terrace(int w)
    {
        const int H = 44, Top = 11, Foot = 36;
        var s = Surface.Paint(w, H, Surface.Flat, (x, y) =>
        {
            if (y < Top - 5 + 3 * Surface.Noise(x, 3, 9, 4) || y > Foot + 5) return default;
            if (y < Top) return new(Palette.Leaf, .30f, Height: 1);
            if (y > Foot) return new(Palette.Leaf, .04f);
            var nearest = new Nearest();
            for (int i = 0; i < w / 4; i++)
            {
                float dx = (x - w * Surface.Hash(i, 1, 8)) / 1.4f,
                    dy = y - Top - 2 - 22 * Surface.Hash(i, 2, 8),
                    d = Sqrt(dx * dx + dy * dy);
                nearest.Add(d, Surface.Hash(i, 3, 8));
            }
            float rim = nearest.Rim, tint = nearest.Tint;
            if (rim < 1.1f) return new(Palette.Bark, .10f);
            return tint > .8f ? new(Palette.Bark, .26f, .6f) : new(tint < .25f ? Palette.Leaf : Palette.Stone, (tint < .25f ? .28f : .38f) + .12f * tint - .007f * (y - Top),
                Min(2.4f, rim * .7f));
        });
        for (int i = 0; i < w / 4; i++)
            s.Leaf(i * 4 + 3 * Surface.Hash(i, 1), Top - 5 + 3 * Surface.Hash(i, 5),
                -PI / 2 + (Surface.Hash(i, 2) - .5f) * 1.5f, 6 + 11 * Surface.Hash(i, 3) * Surface.Hash(i, 6), width: 4.2f, Palette.Leaf, .28f + .16f * Surface.Hash(i, 4), 1);
        return s.PivotAt(w / 2, Foot);
    }
}
