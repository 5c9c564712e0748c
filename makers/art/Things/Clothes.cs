using static Art.Things.Forms;

namespace Art.Things;

/// <summary>Pictures of what heroes wear on head, body and legs, by their names in the items table.</summary>
static class Clothes
{
    static readonly Material Canvas = Palette.Khaki, Grey = new(Palette.Stone, Gloss: 0, Glow: 0, Lift: .04f), Brown = Palette.Leather, Rubber = new(Palette.Night, .4f, 0, -.1f);

    public static readonly (string, Action<Model>)[] All =
    [
        ("Derby Hat", m => m.Hat(new(Palette.Night, Gloss: .2f), Black, .32f, .38f)),
        ("Colander", m =>
        {
            m.Helmet(new(Palette.Steel, Gloss: .4f, Glow: 0, Lift: .04f), Steel);
            for (int i = 0; i < 9; i++) m.Mark(V(-.20f + i % 3 * .20f, -.38f, .26f - i / 3 * .13f), Palette.Steel[0]);
        }),
        ("Miners Lamp", m => m.Cap(Brown, Brown).Part().Cone(V(0, -.34f, .10f), V(0, -.46f, .10f), .09f, .15f, Brass).Part().Ball(V(0, -.46f, .10f), .08f, Fire)),
        ("Nurses Cap", m => m.Part(.04f).Cone(V(0, 0, -.14f), V(0, 0, .24f), .26f, .36f, White, flat: .8f)
            .Part().Box(V(0, -.26f, .06f), V(.20f, .04f, .06f), Palette.Blood, round: 0).Box(V(0, -.26f, .06f), V(.06f, .04f, .20f), Palette.Blood, round: 0)),
        ("Divers Helmet", m => m.Part(.03f).Ball(V(0, 0, .06f), .36f, Brass).Part().Cone(V(0, 0, -.42f), V(0, 0, -.26f), .38f, .28f, Brass)
            .Part().Cone(V(0, -.26f, .08f), V(0, -.40f, .08f), .22f, .20f, Bronze).Part().Cone(V(0, -.38f, .08f), V(0, -.42f, .08f), .15f, .14f, Glass)),
        ("Fire Helmet", m => m.Helmet(new(Palette.Blood, Gloss: .2f, 0, -.05f), new(Palette.Blood, .1f, 0, -.14f)).Part().Box(V(0, -.36f, .16f), V(.24f, .06f, .30f), Brass, .04f)),
        ("Green Eyeshade", m => m.Part().Cone(V(0, 0, .02f), V(0, 0, .12f), .34f, .33f, Brown, flat: .8f)
            .Part(.04f).Blob(V(0, -.30f, -.06f), V(.36f, .26f, .05f), new(Palette.Moss, Gloss: .6f, Glow: .1f))),
        ("Widows Veil", m => m.Part().Limb(V(-.20f, -.06f, .36f), V(.20f, -.06f, .36f), .06f, .06f, Palette.Leather)
            .Part(.05f).Cone(V(0, 0, .32f), V(0, 0, -.44f), .20f, .36f, Black, flat: .5f).Part().Limb(V(-.08f, -.15f, .20f), V(-.16f, -.20f, -.36f), .03f, .03f, Palette.Night)
            .Limb(V(.10f, -.15f, .20f), V(.18f, -.20f, -.36f), .03f, .03f, Palette.Night)),
        ("Head Guard", m => m.Part(.05f).Blob(V(0, 0, .06f), V(.34f, .32f, .34f), Brown).Part().Blob(V(0, -.28f, -.02f), V(.19f, .10f, .24f), new(Palette.Night, Gloss: 0, 0, -.2f))
            .Part().Limb(V(-.28f, -.16f, .16f), V(.28f, -.16f, .16f), .08f, .08f, Brown).Part().Limb(V(-.26f, -.12f, -.30f), V(.26f, -.12f, -.30f), .05f, .05f, Brown)),
        ("Paper Crown", m =>
        {
            m.Part().Cone(V(0, 0, -.26f), V(0, 0, .02f), .32f, .34f, Palette.Blood);
            for (int i = -2; i <= 2; i++) m.Part().Cone(V(i * .14f, -.30f + Math.Abs(i) * .07f, 0), V(i * .15f, -.32f + Math.Abs(i) * .07f, .30f), .09f, .01f, Palette.Blood);
        }),
        ("Keepers Cap", m => m.Cap(new(Palette.Frost, Gloss: 0, Glow: 0, Lift: -.2f), Black, Brass)),
        ("Brass Halo", m =>
        {
            m.At(Frame.World.Turn(pitch: -.7f)).Part();
            m.Ring(Brass, .38f, .08f, .05f);
            m.At(Frame.World).Part().Limb(V(.02f, .30f, .20f), V(0, 0, -.44f), .03f, .03f, Steel);
        }),
        ("Good Waistcoat", m => m.Vest(Palette.Violet, Brass).Part().Ball(V(.02f, -.19f, -.24f), .05f, White)),
        ("Fishermans Oilskin", m => m.Coat(new(Palette.Gold, Gloss: .4f), lining: null, .84f, Black)),
        ("Laboratory Coat", m => m.Coat(White, White, .80f, Steel).Part().Ball(V(.40f, -.08f, -.14f), .08f, Palette.Leather)),
        ("Woollen Ulster", m => m.Coat(Grey, new(Palette.Stone, Gloss: 0, Glow: 0, Lift: -.1f), .90f, Black)),
        ("Boiler Plate", m =>
        {
            m.Part(.02f).Cone(V(0, 0, .32f), V(0, 0, -.34f), .30f, .27f, Iron, flat: .6f, round: .03f);
            for (int i = 0; i < 8; i++) m.Part().Ball(V(i % 2 == 0 ? -.20f : .20f, -.17f, .24f - i / 2 * .16f), .04f, Steel);
            m.Mark(V(.06f, -.2f, -.12f), Palette.Leather[3], 3, 2);
        }),
        ("Beekeepers Smock", m => m.Coat(Canvas, Canvas, .70f).Part().Cone(V(0, 0, .30f), V(0, 0, .46f), .17f, .14f, new(Palette.Night, Gloss: 0, Glow: 0, Lift: .1f))
            .Part().Cone(V(0, 0, .44f), V(0, 0, .48f), .30f, .28f, Canvas)),
        ("Army Greatcoat", m => m.Coat(new(Palette.Moss, Gloss: 0, Glow: 0, Lift: -.08f), new(Palette.Moss, Gloss: 0, Glow: 0, Lift: -.16f), .90f, Brass)
            .Part().Limb(V(-.22f, -.14f, -.02f), V(.22f, -.14f, -.02f), .045f, .045f, Brown)),
        ("Stage Cloak", m => m.Part(.05f).Cone(V(0, 0, .40f), V(0, 0, -.44f), .14f, .38f, new(Palette.Gold, Gloss: .5f), flat: .6f)
            .Part().Limb(V(0, -.14f, .30f), V(.05f, -.26f, -.42f), .03f, .05f, Bronze).Part().Ball(V(0, -.14f, .36f), .07f, Palette.Blood)),
        ("Undertakers Coat", m => m.Coat(Black, Paper, .84f, Silver).Part().Limb(V(.18f, -.18f, .06f), V(.24f, -.20f, -.30f), .035f, .035f, Palette.Gold)),
        ("Wedding Dress", m => m.Part(.05f).Cone(V(0, 0, .38f), V(0, 0, .06f), .17f, .12f, White, flat: .7f).Cone(V(0, 0, .08f), V(0, 0, -.44f), .12f, .40f, White, flat: .7f)
            .Part().Limb(V(-.13f, -.08f, .05f), V(.13f, -.08f, .05f), .045f, .045f, Palette.Frost).Part().Box(V(.26f, -.22f, .12f), V(.14f, .03f, .10f), Palette.Khaki)),
        ("Lead Chesterfield", m => m.Coat(new(Palette.Steel, Gloss: 0, Glow: 0, -.12f), Black, .90f, Steel).Part().Cone(V(0, 0, -.42f), V(0, 0, -.48f), .31f, .33f, Iron, .6f)),
        ("Coat Many Owners", m => m.Coat(Palette.Felt, Brown, .86f).Part().Box(V(-.10f, -.19f, -.06f), V(.14f, .05f, .14f), Palette.Blood)
            .Part().Box(V(.12f, -.20f, -.22f), V(.14f, .05f, .14f), Palette.Teal).Part().Box(V(-.12f, -.22f, -.34f), V(.12f, .05f, .10f), Canvas)),
        ("Ash Shirt", m => m.Coat(new(Palette.Frost, Gloss: 0, Glow: 0, Lift: -.14f), new(Palette.Frost, Gloss: 0, Glow: 0, Lift: -.06f), .66f, White)),
        ("Rubber Boots", m => m.Boots(Rubber, Black, .56f)),
        ("Running Spikes", m => m.Boots(White, Palette.Felt, .16f).Mark(V(.10f, -.2f, -.46f), Palette.Steel[5], 1, 2).Mark(V(.26f, -.2f, -.46f), Palette.Steel[5], 1, 2)
            .Mark(V(-.20f, -.2f, -.46f), Palette.Steel[5], 1, 2)),
        ("Corduroys", m => m.Trousers(Palette.Wood, Black).Mark(V(-.14f, -.16f, -.02f), Palette.Pale[4], 2, 2)),
        ("Thick Petticoats", m =>
        {
            for (int i = 0; i < 3; i++) m.Part(.02f).Cone(V(0, 0, .34f - i * .10f), V(0, 0, -.02f - i * .20f), .14f + i * .04f, .30f + i * .06f, i == 1 ? Paper : White, flat: .7f);
        }),
        ("Grave Wellingtons", m => m.Boots(new(Palette.Moss, Gloss: .3f, Glow: 0, Lift: -.12f), Brown, .60f).Part().Ball(V(.22f, -.2f, -.36f), .09f, Palette.Wood)),
        ("Cavalry Breeches", m => m.Trousers(new(Palette.Khaki, Gloss: 0, Glow: 0, Lift: .04f), Brown).Part().Blob(V(0, -.12f, -.04f), V(.09f, .06f, .18f), Brown)),
        ("Felt Slippers", m => m.Boots(Grey, new(Palette.Stone, Gloss: 0, Glow: 0, Lift: -.1f), .10f)),
        ("Leg Irons", m =>
        {
            m.Part();
            m.At(Frame.World.Move(-.24f, 0, .06f)).Ring(Iron, .18f, 0, .06f);
            m.Part();
            m.At(Frame.World.Move(.24f, 0, -.10f)).Ring(Iron, .18f, 0, .06f);
            m.At(Frame.World).Part().Limb(V(-.10f, -.06f, -.06f), V(.08f, -.06f, .02f), .05f, .05f, Steel)
                .Part().Limb(V(.06f, -.1f, .20f), V(.06f, -.1f, .40f), .035f, .03f, Brass).Ball(V(.06f, -.1f, .42f), .06f, Brass);
        }),
        ("Dancing Shoes", m => m.Boots(new(Palette.Blood, Gloss: .5f, Glow: 0, Lift: .06f), Brown, .12f)),
        ("Deep Waders", m => m.Trousers(new(Palette.Moss, Gloss: .2f), Brown).Part().Limb(V(-.14f, -.08f, .38f), V(-.08f, 0, .48f), .04f, .04f, Brown)
            .Limb(V(.14f, -.08f, .38f), V(.08f, 0, .48f), .04f, .04f, Brown).Part().Limb(V(-.24f, -.15f, .14f), V(.24f, -.15f, .14f), .03f, .03f, White)),
        ("Two Left Shoes", m => m.Boots(Brown, Black, .14f).Part().Ball(V(.06f, -.16f, -.24f), .05f, Brass).Ball(V(-.30f, -.10f, -.24f), .05f, Brass)),
        ("Postmans Boots", m => m.Boots(Brown, Iron, .40f).Part().Limb(V(.06f, -.16f, .10f), V(.28f, -.18f, .10f), .04f, .04f, Palette.Frost)),
        ("Ash Pants", m => m.Trousers(Brown, new(Palette.Leather, Gloss: 0, Glow: 0, Lift: -.16f))),
    ];
}
