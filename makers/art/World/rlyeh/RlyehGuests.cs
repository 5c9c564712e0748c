namespace Art.World;

/// <summary>The drowned guests at their table, and their dinner.</summary>
public static partial class RlyehThings
{
    static void Plate(Model m, Vector3 at, float r = .2f) => m.Part().Cone(at, at + new Vector3(0, 0, .035f), r * .8f, r, China)
        .Part().Cone(at + new Vector3(0, 0, .035f), at + new Vector3(0, 0, .045f), r * .62f, r * .62f, new Material(Palette.Bone, Lift: -.12f));

    static void Cup(Model m, Vector3 at) => m.Part().Cone(at, at + new Vector3(0, 0, .12f), .05f, .085f, China)
        .Part().Cone(at + new Vector3(0, 0, .118f), at + new Vector3(0, 0, .125f), .06f, .06f, new Material(Palette.Leather, Lift: -.1f));

    static Sprite DinnerWeed() => Prop(m =>
    {
        m.Part(.08f).Blob(new(-.2f, .05f, 0), new(.62f, .36f, .09f), new Material(Palette.Moss, Lift: -.28f))
            .Blob(new(.36f, -.05f, 0), new(.44f, .30f, .07f), new Material(Palette.Moss, Lift: -.28f));
        Grow(m, new(-.52f, .20f, 0), 6, .66f, Weed, 1);
        Grow(m, new(.30f, .24f, 0), 7, .86f, Kelp, 2);
        m.At(Frame.World.Move(-.22f, -.04f, .10f).Turn(pitch: .35f, roll: .2f));
        Plate(m, default, .26f);
        m.At(Frame.World);
        Plate(m, new(.42f, -.10f, .07f), .19f);
        Cup(m, new(.42f, -.10f, .11f));
        // forks that grow like coral
        foreach (float x in (float[])[-.64f, .08f])
            m.Part(.005f).Limb(new(x, -.16f, .05f), new(x + .05f, -.12f, .56f), .024f, .024f, Silver)
                .Limb(new(x - .03f, -.12f, .58f), new(x - .02f, -.12f, .74f), .014f, .01f, Silver)
                .Limb(new(x + .05f, -.12f, .57f), new(x + .055f, -.12f, .76f), .014f, .01f, Silver)
                .Limb(new(x + .12f, -.12f, .58f), new(x + .13f, -.12f, .74f), .014f, .01f, Silver)
                .Limb(new(x - .03f, -.12f, .58f), new(x + .12f, -.12f, .58f), .018f, .018f, Silver);
        Grow(m, new(-.08f, -.30f, 0), 4, .34f, Weed, 5);
        Grow(m, new(.74f, -.14f, 0), 3, .44f, Weed, 6);
    }, size: 128);

    /// <summary>Draws a drowned guest at table, with his hat on.</summary>
    static void Guest(Model m, float x, float y, int who, bool isBack)
    {
        Ramp[] dress = [Palette.Night, Palette.Violet, Palette.Night, Dawn, Palette.Felt, Palette.Teal, Palette.Blood];
        Material coat = new(dress[who % 7], Lift: -.06f),
            skin = new(Abyss, Gloss: .2f, Lift: .16f),
            hat = new((who % 3) switch { 1 => Dawn, 2 => Palette.Leather, _ => Palette.Night }, Lift: -.04f);
        m.Part(.05f).Blob(new(x, y, 1.00f), new(.28f, .17f, .34f), coat).Limb(new(x - .24f, y, 1.16f), new(x + .24f, y, 1.16f), .11f, .11f, coat);
        m.Part(.03f).Ball(new(x, y - .02f, 1.50f), .19f, skin);
        if (who % 3 == 1) m.Part(.02f).Blob(new(x, y + .03f, 1.60f), new(.215f, .20f, .14f), hat);
        else m.Part(.01f).Cone(new(x, y + .04f, 1.67f), new(x, y + .04f, 1.70f), .26f, .25f, hat)
            .Cone(new(x, y + .04f, 1.70f), new(x, y + .04f, who % 3 == 0 ? 2.0f : 1.86f), .17f, .16f, hat);
        if (isBack) return;
        m.Part().Box(new(x, y - .16f, 1.10f), new(.16f, .05f, .24f), Linen, round: .01f).Mark(new(x - .085f, y - .23f, 1.55f), Palette.Eerie[5], 2, 2, glow: 1)
            .Mark(new(x + .085f, y - .23f, 1.55f), Palette.Eerie[5], 2, 2, glow: 1);
        // a beard of weed
        for (int i = 0; i < 3; i++) m.Part(.01f).Limb(new(x - .07f + .07f * i, y - .18f, 1.42f), new(x - .10f + .10f * i, y - .22f, 1.26f - .04f * (i % 2)), .035f, .015f, skin);
        foreach (int s in (int[])[-1, 1])
            m.Part(.02f).Limb(new(x + s * .28f, y - .02f, 1.08f), new(x + s * .25f, y - .34f, .86f), .08f, .06f, coat).Ball(new(x + s * .24f, y - .37f, .87f), .065f, skin);
    }

    static void DiningChair(Model m, float x, float y, bool isBack)
    {
        Material frame = new(Palette.Wood, Gloss: .1f, Lift: .0f), seat = new(Dawn, Lift: -.14f);
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(x + s * .26f, y, 0), new(x + s * .27f, y + (isBack ? -.05f : .05f), 1.16f), .04f, .035f, frame);
        m.Part().Box(new(x, y, .50f), new(.58f, .40f, .08f), frame, round: .02f).Part(.02f).Box(new(x, y + (isBack ? -.04f : .04f), .88f), new(.46f, .05f, .42f), seat, round: .03f)
            .Part().Limb(new(x - .28f, y, 1.16f), new(x + .28f, y, 1.16f), .05f, .05f, frame);
    }

    /// <summary>Draws the guest of a seat. Those of the near side, from the sixth on, are seen from behind, with their chairs.</summary>
    static Sprite Diner(int who) => Prop(m =>
    {
        Guest(m, 0, 0, who, isBack: who > 5);
        if (who > 5) DiningChair(m, 0, -.16f, isBack: true);
    }, size: 96);

    /// <summary>Draws a table for twelve, whose soup hangs above the plates.</summary>
    static Sprite DrownedTable() => Prop(m =>
    {
        Material cloth = new(Palette.Bone, Lift: -.30f, Grain: p => p.Z < .30f ? (Sin(p.X * 16) > .3f ? -.16f : -.04f)
                : Abs(p.Y) < .20f ? (Abs(p.Y) > .16f ? .16f : -.14f)
                : Surface.Noise(p.X * 20 + 300, p.Y * 30 + 99, 8, 3) > .70f ? -.10f : 0),
            soup = new(Palette.Gold, Gloss: .6f, Glow: .6f, Lift: .0f),
            rim = new(Abyss, Gloss: .3f, Lift: .10f);
        for (int i = 0; i < 6; i++)
        {
            float x = -4.75f + i * 1.9f;
            DiningChair(m, x, 1.34f, isBack: false);
        }
        m.Part(.02f).Box(new(0, 0, .40f), new(12.0f, 1.50f, .76f), cloth, round: .06f);
        // folds
        for (int i = 0; i < 12; i++)
            m.Part(.03f).Limb(new(-5.7f + i * 1.03f, -.75f, .72f), new(-5.72f + i * 1.03f, -.81f, .10f + .12f * Surface.Hash(i, 3)), .05f, .07f, new(Palette.Bone, Lift: -.28f));
        for (int i = 0; i < 12; i++)
        {
            float x = -4.75f + i % 6 * 1.9f, y = i < 6 ? .40f : -.46f, high = .98f + .05f * Surface.Hash(i, 4);
            m.Part().Cone(new(x, y, .78f), new(x, y, .81f), .22f, .27f, rim).Part().Cone(new(x, y, .81f), new(x, y, .825f), .20f, .20f, China);
            m.Part().Box(new(x - .36f, y, .80f), new(.04f, .28f, .02f), Silver, round: 0).Part().Box(new(x + .36f, y, .80f), new(.04f, .28f, .02f), Silver, round: 0);
            m.Part(.02f).Blob(new(x, y, high), new(.17f, .14f, .05f), soup).Part().Ball(new(x + .10f, y, high + .12f), .03f, soup);
        }
        foreach (float x in (float[])[-3.8f, 0, 3.8f])
        {
            m.Part(.02f).Cone(new(x, 0, .78f), new(x, 0, .84f), .16f, .10f, Silver).Limb(new(x, 0, .84f), new(x, 0, 1.26f), .035f, .03f, Silver)
                .Part(.01f).Tube([new(x - .3f, 0, 1.34f), new(x - .2f, 0, 1.18f), new(x, 0, 1.14f), new(x + .2f, 0, 1.18f), new(x + .3f, 0, 1.34f)], .03f, .03f, Silver);
            foreach (float dx in (float[])[-.3f, 0, .3f]) m.Part().Limb(new(x + dx, 0, 1.32f), new(x + dx, 0, 1.50f), .04f, .035f, Linen).Flame(new(x + dx, 0, 1.52f), size: .8f);
        }
        foreach (float x in (float[])[-1.9f, 1.9f])
            m.Part(.02f).Blob(new(x, 0, .84f), new(.44f, .24f, .05f), Silver).Part(.02f).Blob(new(x, 0, .92f), new(.28f, .14f, .12f), new(Dawn, Gloss: .4f, Lift: -.10f))
                .Limb(new(x + .28f, 0, .94f), new(x + .42f, 0, 1.0f), .03f, .08f, new(Dawn, Gloss: .4f, Lift: -.10f));
        for (int i = 6; i < 12; i++)
        {
            float x = -4.75f + i % 6 * 1.9f;
            DiningChair(m, x, -1.22f, isBack: true);
        }
        for (int i = 0; i < 7; i++) Grow(m, new(-5.7f + i * 1.9f, -.88f, 0), 4, .5f, i % 2 == 0 ? Weed : Kelp, 20 + i);
    }, size: 440);

    static Sprite TeaTrolley() => Prop(m =>
    {
        foreach (float x in (float[])[-.5f, .5f])
            m.Part().Cone(new(x, -.26f, .14f), new(x, -.20f, .14f), .14f, .14f, Brass).Part().Limb(new(x, -.22f, .14f), new(x, -.22f, .9f), .03f, .03f, Brass)
                .Part().Limb(new(x, .22f, .14f), new(x, .22f, .9f), .03f, .03f, Brass);
        m.Part().Box(new(0, 0, .32f), new(1.1f, .5f, .05f), Teak, round: .02f).Part().Box(new(0, 0, .78f), new(1.2f, .56f, .05f), Teak, round: .02f)
            .Part().Box(new(0, -.02f, .82f), new(.9f, .5f, .03f), Linen, round: .01f);
        m.Part(.03f).Blob(new(-.26f, .02f, 1.02f), new(.19f, .17f, .18f), Silver).Cone(new(-.26f, .02f, 1.16f), new(-.26f, .02f, 1.26f), .08f, .03f, Silver)
            .Limb(new(-.1f, .02f, 1.0f), new(.04f, .02f, 1.16f), .04f, .025f, Silver);
        Cup(m, new(.16f, -.08f, .84f));
        Cup(m, new(.38f, .06f, .84f));
        Plate(m, new(0, 0, .36f), .18f);
    }, size: 112);
}
