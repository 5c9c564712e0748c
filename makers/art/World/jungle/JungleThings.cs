namespace Art.World;

/// <summary>Draws things that stand in single rooms: a market, a chapel, a bath.</summary>
public static partial class Jungle
{
    static readonly Material Tin = new(Palette.Steel, Gloss: .4f, Lift: -.04f, Grain: Workshop.Worn),
        Plush = new(Palette.Blood, Lift: .02f, Grain: p => .05f * Sin(p.X * 60) * Sin(p.Z * 50)),
        Rope = new(Palette.Khaki, Lift: -.06f, Grain: p => .10f * Sin(p.X * 60 + p.Z * 40)), Paper = new(Palette.Bone, Lift: .08f),
        White = new(Palette.Bone, Lift: -.02f, Grain: Workshop.Planks), Cut = new(Palette.Khaki, Lift: .02f, Grain: p => Sin(Sqrt(p.X * p.X + p.Y * p.Y) * 60) > .5f ? -.08f : 0);

    static (string, Sprite)[] Belongings() =>
    [
        ("dry_stone", DryStone(12)), ("dry_stone2", DryStone(5)), ("dry_stone3", DryStone(27)), ("notice_post", NoticePost()), ("zoog_stall", Stall(0)),
        ("zoog_stall_shoes", Stall(1)), ("zoog_stall_tins", Stall(2)), ("zoog_market", Scales(.14f)), ("zoog_market_level", Scales(0)),
        ("seedlings", Seedlings()), ("watering_can", WateringCan()), ("sleeping_parent", SleepingParent()), ("log_run", LogRun()),
        .. Enumerable.Range(0, 4).Select(i => ($"log_{i}", RollingLog(i / 4f))),
        ("cocoa_tree", CocoaTree(false)), ("cocoa_tree_picked", CocoaTree(true)), ("cocoa_kettle", CocoaKettle()), ("hammock", Hammock(false)), ("monkey_hammock", Hammock(true)),
        ("leech_pool", LeechPool()), ("leech", Leech()), ("bather", Bather(0)), ("bather2", Bather(1)),
        ("stump_pew", StumpPew()), ("forgiven_axe", ForgivenAxe()), ("altar_grace", AltarGrace(false)), ("altar_grace_spent", AltarGrace(true)), ("rain_bucket", RainBucket()),
        ("roof_fund", RoofFund()), ("fever_chart", FeverChart()),
        .. Ship(), ("shirt_moth", ShirtMoth()), ("sapling_pram", SaplingPram()), ("fever_guest", FeverGuest()),
    ];

    /// <summary>Draws a worn stepping stone.</summary>
    static Sprite DryStone(int seed)
    {
        const int W = 112, H = 84;
        float Rise(int x, int y) => 1 - FromMiddle(x, y, W, H) + .20f * (Surface.Noise(x, y, 19, seed) - .5f);
        return Surface.Paint(W, H, Surface.Flat, (x, y) =>
        {
            float d = Rise(x, y);
            if (d < 0) return Rise(x, y - 5) > 0 ? new(Palette.Corpse, .14f) : Rise(x, y - 7) > 0 || Rise(x, y + 2) > 0 ? new(Palette.Ooze, .50f, Height: 0, Glow: .08f) : default;
            var nearest = new Nearest();
            for (int i = 0; i < 15; i++)
            {
                float dx = (x - W * Surface.Hash(i, 1, seed)) / 1.3f,
                    dy = y - H * Surface.Hash(i, 2, seed),
                    far = Sqrt(dx * dx + dy * dy);
                nearest.Add(far, Surface.Hash(i, 3, seed));
            }
            if (nearest.Rim < 1.3f) return new(Palette.Leaf, .14f);
            float moss = Surface.Noise(x, y, 12, 14) + .4f * (1 - Min(1, d * 3));
            return moss > .82f ? new(Palette.Leaf, .30f, Height: .8f) : new(Palette.Corpse, .42f + .10f * nearest.Tint - (d < .1f ? .08f : 0), Min(1.6f, nearest.Rim * .5f));
        }).Centred();
    }

    static Sprite NoticePost() => Prop(m =>
    {
        m.Part().Limb(new(0, .02f, 0), new(.03f, .02f, 1.3f), .06f, .05f, Bark).Part().Box(new(.02f, -.06f, 1.02f), new(.72f, .06f, .46f), White, round: .01f)
            .Part().Box(new(.02f, -.1f, 1.02f), new(.54f, .02f, .33f), Paper, round: 0);
        for (int i = 0; i < 3; i++) m.Mark(new(.02f, -.12f, 1.1f - .09f * i), Palette.Ink, 11 - 3 * (i % 2), 1);
        m.Mark(new(-.22f, -.12f, 1.17f), Palette.Blood[4], 1, 1).Mark(new(.26f, -.12f, 1.17f), Palette.Blood[4], 1, 1);
    }, size: 80).Overgrow(.05f, seed: 2);

    /// <summary>Draws a market stall with hats, shoes or tins.</summary>
    static Sprite Stall(int kind)
    {
        Material cloth = new(kind switch { 0 => Palette.Teal, 1 => Palette.Blood, _ => Palette.Leather }, Lift: -.06f, Grain: p => (p.X + 9) % .44f < .22f ? .14f : -.04f);
        return Prop(m =>
        {
            foreach (float x in (float[])[-.96f, .96f])
                m.Part().Limb(new(x, .3f, 0), new(x, .3f, 1.5f), .045f, .04f, Bark).Part().Box(new(x * .92f, -.1f, .22f), new(.12f, .5f, .44f), Board, round: .01f);
            m.Part(.01f).SkinWorld(new(-1.06f, .34f, 1.54f), new(1.06f, .34f, 1.54f), new(-1.1f, -.16f, 1.28f), cloth, thick: .03f)
                .SkinWorld(new(1.06f, .34f, 1.54f), new(-1.1f, -.16f, 1.28f), new(1.1f, -.16f, 1.28f), cloth, thick: .03f);
            for (int i = 0; i < 6; i++) m.Part().Box(new(-.92f + .37f * i, -.18f, 1.22f), new(.34f, .03f, .14f), cloth, round: .03f);
            m.Part().Box(new(0, -.12f, .5f), new(2.08f, .62f, .07f), Board, round: .01f).Part().Box(new(0, -.42f, .38f), new(1.7f, .02f, .2f), cloth, round: 0);
            if (kind == 0)
                for (int i = 0; i < 5; i++)
                    m.Part().Cone(new(-.74f + .33f * i, -.32f, .58f), new(-.62f + .33f * i, .1f, .66f), .02f, .08f,
                        new Material(i % 2 == 0 ? Palette.Night : Palette.Leather, Lift: .12f))
                        .Part().Limb(new(-.62f + .33f * i, .1f, .66f), new(-.58f + .33f * i, .2f, .68f), .02f, .02f, Brass);
            else if (kind == 1)
                for (int i = 0; i < 6; i++)
                    m.Part(.03f).Blob(new(-.80f + .31f * i, -.24f + .1f * (i % 2), .59f), new(.08f, .16f, .05f),
                        new Material(i % 3 == 0 ? Palette.Night : Palette.Leather, Gloss: .3f, Lift: .05f + .05f * (i % 2)))
                        .Blob(new(-.80f + .31f * i, -.12f + .1f * (i % 2), .65f), new(.07f, .07f, .09f),
                        new Material(i % 3 == 0 ? Palette.Night : Palette.Leather, Gloss: .3f, Lift: .05f + .05f * (i % 2)));
            else
                for (int i = 0; i < 7; i++)
                    m.Part().Cone(new(-.84f + .28f * i, -.2f + .12f * (i % 2), .54f), new(-.84f + .28f * i, -.2f + .12f * (i % 2), .70f + .09f * (i % 3)), .09f, .08f,
                        i % 3 == 1 ? Brass : Tin);
            m.Part().Limb(new(.8f, -.2f, 1.2f), new(.8f, -.2f, 1.08f), .01f, .01f, Iron)
                .Part(.02f).Blob(new(.8f, -.2f, .98f), new(.10f, .09f, .12f), new Material(Palette.Flame, Glow: .8f, Lift: .10f));
        }).Overgrow(.0f, 4 + kind);
    }

    /// <summary>Draws a pair of scales. With a tilt of 0 there is something in both pans.</summary>
    static Sprite Scales(float tilt) => Prop(m =>
    {
        foreach (var (x, y) in ((float, float)[])[(-.44f, -.26f), (.44f, -.26f), (0, .36f)]) m.Part(.03f).Limb(new(x, y, 0), new(0, 0, 1.24f), .06f, .045f, Bark);
        m.Part().Limb(new(0, 0, 1.2f), new(0, 0, 1.9f), .05f, .04f, Brass).Part().Ball(new(0, 0, 1.96f), .09f, Brass)
            .Part().Limb(new(-1.0f, 0, 1.74f - tilt), new(1.0f, 0, 1.74f + tilt), .045f, .045f, Brass).Part().Cone(new(0, -.09f, 1.74f), new(0, -.05f, 1.74f), .13f, .13f, Brass);
        foreach (var (x, top) in ((float, float)[])[(-.98f, 1.73f - tilt), (.98f, 1.73f + tilt)])
        {
            float pan = top - .94f;
            foreach (float side in (float[])[-.34f, 0, .34f]) m.Part().Limb(new(x, 0, top), new(x + side, side == 0 ? -.28f : 0, pan + .06f), .014f, .014f, Rope);
            m.Part().Cone(new(x, 0, pan - .09f), new(x, 0, pan + .03f), .22f, .42f, Brass)
                .Part().Cone(new(x, 0, pan + .02f), new(x, 0, pan + .05f), .36f, .37f, new Material(Palette.Gold, Lift: x > 0 ? .16f : -.18f));
        }
        float left = .90f - tilt; // a weight in one pan, a purse in the other
        m.Part(.02f).Blob(new(-1.06f, -.02f, left), new(.16f, .14f, .13f), new Material(Palette.Leather, Lift: .04f))
            .Part().Ball(new(-.86f, -.08f, left - .02f), .09f, new Material(Palette.Frost, Gloss: .6f, Lift: .1f))
            .Part().Cone(new(-1.0f, .1f, left - .04f), new(-1.0f, .1f, left + .18f), .06f, .05f, Wax);
        if (tilt == 0)
            m.Part(.03f).Blob(new(.98f, -.04f, left + .02f), new(.20f, .17f, .15f), new Material(Palette.Violet, Lift: .08f))
                .Cone(new(.98f, -.04f, left + .14f), new(.98f, -.04f, left + .26f), .05f, .10f, new Material(Palette.Violet, Lift: .14f))
                .Part().Ball(new(.78f, -.16f, left - .06f), .05f, Brass);
    }, size: 160);

    /// <summary>Draws a row of seedlings with faces.</summary>
    static Sprite Seedlings() => Prop(m =>
    {
        m.Part(.05f);
        for (int i = 0; i < 9; i++) m.Blob(new(-1.16f + .29f * i, .03f * (i % 2), .03f), new(.24f, .20f, .12f), new Material(Palette.Bark, Lift: -.14f));
        for (int i = 0; i < 7; i++)
        {
            float x = -1.08f + .36f * i, lean = .05f * Sin(i * 2.1f), high = .36f + .07f * (i * 5 % 3);
            m.Part(.02f).Limb(new(x, 0, .08f), new(x + lean, -.03f, high), .03f, .025f, Moss)
                .Part(.03f).Blob(new(x + lean, -.05f, high + .09f), new(.10f, .09f, .11f), new Material(Palette.Corpse, Lift: .12f));
            foreach (int side in (int[])[-1, 1]) m.Part(.01f).Blob(new(x + lean + side * .10f, 0, high - .10f), new(.09f, .05f, .03f), new Material(Palette.Leaf, Lift: .16f));
            m.Mark(new(x + lean - .04f, -.16f, high + .12f), Palette.Ink).Mark(new(x + lean + .04f, -.16f, high + .12f), Palette.Ink);
        }
    }, size: 112);

    static Sprite WateringCan() => Prop(m =>
    {
        Material red = new(Palette.Teal, Gloss: .4f, Lift: .08f, Grain: Workshop.Worn);
        m.Part().Cone(new(0, 0, 0), new(0, 0, .36f), .21f, .18f, red).Part().Limb(new(.16f, -.03f, .1f), new(.48f, -.06f, .42f), .05f, .03f, red)
            .Part().Cone(new(.48f, -.06f, .41f), new(.55f, -.07f, .47f), .04f, .10f, Brass);
        m.Part().Tube([new(-.18f, 0, .12f), new(-.36f, 0, .26f), new(-.26f, 0, .48f), new(0, 0, .52f), new(.12f, 0, .36f)], .028f, .028f, Brass);
    }, size: 64);

    /// <summary>Draws a tree creature that sleeps, its mouths shut.</summary>
    static Sprite SleepingParent()
    {
        var s = CutAt(Prop(m =>
        {
            Material skin = new(Palette.Bark, Lift: -.10f, Grain: Furrows);
            // the body
            m.Part(.2f).Blob(new(0, 0, 1.5f), new(.72f, .56f, .86f), skin).Limb(new(0, 0, 1.9f), new(.1f, 0, 3.0f), .52f, .36f, skin);
            foreach (var (x, y, out_) in ((float, float, float)[])[(-.46f, -.3f, -.34f), (.48f, -.28f, .36f), (.02f, .4f, .1f)])
                m.Part(.08f).Limb(new(x * .6f, y * .6f, 1.2f), new(x + out_, y - .12f, .78f), .27f, .17f, skin)
                    .Limb(new(x + out_, y - .12f, .78f), new(x + out_ * .7f, y, .14f), .15f, .12f, skin)
                    .Part().Cone(new(x + out_ * .7f, y - .02f, 0), new(x + out_ * .7f, y - .02f, .18f), .19f, .13f, Dark);
            // branches
            for (int i = 0; i < 7; i++)
            {
                float a = PI * (.06f + .147f * i), lean = Cos(a);
                m.Part(.05f).Tube([new(lean * .3f, 0, 2.7f), new(lean * 1.0f, .05f * i, 3.2f + .4f * Sin(a)), new(lean * 1.5f, 0, 3.5f + .9f * Sin(a)),
                    new(lean * 1.3f + .3f, -.1f, 4.2f + Sin(a))], .17f, .05f, skin);
            }
            foreach (var (x, z, w) in ((float, float, float)[])[(-.12f, 1.62f, .30f), (.26f, 2.16f, .2f)]) // closed mouths
                m.Part().Tube([new(x - w, -.58f, z + .04f), new(x, -.66f, z - .05f), new(x + w, -.56f, z + .05f)], .035f, .035f, Dark);
        }, size: 288), 128).Overgrow(.16f, seed: 12).Grown(12, 0, 12, 3);
        for (int i = 0; i < 5; i++) s.Liana(s.PivotX - 30 + 15 * i, 4, 30 + 30 * Surface.Hash(i, 12), Palette.Leaf, .38f, i + 3);
        return IntoTheDark(s, 40);
    }

    /// <summary>Draws logs that are held by one peg.</summary>
    static Sprite LogRun() => Prop(m =>
    {
        foreach (var (y, z) in ((float, float)[])[(-.28f, .24f), (.26f, .24f), (0, .68f)])
            m.Part().Limb(new(-.62f + .1f * y, y, z), new(.62f + .1f * y, y, z), .24f, .24f,
                new Material(Palette.Bark, Lift: .04f * z, Grain: p => Sin(p.Y * 40 + p.Z * 40 + 2 * Sin(p.X * 5)) > .4f ? -.09f : 0))
                .Part().Cone(new(.70f, y, z), new(.86f, y, z), .20f, .19f, Cut);
        foreach (float x in (float[])[-.44f, .44f])
            m.Part().Limb(new(x, -.62f, 0), new(x, -.54f, .62f), .05f, .04f, Board).Part().Ball(new(x, -.56f, .62f), .07f, new Material(Palette.Blood, Lift: .10f));
        m.Part().Limb(new(-.46f, -.6f, .34f), new(.46f, -.6f, .36f), .03f, .03f, Rope);
    }, size: 96).Overgrow(-.08f, seed: 6);

    /// <summary>Draws a log that rolls.</summary>
    /// <param name="turn">how far its knots have turned, as a share of the way from one knot to the next</param>
    static Sprite RollingLog(float turn) => Prop(m =>
    {
        m.Part(.02f).Limb(new(-.78f, 0, .30f), new(.78f, 0, .30f), .30f, .30f, new Material(Palette.Bark, Lift: .02f,
            Grain: p => Sin(8 * (Atan2(p.Z - .3f, p.Y) + turn * PI / 2) + 1.2f * Sin(p.X * 6)) > .5f ? -.12f : 0));
        foreach (int side in (int[])[-1, 1]) m.Part().Cone(new(side * .98f, 0, .30f), new(side * 1.08f, 0, .30f), .27f, .25f, Cut);
        for (int i = 0; i < 4; i++)
        {
            float a = (i - turn) * PI / 2;
            m.Part(.03f).Ball(new(-.5f + .34f * i, .27f * Cos(a), .30f + .27f * Sin(a)), .085f, new Material(Palette.Bark, Lift: .12f));
        }
    }, size: 96);

    /// <summary>Draws a ship's boiler that is used as a kettle.</summary>
    static Sprite CocoaKettle() => Prop(m =>
    {
        Material copper = new(Palette.Ochre, Gloss: .55f, Lift: -.06f, Grain: Workshop.Worn),
            band = new(Palette.Gold, Gloss: .5f, Lift: -.04f),
            cocoa = new(Palette.Leather, Gloss: .5f, Lift: -.10f);
        // stones and a fire
        for (int i = 0; i < 5; i++)
            m.Part(.04f).Blob(new(-.9f + .45f * i, -.20f - .16f * Sin(i * PI / 4), .10f), new(.27f, .20f, .19f), new Material(Palette.Corpse, Lift: -.14f + .04f * (i % 2)));
        for (int i = 0; i < 8; i++)
            m.Part().Limb(new(-.66f + i * .19f, -.24f, .08f), new(-.62f + i * .18f, -.2f, .34f + .22f * Surface.Hash(i, 4)), .10f, .02f, new(Palette.Flame, Glow: 1, Lift: .1f));
        // the boiler, open at the top
        m.Part(.03f).Blob(new(0, 0, .98f), new(1.10f, .86f, .74f), copper).Part().Cone(new(0, 0, 1.34f), new(0, 0, 1.52f), 1.02f, 1.08f, band, flat: .8f)
            .Part().Cone(new(0, 0, 1.50f), new(0, 0, 1.54f), .94f, .94f, cocoa, flat: .8f);
        for (int i = 0; i < 5; i++)
            m.Part().Blob(new(-.5f + .26f * i, -.1f + .2f * (i % 2), 1.55f), new(.13f, .09f, .03f), i % 2 == 0 ? new Material(Palette.Leather, Lift: .06f) : Paper);
        for (int i = 0; i < 9; i++) m.Mark(new(-.84f + .21f * i, -.80f + .04f * Abs(i - 4), 1.42f), Palette.Gold[1], 1, 1);
        // a ladle
        m.Part().Limb(new(.34f, .1f, 1.5f), new(.92f, .2f, 2.42f), .045f, .04f, Bark).Part(.02f).Ball(new(.94f, .2f, 2.46f), .07f, Bark);
        foreach (var (x, z, of) in ((float, float, Ramp)[])[(-1.16f, 1.14f, Palette.Teal), (-.92f, .90f, Palette.Bone), (1.12f, 1.10f, Palette.Blood)]) // three cups, on hooks
            m.Part().Cone(new(x, -.5f, z - .12f), new(x, -.5f, z + .08f), .09f, .12f, new Material(of, Gloss: .3f, Lift: .04f));
    }, size: 160);

    /// <param name="isPicked">whether its fruits are gone</param>
    static Sprite CocoaTree(bool isPicked)
    {
        var s = Prop(m =>
        {
            m.Part(.08f).Limb(new(0, 0, 0), new(.05f, 0, 1.3f), .15f, .11f, Bark).Limb(new(.05f, 0, 1.2f), new(-.34f, 0, 2.1f), .09f, .06f, Bark)
                .Limb(new(.05f, 0, 1.2f), new(.42f, .05f, 2.2f), .09f, .05f, Bark);
            RootsOf(m, .16f, .3f, 5, 3, Bark);
            if (isPicked) return;
            foreach (var (x, z, ripe) in ((float, float, bool)[])[(-.18f, .62f, true), (.22f, .86f, false), (-.16f, 1.14f, false), (.26f, 1.32f, true), (-.30f, 1.62f, true)])
                m.Part(.02f).Blob(new(x, -.14f, z), new(.095f, .095f, .17f), new Material(ripe ? Palette.Gold : Palette.Leather, Gloss: .3f, Lift: .06f,
                    Grain: p => Sin(p.X * 60) > .5f ? -.10f : 0));
        }, size: 128).Overgrow(.06f, seed: 8).Grown(36, 22, 36, 2);
        for (int i = 0; i < 42; i++)
        {
            float u = Surface.Hash(i, 1, 31) * 2 - 1, deep = i / 42f;
            s.Leaf(s.PivotX + 34 * u, 16 + 24 * deep * (1 - .5f * u * u), -PI / 2 + u * .9f + (Surface.Hash(i, 2, 31) - .5f) * .7f, 15, width: 6.5f, Palette.Leaf,
                .26f + .26f * deep + .06f * Surface.Hash(i, 3, 31), 3);
        }
        return s.Trim();
    }

    /// <param name="isTaken">whether a monkey lies in it</param>
    static Sprite Hammock(bool isTaken)
    {
        Material cloth = new(isTaken ? Palette.Teal : Palette.Blood, Lift: .06f, Grain: p => (p.X + 9) % .3f < .12f ? .16f : 0),
            fur = new(Palette.Pale, Lift: .08f),
            straw = new(Palette.Gold, Lift: .06f);
        return Prop(m =>
        {
            foreach (int side in (int[])[-1, 1])
                m.Part(.03f).Limb(new(side * 1.16f, 0, 0), new(side * 1.2f, 0, 1.34f), .085f, .06f, Bark)
                    .Part().Limb(new(side * 1.18f, -.02f, 1.14f), new(side * .86f, -.04f, .84f), .025f, .02f, Rope);
            for (int i = 0; i < 7; i++)
            {
                float u = (i - 3) / 3.5f, z = .40f + .44f * u * u;
                m.Part(.07f).Blob(new(u * .92f, -.04f, z), new(.20f, .30f, .09f), cloth);
            }
            if (!isTaken) { m.Part(.02f).Blob(new(-.56f, -.04f, .70f), new(.17f, .2f, .10f), Linen); return; }
            m.Part(.05f).Blob(new(0, -.1f, .58f), new(.40f, .2f, .17f), fur).Blob(new(.30f, -.1f, .70f), new(.17f, .16f, .16f), fur)
                .Part().Tube([new(-.34f, -.2f, .56f), new(-.5f, -.4f, .36f), new(-.38f, -.42f, .12f)], .04f, .025f, fur);
            m.Part().Cone(new(.36f, -.14f, .80f), new(.39f, -.15f, .84f), .25f, .25f, straw).Part().Cone(new(.38f, -.15f, .83f), new(.42f, -.16f, .99f), .14f, .11f, straw)
                .Part().Cone(new(.385f, -.15f, .85f), new(.395f, -.15f, .89f), .145f, .14f, Red);
        }, size: 112);
    }

    /// <summary>Draws a warm pool, set in stone.</summary>
    static Sprite LeechPool()
    {
        const int W = 120, H = 86;
        var s = Surface.Paint(W, H + 5, Surface.Flat, (x, y) =>
        {
            float far = FromMiddle(x, y, W, H),
                turn = (Atan2(y - H / 2f, x - W / 2f) + PI) / (2 * PI) * 18,
                joint = turn % 1;
            if (far > 1) return FromMiddle(x, y - 4, W, H) < 1 ? new(Palette.Leaf, .06f) : default;
            if (far > .80f)
                return joint < .09f || far < .82f ? new(Palette.Leaf, .12f) : Surface.Noise(x, y, 9, 6) > .66f ? new(Palette.Leaf, .30f, Height: .6f)
                    : new(Palette.Corpse, .46f + .12f * Surface.Hash((int)turn, 3) - (y > H / 2 ? .05f : 0), Height: 1.2f);
            if (far > .74f && y < H / 2) return new(Palette.Corpse, .20f);
            float ring = Abs(far * 7 + .8f * Surface.Noise(x, y, 14, 7)) % 1;
            return ring < .10f && Surface.Noise(x, y * 2, 18, 3) > .45f ? new(Palette.Teal, .62f, Height: 0, Glow: .1f) : new(Palette.Teal, .20f + .16f * far * far, 0, Glow: .05f);
        });
        return s.Centred();
    }

    static Sprite Leech() => Surface.Paint(9, 4, Surface.Flat, (x, y) =>
        Abs(y - 1.5f - Sin(x * .9f)) < (x is 0 or 8 ? .5f : .9f) ? new(Palette.Blood, x == 7 ? .5f : .16f) : default).Centred();

    /// <summary>Draws the skeleton of a bather.</summary>
    static Sprite Bather(int which) => Prop(m =>
    {
        Material bone = new(Palette.Bone, Lift: -.06f);
        float lean = which == 0 ? -.05f : .06f;
        m.Part(.03f).Blob(new(0, 0, .15f), new(.17f, .12f, .22f), bone);
        for (int i = 0; i < 3; i++) m.Mark(new(0, -.13f, .08f + i * .1f), Palette.Ink, 7 - i % 2, 1);
        foreach (int side in (int[])[-1, 1])
            m.Part().Limb(new(0, .02f, .38f), new(side * .27f, .02f, .36f), .045f, .055f, bone).Limb(new(side * .27f, .02f, .36f), new(side * .46f, .08f, .1f), .05f, .04f, bone)
                .Limb(new(side * .46f, .08f, .1f), new(side * .68f, .24f, .18f), .04f, .045f, bone);
        Workshop.SkullAt(m, new(lean, -.02f, .46f), 1.5f, which == 0 ? -1 : 1);
        m.Part(.02f).Box(new(lean, .02f, .83f), new(.34f, .26f, .09f), which == 0 ? new(Palette.Frost, Gloss: .1f, Lift: .1f) : new(Palette.Blood, Gloss: .1f, Lift: .08f), .03f);
    }, size: 64);

    /// <summary>Adds roots to the stump of a felled tree.</summary>
    static void Feet(Model m, float r, float reach, int count)
    {
        for (int i = 0; i < count; i++)
        {
            var way = new Vector3(Cos(2 * PI * i / count + .4f), .9f * Sin(2 * PI * i / count + .4f), 0);
            m.Limb(way * r * .86f + new Vector3(0, 0, .18f), way * (r + reach * (.7f + .5f * Surface.Hash(i, count))), r * .20f, .03f, Bark);
        }
    }

    static Sprite FeverChart() => Surface.Paint(22, 27, Surface.Upright, (x, y) =>
    {
        if (y < 3) return x is > 7 and < 14 ? new(Palette.Gold, .50f, Height: 1) : default;
        if (x is 0 or 21 || y is 3 or 26) return new(Palette.Bark, .36f, Height: 1);
        int[] line = [16, 15, 16, 15, 16, 15, 14, 15, 16, 15, 14, 12, 9, 7, 8, 22, 22, 22, 22, 22];
        if (x is > 0 and < 21 && y == line[x - 1] || x == 16 && y is > 7 and < 23) return new(Palette.Blood, .62f, Height: 1);
        return new(Palette.Bone, y % 4 == 0 ? .54f : .68f, Height: .4f);
    }).Centred();
}
