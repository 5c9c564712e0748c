namespace Art.World;

/// What the dreamer has put there so that his guests are comfortable, and what has grown on it.
public static class RlyehThings
{
    static readonly Ramp Abyss = Rlyeh.Abyss, Dawn = Rlyeh.Dawn;

    static readonly Material Teak = new(Palette.Leather, .1f, Lift: -.02f, Grain: Workshop.Planks), Dark = new(Palette.Night, Lift: -.6f), Brass = new(Palette.Gold, .35f, Lift: -.05f), Foot = new(Palette.Gold, .2f, Lift: -.28f), Verdigris = new(Abyss, .3f, Lift: .02f), Linen = new(Palette.Bone, Lift: -.02f), China = new(Palette.Bone, .3f, Lift: .04f),
        Slab = new(Abyss, .2f, Lift: -.12f, Grain: Worn), Block = new(Abyss, .1f, Lift: -.28f, Grain: Worn), Weed = new(Palette.Moss, .2f, Lift: -.14f), Kelp = new(Abyss, .3f, Lift: .02f), Pulse = new(Palette.Eerie, Glow: 1, Lift: .1f), Fire = new(Palette.Flame, Glow: 1, Lift: .2f), Silver = new(Palette.Steel, .5f, Lift: .04f);

    public static (string, Sprite)[] All() =>
    [
        ("deck_chair", DeckChair(0)), ("deck_chair2", DeckChair(1)), ("deck_chair3", DeckChair(2)), ("bubble_lamp", BubbleLamp()), ("leaning_slab", LeaningSlab(0)), ("leaning_slab2", LeaningSlab(1)), ("pulse_joint", PulseJoint()), ("pulse_rays", PulseRays()),
        ("dinner_weed", DinnerWeed()), ("see_saw", SeeSaw()), ("idol_of_cthulhu", Idol()), ("diving_suit", DivingSuit()), ("drowned_table", DrownedTable()), .. from who in Enumerable.Range(0, 12) select ($"diner_{who}", Diner(who)), ("tide_pool", TidePool()), ("tea_trolley", TeaTrolley()),
        ("dawn_gap", DawnGap(62)), ("dawn_gap_wide", DawnGap(150)), ("sunken_liner", SunkenLiner()), ("sea_shoal", Shoal()), ("deck_skylight", Skylight()), ("deck_prism", Prism()), ("shuffleboard", Shuffleboard()),
        ("litter_cup", Litter(0)), ("litter_star", Litter(1)), ("litter_shell", Litter(2)), ("litter_fork", Litter(3)), ("litter_hat", Litter(4)), ("litter_menu", Litter(5)), ("weed_drift", WeedDrift(1)), ("weed_drift2", WeedDrift(7)),
        ("clockwork_duck", Duck()), ("rising_trunk", Trunk(false)), ("rising_trunk_late", Trunk(true)), ("stone_finger", Finger(false)), ("stone_finger_down", Finger(true)), ("stone_finger_folded", FoldedFinger()), ("star_cot", StarCot(false)), ("star_cot_empty", StarCot(true)), ("steward", Steward()), ("whale_shadow", WhaleShadow()),
    ];

    static Sprite Prop(Action<Model> build, int size = 160, float pitch = 36) => Workshop.Prop(build, size, pitch);

    static float Worn(Vector3 p) => Workshop.Worn(p) + (Surface.Noise(p.X * 26 + 200, (p.Y + p.Z) * 20 + 200, 9, 5) > .62f ? -.07f : 0);

    /// A flat thing between four corners.
    static Model Sheet(Model m, Vector3 a, Vector3 b, Vector3 c, Vector3 d, Material cloth, float thick = .025f) => m.SkinWorld(a, b, c, cloth, thick).SkinWorld(a, c, d, cloth, thick);

    /// Blades that sway upwards.
    static void Grow(Model m, Vector3 at, int blades, float high, Material weed, int seed)
    {
        for (int i = 0; i < blades; i++)
        {
            float x = (i - (blades - 1) / 2f) * .09f, tall = high * (.55f + .6f * Surface.Hash(i, seed, 1)), bend = .16f * (Surface.Hash(i, seed, 2) - .5f), y = .10f * (Surface.Hash(i, seed, 3) - .5f);
            m.Part(.01f).Tube([at + new Vector3(x, y, 0), at + new Vector3(x + bend, y, tall * .4f), at + new Vector3(x - bend * .6f, y, tall * .75f), at + new Vector3(x + bend * 1.4f, y, tall)], .045f, .012f, weed);
        }
    }

    /// Steamer chairs with the names of people who are expected. On some lies a rug, on some there is a hat.
    static Sprite DeckChair(int kind) => Prop(m =>
    {
        Material canvas = new(Palette.Bone, Lift: -.13f, Grain: p => (int)((p.X + 9) * 8) % 3 == 0 ? -.30f : 0), rug = new(kind == 1 ? Palette.Blood : Abyss, Lift: kind == 1 ? -.22f : -.02f, Grain: p => (p.X + 9) % .2f < .05f || (p.Y + p.Z + 9) % .2f < .05f ? .14f : 0);
        foreach (float x in (float[])[-.38f, .38f])
        {
            m.Part().Limb(new(x, .30f, 1.18f), new(x, -.06f, .36f), .045f, .045f, Teak).Part().Limb(new(x, .02f, .42f), new(x, -.78f, .30f), .045f, .045f, Teak).Part().Limb(new(x, -.30f, .36f), new(x, -.24f, 0), .04f, .04f, Teak).Part().Limb(new(x, -.76f, .30f), new(x, -.72f, 0), .04f, .04f, Teak).Part().Limb(new(x, .2f, .5f), new(x, .3f, 0), .04f, .04f, Teak);
            m.Part().Box(new(x, -.14f, .62f), new(.12f, .56f, .05f), Teak, .02f).Part().Limb(new(x, -.36f, .36f), new(x, -.36f, .6f), .03f, .03f, Teak);
        }
        Sheet(m.Part(), new(-.33f, .28f, 1.14f), new(.33f, .28f, 1.14f), new(.33f, -.02f, .42f), new(-.33f, -.02f, .42f), canvas);
        Sheet(m.Part(), new(-.33f, -.02f, .42f), new(.33f, -.02f, .42f), new(.33f, -.76f, .33f), new(-.33f, -.76f, .33f), canvas);
        m.Part().Limb(new(-.42f, .31f, 1.20f), new(.42f, .31f, 1.20f), .05f, .05f, Teak);
        m.Part(.03f).Blob(new(0, .16f, 1.02f), new(.24f, .07f, .09f), new Material(Palette.Bone, Lift: -.04f)); // a cushion
        if (kind > 0) m.Part(.04f).Box(new(.02f, -.46f, .44f), new(.70f, .52f, .10f), rug, .05f).Box(new(.02f, -.78f, .30f), new(.66f, .08f, .30f), rug, .03f);
        if (kind == 2) m.Part(.01f).Cone(new(.02f, -.12f, .50f), new(.02f, -.12f, .53f), .22f, .21f, Linen).Part(.01f).Cone(new(.02f, -.12f, .53f), new(.02f, -.12f, .66f), .13f, .12f, Linen).Part().Cone(new(.02f, -.12f, .53f), new(.02f, -.12f, .57f), .14f, .135f, new Material(Palette.Blood)); // a boater
        if (kind == 0) m.Part().Box(new(-.05f, -.3f, .42f), new(.2f, .14f, .03f), Linen, 0).Mark(new(-.05f, -.3f, .44f), Palette.Ink, 4, 1);
    }, 128);

    /// Brass, and in the bubble it blows burns what is left of the air.
    static Sprite BubbleLamp() => Prop(m =>
    {
        m.Part(.02f).Cone(new(0, 0, 0), new(0, 0, .06f), .20f, .18f, Foot).Cone(new(0, 0, .06f), new(0, 0, .26f), .11f, .05f, Foot).Limb(new(0, 0, .2f), new(0, 0, 1.02f), .045f, .04f, Brass).Ball(new(0, 0, .62f), .075f, Brass).Part(.01f).Cone(new(0, 0, 1.0f), new(0, 0, 1.1f), .07f, .17f, Brass);
        m.Part().Ball(new(0, .02f, 1.40f), .32f, new Material(Abyss, .3f, .7f, .10f)).Part().Ball(new(0, -.16f, 1.53f), .25f, new Material(Palette.Gold, Glow: 1, Lift: .02f)).Flame(new(0, -.46f, 1.62f), 1);
        m.Mark(new(-.13f, -.7f, 2.06f), Palette.Bone[5], 3, 1, 1).Mark(new(-.18f, -.7f, 2.01f), Palette.Bone[5], 1, 2, 1);
    }, 112);

    /// The land's pillar. It leans on nothing, and where it is cracked it is light inside.
    static Sprite LeaningSlab(int kind) => Prop(m =>
    {
        float lean = kind == 0 ? .20f : -.16f, tall = kind == 0 ? 2.7f : 2.2f;
        for (int i = 0; i < 11; i++) // boards, where it came up through a deck, or bones of stone
        {
            float a = i * .571f + .3f, r = .84f + .12f * Surface.Hash(i, kind, 4);
            m.At(Frame.World.Move(Cos(a) * r, Sin(a) * r * .5f, .05f).Turn(pitch: Sin(a) * -.3f, yaw: .2f * Sin(i * 5), roll: -Cos(a) * .5f)).Part().Box(default, new(.50f, .15f, .06f), new Material(Palette.Felt, Lift: i % 3 == 0 ? -.34f : -.22f, Grain: Workshop.Planks), .01f);
        }
        m.At(Frame.World.Turn(pitch: .05f, roll: lean)).Part(.05f).Box(new(-.14f, 0, tall / 2 - .1f), new(1.16f, .56f, tall), Stone(tall), .06f).Box(new(.44f, .02f, tall * .40f), new(.60f, .50f, tall * .76f), Stone(tall * .76f), .07f).Box(new(-.34f, .02f, tall - .02f), new(.62f, .44f, .26f), Stone(.26f), .07f);

        static Material Stone(float high) => new(Abyss, .2f, Lift: -.10f, Grain: p => Worn(p) - (p.Z > high / 2 - .05f ? .26f : 0)); // its top would shine like a lid
        for (int i = 0; i < 34; i++) // somebody has written on it, round and round
        {
            float turn = i * .46f, far = .05f + .011f * i;
            m.Mark(new(-.22f + far * Cos(turn), -.31f, tall * .72f + far * Sin(turn)), Abyss[0], 1, 1);
        }
        float x = kind == 0 ? .12f : -.16f; // the crack
        for (int i = 0; i < 30; i++)
        {
            x += .085f * (Surface.Hash(i, kind, 7) - .5f);
            float z = .14f + i * .040f;
            m.Mark(new(x, -.33f, z), i % 5 == 4 ? Palette.Eerie[3] : Abyss[5], i < 14 ? 2 : 1, 2, 1);
            if (i % 9 == 5) for (int j = 1; j < 5; j++) m.Mark(new(x + (i % 2 == 0 ? .035f : -.035f) * j, -.33f, z + .03f * j), Palette.Eerie[3], 1, 1, .9f);
        }
        m.At(Frame.World);
        Grow(m, new(-.62f, -.36f, 0), 5, .7f, Weed, 3 + kind);
        Grow(m, new(.58f, -.40f, 0), 4, .5f, Kelp, 8 + kind);
        for (int i = 0; i < 4; i++) m.Part(.02f).Ball(new(-.3f + .21f * i, -.42f, .06f + .16f * Surface.Hash(i, kind, 2)), .05f + .03f * Surface.Hash(i, kind, 5), new Material(Palette.Bone, Lift: -.46f));
    }, 200);

    /// Its place is its middle.
    static Sprite Centred(int w, int h, Func<int, int, Texel> texel)
    {
        var s = Surface.Paint(w, h, Surface.Flat, texel);
        (s.PivotX, s.PivotY) = (w / 2, h / 2);
        return s;
    }

    /// Where two slabs have parted: the deep looks up.
    static Sprite PulseJoint() => Centred(118, 34, (x, y) =>
    {
        float middle = Crack(x, [15, 19, 13, 16, 23, 17, 12, 18, 15]), half = Crack(x, [0, 3, 5, 3.5f, 7, 5, 3, 4.5f, 0]), d = y - middle;
        if (half > .4f && Abs(d) < half * .40f) return new(Abyss, 1, 0, 1);
        if (half > .4f && Abs(d) < half * .78f) return new(Palette.Eerie, .58f, 0, .9f);
        if (half > .4f && Abs(d) < half) return new(Abyss, .56f, 0, .5f);
        if (half > .4f && Abs(d) < half + 2) return new(Abyss, d > 0 ? .60f : .06f, d > 0 ? 1 : 0);
        foreach (var (at, way) in ((int, float)[])[(30, -.9f), (58, .8f), (86, -.7f)]) // where it will go on
            if (Abs(x - at - (y - Crack(at, [15, 19, 13, 16, 23, 17, 12, 18, 15])) * way) < .8f && (y - middle) * way * (at == 58 ? 1 : 1) > 0 && Abs(d) < 13) return new(Palette.Eerie, Abs(d) < 9 ? .50f : .28f, 0, .6f);
        return default;
    });

    static float Crack(float x, float[] at)
    {
        float along = Math.Clamp(x / 117f, 0, .999f) * (at.Length - 1);
        return at[(int)along] + (at[(int)along + 1] - at[(int)along]) * (along % 1);
    }

    /// The light above it, which is there for as long as he breathes in.
    static Sprite PulseRays()
    {
        var s = new Sprite(112, 76, 56, 70);
        for (int x = 0; x < 112; x++)
        {
            float edge = Min(1, Min(x, 111 - x) / 26f), ray = Surface.Noise(x, 3, 7, 5) * .7f + Surface.Noise(x, 9, 3, 6) * .5f - .2f;
            int high = (int)(70 * edge * Math.Clamp(ray + .25f, .2f, 1));
            for (int y = 0; y < high; y++)
            {
                float alpha = edge * Max(0, ray) * (1 - y / (float)high) * .85f;
                if (alpha > .02f) s.Set(x, 70 - y + (int)(4 * Sin(x * .09f + 1)), Rgba.Of(Rgba.Vec(Abyss[5]), (int)(255 * Floor(alpha * 10) / 10)), Sprite.PackLight(Surface.Flat, 1));
            }
        }
        return s;
    }

    static void Plate(Model m, Vector3 at, float r = .2f) => m.Part().Cone(at, at + new Vector3(0, 0, .035f), r * .8f, r, China).Part().Cone(at + new Vector3(0, 0, .035f), at + new Vector3(0, 0, .045f), r * .62f, r * .62f, new Material(Palette.Bone, Lift: -.12f));

    static void Cup(Model m, Vector3 at) => m.Part().Cone(at, at + new Vector3(0, 0, .12f), .05f, .085f, China).Part().Cone(at + new Vector3(0, 0, .118f), at + new Vector3(0, 0, .125f), .06f, .06f, new Material(Palette.Leather, Lift: -.1f));

    /// Dinner for two, served where it fell.
    static Sprite DinnerWeed() => Prop(m =>
    {
        m.Part(.08f).Blob(new(-.2f, .05f, 0), new(.62f, .36f, .09f), new Material(Palette.Moss, Lift: -.28f)).Blob(new(.36f, -.05f, 0), new(.44f, .30f, .07f), new Material(Palette.Moss, Lift: -.28f));
        Grow(m, new(-.52f, .20f, 0), 6, .66f, Weed, 1);
        Grow(m, new(.30f, .24f, 0), 7, .86f, Kelp, 2);
        m.At(Frame.World.Move(-.22f, -.04f, .10f).Turn(pitch: .35f, roll: .2f));
        Plate(m, default, .26f);
        m.At(Frame.World);
        Plate(m, new(.42f, -.10f, .07f), .19f);
        Cup(m, new(.42f, -.10f, .11f));
        foreach (float x in (float[])[-.64f, .08f]) m.Part(.005f).Limb(new(x, -.16f, .05f), new(x + .05f, -.12f, .56f), .024f, .024f, Silver).Limb(new(x - .03f, -.12f, .58f), new(x - .02f, -.12f, .74f), .014f, .01f, Silver).Limb(new(x + .05f, -.12f, .57f), new(x + .055f, -.12f, .76f), .014f, .01f, Silver).Limb(new(x + .12f, -.12f, .58f), new(x + .13f, -.12f, .74f), .014f, .01f, Silver).Limb(new(x - .03f, -.12f, .58f), new(x + .12f, -.12f, .58f), .018f, .018f, Silver); // forks grow well here
        Grow(m, new(-.08f, -.30f, 0), 4, .34f, Weed, 5);
        Grow(m, new(.74f, -.14f, 0), 3, .44f, Weed, 6);
    }, 128);

    /// A slab over a stone. One end is always up.
    static Sprite SeeSaw() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .16f), new(.5f, 1.0f, .30f), new Material(Abyss, Lift: -.2f), .06f).Part().Blob(new(0, -.42f, .12f), new(.5f, .08f, .06f), Pulse);
        m.At(Frame.World.Move(0, 0, .44f).Turn(roll: .19f)).Part(.02f).Box(default, new(4.0f, 1.24f, .20f), new Material(Abyss, .1f, Lift: -.30f, Grain: Worn), .04f);
        foreach (float x in (float[])[-1.5f, 1.5f])
            for (int i = 0; i < 12; i++) m.Mark(new(x + .34f * Cos(i * PI / 6), .30f * Sin(i * PI / 6), .12f), Abyss[0], 2, 1);
        for (int i = 0; i < 16; i++) m.Mark(new(-.5f + i * .05f, .06f * Sin(i * 1.4f), .12f), Abyss[1], 2, 1);
        m.At(Frame.World);
        Grow(m, new(-1.7f, -.5f, 0), 5, .3f, Weed, 3);
    }, 192);

    /// One of forty, all of them alike. It has been reading.
    static Sprite Idol() => Prop(m =>
    {
        Material jade = new(Abyss, .5f, Lift: .06f), base_ = new(Palette.Stone, Lift: -.1f, Grain: Workshop.Worn);
        m.Part().Box(new(0, 0, .22f), new(.84f, .62f, .44f), base_, .03f).Part().Box(new(0, 0, .47f), new(.92f, .70f, .08f), base_, .02f);
        m.Part(.07f).Blob(new(0, .06f, .84f), new(.32f, .26f, .34f), jade).Blob(new(0, 0, 1.28f), new(.24f, .22f, .23f), jade);
        foreach (int s in (int[])[-1, 1])
        {
            m.Part(.05f).Limb(new(s * .28f, 0, 1.04f), new(s * .36f, -.18f, .78f), .09f, .07f, jade).Limb(new(s * .36f, -.18f, .78f), new(s * .20f, -.34f, .66f), .07f, .07f, jade).Part(.05f).Limb(new(s * .20f, -.1f, .62f), new(s * .32f, -.36f, .60f), .12f, .09f, jade);
            m.SkinWorld(new(s * .14f, .2f, 1.1f), new(s * .62f, .24f, 1.56f), new(s * .46f, .22f, .74f), jade, .03f);
            m.Mark(new(s * .10f, -.30f, 1.32f), Palette.Eerie[4], 2, 2, 1);
        }
        for (int i = 0; i < 5; i++) m.Part(.02f).Tube([new(-.14f + i * .07f, -.20f, 1.20f), new(-.18f + i * .09f, -.28f, 1.04f), new(-.15f + i * .075f, -.30f, .88f - .04f * (i % 2))], .05f, .02f, jade);
    }, 128);

    /// Somebody went down to look, and stayed for dinner.
    static Sprite DivingSuit() => Prop(m =>
    {
        Material canvas = new(Palette.Khaki, Lift: -.12f, Grain: p => .05f * Sin(p.Z * 20)), helmet = new(Palette.Gold, .5f, Lift: .0f);
        foreach (int s in (int[])[-1, 1])
        {
            m.Part(.03f).Limb(new(s * .15f, 0, .62f), new(s * .17f, -.02f, .16f), .13f, .12f, canvas).Part(.02f).Box(new(s * .18f, -.07f, .08f), new(.22f, .36f, .16f), new Material(Palette.Steel, .2f, Lift: -.14f), .05f);
            m.Part(.03f).Limb(new(s * .28f, 0, 1.10f), new(s * .42f, -.04f, .78f), .10f, .09f, canvas).Limb(new(s * .42f, -.04f, .78f), new(s * .38f, -.14f, .58f), .09f, .08f, canvas).Ball(new(s * .38f, -.16f, .50f), .09f, Dark);
        }
        m.Part(.05f).Blob(new(0, 0, .88f), new(.32f, .22f, .36f), canvas).Part(.02f).Cone(new(0, 0, 1.12f), new(0, 0, 1.24f), .30f, .20f, helmet);
        m.Part(.02f).Ball(new(0, 0, 1.44f), .27f, helmet).Part().Cone(new(0, -.22f, 1.44f), new(0, -.31f, 1.44f), .17f, .16f, helmet).Part().Ball(new(0, -.22f, 1.44f), .135f, new Material(Palette.Eerie, .4f, .85f, -.16f)).Part().Ball(new(-.27f, -.04f, 1.46f), .08f, helmet).Ball(new(.27f, -.04f, 1.46f), .08f, helmet);
        m.Part().Box(new(0, -.22f, .98f), new(.24f, .06f, .18f), new Material(Palette.Steel, .2f, Lift: -.1f), .02f).Part().Tube([new(.1f, .2f, 1.62f), new(.36f, .2f, 1.9f), new(.62f, .1f, 1.5f), new(.6f, .0f, .5f), new(.74f, -.1f, .04f)], .045f, .045f, new Material(Palette.Blood, Lift: -.18f));
        Grow(m, new(-.3f, -.2f, 0), 4, .4f, Weed, 7);
    }, 128);

    /// A guest as the water has kept him, at table. One keeps one's hat on: there is a current.
    static void Guest(Model m, float x, float y, int who, bool isBack)
    {
        Ramp[] dress = [Palette.Night, Palette.Violet, Palette.Night, Dawn, Palette.Felt, Palette.Teal, Palette.Blood];
        Material coat = new(dress[who % 7], Lift: -.06f), skin = new(Abyss, .2f, Lift: .16f), hat = new(who % 3 == 1 ? Dawn : who % 3 == 2 ? Palette.Leather : Palette.Night, Lift: -.04f);
        m.Part(.05f).Blob(new(x, y, 1.00f), new(.28f, .17f, .34f), coat).Limb(new(x - .24f, y, 1.16f), new(x + .24f, y, 1.16f), .11f, .11f, coat);
        m.Part(.03f).Ball(new(x, y - .02f, 1.50f), .19f, skin);
        if (who % 3 == 1) m.Part(.02f).Blob(new(x, y + .03f, 1.60f), new(.215f, .20f, .14f), hat);
        else m.Part(.01f).Cone(new(x, y + .04f, 1.67f), new(x, y + .04f, 1.70f), .26f, .25f, hat).Cone(new(x, y + .04f, 1.70f), new(x, y + .04f, who % 3 == 0 ? 2.0f : 1.86f), .17f, .16f, hat);
        if (isBack) return;
        m.Part().Box(new(x, y - .16f, 1.10f), new(.16f, .05f, .24f), Linen, .01f).Mark(new(x - .085f, y - .23f, 1.55f), Palette.Eerie[5], 2, 2, 1).Mark(new(x + .085f, y - .23f, 1.55f), Palette.Eerie[5], 2, 2, 1);
        for (int i = 0; i < 3; i++) m.Part(.01f).Limb(new(x - .07f + .07f * i, y - .18f, 1.42f), new(x - .10f + .10f * i, y - .22f, 1.26f - .04f * (i % 2)), .035f, .015f, skin); // he is growing a beard, or it is growing him
        foreach (int s in (int[])[-1, 1]) m.Part(.02f).Limb(new(x + s * .28f, y - .02f, 1.08f), new(x + s * .25f, y - .34f, .86f), .08f, .06f, coat).Ball(new(x + s * .24f, y - .37f, .87f), .065f, skin);
    }

    static void DiningChair(Model m, float x, float y, bool isBack)
    {
        Material frame = new(Palette.Wood, .1f, Lift: .0f), seat = new(Dawn, Lift: -.14f);
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(x + s * .26f, y, 0), new(x + s * .27f, y + (isBack ? -.05f : .05f), 1.16f), .04f, .035f, frame);
        m.Part().Box(new(x, y, .50f), new(.58f, .40f, .08f), frame, .02f).Part(.02f).Box(new(x, y + (isBack ? -.04f : .04f), .88f), new(.46f, .05f, .42f), seat, .03f).Part().Limb(new(x - .28f, y, 1.16f), new(x + .28f, y, 1.16f), .05f, .05f, frame);
    }

    /// One of those at the table, by his place; who sits on this side is seen from behind, with his chair.
    static Sprite Diner(int who) => Prop(m =>
    {
        Guest(m, 0, 0, who, isBack: who > 5);
        if (who > 5) DiningChair(m, 0, -.16f, true);
    }, 96);

    /// Laid for twelve. The soup stands a hand above the plates, and some are waiting for it to come down.
    static Sprite DrownedTable() => Prop(m =>
    {
        Material cloth = new(Palette.Bone, Lift: -.30f, Grain: p => p.Z < .30f ? (Sin(p.X * 16) > .3f ? -.16f : -.04f) : Abs(p.Y) < .20f ? (Abs(p.Y) > .16f ? .16f : -.14f) : Surface.Noise(p.X * 20 + 300, p.Y * 30 + 99, 8, 3) > .70f ? -.10f : 0), soup = new(Palette.Gold, .6f, .6f, .0f), rim = new(Abyss, .3f, Lift: .10f);
        for (int i = 0; i < 6; i++)
        {
            float x = -4.75f + i * 1.9f;
            DiningChair(m, x, 1.34f, false);
        }
        m.Part(.02f).Box(new(0, 0, .40f), new(12.0f, 1.50f, .76f), cloth, .06f);
        for (int i = 0; i < 12; i++) m.Part(.03f).Limb(new(-5.7f + i * 1.03f, -.75f, .72f), new(-5.72f + i * 1.03f, -.81f, .10f + .12f * Surface.Hash(i, 3)), .05f, .07f, new(Palette.Bone, Lift: -.28f)); // folds
        for (int i = 0; i < 12; i++)
        {
            float x = -4.75f + i % 6 * 1.9f, y = i < 6 ? .40f : -.46f, high = .98f + .05f * Surface.Hash(i, 4);
            m.Part().Cone(new(x, y, .78f), new(x, y, .81f), .22f, .27f, rim).Part().Cone(new(x, y, .81f), new(x, y, .825f), .20f, .20f, China);
            m.Part().Box(new(x - .36f, y, .80f), new(.04f, .28f, .02f), Silver, 0).Part().Box(new(x + .36f, y, .80f), new(.04f, .28f, .02f), Silver, 0);
            m.Part(.02f).Blob(new(x, y, high), new(.17f, .14f, .05f), soup).Part().Ball(new(x + .10f, y, high + .12f), .03f, soup);
        }
        foreach (float x in (float[])[-3.8f, 0, 3.8f])
        {
            m.Part(.02f).Cone(new(x, 0, .78f), new(x, 0, .84f), .16f, .10f, Silver).Limb(new(x, 0, .84f), new(x, 0, 1.26f), .035f, .03f, Silver).Part(.01f).Tube([new(x - .3f, 0, 1.34f), new(x - .2f, 0, 1.18f), new(x, 0, 1.14f), new(x + .2f, 0, 1.18f), new(x + .3f, 0, 1.34f)], .03f, .03f, Silver);
            foreach (float dx in (float[])[-.3f, 0, .3f]) m.Part().Limb(new(x + dx, 0, 1.32f), new(x + dx, 0, 1.50f), .04f, .035f, Linen).Flame(new(x + dx, 0, 1.52f), .8f);
        }
        foreach (float x in (float[])[-1.9f, 1.9f]) m.Part(.02f).Blob(new(x, 0, .84f), new(.44f, .24f, .05f), Silver).Part(.02f).Blob(new(x, 0, .92f), new(.28f, .14f, .12f), new(Dawn, .4f, Lift: -.10f)).Limb(new(x + .28f, 0, .94f), new(x + .42f, 0, 1.0f), .03f, .08f, new(Dawn, .4f, Lift: -.10f));
        for (int i = 6; i < 12; i++)
        {
            float x = -4.75f + i % 6 * 1.9f;
            DiningChair(m, x, -1.22f, true);
        }
        for (int i = 0; i < 7; i++) Grow(m, new(-5.7f + i * 1.9f, -.88f, 0), 4, .5f, i % 2 == 0 ? Weed : Kelp, 20 + i);
    }, 440);

    /// It mirrors a ceiling. Not this one: somebody has lit a chandelier there.
    static Sprite TidePool() => Centred(92, 46, (x, y) =>
    {
        float dx = (x - 45.5f) / 45, dy = (y - 22.5f) / 22, d = Sqrt(dx * dx + dy * dy) + .20f * (Surface.Noise(x, y, 11, 4) - .5f);
        if (d > .96f) return default;
        if (d > .87f) return new(Abyss, dy < 0 ? .08f : .52f, 1);
        if (Sin(y * 1.05f + 2 * Sin(x * .06f)) > .94f && Surface.Noise(x, y, 12, 6) > .55f) return new(Dawn, .52f, 0, .3f);
        float u = x - 46 + 1.6f * Sin(y * .9f), v = y - 10;
        bool arms = v is >= 8 and < 10 && Abs(u) < 15 || Abs(u) < 1.2f && v is >= 0 and < 9, flames = v is >= 10 and < 15 && Abs(u) % 7 < 2 && Abs(u) < 16;
        return flames ? new(Palette.Flame, .72f, 0, .8f) : arms ? new(Palette.Gold, .40f, 0, .4f) : new(Dawn, d > .66f ? .12f : .18f, 0, .08f);
    });

    /// Beef tea at eleven, at four, and whenever somebody moves.
    static Sprite TeaTrolley() => Prop(m =>
    {
        foreach (float x in (float[])[-.5f, .5f]) m.Part().Cone(new(x, -.26f, .14f), new(x, -.20f, .14f), .14f, .14f, Brass).Part().Limb(new(x, -.22f, .14f), new(x, -.22f, .9f), .03f, .03f, Brass).Part().Limb(new(x, .22f, .14f), new(x, .22f, .9f), .03f, .03f, Brass);
        m.Part().Box(new(0, 0, .32f), new(1.1f, .5f, .05f), Teak, .02f).Part().Box(new(0, 0, .78f), new(1.2f, .56f, .05f), Teak, .02f).Part().Box(new(0, -.02f, .82f), new(.9f, .5f, .03f), Linen, .01f);
        m.Part(.03f).Blob(new(-.26f, .02f, 1.02f), new(.19f, .17f, .18f), Silver).Cone(new(-.26f, .02f, 1.16f), new(-.26f, .02f, 1.26f), .08f, .03f, Silver).Limb(new(-.1f, .02f, 1.0f), new(.04f, .02f, 1.16f), .04f, .025f, Silver);
        Cup(m, new(.16f, -.08f, .84f));
        Cup(m, new(.38f, .06f, .84f));
        Plate(m, new(0, 0, .36f), .18f);
    }, 112);

    /// Where a slab is missing from the wall. They have built there, too, and nobody has told them about plumb lines.
    static Sprite DawnGap(int w)
    {
        const int H = 124;
        var s = Surface.Paint(w, H, Surface.Upright, (x, y) =>
        {
            int up = H - 1 - y;
            float left = 5 + up * w * .0042f, right = w - 9 - up * w * .0036f;
            if (x < left - 5 || x > right + 8 || right < left) return default;
            if (x < left) return new(Abyss, x < left - 2 ? .50f : .36f, 1.5f);
            if (x > right) return x > right + 6 ? new(Abyss, .10f) : new(Dawn, .30f - .0015f * up, .5f, .15f); // the thickness of the stone that leans there
            float u = (x - w * .5f) / w, skyline = 0, near = 0;
            foreach (var (at, wide, high, lean) in ((float, float, int, float)[])[(-.30f, .050f, 34, .0012f), (-.14f, .058f, 78, .0007f), (.02f, .040f, 50, -.0010f), (.13f, .062f, 62, -.0006f), (.29f, .050f, 30, -.0016f)])
                if (up < high && Abs(u - at - lean * up) < wide * (up > high - 9 ? (high - up) / 9f : up % 17 < 2 ? 1.22f : 1 - .25f * up / high)) skyline = up % 17 == 9 && Abs(u - at - lean * up) < .012f ? 2 : 1;
            foreach (var (at, wide, high) in ((float, float, float)[])[(-.33f, .085f, 15), (-.19f, .17f, 23), (.03f, .20f, 14), (.20f, .15f, 19), (.38f, .14f, 8)]) // hills; or he lies on his side
                if (up < high * Sqrt(Max(0, 1 - (u - at) * (u - at) / (wide * wide)))) near = 1;
            if (near > 0) return new(Dawn, up < 7 ? .20f : .25f, 0, .15f);
            if (skyline > 0) return skyline > 1 ? new(Palette.Gold, .74f, 0, 1) : new(Dawn, up < 26 ? .46f : .38f, 0, .4f);
            float sun = Sqrt((x - w * .56f) * (x - w * .56f) + (up - 34f) * (up - 34f)), far = up + 2 * Sin(x * .16f);
            if (sun < 15) return new(Dawn, .98f, 0, .9f);
            return new(Dawn, sun < 21 ? .84f : far < 30 ? .78f : far < 54 ? .66f : far < 78 ? .54f : .40f, 0, far < 54 ? .7f : .5f);
        });
        (s.PivotX, s.PivotY) = (w / 2, H / 2);
        return s;
    }

    /// FELICITY, Boston. She went down by the head, and from here that is up.
    static Sprite SunkenLiner()
    {
        const int W = 224, H = 54;
        var s = Surface.Paint(W, H, Surface.Upright, (x, y) =>
        {
            float v = y - x * .06f; // she hangs a little by the stern
            bool hull = v is >= 0 and < 17 && x > 6 + v * 1.1f && x < W - 8 - v * .6f, house = v is >= 17 and < 25 && x is > 54 and < 172, bridge = v is >= 25 and < 31 && x is > 70 and < 104;
            bool funnel = v is >= 25 and < 41 && (x - v * .2f) % 30 is > 4 and < 14 && x is > 76 and < 168, mast = v is >= 17 and < 44 && (Abs(x - 34 - v * .1f) < 1 || Abs(x - 196 - v * .1f) < 1);
            if (!(hull || house || bridge || funnel || mast)) return default;
            if (hull && (int)v == 11 && x % 6 < 2 && x is > 34 and < 196 && Surface.Hash(x / 6, 3) > .3f || house && (int)v == 20 && x % 5 < 2 && Surface.Hash(x / 5, 4) > .25f) return new(Palette.Gold, .72f, 0, 1);
            return new(Abyss, hull ? (v < 2 ? .42f : v < 6 ? .16f : .10f) : funnel && v is > 34 and < 38 ? .30f : .14f, 0, .1f);
        });
        (s.PivotX, s.PivotY) = (W / 2, H / 2);
        return s;
    }

    static Sprite Shoal()
    {
        var s = Surface.Paint(120, 40, Surface.Upright, (x, y) =>
        {
            for (int i = 0; i < 17; i++)
            {
                float dx = x - 8 - 104 * Surface.Hash(i, 1), dy = y - 5 - 30 * Surface.Hash(i, 2);
                if (Abs(dx) < 4 && Abs(dy) < 1.8f - Abs(dx) * .4f || dx is >= 3 and < 6 && Abs(dy) < dx - 2.4f) return new(Abyss, dy < 0 ? .78f : .22f, 0, .2f);
            }
            return default;
        });
        (s.PivotX, s.PivotY) = (60, 20);
        return s;
    }

    /// Let into the deck above the dining room, where the lamps are never put out.
    static Sprite Skylight()
    {
        const int W = 92, H = 50;
        var s = Surface.Paint(W, H, Surface.Flat, (x, y) =>
        {
            int edge = Math.Min(Math.Min(x, W - 1 - x), Math.Min(y, H - 1 - y));
            if (edge < 0) return default;
            if (edge < 5) return new(Palette.Leather, edge == 4 ? .16f : edge == 0 ? .24f : .42f, edge is 1 or 2 or 3 ? 2 : 0);
            int u = (x - 5) % 21, v = (y - 5) % 20;
            if (u is 0 or 20 || v is 0 or 19) return new(Palette.Gold, u == 0 || v == 0 ? .44f : .26f, 2);
            float dx = x - 45.5f, dy = (y - 24.5f) * 1.5f, far = Sqrt(dx * dx + dy * dy), turn = (Atan2(dy, dx) / PI + 1) * 6; // a chandelier, from above
            if (far is > 16 and < 20 && Abs(turn % 1 - .5f) < .22f) return new(Palette.Flame, .86f, 0, 1);
            if (far is > 15 and < 17 or < 4 || far < 16 && Abs(turn % 3 - 1.5f) * far < 3) return new(Palette.Gold, .30f, 0, .3f);
            if (far is > 12 and < 25) return new(Palette.Gold, .60f, 0, .6f);
            return new(Palette.Gold, (x + y) % 21 < 2 ? .56f : .38f + .12f * Surface.Noise(x, y, 14, 3), 0, .5f);
        });
        (s.PivotX, s.PivotY) = (W / 2, H / 2);
        return s;
    }

    /// A lens of glass, so that it is light below. Here it is the other way about.
    static Sprite Prism()
    {
        var s = Surface.Paint(15, 11, Surface.Flat, (x, y) =>
        {
            float dx = (x - 7) / 7f, dy = (y - 5) / 5f, d = Sqrt(dx * dx + dy * dy);
            return d > 1.04f ? default : d > .74f ? new(Palette.Gold, dy < 0 ? .34f : .20f, 1.5f) : new(Dawn, d < .35f ? .82f : .62f, 0, .6f);
        });
        (s.PivotX, s.PivotY) = (7, 5);
        return s;
    }

    static readonly string[] Digits = ["111101101101111", "010110010010111", "111001111100111", "111001111001111", "101101111001001", "111100111001111", "111100111101111", "111001001001001", "111101111101111", "111101111001111"];

    /// Thirteen points to nobody, and he is winning.
    static Sprite Shuffleboard()
    {
        const int W = 150, H = 64;
        var s = Surface.Paint(W, H, Surface.Flat, (x, y) =>
        {
            foreach (var (at, down, ramp) in ((int, int, Ramp)[])[(66, 41, Palette.Blood), (138, 25, Abyss), (126, 44, Palette.Blood)])
            {
                float disc = Sqrt((x - at) * (x - at) + (y - down) * (y - down) * 1.5f);
                if (disc < 7) return new(ramp, disc < 4 ? .40f : .56f, disc < 6 ? 2 : 0);
            }
            if (Surface.Noise(x, y, 6, 4) > .78f || Surface.Hash(x, y, 3) > .92f) return default;
            float half = 30 - x * .20f, d = Abs(y - 31.5f);
            if (x < 118 && Abs(d - half) < .8f || x is 0 or 1 or 26 or 62 or 98 or 117 && d < half || x is > 26 and < 98 && d < .8f) return new(Palette.Bone, .42f);
            foreach (var (number, at, down) in ((int, int, int)[])[(1, 7, 26), (3, 15, 26), (7, 40, 14), (8, 40, 38), (8, 76, 17), (1, 73, 37), (3, 80, 37), (9, 105, 26)])
            {
                int u = (x - at) / 2, v = (y - down) / 2;
                if (x >= at && y >= down && u < 3 && v < 5 && Digits[number][v * 3 + u] == '1') return new(Palette.Bone, .46f);
            }
            return default;
        });
        (s.PivotX, s.PivotY) = (W / 2, H / 2);
        return s;
    }

    /// Whatever slid off a tray when she turned over.
    static Sprite Litter(int what) => Prop(m =>
    {
        switch (what)
        {
            case 0:
                m.Part().Cone(new(0, 0, .01f), new(0, 0, .03f), .11f, .15f, China).At(Frame.World.Move(.12f, -.02f, .09f).Turn(roll: 1.2f)).Part().Cone(new(0, 0, -.07f), new(0, 0, .07f), .05f, .085f, China);
                break;
            case 1:
                for (int i = 0; i < 5; i++) m.Part(.03f).Limb(new(0, 0, .04f), new(.19f * Cos(i * 1.257f + .4f), .19f * Sin(i * 1.257f + .4f), .02f), .06f, .02f, new Material(Dawn, Lift: -.02f));
                break;
            case 2: m.Part(.02f).Blob(new(0, 0, .06f), new(.13f, .10f, .08f), new Material(Dawn, .2f, Lift: .04f)).Limb(new(.08f, 0, .06f), new(.22f, .04f, .03f), .06f, .01f, new Material(Dawn, .2f, Lift: .04f)).Part().Blob(new(-.04f, -.08f, .05f), new(.07f, .04f, .05f), Dark); break;
            case 3: m.Part().Limb(new(-.2f, -.04f, .03f), new(.1f, .06f, .03f), .022f, .022f, Silver).Part().Box(new(.19f, .09f, .03f), new(.16f, .10f, .03f), Silver, .01f); break;
            case 4: m.Part(.01f).Cone(new(0, 0, .01f), new(0, 0, .04f), .23f, .22f, Linen).Part().Cone(new(0, 0, .04f), new(0, 0, .16f), .14f, .13f, Linen).Part().Cone(new(0, 0, .04f), new(0, 0, .09f), .15f, .145f, new Material(Palette.Night)); break;
            default: m.At(Frame.World.Turn(yaw: .4f)).Part().Box(new(0, 0, .02f), new(.26f, .34f, .02f), Linen, 0).Mark(new(0, .08f, .04f), Palette.Ink, 3, 1).Mark(new(0, -.02f, .04f), Palette.Leather[2], 4, 1).Mark(new(0, -.1f, .04f), Palette.Leather[2], 3, 1); break;
        }
    }, 48, 50);

    /// Combed by a tide that goes the wrong way.
    static Sprite WeedDrift(int seed)
    {
        const int W = 108, H = 46;
        var s = Surface.Paint(W, H, Surface.Flat, (x, y) =>
        {
            for (int i = 5; i >= 0; i--)
            {
                float from = 4 + 26 * Surface.Hash(i, seed, 1), along = (x - from) / (58 + 18 * Surface.Hash(i, seed, 2)), d = y - 8 - i * 6 - 4 * Sin(x * .075f + i * 2.1f + seed), half = 4.2f * Sqrt(Max(0, Sin(PI * Math.Clamp(along, 0, 1)))) + .7f * Sin(x * .9f);
                if (along is < 0 or > 1 || Abs(d) > half) continue;
                return Abs(d) < .7f ? new(Abyss, .42f, 1) : new(i % 3 == 2 ? Palette.Moss : Abyss, d > half - 1.2f ? .10f : d < 0 ? .30f : .23f, 1);
            }
            return default;
        });
        (s.PivotX, s.PivotY) = (W / 2, H / 2);
        return s;
    }

    /// Wound up, it walks. Everybody would rather look at it than at whatever else there is.
    static Sprite Duck() => Prop(m =>
    {
        Material tin = new(Palette.Gold, .5f, Lift: .06f), beak = new(Palette.Flame, .3f, Lift: -.2f), wing = new(Palette.Gold, .4f, Lift: -.12f);
        foreach (int s in (int[])[-1, 1]) m.Part().Box(new(s * .12f - .02f, -.06f, .03f), new(.18f, .16f, .05f), beak, .02f).Part().Limb(new(s * .1f, 0, .04f), new(s * .08f, 0, .16f), .025f, .025f, beak);
        m.Part(.05f).Blob(new(.04f, 0, .28f), new(.28f, .19f, .17f), tin).Limb(new(.24f, 0, .34f), new(.38f, 0, .44f), .07f, .03f, tin).Part(.02f).Blob(new(.06f, -.17f, .30f), new(.17f, .05f, .10f), wing);
        m.Part(.04f).Ball(new(-.18f, 0, .58f), .14f, tin).Limb(new(-.14f, 0, .42f), new(-.17f, 0, .5f), .09f, .09f, tin).Part(.01f).Box(new(-.35f, -.02f, .55f), new(.16f, .13f, .05f), beak, .02f).Mark(new(-.22f, -.14f, .62f), Palette.Ink, 2, 2);
        m.Part(.01f).Limb(new(.1f, 0, .44f), new(.1f, 0, .56f), .02f, .02f, Silver).Part().Ball(new(.03f, 0, .62f), .06f, Silver).Ball(new(.17f, 0, .62f), .06f, Silver); // the key
    }, 72);

    /// NOT WANTED ON VOYAGE. It hangs in the air for as long as he breathes out.
    static Sprite Trunk(bool late) => Prop(m =>
    {
        Material hide = new(late ? Palette.Blood : Palette.Leather, .1f, Lift: late ? -.16f : -.12f, Grain: Workshop.Worn), strap = new(Palette.Leather, .2f, Lift: .06f);
        m.Part().Box(new(0, 0, .50f), new(1.56f, .84f, 1.0f), hide, .05f).Part().Box(new(0, -.01f, .68f), new(1.60f, .87f, .06f), Brass, .01f);
        foreach (float x in (float[])[-.48f, .48f]) m.Part().Box(new(x, -.01f, .50f), new(.13f, .89f, 1.04f), strap, .02f).Part().Box(new(x, -.46f, .60f), new(.16f, .04f, .12f), Brass, .01f);
        foreach (float x in (float[])[-.76f, .76f]) foreach (float z in (float[])[.04f, .97f]) m.Part().Box(new(x, -.38f, z), new(.13f, .14f, .13f), Brass, .03f);
        m.Part().Box(new(0, -.45f, .66f), new(.18f, .04f, .20f), Brass, .02f).Part().Box(new(-.2f, -.44f, .30f), new(.30f, .02f, .22f), Linen, 0).Mark(new(-.2f, -.46f, .33f), Palette.Blood[3], 6, 1).Mark(new(-.2f, -.46f, .26f), Palette.Blood[3], 4, 1);
        m.Part(.01f).Cone(new(.18f, -.445f, .28f), new(.18f, -.46f, .28f), .11f, .11f, new Material(Abyss, Lift: .1f)).Part().Box(new(.1f, 0, 1.01f), new(.36f, .26f, .02f), Linen, 0);
    }, 128);

    /// One of five. There are rings under it, and a lifeline that goes on next door.
    static Sprite Finger(bool down) => Prop(m =>
    {
        Material skin = new(Abyss, .15f, Lift: .05f, Grain: p => Worn(p) + .05f * Sin(p.Z * 30)), nail = new(Palette.Bone, .3f, Lift: -.16f);
        Vector3[] at = down ? [new(-2.3f, 0, .46f), new(-.7f, 0, .52f), new(.8f, 0, .48f), new(2.1f, 0, .36f)] : [new(0, .1f, 0), new(.05f, .05f, 1.2f), new(-.06f, -.05f, 2.2f), new(-.2f, -.34f, 3.0f)];
        for (int i = 0; i < 3; i++) m.Part(.05f).Limb(at[i], at[i + 1], .56f - .06f * i, .50f - .06f * i, skin).Part(.03f).Ball(at[i + 1] + (down ? new Vector3(0, 0, .06f) : new(0, .04f, 0)), .50f - .05f * i, skin);
        if (down) m.Part(.03f).Blob(new(2.34f, -.02f, .56f), new(.34f, .28f, .14f), nail);
        else m.Part(.03f).Blob(new(-.26f, -.60f, 3.22f), new(.26f, .12f, .30f), nail);
        for (int i = 0; i < 6; i++) m.Part(.02f).Ball(down ? new(-2.2f + i * .3f, -.44f, .2f) : new(-.4f + i * .15f, -.46f, .1f + .1f * (i % 2)), .08f, new Material(Palette.Bone, Lift: -.22f));
        Grow(m, new(down ? -1.6f : .3f, -.6f, 0), 5, .5f, Weed, 9);
    }, 224);

    /// The same, bent over its palm: the nail looks up the arm.
    static Sprite FoldedFinger() => Prop(m =>
    {
        Material skin = new(Abyss, .15f, Lift: -.12f, Grain: p => Worn(p) + .05f * Sin(p.Y * 30)), nail = new(Palette.Bone, .3f, Lift: -.26f);
        Vector3[] at = [new(0, -2.3f, .40f), new(.05f, -.75f, .56f), new(-.05f, .75f, .54f), new(0, 2.05f, .40f)];
        for (int i = 0; i < 3; i++) m.Part(.05f).Limb(at[i], at[i + 1], .56f - .05f * i, .50f - .05f * i, skin).Part(.03f).Ball(at[i + 1] + new Vector3(0, 0, .06f), .52f - .05f * i, skin);
        m.Part(.03f).Blob(new(0, 2.30f, .62f), new(.27f, .34f, .14f), nail);
        Grow(m, new(.45f, -2.3f, 0), 5, .4f, Weed, 9);
    }, 352, 68);

    /// DO NOT WAKE BABY.
    static Sprite StarCot(bool isEmpty) => Prop(m =>
    {
        Material white = new(Palette.Bone, .1f, Lift: -.08f), quilt = new(Dawn, Lift: .0f, Grain: p => (int)((p.X + 9) * 5) % 2 == (int)((p.Y + 9) * 6) % 2 ? .12f : -.04f);
        foreach (float x in (float[])[-.66f, .66f]) m.Part().Box(new(x, .02f, .50f), new(.08f, .86f, .62f), white, .03f).Part(.02f).Blob(new(x, .02f, .84f), new(.06f, .34f, .16f), white).Part(.01f).Tube([new(x, -.46f, .14f), new(x, -.2f, .03f), new(x, .2f, .03f), new(x, .5f, .14f)], .05f, .05f, Teak);
        m.Part().Box(new(0, 0, .34f), new(1.26f, .72f, .26f), white, .03f).Part(.06f).Box(new(.16f, -.02f, .54f), new(.92f, .72f, .14f), quilt, .06f).Part().Blob(new(-.40f, .02f, .56f), new(.22f, .26f, .09f), Linen);
        if (!isEmpty)
        {
            m.Part(.05f).Blob(new(-.26f, -.02f, .74f), new(.25f, .23f, .20f), new Material(Palette.Stone, .2f, Lift: -.06f, Grain: Worn)).Ball(new(-.38f, -.08f, .80f), .12f, new Material(Palette.Stone, .2f, Lift: -.06f));
            for (int i = 0; i < 6; i++) m.Mark(new(-.42f + .065f * i, -.30f, .74f + .05f * Sin(i * 2.2f)), Palette.Eerie[4], 1, 1, 1);
        }
        for (int i = 0; i < 9; i++) m.Part().Limb(new(-.56f + i * .14f, -.38f, .24f), new(-.56f + i * .14f, -.38f, .56f), .022f, .022f, white);
        m.Part().Limb(new(-.62f, -.38f, .58f), new(.62f, -.38f, .58f), .035f, .035f, white).Part().Box(new(.3f, -.42f, .42f), new(.26f, .02f, .16f), Linen, 0).Mark(new(.3f, -.44f, .43f), Palette.Ink, 5, 1);
    }, 112);

    /// He brings beef tea to whoever moves, and has done so since 1915.
    static Sprite Steward() => Prop(m =>
    {
        Material jacket = new(Palette.Bone, .1f, Lift: -.08f), trousers = new(Palette.Night, Lift: -.02f), skin = new(Abyss, .2f, Lift: .14f);
        foreach (int s in (int[])[-1, 1]) m.Part(.02f).Limb(new(s * .10f, 0, .60f), new(s * .12f, -.01f, .10f), .10f, .08f, trousers).Part().Box(new(s * .13f, -.06f, .05f), new(.15f, .26f, .09f), Dark, .03f);
        m.Part(.05f).Blob(new(0, 0, .86f), new(.24f, .16f, .30f), jacket).Limb(new(-.17f, 0, 1.04f), new(.17f, 0, 1.04f), .10f, .10f, jacket);
        m.Part(.02f).Limb(new(-.24f, 0, 1.02f), new(-.36f, -.14f, .86f), .08f, .07f, jacket).Limb(new(-.36f, -.14f, .86f), new(-.44f, -.34f, .98f), .07f, .06f, jacket).Ball(new(-.45f, -.36f, 1.0f), .065f, Linen);
        m.Part(.02f).Limb(new(.24f, 0, 1.02f), new(.32f, .04f, .76f), .08f, .07f, jacket).Limb(new(.32f, .04f, .76f), new(.20f, .12f, .62f), .07f, .06f, jacket).Part().Box(new(.33f, -.06f, .70f), new(.12f, .06f, .26f), Linen, .02f);
        m.Part(.03f).Blob(new(0, -.02f, 1.36f), new(.18f, .17f, .20f), skin).Part(.02f).Cone(new(0, .06f, 1.53f), new(0, .06f, 1.64f), .15f, .16f, trousers).Part().Cone(new(0, .06f, 1.53f), new(0, .06f, 1.56f), .16f, .16f, Brass);
        m.Mark(new(-.08f, -.22f, 1.41f), Palette.Eerie[5], 2, 2, 1).Mark(new(.08f, -.22f, 1.41f), Palette.Eerie[5], 2, 2, 1).Mark(new(0, -.22f, 1.29f), Abyss[0], 4, 1);
        foreach (float z in (float[])[.74f, .86f, .98f]) foreach (float x in (float[])[-.07f, .07f]) m.Mark(new(x, -.2f, z), Palette.Gold[4], 1, 1);
        m.Part().Cone(new(-.48f, -.40f, 1.07f), new(-.48f, -.40f, 1.10f), .27f, .28f, Silver);
        Cup(m, new(-.54f, -.42f, 1.10f));
        Cup(m, new(-.36f, -.38f, 1.10f));
    }, 96);

    /// What swims overhead, as the deck sees it.
    static Sprite WhaleShadow()
    {
        const int W = 236, H = 92;
        var s = new Sprite(W, H, W / 2, H / 2);
        for (int y = 0; y < H; y++)
            for (int x = 0; x < W; x++)
            {
                float dy = y - 46 - 4 * Sin(x * .025f), along = x / 190f, half = along < 1 ? 25 * Sqrt(Max(0, Sin(PI * Pow(along, .72f)))) : 0, tail = x - 178;
                float fin = Abs(x - 74 - (Abs(dy) - 22) * .9f) - 11 + (Abs(dy) - 22) * .35f, fluke = Abs(tail - 8 - Abs(dy) * .55f) - 7 + Abs(dy) * .14f;
                float inside = Max(half - Abs(dy), Max(Abs(dy) is > 16 and < 45 ? -fin : -9, Abs(dy) < 34 && tail > -12 ? -fluke : -9));
                inside = Max(inside, tail is > -40 and < 14 ? 5 - Abs(dy) : -9);
                if (inside > 0) s.Set(x, y, Rgba.Of(Rgba.Vec(Palette.Ink), inside > 3 ? 128 : 78), Sprite.PackLight(Surface.Flat, 0));
            }
        return s;
    }
}
