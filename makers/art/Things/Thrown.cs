using static Art.Things.Forms;

namespace Art.Things;

/// <summary>Pictures of what is thrown or laid: explosives, mines, knives and bones.</summary>
static class Thrown
{
    public static readonly (string, Action<Model>)[] All =
    [
        ("Grenade", m =>
        {
            m.Part(.02f).Blob(V(0, 0, -.08f), V(.25f, .22f, .30f), new(Palette.Moss, Gloss: .1f, Glow: 0, Lift: -.1f));
            for (int i = -1; i <= 1; i++) m.Mark(V(-.2f, -.3f, -.08f + i * .15f), Palette.Moss[0], 9);
            m.Part().Cone(V(0, 0, .20f), V(0, 0, .32f), .10f, .09f, Steel).Part().Limb(V(.04f, -.04f, .32f), V(.26f, -.04f, .06f), .045f, .04f, Steel);
        }),
        ("Molotov", m => m.Bottle(Palette.Gold, .19f, .42f, White).Part(.04f).Ball(V(.02f, 0, .42f), .08f, Fire).Limb(V(.02f, 0, .42f), V(.10f, 0, .58f), .07f, .01f, Fire)),
        ("TNT", m =>
        {
            foreach (float x in (float[])[-.18f, 0, .18f]) m.Part().Cone(V(x, -Abs(x) * -.2f, -.40f), V(x, -Abs(x) * -.2f, .20f), .11f, .11f, Palette.Blood);
            m.Part().Limb(V(-.28f, -.12f, -.10f), V(.28f, -.12f, -.10f), .045f, .045f, Palette.Khaki);
            m.Fuse(V(0, 0, .20f));
        }),
        ("Tear Bomb", m => m.Part().Cone(V(0, 0, -.38f), V(0, 0, .20f), .22f, .22f, Steel).Part().Cone(V(0, 0, -.16f), V(0, 0, -.04f), .23f, .23f, Palette.Moss)
            .Part().Cone(V(0, 0, .20f), V(0, 0, .30f), .10f, .08f, Iron).Part().Limb(V(.06f, 0, .30f), V(.26f, 0, .20f), .035f, .03f, Brass)),
        ("Icebox Bomb", m => m.At(Frame.World.Turn(yaw: .5f)).Part().Box(V(0, 0, -.06f), V(.54f, .54f, .54f), new(Palette.Frost, Gloss: .6f, Glow: .15f), round: .04f)
            .Part().Limb(V(-.2f, -.28f, .14f), V(.08f, -.28f, -.10f), .03f, .03f, White)
            .Part().Limb(V(0, -.1f, .2f), V(.14f, -.1f, .42f), .035f, .03f, Palette.Blood).Limb(V(-.08f, -.1f, .2f), V(-.12f, -.1f, .40f), .035f, .03f, Black)),
        ("Nail Jar", m =>
        {
            m.Jar(new(Palette.Night, Gloss: .5f));
            for (int i = 0; i < 6; i++) m.Part().Limb(V(-.16f + i * .06f, -.27f, -.34f + i % 3 * .08f), V(-.18f + i * .07f, -.27f, -.06f + i % 2 * .10f), .028f, .012f, Silver);
            m.Fuse(V(0, 0, .36f));
        }),
        ("Alarm Clock", m => m.Disc(Brass, .32f, -.06f).Part().Cone(V(0, -.04f, -.06f), V(0, -.08f, -.06f), .24f, .24f, Paper)
            .Part().Ball(V(-.20f, 0, .28f), .12f, Brass).Ball(V(.20f, 0, .28f), .12f, Brass)
            .Part().Limb(V(-.18f, 0, -.34f), V(-.26f, 0, -.44f), .045f, .045f, Brass).Limb(V(.18f, 0, -.34f), V(.26f, 0, -.44f), .045f, .045f, Brass)
            .Part().Limb(V(0, -.14f, -.06f), V(0, -.14f, .10f), .025f, .02f, Black).Limb(V(0, -.14f, -.06f), V(.12f, -.14f, -.02f), .025f, .02f, Palette.Blood)),
        ("MineFire", m => m.Part().Cone(V(0, 0, -.34f), V(0, 0, -.22f), .18f, .40f, Silver).Part().Cone(V(0, 0, -.22f), V(0, 0, -.16f), .42f, .42f, Silver)
            .Part(.06f).Ball(V(0, -.04f, -.02f), .16f, Lit(Palette.Frost)).Limb(V(0, -.04f, 0), V(.04f, -.04f, .36f), .13f, .01f, Lit(Palette.Frost))),
        ("Copper Mine", m =>
        {
            m.Part().Cone(V(0, 0, -.28f), V(0, 0, -.12f), .32f, .40f, new(Palette.Leather, Gloss: .5f, Glow: 0, Lift: .06f))
                .Part().Limb(V(.36f, 0, -.16f), V(.56f, 0, -.02f), .05f, .05f, Wood).Part();
            m.At(Frame.World.Move(0, -.04f, .06f)).Ring(Brass, .15f, 0, .04f);
            m.Part().Ball(V(0, -.04f, 0), .06f, Lit(Palette.Frost));
        }),
        ("Vitriol Mine", m => m.Part().Ball(V(0, 0, -.04f), .36f, Wet(Palette.Moss)).Part().Cone(V(0, 0, .28f), V(0, 0, .40f), .10f, .10f, Brass)
            .Mark(V(-.14f, -.36f, .12f), Palette.Moss[5], 2, 2)),
        ("Ether Mine", m => m.Part(.05f).Cone(V(0, 0, -.40f), V(0, 0, .06f), .34f, .10f, new(Palette.Frost, Gloss: .5f, .1f)).Cone(V(0, 0, .06f), V(0, 0, .26f), .09f, .09f, Glass)
            .Part().Cone(V(0, 0, .26f), V(0, 0, .38f), .11f, .12f, Palette.Blood)),
        ("Faculty Mine", m => m.Case(Wood, .76f, .56f).Part().Box(V(0, -.19f, -.08f), V(.50f, .04f, .22f), Palette.Blood, .01f).Mark(V(-.08f, -.24f, -.06f), Palette.Pale[5], 7)
            .Fuse(V(.10f, 0, .20f))),
        ("Throwing Knives", m =>
        {
            foreach (float roll in (float[])[-.5f, -.85f, -1.2f])
                m.At(Frame.World.Turn(roll: roll)).Part().Limb(V(-.02f, 0, 0), V(.58f, 0, 0), .07f, .012f, Silver)
                    .Part().Limb(V(-.06f, 0, 0), V(-.26f, 0, 0), .05f, .05f, Palette.Blood);
        }),
        ("Ice Picks", m => m.Slant().Part().Limb(V(-.46f, 0, 0), V(-.02f, 0, 0), .10f, .08f, Wood)
            .Part().Limb(V(0, 0, 0), V(.58f, 0, 0), .045f, .012f, new(Palette.Frost, Gloss: .5f, Glow: .1f))),
        ("Hatpins", m =>
        {
            m.Slant().Part().Limb(V(-.34f, 0, .08f), V(.60f, 0, .08f), .028f, .01f, Silver).Part().Ball(V(-.40f, 0, .08f), .11f, Wet(Palette.Moss))
                .Part().Limb(V(-.28f, 0, -.14f), V(.46f, 0, -.14f), .028f, .01f, Silver).Part().Ball(V(-.34f, 0, -.14f), .09f, Wet(Palette.Teal));
        }),
        ("Playing Cards", m =>
        {
            foreach (var (roll, y) in ((float, float)[])[(.45f, .1f), (.1f, 0), (-.28f, -.1f)])
                m.At(Frame.World.Move(roll * -.4f, y, 0).Turn(roll: roll)).Part().Box(V(0, 0, 0), V(.42f, .03f, .62f), White, round: .02f);
            m.Part().Ball(V(0, -.04f, .03f), .09f, Palette.Blood);
        }),
        ("Exploding Cigar", m => m.Slant(-.5f).Part().Limb(V(-.44f, 0, 0), V(.34f, 0, 0), .09f, .11f, Palette.Leather)
            .Part().Cone(V(-.20f, 0, 0), V(-.08f, 0, 0), .12f, .12f, Brass).Part().Ball(V(.42f, 0, 0), .11f, Fire)),
        ("Silver Spoons", m => m.Slant().Part().Limb(V(-.56f, 0, 0), V(.16f, 0, 0), .045f, .04f, Silver).Part(.03f).Blob(V(.34f, 0, 0), V(.22f, .06f, .13f), Silver)),
        ("BoneFoot", m =>
        {
            m.Bones((V(-.30f, 0, .30f), V(-.22f, 0, .02f), .09f));
            for (int i = 0; i < 4; i++) m.Part(.02f).Limb(V(-.18f, -.02f * i, -.06f), V(.28f - i * .05f, -.06f, -.10f - i * .09f), .055f, .05f, Palette.Bone);
        }),
        ("BoneHand", m =>
        {
            m.Part(.03f).Blob(V(0, 0, -.14f), V(.17f, .08f, .15f), Palette.Bone);
            for (int i = 0; i < 4; i++) m.Part(.01f).Limb(V(-.14f + i * .09f, 0, -.04f), V(-.20f + i * .13f, 0, .34f - Abs(i - 1.5f) * .06f), .045f, .035f, Palette.Bone);
            m.Part().Limb(V(.14f, 0, -.16f), V(.36f, 0, .02f), .045f, .035f, Palette.Bone).Part().Cone(V(-.09f, 0, .10f), V(-.09f, 0, .16f), .07f, .07f, Brass);
        }),
        ("BoneArm", m => m.Slant().Bones((V(-.44f, 0, .06f), V(.44f, 0, .06f), .06f), (V(-.42f, 0, -.10f), V(.42f, 0, -.08f), .045f)).Part().Ball(V(-.28f, -.1f, 0), .06f, Brass)),
        ("BoneLeg", m => m.Slant().Bones((V(-.42f, 0, 0), V(.42f, 0, 0), .085f)).Part().Limb(V(-.04f, -.06f, -.10f), V(.04f, -.06f, .10f), .05f, .05f, Palette.Khaki)
            .Part().Ball(V(.56f, 0, .02f), .08f, Fire)),
        ("BoneHipbone", m =>
        {
            foreach (float s in (float[])[-1, 1])
                m.Part(.06f).Blob(V(s * .24f, 0, .04f), V(.19f, .09f, .22f), Palette.Bone).Limb(V(s * .20f, 0, -.08f), V(s * .06f, -.02f, -.30f), .09f, .07f, Palette.Bone)
                    .Part().Ball(V(s * .24f, -.04f, .32f), .07f, Fire);
        }),
        ("BoneSpine", m =>
        {
            for (int i = 0; i < 6; i++)
                m.Part(.01f).Blob(V(Sin(i * .7f) * .08f, 0, .38f - i * .15f), V(.13f, .10f, .065f), Palette.Bone)
                    .Limb(V(Sin(i * .7f) * .08f - .18f, 0, .38f - i * .15f), V(Sin(i * .7f) * .08f + .18f, 0, .38f - i * .15f), .03f, .03f, Palette.Bone);
        }),
        ("BoneRibCage", m =>
        {
            m.Part().Limb(V(0, 0, .40f), V(0, 0, -.34f), .05f, .05f, Palette.Bone).Part().Ball(V(0, .06f, .04f), .15f, Lit(Palette.Frost));
            for (int i = 0; i < 4; i++)
                foreach (float s in (float[])[-1, 1])
                    m.Part(.01f).Limb(V(s * .04f, -.06f, .32f - i * .16f), V(s * (.30f - i * .02f), -.02f, .24f - i * .16f), .04f, .04f, Palette.Bone)
                        .Limb(V(s * (.30f - i * .02f), -.02f, .24f - i * .16f), V(s * .22f, -.08f, .12f - i * .16f), .04f, .03f, Palette.Bone);
        }),
        ("BoneSkull", m => m.Part(.05f).Ball(V(0, 0, .04f), .29f, Palette.Bone).Blob(V(0, -.08f, -.22f), V(.17f, .15f, .15f), Palette.Bone)
            .Part().Ball(V(-.11f, -.25f, .02f), .085f, new(Palette.Night, Gloss: 0, Glow: 0, Lift: -.4f)).Ball(V(.11f, -.25f, .02f), .085f, new(Palette.Night, Gloss: 0, 0, -.4f))
            .Mark(V(-.06f, -.3f, -.26f), Palette.Bone[0], 1, 2).Mark(V(.04f, -.3f, -.26f), Palette.Bone[0], 1, 2)
            .Part(.04f).Ball(V(0, 0, .38f), .08f, Fire).Limb(V(0, 0, .38f), V(.05f, 0, .54f), .06f, .01f, Fire)),
    ];
}
