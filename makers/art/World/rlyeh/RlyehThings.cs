namespace Art.World;

/// <summary>Furniture, lamps, stones and plants of R'lyeh.</summary>
public static partial class RlyehThings
{
    static readonly Ramp Abyss = Rlyeh.Abyss, Dawn = Rlyeh.Dawn;

    static readonly Material Teak = new(Palette.Leather, Gloss: .1f, Lift: -.02f, Grain: Workshop.Planks), Dark = new(Palette.Night, Lift: -.6f),
        Brass = new(Palette.Gold, Gloss: .35f, Lift: -.05f), Foot = new(Palette.Gold, Gloss: .2f, Lift: -.28f), Linen = new(Palette.Bone, Lift: -.02f),
        China = new(Palette.Bone, Gloss: .3f, Lift: .04f), Weed = new(Palette.Moss, Gloss: .2f, Lift: -.14f),
        Kelp = new(Abyss, Gloss: .3f, Lift: .02f), Pulse = new(Palette.Eerie, Glow: 1, Lift: .1f),
        Silver = new(Palette.Steel, Gloss: .5f, Lift: .04f);

    public static (string, Sprite)[] All() =>
    [
        ("deck_chair", DeckChair(0)), ("deck_chair2", DeckChair(1)), ("deck_chair3", DeckChair(2)), ("bubble_lamp", BubbleLamp()), ("leaning_slab", LeaningSlab(0)),
        ("leaning_slab2", LeaningSlab(1)), ("pulse_joint", PulseJoint()), ("pulse_rays", PulseRays()),
        ("dinner_weed", DinnerWeed()), ("see_saw", SeeSaw()), ("idol_of_cthulhu", Idol()), ("diving_suit", DivingSuit()), ("drowned_table", DrownedTable()),
        .. from who in Enumerable.Range(0, 12) select ($"diner_{who}", Diner(who)), ("tide_pool", TidePool()), ("tea_trolley", TeaTrolley()),
        .. Deck(), ("let_shell", RlyehShell.LetShell()),
    ];

    static float Worn(Vector3 p) => Workshop.Worn(p) + (Surface.Noise(p.X * 26 + 200, (p.Y + p.Z) * 20 + 200, 9, 5) > .62f ? -.07f : 0);

    /// <summary>Draws a flat thing between four corners.</summary>
    static Model Sheet(Model m, Vector3 a, Vector3 b, Vector3 c, Vector3 d, Material cloth) => m.SkinWorld(a, b, c, cloth, thick: .025f).SkinWorld(a, c, d, cloth, thick: .025f);

    /// <summary>Draws weed whose blades sway upwards.</summary>
    static void Grow(Model m, Vector3 at, int blades, float high, Material weed, int seed)
    {
        for (int i = 0; i < blades; i++)
        {
            float x = (i - (blades - 1) / 2f) * .09f,
                tall = high * (.55f + .6f * Surface.Hash(i, seed, 1)),
                bend = .16f * (Surface.Hash(i, seed, 2) - .5f),
                y = .10f * (Surface.Hash(i, seed, 3) - .5f);
            m.Part(.01f).Tube([at + new Vector3(x, y, 0), at + new Vector3(x + bend, y, tall * .4f), at + new Vector3(x - bend * .6f, y, tall * .75f),
                at + new Vector3(x + bend * 1.4f, y, tall)], .045f, .012f, weed);
        }
    }

    /// <summary>Draws a deck chair with a name, and on some a rug or a hat.</summary>
    static Sprite DeckChair(int kind) => Prop(m => Chair(m, kind), size: 128);

    static void Chair(Model m, int kind)
    {
        Material canvas = new(Palette.Bone, Lift: -.13f, Grain: p => (int)((p.X + 9) * 8) % 3 == 0 ? -.30f : 0),
            rug = new(kind == 1 ? Palette.Blood : Abyss, Lift: kind == 1 ? -.22f : -.02f, Grain: p => (p.X + 9) % .2f < .05f || (p.Y + p.Z + 9) % .2f < .05f ? .14f : 0);
        foreach (float x in (float[])[-.38f, .38f])
        {
            m.Part().Limb(new(x, .30f, 1.18f), new(x, -.06f, .36f), .045f, .045f, Teak).Part().Limb(new(x, .02f, .42f), new(x, -.78f, .30f), .045f, .045f, Teak)
                .Part().Limb(new(x, -.30f, .36f), new(x, -.24f, 0), .04f, .04f, Teak).Part().Limb(new(x, -.76f, .30f), new(x, -.72f, 0), .04f, .04f, Teak)
                .Part().Limb(new(x, .2f, .5f), new(x, .3f, 0), .04f, .04f, Teak);
            m.Part().Box(new(x, -.14f, .62f), new(.12f, .56f, .05f), Teak, round: .02f).Part().Limb(new(x, -.36f, .36f), new(x, -.36f, .6f), .03f, .03f, Teak);
        }
        Sheet(m.Part(), new(-.33f, .28f, 1.14f), new(.33f, .28f, 1.14f), new(.33f, -.02f, .42f), new(-.33f, -.02f, .42f), canvas);
        Sheet(m.Part(), new(-.33f, -.02f, .42f), new(.33f, -.02f, .42f), new(.33f, -.76f, .33f), new(-.33f, -.76f, .33f), canvas);
        m.Part().Limb(new(-.42f, .31f, 1.20f), new(.42f, .31f, 1.20f), .05f, .05f, Teak);
        m.Part(.03f).Blob(new(0, .16f, 1.02f), new(.24f, .07f, .09f), new Material(Palette.Bone, Lift: -.04f)); // a cushion
        if (kind > 0) m.Part(.04f).Box(new(.02f, -.46f, .44f), new(.70f, .52f, .10f), rug, round: .05f).Box(new(.02f, -.78f, .30f), new(.66f, .08f, .30f), rug, round: .03f);
        // a boater
        if (kind == 2)
            m.Part(.01f).Cone(new(.02f, -.12f, .50f), new(.02f, -.12f, .53f), .22f, .21f, Linen).Part(.01f).Cone(new(.02f, -.12f, .53f), new(.02f, -.12f, .66f), .13f, .12f, Linen)
                .Part().Cone(new(.02f, -.12f, .53f), new(.02f, -.12f, .57f), .14f, .135f, new Material(Palette.Blood));
        if (kind == 0) m.Part().Box(new(-.05f, -.3f, .42f), new(.2f, .14f, .03f), Linen, round: 0).Mark(new(-.05f, -.3f, .44f), Palette.Ink, 4, 1);
    }

    /// <summary>Draws a brass lamp that burns in a bubble.</summary>
    static Sprite BubbleLamp() => Prop(m =>
    {
        m.Part(.02f).Cone(new(0, 0, 0), new(0, 0, .06f), .20f, .18f, Foot).Cone(new(0, 0, .06f), new(0, 0, .26f), .11f, .05f, Foot)
            .Limb(new(0, 0, .2f), new(0, 0, 1.02f), .045f, .04f, Brass).Ball(new(0, 0, .62f), .075f, Brass).Part(.01f).Cone(new(0, 0, 1.0f), new(0, 0, 1.1f), .07f, .17f, Brass);
        m.Part().Ball(new(0, .02f, 1.40f), .32f, new Material(Abyss, .3f, Glow: .7f, .10f)).Part().Ball(new(0, -.16f, 1.53f), .25f, new Material(Palette.Gold, Glow: 1, Lift: .02f))
            .Flame(new(0, -.46f, 1.62f), size: 1);
        m.Mark(new(-.13f, -.7f, 2.06f), Palette.Bone[5], 3, 1, glow: 1).Mark(new(-.18f, -.7f, 2.01f), Palette.Bone[5], 1, 2, glow: 1);
    }, size: 112);

    /// <summary>Draws a slab that leans, with light in its cracks.</summary>
    static Sprite LeaningSlab(int kind) => Prop(m =>
    {
        float lean = kind == 0 ? .20f : -.16f, tall = kind == 0 ? 2.7f : 2.2f;
        for (int i = 0; i < 11; i++) // broken boards around it
        {
            float a = i * .571f + .3f, r = .84f + .12f * Surface.Hash(i, kind, 4);
            m.At(Frame.World.Move(Cos(a) * r, Sin(a) * r * .5f, .05f).Turn(pitch: Sin(a) * -.3f, yaw: .2f * Sin(i * 5), roll: -Cos(a) * .5f))
                .Part().Box(default, new(.50f, .15f, .06f), new Material(Palette.Felt, Lift: i % 3 == 0 ? -.34f : -.22f, Grain: Workshop.Planks), round: .01f);
        }
        m.At(Frame.World.Turn(pitch: .05f, roll: lean)).Part(.05f).Box(new(-.14f, 0, tall / 2 - .1f), new(1.16f, .56f, tall), Stone(tall), round: .06f)
            .Box(new(.44f, .02f, tall * .40f), new(.60f, .50f, tall * .76f), Stone(tall * .76f), .07f).Box(new(-.34f, .02f, tall - .02f), new(.62f, .44f, .26f), Stone(.26f), .07f);

        static Material Stone(float high) => new(Abyss, .2f, Lift: -.10f, Grain: p => Worn(p) - (p.Z > high / 2 - .05f ? .26f : 0)); // darker on top, which would shine like a lid
        for (int i = 0; i < 34; i++) // writing that winds round it
        {
            float turn = i * .46f, far = .05f + .011f * i;
            m.Mark(new(-.22f + far * Cos(turn), -.31f, tall * .72f + far * Sin(turn)), Abyss[0], 1, 1);
        }
        float x = kind == 0 ? .12f : -.16f; // the crack
        for (int i = 0; i < 30; i++)
        {
            x += .085f * (Surface.Hash(i, kind, 7) - .5f);
            float z = .14f + i * .040f;
            m.Mark(new(x, -.33f, z), i % 5 == 4 ? Palette.Eerie[3] : Abyss[5], i < 14 ? 2 : 1, 2, glow: 1);
            if (i % 9 == 5) for (int j = 1; j < 5; j++) m.Mark(new(x + (i % 2 == 0 ? .035f : -.035f) * j, -.33f, z + .03f * j), Palette.Eerie[3], 1, 1, glow: .9f);
        }
        m.At(Frame.World);
        Grow(m, new(-.62f, -.36f, 0), 5, .7f, Weed, 3 + kind);
        Grow(m, new(.58f, -.40f, 0), 4, .5f, Kelp, 8 + kind);
        for (int i = 0; i < 4; i++)
            m.Part(.02f).Ball(new(-.3f + .21f * i, -.42f, .06f + .16f * Surface.Hash(i, kind, 2)), .05f + .03f * Surface.Hash(i, kind, 5), new Material(Palette.Bone, Lift: -.46f));
    }, size: 200);

    /// <summary>The middle of the joint between two slabs, at nine places from left to right.</summary>
    static readonly float[] joint = [15, 19, 13, 16, 23, 17, 12, 18, 15];

    /// <summary>Draws the joint where two slabs have parted, with light from below.</summary>
    static Sprite PulseJoint() => Surface.Paint(118, 34, Surface.Flat, (x, y) =>
    {
        float half = Crack(x, [0, 3, 5, 3.5f, 7, 5, 3, 4.5f, 0]),
            d = y - Crack(x, joint);
        if (half > .4f && Abs(d) < half * .40f) return new(Abyss, 1, Height: 0, Glow: 1);
        if (half > .4f && Abs(d) < half * .78f) return new(Palette.Eerie, .58f, Height: 0, Glow: .9f);
        if (half > .4f && Abs(d) < half) return new(Abyss, .56f, Height: 0, Glow: .5f);
        if (half > .4f && Abs(d) < half + 2) return new(Abyss, d > 0 ? .60f : .06f, d > 0 ? 1 : 0);
        foreach (var (at, way) in ((int, float)[])[(30, -.9f), (58, .8f), (86, -.7f)]) // thin cracks to the sides
            if (Abs(x - at - (y - Crack(at, joint)) * way) < .8f && d * way > 0 && Abs(d) < 13) return new(Palette.Eerie, Abs(d) < 9 ? .50f : .28f, Height: 0, Glow: .6f);
        return default;
    }).Centred();

    /// <summary>Returns the value at a place, between those of nine places from left to right.</summary>
    static float Crack(float x, float[] at)
    {
        float along = Math.Clamp(x / 117f, 0, .999f) * (at.Length - 1);
        return at[(int)along] + (at[(int)along + 1] - at[(int)along]) * (along % 1);
    }

    /// <summary>Draws the rays above the joint between two slabs. The game lets them grow bright and faint.</summary>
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
                if (alpha > .02f)
                    s.Set(x, 70 - y + (int)(4 * Sin(x * .09f + 1)), Rgba.Of(Rgba.Vec(Abyss[5]), (int)(255 * Floor(alpha * 10) / 10)), Sprite.PackLight(Surface.Flat, glow: 1));
            }
        }
        return s;
    }

    /// <summary>Draws a slab over a stone, one end up.</summary>
    static Sprite SeeSaw() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .16f), new(.5f, 1.0f, .30f), new Material(Abyss, Lift: -.2f), round: .06f).Part().Blob(new(0, -.42f, .12f), new(.5f, .08f, .06f), Pulse);
        m.At(Frame.World.Move(0, 0, .44f).Turn(roll: .19f)).Part(.02f).Box(default, new(4.0f, 1.24f, .20f), new Material(Abyss, Gloss: .1f, Lift: -.30f, Grain: Worn), round: .04f);
        foreach (float x in (float[])[-1.5f, 1.5f])
            for (int i = 0; i < 12; i++) m.Mark(new(x + .34f * Cos(i * PI / 6), .30f * Sin(i * PI / 6), .12f), Abyss[0], 2, 1);
        for (int i = 0; i < 16; i++) m.Mark(new(-.5f + i * .05f, .06f * Sin(i * 1.4f), .12f), Abyss[1], 2, 1);
        m.At(Frame.World);
        Grow(m, new(-1.7f, -.5f, 0), 5, .3f, Weed, 3);
    }, size: 192);

    /// <summary>Draws a winged idol.</summary>
    static Sprite Idol() => Prop(m =>
    {
        Material jade = new(Palette.Bone, Gloss: .4f, Lift: -.16f), base_ = new(Palette.Stone, Lift: -.1f, Grain: Workshop.Worn);
        m.Part().Box(new(0, 0, .22f), new(.84f, .62f, .44f), base_, round: .03f).Part().Box(new(0, 0, .47f), new(.92f, .70f, .08f), base_, round: .02f);
        m.Part(.07f).Blob(new(0, .06f, .84f), new(.32f, .26f, .34f), jade).Blob(new(0, 0, 1.28f), new(.24f, .22f, .23f), jade);
        foreach (int s in (int[])[-1, 1])
        {
            m.Part(.05f).Limb(new(s * .28f, 0, 1.04f), new(s * .36f, -.18f, .78f), .09f, .07f, jade).Limb(new(s * .36f, -.18f, .78f), new(s * .20f, -.34f, .66f), .07f, .07f, jade)
                .Part(.05f).Limb(new(s * .20f, -.1f, .62f), new(s * .32f, -.36f, .60f), .12f, .09f, jade);
            m.SkinWorld(new(s * .14f, .2f, 1.1f), new(s * .62f, .24f, 1.56f), new(s * .46f, .22f, .74f), jade, thick: .03f);
            m.Mark(new(s * .10f, -.30f, 1.32f), Palette.Eerie[4], 2, 2, glow: 1);
        }
        for (int i = 0; i < 5; i++)
            m.Part(.02f).Tube([new(-.14f + i * .07f, -.20f, 1.20f), new(-.18f + i * .09f, -.28f, 1.04f), new(-.15f + i * .075f, -.30f, .88f - .04f * (i % 2))], .05f, .02f, jade);
    }, size: 128);

    static Sprite DivingSuit() => Prop(m =>
    {
        Material canvas = new(Palette.Khaki, Lift: -.12f, Grain: p => .05f * Sin(p.Z * 20)), helmet = new(Palette.Gold, Gloss: .5f, Lift: .0f);
        foreach (int s in (int[])[-1, 1])
        {
            m.Part(.03f).Limb(new(s * .15f, 0, .62f), new(s * .17f, -.02f, .16f), .13f, .12f, canvas)
                .Part(.02f).Box(new(s * .18f, -.07f, .08f), new(.22f, .36f, .16f), new Material(Palette.Steel, Gloss: .2f, Lift: -.14f), round: .05f);
            m.Part(.03f).Limb(new(s * .28f, 0, 1.10f), new(s * .42f, -.04f, .78f), .10f, .09f, canvas)
                .Limb(new(s * .42f, -.04f, .78f), new(s * .38f, -.14f, .58f), .09f, .08f, canvas).Ball(new(s * .38f, -.16f, .50f), .09f, Dark);
        }
        m.Part(.05f).Blob(new(0, 0, .88f), new(.32f, .22f, .36f), canvas).Part(.02f).Cone(new(0, 0, 1.12f), new(0, 0, 1.24f), .30f, .20f, helmet);
        m.Part(.02f).Ball(new(0, 0, 1.44f), .27f, helmet).Part().Cone(new(0, -.22f, 1.44f), new(0, -.31f, 1.44f), .17f, .16f, helmet)
            .Part().Ball(new(0, -.22f, 1.44f), .135f, new Material(Palette.Eerie, Gloss: .4f, Glow: .85f, Lift: -.16f))
            .Part().Ball(new(-.27f, -.04f, 1.46f), .08f, helmet).Ball(new(.27f, -.04f, 1.46f), .08f, helmet);
        m.Part().Box(new(0, -.22f, .98f), new(.24f, .06f, .18f), new Material(Palette.Steel, Gloss: .2f, Lift: -.1f), round: .02f)
            .Part().Tube([new(.1f, .2f, 1.62f), new(.36f, .2f, 1.9f), new(.62f, .1f, 1.5f), new(.6f, .0f, .5f), new(.74f, -.1f, .04f)], .045f, .045f,
            new Material(Palette.Blood, Lift: -.18f));
        Grow(m, new(-.3f, -.2f, 0), 4, .4f, Weed, 7);
    }, size: 128);

    /// <summary>Draws a pool with a chandelier's reflection.</summary>
    static Sprite TidePool() => Surface.Paint(92, 46, Surface.Flat, (x, y) =>
    {
        float dx = (x - 45.5f) / 45, dy = (y - 22.5f) / 22, d = Sqrt(dx * dx + dy * dy) + .20f * (Surface.Noise(x, y, 11, 4) - .5f);
        if (d > .96f) return default;
        if (d > .87f) return new(Abyss, dy < 0 ? .08f : .52f, Height: 1);
        if (Sin(y * 1.05f + 2 * Sin(x * .06f)) > .94f && Surface.Noise(x, y, 12, 6) > .55f) return new(Dawn, .52f, Height: 0, Glow: .3f);
        float u = x - 46 + 1.6f * Sin(y * .9f), v = y - 10;
        bool arms = v is >= 8 and < 10 && Abs(u) < 15 || Abs(u) < 1.2f && v is >= 0 and < 9, flames = v is >= 10 and < 15 && Abs(u) % 7 < 2 && Abs(u) < 16;
        if (flames) return new(Palette.Flame, .72f, Height: 0, Glow: .8f);
        return arms ? new(Palette.Gold, .40f, Height: 0, Glow: .4f) : new(Dawn, d > .66f ? .12f : .18f, Height: 0, Glow: .08f);
    }).Centred();
}
