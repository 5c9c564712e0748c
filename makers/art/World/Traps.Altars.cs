namespace Art.World;

/// <summary>The altars, one for each god.</summary>
public static partial class Traps
{
    /// <summary>Draws an altar: the same block of stone for all, and on it the things of its god. When it is spent they no longer glow.</summary>
    static Sprite Altar(string god, bool isSpent) => Prop(m =>
    {
        Material Light(Ramp ramp) => isSpent ? new(ramp, Lift: -.25f) : new(ramp, Glow: 1, Lift: .15f);
        m.Part().Box(new(0, 0, .08f), new(1.7f, .9f, .16f), Rock, round: .02f).Part().Box(new(0, 0, .42f), new(1.34f, .64f, .56f), Rock, round: .03f)
            .Part().Box(new(0, 0, .76f), new(1.6f, .84f, .14f), Worn, round: .03f);
        foreach (int side in (int[])[-1, 1])
        {
            m.Part().Limb(new(side * .64f, -.18f, .82f), new(side * .64f, -.18f, .98f), .06f, .05f, Wax);
            if (!isSpent) m.Flame(new(side * .64f, -.18f, 1.02f), size: .85f);
        }
        void Eyes(float x, float y, float z, Ramp ramp) => m.Mark(new(-x, y, z), ramp[isSpent ? 1 : 4], 2, 1, isSpent ? 0 : 1)
            .Mark(new(x, y, z), ramp[isSpent ? 1 : 4], 2, 1, isSpent ? 0 : 1);
        switch (god)
        {
            case "cthulhu": // squats with folded wings
                Material jade = new(Palette.Teal, Gloss: .3f, Lift: .02f);
                m.Part(.05f).Blob(new(0, .05f, 1.05f), new(.26f, .2f, .24f), jade).Blob(new(0, 0, 1.4f), new(.19f, .17f, .2f), jade);
                foreach (int side in (int[])[-1, 1])
                {
                    m.Part(.02f).SkinWorld(new(side * .12f, .15f, 1.1f), new(side * .55f, .2f, 1.62f), new(side * .42f, .2f, .95f), jade);
                    m.Part(.03f).Limb(new(side * .2f, -.08f, 1.1f), new(side * .2f, -.22f, .88f), .07f, .06f, jade);
                }
                for (int i = -2; i <= 2; i++) m.Part(.02f).Limb(new(i * .055f, -.14f, 1.34f), new(i * .085f, -.2f, 1.1f), .035f, .02f, jade);
                Eyes(.08f, -.2f, 1.44f, Palette.Eerie);
                break;
            case "dagon": // a fish that stands up
                Material scales = new(Palette.Ooze, Gloss: .4f, Lift: .1f);
                m.Part(.05f).Cone(new(0, 0, .84f), new(0, 0, 1.3f), .2f, .24f, scales).Blob(new(0, -.06f, 1.45f), new(.24f, .24f, .17f), scales)
                    .Part(.02f).SkinWorld(new(0, .1f, 1.1f), new(0, .1f, 1.8f), new(.3f, .15f, 1.5f), scales);
                foreach (int side in (int[])[-1, 1]) m.Part(.02f).SkinWorld(new(side * .16f, 0, 1.25f), new(side * .5f, -.05f, 1.3f), new(side * .42f, 0, 1f), scales);
                foreach (int side in (int[])[-1, 1]) m.Part().Ball(new(side * .17f, -.2f, 1.54f), .085f, new Material(Palette.Gold, Gloss: .3f));
                m.Mark(new(0, -.32f, 1.38f), Palette.Blood[1], 8, 2).Mark(new(-.17f, -.3f, 1.54f), Palette.Ink, 1, 2).Mark(new(.17f, -.3f, 1.54f), Palette.Ink, 1, 2);
                break;
            case "nyarlathotep": // a mask of gold without a face
                m.Part(.02f).Box(new(0, .05f, 1.3f), new(.56f, .2f, .74f), new Material(Palette.Night, .3f), .1f).Part().Blob(new(0, -.06f, 1.32f), new(.2f, .12f, .28f), Brass)
                    .Part().Box(new(0, -.12f, .95f), new(.1f, .08f, .22f), Brass);
                for (int i = 0; i < 4; i++) m.Mark(new(-.25f, -.08f, 1.1f + i * .13f), Palette.Gold[3], 2, 1).Mark(new(.25f, -.08f, 1.1f + i * .13f), Palette.Gold[3], 2, 1);
                m.Mark(new(0, -.2f, 1.36f), Palette.Ink, 5, 8);
                m.Mark(new(0, -.2f, 1.42f), Palette.Violet[isSpent ? 1 : 5], 1, 1, isSpent ? 0 : 1);
                break;
            case "shub": // a goat's skull in roots
                Material bone = new(Palette.Bone), root = new(Palette.Wood, Lift: .03f);
                m.Part(.04f).Blob(new(0, 0, 1.34f), new(.17f, .16f, .17f), bone).Limb(new(0, -.1f, 1.28f), new(0, -.2f, 1.02f), .12f, .07f, bone);
                foreach (int side in (int[])[-1, 1])
                    m.Part(.02f).Tube([new(side * .1f, .02f, 1.46f), new(side * .3f, .05f, 1.66f), new(side * .46f, .02f, 1.52f), new(side * .44f, -.04f, 1.34f)], .07f, .02f,
                        root);
                for (int i = -2; i <= 2; i++) m.Part(.03f).Limb(new(i * .07f, .05f, 1.1f), new(i * .25f, -.28f + .04f * i * i, .83f), .05f, .03f, root);
                Eyes(.09f, -.17f, 1.33f, Palette.Moss);
                break;
            case "azathoth": // pipes around something that turns
                m.Part().Ball(new(0, 0, 1.28f), .2f, Light(Palette.Violet)).Part(.02f).Limb(new(0, 0, .84f), new(0, 0, 1.1f), .12f, .05f, Brass);
                for (int i = 0; i < 7; i++)
                {
                    float angle = i * Tau / 7, far = .33f;
                    m.Part().Limb(new(far * Cos(angle), .6f * far * Sin(angle), .84f),
                        new(far * 1.2f * Cos(angle), .6f * far * Sin(angle), 1.2f + .07f * (i * 3 % 7)), .045f, .06f, Brass);
                }
                break;
            case "napkin" or "footprint": // a napkin, or the same with a footprint
                Material linen = new(Palette.Bone, Lift: .02f);
                m.Part(.01f).Box(new(0, -.02f, .85f), new(1.04f, .9f, .05f), linen, round: .02f).Part(.01f).Box(new(0, -.45f, .68f), new(1.04f, .04f, .34f), linen, round: .01f);
                if (god == "napkin") // folded into a lighthouse
                {
                    m.Part(.01f).Cone(new(0, 0, .87f), new(0, 0, 1.24f), .16f, .09f, linen).Part(.01f).Cone(new(0, 0, 1.24f), new(0, 0, 1.28f), .14f, .14f,
                        new Material(Palette.Bone, Lift: -.12f)).Part(.01f).Cone(new(0, 0, 1.28f), new(0, 0, 1.46f), .1f, .01f, linen);
                    m.Mark(new(0, -.14f, 1.06f), Palette.Blood[3], 4, 1).Mark(new(0, -.1f, 1.31f), Palette.Flame[isSpent ? 1 : 4], 2, 2, isSpent ? 0 : 1);
                    break;
                }
                Material wet = isSpent ? new(Palette.Night, Lift: -.1f) : new(Palette.Teal, Gloss: .5f, Glow: .35f, Lift: .05f);
                m.Part(.03f).Blob(new(0, -.1f, .885f), new(.13f, .2f, .02f), wet).Blob(new(.02f, .12f, .885f), new(.17f, .1f, .02f), wet);
                for (int i = -2; i <= 2; i++) m.Part(.01f).Limb(new(i * .08f, .2f, .885f), new(i * .13f, .32f, .885f), .035f, .025f, wet);
                break;
            default: // a cushion and bread
                m.Part(.06f).Box(new(0, -.03f, .92f), new(.86f, .5f, .2f), Velvet, round: .09f);
                foreach (int x in (int[])[-1, 1]) foreach (int y in (int[])[-1, 1]) m.Part().Ball(new(x * .44f, y * .24f - .03f, .9f), .055f, Brass);
                m.Part(.03f).Blob(new(0, -.02f, 1.08f), new(.2f, .13f, .09f), new Material(Palette.Leather, Lift: .12f));
                if (!isSpent) m.Mark(new(0, -.1f, 1.13f), Palette.Leather[5], 3, 1);
                break;
        }
    }, size: 160);
}
