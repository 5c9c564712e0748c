namespace Art.World;

/// <summary>Things that appear in the desert once something has happened there: a fallen tent, a bucket, a spade, and a pair of trousers.</summary>
public static class DesertFinds
{
    static readonly Material Cloth = new(Palette.Canvas, Lift: -.16f, Grain: p => (p.X * .8f + p.Y * 1.3f + .2f * Sin(p.Y * 5) + 9) % .42f < .07f ? -.16f : .04f * Sin(p.X * 7)),
        Stripe = new(Palette.Ochre, Lift: -.04f), Rope = new(Palette.Ochre, Lift: .04f), Pole = new(Palette.Leather, Lift: .06f), Red = new(Palette.Blood, Lift: .1f),
        Wood = new(Palette.Wood, Lift: .02f, Grain: Workshop.Planks),
        Iron = new(Palette.Steel, Gloss: .3f, Lift: -.08f), Brass = new(Palette.Gold, Gloss: .5f, Lift: .04f), Paper = new(Palette.Bone, Lift: .06f),
        Noon = new(Palette.Bone, Glow: 1, Lift: .35f);

    public static IEnumerable<(string, Sprite)> All() =>
    [
        ("mess_tent_flat", Prop(FlatTent, size: 288)), ("left_spade", Prop(Spade, size: 96)), ("bucket", Prop(Bucket, size: 96)),
        ("pressed_trousers", Prop(Trousers, size: 96)), ("noon_lamp", Prop(NoonLamp, size: 96)), ("gilt_card", Card()), ("flying_sand", Streak()),
        ("sand_air", Surface.Paint(32, 32, Surface.Flat, (x, y) => new(Palette.Sand, .74f))),
        ("last_panel", Panel(isCarved: false)), ("painted_hero", Panel(isCarved: true)),
    ];

    /// <summary>Draws the mess tent after it fell. What was set on the table can still be made out.</summary>
    static void FlatTent(Model m)
    {
        m.Part(.10f);
        for (int i = 0; i < 15; i++)
        {
            float x = -2.7f + .39f * i, y = .25f * Sin(i * 1.9f);
            m.Blob(new(x, y, .03f), new(.46f, 1.0f + .16f * Sin(i * 2.7f), .10f + .07f * Surface.Hash(i, 3)), i % 3 == 1 ? Stripe : Cloth);
        }
        // the table, a bottle, somebody's hat
        m.Part(.06f).Blob(new(.2f, -.1f, .26f), new(1.3f, .3f, .12f), Cloth).Blob(new(-.5f, -.14f, .38f), new(.12f, .10f, .12f), Cloth)
            .Blob(new(.66f, -.1f, .38f), new(.15f, .12f, .09f), Cloth);
        m.Part().Limb(new(-2.9f, -.5f, .1f), new(-.9f, -1.0f, .05f), .05f, .045f, Pole).Part().Limb(new(1.2f, .9f, .12f), new(3.0f, .5f, .05f), .05f, .045f, Pole);
        foreach (float x in (float[])[-1.7f, .1f, 1.9f]) m.Part().SkinWorld(new(x, -.95f, .05f), new(x + .34f, -1.02f, .05f), new(x + .08f, -.78f, .12f), Red, thick: .02f);
        for (int i = 0; i < 4; i++) m.Part().Tube([new(-2.2f + i * 1.4f, -.8f, .04f), new(-2.4f + i * 1.4f, -1.1f, .03f), new(-2.1f + i * 1.4f, -1.3f, .03f)], .02f, .02f, Rope);
    }

    static void Spade(Model m) => m.Part().Limb(new(0, 0, .02f), new(.12f, .06f, .96f), .035f, .03f, Wood)
        .Part().Limb(new(.0f, .04f, .98f), new(.24f, .08f, .98f), .03f, .03f, Wood).Part(.08f).Blob(new(0, -.02f, .0f), new(.36f, .24f, .12f),
        new Material(Palette.Sand, Lift: -.02f)).Part().Box(new(0, .0f, .14f), new(.22f, .04f, .18f), Iron, round: .02f);

    static void Bucket(Model m)
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .46f), .21f, .27f, Wood).Part().Cone(new(0, 0, .08f), new(0, 0, .12f), .235f, .24f, Iron)
            .Part().Cone(new(0, 0, .36f), new(0, 0, .40f), .27f, .275f, Iron);
        m.Part().Cone(new(0, 0, .44f), new(0, 0, .46f), .22f, .22f, new Material(Palette.Frost, Gloss: .6f, Glow: .8f, Lift: .1f))
            .Part().Tube([new(-.27f, 0, .44f), new(-.2f, 0, .70f), new(0, 0, .78f), new(.2f, 0, .70f), new(.27f, 0, .44f)], .02f, .02f, Iron);
        m.Mark(new(-.05f, -.29f, .24f), Palette.Ink, 2, 4).Mark(new(.07f, -.29f, .24f), Palette.Ink, 4, 2);
    }

    static void Trousers(Model m)
    {
        m.Part(.03f).Box(new(0, 0, .06f), new(.9f, .52f, .11f), new Material(Palette.Moss, Lift: -.06f), round: .05f)
            .Part(.03f).Box(new(.02f, .02f, .17f), new(.86f, .48f, .10f), new Material(Palette.Moss, Lift: .04f), round: .05f)
            .Part().Box(new(0, -.02f, .23f), new(.84f, .03f, .02f), new Material(Palette.Moss, Lift: .18f), round: 0);
        m.Part().Box(new(.26f, -.10f, .24f), new(.24f, .18f, .02f), Paper, round: 0).Mark(new(.26f, -.12f, .27f), Palette.Blood[3], 4, 1)
            .Part().Ball(new(-.34f, .02f, .23f), .035f, Brass);
    }

    /// <summary>Draws a lamp with noon in its glass.</summary>
    static void NoonLamp(Model m)
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .52f), .20f, .13f, Wood).Part().Cone(new(0, 0, .52f), new(0, 0, .60f), .17f, .15f, Brass)
            .Part(.02f).Blob(new(0, 0, .82f), new(.19f, .19f, .22f), Noon).Part().Cone(new(0, 0, 1.02f), new(0, 0, 1.14f), .13f, .03f, Brass);
        for (int i = 0; i < 8; i++)
            m.Part().Limb(new(.22f * Cos(i * PI / 4), -.02f, .82f + .25f * Sin(i * PI / 4)), new(.31f * Cos(i * PI / 4), -.02f, .82f + .35f * Sin(i * PI / 4)), .02f, .006f, Brass);
    }

    static Sprite Card()
    {
        return Surface.Paint(8, 6, Surface.Upright, (x, y) => x is 0 or 7 || y is 0 or 5 ? new(Palette.Gold, .7f) : y == 2 && x is > 1 and < 6 ? new(Palette.Midnight, .4f)
            : new(Palette.Bone, .95f)).Centred();
    }

    static Sprite Streak() => Veil(84, 9, (x, y) =>
    {
        float u = x / 84f, v = (y - 4 - 1.4f * Sin(x * .09f)) / 4f, thick = Sin(u * PI) * (1 - v * v);
        return thick <= .08f ? default : (new(Palette.Sand, v < 0 ? 1 : .52f), .8f * thick);
    }).PivotAt(42, 4);

    /// <summary>Draws a blank stone panel and a chisel, or the panel with somebody carved into it.</summary>
    static Sprite Panel(bool isCarved)
    {
        const int W = 40, H = 50;
        return Surface.Paint(W, H, Surface.Upright, (x, y) =>
        {
            if (x < 2 || y < 2 || x > W - 3 || y > H - 3) return new(Palette.Ochre, .48f, Height: 1);
            float dx = Abs(x - 19.5f), head = dx * dx + (y - 15) * (y - 15);
            bool hat = y is > 7 and < 12 && dx < (y > 10 ? 8 : 5),
                body = y is > 20 and < 36 && dx < 4 + .12f * (y - 20),
                legs = y is >= 36 and < 44 && dx is > 1 and < 5,
                arm = y is > 23 and < 27 && x is > 22 and < 33;
            if (isCarved && (head < 22 || body || arm)) return new(Palette.Midnight, .30f, Height: 1);
            if (isCarved && (hat || legs)) return new(hat ? Palette.Blood : Palette.Sand, .60f, Height: 1);
            if (!isCarved && (head < 24 || body || legs) && !(head < 14 || dx < 2 && body)) return new(Palette.Ochre, .68f, Height: .5f); // measuring lines
            return new(Palette.Ochre, (y > H - 7 ? .42f : .58f) - (Surface.Noise(x, y, 9, 12) > .66f ? .06f : 0), Height: .6f, Glow: .05f);
        }).Centred();
    }
}
