namespace Art.World;

/// <summary>Pictures for the fight against Shub-Niggurath: a wood of yews in the snow, and the things in it.</summary>
public static partial class OldestWood
{
    public static readonly Sheet Sheet = new("oldestwood", All);
    static readonly Material
        Fur = new(Palette.Night, Gloss: .06f, Lift: -.13f, Grain: p => .09f * Sin(p.X * 34 + 3 * Sin(p.Z * 9)) * Sin(p.Z * 12 + 4)),
        Bark = new(Palette.Felt, Gloss: .1f, Lift: -.08f, Grain: p => .10f * Sin(p.X * 30 + 2 * Sin(p.Z * 7))),
        Horn = new(Palette.Bone, Gloss: .2f, Lift: -.04f),
        Skull = new(Palette.Bone, Gloss: .15f, Lift: -.02f),
        Hoof = new(Palette.Felt, Gloss: .4f, Lift: -.16f),
        Hand = new(Palette.Violet, Gloss: .2f, Lift: .0f),
        Sleeve = new(Palette.Night, Gloss: .08f, Lift: -.20f, Grain: p => .07f * Sin(p.Z * 40 + 3 * Sin(p.X * 20))),
        Arm = new(Palette.Violet, Gloss: .1f, Lift: -.24f),
        Hair = new(Palette.Night, Gloss: .12f, Lift: -.22f),
        Glow = new(Palette.Violet, Glow: 1, Lift: .16f),
        Peeping = new(Palette.Gold, Glow: 1, Lift: .3f),
        Log = new(Palette.Night, Gloss: .1f, Lift: -.10f, Grain: p => .10f * Sin(p.Z * 46 + 2 * Sin(p.X * 5))),
        Pit = new(Palette.Night, Lift: -1),
        Snow = new(Palette.Steel, Lift: .22f),
        Trunk = new(Palette.Night, Gloss: .1f, Lift: -.12f, Grain: p => .12f * Sin(p.X * 50 + 2 * Sin(p.Z * 9))),
        Needles = new(Palette.Ooze, Gloss: .05f, Lift: -.12f, Grain: p => .05f * Sin(p.X * 26 + p.Z * 14)),
        Wood = new(Palette.Wood, Lift: -.04f, Grain: Workshop.Planks),
        Iron = new(Palette.Steel, Gloss: .2f, Lift: -.2f),
        Fire = new(Palette.Flame, Glow: 1, Lift: .2f);

    public static IEnumerable<(string, Sprite)> All() =>
    [
        ("shub_legs", Giants.Draw(Legs, 460, 420)), .. Giants.Strip("shub_body", 4, Body, 460, 420), ("shub_arms", Giants.Draw(Arms, 460, 420)),
        .. Giants.Strip("shub_hands", 8, Hands, 460, 420), ("feeling_hand", FeelingHand()),
        .. Enumerable.Range(0, 3).Select(i => ($"shub_head{i}", Giants.Draw(m => Head(m, i / 2f), 460, 480))),
        ("snow", Floor()),
        ("snow_yew", Yew(0)), ("snow_yew2", Yew(1)), ("snow_yew3", Yew(2)),
        ("young_yew", Young()), ("little_one_peeps", Young(eyes: 1)), ("little_one", Young(eyes: 1, legs: .22f)),
        ("snow_bush", Bush(0)), ("snow_bush2", Bush(1)),
        ("bare_ground", Bare().Centred()), ("bare_steps", Steps().Centred()), ("wood_drift", Drift()), ("tree_shade", Shade()),
        ("heart_yew", HeartYew(isOpen: false)), ("heart_yew_open", HeartYew(isOpen: true)),
        ("wood_altar", Altar()), ("milk_bowl", Bowl()), ("warm_spring", Spring().Centred()), ("mothers_sledge", Sledge()),
        ("fallen_yew", Fallen()), ("stump", Stump()), ("old_graves", Graves()),
    ];

    /// <summary>Draws four tiles of untrodden snow: low drifts, blue in their hollows.</summary>
    static Sprite Floor() => Surface.Paint(128, 128, Surface.Flat, (x, y) =>
    {
        if (Surface.Hash(x, y, 8) > .9988f) return new(Palette.Steel, .84f, Height: 0, Glow: .3f);
        float wave = (y + 7 * Sin(x * PI / 64) + 22 * Surface.Drift(x, y, 32, 3) + 256) % 32;
        return new(Palette.Steel, wave < 1.6f && Surface.Drift(x, y, 16, 9) > .56f ? .585f : wave is > 3 and < 5 && Surface.Drift(x, y, 16, 9) > .66f ? .455f : .51f);
    });

    /// <summary>Draws a drift of snow, lighter than the rest.</summary>
    static Sprite Drift() => Surface.Paint(128, 46, Surface.Flat, (x, y) =>
    {
        float u = (x - 64) / 64f, v = (y - 23) / 23f, d = Sqrt(u * u + v * v) + .5f * (Surface.Noise(x, y * 2, 24, 4) - .5f);
        return d > .80f ? default : new(Palette.Steel, d + .5f * v < .22f ? .665f : .585f, 3 * (1 - d));
    }).Centred();

    /// <summary>Draws the dark under the trees.</summary>
    static Sprite Shade() => Veil(124, 60, (x, y) =>
    {
        float d = Sqrt((x - 61.5f) * (x - 61.5f) / 3844 + (y - 29.5f) * (y - 29.5f) / 900) + .22f * (Surface.Noise(x, y, 9, 2) - .5f);
        return d switch { < .55f => Palette.Night[0].WithAlpha(120), < .78f => Palette.Night[0].WithAlpha(80), < .95f => Palette.Night[0].WithAlpha(40), _ => 0 };
    });

    static Sprite Bare() => Surface.Paint(96, 64, Surface.Flat, (x, y) =>
    {
        float dx = (x - 48) / 48f, dy = (y - 32) / 32f, d = Sqrt(dx * dx + dy * dy) + .75f * (Surface.Noise(x, y * 1.4f, 17, 2) - .5f);
        if (d > .78f) return default;
        if (d > .71f) return new(Palette.Steel, .36f, Height: 2); // where it thaws
        return Surface.Hash(x / 2, y / 2, 4) > .93f ? new(Palette.Moss, .30f, Height: 1) : new(Palette.Wood, .30f + .10f * (Surface.Noise(x, y, 7, 5) - .5f), Height: -.5f);
    });

    static Sprite Steps() => Surface.Paint(34, 44, Surface.Flat, (x, y) =>
    {
        foreach (var (u, v) in ((int, int)[])[(10, 35), (23, 27), (11, 15), (24, 8)])
        {
            float dx = (x - u) / 4.6f, dy = (y - v) / 6.4f, d = dx * dx + dy * dy;
            if (d < 1) return new(Palette.Wood, .34f + (y > v + 2 ? -.08f : 0), Height: -1);
            if (d < 1.7f) return new(Palette.Steel, .38f, Height: 1);
        }
        return default;
    });

    /// <summary>Draws a yew with snow on every bough.</summary>
    static Sprite Yew(int kind) => Prop(m =>
    {
        float lean = (kind - 1) * .10f;
        for (int i = 0; i < 4; i++)
            m.Part(.03f).Tube(Giants.Smooth([new((i - 1.5f) * .19f, -.08f * (i % 2), 0), new((i - 1.5f) * .10f + .06f * Sin(i * 2 + kind), 0, .6f),
                new((i - 1.5f) * .16f + lean, 0, 1.5f)], between: 4), .16f, .11f, Trunk);
        for (int i = 0; i < 5; i++) m.Part().Limb(new((i - 2) * .16f, -.05f, .12f), new((i - 2) * .30f, -.16f, .0f), .09f, .04f, Trunk);
        for (int tier = 0; tier < 5; tier++)
            for (int i = 0; i < 5 - tier / 2; i++)
            {
                float wide = .86f - .15f * tier,
                    n = 4 - tier / 2,
                    x = (i / n * 2 - 1) * wide * (.85f + .25f * Surface.Hash(i, tier, kind)) + lean * tier,
                    z = 1.34f + .50f * tier + .14f * Surface.Hash(i, tier, 7 + kind) - .20f * Abs(i / n * 2 - 1),
                    y = -.10f + .16f * Abs(i / n * 2 - 1);
                m.Part(.05f).Blob(new(x, y, z), new(.34f - .025f * tier, .28f, .19f), Needles)
                    .Limb(new(x, y - .1f, z - .02f), new(x * 1.30f, y - .2f, z - .34f), .15f, .015f, Needles)
                    .Limb(new(x - .12f, y - .14f, z - .02f), new(x * 1.1f - .16f, y - .24f, z - .30f), .12f, .015f, Needles);
                if (Surface.Hash(i, tier, 11 + kind) > .25f) m.Part(.03f).Blob(new(x - .05f, y + .06f, z + .15f), new(.20f - .02f * tier, .16f, .065f), Snow);
            }
        m.Part(.03f).Limb(new(lean * 5, 0, 3.6f), new(lean * 5.6f, 0, 4.1f), .17f, .02f, Needles)
            .Part().Limb(new(lean * 5.1f, 0, 3.86f), new(lean * 5.5f, 0, 4.08f), .08f, .02f, Snow);
    }, size: 224, pitch: 24);

    /// <summary>Draws a small yew, or one of Shub-Niggurath's young, which looks like it.</summary>
    /// <param name="eyes">0 for a tree</param>
    /// <param name="legs">how high it stands on its legs</param>
    static Sprite Young(float eyes = 0, float legs = 0) => Prop(m =>
    {
        if (legs > 0)
            foreach (int s in (int[])[-1, 1])
                m.Part(.02f).Limb(new(s * .13f, 0, .55f), new(s * .17f, 0, .07f), .075f, .05f, Trunk).Part().Blob(new(s * .18f, -.03f, .05f), new(.08f, .09f, .06f), Horn);
        m.At(Frame.World.Move(0, 0, legs));
        if (eyes > 0)
            foreach (int s in (int[])[-1, 1]) m.Part().Blob(new(s * .12f, -.27f, .80f), new(.055f, .05f, .065f), Peeping);
        m.Part().Limb(default, new(0, 0, .5f), .09f, .07f, Trunk);
        for (int tier = 0; tier < 4; tier++)
            for (int i = -1; i <= 1; i++)
                m.Part(.04f).Blob(new(i * (.30f - .07f * tier), .06f * Abs(i), .52f + .33f * tier - .06f * Abs(i)), new(.24f - .03f * tier, .2f, .17f), Needles)
                    .Part(.02f).Blob(new(i * (.30f - .07f * tier), .08f * Abs(i), .64f + .33f * tier - .06f * Abs(i)), new(.17f - .025f * tier, .15f, .07f), Snow);
    }, size: 128);

    static Sprite Bush(int kind) => Prop(m =>
    {
        for (int i = 0; i < 9; i++)
        {
            float a = (i - 4) / 4f + .1f * kind, tall = .34f + .30f * Surface.Hash(i, kind) - .12f * Abs(a);
            m.Part(.02f).Limb(new(a * .34f, .06f * (i % 3), .04f), new(a * .62f, .06f * (i % 3), tall), .13f, .03f, Needles);
            if (i % 2 == kind) m.Part(.02f).Blob(new(a * .54f, .07f * (i % 3), tall - .04f), new(.11f, .09f, .045f), Snow);
        }
        m.Part(.04f).Blob(new(-.2f, -.12f, .02f), new(.34f, .14f, .07f), Snow).Blob(new(.30f, -.10f, .02f), new(.28f, .12f, .06f), Snow);
    }, size: 96);

    /// <summary>Draws a yew with a glowing heart in its trunk, behind roots or without them.</summary>
    static Sprite HeartYew(bool isOpen) => Prop(m =>
    {
        m.Part(.10f)
            .Tube(Giants.Smooth([new(-.10f, .10f, .50f), new(-.02f, .10f, .8f), new(.05f, .10f, 1.24f), new(-.14f, .10f, 1.8f), new(-.02f, .08f, 2.3f)], 4), .62f, .34f, Trunk);
        foreach (int s in (int[])[-1, 1]) // two boughs, one of them broken
            m.Part(.05f).Tube(Giants.Smooth([new(s * .20f, .1f, 1.70f), new(s * .74f, .04f, 1.86f), new(s * (s > 0 ? 1.16f : .92f), .02f, s > 0 ? 2.36f : 1.98f)], 4), .20f,
                s > 0 ? .04f : .13f, Trunk);
        m.Part(.04f).Blob(new(.02f, -.40f, 1.24f), new(.43f, .10f, .41f), Trunk).Part().Blob(new(.02f, -.46f, 1.24f), new(.35f, .08f, .33f), Pit);
        m.Part(.03f).Ball(new(-.08f, -.50f, 1.32f), .125f, Glow).Ball(new(.10f, -.50f, 1.32f), .125f, Glow)
            .Limb(new(.01f, -.50f, 1.24f), new(.01f, -.50f, 1.03f), .15f, .02f, Glow);
        if (!isOpen)
            for (int i = 0; i < 4; i++) // roots before the heart, crossed like arms
            {
                float from = .86f + .20f * i, to = from + (i % 2 == 0 ? .22f : -.10f);
                m.Part(.01f).Tube(Giants.Smooth([new(-.56f, -.16f, from), new(-.22f, -.58f, from + (to - from) * .3f), new(.24f, -.58f, from + (to - from) * .7f),
                    new(.58f, -.16f, to)], between: 4), .075f, .055f, Trunk);
            }
        for (int i = 0; i < 7; i++)
            m.Part().Tube(Giants.Smooth([new((i - 3) * .17f, -.34f, .44f), new((i - 3) * .30f, -.60f, .14f), new((i - 3) * .46f, -.78f + .10f * Abs(i - 3), .0f)], 3), .17f, .03f,
                Trunk);
        for (int i = 0; i < 9; i++)
        {
            float a = (i - 4) / 4f;
            m.Part().Tube(Giants.Smooth([new(a * .26f, .05f, 2.1f), new(a * .70f, .05f, 2.55f - .2f * Abs(a)), new(a * 1.06f, .05f, 2.95f - .5f * Abs(a) + .2f * (i % 2))], 3),
                .11f, .015f, Trunk)
                .Part(.03f).Limb(new(a * .44f, .04f, 2.38f), new(a * .80f, .04f, 2.74f - .24f * Abs(a)), .055f, .035f, Snow);
        }
    }, size: 224, pitch: 24);

    static Sprite Altar() => Prop(m =>
    {
        m.Part(.04f).Box(new(0, 0, .18f), new(.9f, .5f, .36f), new Material(Palette.Stone, Grain: Workshop.Worn), round: .06f)
            .Part().Box(new(0, 0, .40f), new(1.14f, .66f, .10f), new Material(Palette.Stone, Lift: .06f), .03f).Part().Blob(new(.10f, .10f, .46f), new(.46f, .24f, .06f), Snow);
        m.Part(.01f).Cone(new(-.28f, -.1f, .45f), new(-.28f, -.1f, .62f), .12f, .17f, Palette.Leather)
            .Part().Cone(new(-.28f, -.1f, .60f), new(-.28f, -.1f, .63f), .14f, .14f, new Material(Palette.Bone, Glow: .5f, Lift: .2f));
        m.Part().Cone(new(.26f, -.12f, .46f), new(.26f, -.12f, .49f), .19f, .20f, Palette.Bone).Part().Blob(new(.26f, -.12f, .50f), new(.12f, .10f, .06f), Snow)
            .Part().Limb(new(.50f, .06f, .45f), new(.50f, .06f, .62f), .03f, .03f, Palette.Bone).Flame(new(.50f, .06f, .62f), size: .8f);
    }, size: 96);

    static Sprite Bowl() => Prop(m => m.Part(.02f).Cone(new(0, 0, .02f), new(0, 0, .24f), .17f, .31f, Palette.Leather)
        .Part().Cone(new(0, 0, .22f), new(0, 0, .26f), .26f, .26f, new Material(Palette.Bone, Glow: .5f, Lift: .2f)), size: 64);

    static Sprite Spring() => Surface.Paint(104, 66, Surface.Flat, (x, y) =>
    {
        float dx = (x - 52) / 52f,
            dy = (y - 33) / 33f,
            r = Sqrt(dx * dx + dy * dy),
            a = Atan2(dy, dx),
            stone = a * 4.2f + 20;
        float rim = .86f + .08f * Surface.Hash((int)stone, 3);
        if (r > rim) return default;
        if (r > .66f) return stone % 1 < .10f ? new(Palette.Stone, .14f) : new(Palette.Stone, .48f + .14f * Surface.Hash((int)stone, 5) + (r > rim - .06f ? .12f : 0), 2.5f);
        return new(Palette.Teal, Abs(Sin(r * 22 + Sin(a * 3))) < .16f ? .62f : .42f - .2f * r, Height: 0, Glow: .35f);
    });

    static Sprite Sledge() => Prop(m =>
    {
        foreach (float y in (float[])[-.26f, .26f])
            m.Part().Tube(Giants.Smooth([new(-.8f, y, .05f), new(.6f, y, .05f), new(.86f, y, .2f), new(.8f, y, .42f)], between: 4), .04f, .035f, Iron);
        for (int i = 0; i < 4; i++) m.Part().Box(new(-.05f, -.24f + .16f * i, .24f), new(1.4f, .13f, .05f), Wood, round: .01f);
        m.Part(.05f).Box(new(-.34f, 0, .46f), new(.56f, .44f, .38f), new Material(Palette.Leather), round: .06f)
            .Part(.05f).Blob(new(.26f, .02f, .42f), new(.30f, .24f, .18f), new Material(Palette.Blood, Lift: -.1f)).Part().Blob(new(-.34f, .02f, .68f), new(.26f, .2f, .05f), Snow)
            .Part().Cone(new(.62f, -.12f, .28f), new(.62f, -.12f, .48f), .08f, .08f, Fire).Part().Cone(new(.62f, -.12f, .48f), new(.62f, -.12f, .56f), .1f, .04f, Iron);
    }, size: 128);

    static Sprite Fallen() => Prop(m =>
    {
        m.Part(.03f).Tube(Giants.Smooth([new(-1.8f, 0, .34f), new(-.6f, .06f, .28f), new(.5f, .0f, .30f), new(1.6f, .12f, .22f)], between: 4), .34f, .17f, Log);
        for (int i = 0; i < 4; i++) m.Part(.04f).Blob(new(-1.3f + .66f * i, .06f, .58f - .055f * i), new(.36f - .03f * i, .15f, .08f), Snow);
        for (int i = 0; i < 7; i++) m.Part().Limb(new(-1.8f, 0, .3f), new(-2.05f + .05f * Sin(i), -.2f + .08f * i, .34f + .42f * Sin(i * 1.1f)), .09f, .015f, Trunk);
        for (int i = 0; i < 5; i++) m.Part().Limb(new(-.6f + .45f * i, -.05f, .36f), new(-.4f + .5f * i, -.24f + .3f * (i % 2), .82f), .06f, .012f, Trunk);
    }, size: 192);

    static Sprite Stump() => Prop(m => m.Part(.05f).Cone(new(0, 0, 0), new(0, 0, .42f), .42f, .30f, Trunk)
        .Part().Cone(new(0, 0, .41f), new(0, 0, .44f), .28f, .28f, new Material(Palette.Wood, Lift: .1f, Grain: p => .10f * Sin(Sqrt(p.X * p.X + p.Y * p.Y) * 90)))
        .Part().Blob(new(.08f, .08f, .47f), new(.22f, .15f, .05f), Snow).Part().Limb(new(-.16f, -.1f, .44f), new(-.3f, -.16f, .86f), .025f, .025f, Wood)
        .Part().Box(new(-.14f, -.1f, .46f), new(.2f, .05f, .12f), Iron, round: .01f), size: 96);

    static Sprite Graves() => Prop(m =>
    {
        for (int i = 0; i < 3; i++)
            m.Part(.03f).At(Frame.World.Move((i - 1) * .72f, .12f * (i % 2), 0).Turn(roll: .14f * (i - 1)))
                .Box(new(0, 0, .32f), new(.46f, .16f, .62f), new Material(Palette.Stone, Lift: -.04f, Grain: Workshop.Worn), round: .08f)
                .Part().Blob(new(0, 0, .64f), new(.20f, .10f, .05f), Snow).Part().Blob(new(0, -.14f, .02f), new(.34f, .16f, .07f), Snow)
                .Mark(new(0, -.1f, .42f), Palette.Stone[1], 6, 1).Mark(new(0, -.1f, .34f), Palette.Stone[1], 4, 1);
    }, size: 128);
}
