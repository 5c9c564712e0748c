namespace Art.World;

/// <summary>An opera house on a ship, and a tree with a book.</summary>
public static partial class Jungle
{
    static (string, Sprite)[] Ship() =>
    [
        ("opera_seats", OperaSeats()), ("velvet_rail", VelvetRail()), ("coat_hanger", CoatHanger(hasShirt: true)), ("coat_hanger_bare", CoatHanger(hasShirt: false)),
        ("ship_rail", ShipRail()), ("paddle_box", PaddleBox()), ("funnel", Funnel()), ("steam_whistle", SteamWhistle()), ("scratches", Scratches()), ("hull", Hull()),
        ("stone_steps", StoneSteps()),
        ("necronomicon", ReadingTree(isShut: false)), ("necronomicon_shut", ReadingTree(isShut: true)), ("tree_lantern", TreeLantern()), ("shears", Shears()),
    ];

    /// <summary>Draws rows of seats from behind, with moss on them.</summary>
    static Sprite OperaSeats() => Prop(m =>
    {
        for (int i = 0; i < 3; i++)
        {
            float x = -.64f + .64f * i;
            m.Part().Box(new(x, .18f, .34f), new(.52f, .42f, .14f), Plush, round: .04f).Part(.03f).Box(new(x, -.08f, .56f), new(.50f, .10f, .56f), Plush, round: .05f)
                .Cone(new(x, -.03f, .80f), new(x, -.13f, .80f), .23f, .23f, Plush);
            m.Part().Tube([new(x - .26f, -.14f, .34f), new(x - .26f, -.14f, .80f), new(x - .15f, -.14f, 1.0f), new(x + .15f, -.14f, 1.0f), new(x + .26f, -.14f, .80f),
                new(x + .26f, -.14f, .34f)], .028f, .028f, Brass).Mark(new(x, -.16f, .66f), Palette.Gold[4], 2, 2);
        }
        for (int i = 0; i < 4; i++) m.Part().Box(new(-.96f + .64f * i, .04f, .30f), new(.07f, .46f, .60f), new Material(Palette.Wood, Lift: -.04f), round: .02f);
    }, size: 96).Overgrow(.12f, seed: 7);

    static Sprite VelvetRail() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .05f), new(2.36f, .26f, .1f), Board, round: .01f);
        for (int i = 0; i < 9; i++)
            m.Part().Cone(new(-1.08f + .27f * i, 0, .08f), new(-1.08f + .27f * i, 0, .30f), .07f, .05f, Brass)
                .Part().Cone(new(-1.08f + .27f * i, 0, .30f), new(-1.08f + .27f * i, 0, .54f), .05f, .07f, Brass);
        m.Part().Box(new(0, 0, .62f), new(2.40f, .30f, .14f), Plush, round: .05f);
        for (int i = 0; i < 12; i++) m.Part().Limb(new(-1.1f + .2f * i, -.16f, .54f), new(-1.1f + .2f * i, -.16f, .47f), .03f, .015f, Brass);
    }, size: 96).Overgrow(-.06f, seed: 3);

    /// <summary>Draws a hanger on a twig, with or without a shirt.</summary>
    static Sprite CoatHanger(bool hasShirt) => Prop(m =>
    {
        m.Part(.04f).Limb(new(-.36f, .1f, 0), new(-.30f, .06f, 1.2f), .08f, .06f, Bark).Limb(new(-.30f, .06f, 1.2f), new(.24f, -.04f, 1.56f), .055f, .03f, Bark)
            .Limb(new(-.30f, .06f, 1.1f), new(-.54f, .1f, 1.62f), .05f, .02f, Bark);
        m.Part().Limb(new(.1f, -.06f, 1.46f), new(.1f, -.08f, 1.30f), .015f, .015f, Iron)
            .Part().Tube([new(-.2f, -.08f, 1.16f), new(.1f, -.08f, 1.30f), new(.4f, -.08f, 1.16f)], .025f, .025f, Brass);
        if (!hasShirt) return;
        Material ash = new(Palette.Stone, Lift: .22f, Grain: p => Sin(p.X * 34) > .7f ? -.08f : 0);
        m.Part(.04f).Box(new(.1f, -.09f, .80f), new(.44f, .10f, .68f), ash, round: .04f).Limb(new(-.14f, -.09f, 1.1f), new(-.28f, -.1f, .68f), .08f, .07f, ash)
            .Limb(new(.34f, -.09f, 1.1f), new(.48f, -.1f, .68f), .08f, .07f, ash);
        for (int i = 0; i < 4; i++) m.Mark(new(.1f, -.16f, 1.02f - .15f * i), Palette.Bone[5]);
    }, size: 96);

    static Sprite ShipRail() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .58f), new(2.04f, .14f, .07f), new Material(Palette.Wood, Lift: .08f), .02f).Part().Limb(new(-1, 0, .32f), new(1, 0, .32f), .022f, .022f, White);
        for (int i = 0; i < 6; i++) m.Part().Limb(new(-.95f + .38f * i, 0, 0), new(-.95f + .38f * i, 0, .56f), .045f, .035f, White);
    }, size: 80).Overgrow(.03f, seed: 2);

    /// <summary>Draws half a paddle wheel under a painted fan.</summary>
    static Sprite PaddleBox()
    {
        var s = Wheel();
        return s.Crop(0, 0, s.W, Math.Min(s.H, s.PivotY + 10)).Overgrow(-.04f, seed: 10);
    }

    static Sprite Wheel() => Prop(m =>
    {
        // the box and the wheel
        m.Part().Box(new(0, .1f, .2f), new(2.9f, .7f, .4f), new Material(Palette.Bark, Lift: -.04f, Grain: Workshop.Planks), round: .02f)
            .Part().Cone(new(0, .40f, .36f), new(0, -.20f, .36f), 1.34f, 1.34f, White, round: .02f)
            .Part().Cone(new(0, -.20f, .36f), new(0, -.24f, .36f), 1.18f, 1.18f, new Material(Palette.Blood, Lift: -.02f), round: 0);
        for (int i = 0; i < 9; i++)
            m.Part().Limb(new(.34f * Cos(PI * i / 8), -.27f, .40f + .34f * Sin(PI * i / 8)), new(1.12f * Cos(PI * i / 8), -.27f, .40f + 1.12f * Sin(PI * i / 8)), .035f, .06f,
                White);
        // the hub, and a board with the ship's name
        m.Part().Cone(new(0, -.20f, .36f), new(0, -.30f, .36f), .34f, .34f, Brass)
            .Part().Box(new(0, -.29f, .18f), new(2.74f, .06f, .30f), new Material(Palette.Night, Lift: .08f), round: .01f);
        for (int i = 0; i < 12; i++) m.Mark(new(-1.0f + .18f * i, -.34f, .2f), Palette.Gold[4], i % 3 == 2 ? 2 : 3, i % 4 == 1 ? 3 : 4);
    }, size: 160);

    static Sprite Funnel()
    {
        var s = Prop(m =>
        {
            Material black = new(Palette.Night, Gloss: .3f, Lift: .06f,
                    Grain: p => (p.Z + 9) % .52f < .04f ? .10f : Surface.Noise(p.X * 20 + 300, p.Z * 24 + 300, 6, 4) > .72f ? -.06f : 0),
                band = new(Palette.Blood, Gloss: .2f, Lift: .06f);
            m.Part().Box(new(0, 0, .14f), new(1.16f, .92f, .28f), White, round: .03f).Part().Cone(new(0, 0, .28f), new(.02f, 0, 2.64f), .40f, .38f, black)
                .Part().Cone(new(.01f, 0, 1.9f), new(.01f, 0, 2.28f), .405f, .40f, band).Part().Cone(new(.02f, 0, 2.62f), new(.02f, 0, 2.78f), .40f, .50f, black)
                .Part().Cone(new(.02f, 0, 2.77f), new(.02f, 0, 2.80f), .42f, .42f, Dark);
            m.Part().Box(new(0, -.39f, .62f), new(.34f, .06f, .30f), Iron, round: .02f).Part().Box(new(0, -.43f, .62f), new(.22f, .03f, .17f),
                new Material(Palette.Flame, Glow: 1, Lift: .04f), round: 0);
        }, size: 160).Overgrow(-.12f, seed: 11).Grown(6, 0, 6, 2);
        for (int i = 0; i < 2; i++) s.Liana(s.PivotX - 12 + 19 * i, 10, 30 + 26 * Surface.Hash(i, 15), Palette.Leaf, .42f, i + 5);
        return s;
    }

    static Sprite SteamWhistle() => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .16f), .26f, .22f, Iron).Part().Limb(new(0, 0, .1f), new(0, 0, 1.1f), .06f, .06f, Brass)
            .Part().Cone(new(0, 0, 1.08f), new(0, 0, 1.20f), .12f, .15f, Brass).Part().Cone(new(0, 0, 1.25f), new(0, 0, 1.62f), .15f, .15f, Brass)
            .Part().Ball(new(0, 0, 1.66f), .11f, Brass);
        m.Part().Limb(new(.05f, 0, .98f), new(.42f, -.06f, 1.04f), .025f, .025f, Iron).Part().Limb(new(.42f, -.06f, 1.04f), new(.42f, -.08f, .52f), .014f, .014f, Rope)
            .Part().Limb(new(.34f, -.08f, .50f), new(.50f, -.08f, .50f), .035f, .035f, Red);
    }, size: 96);

    /// <summary>Draws the near side of a ship. Its place is the upper left corner.</summary>
    static Sprite Hull() => Surface.Paint(128, 46, Surface.Flat, (x, y) =>
    {
        x = (x + 128) % 128;
        if (y < 4) return new(Palette.Wood, y == 0 ? .56f : .38f, Height: 1);
        if (y < 6) return new(Palette.Ooze, .05f);
        float port = Sqrt(Sq(x % 64 - 32) + Sq(y - 17));
        if (port < 4) return new(Palette.Flame, port < 2.4f ? .66f : .50f, Height: 0, Glow: .8f);
        if (port < 5.6f) return new(Palette.Gold, .40f, Height: 1);
        float wear = Surface.Stain(x, y, seed: 91);
        if (y > 35 + 4 * Surface.Drift(x, 2, 16, 92)) return y > 42 ? Surface.Drift(x, 4, 8, 93) > .45f ? new(Palette.Ooze, .52f, 0, .1f) : default : new(Palette.Leaf, .24f, .6f);
        if (y > 27) return new(wear > .55f ? Palette.Leather : Palette.Blood, .22f, Height: .8f);
        return y % 7 == 0 ? new(Palette.Bone, .20f) : wear > .60f ? new(Palette.Leather, .30f, Height: .6f) : new(Palette.Bone, .44f - .007f * y, Height: .8f);
    });

    /// <summary>Draws steps that are worn in their middle.</summary>
    static Sprite StoneSteps()
    {
        const int W = 100, H = 46;
        var s = Surface.Paint(W, H, Surface.Flat, (x, y) =>
        {
            int step = y / 11,
                v = y % 11,
                from = 3 + (int)(5 * Surface.Hash(step, 1, 6)),
                to = W - 3 - (int)(5 * Surface.Hash(step, 2, 6)),
                joint = 18 + (int)(60 * Surface.Hash(step, 3, 6));
            if (step > 3 || x < from || x > to) return default;
            float worn = 2.4f * Max(0, 1 - Sq((x - W / 2f) / 26)), moss = Surface.Noise(x, y, 9, 16) + .25f * Abs(x - W / 2f) / W;
            if (v > 6 + worn * .4f) return new(Palette.Corpse, v > 9 ? .10f : .22f, Height: .4f);
            if (x == joint || x == from) return new(Palette.Leaf, .14f);
            return moss > .72f ? new(Palette.Leaf, .32f, Height: .8f) : new(Palette.Corpse, (v == 0 ? .46f : .54f) - .02f * step - (worn > 1.6f ? .04f : 0), Height: 1);
        });
        for (int i = 0; i < 14; i++) s.Leaf(i % 2 == 0 ? 5 : W - 5, 6 + 6 * (i / 2), PI / 2 + (i % 2 * 2 - 1) * -.7f, 7 + 4 * Surface.Hash(i, 17), 2.4f, Palette.Leaf, .36f, 1);
        return s.Centred();
    }

    static Sprite Scratches() => Surface.Paint(64, 26, Surface.Flat, (x, y) =>
    {
        foreach (var (at, low, high, lean) in ((float, int, int, float)[])[(8, 2, 20, .22f), (13, 0, 24, .20f), (18, 1, 22, .16f), (23, 4, 18, .14f), (40, 3, 23, -.16f),
            (45, 0, 25, -.14f), (50, 2, 21, -.20f), (55, 6, 17, -.22f)])
        {
            float d = Abs(x - at - (y - 12) * lean - .8f * Sin(y * .5f));
            if (y >= low && y <= high && d < 1.5f) return new(Palette.Khaki, d < .7f ? .16f : .46f, d < .7f ? -1 : .6f);
        }
        return default;
    }).Centred();

    /// <summary>Draws a tree with a book on its lowest bough.</summary>
    static Sprite ReadingTree(bool isShut)
    {
        var s = CutAt(Prop(m =>
        {
            m.Part(.16f).Limb(new(-.5f, .1f, .1f), new(-.46f, .1f, 2.0f), .56f, .42f, Bark).Limb(new(-.46f, .1f, 2.0f), new(-.7f, .15f, 7), .42f, .44f, Bark)
                .Tube([new(-.5f, 0, 1.5f), new(.3f, -.12f, 1.22f), new(1.0f, -.16f, 1.3f), new(1.6f, -.1f, 1.8f), new(1.8f, 0, 2.5f)], .24f, .08f, Bark);
            // roots
            m.Part(.1f);
            for (int i = 0; i < 8; i++)
                m.Tube([new(-.5f + .4f * Cos(i * .8f), .1f + .4f * Sin(i * .8f), .5f), new(-.5f + .8f * Cos(i * .8f), .1f + .7f * Sin(i * .8f), .1f),
                    new(-.5f + 1.3f * Cos(i * .8f + .2f), .1f + 1.0f * Sin(i * .8f + .2f), -.02f)], .2f, .05f, Bark);
            Material cover = new(Palette.Leather, Gloss: .2f, Lift: -.04f);
            if (isShut) // a shut book
            {
                m.Part().Box(new(.66f, -.30f, 1.48f), new(.58f, .50f, .05f), cover, round: .02f).Part().Box(new(.67f, -.31f, 1.56f), new(.52f, .46f, .11f), Paper, round: .01f)
                    .Part().Box(new(.66f, -.30f, 1.65f), new(.60f, .52f, .06f), new Material(Palette.Blood, Gloss: .2f, Lift: -.10f), round: .02f);
                foreach (float y in (float[])[-.44f, -.16f])
                    m.Part().Box(new(.40f, y, 1.68f), new(.09f, .10f, .03f), Brass, round: 0).Part().Box(new(.92f, y, 1.68f), new(.09f, .10f, .03f), Brass, round: 0);
                m.Part().Box(new(.66f, -.57f, 1.57f), new(.10f, .03f, .17f), Brass, round: 0).Mark(new(.56f, -.34f, 1.70f), Palette.Gold[5], 3, 1)
                    .Mark(new(.78f, -.34f, 1.70f), Palette.Gold[5], 3, 1);
            }
            else
            {
                m.Part().Box(new(.70f, -.30f, 1.48f), new(.86f, .50f, .07f), cover, round: .02f).Part(.03f).Blob(new(.50f, -.30f, 1.54f), new(.20f, .23f, .07f), Paper)
                    .Part(.03f).Blob(new(.90f, -.30f, 1.54f), new(.20f, .23f, .07f), Paper);
                for (int i = 0; i < 3; i++) m.Mark(new(.50f, -.42f + .12f * i, 1.62f), Palette.Ink, 7, 1).Mark(new(.90f, -.42f + .12f * i, 1.62f), Palette.Ink, 7, 1);
                m.Mark(new(.70f, -.58f, 1.46f), Palette.Gold[5], 2, 2).Part().Limb(new(.72f, -.54f, 1.5f), new(.74f, -.60f, 1.14f), .02f, .015f, Red);
            }
            // two candles
            m.Part(.02f).Cone(new(1.28f, -.16f, 1.52f), new(1.28f, -.16f, 1.78f), .07f, .055f, Wax).Flame(new(1.28f, -.16f, 1.82f), size: 1.1f)
                .Part(.02f).Cone(new(.06f, -.2f, 1.42f), new(.06f, -.2f, 1.56f), .065f, .05f, Wax).Flame(new(.06f, -.2f, 1.59f), size: .9f);
        }, size: 288), 132);
        Sprite Dress(Sprite it)
        {
            var r = it.Overgrow(.12f, seed: 13).Grown(16, 0, 16, 5);
            for (int i = 0; i < 6; i++) r.Liana(r.PivotX - 40 + 11 * i, 0, 34 + 34 * Surface.Hash(i, 17), Palette.Leaf, .40f, i + 2);
            for (int i = 0; i < 8; i++) r.Frond(r.PivotX + (i < 4 ? -46 : 22), r.PivotY + 3, PI * (.16f + .2f * (i % 4)), 14, Palette.Leaf, .40f, 5);
            return Crowned(r, 44, 6);
        }
        var dressed = Dress(s);
        dressed.Flames = [.. s.Flames.Select(it => Dress(CutAt(it, 132)))];
        return dressed;
    }

    static Sprite TreeLantern() => Prop(m =>
    {
        Material paper = new(Palette.Flame, Glow: .85f, Lift: .10f, Grain: p => (p.Z + 9) % .14f < .03f ? -.12f : 0);
        m.Part(.03f).Limb(new(-.3f, .05f, 0), new(-.28f, .03f, 1.2f), .05f, .035f, Bark).Limb(new(-.28f, .03f, 1.2f), new(.08f, -.05f, 1.42f), .035f, .02f, Bark);
        m.Part().Limb(new(.06f, -.06f, 1.40f), new(.06f, -.08f, 1.18f), .012f, .012f, Rope).Part().Cone(new(.06f, -.08f, .74f), new(.06f, -.08f, 1.14f), .19f, .16f, paper)
            .Part().Cone(new(.06f, -.08f, 1.14f), new(.06f, -.08f, 1.18f), .12f, .10f, Board).Part().Cone(new(.06f, -.08f, .71f), new(.06f, -.08f, .75f), .14f, .14f, Board);
        foreach (var (x, z) in ((float, float)[])[(-.03f, 1.0f), (.07f, .94f), (.15f, 1.02f)]) m.Mark(new(x, -.28f, z), Palette.Blood[3], 1, 3, glow: .5f);
    }, size: 80);

    static Sprite Shears() => Surface.Paint(22, 13, Surface.Flat, (x, y) =>
    {
        foreach (int side in (int[])[-1, 1])
        {
            float ring = Sqrt(Sq(x - 4) + Sq(y - 6 - side * 3.2f));
            if (ring is > 1.3f and < 2.7f) return new(Palette.Steel, .36f, Height: 1);
            if (x > 6 && Abs(y - 6 - side * (9 - x) * .26f) < .9f) return new(Palette.Steel, side > 0 ? .74f : .58f, Height: 1);
        }
        return default;
    }).Centred();
}
