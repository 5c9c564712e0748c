using static Art.Things.Forms;

namespace Art.Things;

/// <summary>Pictures of weapons, by their names in the items table.</summary>
static class Weapons
{
    public static readonly (string Name, Action<Model> Build)[] All =
    [
        ("Snub Revolver", m => m.Pistol(new(Palette.Night, Gloss: .4f, Glow: 0, Lift: .05f), Wood, .28f, .07f)),
        ("Police Special", m => m.Pistol(Steel, Black, .56f)),
        ("Bird Gun", m => m.LongGun(Silver, Wood, .54f, 2).Mark(V(-.1f, -.12f, .04f), Palette.Pale[5], 2)),
        ("Deer Rifle", m => m.LongGun(Iron, Wood, .66f).Part().Limb(V(.02f, -.06f, .05f), V(.18f, -.06f, .06f), .09f, .09f, Palette.Moss)),
        ("Flare Pistol", m => m.Pistol(Brass, Wood, .42f, .12f).Part().Ball(V(.44f, 0, .12f), .10f, Palette.Blood)),
        ("Drum Gun", m => m.LongGun(Iron, Wood, .46f, 1, .06f).DrumMagazine(Steel)),
        ("Riot Gun", m => m.LongGun(Steel, Wood, .56f, 1, .075f).Part().Ball(V(-.38f, -.12f, -.06f), .07f, Brass)),
        ("Harker Sisters", m =>
        {
            m.Pistol(Silver, Paper, .36f);
            m.At(Frame.World.Turn(roll: .45f)).Part().Limb(V(.10f, -.2f, -.10f), V(.14f, -.2f, -.38f), .07f, .08f, Paper)
                .Part().Limb(V(.12f, -.2f, -.02f), V(-.40f, -.2f, -.02f), .06f, .05f, Silver).Part().Ball(V(.10f, -.3f, -.12f), .06f, Palette.Blood);
        }),
        ("Harpoon Gun", m => m.LongGun(Brass, Wood, .40f, 1, .07f).Part().Limb(V(.38f, 0, .09f), V(.66f, 0, .09f), .03f, .03f, Steel)
            .Limb(V(.68f, 0, .09f), V(.56f, 0, .20f), .02f, .04f, Steel).Limb(V(.68f, 0, .09f), V(.56f, 0, -.02f), .02f, .04f, Steel)
            .Part().Ring(Palette.Khaki, .11f, -.16f, .03f)),
        ("Elephant Gun", m => m.LongGun(Iron, Wood, .64f, 2, .075f).Part().Limb(V(-.50f, -.12f, -.10f), V(-.34f, -.12f, -.04f), .05f, .04f, Palette.Bone)),
        ("Kettles Revolver", m => m.Pistol(new(Palette.Steel, Gloss: .3f, Glow: 0, Lift: -.06f), Leather, .46f).Mark(V(-.14f, -.12f, .12f), Palette.Steel[5], 3)),
        ("Night Editor", m =>
        {
            m.LongGun(Black, Black, .44f, 1, .06f).DrumMagazine(Brass);
            for (int i = 0; i < 4; i++) m.Part().Ball(V(-.16f + .1f * i, -.12f, .16f), .04f, White);
        }),
        ("Repeating Rifle", m => m.LongGun(Brass, Wood, .60f).Part().Ring(Brass, .09f, -.14f, .025f)),
        ("Spark Pistol", m => m.Pistol(Steel, Wood, .30f).Part().Ball(V(.30f, 0, .12f), .14f, Glass).Part().Ball(V(.30f, -.12f, .12f), .06f, Lit(Palette.Frost))),
        ("Nail Thrower", m => m.LongGun(Iron, Wood, .40f, 1, .09f).Part().Cone(V(.02f, 0, .14f), V(.10f, 0, .38f), .07f, .20f, Steel)),
        ("Vitriol Siphon", m => m.Bottle(Palette.Moss, .23f, .46f, Silver).Part().Limb(V(0, 0, .34f), V(.24f, 0, .30f), .05f, .04f, Silver)
            .Part().Box(V(0, -.23f, -.2f), V(.2f, .04f, .2f), Paper)),
        ("Lightning Jar", m => m.Jar(new(Palette.Night, Gloss: .5f)).Part().Limb(V(-.08f, -.26f, .10f), V(.06f, -.28f, -.10f), .04f, .03f, Lit(Palette.Frost))
            .Limb(V(.06f, -.28f, -.10f), V(-.06f, -.28f, -.14f), .03f, .03f, Lit(Palette.Frost))
            .Limb(V(-.06f, -.28f, -.14f), V(.06f, -.28f, -.34f), .04f, .02f, Lit(Palette.Frost))),
        ("Half Rocket", m => m.Slant().Part().Cone(V(-.40f, 0, 0), V(.34f, 0, 0), .15f, .17f, Brass).Part().Cone(V(.34f, 0, 0), V(.54f, 0, 0), .14f, .02f, Palette.Blood)
            .Part().Limb(V(-.14f, 0, -.12f), V(-.20f, 0, -.36f), .06f, .07f, Wood)),
        ("Concert A", m => m.Slant(-.6f).Part().Limb(V(-.56f, 0, 0), V(-.10f, 0, 0), .05f, .05f, Silver)
            .Part(.02f).Limb(V(-.10f, 0, 0), V(0, 0, .14f), .05f, .05f, Silver).Limb(V(0, 0, .14f), V(.56f, 0, .14f), .05f, .05f, Silver)
            .Limb(V(-.10f, 0, 0), V(0, 0, -.14f), .05f, .05f, Silver).Limb(V(0, 0, -.14f), V(.56f, 0, -.14f), .05f, .05f, Silver)),
        ("Second Authors Rifle", m => m.LongGun(Silver, new(Palette.Teal, Gloss: .2f), .64f, 1, .04f).Part().Limb(V(-.10f, -.02f, .18f), V(.16f, -.02f, .19f), .045f, .045f, Brass)
            .Part().Limb(V(-.40f, -.13f, -.06f), V(-.28f, -.13f, -.02f), .05f, .05f, Paper)),
        ("Spare Bulb", m => m.Slant(-.4f).Part().Limb(V(-.20f, 0, -.04f), V(-.28f, 0, -.34f), .09f, .10f, Wood).Part().Cone(V(-.28f, 0, .06f), V(0, 0, .06f), .11f, .13f, Brass)
            .Part(.05f).Ball(V(.18f, 0, .06f), .22f, Lit(Palette.Violet))),
        ("Cloud Chamber", m =>
        {
            m.Part().Cone(V(0, 0, -.34f), V(0, 0, .20f), .34f, .34f, new(Palette.Night, Gloss: .5f)).Part().Cone(V(0, 0, .20f), V(0, 0, .28f), .36f, .36f, Brass);
            for (int i = 0; i < 4; i++)
                m.Part().Limb(V(0, -.35f, -.06f), V(.22f * Cos(i * .8f + .3f), -.36f, -.06f + .20f * Sin(i * .8f + .3f)), .02f, .025f, Lit(Palette.Frost));
        }),
        ("Hazel Switch", m => m.Slant().Part().Limb(V(-.60f, 0, 0), V(.60f, 0, .04f), .05f, .025f, Palette.Wood)
            .Part().Blob(V(.30f, -.04f, .14f), V(.13f, .04f, .07f), Palette.Moss).Blob(V(.02f, -.04f, -.08f), V(.11f, .04f, .06f), Palette.Moss)),
        ("Hearth Bellows", m => m.Slant().Part(.02f).Blob(V(-.10f, 0, 0), V(.30f, .10f, .26f), Leather).Part().Blob(V(-.10f, -.10f, 0), V(.28f, .04f, .24f), Wood)
            .Part().Limb(V(.16f, -.04f, 0), V(.50f, -.04f, 0), .07f, .03f, Brass).Part().Limb(V(-.36f, -.06f, .04f), V(-.60f, -.06f, .08f), .05f, .05f, Wood)
            .Part(.04f).Ball(V(.58f, -.06f, .02f), .07f, Lit(Palette.Flame))),
        ("Tallow Dip", m => m.Candle(new(Palette.Khaki, Gloss: 0, Glow: 0, Lift: .1f), .44f)),
        ("Eaves Icicle", m => m.Slant(-2.2f).Part().Cone(V(-.20f, 0, 0), V(.60f, 0, 0), .14f, .01f, new(Palette.Frost, Gloss: .6f, Glow: .2f))
            .Part(.04f).Limb(V(-.42f, 0, 0), V(-.16f, 0, 0), .15f, .14f, Palette.Felt)),
        ("Besom", m =>
        {
            m.Slant().Part().Limb(V(-.10f, 0, 0), V(.62f, 0, 0), .045f, .045f, Wood).Part();
            for (int i = -2; i <= 2; i++) m.Limb(V(-.12f, 0, i * .03f), V(-.56f, 0, i * .10f), .05f, .03f, Palette.Khaki);
            m.Part().Limb(V(-.14f, -.06f, -.08f), V(-.14f, -.06f, .08f), .04f, .04f, Palette.Blood);
        }),
        ("Advent Wreath", m =>
        {
            m.Part();
            m.Ring(Palette.Moss, .32f, 0, .10f);
            for (int i = 0; i < 8; i++)
            {
                float x = .32f * Cos(i * .785f), z = .32f * Sin(i * .785f);
                m.Part().Limb(V(x, -.12f, z), V(x, -.12f, z + .12f), .04f, .04f, Palette.Blood).Part(.03f).Ball(V(x, -.14f, z + .18f), .045f, Lit(Palette.Flame));
            }
        }),
        ("Turnip Lantern", m => m.Part(.03f).Blob(V(0, 0, -.06f), V(.36f, .32f, .32f), new(Palette.Bone, Gloss: 0, Glow: 0, Lift: -.02f))
            .Part().Blob(V(0, 0, .18f), V(.24f, .22f, .10f), Palette.Violet)
            .Part().Blob(V(-.06f, 0, .36f), V(.05f, .04f, .14f), Palette.Moss).Blob(V(.08f, 0, .34f), V(.05f, .04f, .12f), Palette.Moss)
            .Part(.02f).Ball(V(-.14f, -.30f, .02f), .07f, Lit(Palette.Flame)).Ball(V(.14f, -.30f, .02f), .07f, Lit(Palette.Flame))
            .Box(V(0, -.32f, -.18f), V(.30f, .04f, .07f), Lit(Palette.Flame))),
        ("Corn Doll", m => m.Part(.02f).Ball(V(0, 0, .24f), .14f, Palette.Khaki).Part().Limb(V(-.34f, 0, .06f), V(.34f, 0, .06f), .06f, .06f, Palette.Khaki)
            .Part(.02f).Cone(V(0, 0, .14f), V(0, 0, -.42f), .09f, .26f, Palette.Khaki).Part().Blob(V(0, .04f, .32f), V(.16f, .12f, .10f), Palette.Leather)
            .Mark(V(-.05f, -.14f, .24f), Palette.Ink).Mark(V(.05f, -.14f, .24f), Palette.Ink)),
        ("Parish Hymnal", m => m.Book(Black, Brass).Part().Limb(V(.30f, -.06f, .30f), V(.30f, -.06f, -.30f), .05f, .05f, White)),
        ("Her Own Rope", m =>
        {
            m.Part();
            m.Ring(Palette.Khaki, .30f, -.04f, .07f);
            m.Part();
            m.Ring(Palette.Khaki, .19f, -.04f, .06f);
            m.Part().Limb(V(.24f, -.08f, .14f), V(.36f, -.08f, .44f), .06f, .05f, Palette.Khaki);
        }),
        ("Constances Candle", m => m.Candle(White, .30f, .17f, Palette.Flame).Part().Cone(V(0, 0, -.46f), V(0, 0, -.40f), .34f, .30f, Brass)),
        ("Weather Vane", m => m.Part().Limb(V(0, 0, -.46f), V(0, 0, -.04f), .035f, .035f, Iron).Limb(V(-.32f, 0, -.16f), V(.32f, 0, -.16f), .03f, .03f, Iron)
            .Part(.04f).Blob(V(0, 0, .10f), V(.24f, .07f, .13f), Iron).Limb(V(.18f, 0, .14f), V(.26f, 0, .34f), .08f, .07f, Iron)
            .Limb(V(-.18f, 0, .14f), V(-.36f, 0, .36f), .09f, .04f, Iron).Part().Ball(V(.28f, 0, .42f), .06f, Palette.Blood)
            .Part().Ball(V(-.36f, -.1f, .40f), .05f, Lit(Palette.Frost))),
        ("Ash Chainsaw", m => m.Slant(-.5f).Part().Box(V(-.30f, 0, 0), V(.34f, .2f, .30f), Palette.Blood, round: .04f).Part().Limb(V(-.06f, 0, 0), V(.56f, 0, 0), .09f, .08f, Steel)
            .Part().Limb(V(-.44f, 0, .14f), V(-.16f, 0, .28f), .05f, .05f, Black)),
        ("Glass Cutter", m => m.Slant().Part().Limb(V(-.50f, 0, 0), V(.14f, 0, 0), .09f, .07f, Palette.Blood).Part().Limb(V(.14f, 0, 0), V(.34f, 0, 0), .05f, .05f, Steel)
            .Part().Cone(V(.42f, .04f, 0), V(.42f, -.04f, 0), .12f, .12f, Silver)),
        ("Crowbar", m => m.Slant().Part(.02f).Limb(V(-.56f, 0, 0), V(.42f, 0, 0), .06f, .06f, Iron).Limb(V(.42f, 0, 0), V(.54f, 0, .14f), .06f, .06f, Iron)
            .Limb(V(.54f, 0, .14f), V(.40f, 0, .26f), .06f, .03f, Iron).Part().Limb(V(-.36f, -.04f, 0), V(-.22f, -.04f, 0), .065f, .065f, Palette.Blood)),
        ("Curling Tongs", m => m.Slant().Part().Limb(V(-.58f, 0, .05f), V(-.10f, 0, .03f), .055f, .045f, Wood).Limb(V(-.58f, 0, -.07f), V(-.10f, 0, -.03f), .055f, .045f, Wood)
            .Part().Ball(V(-.06f, -.04f, 0), .06f, Brass).Part().Limb(V(-.02f, 0, .03f), V(.34f, 0, .04f), .05f, .04f, Steel)
            .Limb(V(-.02f, 0, -.03f), V(.34f, 0, -.04f), .05f, .04f, Steel)
            .Part(.03f).Limb(V(.34f, -.02f, 0), V(.60f, -.02f, 0), .075f, .04f, Lit(Palette.Flame))),
        ("Penny Sock", m => m.Part(.05f).Limb(V(.14f, 0, .40f), V(.06f, 0, -.06f), .11f, .12f, Palette.Felt).Ball(V(-.04f, 0, -.24f), .22f, Palette.Felt)
            .Part().Cone(V(.145f, 0, .44f), V(.135f, 0, .36f), .13f, .13f, Palette.Blood).Part().Blob(V(-.08f, -.20f, -.26f), V(.09f, .04f, .08f), Palette.Khaki)),
        ("Open Razor", m => m.Slant(-.3f).Part().Box(V(.18f, 0, .12f), V(.56f, .05f, .18f), Silver, round: .02f)
            .Part().Limb(V(-.10f, 0, .10f), V(-.36f, 0, -.30f), .06f, .07f, new(Palette.Pale, Gloss: .5f, Glow: 0, Lift: .1f))),
        ("Sword Umbrella", m => m.Slant().Part().Limb(V(-.14f, 0, 0), V(.46f, 0, 0), .14f, .05f, Black).Part().Limb(V(-.20f, 0, 0), V(-.56f, 0, 0), .03f, .03f, Silver)
            .Part().Limb(V(.44f, 0, 0), V(.62f, 0, 0), .025f, .02f, Steel).Part().Ball(V(-.60f, 0, 0), .07f, Wood)),
        ("Trolley Pole", m =>
        {
            m.Slant().Part().Limb(V(-.66f, 0, 0), V(.40f, 0, 0), .055f, .035f, Wood).Part().Limb(V(-.60f, -.04f, 0), V(-.40f, -.04f, 0), .065f, .065f, Palette.Blood);
            m.At(Frame.World.Turn(roll: -.78f).Move(.50f, 0, 0)).Part().Ring(Brass, .11f, 0, .035f);
            m.Part(.03f).Ball(V(.10f, -.06f, .12f), .05f, Lit(Palette.Frost)).Ball(V(.16f, -.06f, -.08f), .035f, Lit(Palette.Frost));
        }),
        ("Carving Fork", m => m.Slant().Part().Limb(V(-.56f, 0, 0), V(-.22f, 0, 0), .07f, .06f, Palette.Bone)
            .Part().Limb(V(-.20f, 0, 0), V(.12f, 0, 0), .045f, .05f, Silver).Limb(V(.12f, 0, -.09f), V(.12f, 0, .09f), .04f, .04f, Silver)
            .Limb(V(.12f, 0, .09f), V(.60f, 0, .07f), .04f, .02f, Silver).Limb(V(.12f, 0, -.09f), V(.60f, 0, -.07f), .04f, .02f, Silver)),
        ("Clock Hand", m =>
        {
            m.Slant().Part().Limb(V(-.10f, 0, 0), V(.64f, 0, 0), .08f, .012f, Black).Part();
            m.At(Frame.World.Turn(roll: -.78f));
            m.Limb(V(-.12f, 0, 0), V(-.30f, 0, 0), .05f, .05f, Black).Part().Cone(V(-.38f, .05f, 0), V(-.38f, -.05f, 0), .15f, .15f, Black)
                .Part().Cone(V(-.38f, -.04f, 0), V(-.38f, -.08f, 0), .06f, .06f, Brass);
        }),
        ("Stage Dagger", m => m.Blade(Silver, Palette.Violet, .40f, .08f, Brass).Part().Ball(V(-.50f, 0, 0), .08f, Brass)),
        ("Second Storey Hooks", m =>
        {
            foreach (float x in (float[])[-.20f, .20f])
                m.Part(.02f).Limb(V(x, 0, -.42f), V(x, 0, .20f), .06f, .05f, Steel).Limb(V(x, 0, .20f), V(x + .10f, 0, .38f), .05f, .05f, Steel)
                    .Limb(V(x + .10f, 0, .38f), V(x + .22f, 0, .18f), .05f, .02f, Steel).Part().Limb(V(x, 0, -.44f), V(x, 0, -.24f), .08f, .08f, Leather);
        }),
        ("Sextons Spade", m => m.Slant().Part().Limb(V(-.60f, 0, 0), V(.14f, 0, 0), .045f, .045f, Wood).Part().Limb(V(-.60f, 0, -.11f), V(-.60f, 0, .11f), .045f, .045f, Wood)
            .Part(.02f).Box(V(.34f, 0, 0), V(.36f, .05f, .32f), Steel, round: .05f)),
        ("Borrowed Dentures", m =>
        {
            foreach (var (x, z) in ((float, float)[])[(-.22f, .18f), (.22f, .10f), (-.02f, -.24f)])
                m.Part(.02f).Blob(V(x, 0, z + .07f), V(.19f, .12f, .06f), Palette.Blood).Blob(V(x, 0, z - .09f), V(.18f, .12f, .05f), Palette.Blood)
                    .Part().Box(V(x, -.08f, z), V(.30f, .08f, .11f), White, round: .03f);
        }),
        ("Coffin Nails", m =>
        {
            for (int i = 0; i < 5; i++)
                m.Part().Limb(V(-.36f + i * .18f, 0, .34f - Abs(i - 2) * .07f), V(-.28f + i * .14f, 0, -.36f), .045f, .015f, Iron)
                    .Ball(V(-.36f + i * .18f, 0, .36f - Abs(i - 2) * .07f), .07f, Iron);
        }),
        ("Bell Clapper", m => m.Slant().Part().Limb(V(-.56f, 0, 0), V(.20f, 0, 0), .05f, .07f, Iron).Part().Ball(V(.34f, 0, 0), .22f, new(Palette.Teal, Gloss: .3f, 0, -.06f))),
        ("Ice Tongs", m =>
        {
            m.Part(.03f).Box(V(0, .04f, -.20f), V(.40f, .30f, .40f), new(Palette.Frost, Gloss: .6f, Glow: .2f), round: .04f).Part();
            foreach (float s in (float[])[-1, 1])
                m.Limb(V(s * -.16f, -.06f, .50f), V(s * .04f, -.06f, .22f), .05f, .05f, Iron).Limb(V(s * .04f, -.06f, .22f), V(s * .34f, -.06f, .04f), .05f, .05f, Iron)
                    .Limb(V(s * .34f, -.06f, .04f), V(s * .22f, -.06f, -.20f), .05f, .02f, Iron);
        }),
        ("White Gloves", m =>
        {
            foreach (float s in (float[])[-1, 1])
            {
                m.Part(.03f).Blob(V(s * .22f, 0, -.10f), V(.14f, .08f, .18f), White).Limb(V(s * .22f, 0, -.24f), V(s * .22f, 0, -.40f), .10f, .12f, White);
                for (int i = -1; i <= 1; i++) m.Limb(V(s * .22f + i * .08f, 0, .02f), V(s * .22f + i * .11f, 0, .28f), .045f, .04f, White);
                m.Mark(V(s * .22f, -.1f, .32f), Palette.Ink);
            }
        }),
        ("Gate Leaf", m =>
        {
            for (int i = -2; i <= 2; i++)
                m.Part().Limb(V(i * .15f, 0, -.42f), V(i * .15f, 0, .28f + .06f * (2 - Math.Abs(i))), .035f, .03f, Iron)
                    .Ball(V(i * .15f, 0, .34f + .06f * (2 - Math.Abs(i))), .055f, Iron);
            m.Part().Limb(V(-.36f, -.04f, .12f), V(.36f, -.04f, .12f), .04f, .04f, Iron).Limb(V(-.36f, -.04f, -.30f), V(.36f, -.04f, -.30f), .04f, .04f, Iron);
        }),
        ("Rinds Cutlery", m =>
        {
            m.Part().Limb(V(-.26f, 0, -.44f), V(-.20f, 0, .02f), .06f, .05f, Black).Part().Limb(V(-.20f, 0, .02f), V(-.16f, 0, .44f), .08f, .02f, Iron)
                .Part().Limb(V(.24f, -.04f, -.44f), V(.16f, -.04f, .06f), .06f, .05f, Black).Part();
            for (int i = -1; i <= 1; i++) m.Limb(V(.15f, -.04f, .08f), V(.13f + i * .10f, -.04f, .42f), .04f, .025f, Iron);
        }),
    ];

    /// <summary>The weapons that heroes use while they carry no other.</summary>
    public static readonly (string, Action<Model>)[] Own =
    [
        ("Lowes Revolver", m => m.Pistol(Silver, Wood, .38f)),
        ("Tibbets Rifle", m => m.Slant().Part(.02f).Limb(V(-.60f, 0, -.16f), V(-.22f, 0, 0), .12f, .07f, Wood).Part().Limb(V(-.28f, 0, .04f), V(-.02f, 0, .04f), .06f, .06f, Brass)
            .Part().Limb(V(-.02f, 0, .04f), V(.20f, 0, .04f), .085f, .085f, Brass).Part().Limb(V(.20f, 0, .04f), V(.38f, 0, .04f), .12f, .12f, Brass)
            .Part().Ball(V(.45f, 0, .04f), .10f, Lit(Palette.Eerie))),
        ("Dots Knife", m => m.Blade(Silver, Palette.Bone, .50f, .085f)),
        ("Her Own Candle", m => m.Part().Limb(V(0, 0, -.60f), V(0, 0, -.18f), .05f, .05f, Wood).Part().Cone(V(0, 0, -.20f), V(0, 0, -.12f), .20f, .27f, Brass)
            .Part().Cone(V(0, 0, -.12f), V(0, 0, .12f), .11f, .10f, White).Part(.05f).Ball(V(0, 0, .24f), .09f, Lit(Palette.Flame))
            .Limb(V(0, 0, .24f), V(.02f, 0, .46f), .07f, .012f, Lit(Palette.Flame))),
        ("His Own Nails", m =>
        {
            m.Part(.03f).Blob(V(0, 0, -.26f), V(.26f, .12f, .18f), Palette.Corpse);
            for (int i = 0; i < 4; i++) m.Limb(V(-.18f + i * .12f, 0, -.16f), V(-.27f + i * .18f, 0, .10f), .06f, .05f, Palette.Corpse);
            for (int i = 0; i < 4; i++) m.Part().Limb(V(-.27f + i * .18f, 0, .12f), V(-.31f + i * .22f, 0, .46f), .055f, .012f, White);
        }),
    ];
}
