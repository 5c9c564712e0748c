namespace Art.World;

/// What the sea has sent up to the hotel, and what it came for.
static class InnsmouthGuests
{
    static readonly Material Oak = new(Palette.Wood, .15f, Lift: -.02f, Grain: Workshop.Planks), Brass = new(Palette.Gold, .4f, Lift: -.04f);

    public static (string, Sprite)[] All() => [("full_wardrobe", FullWardrobe()), ("run_aground", RunAground())];

    /// High water is at ten. It does not spill, and one's things come back pressed.
    static Sprite FullWardrobe()
    {
        const int W = 62, H = 76;
        var sea = Surface.Paint(W, H, Surface.Upright, (x, y) =>
        {
            float u = x - W / 2f + .5f, wave = 13 + 1.6f * Sin(x * .34f);
            if (y < 4 && y > 1 && x % 13 != 0) return new(Palette.Gold, .44f); // a rail
            if (y < wave) return Abs(u + 13) < 1 && y > 2 ? new(Palette.Steel, .5f) : new(Palette.Night, .05f);
            if (y < wave + 1.6f) return new(Palette.Jade, .86f, 0, 1);
            float lamp = Centrepieces.Far(u - 17, y - 34, 3, 3);
            if (lamp < 1) return new(Palette.Gold, .96f, 0, 1);
            if (Centrepieces.Far(u - 15, y - 48, 13, 9) < 1 || u is > 1 and < 6 && Abs(y - 48) < (5 - u) * 2 + 3) // who carries it
                return Centrepieces.Far(u - 18, y - 45, 2.4f, 2.4f) < 1 ? new(Palette.Bone, .9f, 0, 1) : u > 15 && y is > 50 and < 54 ? new(Palette.Bone, x % 3 == 0 ? .84f : .2f, 0, .5f) : new(Palette.Teal, .20f + .02f * (48 - y) * .4f, 0, .3f);
            if (Abs(u - 20) < 1 && y is > 36 and < 42) return new(Palette.Teal, .22f);
            float sway = u + 15 + 2 * Sin(y * .12f); // her good dress
            if (y is > 20 and < 66 && Abs(sway) < (y < 30 ? 8 - Abs(y - 25) * .5f : y < 36 ? 4 : 4 + (y - 36) * .28f)) return new(Palette.Blood, .42f + .12f * Sin(sway * 1.4f), 1, .35f);
            if (Centrepieces.Far(sway, y - 18, 6, 2.4f) < 1) return new(Palette.Straw, .66f, 0, .4f); // and the hat
            return Surface.Hash(x / 2, y / 2, 4) > .975f ? new(Palette.Jade, .80f, 0, .9f) : new(Palette.Teal, .52f - .0042f * y + (Surface.Noise(x, y * 2.4f, 9, 3) > .62f ? .08f : 0), 0, .55f);
        });
        (sea.PivotX, sea.PivotY) = (W / 2, H);
        var s = new Sprite(180, 160, 90, 130);
        s.Draw(Prop(m =>
        {
            m.Part().Box(new(0, .2f, 1.60f), new(2.5f, .9f, 3.2f), Oak, .03f).Part().Box(new(0, .12f, 3.28f), new(2.8f, 1.1f, .20f), Oak, .04f).Part().Box(new(0, .10f, .12f), new(2.7f, 1.0f, .24f), Oak, .03f);
            m.Part(.04f).Blob(new(0, -.1f, 3.44f), new(.66f, .14f, .26f), Oak).Part().Ball(new(0, -.28f, 3.44f), .09f, Brass);
        }, 300, 30), 90, 130);
        s.Draw(sea, 90, 130 - 6);
        s.Draw(Prop(m =>
        {
            foreach (int side in (int[])[-1, 1])
                m.At(Frame.World.Move(side * 1.16f, -.28f, 0).Turn(yaw: side * .62f)).Part().Box(new(side * .56f, 0, 1.66f), new(1.10f, .08f, 2.9f), Oak, .02f).Part().Box(new(side * .56f, -.05f, 2.32f), new(.74f, .04f, 1.1f), new Material(Palette.Wood, Lift: -.12f), .02f)
                    .Part().Box(new(side * .56f, -.05f, 1.0f), new(.74f, .04f, 1.1f), new Material(Palette.Wood, Lift: -.12f), .02f).Part().Ball(new(side * 1.0f, -.08f, 1.62f), .06f, Brass).At(Frame.World);
        }, 300, 30), 90, 130);
        return s.Trim();
    }

    /// The figurehead of the Hetty. The rest of her still sails.
    static Sprite RunAground() => Prop(m =>
    {
        Material hull = new(Palette.Bark, Lift: .0f, Grain: Workshop.Planks), robe = new(Palette.Teal, .2f, Lift: .04f, Grain: Workshop.Worn), skin = new(Palette.Pale, .2f, Lift: .04f, Grain: Workshop.Worn), hair = new(Palette.Gold, .3f, Lift: -.04f, Grain: p => .12f * Sin(p.Z * 30 + p.X * 14)), shell = new(Palette.Bone, Lift: -.04f), weed = new(Palette.Leaf, .2f, Lift: .04f), lamp = new(Palette.Jade, Glow: 1, Lift: .16f);
        foreach (int side in (int[])[-1, 1]) // a stem, and what is left of both bows
            for (int i = 0; i < 11; i++)
            {
                float z = .10f + .20f * i, long_ = 1.05f - .02f * i + .55f * Surface.Hash(i, side + 3);
                m.Part(.01f).Limb(new(side * .08f, .0f - .03f * i, z), new(side * long_ * .6f, .44f, z + .05f), .12f, .12f, hull).Limb(new(side * long_ * .6f, .44f, z + .05f), new(side * long_ * 1.15f, 1.2f, z + .10f), .12f, .11f, hull);
            }
        m.Part(.05f).Tube([new(0, .0f, 0), new(0, -.04f, 1.2f), new(0, -.3f, 2.4f)], .17f, .17f, hull).Part().Limb(new(0, .5f, 2.2f), new(0, .1f, 4.7f), .17f, .12f, hull).Part().Cone(new(0, .26f, 3.7f), new(0, .22f, 3.9f), .19f, .19f, Brass);
        Frame she = Frame.World.Move(0, -.62f, .26f).Turn(pitch: .10f);
        m.At(she);
        m.Part(.10f).Tube([.. ((Vector3[])[new(.10f, .1f, .0f), new(-.10f, -.06f, .42f), new(.02f, -.10f, .96f), new(0, -.04f, 1.4f)]).Select(she.Point)], .17f, .42f, robe).Limb(new(0, -.04f, 1.4f), new(0, -.04f, 1.72f), .40f, .30f, robe);
        for (int i = 0; i < 16; i++) m.Mark(new(-.24f + .16f * (i % 4), -.52f, .5f + .2f * (i / 4)), Palette.Teal[4], 2, 1); // scales
        m.Part(.08f).Blob(new(0, -.02f, 2.04f), new(.44f, .28f, .36f), skin).Limb(new(0, 0, 2.2f), new(0, -.04f, 2.52f), .14f, .13f, skin).Part(.05f).Blob(new(0, -.08f, 2.76f), new(.27f, .27f, .33f), skin);
        m.Mark(new(-.10f, -.36f, 2.80f), Palette.Ink, 2, 1).Mark(new(.11f, -.36f, 2.80f), Palette.Ink, 2, 1).Mark(new(0, -.36f, 2.62f), Palette.Blood[3], 3, 1);
        m.Part(.08f).Blob(new(0, .08f, 2.94f), new(.36f, .30f, .28f), hair);
        foreach (int side in (int[])[-1, 1]) m.Part(.06f).Tube([.. ((Vector3[])[new(side * .28f, -.02f, 2.9f), new(side * .42f, -.14f, 2.4f), new(side * .34f, -.32f, 1.9f), new(side * .46f, -.34f, 1.5f)]).Select(she.Point)], .16f, .06f, hair);
        m.Part(.04f).Limb(new(-.44f, -.02f, 2.14f), new(-.66f, -.34f, 1.70f), .13f, .11f, skin).Limb(new(-.66f, -.34f, 1.70f), new(-.10f, -.54f, 1.86f), .11f, .08f, skin);
        m.Part(.04f).Limb(new(.44f, -.02f, 2.14f), new(.86f, -.30f, 2.20f), .13f, .10f, skin).Limb(new(.86f, -.30f, 2.20f), new(.96f, -.62f, 2.60f), .10f, .08f, skin).Part().Limb(new(.96f, -.64f, 2.56f), new(.96f, -.66f, 2.34f), .02f, .02f, Brass).Part().Ball(new(.96f, -.68f, 2.16f), .19f, lamp).Part().Cone(new(.96f, -.68f, 2.30f), new(.96f, -.68f, 2.42f), .15f, .04f, Brass);
        m.At(Frame.World);
        for (int i = 0; i < 12; i++) m.Part().Ball(new((i % 2 * 2 - 1) * (.3f + .7f * Surface.Hash(i, 1)), .14f + .2f * Surface.Hash(i, 1), .2f + 1.5f * Surface.Hash(i, 2)), .075f, shell);
        foreach (int side in (int[])[-1, 1]) for (int i = 0; i < 3; i++) m.Part(.02f).Tube([new(side * (.6f + .34f * i), .4f, 1.5f - .3f * i), new(side * (.66f + .34f * i), .2f, .8f - .2f * i), new(side * (.58f + .34f * i), .04f, .04f)], .055f, .03f, weed);
    }, 300);
}
