namespace Art.World;

/// <summary>Large things of single rooms in the desert.</summary>
public static class DesertWonders
{
    static readonly Material Stone = new(Palette.Sand, Lift: .08f, Grain: Workshop.Worn), Hollow = new(Palette.Sand, Lift: -.30f), Dark = new(Palette.Midnight, Lift: -.9f),
        Wood = new(Palette.Leather, Lift: .06f), Wax = new(Palette.Bone, Gloss: .1f, Lift: .12f), Brass = new(Palette.Gold, Gloss: .5f, Lift: .02f),
        Green = new(Palette.Teal, Gloss: .3f, Lift: -.04f, Grain: Workshop.Worn);

    const float Colossal = 1.4f, Large = 1.25f;

    public static (string, Sprite)[] All() =>
    [
        ("candle_hand", BaseCamp.Bury(Prop(CandleHand, size: 320, scale: Colossal), (-38, 5, 36, 14), (38, 7, 36, 12), (0, 6, 44, 17))),
        ("candle_hand_shadow", BaseCamp.Shadow(CandleHand, 384, Colossal)),
        ("stone_ear", BaseCamp.Bury(Prop(StoneEar, size: 320, scale: Colossal), (-50, 5, 34, 13), (46, 6, 38, 13), (4, 10, 40, 9))),
        ("stone_ear_shadow", BaseCamp.Shadow(StoneEar, 384, Colossal)),
        ("sand_piano", BaseCamp.Bury(Prop(SandPiano, size: 288, scale: Large), (-40, 11, 34, 12), (46, 2, 32, 13), (0, 15, 34, 9))),
        ("sand_piano_shadow", BaseCamp.Shadow(SandPiano, 320, Large)),
        .. BaseCamp.Thing("all_one_way", AllOneWay, 320, (2, 4, 16, 6)),
        ("great_balance", Prop(GreatBalance, size: 320)), ("tallest_king", TombLegs.TallestKing()), ("sun_keeper", TombScarab.SunKeeper()),
    ];

    /// <summary>Draws the hand of a giant statue with a candle in it.</summary>
    static void CandleHand(Model m)
    {
        m.Part(.14f).Limb(new(.04f, .12f, .22f), new(0, .10f, .86f), .46f, .44f, Stone).Blob(new(.02f, .08f, 1.36f), new(.62f, .34f, .60f), Stone);
        m.Part().Cone(new(.03f, .11f, .50f), new(.02f, .11f, .72f), .52f, .52f,
            new Material(Palette.Midnight, Lift: .10f, Grain: p => (Atan2(p.Y, p.X) + 9) * 3 % 1 < .3f ? .22f : 0));
        void Finger(float thick, params Vector3[] joints)
        {
            m.Part(.05f).Tube(joints, thick, thick * .80f, Stone);
            m.Mark(joints[^1] + new Vector3(0, -thick * .8f, .04f), Palette.Sand[5], 3, 3);
        }
        Finger(.165f, new(.52f, .10f, 1.76f), new(.72f, .08f, 2.28f), new(.84f, .02f, 2.72f));
        Finger(.185f, new(.24f, .10f, 1.86f), new(.34f, .08f, 2.52f), new(.38f, .0f, 3.08f));
        Finger(.185f, new(-.06f, .10f, 1.88f), new(-.06f, .06f, 2.50f), new(-.10f, -.06f, 3.02f));
        Finger(.180f, new(-.36f, .06f, 1.80f), new(-.52f, -.02f, 2.32f), new(-.60f, -.34f, 2.62f)); // the thumb at the candle
        Finger(.200f, new(-.42f, -.04f, 1.30f), new(-.86f, -.20f, 1.74f), new(-.86f, -.42f, 2.26f));
        m.Part().Cone(new(-.72f, -.46f, 2.16f), new(-.72f, -.46f, 3.02f), .12f, .11f, Wax)
            .Part(.02f).Limb(new(-.80f, -.55f, 2.96f), new(-.80f, -.55f, 2.66f), .04f, .05f, Wax)
            .Flame(new(-.72f, -.46f, 3.02f), size: 2.1f);
        m.Mark(new(.10f, -.28f, 1.52f), Palette.Sand[1], 9, 1).Mark(new(-.04f, -.27f, 1.36f), Palette.Sand[1], 1, 6).Mark(new(.26f, -.27f, 1.24f), Palette.Sand[2], 1, 5);
    }

    /// <summary>Draws an ear of stone with a ladder.</summary>
    static void StoneEar(Model m)
    {
        var it = Frame.World.Move(0, .1f, -.12f).Turn(roll: .16f);
        Vector3 At(float x, float y, float z) => it.Point(new(x, y, z));
        m.At(it).Part(.06f).Blob(new(.06f, .22f, 1.62f), new(1.10f, .30f, 1.56f), Stone);
        m.Part().Blob(new(.10f, -.02f, 1.74f), new(.80f, .16f, 1.20f), Hollow).Part().Blob(new(-.20f, -.16f, 1.44f), new(.32f, .12f, .40f), Dark);
        m.Part(.06f).TubeWorld(Giants.Smooth([At(-.34f, -.16f, 1.96f), At(-.78f, -.10f, 2.12f), At(-.94f, .02f, 2.60f), At(-.62f, .04f, 3.10f), At(-.02f, .04f, 3.30f),
            At(.62f, .04f, 3.10f), At(1.02f, .04f, 2.56f),
            At(1.06f, .04f, 1.92f), At(.84f, .02f, 1.30f), At(.50f, .0f, .80f), At(.16f, -.02f, .46f)], between: 4), .23f, .20f, Stone);
        m.Part(.05f).TubeWorld(Giants.Smooth([At(-.26f, -.10f, 2.72f), At(.20f, -.16f, 2.52f), At(.52f, -.18f, 2.06f), At(.46f, -.20f, 1.54f), At(.16f, -.22f, 1.08f),
            At(-.16f, -.20f, .92f)], between: 4), .12f, .17f, Stone);
        m.Part(.05f).Limb(new(.28f, -.14f, 2.86f), new(.46f, -.17f, 2.20f), .10f, .12f, Stone).Part(.08f).Blob(new(-.54f, -.14f, 1.36f), new(.22f, .20f, .36f), Stone)
            .Blob(new(-.10f, -.04f, .56f), new(.46f, .26f, .46f), Stone);
        m.At(Frame.World).Part().Cone(new(.10f, -.34f, .30f), new(.10f, -.30f, .30f), .20f, .20f, Brass)
            .Part().Cone(new(.10f, -.40f, .30f), new(.10f, -.34f, .30f), .10f, .10f, Hollow);
        foreach (float x in (float[])[-.62f, -.26f]) m.Part().Limb(new(x - .34f, -.62f, 0), new(x + .02f, -.40f, 1.62f), .045f, .045f, Wood);
        for (int i = 1; i < 7; i++) m.Part().Limb(new(-.96f + .05f * i, -.64f + .03f * i, .23f * i), new(-.60f + .05f * i, -.64f + .03f * i, .23f * i), .03f, .03f, Wood);
    }

    /// <summary>Draws a balance that weighs a heart against a feather, and a beast that waits under it with a napkin.</summary>
    static void GreatBalance(Model m)
    {
        Material rock = new(Palette.Midnight, Lift: .10f, Grain: Workshop.Worn),
            ochre = new(Palette.Ochre, Lift: .02f),
            gold = new(Palette.Gold, Gloss: .5f, Lift: -.08f),
            heart = new(Palette.Blood, Gloss: .4f, Glow: .35f, Lift: .04f);
        m.Part().Box(new(0, 0, .14f), new(1.70f, 1.0f, .28f), rock, round: .03f).Part().Box(new(0, 0, .36f), new(1.16f, .74f, .20f), ochre, round: .02f);
        m.Part().Cone(new(0, .05f, .44f), new(0, .05f, 3.30f), .21f, .15f, rock);
        foreach (float z in (float[])[.62f, 1.9f, 3.10f]) m.Part().Cone(new(0, .05f, z), new(0, .05f, z + .14f), .26f, .26f, gold);
        Vector3 low = new(-2.30f, .0f, 3.02f), high = new(2.30f, .0f, 3.90f);
        m.Part().Limb(low, high, .10f, .10f, gold).Part().Cone(new(0, -.20f, 3.46f), new(0, .1f, 3.46f), .30f, .30f, gold)
            .Part().Cone(new(0, -.26f, 3.46f), new(0, -.2f, 3.46f), .13f, .13f, heart with { Glow = 0 });
        m.Part().Limb(new(0, .05f, 3.6f), new(0, .05f, 4.06f), .08f, .03f, gold);
        void Pan(Vector3 hook, float z)
        {
            Vector3 at = hook with { Z = z };
            foreach (var (x, y) in ((float, float)[])[(-.70f, -.1f), (.70f, -.1f), (0, .44f)]) m.Part().Limb(hook, at + new Vector3(x, y, .10f), .022f, .022f, ochre);
            m.Part().Cone(at, at + new Vector3(0, 0, .16f), .46f, .78f, gold, flat: .66f);
        }
        Pan(low, .34f);
        Pan(high, 1.92f);
        m.Part(.08f).Blob(new(-2.46f, -.04f, .88f), new(.36f, .28f, .38f), heart).Blob(new(-2.12f, -.04f, .92f), new(.32f, .26f, .34f), heart)
            .Limb(new(-2.30f, -.06f, .80f), new(-2.22f, -.10f, .52f), .30f, .08f, heart)
            .Part().Tube([new(-2.40f, 0, 1.16f), new(-2.36f, 0, 1.44f), new(-2.10f, 0, 1.52f)], .10f, .08f, heart)
                .Part().Limb(new(-2.14f, 0, 1.12f), new(-2.04f, 0, 1.32f), .08f, .07f, new Material(Palette.Violet, Gloss: .3f, Lift: .04f));
        m.Part(.02f).Limb(new(1.92f, -.08f, 2.14f), new(2.78f, -.08f, 2.46f), .10f, .03f, Wax)
            .Part().Limb(new(1.84f, -.18f, 2.12f), new(2.74f, -.18f, 2.46f), .02f, .015f, ochre);
        // a beast with the head of a crocodile and the body of a lion
        m.Part(.08f).Blob(new(2.02f, -.16f, .44f), new(.52f, .32f, .44f), rock).Limb(new(1.72f, -.20f, .70f), new(1.56f, -.24f, 1.06f), .26f, .22f, ochre)
            .Part(.05f).Blob(new(1.44f, -.30f, 1.20f), new(.26f, .20f, .18f), Green)
            .Limb(new(1.34f, -.34f, 1.18f), new(.78f, -.44f, 1.30f), .13f, .08f, Green)
                .Part(.03f).Limb(new(1.36f, -.36f, 1.04f), new(.84f, -.46f, 1.02f), .09f, .05f, Green);
        for (int i = 0; i < 4; i++) m.Part().Limb(new(.88f + i * .12f, -.52f, 1.22f), new(.88f + i * .12f, -.54f, 1.10f), .03f, .008f, Wax);
        m.Mark(new(1.42f, -.50f, 1.28f), Palette.Gold[5], 2, 2, glow: .8f).Part().SkinWorld(new(1.36f, -.50f, .98f), new(1.80f, -.52f, .96f), new(1.54f, -.60f, .48f), Wax, .03f);
        foreach (float x in (float[])[1.62f, 1.86f]) m.Part(.03f).Limb(new(x, -.36f, .62f), new(x - .04f, -.48f, .06f), .10f, .09f, ochre)
            .Limb(new(x - .04f, -.48f, .06f), new(x - .18f, -.54f, .05f), .09f, .07f, ochre);
        m.Part().Tube([new(2.46f, -.1f, .24f), new(2.84f, -.16f, .20f), new(2.92f, -.14f, .52f)], .07f, .05f, rock).Ball(new(2.92f, -.14f, .56f), .09f, ochre);
    }

    /// <summary>Draws a piano, half covered by sand.</summary>
    static void SandPiano(Model m)
    {
        Material black = new(Palette.Night, Gloss: .8f, Lift: -.10f),
            inside = new(Palette.Gold, Gloss: .4f, Lift: -.16f, Grain: p => (p.X + 9) * 9 % 1 < .3f ? -.14f : 0),
            key = new(Palette.Bone, Gloss: .3f, Lift: .06f);
        var it = Frame.World.Move(0, 0, -.46f).Turn(roll: .05f);
        m.At(it).Part().Limb(new(-1.06f, -.44f, .50f), new(-1.06f, -.44f, .78f), .12f, .13f, black)
            .Part().Limb(new(1.10f, .30f, .44f), new(1.10f, .30f, .78f), .11f, .12f, black);
        const int Slices = 16;
        static float Front(float t) => -.70f + 1.06f * (t < .3f ? 0 : (1 - Cos(Min(1, (t - .3f) / .5f) * PI)) / 2) + (t > .9f ? .10f : 0); // the curve of its front
        Vector3 At(float x, float y, float z) => it.Point(new(x, y, z));
        m.Part(.02f);
        for (int i = 0; i < Slices; i++) m.Box(new(-1.26f + i * .17f, (.70f + Front(i / 15f)) / 2, .98f), new(.19f, .70f - Front(i / 15f), .40f), black, round: .03f);
        m.Part();
        for (int i = 0; i < Slices - 1; i++) m.Box(new(-1.20f + i * .17f, (.66f + Front(i / 15f) + .12f) / 2, 1.19f), new(.18f, .54f - Front(i / 15f), .03f), inside, round: 0);
        m.Part().Box(new(-1.50f, .0f, .90f), new(.34f, 1.34f, .20f), black, round: .02f).Part().Box(new(-1.54f, .0f, 1.02f), new(.28f, 1.20f, .05f), key, round: 0);
        for (int i = 0; i < 9; i++) m.Part().Box(new(-1.48f, -.50f + i * .125f, 1.06f), new(.16f, .055f, .04f), black, round: 0);
        m.Part(.01f);
        for (int i = 0; i < Slices - 1; i++)
        {
            Vector3 Low(int k) => At(-1.30f + k * .18f, .68f, 1.22f);
            Vector3 High(int k) => Low(k) + new Vector3(0, .26f, .66f) * (.70f - Front(k / 15f));
            m.SkinWorld(Low(i), Low(i + 1), High(i), black with { Lift = .02f }, thick: .035f).SkinWorld(Low(i + 1), High(i), High(i + 1), black with { Lift = .02f }, .035f);
        }
        m.Part().Limb(new(.30f, .0f, 1.2f), new(.18f, .84f, 1.86f), .025f, .025f, Brass);
        m.Part().Cone(new(-.92f, -.46f, 1.18f), new(-.92f, -.46f, 1.24f), .15f, .12f, Brass)
            .Part().Limb(new(-.92f, -.46f, 1.2f), new(-.92f, -.46f, 1.62f), .035f, .035f, Brass)
            .Part().Limb(new(-1.14f, -.46f, 1.52f), new(-.70f, -.46f, 1.52f), .03f, .03f, Brass);
        foreach (var (x, z) in ((float, float)[])[(-1.14f, 1.52f), (-.92f, 1.62f), (-.70f, 1.52f)]) m
            .Part().Cone(new(x, -.46f, z), new(x, -.46f, z + .24f), .05f, .05f, Wax).Flame(new(x, -.46f, z + .24f), size: 1.2f);
        m.At(Frame.World);
    }

    /// <summary>Draws a signpost with eight arms that all point one way.</summary>
    static void AllOneWay(Model m)
    {
        m.Part().Tube([new(0, 0, 0), new(.05f, 0, 1.6f), new(-.03f, 0, 3.0f), new(.02f, 0, 4.1f)], .15f, .10f, Wood).Part().Ball(new(.02f, 0, 4.18f), .14f, Brass);
        for (int i = 0; i < 8; i++)
        {
            float z = 1.30f + i * .34f, lean = .10f * Sin(i * 2.3f), length = 1.12f + .26f * Sin(i * 1.7f + 1);
            var it = Frame.World.Move(.02f, -.14f - .02f * (i % 2), z).Turn(roll: -lean);
            m.At(it).Part().Box(new(length / 2 - .14f, 0, 0), new(length, .07f, .24f),
                new Material((i % 3) switch { 0 => Palette.Bone, 1 => Palette.Leather, _ => Palette.Ochre }, Lift: .02f, Grain: Workshop.Worn), round: .01f)
                .Limb(new(length - .16f, 0, .0f), new(length + .08f, 0, 0), .11f, .015f,
                    new Material((i % 3) switch { 0 => Palette.Bone, 1 => Palette.Leather, _ => Palette.Ochre }, Lift: .02f));
            for (int k = 0; k < 3; k++) m.Mark(new(.20f + k * .24f, -.06f, .01f), Palette.Midnight[1], 4, 1);
            m.At(Frame.World);
        }
    }
}
