namespace Art.World;

/// <summary>Draws two landmarks of the hotel.</summary>
static class InnsmouthGuests
{
    static readonly Material Oak = new(Palette.Wood, Gloss: .15f, Lift: -.02f, Grain: Workshop.Planks), Brass = new(Palette.Gold, Gloss: .4f, Lift: -.04f);

    public static (string, Sprite)[] All() => [("full_wardrobe", FullWardrobe()), ("bathing_machine", BathingMachine())];

    /// <summary>Draws a wardrobe full of water.</summary>
    static Sprite FullWardrobe()
    {
        const int W = 62, H = 76;
        var sea = Surface.Paint(W, H, Surface.Upright, (x, y) =>
        {
            float u = x - W / 2f + .5f, wave = 13 + 1.6f * Sin(x * .34f);
            if (y < 4 && y > 1 && x % 13 != 0) return new(Palette.Gold, .44f); // the rail for the dresses
            if (y < wave) return Abs(u + 13) < 1 && y > 2 ? new(Palette.Steel, .5f) : new(Palette.Night, .05f);
            if (y < wave + 1.6f) return new(Palette.Jade, .86f, Height: 0, Glow: 1);
            // the lamp of an anglerfish
            float lamp = Oval(u - 17, y - 34, 3, 3);
            if (lamp < 1) return new(Palette.Gold, .96f, Height: 0, Glow: 1);
            if (Oval(u - 15, y - 48, 13, 9) < 1 || u is > 1 and < 6 && Abs(y - 48) < (5 - u) * 2 + 3) // its body and tail
                return Oval(u - 18, y - 45, 2.4f, 2.4f) < 1 ? new(Palette.Bone, .9f, Height: 0, Glow: 1) : u > 15 && y is > 50 and < 54
                    ? new(Palette.Bone, x % 3 == 0 ? .84f : .2f, Height: 0, Glow: .5f) : new(Palette.Teal, .20f + .02f * (48 - y) * .4f, Height: 0, Glow: .3f);
            if (Abs(u - 20) < 1 && y is > 36 and < 42) return new(Palette.Teal, .22f);
            float sway = u + 15 + 2 * Sin(y * .12f); // a dress
            if (y is > 20 and < 66 && Abs(sway) < (y switch { < 30 => 8 - Abs(y - 25) * .5f, < 36 => 4, _ => 4 + (y - 36) * .28f }))
                return new(Palette.Blood, .42f + .12f * Sin(sway * 1.4f), Height: 1, Glow: .35f);
            if (Oval(sway, y - 18, 6, 2.4f) < 1) return new(Palette.Straw, .66f, Height: 0, Glow: .4f); // a hat
            return Surface.Hash(x / 2, y / 2, 4) > .975f ? new(Palette.Jade, .80f, Height: 0, Glow: .9f)
                : new(Palette.Teal, .52f - .0042f * y + (Surface.Noise(x, y * 2.4f, 9, 3) > .62f ? .08f : 0), Height: 0, Glow: .55f);
        });
        sea.PivotAt(W / 2, H);
        var s = new Sprite(180, 160, 90, 130);
        // the wardrobe
        s.Draw(Prop(m =>
        {
            m.Part().Box(new(0, .2f, 1.60f), new(2.5f, .9f, 3.2f), Oak, round: .03f).Part().Box(new(0, .12f, 3.28f), new(2.8f, 1.1f, .20f), Oak, round: .04f)
                .Part().Box(new(0, .10f, .12f), new(2.7f, 1.0f, .24f), Oak, round: .03f);
            m.Part(.04f).Blob(new(0, -.1f, 3.44f), new(.66f, .14f, .26f), Oak).Part().Ball(new(0, -.28f, 3.44f), .09f, Brass);
        }, size: 300, pitch: 30), 90, 130);
        s.Draw(sea, 90, 130 - 6);
        // its two open doors
        s.Draw(Prop(m =>
        {
            foreach (int side in (int[])[-1, 1])
                m.At(Frame.World.Move(side * 1.16f, -.28f, 0).Turn(yaw: side * .62f)).Part().Box(new(side * .56f, 0, 1.66f), new(1.10f, .08f, 2.9f), Oak, round: .02f)
                    .Part().Box(new(side * .56f, -.05f, 2.32f), new(.74f, .04f, 1.1f), new Material(Palette.Wood, Lift: -.12f), round: .02f)
                    .Part().Box(new(side * .56f, -.05f, 1.0f), new(.74f, .04f, 1.1f), new Material(Palette.Wood, Lift: -.12f), round: .02f)
                    .Part().Ball(new(side * 1.0f, -.08f, 1.62f), .06f, Brass).At(Frame.World);
        }, size: 300, pitch: 30), 90, 130);
        return s.Trim();
    }

    /// <summary>Draws a bathing machine with a robe on its hook.</summary>
    static Sprite BathingMachine() => Prop(m =>
    {
        Material white = new(Palette.Bone, Gloss: .1f, Lift: .02f, Grain: Workshop.Worn),
            green = new(Palette.Teal, Gloss: .1f, Lift: .0f, Grain: Workshop.Worn),
            roof = new(Palette.Night, Gloss: .2f, Lift: .08f, Grain: p => (p.X + 9) * 4 % 1 < .12f ? -.12f : 0),
            wheel = new(Palette.Blood, Gloss: .2f, Lift: -.02f),
            inside = new(Palette.Gold, Glow: .8f, Lift: -.04f),
            robe = new(Palette.Violet, Gloss: .1f, Glow: .2f, Lift: .06f),
            lamp = new(Palette.Jade, Glow: 1, Lift: .16f),
            weed = new(Palette.Leaf, Gloss: .2f, Lift: .04f);
        foreach (int side in (int[])[-1, 1])
        {
            // a wheel with spokes
            Vector3 hub = new(side * 1.0f, -.88f, .56f);
            m.Part(.01f).Tube([.. Enumerable.Range(0, 17).Select(i => hub + new Vector3(.54f * Sin(i * PI / 8), 0, .54f * Cos(i * PI / 8)))], .075f, .075f, wheel)
                .Part().Ball(hub - new Vector3(0, .06f, 0), .12f, Brass);
            for (int i = 0; i < 4; i++)
                m.Part().Limb(hub + new Vector3(.5f * Sin(i * PI / 4), 0, .5f * Cos(i * PI / 4)),
                    hub - new Vector3(.5f * Sin(i * PI / 4), 0, .5f * Cos(i * PI / 4)), .035f, .035f, wheel);
        }
        // the floor and the striped walls
        m.Part().Box(new(0, 0, .78f), new(2.3f, 1.6f, .14f), Oak, round: .02f);
        for (int i = 0; i < 9; i++) m.Part(.001f).Box(new(-1.0f + .25f * i, 0, 1.76f), new(.25f, 1.4f, 1.84f), i % 2 == 0 ? white : green, round: 0);
        // the gable and the roof
        for (int i = 0; i < 6; i++) m.Part(.001f).Box(new(0, -.66f, 2.70f + .12f * i), new(1.96f - .38f * i, .08f, .14f), white, round: 0);
        foreach (int side in (int[])[-1, 1])
            m.At(Frame.World.Move(side * .66f, 0, 3.02f).Turn(roll: side * .62f)).Part().Box(default, new(1.62f, 1.9f, .10f), roof, round: .02f).At(Frame.World);
        for (int i = 0; i < 8; i++) m.Part(.01f).Ball(new(-1.14f + .325f * i, -.94f, 2.64f + .70f * (1 - Abs(-1.14f + .325f * i) / 1.2f)), .10f, white); // a scalloped edge
        // the doorway, and a robe in it
        m.Part().Box(new(0, -.70f, 1.56f), new(1.0f, .06f, 1.44f), inside, round: .02f).Part().Box(new(0, -.71f, 2.32f), new(1.2f, .10f, .12f), Oak, round: .01f);
        m.Part(.04f).Limb(new(.20f, -.80f, 2.02f), new(.22f, -.80f, 1.20f), .11f, .20f, robe).Part().Ball(new(.20f, -.82f, 2.12f), .045f, Brass);
        // the open door
        m.At(Frame.World.Move(-.52f, -.72f, 0).Turn(yaw: .5f)).Part().Box(new(-.44f, -.02f, 1.56f), new(.90f, .07f, 1.44f), green, round: .02f)
            .Part().Ball(new(-.78f, -.08f, 1.5f), .06f, Brass).At(Frame.World);
        for (int i = 0; i < 4; i++) m.Part().Box(new(0, -.92f - .20f * i, .66f - .19f * i), new(.80f, .24f, .09f), Oak, round: .01f); // steps that lead down
        // a lamp
        m.Part().Limb(new(1.06f, -.74f, 2.5f), new(1.34f, -.86f, 2.5f), .03f, .03f, Brass).Part().Ball(new(1.36f, -.90f, 2.28f), .17f, lamp)
            .Part().Cone(new(1.36f, -.90f, 2.42f), new(1.36f, -.90f, 2.54f), .14f, .04f, Brass);
        // weed
        foreach (var (x, y) in ((float, float)[])[(-1.34f, -1.0f), (1.42f, -1.0f), (-.66f, -1.1f), (.78f, -1.06f)])
            m.Part(.02f).Tube([new(x, y, .0f), new(x + .08f, y, .26f), new(x - .02f, y, .44f)], .05f, .02f, weed);
    }, size: 300);
}
