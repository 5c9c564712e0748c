namespace Art.World;

/// <summary>Draws the cave of Pickman, a ghoul who paints.</summary>
public static partial class Backstage
{
    static (string, Sprite)[] Studio() =>
    [
        ("pickman_rock", Rock()), ("pickman_cave", Cave()), ("pickman_easel", Easel()), ("paint_table", PaintTable()), ("models_altar", ModelsAltar()), ("from_life", FromLife(0)),
        ("from_life2", FromLife(1)),
    ];

    /// <summary>Adds a heap of rocks.</summary>
    static void Stone(Model m, int seed, float width, float high)
    {
        for (int i = 0; i < 6; i++)
        {
            float x = (Surface.Hash(i, 1, seed) - .5f) * width,
                y = (Surface.Hash(i, 2, seed) - .5f) * .4f,
                tall = high * (1 - Abs(x) / width * 1.2f) * (.8f + .3f * Surface.Hash(i, 3, seed));
            m.At(Frame.World.Move(x, y, tall * .42f).Turn(yaw: Surface.Hash(i, 4, seed) * 3, pitch: (Surface.Hash(i, 5, seed) - .5f) * .5f))
                .Part().Box(default, new(.72f + .2f * Surface.Hash(i, 6, seed), .62f, tall), Slate, round: .08f);
        }
        m.At(Frame.World);
    }

    static Sprite Rock() => Prop(m => Stone(m, 4, 1.5f, 1.25f), size: 128);

    /// <summary>Draws the mouth of a cave, with a coat beside it.</summary>
    static Sprite Cave() => Prop(m =>
    {
        foreach (int side in (int[])[-1, 1])
        {
            m.At(Frame.World.Move(side * 1.0f, 0, .62f).Turn(yaw: side * .3f, pitch: .06f))
                .Part().Box(default, new(.72f, .74f, 1.3f), Slate, round: .1f).At(Frame.World.Move(side * 1.32f, -.1f, .3f).Turn(yaw: side * .7f))
                .Part().Box(default, new(.5f, .5f, .66f), Slate, round: .08f);
            m.At(Frame.World.Move(side * .62f, .06f, 1.5f).Turn(yaw: side * .2f, roll: side * .4f)).Part().Box(default, new(.9f, .7f, .62f), Slate, round: .1f);
        }
        m.At(Frame.World.Move(.04f, .1f, 1.86f).Turn(yaw: .5f)).Part().Box(default, new(.86f, .7f, .6f), Slate, round: .1f).At(Frame.World);
        m.Part(.06f).Box(new(0, .1f, .5f), new(1.3f, .3f, 1.0f), new Material(Palette.Night, Lift: -.6f), round: .02f)
            .Blob(new(0, .1f, 1.0f), new(.66f, .15f, .5f), new Material(Palette.Night, Lift: -.6f));
        m.Part().Cone(new(.3f, -.2f, .9f), new(.3f, -.2f, 1.02f), .05f, .05f, Brass).Mark(new(-.2f, -.2f, .66f), Palette.Gold[4], 2, 2, glow: 1)
            .Mark(new(-.04f, -.2f, .66f), Palette.Gold[4], 2, 2, glow: 1);
    }, size: 160, pitch: 26);

    /// <summary>Draws an easel with a portrait that has no face.</summary>
    static Sprite Easel() => Prop(m =>
    {
        foreach (int side in (int[])[-1, 1]) m.Part().Limb(new(side * .44f, -.1f, .03f), new(side * .12f, .06f, 1.7f), .035f, .03f, Deal);
        m.Part().Limb(new(0, .5f, .03f), new(0, .08f, 1.6f), .03f, .03f, Deal).Part().Box(new(0, -.06f, .62f), new(.96f, .14f, .07f), Deal, round: .01f);
        m.At(Frame.World.Move(0, -.03f, 1.18f).Turn(pitch: -.1f)).Part().Box(default, new(.92f, .06f, 1.08f), Linen, round: .01f)
            .Part().Box(new(0, -.03f, 0), new(.82f, .03f, .98f), new Material(Palette.Moss, Lift: -.14f), round: 0);
        m.Part(.01f).Box(new(0, -.05f, -.3f), new(.46f, .02f, .38f), new Material(Palette.Night, Lift: .06f), .04f).Part().Box(new(0, -.06f, -.1f), new(.17f, .02f, .08f), Linen, 0)
            .Part().Blob(new(0, -.05f, .13f), new(.14f, .02f, .19f), Linen).Part().Limb(new(.3f, -.06f, -.44f), new(.3f, -.06f, .14f), .022f, .022f, Deal)
            .Part().Box(new(.3f, -.06f, .22f), new(.13f, .02f, .17f), Tin, round: .02f);
        m.At(Frame.World);
    }, size: 128, pitch: 24);

    static Sprite PaintTable() => Prop(m =>
    {
        Workshop.Legs(m, .68f, .3f, .62f, Deal, thick: .045f);
        m.Part().Box(new(0, 0, .66f), new(1.6f, .8f, .08f), new Material(Palette.Leather, Lift: -.04f,
            Grain: p => Surface.Hash((int)((p.X + 4) * 9), (int)((p.Y + 4) * 9), 3) > .82f ? .2f : 0), round: .02f);
        Ramp[] paint = [Palette.Blood, Palette.Gold, Palette.Frost, Palette.Moss, Palette.Bone, Palette.Violet];
        for (int i = 0; i < 6; i++)
            // pots of paint
            m.Part().Cone(new(-.62f + i * .2f, .18f - .1f * (i % 2), .7f), new(-.62f + i * .2f, .18f - .1f * (i % 2), .86f), .075f, .075f, Tin)
                .Part().Blob(new(-.62f + i * .2f, .18f - .1f * (i % 2), .86f), new(.06f, .06f, .02f), new Material(paint[i], Lift: .1f));
        // a jar with brushes
        m.Part().Cone(new(.58f, .1f, .7f), new(.58f, .1f, .96f), .1f, .12f, new Material(Palette.Bone, Lift: -.1f));
        for (int i = 0; i < 4; i++)
            m.Part().Limb(new(.54f + i * .03f, .1f, .94f), new(.42f + i * .11f, .08f + .04f * i, 1.32f), .018f, .018f, Deal)
                .Ball(new(.42f + i * .11f, .08f + .04f * i, 1.34f), .035f, new Material(paint[i], Lift: .06f));
        // a palette
        m.Part().Blob(new(.12f, -.2f, .72f), new(.3f, .19f, .025f), Deal);
        for (int i = 0; i < 5; i++) m.Part().Blob(new(-.06f + .1f * i, -.16f - .07f * (i % 2), .745f), new(.04f, .035f, .02f), new Material(paint[i], Lift: .14f));
        Workshop.SkullAt(m, new(-.5f, -.2f, .7f), 1.1f, .3f);
    }, size: 128);

    static Sprite ModelsAltar() => Prop(m =>
    {
        m.Part().Box(new(0, .05f, .12f), new(2.1f, 1.2f, .24f), Slate, round: .04f).Part().Box(new(0, .05f, .36f), new(1.6f, .8f, .3f), Slate, round: .04f);
        m.Part(.02f).Box(new(0, -.02f, .5f), new(.9f, .96f, .07f), Velvet, round: .03f).Box(new(0, -.42f, .36f), new(.9f, .08f, .34f), Velvet, round: .03f);
        for (int i = 0; i < 7; i++) m.Mark(new(-.4f + i * .13f, -.5f, .21f), Palette.Gold[4], 2, 2);
        foreach (int side in (int[])[-1, 1])
        {
            m.Part().Cone(new(side * .84f, -.3f, .24f), new(side * .84f, -.3f, .46f), .07f, .06f, Linen);
            m.Flame(new(side * .84f, -.3f, .46f), size: 1.1f);
        }
        Workshop.SkullAt(m, new(.62f, .1f, .52f), 1, -.3f);
        // fruit
        m.Part().Blob(new(-.58f, .06f, .58f), new(.09f, .08f, .09f), new Material(Palette.Blood, Gloss: .3f, Lift: .06f))
            .Blob(new(-.42f, .0f, .57f), new(.08f, .07f, .08f), new Material(Palette.Gold, Gloss: .3f));
    }, size: 128);

    /// <summary>Draws a painting of ghouls at table.</summary>
    static Sprite FromLife(int kind)
    {
        const int W = 62, H = 46;
        var c = new Canvas(W, H);
        c.Rect(2, 2, 57, 41, Palette.Leather, shade: .36f, 2).Rect(3, 3, 55, 39, Palette.Leather, .62f, 2).Rect(6, 6, 49, 33, kind == 0 ? Palette.Moss : Palette.Violet, .18f);
        for (int i = 0; i < (kind == 0 ? 4 : 1); i++)
        {
            int x = kind == 0 ? 13 + i * 12 : 30, y = kind == 0 ? 19 + i % 2 * 2 : 18, r = kind == 0 ? 4 : 8;
            c.Disc(x, y + r * 2, r + 2, r + 4, Palette.Corpse, shade: .34f).Disc(x, y, r, r + 1, Palette.Corpse, shade: .56f)
                .Disc(x + r * .4f, y + r * .7f, r * .7f, r * .5f, Palette.Corpse, .66f).Shape(Palette.Corpse, .46f, 0, (x - r, y - 1), (x - r - 2, y - r - 3), (x - 1, y - r));
            c.Rect(x - r / 2, y - 1, Math.Max(1, r / 4), Math.Max(1, r / 4), Palette.Gold, shade: .9f, height: 0, .6f)
                .Rect(x + r / 3, y - 1, Math.Max(1, r / 4), Math.Max(1, r / 4), Palette.Gold, shade: .9f, height: 0, .6f);
            if (kind == 0 && i == 2) c.Shape(Palette.Bone, shade: .96f, height: 0, (x - 3, y + 5), (x + 4, y + 5), (x, y + 12)); // a napkin
        }
        if (kind == 0)
            c.Rect(6, 29, 49, 10, Palette.Bone, .74f).Rect(6, 29, 49, 1, Palette.Bone, .95f).Disc(20, 31, 4, 1.6f, Palette.Frost, .9f).Disc(42, 31, 4, 1.6f, Palette.Frost, .9f)
                .Rect(28, 26, 7, 4, Palette.Blood, shade: .5f);
        else c.Rect(24, 27, 13, 1, Palette.Night, shade: .1f).Rect(26, 28, 1, 2, Palette.Bone, .96f).Rect(33, 28, 1, 2, Palette.Bone, .96f).Rect(9, 30, 9, 9, Palette.Bone, .7f)
            .Rect(12, 32, 1, 5, Palette.Blood, shade: .5f);
        return c.Rect(24, 40, 14, 4, Palette.Gold, shade: .8f, height: 2.4f).Rect(26, 41, 10, 1, Palette.Leather, shade: .3f).CutOutOfBoard(30, 24, thick: 1);
    }
}
