namespace Art.World;

/// <summary>Clothes that stand up by themselves.</summary>
public static partial class Centrepieces
{
    static (string, Sprite)[] Worn() => [("hollow_gentleman", HollowGentleman()), ("trouser_mangle", TrouserMangle())];

    /// <summary>Draws a suit with a moustache and nobody in it.</summary>
    static Sprite HollowGentleman() => Prop(m =>
    {
        Material tweed = new(Palette.Teal, Gloss: .05f, Lift: -.02f, Grain: p => (p.X + 9) * 5 % 1 < .14f || (p.Z + 9) * 5 % 1 < .14f ? .08f : 0),
            skin = new(Palette.Skin, Gloss: .1f, Lift: -.02f),
            trousers = new(Palette.Night, Gloss: .05f, Lift: .06f, Grain: p => (p.X + 9) * 9 % 1 < .2f ? .08f : 0),
            felt = new(Palette.Felt, Gloss: .1f, Lift: -.06f),
            lining = new(Palette.Blood, Gloss: .1f, Lift: .08f),
            shoe = new(Palette.Leather, Gloss: .5f, Lift: .02f);
        m.Part().Cone(new(0, .3f, 0), new(0, .3f, .10f), .56f, .50f, Iron).Part().Limb(new(0, .34f, .1f), new(0, .34f, 3.9f), .05f, .05f, Iron)
            .Part().Tube([new(0, .34f, 3.9f), new(.02f, .2f, 4.06f), new(.02f, .02f, 3.96f), new(.02f, 0, 3.7f)], .045f, .045f, Brass);
        foreach (int side in (int[])[-1, 1])
        {
            m.Part(.02f).Tube([new(side * .20f, .02f, 1.5f), new(side * .27f, -.02f, .9f), new(side * .24f, -.06f, .34f)], .21f, .15f, trousers)
                .Part(.02f).Limb(new(side * .26f, -.10f, .16f), new(side * .52f, -.26f, .09f), .12f, .11f, shoe);
            m.Part().Limb(new(0, .02f, 3.06f), new(side * .84f, .02f, 2.78f), .05f, .06f, Oak);
            m.Part(.03f).Tube([new(side * .74f, 0, 2.70f), new(side * .90f, -.02f, 2.1f), new(side * .86f, -.08f, 1.5f)], .17f, .15f, tweed)
                .Part(.03f).Blob(new(side * .86f, -.08f, 1.30f), new(.11f, .06f, .17f), skin);
            for (int i = -1; i < 2; i++)
                m.Part(.01f).Limb(new(side * .86f + .07f * i, -.08f, 1.22f), new(side * .86f + .08f * i, -.08f, .98f + .04f * Math.Abs(i)), .035f, .025f, skin);
        }
        m.Part(.05f).Cone(new(0, 0, 1.36f), new(0, 0, 2.2f), .56f, .50f, tweed, flat: .40f).Cone(new(0, 0, 2.2f), new(0, 0, 2.80f), .52f, .74f, tweed, flat: .34f);
        // the open front
        m.Part().SkinWorld(new(-.27f, -.27f, 2.80f), new(.27f, -.27f, 2.80f), new(0, -.27f, 1.42f), lining, thick: .04f)
            .Part().SkinWorld(new(-.19f, -.32f, 2.80f), new(.19f, -.32f, 2.80f), new(0, -.32f, 1.62f), Dark, thick: .03f);
        for (int i = 0; i < 5; i++)
            m.Mark(new(.30f - .045f * i, -.42f, 2.58f - .23f * i), Palette.Gold[4], 2, 2).Mark(new(-.30f + .045f * i, -.42f, 2.58f - .23f * i), Palette.Gold[2], 2, 1);
        m.At(Frame.World.Move(0, 0, 2.9f).Turn(roll: .20f).Move(0, 0, -2.9f));
        m.Part(.05f).Blob(new(.02f, -.08f, 3.30f), new(.36f, .17f, .40f), skin).Blob(new(.10f, -.10f, 2.96f), new(.26f, .14f, .18f), skin);
        foreach (int side in (int[])[-1, 1])
            m.Part().Blob(new(.02f + side * .15f, -.24f, 3.32f), new(.085f, .05f, .10f), Dark)
                .Part(.02f).Limb(new(.04f, -.27f, 3.13f), new(.04f + side * .24f, -.24f, 3.06f), .05f, .02f, felt);
        m.Part().Blob(new(.05f, -.24f, 2.97f), new(.11f, .04f, .07f), Dark);
        m.Part().Cone(new(.02f, -.04f, 3.58f), new(.02f, -.04f, 3.63f), .50f, .48f, felt, flat: .7f)
            .Part(.03f).Blob(new(.02f, -.04f, 3.72f), new(.34f, .26f, .26f), felt).At(Frame.World);
    }, size: 288);

    /// <summary>Draws a mangle with a pair of trousers in it, and who wears them.</summary>
    static Sprite TrouserMangle() => Prop(m =>
    {
        Material roller = new(Palette.Wood, Gloss: .2f, Lift: .08f, Grain: Workshop.Planks),
            waistcoat = new(Palette.Teal, Gloss: .1f, Lift: .04f),
            shirt = new(Palette.Bone, Lift: .04f),
            skin = new(Palette.Skin, Gloss: .1f, Lift: .06f),
            pressed = new(Palette.Night, Gloss: .05f, Lift: .06f),
            shoe = new(Palette.Leather, Gloss: .5f),
            iron = new(Palette.Steel, Gloss: .3f, Lift: -.06f, Grain: Workshop.Worn);
        foreach (float x in (float[])[-1.14f, 1.14f])
        {
            m.Part(.02f).Limb(new(x, -.46f, .05f), new(x, 0, .9f), .09f, .10f, iron).Limb(new(x, .46f, .05f), new(x, 0, .9f), .09f, .10f, iron)
                .Limb(new(x, 0, .9f), new(x, 0, 2.3f), .12f, .12f, iron);
            m.Part().Ball(new(x, 0, 2.42f), .15f, Brass);
        }
        m.Part().Limb(new(-1.1f, .2f, .42f), new(1.1f, .2f, .42f), .06f, .06f, iron);
        // what is still above the rollers
        m.Part(.06f).Blob(new(0, .12f, 2.44f), new(.46f, .30f, .52f), waistcoat).Part(.02f).Blob(new(0, -.10f, 2.62f), new(.16f, .12f, .30f), shirt)
            .Part(.04f).Blob(new(0, .04f, 3.24f), new(.27f, .25f, .32f), skin)
            .Part(.02f).Blob(new(0, .10f, 3.44f), new(.28f, .26f, .17f), new Material(Palette.Night, Gloss: .2f, Lift: .04f));
        foreach (int side in (int[])[-1, 1])
            m.Part(.03f).Limb(new(side * .42f, .08f, 2.74f), new(side * .82f, .04f, 2.96f), .14f, .12f, shirt)
                .Limb(new(side * .82f, .04f, 2.96f), new(side * .90f, 0, 3.42f), .12f, .10f, shirt)
                .Part().Ball(new(side * .92f, -.02f, 3.56f), .12f, skin).Mark(new(side * .10f, -.24f, 3.28f), Palette.Ink, 2, 3);
        m.Mark(new(0, -.26f, 3.10f), Palette.Ink, 4, 3).Mark(new(0, -.24f, 2.86f), Palette.Blood[4], 6, 2);
        foreach (float z in (float[])[1.44f, 1.94f]) m.Part().Cone(new(-1.04f, 0, z), new(1.04f, 0, z), .25f, .25f, roller);
        // what has come through them, flat
        foreach (int side in (int[])[-1, 1])
        {
            Vector3 top = new(side * .34f, -.24f, 1.42f),
                foot = new(side * .42f, -1.16f, .12f),
                half = new(.30f, 0, 0),
                crease = new(0, -.05f, .04f);
            m.Part().SkinWorld(top - half, top + half, foot + half, pressed, thick: .03f).SkinWorld(top - half, foot + half, foot - half, pressed, thick: .03f)
                .Part().LimbWorld(top + crease, foot + crease, .035f, .035f, pressed with { Lift = .24f })
                .Part().Box(foot + new Vector3(side * .04f, -.16f, -.04f), new(.50f, .42f, .07f), shoe, round: .03f);
        }
        m.Part().Tube([.. Enumerable.Range(0, 17).Select(i => new Vector3(1.40f, .50f * Sin(i * PI / 8), 1.70f + .50f * Cos(i * PI / 8)))], .06f, .06f, iron)
            .Part().Limb(new(1.14f, 0, 1.70f), new(1.44f, 0, 1.70f), .07f, .07f, iron)
            .Part().Limb(new(1.42f, -.42f, 1.98f), new(1.74f, -.44f, 1.98f), .07f, .07f, new Material(Palette.Blood, Gloss: .2f, Lift: .06f));
    }, size: 224);
}
