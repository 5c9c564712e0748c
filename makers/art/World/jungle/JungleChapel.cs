namespace Art.World;

/// <summary>A chapel among the trunks. Its roof is still being collected for.</summary>
public static partial class Jungle
{
    /// <summary>They grew in rows. Somebody has sewn them cushions.</summary>
    static Sprite StumpPew() => Prop(m =>
    {
        m.Part(.04f).Cone(new(0, 0, 0), new(0, 0, .40f), .36f, .32f, Bark);
        Feet(m, .34f, .16f, 6);
        m.Part().Cone(new(0, 0, .39f), new(0, 0, .43f), .30f, .30f, Cut).Part(.02f).Blob(new(.01f, 0, .47f), new(.24f, .20f, .06f), new Material(Palette.Blood, Lift: .08f));
    }, 64);

    /// <summary>Laid for one, every evening. The candle is for whoever comes.</summary>
    /// <param name="isSaid">somebody has eaten, and folded the napkin</param>
    static Sprite AltarGrace(bool isSaid) => Prop(m =>
    {
        m.Part(.05f).Cone(new(0, 0, 0), new(0, 0, .62f), .74f, .66f, Bark);
        Feet(m, .70f, .34f, 9);
        m.Part().Cone(new(0, 0, .62f), new(0, 0, .66f), .64f, .64f, Cut).Part().Box(new(0, -.02f, .68f), new(.74f, .72f, .03f), Linen, .01f);
        m.Part().Cone(new(0, -.06f, .69f), new(0, -.06f, .73f), .17f, .22f, new Material(Palette.Frost, .5f, Lift: .14f))
            .Part().Limb(new(-.29f, -.2f, .71f), new(-.29f, .1f, .71f), .02f, .02f, Tin).Part().Limb(new(.29f, -.2f, .71f), new(.29f, .1f, .71f), .02f, .02f, Tin);
        m.Part().Cone(new(.14f, .26f, .68f), new(.14f, .26f, isSaid ? .78f : .90f), .06f, .05f, Wax);
        if (isSaid) m.Part().Box(new(0, -.06f, .76f), new(.18f, .14f, .05f), Red, .01f);
        else m.Flame(new(.14f, .26f, .93f), .9f);
        m.Part().Cone(new(-.2f, .26f, .70f), new(-.2f, .26f, .86f), .04f, .07f, new Material(Palette.Frost, .6f, Lift: .1f));
    }, 112);

    static Sprite RainBucket() => Prop(m => m.Part().Cone(new(0, 0, 0), new(0, 0, .40f), .17f, .24f, Tin)
        .Part().Cone(new(0, 0, .385f), new(0, 0, .41f), .20f, .20f, new Material(Palette.Teal, .5f, .1f, .04f))
        .Part().Tube([new(-.24f, 0, .38f), new(-.2f, -.18f, .28f), new(0, -.27f, .22f), new(.2f, -.18f, .28f), new(.24f, 0, .38f)], .018f, .018f, Iron)
        .Mark(new(-.04f, -.08f, .44f), Palette.Frost[5], 3, 1, .4f), 64);

    /// <summary>The red has stood at eleven dollars since the roof did.</summary>
    static Sprite RoofFund() => Centred(Surface.Paint(26, 46, Surface.Upright, (x, y) =>
    {
        if (x is 0 or 25 || y is 0 or 45) return new(Palette.Bark, .30f, 1);
        float bulb = Sqrt(Sq(x - 12.5f) + Sq(y - 37));
        if (bulb < 5 || x is 12 or 13 && y is > 25 and < 37) return new(Palette.Blood, .62f, 1);
        if (bulb < 6.2f || x is 11 or 14 && y is > 9 and < 37 || y == 9 && x is 12 or 13) return new(Palette.Night, .20f);
        if (x is > 16 and < 21 && y > 9 && y < 33 && y % 5 == 0) return new(Palette.Night, .24f);
        if (y is 4 or 6 && x is > 4 and < 21 && (x + y) % 4 != 0) return new(Palette.Night, .26f);
        return new(Palette.Bone, .60f - .06f * Surface.Noise(x, y, 7, 3), .5f);
    }));
}
