namespace Art.World;

/// <summary>Things higher than a man that former owners of rooms have left.</summary>
public static partial class Centrepieces
{
    static (string, Sprite)[] Hidden() =>
        [("great_pen", GreatPen()), ("napkin_swan", NapkinSwan()), ("plate_camera", PlateCamera()), ("confessional", Confessional()), ("faces_trunk", FacesTrunk()),
        ("umpires_chair", UmpiresChair()), ("family_group", FamilyGroup()), ("kettle_organ", KettleOrgan()), ("answered_bell", AnsweredBell()),
        ("great_stamp", GreatStamp())];

    static Sprite GreatPen() => Prop(m =>
    {
        Material lacquer = new(Palette.Night, Gloss: .7f, Lift: -.10f),
            gold = new(Palette.Gold, Gloss: .5f, Lift: .06f),
            ink = new(Palette.Midnight, Gloss: .4f, Lift: -.46f);
        m.Part(.10f).Blob(new(0, -.06f, 0), new(1.05f, .66f, .035f), ink).Blob(new(.86f, -.40f, 0), new(.46f, .26f, .03f), ink)
            .Blob(new(-.90f, .16f, 0), new(.34f, .22f, .03f), ink).Blob(new(-.5f, -.62f, 0), new(.26f, .14f, .03f), ink);
        m.At(Frame.World.Move(-.06f, 0, -.02f).Turn(roll: .30f));
        m.Part(.02f).Cone(new(0, 0, 0), new(0, 0, .86f), .03f, .34f, gold, flat: .45f, round: .01f).Part(.02f).Cone(new(0, .03f, .62f), new(0, .03f, 1.10f), .24f, .27f, lacquer);
        for (int i = 0; i < 9; i++) m.Mark(new(0, -.2f, .08f + .055f * i), Palette.Ink);
        m.Mark(new(0, -.24f, .62f), Palette.Ink, 3, 3);
        m.Part().Cone(new(0, 0, 1.08f), new(0, 0, 1.18f), .33f, .33f, gold).Part(.02f).Cone(new(0, 0, 1.16f), new(0, 0, 3.1f), .32f, .37f, lacquer)
            .Part().Cone(new(0, 0, 2.06f), new(0, 0, 2.22f), .39f, .39f, gold).Part(.06f).Limb(new(0, 0, 3.0f), new(0, 0, 3.16f), .35f, .24f, lacquer);
        m.Part(.01f).Limb(new(-.06f, -.44f, 3.0f), new(-.06f, -.46f, 2.36f), .05f, .06f, gold).Ball(new(-.06f, -.46f, 2.34f), .09f, gold).At(Frame.World);
        m.Part().Box(new(1.06f, -.10f, .05f), new(.5f, .36f, .03f), Card, round: 0).Part().Box(new(-1.04f, -.42f, .05f), new(.44f, .34f, .03f), Card, round: 0);
    }, size: 224);

    /// <summary>Draws a large servants' bell with a butler under it: his shoes and a hand with a tea tray are seen.</summary>
    static Sprite AnsweredBell() => Prop(m =>
    {
        Material bell = new(Palette.Gold, Gloss: .4f, Lift: -.28f, Grain: Workshop.Worn),
            band = new(Palette.Gold, Gloss: .4f, Lift: -.14f),
            glove = new(Palette.Bone, Lift: .04f),
            black = new(Palette.Night, Gloss: .5f, Lift: -.04f),
            silver = new(Palette.Steel, Gloss: .6f, Lift: .12f),
            china = new(Palette.Snow, Gloss: .4f, Lift: .04f);
        m.Part(.02f).Cone(new(0, 0, .08f), new(0, 0, .44f), 1.22f, .98f, bell).Cone(new(0, 0, .44f), new(0, 0, 1.56f), .98f, .68f, bell)
            .Blob(new(0, 0, 1.56f), new(.68f, .68f, .38f), bell);
        foreach (var (z, r) in ((float, float)[])[(.12f, 1.24f), (.52f, 1.0f), (1.42f, .75f)]) m.Part().Cone(new(0, 0, z - .04f), new(0, 0, z + .04f), r, r, band);
        m.Part().Tube([new(-.2f, 0, 1.88f), new(-.2f, 0, 2.14f), new(0, 0, 2.28f), new(.2f, 0, 2.14f), new(.2f, 0, 1.88f)], .07f, .07f, Iron);
        m.Part().Box(new(0, -.90f, .92f), new(.84f, .06f, .28f), Card, round: .01f);
        for (int i = 0; i < 8; i++) m.Mark(new(-.30f + .085f * i, -.98f, .92f), Palette.Ink, 2, i % 3 == 0 ? 4 : 3);
        foreach (float x in (float[])[-.46f, -.10f])
            m.Part(.02f).Limb(new(x, -1.0f, .13f), new(x, -1.42f, .13f), .13f, .12f, new Material(Palette.Night, Lift: .10f))
                .Part(.02f).Limb(new(x, -1.52f, .12f), new(x - .05f, -1.56f, .44f), .14f, .12f, black);
        m.Part(.02f).Limb(new(1.0f, -.5f, .16f), new(1.46f, -.66f, .34f), .11f, .09f, black).Part().Ball(new(1.52f, -.68f, .42f), .12f, glove)
            .Part().Cone(new(1.56f, -.68f, .52f), new(1.56f, -.68f, .57f), .48f, .52f, silver);
        m.Part(.02f).Blob(new(1.46f, -.66f, .76f), new(.20f, .18f, .18f), china).Limb(new(1.30f, -.68f, .74f), new(1.14f, -.70f, .90f), .04f, .03f, china)
            .Ball(new(1.46f, -.66f, .96f), .05f, china)
            .Part().Cone(new(1.84f, -.72f, .58f), new(1.84f, -.72f, .72f), .07f, .11f, china);
    }, size: 192);

    static Sprite GreatStamp() => Prop(m =>
    {
        Material wood = new(Palette.Wood, Gloss: .35f, Lift: .06f, Grain: Workshop.Planks),
            rubber = new(Palette.Blood, Gloss: .2f, Lift: -.06f),
            ink = new(Palette.Blood, Gloss: .5f, Lift: .04f);
        m.Part().Box(new(0, 0, .10f), new(2.0f, 1.0f, .18f), rubber, round: .03f).Part().Box(new(0, 0, .38f), new(2.1f, 1.1f, .40f), wood, round: .05f)
            .Part().Box(new(0, -.57f, .38f), new(.9f, .03f, .22f), Card, round: .01f);
        m.Part(.05f).Cone(new(0, 0, .58f), new(0, 0, .74f), .44f, .34f, Brass).Part(.08f).Cone(new(0, 0, .72f), new(0, 0, 1.5f), .20f, .24f, wood)
            .Blob(new(0, 0, 1.96f), new(.46f, .46f, .52f), wood);
        m.Part().Cone(new(0, 0, 1.42f), new(0, 0, 1.50f), .30f, .30f, Brass);
        for (int i = 0; i < 7; i++) m.Mark(new(-.30f + .10f * i, -.62f, .38f), Palette.Ink, 2, 2 + i % 2);
        foreach (var (x, y) in ((float, float)[])[(-.8f, -.62f), (.5f, -.66f), (1.08f, -.3f)]) m.Part(.02f).Blob(new(x, y, .02f), new(.20f, .12f, .03f), ink);
    }, size: 160);

    /// <summary>Draws a napkin that is folded into a swan.</summary>
    static Sprite NapkinSwan() => Prop(m =>
    {
        Material linen = new(Palette.Pale, Gloss: .05f, Lift: .06f),
            shade = new(Palette.Snow, Gloss: .05f, Lift: -.06f),
            hem = new(Palette.Blood, Lift: .06f);
        m.Part().Cone(new(0, 0, 0), new(0, 0, .09f), 1.26f, 1.42f, new Material(Palette.Steel, Gloss: .6f, Lift: -.04f), flat: .62f, round: .02f)
            .Part().Cone(new(0, 0, .08f), new(0, 0, .12f), 1.18f, 1.18f, new Material(Palette.Steel, Gloss: .4f, Lift: -.18f), flat: .62f, round: .01f);
        m.Part(.16f).Blob(new(.10f, 0, .62f), new(.92f, .48f, .50f), linen);
        for (int i = 0; i < 7; i++) // folded upwards, one behind the other
            foreach (int side in (int[])[1, -1])
            {
                Vector3 root = new(-.30f + .17f * i, -side * .30f, .52f), tip = new(.34f + .21f * i, -side * (.62f - .03f * i), 1.22f + .18f * i - .02f * i * i);
                m.Part().SkinWorld(root, root + new Vector3(.40f, 0, -.04f), tip, i % 2 == 0 ? linen : shade, thick: .045f);
                if (side > 0 && i % 2 == 0) m.Part().Limb(Lerp(root, tip, .5f), tip, .02f, .02f, hem);
            }
        m.Part(.05f).Tube([new(-.62f, 0, .70f), new(-.98f, 0, 1.02f), new(-1.02f, 0, 1.46f), new(-.76f, 0, 1.86f), new(-.70f, 0, 2.24f), new(-.94f, 0, 2.50f)], .25f, .15f, linen);
        m.Part(.05f).Blob(new(-1.02f, -.02f, 2.50f), new(.24f, .17f, .16f), linen)
            .Part(.02f).Limb(new(-1.18f, -.04f, 2.46f), new(-1.52f, -.06f, 2.32f), .09f, .025f, new Material(Palette.Gold, Gloss: .2f, Lift: -.02f));
        m.Mark(new(-1.06f, -.2f, 2.54f), Palette.Ink, 2, 2).Mark(new(-1.18f, -.2f, 2.50f), Palette.Ink, 2, 1);
        m.Part().Box(new(.0f, -.50f, .58f), new(.26f, .04f, .06f), hem, round: 0).Part().Box(new(.0f, -.50f, .50f), new(.06f, .04f, .20f), hem, round: 0);
    }, size: 224);

    /// <summary>Draws a camera with a photographer, of whom the cloth hides all but his legs and the arm with the flash.</summary>
    static Sprite PlateCamera() => Prop(m =>
    {
        Material black = new(Palette.Night, Gloss: .05f, Lift: -.16f),
            bellows = new(Palette.Leather, Lift: -.16f, Grain: p => (p.Y + 9) * 11 % 1 < .4f ? -.12f : .04f),
            trousers = new(Palette.Felt, Lift: -.06f),
            shoe = new(Palette.Leather, Gloss: .4f, Lift: -.08f);
        var aim = Frame.World.Move(-.2f, 0, 0).Turn(yaw: -.72f);
        m.At(aim);
        foreach (var foot in (Vector3[])[new(-.56f, -.5f, 0), new(.56f, -.5f, 0), new(0, .52f, 0)]) m.Part().Limb(foot, new(foot.X * .24f, foot.Y * .24f, 1.62f), .055f, .06f, Oak);
        m.Part().Box(new(0, -.1f, 1.66f), new(.76f, 1.2f, .09f), Oak, round: .01f).Part().Box(new(0, .26f, 2.10f), new(1.04f, .36f, .92f), Oak, round: .02f)
            .Part(.01f).Cone(new(0, .12f, 2.08f), new(0, -.50f, 2.06f), .48f, .34f, bellows);
        m.Part().Box(new(0, -.54f, 2.04f), new(.74f, .09f, .74f), Oak, round: .01f).Part().Cone(new(0, -.56f, 2.06f), new(0, -.86f, 2.06f), .26f, .29f, Brass)
            .Part().Cone(new(0, -.84f, 2.06f), new(0, -.88f, 2.06f), .22f, .22f, new Material(Palette.Frost, Gloss: .7f, Glow: .6f, Lift: .0f))
            .Mark(new(-.06f, -.94f, 2.12f), Palette.Frost[5], 2, 2, glow: 1);
        m.Part(.14f).Blob(new(0, .74f, 1.98f), new(.54f, .42f, .42f), black).Blob(new(0, 1.02f, 1.52f), new(.50f, .34f, .60f), black)
            .Limb(new(0, .6f, 2.3f), new(0, .34f, 2.56f), .40f, .34f, black);
        foreach (int side in (int[])[-1, 1])
            m.Part(.03f).Limb(new(side * .20f, 1.12f, 1.2f), new(side * .22f, 1.04f, .60f), .18f, .14f, trousers)
                .Limb(new(side * .22f, 1.04f, .60f), new(side * .23f, 1.16f, .14f), .14f, .12f, trousers)
                .Part(.03f).Limb(new(side * .23f, 1.20f, .08f), new(side * .25f, .90f, .07f), .10f, .10f, shoe);
        m.Part(.02f).Limb(new(.46f, .86f, 1.9f), new(.96f, .60f, 2.14f), .10f, .08f, trousers).Limb(new(.96f, .60f, 2.14f), new(.98f, .42f, 2.72f), .08f, .07f, trousers)
            .Part().Ball(new(.98f, .42f, 2.80f), .09f, new Material(Palette.Bone))
            .Part().Limb(new(.98f, .42f, 2.7f), new(.98f, .40f, 3.12f), .035f, .035f, Iron).Part().Box(new(.98f, .40f, 3.16f), new(.72f, .26f, .07f), Zinc, round: .01f);
        for (int i = 0; i < 6; i++)
            m.Part().Limb(new(.70f + .11f * i, .40f, 3.20f), new(.66f + .13f * i, .38f, 3.44f + .16f * (i % 3)), .06f, .012f, new Material(Palette.Frost, Glow: .95f, Lift: .22f));
        m.At(Frame.World);
    }, size: 256);

    /// <summary>Draws a confessional with the shadow of somebody behind its grating.</summary>
    static Sprite Confessional() => Prop(m =>
    {
        Material dark = new(Palette.Wood, Gloss: .1f, Lift: -.14f, Grain: Workshop.Planks),
            carved = new(Palette.Wood, Gloss: .1f, Lift: .0f),
            cloth = new(Palette.Violet, Gloss: .05f, Lift: -.02f, Grain: p => .10f * Sin(p.X * 34)),
            lit = new(Palette.Gold, Glow: .9f, Lift: .12f);
        m.Part().Box(new(0, .2f, 1.36f), new(3.0f, .9f, 2.6f), dark, round: .02f).Part().Box(new(0, .1f, .08f), new(3.2f, 1.3f, .16f), carved, round: .02f)
            .Part().Box(new(0, .1f, 2.70f), new(3.24f, 1.2f, .14f), carved with { Lift = -.16f }, round: .03f);
        m.Part(.04f).Limb(new(-1.0f, -.2f, 2.80f), new(0, -.2f, 3.16f), .10f, .11f, carved).Limb(new(0, -.2f, 3.16f), new(1.0f, -.2f, 2.80f), .11f, .10f, carved)
            .Part().Box(new(0, -.2f, 3.42f), new(.09f, .08f, .50f), Brass, round: 0).Box(new(0, -.2f, 3.48f), new(.32f, .08f, .09f), Brass, round: 0);
        foreach (float x in (float[])[-1.44f, -.50f, .50f, 1.44f])
            m.Part(.02f).Limb(new(x, -.32f, .2f), new(x, -.32f, 2.6f), .085f, .075f, carved).Part().Ball(new(x, -.34f, 2.52f), .11f, Brass);
        foreach (int side in (int[])[-1, 1])
        {
            m.Part().Box(new(side * .97f, -.24f, 1.36f), new(.74f, .05f, 2.2f), new Material(Palette.Night, Lift: -.4f), round: .01f)
                .Part(.02f).Box(new(side * .97f, -.30f, side < 0 ? 1.62f : 1.74f), new(.78f, .08f, side < 0 ? 1.62f : 1.38f), cloth, round: .02f);
            // the shoes and shins of a skeleton, below the curtain
            if (side < 0)
                foreach (float x in (float[])[-1.12f, -.84f])
                    m.Part(.03f).Limb(new(x, -.34f, .26f), new(x, -.60f, .22f), .10f, .09f, new Material(Palette.Leather, Gloss: .4f, Lift: -.06f))
                        .Part().Limb(new(x, -.30f, .3f), new(x, -.28f, .82f), .08f, .09f, new Material(Palette.Bone, Lift: -.06f));
        }
        m.Part().Box(new(0, -.28f, 1.26f), new(.80f, .08f, 2.1f), carved, round: .02f).Part().Box(new(0, -.34f, 1.74f), new(.56f, .04f, .74f), lit, round: .02f);
        for (int i = 0; i < 4; i++)
            m.Part().Limb(new(-.28f + .187f * i, -.38f, 1.38f), new(-.28f + .187f * i, -.38f, 2.10f), .022f, .022f, dark)
                .Part().Limb(new(-.28f, -.38f, 1.42f + .21f * i), new(.28f, -.38f, 1.42f + .21f * i), .022f, .022f, dark);
        m.Part(.02f).Blob(new(.05f, -.36f, 1.84f), new(.13f, .01f, .16f), Dark).Blob(new(.05f, -.36f, 1.54f), new(.22f, .01f, .14f), Dark)
            .Part().Ball(new(.30f, -.36f, 1.1f), .05f, Brass);
    }, size: 256);

    /// <summary>Draws an open wardrobe trunk in which faces hang, one of them missing.</summary>
    static Sprite FacesTrunk() => Prop(m =>
    {
        Material hide = new(Palette.Teal, Gloss: .15f, Lift: -.24f, Grain: Workshop.Worn),
            lining = new(Palette.Blood, Gloss: .05f, Lift: -.14f, Grain: p => (p.X + p.Z + 20) * 5 % 1 < .12f ? .06f : 0),
            drawer = new(Palette.Violet, Gloss: .1f, Lift: -.10f);
        foreach (int side in (int[])[-1, 1])
        {
            m.At(Frame.World.Move(side * .84f, 0, 0).Turn(yaw: side * .26f)).Part().Box(new(0, .16f, 1.46f), new(1.60f, .66f, 2.92f), hide, round: .03f)
                .Part().Box(new(0, -.18f, 1.46f), new(1.42f, .04f, 2.70f), lining, round: .01f);
            foreach (float x in (float[])[-.78f, .78f])
                foreach (float z in (float[])[.10f, 2.82f]) m.Part(.01f).Box(new(x, -.12f, z), new(.20f, .24f, .22f), Brass, round: .03f);
            if (side < 0)
                for (int i = 0; i < 6; i++)
                {
                    bool isOpen = i is 2 or 4;
                    m.Part().Box(new(0, isOpen ? -.42f : -.24f, .36f + .44f * i), new(1.26f, isOpen ? .50f : .14f, .38f), drawer, round: .02f)
                        .Part().Ball(new(0, isOpen ? -.69f : -.33f, .36f + .44f * i), .05f, Brass);
                    if (isOpen)
                        m.Part(.05f).Blob(new(-.2f, -.44f, .56f + .44f * i), new(.32f, .18f, .09f), new Material(i == 2 ? Palette.Gold : Palette.Pale, Gloss: .2f, Lift: .04f))
                            .Limb(new(.1f, -.62f, .54f + .44f * i), new(.34f, -.72f, .24f + .44f * i), .09f, .05f,
                                new Material(i == 2 ? Palette.Gold : Palette.Pale, Gloss: .2f, Lift: .04f));
                }
            else
                for (int i = 0; i < 7; i++)
                {
                    Vector3 at = new(i == 6 ? 0 : i % 2 * .68f - .34f, -.30f, 2.40f - .64f * (i / 2));
                    m.Part().Ball(at + new Vector3(0, .06f, .26f), .035f, Brass);
                    if (i == 3) continue; // one is missing
                    Ramp paint = ((Ramp[])[Palette.Pale, Palette.Gold, Palette.Bone, Palette.Pale, Palette.Blood, Palette.Jade, Palette.Pale])[i];
                    m.Part(.04f).Blob(at, new(.24f, .11f, .28f), new Material(paint, Gloss: .25f, Glow: .12f, Lift: .04f))
                        .Limb(at + new Vector3(0, -.08f, .04f), at + new Vector3(0, -.14f, -.06f), .03f, .045f, new Material(paint, Gloss: .25f, Glow: .12f, Lift: .04f));
                    m.Mark(at + new Vector3(-.10f, -.2f, .06f), Palette.Ink, 3, i % 3 == 0 ? 1 : 2).Mark(at + new Vector3(.10f, -.2f, .06f), Palette.Ink, 3, i % 3 == 0 ? 1 : 2)
                        .Mark(at + new Vector3(0, -.2f, -.14f), Palette.Ink, i % 2 == 0 ? 5 : 2, i % 2 == 0 ? 1 : 3);
                }
        }
        m.At(Frame.World);
    }, size: 256);

    /// <summary>Draws an umpire's high chair, on which his clothes sit without him.</summary>
    static Sprite UmpiresChair() => Prop(m =>
    {
        Material white = new(Palette.Pale, Gloss: .1f, Lift: -.04f, Grain: Workshop.Worn),
            blazer = new(Palette.Midnight, Gloss: .1f, Lift: .0f, Grain: p => (p.X + 9) * 9 % 1 < .22f ? .22f : 0),
            flannel = new(Palette.Bone, Gloss: .05f, Lift: .0f),
            cap = new(Palette.Blood, Gloss: .1f, Lift: -.02f);
        foreach (int side in (int[])[-1, 1])
        {
            m.Part().Limb(new(side * .78f, -.52f, 0), new(side * .48f, -.22f, 2.5f), .065f, .055f, white)
                .Part().Limb(new(side * .78f, .66f, 0), new(side * .48f, .34f, 3.7f), .065f, .055f, white);
            m.Part().Limb(new(side * .70f, -.44f, .7f), new(side * .66f, .56f, 1.1f), .035f, .035f, white)
                .Part().Limb(new(side * .50f, -.30f, 2.86f), new(side * .50f, .36f, 2.86f), .05f, .05f, white);
        }
        for (int i = 0; i < 6; i++) m.Part().Box(new(0, -.50f + .052f * i, .30f + .40f * i), new(1.50f - .11f * i, .12f, .07f), white, round: .01f);
        m.Part().Box(new(0, .04f, 2.48f), new(1.12f, .74f, .09f), white, round: .01f);
        for (int i = 0; i < 4; i++) m.Part().Box(new(0, .35f, 2.86f + .25f * i), new(1.02f, .05f, .15f), white, round: .01f);
        foreach (int side in (int[])[-1, 1]) // trousers and jacket
        {
            m.Part(.03f).Limb(new(side * .17f, .10f, 2.64f), new(side * .19f, -.40f, 2.62f), .15f, .13f, flannel)
                .Limb(new(side * .19f, -.40f, 2.62f), new(side * .20f, -.46f, 2.06f), .13f, .12f, flannel)
                .Part(.02f).Blob(new(side * .20f, -.54f, 1.92f), new(.10f, .19f, .08f), white);
            m.Part(.04f).Limb(new(side * .34f, .12f, 3.34f), new(side * .54f, -.12f, 2.98f), .12f, .10f, blazer)
                .Limb(new(side * .54f, -.12f, 2.98f), new(side * .40f, -.38f, 2.96f), .10f, .10f, blazer)
                .Part(.01f).Blob(new(side * .37f, -.44f, 2.96f), new(.07f, .03f, .08f), Dark);
        }
        m.Part(.08f).Blob(new(0, .12f, 3.02f), new(.34f, .22f, .44f), blazer).Part().Box(new(0, -.10f, 3.16f), new(.14f, .06f, .34f), flannel, round: .02f)
            .Part().Blob(new(0, .06f, 3.46f), new(.15f, .12f, .04f), Dark);
        m.Part(.03f).Blob(new(.02f, .04f, 3.86f), new(.24f, .23f, .13f), cap).Part(.02f).Blob(new(.02f, -.18f, 3.80f), new(.17f, .14f, .03f), cap); // the cap
        m.Part(.02f).Cone(new(.44f, -.46f, 3.0f), new(.86f, -.74f, 3.30f), .05f, .21f, Brass); // the megaphone
        m.Part().Box(new(-.98f, -.40f, 1.80f), new(.70f, .05f, .54f), new Material(Palette.Teal, Lift: -.24f), round: .01f).Mark(new(-1.12f, -.46f, 1.84f), Palette.Bone[4], 4, 6)
            .Mark(new(-.84f, -.46f, 1.84f), Palette.Bone[4], 4, 6)
            .Part().Limb(new(-.66f, -.36f, 1.8f), new(-.52f, -.30f, 1.8f), .03f, .03f, white);
    }, size: 288);

    /// <summary>Draws a statue of three veiled people, and a cushion for a fourth.</summary>
    static Sprite FamilyGroup() => Prop(m =>
    {
        Material marble = new(Palette.Stone, .12f, Lift: .12f, Grain: Workshop.Worn), veil = new(Palette.Pale, .05f, Lift: -.04f, Grain: p => .07f * Sin(p.X * 24 + p.Z * 4));
        m.Part().Box(new(0, 0, .20f), new(3.6f, .94f, .40f), new Material(Palette.Stone, Lift: -.04f, Grain: Workshop.Worn), round: .03f)
            .Part().Box(new(0, -.48f, .20f), new(1.5f, .04f, .18f), Brass, round: .01f);
        for (int i = 0; i < 5; i++) m.Mark(new(-.52f + .26f * i, -.52f, .20f), Palette.Gold[1], 5, 1);
        foreach (var (x, high, wide) in ((float, float, float)[])[(-1.34f, 2.06f, .40f), (-.56f, 1.86f, .40f), (.16f, 1.14f, .28f)])
        {
            m.Part(.13f).Cone(new(x, 0, .38f), new(x, 0, .38f + high * .55f), wide, wide * .62f, veil, flat: .9f)
                .Blob(new(x, 0, .40f + high * .56f), new(wide * .78f, wide * .56f, .22f), veil)
                .Blob(new(x, -.03f, .38f + high * .84f), new(wide * .50f, wide * .52f, wide * .62f), veil);
            for (int i = 0; i < 5; i++)
                m.Part().Limb(new(x + wide * (.36f * i - .72f), -wide * .74f, .42f), new(x + wide * (.18f * i - .36f), -wide * .50f, .36f + high * .56f), .035f, .018f,
                    new Material(Palette.Pale, Lift: i % 2 == 0 ? -.20f : -.06f));
            m.Mark(new(x - wide * .17f, -wide * .70f, .38f + high * .86f), Palette.Pale[1], 2, 1)
                .Mark(new(x + wide * .19f, -wide * .70f, .38f + high * .86f), Palette.Pale[1], 2, 1);
        }
        m.Part(.04f).Limb(new(-.26f, -.28f, 1.22f), new(.02f, -.32f, 1.08f), .09f, .07f, veil);
        // a cushion, and a card with a name
        m.Part().Box(new(1.26f, .02f, .52f), new(.74f, .66f, .26f), marble, round: .02f)
            .Part().Box(new(1.26f, -.06f, .68f), new(.60f, .50f, .08f), new Material(Palette.Blood, Gloss: .1f, Lift: -.04f), round: .04f)
            .Part().Box(new(1.26f, -.30f, .90f), new(.42f, .03f, .28f), Card, round: .01f).Mark(new(1.26f, -.34f, .95f), Palette.Ink, 8, 1)
            .Mark(new(1.26f, -.34f, .88f), Palette.Ink, 5, 1);
        m.Part(.03f).Limb(new(-.92f, -.12f, 1.46f), new(-1.0f, -.34f, 1.12f), .10f, .08f, veil);
    }, size: 256);

    static Sprite KettleOrgan() => Prop(m =>
    {
        Material blue = new(Palette.Frost, Lift: -.38f, Grain: Workshop.Planks),
            trim = new(Palette.Frost, Lift: -.34f),
            gas = new(Palette.Frost, Glow: .95f, Lift: .06f),
            black = new(Palette.Night, Gloss: .2f, Lift: -.2f);
        m.Part().Box(new(0, .16f, .54f), new(3.1f, .68f, 1.08f), blue, round: .03f).Part().Box(new(0, .14f, 1.12f), new(3.26f, .78f, .09f), trim, round: .02f);
        foreach (int side in (int[])[-1, 1])
            m.Part().Box(new(side * 1.26f, -.19f, .54f), new(.48f, .05f, .74f), trim, round: .06f).Part().Ball(new(side * 1.06f, -.24f, .56f), .045f, Brass);
        for (int i = 0; i < 9; i++)
        {
            float x = -1.36f + i * .34f, high = 1.42f + 1.24f * Sin((i + .5f) * PI / 9), r = i % 2 == 0 ? .20f : .165f;
            m.Part().Limb(new(x, .18f, 1.1f), new(x, .18f, high), .085f, .085f, Copper).Part().Cone(new(x, .18f, high - .10f), new(x, .18f, high), .13f, .13f, Brass);
            for (int k = 0; k < 3; k++) m.Part().Limb(new(x - .07f + .07f * k, .06f, high), new(x - .07f + .07f * k, .05f, high + .11f), .032f, .008f, gas);
            m.Part(.05f).Blob(new(x, .16f, high + .24f), new(r, r * .9f, r * .78f), i % 3 == 1 ? new Material(Palette.Bone, Gloss: .4f, Lift: -.04f) : Copper)
                .Part(.02f)
                .Limb(new(x - r * .7f, .1f, high + .22f), new(x - r * 1.5f, .04f, high + .42f), .045f, .03f, i % 3 == 1 ? new Material(Palette.Bone, .4f, Lift: -.04f) : Copper)
                .Part().Ball(new(x, .16f, high + .24f + r * .86f), .04f, black);
            m.Part().Tube([new(x - .11f, .16f, high + .34f), new(x, .16f, high + .52f), new(x + .12f, .16f, high + .34f)], .022f, .022f, black);
        }
        m.Part().Box(new(0, -.34f, .72f), new(1.7f, .42f, .1f), Oak, round: .02f).Part().Box(new(0, -.42f, .79f), new(1.5f, .2f, .05f), Card, round: .01f);
        for (int i = 0; i < 12; i++) m.Mark(new(-.68f + i * .124f, -.53f, .82f), Palette.Ink, 1, i % 3 == 1 ? 1 : 3);
        m.Part().Box(new(0, -.16f, 1.34f), new(.56f, .04f, .40f), Card, round: .01f).Mark(new(0, -.20f, 1.42f), Palette.Ink, 10, 1).Mark(new(0, -.20f, 1.34f), Palette.Ink, 10, 1)
            .Mark(new(0, -.20f, 1.26f), Palette.Ink, 7, 1);
        m.Part().Box(new(0, -.95f, .26f), new(1.0f, .3f, .08f), Oak, round: .02f);
        Workshop.Legs(m, .42f, .1f, .24f, Oak);
    }, size: 256);
}
