namespace Art.World;

/// <summary>Things of the room with the band: its floor, and chairs with instruments that play by themselves.</summary>
public static partial class RlyehRooms
{
    static (string, Sprite)[] Table() =>
    [
        ("band_floor", BandFloor()), ("band_chair", BandChair(0)), ("band_chair2", BandChair(1)), ("band_chair3", BandChair(2)), ("band_chair4", BandChair(3)),
        ("triangle", Triangle()), ("prompter_hood", PrompterHood()), ("same_corner", SameCorner()),
        .. Dinner(),
    ];

    /// <summary>Draws the waxed floor before the band.</summary>
    static Sprite BandFloor() => Flat(232, 140, (x, y) =>
    {
        float dx = (x - 115.5f) / 114, dy = (y - 64.5f) / 63, far = Sqrt(dx * dx + dy * dy), turn = (Atan2(dy, dx) / PI + 1) * 14;
        if (far > 1)
        {
            float front = Sqrt(dx * dx + Sq((y - 72.5f) / 63f)); // the side of the floor, which is a low stage
            if (front > 1 || y < 64) return default;
            return turn % 1 is > .38f and < .62f ? new(Palette.Flame, .80f, Height: 0, Glow: 1) : new(Palette.Leather, turn % 1 is < .06f or > .94f ? .10f : .24f);
        }
        if (far > .95f) return new(Palette.Gold, far > .98f ? .52f : .34f, Height: 2);
        if (far < .20f) return far > .17f ? new(Palette.Gold, .36f, Height: 1) : new(Dawn, Abs(dx) * 114 % 6 < 3 == Abs(dy) * 63 % 6 < 3 ? .44f : .34f, Height: .5f);
        float board = turn * 2 % 1;
        if (board < .04f || board > .97f || far is > .56f and < .575f) return new(Palette.Leather, .14f);
        return new(far > .575f ? Palette.Leather : Palette.Wood, .33f + .10f * Surface.Hash((int)(turn * 2), far > .575f ? 1 : 2, 5)
            - (Surface.Noise(x, y, 10, 2) > .7f ? .03f : 0), Height: .6f);

    });

    /// <summary>Draws a chair with an instrument that plays by itself.</summary>
    static Sprite BandChair(int instrument) => Prop(m =>
    {
        foreach (float x in (float[])[-.28f, .28f])
            m.Part().Limb(new(x, .22f, 0), new(x, .28f, 1.12f), .04f, .035f, Black).Part().Limb(new(x, -.22f, 0), new(x, -.22f, .44f), .04f, .04f, Black);
        m.Part(.02f).Box(new(0, 0, .46f), new(.64f, .54f, .10f), Velvet, round: .04f).Part(.02f).Box(new(0, .26f, .92f), new(.52f, .07f, .38f), Velvet, round: .04f);
        switch (instrument)
        {
            case 0: // a tuba
                m.Part(.02f).Tube([new(.1f, -.1f, .60f), new(-.22f, -.14f, .66f), new(-.24f, -.14f, 1.0f), new(.06f, -.14f, 1.08f), new(.14f, -.14f, .76f),
                    new(-.02f, -.14f, .66f)], .07f, .09f, Brass)
                    .Part().Cone(new(.04f, -.10f, .98f), new(.20f, -.12f, 1.56f), .10f, .34f, Brass)
                    .Part().Cone(new(.20f, -.12f, 1.555f), new(.205f, -.12f, 1.57f), .28f, .28f, Dark);
                break;
            case 1: // a cello
                m.Part(.05f).Blob(new(0, -.24f, .56f), new(.28f, .10f, .24f), Teak).Blob(new(0, -.24f, .92f), new(.22f, .09f, .20f), Teak)
                    .Part(.01f).Limb(new(0, -.24f, 1.0f), new(.04f, -.16f, 1.66f), .045f, .035f, Black).Ball(new(.05f, -.16f, 1.72f), .07f, Teak)
                    .Mark(new(0, -.36f, .72f), Palette.Ink, 1, 9).Part().Limb(new(-.46f, -.34f, .66f), new(.44f, -.34f, .80f), .018f, .018f, Linen);
                break;
            case 2: // a drum
                m.Part().Cone(new(0, -.10f, .50f), new(0, -.10f, .86f), .34f, .34f, Velvet).Part().Cone(new(0, -.10f, .86f), new(0, -.10f, .90f), .36f, .35f, Paper)
                    .Part().Limb(new(-.24f, -.2f, .94f), new(.12f, -.06f, 1.10f), .02f, .02f, Oak)
                    .Part().Limb(new(.26f, -.2f, .94f), new(-.02f, -.06f, 1.14f), .02f, .02f, Oak);
                break;
            default: // a violin
                m.Part(.04f).Blob(new(-.08f, -.14f, .62f), new(.18f, .12f, .07f), Teak).Blob(new(.12f, -.12f, .64f), new(.14f, .10f, .06f), Teak)
                    .Part().Limb(new(.2f, -.12f, .66f), new(.48f, -.06f, .74f), .03f, .025f, Black)
                    .Part().Limb(new(-.32f, -.22f, .86f), new(.28f, -.12f, .78f), .015f, .015f, Linen);
                break;
        }
    }, size: 96);

    static Sprite Triangle() => Prop(m =>
    {
        m.Part(.02f).Cone(new(0, 0, 0), new(0, 0, .06f), .22f, .17f, Dim).Limb(new(0, 0, .05f), new(0, 0, 1.36f), .035f, .03f, Brass)
            .Limb(new(0, 0, 1.36f), new(0, -.16f, 1.40f), .03f, .03f, Brass);
        m.Part(.01f).Tube([new(.05f, -.2f, 1.26f), new(.27f, -.2f, .84f), new(-.25f, -.2f, .84f), new(-.01f, -.2f, 1.24f)], .035f, .035f,
            new Material(Palette.Steel, Gloss: .5f, Glow: .3f, Lift: .12f));
    }, size: 80);

    /// <summary>Draws a prompter's hood in the shape of a shell.</summary>
    static Sprite PrompterHood() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .06f), new(1.8f, .8f, .12f), Teak, round: .03f).Part(.03f).Blob(new(0, .06f, .12f), new(.86f, .40f, .84f), Rose);
        for (int i = 0; i < 7; i++)
        {
            float a = PI * (i + .5f) / 7;
            m.Part(.02f).Tube([new(0, -.30f, .14f), new(Cos(a) * .50f, -.30f, .14f + Sin(a) * .58f), new(Cos(a) * .84f, -.12f, .14f + Sin(a) * .86f)], .04f, .10f,
                new Material(Dawn, Gloss: .2f, Lift: .04f));
        }
        m.Part().Blob(new(0, -.40f, .24f), new(.42f, .08f, .26f), Lamp).Part().Box(new(0, -.44f, .16f), new(.40f, .06f, .05f), Paper, round: 0);
    }, size: 112);

    /// <summary>Draws a glowing corner, which is a passage to another.</summary>
    static Sprite SameCorner() => Flat(56, 56, (x, y) =>
    {
        float near = Math.Min(x, y), far = x + y;
        if (far > 58 + 6 * Surface.Noise(x, y, 6, 2)) return default;
        if (near < 2) return new(Palette.Eerie, .62f, Height: 0, Glow: 1);
        int ring = (int)(near + 3 * Sin(far * .12f)) % 9;
        if (ring == 0) return new(Palette.Eerie, .44f, Height: 0, Glow: .7f);
        return ring == 1 ? new(Palette.Eerie, .20f, Height: 0, Glow: .3f) : new(Abyss, .02f + .004f * near);
    });
}
