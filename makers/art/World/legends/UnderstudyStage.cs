namespace Art.World;

/// <summary>Pictures for the fight against Nyarlathotep: a stage with its things, the audience, and two huge gloves that hold the strings of puppets.</summary>
public static class UnderstudyStage
{
    public static readonly Sheet Sheet = new("understudy", All);
    static readonly Material
        Glove = new(Palette.Bone, Gloss: .10f, Lift: .10f), Seam = new(Palette.Bone, Lift: -.30f), Inside = new(Palette.Night, Lift: -1),
        Oak = new(Palette.Wood, Gloss: .15f, Lift: .02f, Grain: Workshop.Planks), Dark = new(Palette.Wood, Gloss: .1f, Lift: -.14f, Grain: Workshop.Planks),
        Gold = new(Palette.Gold, Gloss: .4f, Lift: -.02f), Brass = new(Palette.Gold, Gloss: .3f, Lift: -.14f),
        Fire = new(Palette.Flame, Glow: 1, Lift: .2f), Iron = new(Palette.Steel, Gloss: .25f, Lift: -.18f), Velvet = new(Palette.Blood, Gloss: .05f, Lift: -.06f),
        Glass = new(Palette.Frost, Gloss: .6f, Glow: .15f, Lift: -.1f), Stone = new(Palette.Stone, Grain: Workshop.Worn), Card = new(Palette.Felt, Lift: -.05f);

    public static IEnumerable<(string, Sprite)> All() =>
    [
        .. Giants.Strip("glove_left", 6, (m, t) => Hand(m, -1, t), 260, 260, 12), .. Giants.Strip("glove_right", 6, (m, t) => Hand(m, 1, t), 260, 260, 12),
        ("string_cross", Giants.Draw(Cross, 460, 160, 12)), ("string", Thread()),
        ("stage_boards", Boards()), ("stage_lip", Lip()), ("backdrop_night", Night()), ("side_curtain", Curtain()), ("valance", Valance()), ("stalls", Stalls()),
        ("stall_eyes0", Eyes(0)), ("stall_eyes1", Eyes(1)), ("stall_eyes2", Eyes(2)), ("spotlight", Spot()),
        ("stage_altar", Altar(2)), ("stage_altar_dark", Altar(1)), ("stage_altar_weeping", Altar(2, isWeeping: true)), ("stage_altar_weeping_dark", Altar(1, isWeeping: true)),
        ("stage_altar_broken", Altar(0)),
        ("great_footlights", GreatFootlights()), ("trapdoor", Trapdoor().Centred()), ("trapdoor_shut", TrapdoorShut().Centred()), ("great_curtain", GreatCurtain()),
        .. Backdrops.All(), .. FloorCloths.All(), ("pit", Surface.Paint(128, 128, Surface.Flat, (x, y) => new(Palette.Night, .02f))),
        ("rope_rail", Ropes()), ("prop_basket", Basket()), ("costume_rail", Costumes()), ("shop_window", Shop()), ("glass_bell", Bell()), ("stage_gallows", Gallows()),
        ("paper_headstone", Headstone()), ("stage_desk", Desk()), ("stage_cabinet", Cabinet()),
    ];

    /// <summary>Draws a huge glove with an empty cuff.</summary>
    /// <param name="s">-1 for the left one, 1 for the right one</param>
    /// <param name="grip">how far the fingers are closed, from 0 to 1</param>
    internal static void Hand(Model m, int s, float t, float grip = 0)
    {
        float lift = Sin(t * 2 * PI);
        Frame palm = Frame.World.Move(0, 0, .62f).Turn(roll: s * (.16f + .03f * lift));
        m.At(palm).Part(.09f).Blob(new(0, 0, 0), new(.40f, .22f, .36f), Glove).Blob(new(0, .02f, .26f), new(.34f, .22f, .22f), Glove);
        m.Part(.04f).Cone(new(0, .02f, .42f), new(0, .04f, .66f), .30f, .37f, Glove, flat: .72f).Part().Cone(new(0, .04f, .62f), new(0, .04f, .72f), .40f, .41f, Glove, .72f, .03f)
            .Part().Blob(new(0, .0f, .76f), new(.33f, .20f, .05f), Inside);
        for (int i = 0; i < 4; i++) // the fingers, with a seam between two
        {
            float x = (i - 1.5f) * .195f, up = .05f * Sin(t * 2 * PI + i * 1.4f);
            Vector3 root = new(x, -.04f, -.24f), knuckle = new(x * 1.22f, -.26f, -.50f + up), tip = new(x * (1.12f - .5f * grip), -.16f + .22f * grip, -.80f + up);
            m.Part(.03f).Limb(root, knuckle, .125f, .120f, Glove).Limb(knuckle, tip, .118f, .100f, Glove);
            if (i < 3) m.Part().TubeWorld([.. Enumerable.Range(0, 4).Select(k => palm.Point(new(x + .0975f, -.235f + .02f * k, -.14f + .10f * k)))], .014f, .012f, Seam);
        }
        m.Part(.04f).Limb(new(-s * .34f, -.06f, .04f), new(-s * .56f, -.24f, -.22f), .125f, .118f, Glove)
            .Limb(new(-s * .56f, -.24f, -.22f), new(-s * (.46f - .24f * grip), -.34f, -.50f + .03f * lift), .112f, .095f, Glove);
        m.Part().Ball(new(s * .24f, -.18f, .54f), .045f, Gold);
    }

    static void Cross(Model m)
    {
        m.Part().Box(new(0, 0, .10f), new(3.9f, .16f, .13f), Oak, round: .03f).Part().Box(new(0, -.02f, .10f), new(.20f, .9f, .11f), Dark, round: .03f);
        foreach (float x in (float[])[-1.8f, -.9f, 0, .9f, 1.8f])
            m.Part().Cone(new(x, -.10f, .02f), new(x, -.10f, .16f), .050f, .050f, Gold).Part().Ball(new(x, -.10f, -.02f), .055f, Gold);
        for (int i = 0; i < 8; i++) m.Mark(new(-1.6f + .46f * i, -.09f, .12f), Palette.Wood[1], 2, 1);
    }

    static Sprite Thread()
    {
        var s = new Sprite(2, 32, 1, 32);
        for (int y = 0; y < 32; y++)
        {
            s.Set(0, y, Palette.Gold[4], Sprite.PackLight(Vector3.UnitZ, glow: 1));
            s.Set(1, y, Palette.Gold[2], Sprite.PackLight(Vector3.UnitZ, glow: .6f));
        }
        return s;
    }

    /// <summary>Draws the boards, which run towards the audience.</summary>
    static Sprite Boards() => Surface.Paint(128, 128, Surface.Flat, (x, y) =>
    {
        int board = x / 16, cut = (board * 53 + 20) % 128, along = (y - cut + 128) % 128, u = x % 16;
        if (u == 0) return new(Palette.Wood, .17f, Height: -.5f);
        if (along == 0) return new(Palette.Wood, .12f, Height: -.5f);
        if (along is 4 or 124 && u is 4 or 12) return new(Palette.Wood, .10f); // nails
        float vein = Surface.Drift(x * 4, y, 16, 3), worn = Surface.Stain(x, y, seed: 5);
        return new(Palette.Wood, .29f + .05f * (Surface.Hash(board, 0, 2) - .5f) + (vein > .74f ? -.03f : 0) + (worn > .68f ? .03f : 0), Height: .3f);
    });

    /// <summary>Draws the stage's edge.</summary>
    static Sprite Lip() => Surface.Paint(128, 34, Surface.Upright, (x, y) =>
    {
        if (y < 4) return new(Palette.Gold, .46f - .06f * y, Height: 2);
        if (y < 6) return new(Palette.Wood, .08f);
        if (y > 30) return new(Palette.Gold, .26f, Height: 1);
        if (x % 64 is < 3 or > 60) return new(Palette.Gold, .30f, Height: 1.5f); // a bar between two panels
        bool isDiamond = Abs(x % 64 - 32) + Abs(y - 18) * 1.7f is < 17 and > 14;
        return isDiamond ? new(Palette.Gold, .34f, Height: 1) : new(Palette.Blood, .22f);
    });

    /// <summary>Draws the backcloth: a town at night, under a moon.</summary>
    static Sprite Night() => Surface.Paint(704, 168, Surface.Upright, (x, y) =>
    {
        if (x < 5 || x > 698 || y < 4) return new(Palette.Wood, .40f, Height: 1); // battens
        float mx = x - 606, my = y - 62, moon = Sqrt(mx * mx + my * my);
        if (moon < 30)
        {
            if (Abs(mx + 9) < 3 && Abs(my + 5) < 4 || Abs(mx - 11) < 3 && Abs(my + 5) < 4 || (mx - 1) * (mx - 1) + (my - 11) * (my - 11) < 24) return new(Palette.Violet, .26f);
            return new(Palette.Gold, moon > 27 ? .62f : mx + my > 20 ? .74f : .86f, Height: 0, Glow: .5f);
        }
        int house = x / 44, hx = x % 44;
        float top = 108 - 34 * Surface.Hash(house, 3), gable = top + Abs(hx - 22) * (.5f + .8f * Surface.Hash(house, 4)) - 10;
        bool chimney = Surface.Hash(house, 6) > .4f && hx is > 30 and < 36 && y > top - 12;
        if (y > gable && hx is > 1 and < 43 || chimney)
        {
            int wx = (hx - 6) / 11, wy = (int)(y - top - 14) / 17;
            bool window = (hx - 6) % 11 < 6 && hx is > 5 and < 39 && y > top + 16 && (y - (int)top - 14) % 17 < 10 && y < 156;
            if (window && Surface.Hash(wx + house * 5, wy, 8) > .58f) return new(Palette.Flame, (hx - 6) % 11 == 3 ? .40f : .62f, Height: 0, Glow: .8f);
            return window ? new(Palette.Violet, .06f) : new(Palette.Violet, y < gable + 3 ? .34f
                : .17f + .05f * Surface.Hash(house, 2) + (Surface.Noise(x, y, 6, 3) > .7f ? .03f : 0));
        }
        int sx = x / 37, sy = y / 31; // stars hang on threads
        float ux = x - sx * 37 - 8 - 20 * Surface.Hash(sx, sy, 5), uy = y - sy * 31 - 10 - 12 * Surface.Hash(sx, sy, 7);
        if (Surface.Hash(sx, sy, 9) > .35f && sy < 3)
        {
            if (Abs(ux) + Abs(uy) < 4.5f && (Abs(ux) < 1.2f || Abs(uy) < 1.2f || Abs(ux) + Abs(uy) < 2.6f)) return new(Palette.Gold, .84f, Height: 0, Glow: .7f);
            if (Abs(ux) < .6f && uy < 0) return new(Palette.Violet, .42f);
        }
        float stroke = Surface.Noise(x * .4f + y * .3f, y, 9, 3);
        return new(Palette.Violet, .36f - .0009f * y + (stroke switch { > .64f => .05f, < .3f => -.04f, _ => 0 }));
    });

    static float Folds(float x, float y, float width) => Sin(x / width * 2 * PI + .5f * Sin(y * .03f)) * .5f + .5f;

    /// <summary>Draws a curtain, gathered to the side by a cord.</summary>
    static Sprite Curtain() => Surface.Paint(150, 330, Surface.Upright, (x, y) =>
    {
        float tied = 214, wide = y < tied ? 146 - 74 * Pow(y / tied, 2.2f) : 72 + 34 * (1 - Pow(1 - (y - tied) / 116f, 2));
        if (x > wide) return default;
        if (Abs(y - tied - x * .10f) < 7) return new(Palette.Gold, .42f + .16f * Sin((x + y) * .9f), Height: 2);
        if (y > 318) return new(Palette.Gold, x % 4 < 2 ? .52f : .30f, Height: 1);
        float fold = Folds(x / wide * 146, y, 21), deep = fold * fold;
        return new(Palette.Blood, .14f + .40f * deep * (.55f + .45f * Min(1, y / 120f)) + (fold > .93f ? .06f : 0), fold * 5);
    });

    /// <summary>Draws the curtain that falls between two acts.</summary>
    static Sprite GreatCurtain() => Surface.Paint(352, 168, Surface.Upright, (x, y) =>
    {
        float hem = 160 + 3 * Sin(x / 22f * PI), fold = Folds(x, y, 32), deep = fold * fold;
        if (y > hem + 6) return default;
        if (y > hem - 2) return new(Palette.Gold, x % 4 < 2 ? .56f : .30f, Height: 1);
        if (y > hem - 12) return new(Palette.Gold, .24f + .22f * deep, fold * 4);
        return new(Palette.Blood, .12f + .40f * deep * (.6f + .4f * y / 168f) + (fold > .94f ? .07f : 0), fold * 5);
    });

    static Sprite Valance() => Surface.Paint(128, 74, Surface.Upright, (x, y) =>
    {
        float swag = 44 + 22 * Sin(x * PI / 128), fold = .5f + .5f * Sin((y - 22 * Sin(x * PI / 128)) * .5f);
        if (y > swag + 7) return default;
        if (y > swag) return new(Palette.Gold, x % 3 == 0 ? .30f : .56f, Height: 1);
        return x is < 5 or > 122 ? new(Palette.Gold, .46f, Height: 2) : new(Palette.Blood, .13f + .24f * fold, fold * 3);
    });

    /// <summary>Draws the backs of occupied seats.</summary>
    static Sprite Stalls() => Surface.Paint(128, 40, Surface.Upright, (x, y) =>
    {
        int u = Math.Abs(x % 32 - 16), top = 14 + u * u / 26;
        float head = Sqrt((x % 32 - 16) * (x % 32 - 16) + (y - 9) * (y - 9) * .8f);
        if (y > top) return u > 13 ? new(Palette.Night, .04f) : y < top + 2 ? new(Palette.Gold, .20f) : new(Palette.Blood, .12f, Height: 1);
        return head < 7.4f ? new(Palette.Night, head > 6 && y < 8 ? .44f : .20f) : default;
    });

    static Sprite Eyes(int open) => Surface.Paint(13, 6, Surface.Upright, (x, y) =>
    {
        int u = x < 6 ? x - 2 : x - 10;
        return Math.Abs(u) <= 2 && Math.Abs(y - 2) <= open && Math.Abs(u) + Math.Abs(y - 2) < 4 ? new(Palette.Gold, u == 0 && open == 2 ? .1f : .80f, Height: 0, Glow: 1) : default;
    });

    /// <summary>Draws the cone of light that falls on the stage.</summary>
    static Sprite Spot() => Veil(150, 300, (x, y) =>
    {
        float u = (x - 74.5f) / 74, v = (y - 270) / 29f, half = .10f + .88f * y / 270f;
        if (u * u + v * v < 1) return Palette.Bone[5].WithAlpha((int)(16 + 34 * (1 - u * u - v * v))); // the pool of light on the floor
        return y < 270 && Abs(u) < half ? Palette.Bone[5].WithAlpha((int)(6 + 18 * (1 - Abs(u) / half))) : 0;
    }, glow: 1).PivotAt(75, 270);

    /// <summary>Draws an altar with a mask that laughs, or weeps.</summary>
    /// <param name="state">2 for a lit one, 1 for a dark one, 0 for a broken one</param>
    static Sprite Altar(int state, bool isWeeping = false) => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .14f), .48f, .42f, Brass).Part(.02f).Cone(new(0, 0, .14f), new(0, 0, .60f), .24f, .17f, Gold)
            .Cone(new(0, 0, .56f), new(0, 0, .80f), .17f, .38f, Gold);
        if (state == 0)
        {
            for (int i = 0; i < 6; i++) m.Part().Box(new(-.4f + .16f * i, -.36f + .06f * Sin(i * 3), .05f), new(.12f, .08f, .08f), Gold, round: .01f);
            return;
        }
        m.Part(.03f).Blob(new(0, 0, 1.10f), new(.34f, .20f, .40f), state == 2 ? new Material(Palette.Gold, Gloss: .2f, Glow: .7f, Lift: .16f) : Brass); // the mask
        foreach (int s in (int[])[-1, 1]) m.Part().Blob(new(s * .13f, -.19f, 1.18f), new(.075f, .04f, .05f), state == 2 ? Fire : Inside);
        m.Part().Tube([.. Enumerable.Range(0, 7).Select(i => (i - 3) / 3f).Select(x => new Vector3(x * .18f, -.20f, isWeeping ? .96f - .12f * x * x : .88f + .12f * x * x))],
            .030f, .030f, state == 2 ? Fire : Inside);
        if (isWeeping) // a crack, and two tears
        {
            m.Part().Tube([new(.04f, -.17f, 1.50f), new(-.03f, -.21f, 1.34f), new(.06f, -.22f, 1.22f), new(0, -.22f, 1.08f)], .020f, .014f, Inside);
            foreach (int s in (int[])[-1, 1])
                m.Part().Limb(new(s * .14f, -.22f, 1.10f), new(s * .16f, -.22f, .98f), .026f, .034f, new Material(Palette.Frost, Gloss: .4f, state == 2 ? .8f : .1f, Lift: .1f));
        }
        foreach (int s in (int[])[-1, 1])
            m.Part().Tube(Giants.Smooth([new(s * .30f, 0, 1.3f), new(s * .50f, .02f, 1.44f), new(s * .44f, .02f, 1.66f)], between: 3), .055f, .02f, Gold)
                .Part().Ball(new(s * .44f, .02f, 1.70f), .05f, Gold);
    }, size: 128);

    static Sprite GreatFootlights() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .05f), new(2.0f, .3f, .1f), Dark, round: .02f);
        for (int i = 0; i < 4; i++) m.Part().Ball(new(-.75f + .5f * i, .06f, .20f), .10f, Fire).Part(.02f).Blob(new(-.75f + .5f * i, -.07f, .18f), new(.19f, .06f, .17f), Brass);
    }, size: 96);

    static Sprite Trapdoor() => Surface.Paint(76, 50, Surface.Flat, (x, y) =>
    {
        if (x is 0 or 75 || y is 0 or 49) return new(Palette.Gold, .26f, Height: 1);
        if (x is < 4 or > 71 || y < 4) return new(Palette.Wood, .30f, Height: 1);
        if (y > 42) return new(Palette.Flame, .12f);
        bool isLadder = y % 9 < 3 && x is > 22 and < 54;
        return isLadder ? new(Palette.Wood, .34f - .006f * y, Height: 1) : new(Palette.Night, .02f);
    });

    static Sprite TrapdoorShut() => Surface.Paint(76, 50, Surface.Flat, (x, y) =>
    {
        if (x is 0 or 75 || y is 0 or 49) return new(Palette.Gold, .22f, Height: 1);
        if (x is < 3 or > 72 || y is < 3 or > 46) return new(Palette.Wood, .26f, Height: 1);
        if (x is 37 or 38 || x % 12 == 2) return new(Palette.Wood, .10f); // joints
        bool isHandle = Abs(x - 37.5f) is > 5 and < 9 && y is > 22 and < 27;
        return isHandle ? new(Palette.Gold, .34f, Height: 1) : new(Palette.Wood, .23f);
    });

    static Sprite Ropes() => Prop(m =>
    {
        foreach (float x in (float[])[-.8f, .8f]) m.Part().Limb(new(x, 0, 0), new(x, 0, 1.3f), .06f, .06f, Oak);
        m.Part().Limb(new(-.95f, 0, 1.0f), new(.95f, 0, 1.0f), .07f, .07f, Oak);
        for (int i = 0; i < 5; i++)
            m.Part().Limb(new(-.64f + .32f * i, -.05f, 1.1f), new(-.64f + .32f * i, -.05f, 2.9f), .022f, .022f, Card)
                .Part(.02f).Limb(new(-.64f + .32f * i, -.1f, .98f), new(-.66f + .32f * i, -.12f, .50f + .1f * (i % 2)), .075f, .085f, Card)
                .Part().Limb(new(-.64f + .32f * i, -.04f, .86f), new(-.64f + .32f * i, -.04f, 1.18f), .035f, .03f, Brass);
    }, size: 160);

    static Sprite Basket() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .26f), new(1.2f, .62f, .52f), new Material(Palette.Khaki, Lift: -.14f,
            Grain: p => ((int)((p.X + 9) * 12) + (int)((p.Z + 9) * 14)) % 2 == 0 ? .08f : -.04f), round: .05f);
        m.Part().Limb(new(-.4f, 0, .5f), new(-.62f, -.04f, 1.12f), .035f, .03f, Iron).Part().Box(new(-.52f, -.02f, .76f), new(.28f, .06f, .05f), Gold, round: .01f)
            .Part(.03f).Blob(new(.04f, .04f, .60f), new(.20f, .18f, .18f), Palette.Bone).Mark(new(-.02f, -.14f, .64f), Palette.Ink, 2, 2)
            .Mark(new(.10f, -.14f, .64f), Palette.Ink, 2, 2).Part(.04f).Blob(new(.38f, 0, .56f), new(.22f, .2f, .12f), Velvet)
            .Part().Limb(new(.3f, .1f, .5f), new(.52f, .12f, 1.0f), .05f, .10f, new Material(Palette.Teal, Lift: .1f));
    }, size: 128);

    static Sprite Costumes() => Prop(m =>
    {
        foreach (float x in (float[])[-.85f, .85f])
            m.Part().Limb(new(x, 0, .05f), new(x, 0, 1.62f), .045f, .045f, Iron).Part().Limb(new(x, -.22f, .05f), new(x, .22f, .05f), .05f, .05f, Iron);
        m.Part().Limb(new(-.9f, 0, 1.6f), new(.9f, 0, 1.6f), .04f, .04f, Iron);
        Ramp[] cloth = [Palette.Khaki, Palette.Leather, Palette.Violet, Palette.Blood, Palette.Corpse]; // five empty costumes
        for (int i = 0; i < 5; i++)
            m.Part(.03f).Cone(new(-.62f + .31f * i, 0, .42f + .08f * (i % 2)), new(-.62f + .31f * i, 0, 1.30f), .17f, .11f, new Material(cloth[i], Lift: -.04f), flat: .7f)
                .Limb(new(-.74f + .31f * i, 0, 1.26f), new(-.50f + .31f * i, 0, 1.26f), .07f, .07f, new Material(cloth[i], Lift: -.04f))
                .Part().Limb(new(-.62f + .31f * i, 0, 1.34f), new(-.62f + .31f * i, 0, 1.58f), .015f, .015f, Iron);
        m.Part().Cone(new(-.62f, 0, 1.68f), new(-.62f, 0, 1.71f), .19f, .18f, Palette.Felt).Part().Cone(new(-.62f, 0, 1.7f), new(-.62f, 0, 1.84f), .11f, .09f, Palette.Felt);
    }, size: 160);

    static Sprite Shop() => Prop(m =>
    {
        m.Part().Box(new(0, .04f, .85f), new(2.1f, .16f, 1.7f), Dark, round: .02f).Part().Box(new(0, -.06f, .92f), new(1.7f, .04f, 1.0f),
            new Material(Palette.Gold, Glow: .75f, Lift: -.12f), round: 0);
        for (int i = 0; i < 4; i++) m.Part().Ball(new(-.6f + .4f * i, -.10f, .56f), .10f, i % 2 == 0 ? Gold : Glass);
        m.Part().Box(new(0, -.09f, .92f), new(.05f, .04f, 1.0f), Oak, round: 0).Part().Box(new(0, -.12f, 1.58f), new(2.3f, .34f, .10f),
            new Material(Palette.Blood, Grain: p => (int)((p.X + 9) * 5) % 2 == 0 ? .24f : -.04f), round: .02f).Part().Box(new(0, -.1f, .28f), new(2.1f, .2f, .14f), Oak, .01f);
        m.Part().Limb(new(.8f, .3f, 1.3f), new(.8f, .7f, .05f), .035f, .035f, Oak); // a prop behind the painted front
    }, size: 128);

    static Sprite Bell() => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .16f), .62f, .56f, Oak).Part().Cone(new(0, 0, .16f), new(0, 0, .22f), .52f, .52f, Brass)
            .Part().Limb(new(0, 0, .22f), new(0, 0, .8f), .05f, .04f, Brass).Part().Ball(new(0, 0, .92f), .17f, new Material(Palette.Frost, Glow: 1, Lift: .2f));
        for (int i = 0; i < 9; i++)
        {
            float a = PI + i * PI / 8;
            m.Part().Tube(Giants.Smooth([new(Cos(a) * .48f, Sin(a) * .44f, .22f), new(Cos(a) * .50f, Sin(a) * .46f, .9f), new(Cos(a) * .34f, Sin(a) * .3f, 1.38f),
                new(0, 0, 1.56f)], between: 3), .018f, .018f, Glass);
        }
        m.Part().Ball(new(0, 0, 1.62f), .08f, Brass);
    }, size: 128);

    static Sprite Gallows() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .12f), new(2.2f, .9f, .24f), Dark, round: .02f).Part().Box(new(-.8f, .1f, 1.5f), new(.16f, .16f, 2.7f), Oak, round: .02f)
            .Part().Box(new(-.05f, .1f, 2.8f), new(1.8f, .16f, .15f), Oak, round: .02f).Part().Limb(new(-.74f, .1f, 2.2f), new(-.2f, .1f, 2.74f), .06f, .06f, Oak);
        m.Part().Limb(new(.5f, .08f, 2.7f), new(.5f, .08f, 2.0f), .03f, .03f, Card).Part().Tube([.. Enumerable.Range(0, 9)
            .Select(i => new Vector3(.5f + Sin(i * PI / 4) * .15f, .06f, 1.82f + Cos(i * PI / 4) * .19f))], .03f, .03f, Card);
    }, size: 160);

    static Sprite Headstone() => Prop(m => m.Part(.03f).Box(new(0, 0, .4f), new(.8f, .12f, .8f), Stone, round: .04f)
        .Cone(new(0, -.06f, .78f), new(0, .06f, .78f), .4f, .4f, Stone).Part().Limb(new(.2f, .1f, .7f), new(.2f, .5f, .04f), .03f, .03f, Oak)
        .Mark(new(0, -.1f, .78f), Palette.Stone[1], 8, 1).Mark(new(0, -.1f, .62f), Palette.Stone[1], 12, 1).Mark(new(0, -.1f, .5f), Palette.Stone[1], 6, 1), size: 96);

    static Sprite Desk() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .66f), new(2.0f, .74f, .08f), Oak, round: .02f);
        foreach (float x in (float[])[-.72f, .72f])
            m.Part().Box(new(x, 0, .32f), new(.46f, .62f, .62f), Dark, .02f).Mark(new(x, -.33f, .46f), Palette.Gold[3], 3, 1).Mark(new(x, -.33f, .26f), Palette.Gold[3], 3, 1);
        m.Part().Box(new(-.2f, -.06f, .72f), new(.4f, .3f, .03f), Palette.Bone, round: 0).Part().Cone(new(.62f, .1f, .7f), new(.62f, .1f, .74f), .12f, .1f, Brass)
            .Part().Limb(new(.62f, .1f, .74f), new(.62f, .1f, 1.02f), .025f, .025f, Brass)
            .Part().Cone(new(.62f, .1f, .98f), new(.62f, .1f, 1.16f), .24f, .1f, new Material(Palette.Moss, Glow: .8f, Lift: .1f))
            .Part().Cone(new(-.7f, .1f, .7f), new(-.7f, .1f, .86f), .08f, .08f, Glass);
    }, size: 128);

    static Sprite Cabinet() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .8f), new(.9f, .5f, 1.6f), new Material(Palette.Moss, Gloss: .1f, Lift: -.28f), round: .02f);
        for (int i = 0; i < 4; i++)
            m.Part().Box(new(0, -.26f, .24f + .38f * i), new(.78f, .04f, .32f), new Material(Palette.Moss, Gloss: .1f, Lift: -.20f), round: .01f)
                .Mark(new(0, -.3f, .28f + .38f * i), Palette.Gold[3], 5, 1);
    }, size: 96);
}
