using static Art.Things.Forms;

namespace Art.Things;

/// <summary>Pictures of what is eaten, drunk, opened and read.</summary>
static class Used
{
    static Model Cross(this Model m, float y, float z, float size) => m.Part().Box(V(0, y, z), V(size, .04f, size * .32f), Palette.Blood, round: 0)
        .Box(V(0, y, z), V(size * .32f, .04f, size), Palette.Blood, round: 0);

    public static readonly (string, Action<Model>)[] All =
    [
        ("AidKit_Small", m => m.Part().Box(V(0, 0, -.06f), V(.60f, .30f, .44f), White, round: .05f).Cross(-.17f, -.06f, .26f)),
        ("AidKit_Medium", m => m.Part().Box(V(0, 0, -.08f), V(.80f, .34f, .54f), Wood, round: .03f)
            .Part().Box(V(0, -.17f, -.08f), V(.44f, .04f, .38f), White, .02f).Cross(-.20f, -.08f, .30f).Part().Limb(V(-.14f, 0, .24f), V(.14f, 0, .24f), .045f, .045f, Brass)),
        ("AidKit_Big", m => m.Part(.05f).Box(V(0, 0, -.14f), V(.86f, .40f, .44f), Black, round: .08f).Cone(V(0, 0, .04f), V(0, 0, .20f), .40f, .20f, Black, flat: .5f)
            .Part().Ball(V(0, -.24f, .08f), .07f, Brass).Part().Limb(V(-.18f, 0, .22f), V(-.10f, 0, .42f), .04f, .04f, Leather)
            .Limb(V(-.10f, 0, .42f), V(.10f, 0, .42f), .04f, .04f, Leather).Limb(V(.10f, 0, .42f), V(.18f, 0, .22f), .04f, .04f, Leather).Cross(-.22f, -.16f, .22f)),
        ("Chocolate", m => m.Slant(-.5f).Part().Box(V(.14f, 0, 0), V(.50f, .14f, .38f), Palette.Wood, round: .02f).Part().Box(V(-.26f, 0, 0), V(.36f, .18f, .42f), Silver, .03f)
            .Part().Box(V(-.24f, -.1f, 0), V(.22f, .04f, .43f), Palette.Blood, round: .01f).Mark(V(.10f, -.1f, .06f), Palette.Wood[1], 1, 4)
            .Mark(V(.24f, -.1f, .06f), Palette.Wood[1], 1, 4)),
        ("Ankh", m =>
        {
            m.Part();
            m.At(Frame.World.Move(0, 0, .20f)).Ring(Brass, .15f, 0, .06f);
            m.At(Frame.World).Part().Limb(V(0, 0, .06f), V(0, 0, -.44f), .07f, .08f, Brass).Limb(V(-.28f, 0, -.02f), V(.28f, 0, -.02f), .07f, .07f, Brass);
        }),
        ("Azatoths Eye", m => m.Part().Ball(V(0, 0, 0), .38f, White).Part().Ball(V(.02f, -.22f, .02f), .22f, Wet(Palette.Violet))
            .Part().Ball(V(.03f, -.38f, .03f), .09f, new(Palette.Night, Gloss: 0, Glow: 0, Lift: -.4f)).Mark(V(-.08f, -.46f, .12f), Palette.Eerie[5], 1, 1, glow: 1)
            .Mark(V(.14f, -.46f, -.04f), Palette.Eerie[4], 1, 1, glow: 1).Mark(V(-.05f, -.46f, -.08f), Palette.Flame[4], 1, 1, glow: 1)),
        ("Essencial Salts", m => m.Jar(new(Palette.Stone, Gloss: .3f, Glow: 0, Lift: .1f), Brass).Part().Box(V(0, -.27f, -.14f), V(.30f, .04f, .20f), Paper)),
        ("Ibn-Ghazi`s liquid", m => m.Bottle(Palette.Frost, .12f, .54f, Brass).Mark(V(-.03f, -.16f, -.10f), Palette.Pale[5], 1, 4)),
        ("Noden's Conch", m =>
        {
            m.Slant(-.4f);
            for (int i = 0; i < 5; i++) m.Part(.02f).Ball(V(-.30f + i * .14f, 0, .02f), .07f + i * .045f, Palette.Bone);
            m.Part().Blob(V(.30f, -.20f, -.02f), V(.10f, .08f, .18f), Palette.Skin).Part().Limb(V(-.36f, 0, .02f), V(-.50f, 0, .02f), .05f, .06f, Silver);
        }),
        ("Bandage", m => m.Part().Cone(V(0, .16f, .02f), V(0, -.14f, .02f), .28f, .28f, White).Part().Cone(V(0, -.13f, .02f), V(0, -.17f, .02f), .11f, .11f, Palette.Stone)
            .Part().Limb(V(.26f, -.04f, -.06f), V(.34f, -.06f, -.42f), .09f, .09f, White).Mark(V(.30f, -.18f, -.30f), Palette.Frost[2], 2)),
        ("Burn Ointment", m => m.Tin(new(Palette.Gold, Gloss: .2f), Palette.Leather, .32f, .34f).Part().Blob(V(0, 0, .06f), V(.28f, .28f, .07f), new(Palette.Khaki, 0, 0, .14f))
            .Part().Limb(V(.04f, -.06f, .10f), V(.30f, -.06f, .46f), .07f, .02f, White)),
        ("Worming Powder", m => m.Note(Paper, 0).Part(.04f).Blob(V(0, -.07f, 0), V(.15f, .05f, .09f), Leather).Ball(V(.16f, -.07f, .08f), .07f, Leather)
            .Part().Box(V(0, -.05f, .28f), V(.50f, .04f, .10f), Palette.Moss)),
        ("Splint", m => m.Slant(-.6f).Part().Box(V(0, 0, .08f), V(1.0f, .07f, .10f), Palette.Khaki, round: .01f).Part().Box(V(.04f, 0, -.10f), V(1.0f, .07f, .10f), Wood, .01f)
            .Part().Limb(V(-.18f, -.06f, .16f), V(-.18f, -.06f, -.18f), .07f, .07f, Palette.Blood).Limb(V(.20f, -.06f, .16f), V(.20f, -.06f, -.18f), .07f, .07f, Palette.Frost)),
        ("Cold Coffee", m =>
        {
            m.Part().Cone(V(0, 0, -.34f), V(0, 0, .20f), .26f, .28f, Steel).Part().Cone(V(0, 0, .17f), V(0, 0, .21f), .24f, .24f, Palette.Wood).Part();
            m.At(Frame.World.Move(.32f, 0, -.06f)).Ring(Steel, .12f, 0, .035f);
        }),
        ("Hooch", m => m.Jar(new(Palette.Frost, Gloss: .6f, Glow: .1f, Lift: .06f), Brass).Mark(V(-.10f, -.3f, -.04f), Palette.Pale[5], 1, 5)),
        ("Funeral Cake", m => m.Part().Cone(V(0, 0, -.30f), V(0, 0, -.24f), .44f, .44f, White).Part().Box(V(0, 0, -.06f), V(.50f, .34f, .34f), Palette.Wood, round: .03f)
            .Part().Box(V(0, 0, .13f), V(.52f, .36f, .07f), Palette.Violet, round: .03f)),
        ("Ginger Biscuits", m => m.Part(.03f).Box(V(-.06f, 0, -.08f), V(.48f, .28f, .60f), Palette.Khaki, round: .04f)
            .Part().Cone(V(.20f, -.16f, -.20f), V(.20f, -.22f, -.20f), .18f, .18f, Palette.Leather)
            .Part().Cone(V(-.02f, -.02f, .26f), V(-.02f, -.10f, .26f), .17f, .17f, Palette.Leather)),
        ("Liquorice", m =>
        {
            m.Part();
            m.Ring(Black, .30f, 0, .055f);
            m.Part();
            m.Ring(Black, .17f, 0, .055f);
            m.Part().Limb(V(.28f, -.04f, -.10f), V(.42f, -.04f, -.38f), .055f, .04f, Black);
        }),
        ("Street Map", m => m.Part().Box(V(-.28f, 0, 0), V(.28f, .04f, .62f), Paper, 0).Part().Box(V(0, .06f, .02f), V(.28f, .04f, .62f), new(Palette.Bone, Gloss: 0, 0, -.04f), 0)
            .Part().Box(V(.28f, 0, 0), V(.28f, .04f, .62f), Paper, round: 0).Part().Limb(V(-.34f, -.06f, -.18f), V(.06f, -.02f, .06f), .02f, .02f, Palette.Frost)
            .Limb(V(.06f, -.02f, .06f), V(.34f, -.06f, .02f), .02f, .02f, Palette.Frost)
            .Part().Limb(V(.22f, -.07f, .20f), V(.34f, -.07f, .10f), .025f, .025f, Palette.Blood).Limb(V(.22f, -.07f, .10f), V(.34f, -.07f, .20f), .025f, .025f, Palette.Blood)),
        ("Return Ticket", m => m.Slant(-.3f).Part().Box(V(0, 0, 0), V(.84f, .05f, .42f), new(Palette.Teal, Gloss: 0, Glow: 0, Lift: .08f), round: .01f)
            .Part().Box(V(.06f, -.04f, 0), V(.46f, .03f, .24f), Paper, .01f).Mark(V(-.04f, -.08f, .02f), Palette.Teal[1], 6).Mark(V(-.02f, -.08f, -.06f), Palette.Teal[1], 4)),
        ("Fire Blanket", m => m.Part().Box(V(0, 0, -.20f), V(.78f, .34f, .18f), new(Palette.Blood, Gloss: 0, Glow: 0, Lift: -.04f), round: .06f)
            .Part().Box(V(.01f, 0, 0), V(.76f, .34f, .18f), Palette.Blood, round: .06f).Part().Box(V(-.01f, 0, .19f), V(.74f, .34f, .17f), Palette.Blood, round: .06f)
            .Part().Box(V(.28f, -.18f, 0), V(.08f, .04f, .52f), Black)),
        ("Honeycomb", m =>
        {
            for (int i = 0; i < 7; i++)
            {
                float x = i == 0 ? 0 : .25f * Cos(i * 1.047f), z = i == 0 ? 0 : .25f * Sin(i * 1.047f);
                m.Part().Cone(V(x, .06f, z), V(x, -.08f, z), .14f, .14f, new(Palette.Night, Gloss: .3f, Glow: 0, Lift: .04f))
                    .Part().Cone(V(x, -.07f, z), V(x, -.10f, z), .08f, .08f, i % 3 == 0 ? Brass : Bronze);
            }
            m.Part(.03f).Limb(V(.10f, -.10f, -.26f), V(.10f, -.10f, -.44f), .04f, .06f, Wet(Palette.Gold));
        }),
        ("Family Photograph", m => Photo(m, 3)),
        ("Claim Check", m => m.Part(.02f).Cone(V(0, .04f, -.06f), V(0, -.04f, -.06f), .32f, .32f, Brass)
            .Part().Cone(V(0, -.02f, .18f), V(0, -.06f, .18f), .05f, .05f, Black).Mark(V(-.08f, -.08f, -.06f), Palette.Gold[1], 2, 4)
            .Mark(V(.08f, -.08f, -.06f), Palette.Gold[1], 3, 4)),
        ("Keepers Match", m => m.Slant().Part().Limb(V(-.52f, 0, 0), V(.38f, 0, 0), .05f, .05f, Palette.Khaki).Part().Ball(V(.42f, 0, 0), .10f, Wet(Palette.Frost))
            .Part(.04f).Ball(V(.52f, -.04f, 0), .07f, Lit(Palette.Frost)).Limb(V(.52f, -.04f, 0), V(.68f, -.04f, .08f), .05f, .01f, Lit(Palette.Frost))),
        ("Flash Powder", m => m.Part().Limb(V(0, 0, -.46f), V(0, 0, .04f), .045f, .045f, Black).Part().Box(V(0, 0, .08f), V(.74f, .20f, .08f), Steel, round: .02f)
            .Part(.08f).Blob(V(0, -.02f, .20f), V(.30f, .10f, .10f), Lit(Palette.Frost)).Ball(V(.04f, -.02f, .32f), .10f, Lit(Palette.Frost))),
        ("Soda Siphon", m => m.Bottle(Palette.Frost, .22f, .40f, Silver).Part().Limb(V(0, -.04f, .40f), V(.30f, -.04f, .36f), .05f, .04f, Silver)
            .Part().Limb(V(-.02f, 0, .46f), V(-.22f, 0, .40f), .035f, .035f, Silver).Part(.04f).Ball(V(.42f, -.04f, .30f), .06f, Lit(Palette.Frost))
            .Ball(V(.52f, -.04f, .18f), .04f, Lit(Palette.Frost))),
        ("Ice Cart Bell", m => m.Part().Cone(V(0, 0, -.24f), V(0, 0, .14f), .34f, .13f, new(Palette.Frost, Gloss: .5f, Glow: .1f)).Part().Ball(V(0, -.04f, -.28f), .09f, Brass)
            .Part().Limb(V(0, 0, .14f), V(0, 0, .46f), .06f, .08f, Wood).Part().Cone(V(-.22f, -.2f, -.26f), V(-.22f, -.2f, -.44f), .05f, .01f, new(Palette.Frost, Gloss: .6f, .2f))
            .Cone(V(.20f, -.2f, -.26f), V(.20f, -.2f, -.38f), .05f, .01f, new(Palette.Frost, Gloss: .6f, Glow: .2f))),
        ("Belladonna Drops", m => m.Bottle(Palette.Violet, .17f, .30f, Black).Part().Limb(V(0, 0, .34f), V(0, 0, .46f), .05f, .07f, Black)
            .Part().Ball(V(.28f, -.10f, -.30f), .12f, Wet(Palette.Night)).Part().Blob(V(.34f, -.06f, -.16f), V(.12f, .04f, .06f), Palette.Moss)),
        ("Sacrament Wine", m => m.Bottle(Palette.Blood, .17f, .44f, new(Palette.Blood, Gloss: .3f)).Part().Box(V(0, -.17f, -.20f), V(.18f, .04f, .20f), Paper)),
        ("Second Copy", m => m.Note(new(Palette.Frost, Gloss: 0, Glow: 0, Lift: -.06f), 5)),
        ("Clean Slate", m => m.Part().Box(V(0, 0, 0), V(.66f, .07f, .80f), Wood, round: .02f).Part().Box(V(0, -.04f, 0), V(.52f, .04f, .66f), Black, round: 0)
            .Part().Limb(V(-.14f, -.07f, .10f), V(.12f, -.07f, -.04f), .04f, .02f, Palette.Stone)),
        ("Bottled Dream", m => m.Bottle(Palette.Moss).Mark(V(-.06f, -.24f, -.10f), Palette.Moss[5], 2, 2).Mark(V(.06f, -.24f, -.22f), Palette.Moss[5])),
        ("Bottled Tide", m => m.Bottle(Palette.Frost).Part().Limb(V(-.16f, -.16f, -.12f), V(.16f, -.16f, -.06f), .035f, .035f, White)),
        ("Bottled Understudy", m => m.Bottle(Palette.Night).Mark(V(-.06f, -.24f, -.10f), Palette.Flame[4], 1, 1, glow: 1).Mark(V(.06f, -.24f, -.10f), Palette.Flame[4], 1, 1, 1)),
        ("Bottled Spring", m => m.Bottle(Palette.Leather, .2f, .44f, Palette.Moss).Part().Blob(V(.14f, -.04f, .42f), V(.12f, .04f, .06f), Palette.Moss)
            .Blob(V(-.12f, -.04f, .46f), V(.10f, .04f, .05f), Palette.Moss)),
        ("Bottled Overture", m => m.Bottle(Palette.Violet).Part().Limb(V(-.08f, -.2f, -.26f), V(.10f, -.2f, -.04f), .035f, .03f, Brass)),
    ];

    public static void Photo(Model m, int people)
    {
        m.At(Frame.World.Turn(roll: -.12f)).Part().Box(V(0, 0, 0), V(.80f, .05f, .62f), White, round: .01f).Part().Box(V(0, -.04f, .02f), V(.66f, .03f, .48f), Palette.Felt, 0);
        for (int i = 0; i < people; i++)
            m.Part(.02f).Ball(V((i - (people - 1) / 2f) * .18f, -.07f, .10f), .07f, Palette.Bone)
                .Limb(V((i - (people - 1) / 2f) * .18f, -.07f, -.04f), V((i - (people - 1) / 2f) * .18f, -.07f, -.18f), .08f, .10f, i == 1 ? Palette.Leather : Black);
    }
}
