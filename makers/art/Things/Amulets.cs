using static Art.Things.Forms;

namespace Art.Things;

/// <summary>Pictures of amulets, by their names in the items table.</summary>
static class Amulets
{
    /// <summary>Adds a paper label on a string, which all amulets of the Ghoul have.</summary>
    static Model Label(this Model m) => m.At(Frame.World).Part().Limb(V(.22f, -.2f, -.08f), V(.32f, -.2f, -.22f), .02f, .02f, Leather)
        .Part().Box(V(.32f, -.24f, -.32f), V(.20f, .04f, .22f), Palette.Khaki);

    static Model Watch(this Model m, Material metal) => m.Part().Cone(V(0, .05f, -.08f), V(0, -.05f, -.08f), .32f, .32f, metal)
        .Part().Cone(V(0, -.04f, -.08f), V(0, -.08f, -.08f), .24f, .24f, Paper).Part().Ball(V(0, 0, .28f), .07f, metal)
        .Part().Limb(V(0, -.14f, -.08f), V(.08f, -.14f, .08f), .025f, .02f, Black).Limb(V(0, -.14f, -.08f), V(.12f, -.14f, -.14f), .025f, .02f, Black);

    public static readonly (string, Action<Model>)[] All =
    [
        ("Collar Stud", m => m.At(Frame.World.Turn(yaw: .7f)).Part().Cone(V(0, .22f, 0), V(0, .10f, 0), .28f, .28f, Brass)
            .Part().Limb(V(0, .12f, 0), V(0, -.12f, 0), .08f, .08f, Brass).Part().Ball(V(0, -.20f, 0), .18f, Brass)),
        ("Rabbits Foot", m => m.Chain().Part(.05f).Limb(V(0, 0, .08f), V(.02f, 0, -.26f), .11f, .13f, Palette.Stone).Ball(V(.10f, -.06f, -.34f), .11f, Palette.Stone)
            .Part().Cone(V(0, 0, .04f), V(0, 0, .14f), .13f, .13f, Brass)),
        ("Box of Matches", m => m.Case(Palette.Blood, .66f, .30f, Paper).Part().Limb(V(-.10f, -.24f, .12f), V(.28f, -.24f, .30f), .03f, .03f, Palette.Khaki)
            .Ball(V(.30f, -.24f, .32f), .06f, Fire)),
        ("Salt Cellar", m => m.Part().Cone(V(0, 0, -.36f), V(0, 0, -.26f), .26f, .18f, Silver).Part(.04f).Cone(V(0, 0, -.26f), V(0, 0, .12f), .14f, .28f, Silver)
            .Part().Blob(V(0, 0, .12f), V(.25f, .25f, .09f), White).Part().Limb(V(.06f, -.1f, .16f), V(.34f, -.1f, .42f), .035f, .03f, Silver)),
        ("Sardine Tin", m => m.At(Frame.World.Turn(pitch: -.7f)).Part().Box(V(0, 0, 0), V(.80f, .50f, .16f), Silver, round: .08f)
            .Part().Limb(V(-.24f, -.10f, .10f), V(.24f, -.10f, .10f), .08f, .05f, Palette.Ooze).Limb(V(-.24f, .08f, .10f), V(.24f, .08f, .10f), .08f, .05f, Palette.Ooze)
            .Mark(V(-.22f, -.14f, .20f), Palette.Bone[5], 1, 1)),
        ("Cultists Pin", m => m.Disc(new(Palette.Violet, Gloss: .5f), .32f, 0).Part().Limb(V(-.20f, -.10f, 0), V(0, -.12f, -.08f), .035f, .04f, Brass)
            .Limb(V(0, -.12f, -.08f), V(.20f, -.10f, 0), .04f, .035f, Brass).Mark(V(-.10f, -.14f, -.14f), Palette.Gold[4], 1, 2)
            .Mark(V(.10f, -.14f, -.14f), Palette.Gold[4], 1, 2)),
        ("Smelling Salts", m => m.Bottle(Palette.Frost, .19f, .40f, Silver).Part().Limb(V(-.14f, -.08f, .24f), V(.16f, -.08f, .20f), .05f, .05f, Palette.Blood)),
        ("Hot Water Bottle", m => m.Part(.06f).Blob(V(0, 0, -.12f), V(.30f, .15f, .30f), Palette.Blood).Part().Cone(V(0, 0, .16f), V(0, 0, .32f), .10f, .12f, Palette.Stone)
            .Part().Limb(V(-.26f, -.14f, -.04f), V(.26f, -.14f, -.04f), .045f, .045f, White).Limb(V(-.26f, -.14f, -.22f), V(.26f, -.14f, -.22f), .045f, .045f, White)),
        ("Sticking Plaster", m => m.Tin(Silver, Palette.Blood, .34f, .24f).Part().Limb(V(-.20f, -.2f, .10f), V(.22f, -.2f, .26f), .09f, .09f, Palette.Skin)),
        ("Pawn Ticket", m => m.Note(new(Palette.Gold, Gloss: 0, Glow: 0, Lift: .08f), 3).Part().Ball(V(.14f, -.06f, -.22f), .08f, Palette.Leather)),
        ("Spare Battery", m => m.Jar(new(Palette.Teal, Gloss: .5f, Glow: .1f), Black).Part().Limb(V(-.12f, 0, .36f), V(-.24f, 0, .48f), .035f, .03f, Palette.Blood)
            .Limb(V(.12f, 0, .36f), V(.24f, 0, .48f), .035f, .03f, Brass)),
        ("Golden Bug", m =>
        {
            m.Part(.03f).Blob(V(0, 0, -.10f), V(.24f, .14f, .28f), Brass).Part().Ball(V(0, 0, .22f), .13f, Brass)
                .Part().Limb(V(0, -.15f, .16f), V(0, -.15f, -.34f), .02f, .02f, Bronze);
            foreach (float s in (float[])[-1, 1])
                for (int i = 0; i < 3; i++) m.Part().Limb(V(s * .20f, 0, .06f - i * .14f), V(s * .40f, 0, .14f - i * .20f), .035f, .025f, Bronze);
        }),
        ("U.S. Army identification tags", m => m.Chain(Steel).Cone(V(-.12f, .04f, -.08f), V(-.12f, -.02f, -.08f), .22f, .22f, Silver)
            .Part().Cone(V(.14f, -.04f, -.20f), V(.14f, -.10f, -.20f), .22f, .22f, Steel).Mark(V(.10f, -.14f, -.18f), Palette.Steel[1], 4)
            .Mark(V(.10f, -.14f, -.26f), Palette.Steel[1], 3)),
        ("Critics Pass", m => m.Note(Paper, 2).Part().Box(V(0, -.05f, -.18f), V(.50f, .04f, .16f), Palette.Blood)),
        ("Opera Glasses", m =>
        {
            foreach (float s in (float[])[-1, 1])
                m.Part().Cone(V(s * .20f, 0, .22f), V(s * .22f, 0, -.24f), .13f, .18f, new(Palette.Pale, Gloss: .6f, Glow: 0, Lift: .1f))
                    .Part().Cone(V(s * .22f, 0, -.24f), V(s * .22f, 0, -.32f), .20f, .20f, Brass);
            m.Part().Limb(V(-.16f, -.06f, .04f), V(.16f, -.06f, .04f), .06f, .06f, Brass);
        }),
        ("Trigger Finger", m => m.Chain(Silver).Limb(V(0, 0, .08f), V(0, 0, -.10f), .06f, .06f, Palette.Bone).Ball(V(0, 0, -.10f), .085f, Palette.Bone)
            .Limb(V(0, 0, -.10f), V(.14f, 0, -.26f), .055f, .055f, Palette.Bone).Ball(V(.14f, 0, -.26f), .08f, Palette.Bone)
            .Limb(V(.14f, 0, -.26f), V(.10f, 0, -.42f), .05f, .035f, Palette.Bone)),
        ("Loaders Thimble", m => m.Part(.03f).Cone(V(0, 0, -.32f), V(0, 0, .16f), .26f, .19f, Iron, flat: 1, round: .08f)
            .Part().Cone(V(0, 0, -.36f), V(0, 0, -.28f), .29f, .29f, Steel).Mark(V(-.08f, -.28f, .02f), Palette.Steel[5]).Mark(V(.06f, -.28f, .06f), Palette.Steel[5])
            .Mark(V(0, -.28f, -.08f), Palette.Steel[5])),
        ("Knuckle Ring", m =>
        {
            m.Part();
            for (int i = 0; i < 4; i++)
                m.At(Frame.World.Move(-.30f + i * .20f, 0, .06f + (i is 1 or 2 ? .05f : 0))).Ring(Brass, .11f, 0, .045f);
            m.At(Frame.World).Part().Limb(V(-.30f, -.04f, -.18f), V(.30f, -.04f, -.18f), .09f, .09f, Brass);
        }),
        ("Night Whistle", m => m.Chain(Steel).Cone(V(-.06f, .08f, -.12f), V(-.06f, -.12f, -.12f), .18f, .18f, Silver)
            .Limb(V(-.06f, -.02f, .02f), V(.34f, -.02f, .02f), .07f, .06f, Silver).Mark(V(.06f, -.14f, .08f), Palette.Ink, 2, 2)),
        ("Limpet", m =>
        {
            m.Chain(Leather).Cone(V(0, 0, -.34f), V(0, 0, .10f), .34f, .05f, Palette.Ooze, flat: 1, round: .03f).Part();
            for (int i = -1; i <= 1; i++) m.Limb(V(i * .04f, -.10f, .02f), V(i * .18f, -.32f, -.32f), .02f, .03f, Palette.Bone);
        }),
        ("Healers Charm", m =>
        {
            m.Part();
            m.Ring(Palette.Moss, .24f, .02f, .06f);
            m.Part().Limb(V(0, -.08f, -.20f), V(.03f, -.08f, -.44f), .08f, .015f, Palette.Bone).Part().Limb(V(-.08f, -.1f, -.14f), V(.10f, -.1f, -.18f), .05f, .05f, Palette.Moss);
        }),
        ("Barometer", m => m.Part().Cone(V(0, .06f, 0), V(0, -.06f, 0), .36f, .36f, Brass).Part().Cone(V(0, -.05f, 0), V(0, -.09f, 0), .27f, .27f, Paper)
            .Part().Limb(V(.04f, -.14f, -.04f), V(-.18f, -.14f, .12f), .04f, .015f, Palette.Blood)),
        ("Snow Globe", m => m.Part().Cone(V(0, 0, -.42f), V(0, 0, -.24f), .30f, .24f, Wood).Part().Ball(V(0, 0, .06f), .33f, Glass)
            .Part().Cone(V(0, -.26f, -.14f), V(0, -.28f, .14f), .07f, .04f, White).Part().Ball(V(0, -.34f, .18f), .05f, Fire).Mark(V(-.14f, -.34f, .10f), Palette.Pale[5])
            .Mark(V(.16f, -.34f, .20f), Palette.Pale[5]).Mark(V(.14f, -.34f, -.04f), Palette.Pale[5])),
        ("Thirsty Locket", m => Heart(m.Chain(), new(Palette.Gold, Gloss: .4f))),
        ("Glass Heart", m => Heart(m.Part(), new(Palette.Blood, Gloss: .7f, Glow: .25f, Lift: .1f)).Part().Limb(V(.02f, -.22f, .08f), V(-.06f, -.22f, -.10f), .02f, .02f, White)),
        ("Stopped Watch", m => m.Watch(Silver)),
        ("Playbill", m => m.Note(new(Palette.Gold, Gloss: 0, Glow: 0, Lift: .06f), 5).Part().Box(V(0, -.05f, .26f), V(.44f, .04f, .10f), Palette.Blood)),
        ("Blue Ribbon", m =>
        {
            foreach (float s in (float[])[-1, 1])
                m.Part(.02f).Blob(V(s * .22f, 0, .10f), V(.20f, .07f, .13f), new(Palette.Frost, Gloss: .2f, Glow: 0, Lift: -.1f))
                    .Part().Limb(V(s * .04f, .02f, 0), V(s * .16f, .02f, -.40f), .07f, .09f, new(Palette.Frost, Gloss: .2f, Glow: 0, Lift: -.16f));
            m.Part().Ball(V(0, -.06f, .08f), .10f, new(Palette.Frost, Gloss: .2f, Glow: 0, Lift: -.04f));
        }),
        ("Seamstress Thimble", m => m.Part(.03f).Cone(V(-.06f, 0, -.26f), V(-.06f, 0, .20f), .24f, .17f, Brass, flat: 1, round: .08f)
            .Part().Cone(V(-.06f, 0, -.30f), V(-.06f, 0, -.22f), .27f, .27f, Brass).Label()),
        ("Boxers Tooth", m => Tooth(m, Brass).Label()),
        ("Stationmasters Watch", m => m.Watch(Brass).Label()),
        ("Dancers Slipper", m => m.Part(.05f).Limb(V(-.26f, 0, 0), V(.22f, 0, -.14f), .13f, .11f, Palette.Skin)
            .Part().Blob(V(-.20f, -.06f, .06f), V(.14f, .08f, .08f), Palette.Blood).Part().Limb(V(-.26f, 0, .08f), V(-.10f, 0, .38f), .035f, .03f, Palette.Skin).Label()),
        ("Judges Spectacles", m =>
        {
            foreach (float s in (float[])[-1, 1])
            {
                m.Part();
                m.At(Frame.World.Move(s * .22f, 0, .08f)).Ring(Brass, .16f, 0, .035f)
                    .Part().Cone(V(0, .02f, 0), V(0, -.02f, 0), .14f, .14f, Glass);
            }
            m.At(Frame.World).Part().Limb(V(-.07f, 0, .12f), V(.07f, 0, .12f), .03f, .03f, Brass).Label();
        }),
        ("Twins Rattle", m => m.Slant(-.7f).Part().Limb(V(-.44f, 0, 0), V(.08f, 0, 0), .04f, .04f, Silver).Part().Ball(V(.24f, 0, 0), .19f, Silver)
            .Part().Cone(V(.20f, 0, 0), V(.28f, 0, 0), .21f, .21f, Palette.Frost).Label()),
    ];

    static Model Heart(Model m, Material metal) => m.Part(.05f).Ball(V(-.13f, 0, .04f), .17f, metal).Ball(V(.13f, 0, .04f), .17f, metal)
        .Limb(V(-.10f, 0, -.04f), V(0, 0, -.30f), .16f, .04f, metal).Limb(V(.10f, 0, -.04f), V(0, 0, -.30f), .16f, .04f, metal);

    public static Model Tooth(Model m, Material gold) => m.Part(.05f).Blob(V(0, 0, .10f), V(.24f, .18f, .18f), gold).Limb(V(-.13f, 0, .02f), V(-.14f, 0, -.34f), .10f, .03f, gold)
        .Limb(V(.13f, 0, .02f), V(.14f, 0, -.34f), .10f, .03f, gold);
}
