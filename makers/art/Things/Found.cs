using static Art.Things.Forms;

namespace Art.Things;

/// <summary>Pictures of valuables, keys, books and testimonies.</summary>
static class Found
{
    static readonly Material Copper = new(Palette.Leather, Gloss: .5f, Glow: 0, Lift: .08f);

    static void Syringe(Model m, Material inside) => m.Slant().Part().Cone(V(-.18f, 0, 0), V(.26f, 0, 0), .10f, .10f, inside)
        .Part().Limb(V(.28f, 0, 0), V(.58f, 0, 0), .03f, .01f, Silver).Part().Limb(V(-.20f, 0, 0), V(-.46f, 0, 0), .03f, .03f, Silver)
        .Limb(V(-.46f, 0, -.11f), V(-.46f, 0, .11f), .035f, .035f, Silver).Limb(V(-.20f, 0, -.15f), V(-.20f, 0, .15f), .035f, .035f, Silver);

    public static readonly (string, Action<Model>)[] All =
    [
        ("Gold Tooth", m => Amulets.Tooth(m, Brass)),
        ("Wedding Ring", m =>
        {
            m.At(Frame.World.Turn(yaw: .5f)).Part();
            m.Ring(Brass, .26f, 0, .07f);
        }),
        ("Refinery Gold", m => m.Part(.10f).Blob(V(-.08f, 0, -.10f), V(.28f, .22f, .20f), new(Palette.Gold, Gloss: .4f, Glow: 0, Lift: .08f))
            .Blob(V(.16f, 0, 0), V(.20f, .18f, .20f), new(Palette.Gold, .4f, 0, .08f)).Mark(V(-.10f, -.26f, 0), Palette.Gold[2], 2).Mark(V(.02f, -.26f, -.10f), Palette.Gold[2], 2)
            .Mark(V(.14f, -.26f, .04f), Palette.Gold[2], 2)),
        ("Tomb Cat", m => m.Part(.05f).Cone(V(0, 0, -.40f), V(0, 0, .06f), .23f, .13f, Bronze).Ball(V(0, -.04f, .20f), .15f, Bronze)
            .Limb(V(-.09f, -.02f, .28f), V(-.12f, 0, .42f), .05f, .015f, Bronze).Limb(V(.09f, -.02f, .28f), V(.12f, 0, .42f), .05f, .015f, Bronze)
            .Part().Ball(V(.15f, -.04f, .30f), .04f, Brass).Mark(V(-.05f, -.2f, .22f), Palette.Moss[5]).Mark(V(.05f, -.2f, .22f), Palette.Moss[5])),
        ("Stamp Album", m => m.Book(Leather).Part().Box(V(-.08f, -.13f, .10f), V(.16f, .03f, .18f), Palette.Teal, round: 0)
            .Part().Box(V(.12f, -.13f, -.08f), V(.16f, .03f, .18f), Palette.Blood, round: 0)),
        ("Census Page", m => m.Note(Paper, 5)),
        ("Locked Diary", m => m.Book(Palette.Blood).Part().Box(V(.24f, -.12f, .02f), V(.16f, .06f, .16f), Brass, round: .02f)),
        ("Signed Programme", m => m.Note(new(Palette.Skin, Gloss: 0, Glow: 0, Lift: .1f), 2).Part().Limb(V(-.18f, -.06f, -.20f), V(-.02f, -.06f, -.10f), .025f, .02f, Palette.Frost)
            .Limb(V(-.02f, -.06f, -.10f), V(.16f, -.06f, -.22f), .02f, .025f, Palette.Frost)),
        ("Thirteen Ball", m => m.Part().Ball(V(0, 0, 0), .36f, new(Palette.Bone, Gloss: .6f, Glow: 0, Lift: .06f))
            .Part().Cone(V(0, -.30f, 0), V(0, -.37f, 0), .17f, .15f, Palette.Blood).Mark(V(-.06f, -.42f, 0), Palette.Pale[5], 1, 4).Mark(V(.05f, -.42f, 0), Palette.Pale[5], 2, 4)),
        ("Empty Syringe", m => Syringe(m, Glass)),
        ("Filled Syringe", m => Syringe(m, Lit(Palette.Moss))),
        ("Brass Label", m => m.Slant(-.2f).Part().Box(V(0, 0, 0), V(.86f, .07f, .40f), Brass, round: .04f)
            .Part().Ball(V(-.34f, -.05f, 0), .045f, Black).Ball(V(.34f, -.05f, 0), .045f, Black)),
        ("Mourner's Ring", m =>
        {
            m.Part();
            m.Ring(Palette.Leather, .25f, -.06f, .07f);
            m.Part().Blob(V(0, -.06f, .22f), V(.15f, .07f, .11f), Black);
        }),
        ("Toe Tag", m => m.Slant(-.3f).Part().Box(V(.06f, 0, -.06f), V(.66f, .04f, .36f), Palette.Khaki, round: .02f).Mark(V(0, -.05f, 0), Palette.Khaki[1], 6)
            .Mark(V(0, -.05f, -.12f), Palette.Khaki[1], 5).Part().Limb(V(-.24f, -.04f, -.04f), V(-.48f, -.04f, .20f), .03f, .025f, White)),
        ("Tent Peg", m => m.Slant().Part().Limb(V(-.48f, 0, 0), V(.54f, 0, 0), .08f, .02f, Brass).Part().Limb(V(-.50f, 0, -.13f), V(-.50f, 0, .13f), .06f, .06f, Brass)
            .Part().Box(V(.14f, 0, -.12f), V(.09f, .07f, .14f), Brass).Box(V(.30f, 0, -.10f), V(.08f, .07f, .12f), Brass)),
        ("Brass Theodolite", m => m.Part().Limb(V(0, 0, -.10f), V(-.24f, -.04f, -.46f), .035f, .035f, Wood).Limb(V(0, 0, -.10f), V(.24f, -.04f, -.46f), .035f, .035f, Wood)
            .Limb(V(0, .04f, -.10f), V(0, .1f, -.44f), .035f, .035f, Wood).Part().Cone(V(0, 0, -.12f), V(0, 0, 0), .17f, .15f, Brass)
            .Part().Limb(V(-.26f, -.02f, .14f), V(.24f, -.02f, .22f), .09f, .07f, Brass).Part().Ball(V(-.30f, -.02f, .13f), .08f, Glass)),
        ("Mason's Hammer", m => m.Slant().Part().Limb(V(-.54f, 0, 0), V(.28f, 0, 0), .055f, .05f, Wood).Part().Box(V(.34f, 0, 0), V(.20f, .18f, .46f), Iron, round: .03f)),
        ("A Library Book", m => m.Book(Palette.Blood, White).Part().Box(V(.1f, -.16f, -.52f), V(.08f, .03f, .24f), Palette.Gold, round: 0)),
        ("Reed Whistle", m => m.Slant().Part().Limb(V(-.52f, 0, 0), V(.52f, 0, 0), .07f, .07f, Palette.Moss)
            .Part().Cone(V(-.10f, 0, 0), V(-.04f, 0, 0), .085f, .085f, Palette.Khaki).Mark(V(.14f, -.1f, .02f), Palette.Ink).Mark(V(.28f, -.1f, .02f), Palette.Ink)
            .Mark(V(-.30f, -.1f, .02f), Palette.Ink)),
        ("Alchemist's Funnel", m => m.Part(.02f).Cone(V(0, 0, .30f), V(0, 0, -.06f), .38f, .08f, Copper).Cone(V(0, 0, -.06f), V(0, 0, -.42f), .07f, .04f, Copper)
            .Part().Cone(V(0, 0, .28f), V(0, 0, .34f), .40f, .40f, Copper)),
        ("Copper Ear", m => m.Slant(-.5f).Part(.03f).Cone(V(.40f, 0, 0), V(-.06f, 0, 0), .28f, .07f, Copper).Limb(V(-.06f, 0, 0), V(-.40f, 0, -.10f), .06f, .045f, Copper)
            .Part().Cone(V(.38f, 0, 0), V(.44f, 0, 0), .30f, .31f, Brass)),
        ("Glass Tongue", m => m.Case(Wood, .70f, .20f).At(Frame.World).Part(.04f).Limb(V(-.20f, -.12f, .12f), V(.16f, -.16f, .16f), .13f, .11f,
            new(Palette.Blood, Gloss: .7f, Glow: .2f, Lift: .14f))),
        ("Return Half", m => m.Slant(.25f).Part().Box(V(-.04f, 0, 0), V(.62f, .04f, .36f), White, round: .01f)
            .Part().Box(V(.26f, -.03f, 0), V(.05f, .02f, .36f), Palette.Blood, round: 0).Mark(V(-.12f, -.05f, .08f), Palette.Ink, 6).Mark(V(-.12f, -.05f, 0), Palette.Ink, 4)
            .Mark(V(-.14f, -.05f, -.10f), Palette.Blood[4], 3, 2)),
        ("Key Marked Out", m => m.Slant().Part().Limb(V(-.12f, 0, 0), V(.50f, 0, 0), .055f, .05f, Brass).Box(V(.36f, 0, -.12f), V(.07f, .07f, .20f), Brass)
            .Box(V(.48f, 0, -.10f), V(.07f, .07f, .16f), Brass).Part().Ball(V(-.28f, 0, 0), .17f, Brass).Part().Ball(V(-.28f, -.10f, 0), .09f, Black).At(Frame.World)
            .Part().Box(V(-.20f, -.1f, -.34f), V(.44f, .04f, .22f), new(Palette.Blood, Gloss: 0, Glow: 0, Lift: .06f), .02f).Mark(V(-.30f, -.14f, -.34f), Palette.Pale[5], 2, 3)
            .Mark(V(-.20f, -.14f, -.34f), Palette.Pale[5], 2, 3).Mark(V(-.10f, -.14f, -.34f), Palette.Pale[5], 2, 3)),
        ("Night-light", m => m.Part().Cone(V(0, 0, -.40f), V(0, 0, .12f), .24f, .24f, new(Palette.Night, Gloss: .3f, Glow: 0, Lift: .1f))
            .Part().Cone(V(0, 0, .12f), V(0, 0, .34f), .26f, .04f, Steel).Mark(V(-.10f, -.3f, 0), Palette.Flame[5], 2, 2, 1).Mark(V(.08f, -.3f, -.10f), Palette.Flame[5], 2, 2, 1)
            .Mark(V(-.06f, -.3f, -.24f), Palette.Flame[5], 2, 2, glow: 1).Mark(V(.12f, -.3f, -.28f), Palette.Flame[4], 1, 1, glow: 1)),
        ("Blessings of Dagon", m => m.Book(new(Palette.Teal, Gloss: .2f), Brass)),
        ("Revelations of Cthulhu", m => m.Book(new(Palette.Moss, Gloss: .1f, Glow: 0, Lift: .04f), White)),
        ("The Arcana of Osvaldrine", m => m.Book(Leather, Palette.Moss).Part().Blob(V(.22f, -.14f, -.34f), V(.07f, .04f, .14f), Palette.Moss)),
        ("Book of Iod", m => m.Book(Black, Lit(Palette.Violet))),
        ("The Piper's Score", m =>
        {
            m.Note(Paper, 0);
            for (int i = 0; i < 4; i++) m.Mark(V(0, -.06f, .24f - i * .15f), Palette.Bone[2], 10).Mark(V(-.16f + i * .11f, -.08f, .22f - i * .13f), Palette.Ink, 2, 2);
        }),
        ("Statement of Drawer Nine", m => m.Note(Paper, 5)),
        ("Order of Service", m => m.Note(White, 3).Part().Box(V(0, -.06f, .24f), V(.06f, .03f, .20f), Black, round: 0).Box(V(0, -.06f, .28f), V(.14f, .03f, .05f), Black, 0)),
        ("The Boy's Left Shoe", m => m.Part(.06f).Cone(V(-.16f, 0, -.10f), V(-.16f, 0, .18f), .15f, .16f, Leather).Limb(V(-.14f, 0, -.16f), V(.24f, 0, -.20f), .16f, .14f, Leather)
            .Part().Limb(V(-.24f, 0, -.36f), V(.30f, 0, -.36f), .06f, .06f, Black).Mark(V(.02f, -.2f, .02f), Palette.Pale[5], 3).Mark(V(.08f, -.2f, -.06f), Palette.Pale[5], 3)),
        ("Field Notebook, Author Unknown", m => m.Book(Palette.Khaki).Part().Limb(V(.34f, -.06f, .30f), V(.34f, -.06f, -.30f), .045f, .045f, Wood)),
        ("Castro's Receipt", m => m.Note(Paper, 3).Part().Ball(V(.12f, -.05f, -.24f), .10f, Palette.Blood)),
        ("Agnes's Thermometer", m => m.Slant().Part().Limb(V(-.40f, 0, 0), V(.54f, 0, 0), .07f, .06f, Glass).Part().Ball(V(-.46f, 0, 0), .12f, Palette.Blood)
            .Part().Limb(V(-.40f, -.07f, 0), V(.06f, -.07f, 0), .028f, .028f, Palette.Blood)),
        ("Galley Proof, Corrected", m => m.Note(Paper, 5).Part().Limb(V(-.20f, -.07f, .12f), V(.20f, -.07f, .04f), .025f, .025f, Palette.Blood)
            .Limb(V(.14f, -.07f, -.10f), V(.24f, -.07f, -.24f), .025f, .025f, Palette.Blood)),
        ("Hotel Silver", m => m.Slant().Part().Limb(V(-.56f, 0, 0), V(.12f, 0, 0), .06f, .04f, Silver).Part(.03f).Blob(V(.34f, 0, 0), V(.24f, .07f, .16f), Silver)
            .Part().Ball(V(-.50f, -.05f, 0), .06f, Brass)),
        ("A Voice in a Cylinder", m => m.Slant(-.2f).Part().Cone(V(-.34f, 0, 0), V(.30f, 0, 0), .24f, .24f, new(Palette.Leather, Gloss: .3f))
            .Part().Cone(V(.29f, 0, 0), V(.34f, 0, 0), .22f, .22f, Palette.Khaki).Part().Cone(V(.33f, 0, 0), V(.36f, 0, 0), .13f, .13f, Black)),
        ("The Pharaoh's Visiting Card", m => m.Slant(-.2f).Part().Box(V(0, 0, 0), V(.80f, .04f, .50f), Black, .01f).Part().Box(V(0, -.03f, 0), V(.68f, .03f, .38f), Brass, .01f)
            .Part().Box(V(0, -.05f, 0), V(.60f, .03f, .30f), Black, round: .01f).Mark(V(0, -.09f, .02f), Palette.Gold[5], 5)),
        ("Photograph of a Happy Family", m => Used.Photo(m, 4)),
        ("Parish Ledger, 1692", m => m.Book(new(Palette.Leather, Gloss: 0, Glow: 0, Lift: -.06f), Paper)),
        ("The Alchemist's Last Bottle", m => m.Bottle(Palette.Frost, .18f, .46f).Part().Box(V(0, -.18f, -.18f), V(.22f, .04f, .22f), Paper)),
        ("Water from a Fallen Star", m => m.Part().Cone(V(0, 0, -.38f), V(0, 0, .12f), .26f, .34f, Wood)
            .Part().Cone(V(0, 0, .10f), V(0, 0, .13f), .30f, .30f, new(Palette.Night, Gloss: .6f, Glow: 0, -.1f)).Part().Cone(V(0, 0, -.18f), V(0, 0, -.12f), .31f, .32f, Iron)
            .Part().Limb(V(-.34f, 0, .12f), V(0, 0, .44f), .03f, .03f, Steel).Limb(V(.34f, 0, .12f), V(0, 0, .44f), .03f, .03f, Steel)
            .Mark(V(-.08f, -.2f, .16f), Palette.Eerie[5], 1, 1, glow: 1).Mark(V(.12f, -.1f, .16f), Palette.Eerie[5], 1, 1, glow: 1)),
        ("A Page That Argues", m => m.Note(Paper, 2).Part().Limb(V(-.16f, -.07f, -.04f), V(.04f, -.07f, -.16f), .03f, .03f, Black)
            .Limb(V(.04f, -.07f, -.16f), V(-.04f, -.07f, -.28f), .03f, .02f, Black).Limb(V(.06f, -.07f, -.10f), V(.20f, -.07f, -.24f), .03f, .02f, Black)),
        ("His Own Headstone", m => m.Part(.03f).Box(V(0, 0, -.14f), V(.56f, .20f, .52f), Palette.Stone, .02f).Cone(V(0, .10f, .12f), V(0, -.10f, .12f), .28f, .28f, Palette.Stone)
            .Mark(V(0, -.16f, .10f), Palette.Stone[0], 5).Mark(V(0, -.16f, -.02f), Palette.Stone[0], 7).Part().Blob(V(-.18f, -.10f, -.40f), V(.14f, .08f, .07f), Palette.Moss)),
        ("The Toad's Good Manners", m => m.At(Frame.World.Turn(roll: .78f)).Part().Box(V(0, 0, 0), V(.56f, .09f, .56f), White, round: .03f)
            .Part().Box(V(.10f, -.07f, .10f), V(.34f, .06f, .34f), new(Palette.Pale, Gloss: 0, Glow: 0, Lift: .04f), .03f).Part().Ball(V(.10f, -.12f, .10f), .06f, Palette.Moss)),
        ("Seating Plan of the Drowned", m =>
        {
            m.Note(Paper, 0).Part().Box(V(0, -.04f, 0), V(.18f, .03f, .44f), Palette.Teal, round: .02f);
            for (int i = 0; i < 3; i++) m.Mark(V(-.17f, -.08f, .16f - i * .16f), Palette.Bone[0], 2, 2).Mark(V(.17f, -.08f, .16f - i * .16f), Palette.Bone[0], 2, 2);
        }),
        ("Pickman's Last Model", m => m.Part().Box(V(0, 0, 0), V(.72f, .09f, .84f), Brass, round: .03f).Part().Box(V(0, -.05f, 0), V(.52f, .04f, .64f), Black, round: 0)
            .Part(.04f).Ball(V(0, -.08f, .08f), .13f, Palette.Corpse).Limb(V(0, -.08f, -.12f), V(0, -.08f, -.26f), .14f, .18f, Palette.Wood)
            .Mark(V(-.05f, -.24f, .10f), Palette.Flame[4], 1, 1, glow: 1).Mark(V(.05f, -.24f, .10f), Palette.Flame[4], 1, 1, glow: 1)),
    ];
}
