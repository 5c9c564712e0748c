namespace Art.World;

/// <summary>A chapel among the trunks.</summary>
public static partial class Jungle
{
    /// <summary>Draws a pew of tree stumps with cushions.</summary>
    static Sprite StumpPew() => Prop(m =>
    {
        m.Part(.04f).Cone(new(0, 0, 0), new(0, 0, .40f), .36f, .32f, Bark);
        Feet(m, .34f, .16f, 6);
        m.Part().Cone(new(0, 0, .39f), new(0, 0, .43f), .30f, .30f, Cut).Part(.02f).Blob(new(.01f, 0, .47f), new(.24f, .20f, .06f), new Material(Palette.Blood, Lift: .08f));
    }, size: 64);

    /// <summary>Draws an axe in a stump, whose handle has grown leaves.</summary>
    static Sprite ForgivenAxe()
    {
        const float Rise = 1.12f, Length = 2.6f, Scale = .84f;
        Vector3 along = new(-Cos(Rise), 0, Sin(Rise)),
            edge = new(-Sin(Rise), 0, -Cos(Rise)),
            head = new(.86f, -.10f, 1.86f),
            end = head + Length * along;
        var s = Prop(m =>
        {
            Material steel = new(Palette.Steel, Gloss: .35f, Lift: -.02f, Grain: Workshop.Worn),
                keen = new(Palette.Steel, Gloss: .6f, Lift: .26f),
                haft = new(Palette.Bark, Gloss: .1f, Lift: .12f, Grain: Furrows);
            m.Part(.05f).Cone(new(0, 0, 0), new(0, 0, .78f), 1.02f, .90f, Bark with { Lift = -.16f });
            Feet(m, .96f, .42f, 11);
            m.Part().Cone(new(0, 0, .78f), new(0, 0, .83f), .87f, .87f, Cut with { Lift = -.20f });
            m.Part(.03f).Limb(head - .44f * along, head + 1.4f * along, .10f, .085f, haft).Limb(head + 1.4f * along, end, .085f, .11f, haft);
            Vector3 At(float down, float up) => head + down * edge + up * along;
            Vector3[] plate = [At(-.36f, -.26f), At(-.36f, .26f), At(.34f, .22f), At(1.02f, .78f), At(1.22f, .30f), At(1.22f, -.30f), At(1.02f, -.78f), At(.34f, -.22f)];
            m.Part(.01f);
            for (int i = 0; i < plate.Length; i++) m.SkinWorld(At(.45f, 0), plate[i], plate[(i + 1) % plate.Length], steel, thick: .07f);
            m.Part(.01f);
            for (int i = 3; i < 6; i++) m.LimbWorld(plate[i], plate[i + 1], .10f, .10f, keen);
        }, size: 288, scale: Scale);
        s = s.Grown(24, 24, 8, 0);
        (float X, float Y) Pixel(Vector3 at) => (s.PivotX + 32 * Scale * at.X, s.PivotY - 26 * Scale * at.Z);
        for (int i = 0; i < 9; i++) // leaves on the handle
        {
            var (x, y) = Pixel(head + (1.15f + .16f * i) * along);
            s.Leaf(x, y, i % 2 == 0 ? 2.9f - .05f * i : .75f + .04f * i, 13 + 5 * Surface.Hash(i, 5), width: 7, Palette.Leaf, .52f + .10f * Surface.Hash(i, 6), 3);
        }
        var (tipX, tipY) = Pixel(end);
        // a flower at its end
        s.Tuft(tipX, tipY, 15, 10, 26, 13, Palette.Leaf, .66f, 7);
        for (int i = 0; i < 5; i++) s.Leaf(tipX - 13 + 6 * i, tipY - 7 + 9 * Surface.Hash(i, 9), PI / 2 + .5f * (2 - i), 5, width: 4.4f, Palette.Pale, .86f);
        return s;
    }

    /// <summary>Draws an altar that is laid for supper.</summary>
    /// <param name="isSaid">whether the altar is used up: the candle is out, and the napkin folded</param>
    static Sprite AltarGrace(bool isUsed) => Prop(m =>
    {
        m.Part(.05f).Cone(new(0, 0, 0), new(0, 0, .62f), .74f, .66f, Bark);
        Feet(m, .70f, .34f, 9);
        m.Part().Cone(new(0, 0, .62f), new(0, 0, .66f), .64f, .64f, Cut).Part().Box(new(0, -.02f, .68f), new(.74f, .72f, .03f), Linen, round: .01f);
        // a plate with knife and fork
        m.Part().Cone(new(0, -.06f, .69f), new(0, -.06f, .73f), .17f, .22f, new Material(Palette.Frost, Gloss: .5f, Lift: .14f))
            .Part().Limb(new(-.29f, -.2f, .71f), new(-.29f, .1f, .71f), .02f, .02f, Tin).Part().Limb(new(.29f, -.2f, .71f), new(.29f, .1f, .71f), .02f, .02f, Tin);
        m.Part().Cone(new(.14f, .26f, .68f), new(.14f, .26f, isUsed ? .78f : .90f), .06f, .05f, Wax);
        if (isUsed) m.Part().Box(new(0, -.06f, .76f), new(.18f, .14f, .05f), Red, round: .01f);
        else m.Flame(new(.14f, .26f, .93f), size: .9f);
        m.Part().Cone(new(-.2f, .26f, .70f), new(-.2f, .26f, .86f), .04f, .07f, new Material(Palette.Frost, Gloss: .6f, Lift: .1f));
    }, size: 112);

    static Sprite RainBucket() => Prop(m => m.Part().Cone(new(0, 0, 0), new(0, 0, .40f), .17f, .24f, Tin)
        .Part().Cone(new(0, 0, .385f), new(0, 0, .41f), .20f, .20f, new Material(Palette.Teal, Gloss: .5f, Glow: .1f, Lift: .04f))
        .Part().Tube([new(-.24f, 0, .38f), new(-.2f, -.18f, .28f), new(0, -.27f, .22f), new(.2f, -.18f, .28f), new(.24f, 0, .38f)], .018f, .018f, Iron)
        .Mark(new(-.04f, -.08f, .44f), Palette.Frost[5], 3, 1, glow: .4f), size: 64);

    /// <summary>Draws a thermometer that shows how much money there is for a new roof.</summary>
    static Sprite RoofFund() => Surface.Paint(26, 46, Surface.Upright, (x, y) =>
    {
        if (x is 0 or 25 || y is 0 or 45) return new(Palette.Bark, .30f, Height: 1);
        float bulb = Sqrt(Sq(x - 12.5f) + Sq(y - 37));
        if (bulb < 5 || x is 12 or 13 && y is > 25 and < 37) return new(Palette.Blood, .62f, Height: 1);
        if (bulb < 6.2f || x is 11 or 14 && y is > 9 and < 37 || y == 9 && x is 12 or 13) return new(Palette.Night, .20f);
        if (x is > 16 and < 21 && y > 9 && y < 33 && y % 5 == 0) return new(Palette.Night, .24f);
        if (y is 4 or 6 && x is > 4 and < 21 && (x + y) % 4 != 0) return new(Palette.Night, .26f);
        return new(Palette.Bone, .60f - .06f * Surface.Noise(x, y, 7, 3), Height: .5f);
    }).Centred();
}
