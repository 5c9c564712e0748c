namespace Art.World;

/// <summary>Things of the hub: doors, a star and a counter.</summary>
public static partial class Stories
{
    static (string, Sprite)[] Hub() =>
    [
        ("lever_off", Lever(-.55f, glows: false)), ("lever_on", Lever(.55f, glows: false)), ("lever_blink", Lever(.55f, glows: true)),
        .. Enumerable.Range(0, 5).Select(i => ($"arch_{i}", Arch(i))), ("column_0", Column(0, crystal: false)), ("column_4", Column(1, false)), ("column_crystal", Column(1, true)),
        ("star", Star(-1)), .. Enumerable.Range(0, 5).Select(i => ($"star_{i}", Star(i))), ("register", Register()), ("stand", Stand()),
        .. Enumerable.Range(0, 10).Select(i => ($"teleport_{i}", Teleport(i))), ("bench", CastingBench()), ("counter", Counter()),
        .. Enumerable.Range(0, 5).Select(i => ($"keepsake_{i}", Keepsake(i))), ("bell", Bell()),
    ];

    static Sprite Lever(float tilt, bool glows) => Prop(m =>
    {
        m.Part(.02f).Box(new(0, 0, .10f), new(.8f, .56f, .2f), Rock, round: .03f).Part().Box(new(0, 0, .22f), new(.62f, .3f, .08f), OldBrass, round: .02f)
            .Part().Box(new(0, 0, .27f), new(.44f, .09f, .02f), Dark, round: 0);
        Vector3 end = new(Sin(tilt) * .95f, -.02f, .2f + Cos(tilt) * .95f);
        m.Part().Limb(new(0, 0, .2f), end, .05f, .04f, new(Palette.Steel, Gloss: .4f)).Part().Ball(end, .10f, glows ? new(Palette.Flame, Glow: 1, Lift: .1f) : Brass);
        foreach (float x in (float[])[-.3f, .3f]) m.Part().Ball(new(x, -.16f, .26f), .03f, Brass);
    });

    static readonly Ramp[] Sleepers = [Palette.Teal, Palette.Eerie, Palette.Moss, Palette.Gold, Palette.Violet];

    /// <summary>Draws a door in a stone frame, in the colour of its sleeper, with a thing of his over the lintel.</summary>
    static Sprite Arch(int who) => Prop(m =>
    {
        Material mark = new(Sleepers[who], Gloss: .3f, Glow: .45f, Lift: .1f), leaf = new(Sleepers[who], Gloss: .1f, Lift: -.24f);
        foreach (float s in (float[])[-1, 1])
            m.Part().Box(new(s * .86f, 0, 1.05f), new(.36f, .5f, 2.1f), Rock, round: .04f).Part().Box(new(s * .86f, -.02f, .12f), new(.5f, .64f, .24f), Rock, round: .04f)
                .Part().Box(new(s * .86f, -.02f, 2.08f), new(.48f, .6f, .16f), Rock, round: .03f);
        foreach (float s in (float[])[-1, 1]) // pieces of the wall that it was in
            foreach (var (x, w, h) in ((float, float, float)[])[(1.20f, .34f, 1.88f), (1.46f, .26f, who % 2 == 0 ? 1.30f : 1.52f), (1.68f, .22f, .72f)])
                m.Part(.01f).Box(new(s * x, .08f, h / 2), new(w, .36f, h), new(Palette.Stone, Lift: -.12f,
                    Grain: p => (p.Z + h / 2 + 9) % .27f < .04f || (p.X + 9 + (int)((p.Z + h / 2 + 9) / .27f) % 2 * .17f) % .34f < .035f ? -.20f : 0), round: .03f);
        m.Part().Box(new(0, 0, 2.34f), new(2.3f, .54f, .4f), Rock, round: .05f).Part().Box(new(0, .1f, 1.05f), new(1.36f, .12f, 2.1f), Dark, round: 0);
        foreach (float s in (float[])[-1, 1])
        {
            m.Part().Box(new(s * .34f, 0, 1.03f), new(.64f, .1f, 2.0f), leaf, round: .02f);
            for (int k = 0; k < 3; k++) m.Part().Box(new(s * .34f, -.06f, .42f + .62f * k), new(.44f, .05f, .44f), new(Sleepers[who], Gloss: .1f, Lift: -.15f), round: .02f);
            m.Part().Ball(new(s * .1f, -.12f, 1.0f), .045f, Brass);
        }
        switch (who)
        {
            case 0: // waves
                for (int i = -1; i <= 1; i++)
                    m.Part(.03f).Limb(new(.34f * i - .15f, -.3f, 2.3f), new(.34f * i, -.3f, 2.42f), .035f, .035f, mark)
                        .Limb(new(.34f * i, -.3f, 2.42f), new(.34f * i + .15f, -.3f, 2.3f), .035f, .035f, mark);
                break;
            case 1: // a head with tentacles
                m.Part().Blob(new(0, -.28f, 2.38f), new(.17f, .05f, .12f), mark);
                foreach (float x in (float[])[-.1f, 0, .1f]) m.Part().Limb(new(x, -.3f, 2.3f), new(x * 1.8f, -.3f, 2.18f), .03f, .015f, mark);
                break;
            case 2: // horns
                foreach (float s in (float[])[-1, 1])
                    m.Part(.02f).Limb(new(s * .06f, -.3f, 2.28f), new(s * .24f, -.3f, 2.4f), .045f, .03f, mark)
                        .Limb(new(s * .24f, -.3f, 2.4f), new(s * .2f, -.3f, 2.52f), .03f, .012f, mark);
                break;
            case 3: // a mask
                m.Part().Cone(new(0, -.27f, 2.36f), new(0, -.31f, 2.36f), .15f, .15f, mark).Part().Limb(new(-.05f, -.33f, 2.34f), new(.05f, -.33f, 2.34f), .02f, .02f, Dark);
                break;
            default: // a flute
                m.Part().Limb(new(-.36f, -.3f, 2.32f), new(.36f, -.3f, 2.42f), .035f, .03f, mark);
                for (int i = 0; i < 4; i++) m.Mark(new(-.18f + .13f * i, -.34f, 2.36f + .018f * i), Palette.Ink, 1, 1);
                break;
        }
    }, size: 200, pitch: 24);

    /// <summary>Draws a column that rises out of the floor beside its door, and takes a crystal.</summary>
    static Sprite Column(float up, bool crystal) => Prop(m =>
    {
        float top = .12f + 1.25f * up;
        m.Part().Cone(new(0, 0, 0), new(0, 0, .08f), .44f, .42f, Rock).Part().Cone(new(0, 0, .05f), new(0, 0, top), .27f, .25f,
            new(Palette.Stone, Grain: p => .09f * Sin(Atan2(p.Y, p.X) * 12)));
        m.Part().Cone(new(0, 0, top), new(0, 0, top + .08f), .33f, .33f, OldBrass).Part().Cone(new(0, 0, top + .082f), new(0, 0, top + .09f), .16f, .16f, Dark);
        if (!crystal) return;
        var light = new Material(Palette.Eerie, Gloss: .6f, Glow: 1, Lift: .16f);
        m.Part().Cone(new(0, 0, top + .1f), new(0, 0, top + .38f), .07f, .15f, light).Part().Cone(new(0, 0, top + .38f), new(0, 0, top + .68f), .15f, .01f, light);
    });

    /// <summary>Draws a star in the floor, of which each point can be lit.</summary>
    static Sprite Star(int point)
    {
        const int Size = 160, Height = 112;
        return Surface.Paint(Size, Height, Surface.Flat, (x, y) =>
        {
            float dx = (x - Size / 2 + .5f) / (Size / 2),
                dy = (y - Height / 2 + .5f) / (Height / 2),
                far = Sqrt(dx * dx + dy * dy),
                angle = Atan2(dx, -dy) / (2 * PI) * 5 + 5;
            int which = (int)Round(angle) % 5;
            // how far a point reaches in this direction
            float off = Math.Abs(angle - Round(angle)), turn = off * 2 * PI / 5, edge = .90f * .42f * Sin(PI / 5) / (.90f * Sin(turn) + .42f * Sin(PI / 5 - turn));
            bool inPoint = far < edge && far > .24f, rim = far is > .93f and < 1, heart = far < .2f;
            if (point >= 0) return inPoint && which == point ? new(Palette.Flame, .55f + .3f * (1 - off * 2), Height: 1) : default;
            if (rim || inPoint && (edge - far < .05f || off < .03f)) return new(Palette.Gold, .42f, Height: 1);
            return inPoint ? new(Palette.Gold, .24f + .06f * Surface.Noise(x, y, 7, 3), Height: 1) : heart ? new(Palette.Gold, far > .15f ? .42f : .18f, Height: 1) : default;
        });
    }

    static Sprite Register() => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .1f), .42f, .36f, Oak).Part().Limb(new(0, 0, .1f), new(0, 0, .9f), .09f, .07f, Oak);
        Frame top = Frame.World.Move(0, 0, 1.0f).Turn(pitch: -.5f);
        m.Part().At(top).Box(default, new(1.3f, .8f, .07f), DarkOak, round: .02f);
        foreach (float s in (float[])[-1, 1])
        {
            m.Part().At(top).Box(new(s * .29f, 0, .08f), new(.56f, .66f, .09f), Linen, round: .03f);
            for (int line = 0; line < 4; line++)
                m.Part().Limb(new(s * .29f - .18f, .2f - .13f * line, .13f), new(s * .29f + (line == 3 ? 0 : .18f), .2f - .13f * line, .13f), .012f, .012f,
                    new(Palette.Night, Lift: .1f));
        }
        m.Part().Limb(new(.5f, .1f, .12f), new(.62f, .25f, .42f), .015f, .035f, White); // a quill
    });

    /// <summary>Draws a stand for a book, beside a sleeper's door.</summary>
    static Sprite Stand() => Prop(m =>
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .08f), .26f, .22f, Rock).Part().Limb(new(0, 0, .08f), new(0, 0, .8f), .05f, .045f, OldBrass);
        m.Part().At(Frame.World.Move(0, 0, .88f).Turn(pitch: -.6f)).Box(default, new(.56f, .44f, .05f), DarkOak, .02f).Box(new(0, -.2f, .05f), new(.56f, .04f, .06f), Brass, .01f);
    });

    /// <summary>Draws a column of light that comes, stands and goes.</summary>
    static Sprite Teleport(int frame)
    {
        float full = Sin((frame + 1) / 11f * PI), high = 40 + 50 * full;
        return Surface.Paint(64, 104, Surface.Upright, (x, y) =>
        {
            float side = Math.Abs(x - 31.5f), up = 96 - y, wide = 3 + 13 * full, ring = Sqrt(side * side + (y - 95) * (y - 95) * 5.5f);
            if (Math.Abs(ring - (10 + 20 * full)) < 1.6f) return new(Palette.Eerie, .8f, Height: 0);
            if (up < 0 || up > high) return default;
            float edge = wide * (.72f + .28f * Surface.Noise(x / 3 + frame * 9, y + frame * 23, 9, 5)) * (1 - .5f * up / high);
            if (side > edge || (up > high * .6f || side > edge * .7f) && Surface.Hash(x, y + frame * 7, 3) < .45f) return default;
            return new(Palette.Eerie, side < edge * .45f ? .98f : .78f, Height: 0);
        });
    }

    /// <summary>Draws a bench with tin casts of things, and the tools for them.</summary>
    static Sprite CastingBench() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .78f), new(2.3f, .8f, .1f), Oak, round: .02f);
        foreach (float x in (float[])[-1, 1]) m.Part().Box(new(x, 0, .38f), new(.12f, .7f, .74f), DarkOak, round: .02f);
        m.Part().Box(new(0, .1f, .3f), new(1.9f, .5f, .06f), DarkOak, round: .01f);
        m.Part(.03f).Cone(new(-.7f, .05f, .84f), new(-.7f, .05f, 1.12f), .2f, .24f, new(Palette.Steel, Gloss: .2f, Lift: -.2f))
            .Part().Cone(new(-.7f, .05f, 1.12f), new(-.7f, .05f, 1.14f), .19f, .19f, new(Palette.Flame, Glow: 1, Lift: .05f));
        m.Part().Limb(new(-.2f, -.2f, .88f), new(.1f, -.1f, .88f), .03f, .03f, Silver)
            .Part().Box(new(.13f, -.09f, .89f), new(.12f, .16f, .1f), new(Palette.Steel, Gloss: .2f, Lift: -.1f));
        // a hat, a bottle, a key
        m.Part().Cone(new(.35f, .12f, .84f), new(.35f, .12f, 1.0f), .05f, .05f, Silver)
            .Part(.02f).Blob(new(.62f, .1f, .9f), new(.13f, .1f, .05f), Silver).Blob(new(.62f, .1f, .97f), new(.07f, .07f, .07f), Silver);
        m.Part().Ball(new(.9f, -.12f, .9f), .05f, Silver).Limb(new(.9f, -.12f, .87f), new(1.05f, -.22f, .87f), .02f, .02f, Silver);
    });

    /// <summary>Draws a counter with umbrellas at its left end.</summary>
    static Sprite Counter() => Prop(m =>
    {
        m.Part().Box(new(0, .62f, 1.15f), new(3.7f, .36f, 2.3f), DarkOak, round: .02f);
        for (int shelf = 0; shelf < 3; shelf++)
            for (int i = 0; i < 6; i++)
            {
                float x = -1.5f + .6f * i, z = .94f + .46f * shelf, h = Surface.Hash(i, shelf, 3);
                m.Part().Box(new(x, .42f, z + .17f), new(.52f, .1f, .38f), Dark, round: 0);
                Ramp colour = ((Ramp[])[Palette.Leather, Palette.Teal, Palette.Blood, Palette.Khaki, Palette.Violet, Palette.Moss])[(i * 5 + shelf * 2) % 6];
                if (h < .2f) continue;
                if (h < .5f)
                    m.Part().Box(new(x, .34f, z + .1f), new(.34f, .16f, .2f), new(colour), round: .02f)
                        .Part().Limb(new(x - .17f, .25f, z + .1f), new(x + .17f, .25f, z + .1f), .012f, .012f, Rope);
                else if (h < .75f)
                    m.Part().Cone(new(x, .34f, z), new(x, .34f, z + .02f), .2f, .2f, new(colour), flat: .7f)
                        .Part().Cone(new(x, .34f, z + .02f), new(x, .34f, z + .15f), .12f, .1f, new(colour), flat: .8f);
                else m.Part().Limb(new(x - .14f, .34f, z + .02f), new(x + .12f, .34f, z + .3f), .04f, .03f, new(colour, Lift: .05f));
            }
        m.Part().Box(new(0, -.2f, .45f), new(3.8f, .5f, .9f), Oak, .02f).Part().Box(new(0, -.22f, .93f), new(4.0f, .66f, .08f), new(Palette.Wood, Gloss: .2f, Lift: .06f), .02f);
        // umbrellas
        for (int i = 0; i < 4; i++)
            m.Part().Limb(new(-1.75f + .09f * i, -.5f, .06f), new(-1.65f + .12f * i, -.5f, .86f), .035f, .03f, new(i % 2 == 0 ? Palette.Night : Palette.Teal));
        m.Part().Box(new(.6f, -.2f, 1.0f), new(.5f, .34f, .05f), Linen, round: .01f);
    }, size: 240);

    /// <summary>Draws what is left of a sleeper: a pearl in its shell, an idol, a bell with horns, a mask, or a flute.</summary>
    static Sprite Keepsake(int who) => Prop(m =>
    {
        Vector3 at = new(-1.44f + .72f * who, .56f, 2.3f);
        Vector3 On(float x, float y, float z) => at + new Vector3(x, y, z);
        m.Part().Box(On(0, 0, .03f), new(.56f, .3f, .06f), OldBrass, round: .01f);
        Material moss = new(Palette.Moss, Gloss: .2f, Lift: .08f),
            horn = new(Palette.Bone, Gloss: .2f, Lift: -.1f),
            felt = new(Palette.Violet, Lift: .04f);
        if (who == 0)
            m.Part(.02f).Blob(On(0, .08f, .24f), new(.24f, .06f, .2f), new(Palette.Teal, Gloss: .4f, Lift: .12f))
                .Part().Ball(On(0, -.04f, .15f), .09f, new(Palette.Bone, Gloss: .6f, Glow: .6f, Lift: .15f));
        else if (who == 1)
        {
            m.Part(.03f).Blob(On(0, 0, .17f), new(.13f, .1f, .13f), moss).Ball(On(0, -.02f, .36f), .1f, moss);
            foreach (float s in (float[])[-1, 1]) m.Part().Limb(On(s * .1f, .06f, .24f), On(s * .25f, .08f, .46f), .05f, .015f, moss);
        }
        else if (who == 2)
        {
            m.Part().Cone(On(0, 0, .06f), On(0, 0, .3f), .17f, .08f, Brass);
            foreach (float s in (float[])[-1, 1]) m.Part().Tube([On(s * .06f, 0, .3f), On(s * .2f, 0, .38f), On(s * .2f, 0, .54f)], .04f, .015f, horn);
        }
        else if (who == 3)
            m.Part(.02f).Blob(On(0, 0, .29f), new(.15f, .05f, .21f), White).Mark(On(-.06f, -.08f, .33f), Palette.Ink, 2, 1).Mark(On(.05f, -.08f, .33f), Palette.Ink, 2, 1)
                .Mark(On(0, -.08f, .2f), Palette.Blood[2], 3, 1);
        else m.Part(.03f).Blob(On(0, 0, .11f), new(.24f, .13f, .07f), felt).Part().Limb(On(-.25f, -.02f, .18f), On(.25f, -.02f, .26f), .035f, .03f, Silver);
    }, size: 240);

    static Sprite Bell() => Prop(m => m.Part(.02f).Cone(new(0, 0, .0f), new(0, 0, .03f), .13f, .12f, DarkOak).Blob(new(0, 0, .06f), new(.10f, .10f, .08f), Brass)
        .Part().Ball(new(0, 0, .15f), .022f, Brass), size: 64);
}
