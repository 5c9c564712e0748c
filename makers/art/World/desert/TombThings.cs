namespace Art.World;

/// <summary>A king's household in his tomb.</summary>
public static partial class TombThings
{
    static readonly Material Rock = new(Palette.Midnight, Lift: .06f, Grain: Workshop.Worn), Pale = new(Palette.Midnight, Lift: .20f, Grain: Workshop.Worn),
        Deep = new(Palette.Midnight, Lift: -.08f), Dark = new(Palette.Midnight, Lift: -1), Ochre = new(Palette.Ochre, Lift: .06f), Faded = new(Palette.Ochre, Lift: -.10f),
        Brass = new(Palette.Gold, Gloss: .5f, Lift: .02f),
        Cedar = new(Palette.Leather, Lift: .02f, Grain: Workshop.Planks), CedarDark = new(Palette.Leather, Lift: -.16f), Paper = new(Palette.Bone, Lift: .04f),
        Old = new(Palette.Sand, Lift: -.08f), Red = new(Palette.Blood, Lift: .08f), Rope = new(Palette.Ochre, Lift: .02f),
        Reed = new(Palette.Straw, Lift: -.04f, Grain: p => (p.X + 9) % .09f < .03f ? -.16f : 0);

    public static IEnumerable<(string, Sprite)> All() =>
    [
        ("pegged_shelf", Prop(m => Shelf(m, isPegged: true), size: 192)), ("scroll_shelf", Prop(m => Shelf(m, isPegged: false), size: 192)),
        ("reed_blind", Prop(m => ReedBlind(m, isDown: false), size: 192)), ("reed_blind_down", Prop(m => ReedBlind(m, isDown: true), size: 192)),
        ("fallen_shelf", Prop(FallenShelf, size: 192)),
        ("bronze_mirror", Prop(m => BronzeMirror(m, new(.62f, -.78f, .1f)))), ("mirror_down", Prop(m => BronzeMirror(m, new(.02f, -1, .12f)))),
        ("mirror_up", Prop(m => BronzeMirror(m, new(.02f, 1, .12f)))), ("heat_lock", Prop(HeatLock)), ("pharaoh_throne", Prop(Throne, size: 224)),
        ("royal_litter", Prop(Litter, size: 224)), ("king_stele", Prop(Stele)),
        .. Finds(),
    ];

    /// <summary>Draws a tall shelf of scrolls, with or without the peg that holds it.</summary>
    static void Shelf(Model m, bool isPegged)
    {
        m.Part().Box(new(0, .12f, 1.10f), new(1.84f, .40f, 2.16f), CedarDark, round: .02f);
        for (int row = 0; row < 4; row++)
        {
            m.Part().Box(new(0, -.09f, .16f + row * .50f), new(1.90f, .12f, .08f), Cedar, .01f).Part().Box(new(0, -.07f, .42f + row * .50f), new(1.74f, .04f, .42f), Dark, 0);
            for (int i = 0; i < 8; i++)
            {
                if (Surface.Hash(i, row, 3) > .84f) continue;
                float x = -.76f + i * .215f, high = .29f + .07f * (i % 2) + row * .50f;
                var scroll = Surface.Hash(i, row, 5) switch { < .5f => Paper, < .8f => Old, _ => Ochre };
                m.Part().Cone(new(x, -.02f, high), new(x, -.17f, high), .095f, .095f, scroll).Mark(new(x, -.19f, high), Palette.Leather[1], 2, 2);
                if (Surface.Hash(i, row, 7) > .55f)
                    m.Part().Cone(new(x + .08f, -.02f, high + .15f), new(x + .08f, -.15f, high + .15f), .08f, .08f, Old)
                        .Mark(new(x + .08f, -.17f, high + .15f), Palette.Leather[1], 1, 1);
            }
        }
        foreach (int s in (int[])[-1, 1]) m.Part().Box(new(s * .94f, .06f, 1.12f), new(.10f, .50f, 2.24f), Cedar, round: .02f);
        m.Part().Box(new(0, .06f, 2.24f), new(2.06f, .56f, .10f), new Material(Palette.Leather, Lift: -.18f, Grain: Workshop.Planks), round: .02f)
            .Part().Box(new(0, -.22f, 2.23f), new(2.04f, .04f, .11f), Ochre, round: .01f);
        if (!isPegged) return;
        m.Part().Limb(new(-.94f, -.16f, 2.16f), new(.30f, -.24f, 1.62f), .024f, .024f, Rope).Part().Limb(new(.94f, -.16f, 2.16f), new(.30f, -.24f, 1.62f), .024f, .024f, Rope)
            .Part().Limb(new(.30f, -.24f, 1.62f), new(1.10f, -.30f, .30f), .024f, .024f, Rope);
        m.Part().Limb(new(1.10f, -.28f, 0), new(1.14f, -.30f, .50f), .075f, .06f, Ochre).Part().Ball(new(1.14f, -.30f, .54f), .10f, Red);
    }

    /// <summary>Draws the shelf on its face, and the scrolls around it.</summary>
    static void FallenShelf(Model m)
    {
        m.Part().Box(new(0, 0, .17f), new(1.9f, 1.5f, .30f), CedarDark, round: .02f);
        for (int i = 0; i < 6; i++)
            m.Part().Box(new(0, -.62f + i * .25f, .33f), new(1.84f, .22f, .03f), i % 2 == 0 ? Cedar : new Material(Palette.Leather, Lift: -.08f, Grain: Workshop.Planks), .01f);
        foreach (int s in (int[])[-1, 1]) m.Part().Box(new(s * .94f, 0, .20f), new(.10f, 1.6f, .38f), Cedar, round: .02f);
        for (int i = 0; i < 11; i++)
        {
            float a = 2.4f * i, x = -1.05f + .21f * i, y = -.92f - .16f * Surface.Hash(i, 3), turn = .5f * Sin(a);
            m.Part().Limb(new(x - .12f * Cos(turn), y - .12f * turn, .06f), new(x + .12f * Cos(turn), y + .12f * turn, .06f), .06f, .06f, Surface.Hash(i, 5) > .5f ? Paper : Old);
        }
        m.Part().SkinWorld(new(-.5f, -1.1f, .02f), new(.1f, -1.2f, .02f), new(-.2f, -.86f, .05f), Paper, thick: .015f);
    }

    /// <summary>Draws a blind of reeds, up or let down, with its cord on the right.</summary>
    static void ReedBlind(Model m, bool isDown)
    {
        foreach (int s in (int[])[-1, 1])
            m.Part().Box(new(s * 1.44f, 0, .08f), new(.34f, .34f, .16f), Rock, round: .03f).Part().Limb(new(s * 1.44f, 0, .1f), new(s * 1.44f, 0, 2.26f), .06f, .05f, Ochre)
                .Part().Ball(new(s * 1.44f, 0, 2.32f), .09f, Brass);
        if (isDown)
        {
            m.Part().Limb(new(-1.40f, 0, 2.18f), new(1.40f, 0, 2.18f), .035f, .035f, Cedar).Part().Box(new(0, -.05f, 1.10f), new(2.60f, .05f, 2.06f), Reed, round: 0)
                .Part().Limb(new(-1.32f, -.07f, .08f), new(1.32f, -.07f, .08f), .045f, .045f, Cedar);
            foreach (float z in (float[])[.5f, 1.1f, 1.7f]) m.Part().Box(new(0, -.09f, z), new(2.60f, .02f, .06f), Red, round: 0);
            m.Part().Limb(new(1.32f, -.12f, 2.0f), new(1.36f, -.16f, .50f), .018f, .018f, Rope).Part().Ball(new(1.36f, -.16f, .44f), .06f, Red);
            return;
        }
        m.Part().Limb(new(-1.40f, 0, 2.18f), new(1.40f, 0, 2.18f), .035f, .035f, Cedar).Part().Limb(new(-1.30f, -.04f, 2.02f), new(1.30f, -.04f, 2.02f), .15f, .15f, Reed)
            .Part().Box(new(0, -.05f, 1.80f), new(2.56f, .03f, .14f), Reed, round: 0);
        foreach (float x in (float[])[-.8f, 0, .8f]) m.Part().Cone(new(x - .04f, -.04f, 2.02f), new(x + .04f, -.04f, 2.02f), .175f, .175f, Red);
        m.Part().Limb(new(1.32f, -.12f, 2.0f), new(1.34f, -.14f, 1.02f), .018f, .018f, Rope).Part().Ball(new(1.34f, -.14f, .96f), .06f, Red);
    }

    /// <param name="looks">where it throws the sunlight</param>
    static void BronzeMirror(Model m, Vector3 looks)
    {
        m.Part().Cone(new(0, 0, 0), new(0, 0, .14f), .34f, .28f, Rock).Part().Cone(new(0, 0, .14f), new(0, 0, .70f), .08f, .07f, Brass).Part().Ball(new(0, 0, .70f), .11f, Brass);
        Vector3 way = Vector3.Normalize(looks), middle = new(0, 0, 1.26f);
        m.Part().Cone(middle, middle + way * .08f, .52f, .52f, new Material(Palette.Ochre, Gloss: .4f, Lift: .04f))
            .Part().Cone(middle + way * .08f, middle + way * .10f, .43f, .43f, new Material(Palette.Gold, Gloss: .9f, Glow: .35f, Lift: .16f));
        if (way.Y < 0) for (int i = 0; i < 4; i++) m.Mark(middle + way * .12f + new Vector3(-.12f + i * .05f, 0, -.14f + i * .09f), Palette.Gold[5], 2, 2, glow: .8f);
        m.Part().Limb(new(-.30f, .1f, .72f), new(.30f, -.1f, .72f), .03f, .03f, Cedar);
    }

    /// <summary>Draws a lock that opens when it is warm.</summary>
    static void HeatLock(Model m)
    {
        m.Part().Box(new(0, 0, .52f), new(.96f, .44f, 1.04f), Rock, round: .04f).Part().Box(new(0, 0, 1.08f), new(1.10f, .54f, .12f), Deep, round: .03f)
            .Part().Box(new(0, -.24f, .50f), new(.76f, .03f, .78f), Faded, round: .01f);
        m.Part().Cone(new(0, -.24f, .56f), new(0, -.32f, .56f), .27f, .27f, Brass).Part().Cone(new(0, -.32f, .56f), new(0, -.35f, .56f), .17f, .15f,
            new Material(Palette.Flame, Gloss: .6f, Glow: .5f, Lift: -.06f));
        for (int i = 0; i < 8; i++)
            m.Part().Limb(new(.30f * Cos(i * PI / 4), -.28f, .56f + .30f * Sin(i * PI / 4)), new(.38f * Cos(i * PI / 4), -.28f, .56f + .38f * Sin(i * PI / 4)), .03f, .015f, Brass);
    }

    static void Throne(Model m)
    {
        m.Part().Box(new(0, 0, .10f), new(2.0f, 1.14f, .20f), Rock, round: .03f).Part().Box(new(0, .06f, .26f), new(1.66f, .90f, .14f), Pale, round: .03f)
            .Part().Box(new(0, -.44f, .26f), new(1.5f, .03f, .08f), Ochre, round: 0);
        foreach (int s in (int[])[-1, 1])
        {
            m.Part().Box(new(s * .50f, .04f, .62f), new(.20f, .74f, .62f), Brass, round: .04f).Part(.03f).Blob(new(s * .50f, -.36f, .98f), new(.15f, .13f, .16f), Brass)
                .Blob(new(s * .50f, -.48f, .92f), new(.09f, .09f, .08f), Brass).Mark(new(s * .50f - .05f, -.50f, 1.02f), Palette.Ink, 1, 1)
                .Mark(new(s * .50f + .05f, -.50f, 1.02f), Palette.Ink, 1, 1);
            m.Part().Limb(new(s * .46f, .34f, .9f), new(s * .52f, .38f, 2.18f), .08f, .07f, Brass)
                .Part().SkinWorld(new(s * .44f, .34f, 2.2f), new(s * 1.06f, .32f, 2.46f), new(s * .48f, .34f, 1.66f),
                new Material(Palette.Midnight, Lift: .22f, Grain: p => (p.Z + p.X * (s) * .3f + 9) % .14f < .05f ? -.16f : 0), thick: .03f);
        }
        m.Part().Box(new(0, .36f, 1.44f), new(.92f, .10f, 1.36f), new Material(Palette.Ochre, Lift: .02f), .03f).Part().Box(new(0, .29f, 1.42f), new(.66f, .04f, 1.02f), Red, .02f)
            .Part(.04f).Box(new(0, -.04f, .80f), new(.82f, .70f, .18f), Red, round: .06f);
        m.Part().Cone(new(0, .36f, 2.46f), new(0, .26f, 2.46f), .36f, .36f, new Material(Palette.Gold, Gloss: .5f, Glow: .25f, Lift: .10f))
            .Part().Cone(new(0, .25f, 2.46f), new(0, .23f, 2.46f), .22f, .22f, new Material(Palette.Blood, Gloss: .3f, Glow: .2f, Lift: .16f));
        m.Part().Box(new(.06f, -.16f, .91f), new(.30f, .20f, .02f), Paper, round: 0).Mark(new(.06f, -.18f, .93f), Palette.Ink, 5, 1); // a card
    }

    static void Litter(Model m)
    {
        foreach (float y in (float[])[-.42f, .42f])
            m.Part().Limb(new(-1.66f, y, .42f), new(1.66f, y, .42f), .055f, .055f, Cedar).Part().Ball(new(-1.68f, y, .42f), .085f, Brass)
                .Part().Ball(new(1.68f, y, .42f), .085f, Brass);
        foreach (int s in (int[])[-1, 1]) foreach (float y in (float[])[-.40f, .40f]) m.Part().Limb(new(s * .88f, y, 0), new(s * .88f, y, 1.9f), .045f, .04f, Brass);
        m.Part().Box(new(0, 0, .48f), new(1.96f, .92f, .14f), new Material(Palette.Midnight, Lift: .14f), .03f).Part().Box(new(0, -.47f, .48f), new(1.8f, .03f, .08f), Ochre, 0)
            .Part(.05f).Box(new(0, .02f, .64f), new(1.5f, .74f, .18f), Red, round: .07f).Part(.05f).Blob(new(-.56f, .08f, .84f), new(.24f, .26f, .15f), Ochre);
        m.Part().Box(new(0, 0, 1.96f), new(2.10f, 1.10f, .08f), new Material(Palette.Ochre, Lift: -.16f, Grain: p => (p.X + 9) % .42f < .21f ? -.16f : 0), round: .03f);
        for (int i = 0; i < 9; i++)
            m.Part().SkinWorld(new(-1.0f + i * .222f, -.55f, 1.92f), new(-.78f + i * .222f, -.55f, 1.92f), new(-.89f + i * .222f, -.56f, 1.70f), i % 2 == 0 ? Red : Ochre, .02f);
        foreach (int s in (int[])[-1, 1])
            m.Part(.03f).Limb(new(s * .84f, -.44f, 1.88f), new(s * .76f, -.44f, 1.1f), .13f, .06f, Paper)
                .Limb(new(s * .76f, -.44f, 1.1f), new(s * .84f, -.44f, .66f), .06f, .09f, Paper).Part().Ball(new(s * .77f, -.50f, 1.1f), .06f, Brass);
    }

    /// <summary>Draws a stone with writing.</summary>
    static void Stele(Model m)
    {
        m.Part().Box(new(0, 0, .10f), new(1.0f, .58f, .20f), Deep, round: .03f).Part(.04f).Box(new(0, .02f, .88f), new(.78f, .30f, 1.40f), Pale, round: .05f)
            .Limb(new(-.18f, .02f, 1.56f), new(.18f, .02f, 1.56f), .18f, .18f, Pale).Part().Box(new(0, -.14f, .92f), new(.60f, .03f, 1.18f), Ochre, round: .02f);
        m.Part(.02f).Blob(new(0, -.17f, .92f), new(.13f, .025f, .15f), Dark); // a hollow in the shape of a hand
        for (int i = 0; i < 4; i++) m.Limb(new(-.10f + i * .065f, -.17f, 1.02f), new(-.13f + i * .085f, -.17f, 1.26f - .03f * Abs(i - 1.5f)), .032f, .026f, Dark);
        m.Limb(new(.12f, -.17f, .90f), new(.22f, -.17f, 1.04f), .035f, .026f, Dark);
        m.Mark(new(0, -.18f, .54f), Palette.Ochre[1], 11, 1).Mark(new(0, -.18f, .45f), Palette.Ochre[1], 7, 1).Mark(new(0, -.18f, 1.42f), Palette.Ochre[1], 9, 1);
    }
}
