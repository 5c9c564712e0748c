namespace Art.World;

/// <summary>Things of the dining room and the rooms behind it: nursery, cellars, games, and linen.</summary>
public static partial class PellamHouse
{
    static (string, Sprite)[] Rooms() =>
    [
        ("sideboard", Sideboard()), ("candelabra", Candelabra()), ("gun_rack", GunRack()), ("empty_gun_rack", GunRack(0)), ("fallen_guns", FallenGuns()),
        ("trophy_plates", TrophyPlates()), ("green_lamp", GreenLamp()),
        ("game_book", GameBook()), ("low_wall", LowWall()),
        ("childs_bed", ChildsBed()), ("rocking_horse", RockingHorse()), ("dolls_house", DollsHouse()), ("toy_blocks", ToyBlocks()), ("small_chair", SmallChair()),
        ("wine_rack", WineRack()), ("tun", Tun()), ("cellar_lamp", CellarLamp()),
        ("billiard_table", BilliardTable()), ("cleared_table", BilliardTable(0)), ("billiard_ball", BilliardBall()), ("ball_rack", BallRack()),
        ("linen_press", LinenPress()), ("washing_line", WashingLine()), ("laundry_basket", LaundryBasket()),
        ("hand_cart", HandCart()), ("milk_churn", MilkChurn()),
        .. EntranceHall.All(), ("pallet_bed", PalletBed()), ("stub", Stub()), ("pier", Pier()), ("dead_lamp", LightLamp(isLit: false)), ("fifth_lamp", LightLamp(isLit: true)),
        ("drain", Drain()),
    ];

    static Sprite Sideboard() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .45f), new(2.5f, .56f, .9f), Deep, round: .02f).Part().Box(new(0, -.01f, .92f), new(2.66f, .64f, .07f), Oak, round: .02f);
        for (int i = 0; i < 4; i++) m.Part().Box(new(-.93f + i * .62f, -.29f, .45f), new(.5f, .04f, .64f), Oak, .03f).Part().Ball(new(-.76f + i * .62f, -.33f, .5f), .03f, Brass);
        m.Part().Cone(new(-.8f, 0, .95f), new(-.8f, 0, 1.2f), .1f, .07f, Glass).Part().Cone(new(-.5f, 0, .95f), new(-.5f, 0, 1.14f), .1f, .07f,
            new Material(Palette.Blood, .5f, .2f)).Part().Blob(new(.5f, 0, 1.0f), new(.5f, .2f, .1f), new Material(Palette.Steel, .5f)).Part().Ball(new(.5f, 0, 1.14f), .04f, Zinc);
    }, size: 192);

    static Sprite Candelabra() => Prop(m =>
    {
        m.Part(.03f).Cone(new(0, 0, 0), new(0, 0, .12f), .22f, .12f, Brass).Limb(new(0, 0, .1f), new(0, 0, 1.3f), .04f, .03f, Brass);
        for (int i = -2; i < 3; i++)
        {
            float x = i * .2f, z = 1.42f - Math.Abs(i) * .08f;
            if (i != 0) m.Part().Tube([new(0, 0, 1.05f), new(x, 0, 1.02f), new(x, 0, z)], .025f, .02f, Brass);
            m.Part().Limb(new(x, 0, z), new(x, 0, z + .2f), .035f, .035f, Wax).Flame(new(x, 0, z + .23f), size: .85f);
        }
    }, size: 128);

    static Sprite GunRack(int guns = 6) => Prop(m =>
    {
        m.Part().Box(new(0, .1f, .9f), new(1.9f, .16f, 1.8f), Deep, round: .02f).Part().Box(new(0, 0, .1f), new(2.0f, .4f, .2f), Oak, round: .02f)
            .Part().Box(new(0, 0, 1.2f), new(2.0f, .16f, .1f), Oak, round: .02f);
        for (int i = 0; i < guns; i++)
            if (i != 4)
                m.Part().Limb(new(-.75f + i * .3f, -.08f, .22f), new(-.75f + i * .3f, -.06f, .7f), .06f, .035f, Pale)
                    .Part().Limb(new(-.75f + i * .3f, -.07f, .7f), new(-.75f + i * .3f, -.04f, 1.6f), .025f, .02f, Iron);
    });

    static Sprite FallenGuns() => Prop(m =>
    {
        for (int i = 0; i < 5; i++)
        {
            float turn = -2.3f + .42f * i + .3f * Surface.Hash(i, 3);
            Vector3 butt = new(-.7f + i * .32f, .1f * (i % 2), .05f + .02f * i), way = new(Cos(turn), Sin(turn), 0);
            m.Part().Limb(butt, butt + way * .5f, .06f, .035f, Pale).Part().Limb(butt + way * .5f, butt + way * 1.3f, .025f, .02f, Iron);
        }
    });

    /// <summary>Draws shields with name plates, and nothing mounted on them.</summary>
    static Sprite TrophyPlates() => OnWall(m =>
    {
        for (int i = 0; i < 5; i++)
        {
            float x = -1.2f + i * .6f, z = .8f + i % 2 * .14f;
            m.Part(.04f).Blob(new(x, 0, z), new(.2f, .05f, .26f), Oak).Part().Blob(new(x, -.05f, z + .04f), new(.12f, .02f, .15f), new Material(Palette.Wood, Lift: -.16f))
                .Part().Box(new(x, -.07f, z - .3f), new(.3f, .04f, .1f), Brass, round: .01f).Mark(new(x, -.11f, z - .3f), Palette.Gold[1], 6, 1);
        }
    });

    static Sprite GreenLamp() => OnWall(m => m.Part().Limb(new(0, .05f, 1.0f), new(0, -.3f, 1.08f), .025f, .025f, Brass)
        .Part().Cone(new(0, -.32f, .82f), new(0, -.32f, 1.06f), .26f, .08f, Shade).Part().Ball(new(0, -.32f, .80f), .08f, Fire), 96);

    static Sprite GameBook() => Prop(m =>
    {
        m.Part().Limb(new(0, 0, .1f), new(0, 0, .8f), .07f, .05f, Oak).Part().Cone(new(0, 0, 0), new(0, 0, .1f), .26f, .18f, Oak)
            .Part().Box(new(0, -.04f, .86f), new(.74f, .5f, .07f), Oak, round: .02f);
        m.Part().Box(new(-.15f, -.06f, .93f), new(.28f, .36f, .05f), Wax, round: .01f).Part().Box(new(.15f, -.06f, .93f), new(.28f, .36f, .05f), Wax, round: .01f)
            .Mark(new(-.15f, -.2f, 1.0f), Palette.Ink, 5, 1).Mark(new(.15f, -.2f, 1.0f), Palette.Blood[3], 4, 1);
    }, size: 96);

    /// <summary>Draws the rest of a low partition.</summary>
    static Sprite LowWall() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .34f), new(2.9f, .4f, .68f), new Material(Palette.Wood, Lift: -.08f), round: .02f).Part().Box(new(0, 0, .72f), new(3.0f, .5f, .08f), Oak, .02f);
        for (int i = 0; i < 5; i++) m.Part().Box(new(-1.14f + i * .57f, -.21f, .34f), new(.44f, .03f, .46f), Oak, round: .02f);
    }, size: 192);

    static Sprite ChildsBed() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .28f), new(1.9f, .84f, .2f), Linen, round: .03f).Part().Box(new(-.95f, 0, .45f), new(.08f, .9f, .9f), Pale, round: .04f)
            .Part().Box(new(.95f, 0, .35f), new(.08f, .9f, .64f), Pale, round: .04f);
        m.Part(.04f).Box(new(.2f, 0, .42f), new(1.4f, .88f, .12f), new Material(Palette.Violet, Lift: .02f), .05f).Part().Box(new(-.4f, 0, .48f), new(.2f, .88f, .08f), Linen, .03f)
            .Part().Blob(new(-.7f, 0, .48f), new(.18f, .32f, .1f), Linen);
        for (int i = 0; i < 6; i++) m.Mark(new(-.1f + i % 3 * .34f, -.2f + i / 3 * .3f, .5f), Palette.Gold[4], 2, 2);
    });

    static Sprite RockingHorse() => Prop(m =>
    {
        Material grey = new(Palette.Pale, Lift: .02f), mane = new(Palette.Felt, Lift: -.1f);
        foreach (float y in (float[])[-.16f, .16f]) m.Part().Tube([new(-.7f, y, .18f), new(-.3f, y, .05f), new(.3f, y, .05f), new(.7f, y, .18f)], .04f, .04f, Velvet);
        foreach (float x in (float[])[-.3f, .3f])
            foreach (float y in (float[])[-.14f, .14f]) m.Part().Limb(new(x * 1.5f, y, .1f), new(x, y * .7f, .5f), .045f, .07f, grey);
        m.Part(.05f).Blob(new(0, 0, .62f), new(.42f, .17f, .17f), grey).Limb(new(.32f, 0, .66f), new(.55f, 0, 1.0f), .12f, .09f, grey)
            .Limb(new(.55f, 0, 1.02f), new(.8f, 0, .88f), .1f, .07f, grey);
        m.Part().Limb(new(.3f, 0, .84f), new(.46f, 0, 1.14f), .06f, .05f, mane).Part().Tube([new(-.4f, 0, .68f), new(-.6f, 0, .62f), new(-.64f, 0, .36f)], .05f, .03f, mane)
            .Part().Blob(new(-.04f, 0, .78f), new(.18f, .18f, .06f), Velvet).Mark(new(.66f, -.12f, 1.0f), Palette.Ink, 2, 2);
    });

    static Sprite DollsHouse() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .5f), new(1.1f, .5f, .9f), new Material(Palette.Pale, Lift: -.02f), round: .02f);
        for (int i = 0; i < 4; i++) m.Part().Box(new(0, 0, 1.0f + i * .07f), new(1.2f - i * .28f, .58f, .08f), Velvet, round: .01f);
        // one window is lit
        for (int i = 0; i < 6; i++)
            m.Part().Box(new(-.36f + i % 3 * .36f, -.26f, .34f + i / 3 * .38f), new(.22f, .04f, .24f), i == 4 ? new Material(Palette.Gold, Glow: .8f) : Dark, round: .01f);
    }, size: 128);

    static Sprite ToyBlocks() => Prop(m =>
    {
        Ramp[] paint = [Palette.Blood, Palette.Teal, Palette.Gold, Palette.Moss, Palette.Violet];
        for (int i = 0; i < 5; i++)
            m.Part().Box(new(i == 4 ? .02f : -.34f + i * .24f, i == 4 ? 0 : .08f * (i % 2), i == 4 ? .27f : .09f), new(.17f, .17f, .17f), new Material(paint[i], Lift: -.04f), .01f)
                .Mark(new(i == 4 ? .02f : -.34f + i * .24f, -.14f, i == 4 ? .27f : .09f), Palette.Bone[5], 1, 3);
    }, size: 64);

    static Sprite SmallChair() => Prop(m =>
    {
        Legs(m, .14f, .13f, .3f, Pale, thick: .03f);
        // a bear sits on it
        m.Part().Box(new(0, 0, .32f), new(.38f, .36f, .05f), Pale, round: .02f).Part().Box(new(0, .16f, .54f), new(.38f, .04f, .4f), Pale, round: .05f)
            .Part(.04f).Blob(new(0, -.02f, .44f), new(.09f, .08f, .11f), new Material(Palette.Fur)).Ball(new(0, -.03f, .6f), .08f, new Material(Palette.Fur))
            .Mark(new(0, -.13f, .6f), Palette.Ink, 2, 1);
    }, size: 80);

    static Sprite WineRack() => Prop(m =>
    {
        m.Part().Box(new(0, .05f, .8f), new(3.0f, .46f, 1.6f), Deep, round: .02f);
        for (int row = 0; row < 5; row++)
            for (int i = 0; i < 12; i++)
                m.Part().Cone(new(-1.32f + i * .24f, -.16f, .2f + row * .3f), new(-1.32f + i * .24f, -.24f, .2f + row * .3f), .08f, .07f,
                    Surface.Hash(i, row, 7) > .78f ? Dark : new Material(Surface.Hash(i, row, 2) > .4f ? Palette.Moss : Palette.Blood, Gloss: .5f, Lift: -.08f));
        for (int i = 0; i < 5; i++) m.Part().Box(new(-1.46f + i * .73f, -.2f, .8f), new(.06f, .06f, 1.6f), Oak, round: 0);
        m.Part().Box(new(0, .05f, 1.62f), new(3.1f, .54f, .07f), Oak, round: .01f);
    }, size: 192);

    static Sprite Tun() => Prop(m =>
    {
        m.Part().Cone(new(0, .3f, .7f), new(0, -.3f, .7f), .62f, .62f, Oak).Part().Cone(new(0, -.3f, .7f), new(0, -.34f, .7f), .54f, .54f, Pale)
            .Part().Limb(new(0, -.34f, .4f), new(0, -.48f, .38f), .03f, .03f, Brass).Part().Box(new(0, 0, .08f), new(1.1f, .6f, .16f), Deep, round: .02f)
            .Part().Box(new(0, -.35f, .85f), new(.44f, .03f, .16f), Linen, round: 0).Mark(new(0, -.39f, .85f), Palette.Ink, 7, 1);
    });

    static Sprite CellarLamp() => OnWall(m => m.Part().Limb(new(0, -.2f, 2.1f), new(0, -.2f, 1.3f), .012f, .012f, Iron)
        .Part().Cone(new(0, -.2f, 1.16f), new(0, -.2f, 1.32f), .2f, .05f, Iron).Part().Ball(new(0, -.2f, 1.12f), .1f, Fire), 128);

    static Sprite BilliardTable(int left = 5) => Prop(m =>
    {
        foreach (float x in (float[])[-1.8f, 0, 1.8f])
            foreach (float y in (float[])[-.65f, .65f]) m.Part().Cone(new(x, y, 0), new(x, y, .5f), .09f, .13f, Deep);
        m.Part().Box(new(0, 0, .58f), new(4.4f, 1.9f, .24f), Deep, round: .03f).Part().Box(new(0, 0, .72f), new(4.0f, 1.5f, .06f), new Material(Palette.Moss, Lift: -.36f), .01f);
        for (int i = 0; i < 6; i++) m.Part().Ball(new((i % 3 - 1) * 2.02f, i / 3 * 1.54f - .77f, .74f), .1f, Dark);
        (float X, float Y, Ramp Colour)[] balls = [(-1.2f, .1f, Palette.Bone), (.9f, .2f, Palette.Blood), (1.3f, -.3f, Palette.Gold), (.4f, -.4f, Palette.Violet),
            (1.5f, .4f, Palette.Night)];
        foreach (var (x, y, colour) in balls.Take(left)) m.Part().Ball(new(x, y, .82f), .075f, new Material(colour, Gloss: .6f, Lift: .1f));
        m.Part().Limb(new(-2.0f, -.3f, .84f), new(-.6f, .5f, .84f), .03f, .02f, Pale);
    }, size: 224);

    /// <summary>Draws a white ball, to which the game gives its colour.</summary>
    static Sprite BilliardBall() => Prop(m => m.Part().Ball(new(0, 0, .2f), .1f, new Material(Palette.Bone, Gloss: .6f, Lift: .2f)), size: 32).Centred();

    static Sprite BallRack() => OnWall(m =>
    {
        m.Part().Box(new(0, 0, .7f), new(1.3f, .1f, .8f), Deep, round: .02f);
        Ramp[] colours = [Palette.Gold, Palette.Night, Palette.Blood, Palette.Violet, Palette.Flame, Palette.Moss, Palette.Leather];
        for (int i = 0; i < 15; i++)
        {
            Vector3 at = new(-.48f + i % 5 * .24f, -.1f, .96f - i / 5 * .26f);
            m.Part().Box(at - new Vector3(0, -.03f, .1f), new(.22f, .12f, .03f), Oak, round: 0);
            if (i == 12) m.Part().Box(at, new(.16f, .03f, .16f), Dark, round: 0);
            else m.Part().Ball(at, .085f, new Material(colours[i % 7], Gloss: .6f, Lift: .06f)).Mark(at + new Vector3(0, -.1f, .02f), Palette.Bone[5], 2, 2);
        }
    });

    static Sprite LinenPress() => Prop(m =>
    {
        m.Part().Box(new(0, .08f, .95f), new(1.9f, .4f, 1.9f), Pale, round: .02f).Part().Box(new(0, -.1f, .95f), new(1.74f, .08f, 1.74f), Dark, round: 0);
        for (int s = 0; s < 4; s++)
        {
            m.Part().Box(new(0, -.08f, .12f + s * .44f), new(1.76f, .24f, .05f), Pale, round: .01f);
            for (int i = 0; i < 3; i++)
                for (int k = 0; k < 3; k++)
                    m.Part().Box(new(-.56f + i * .56f, -.12f, .2f + s * .44f + k * .08f), new(.48f - .02f * k, .2f, .07f),
                        Surface.Hash(i, s, 9) > .7f ? new Material(Palette.Teal, Lift: .12f) : Linen, round: .03f);
        }
    });

    static Sprite WashingLine() => Prop(m =>
    {
        foreach (float x in (float[])[-1.5f, 1.5f]) m.Part().Limb(new(x, 0, 0), new(x, 0, 1.7f), .05f, .04f, Pale);
        m.Part().Limb(new(-1.5f, 0, 1.62f), new(1.5f, 0, 1.62f), .015f, .015f, Iron);
        for (int i = 0; i < 2; i++)
            m.Part(.03f).Box(new(-.74f + i * 1.46f, 0, 1.0f), new(1.24f, .06f, 1.2f), new Material(Palette.Pale, Lift: -.10f,
                Grain: p => .10f * Sin(p.X * 21 + .7f * Sin(p.Z * 4 + p.X * 3)) - (p.Z < -.52f ? .10f : 0)), round: .02f);
    }, size: 192);

    static Sprite LaundryBasket() => Prop(m => m.Part().Cone(new(0, 0, 0), new(0, 0, .42f), .3f, .38f, new Material(Palette.Khaki, Lift: -.12f, Grain: p => .08f * Sin(p.Z * 60)))
        .Part(.06f).Blob(new(-.08f, 0, .46f), new(.26f, .24f, .13f), Linen).Blob(new(.16f, .02f, .5f), new(.16f, .16f, .12f), new Material(Palette.Violet, Lift: .1f)), size: 96);

    static Sprite HandCart() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .5f), new(1.8f, .8f, .08f), Oak, round: .01f);
        foreach (float y in (float[])[-.44f, .44f])
            m.Part().Cone(new(-.2f, y, .34f), new(-.2f, y - .05f, .34f), .34f, .34f, Deep).Part().Cone(new(-.2f, y - .06f, .34f), new(-.2f, y - .08f, .34f), .08f, .08f, Iron)
                .Part().Limb(new(.8f, y * .8f, .5f), new(1.5f, y * .7f, .7f), .035f, .035f, Oak);
        m.Part().Box(new(-.4f, .1f, .76f), new(.6f, .44f, .44f), new Material(Palette.Leather, Lift: -.05f), .03f).Part().Box(new(-.4f, -.13f, .8f), new(.1f, .03f, .1f), Brass, 0)
            .Part(.05f).Blob(new(.34f, 0, .72f), new(.34f, .28f, .22f), new Material(Palette.Khaki, Lift: -.16f))
            .Part().Cone(new(.3f, -.2f, .9f), new(.3f, -.2f, 1.1f), .07f, .06f, new Material(Palette.Gold, Glow: .7f));
    }, size: 192);

    static Sprite MilkChurn() => Prop(m => m.Part(.02f).Cone(new(0, 0, 0), new(0, 0, .5f), .2f, .2f, Zinc).Cone(new(0, 0, .5f), new(0, 0, .68f), .2f, .12f, Zinc)
        .Part().Cone(new(0, 0, .68f), new(0, 0, .76f), .15f, .15f, Zinc), size: 96);

    /// <summary>Draws a bed of boards, with straw and a blanket.</summary>
    static Sprite PalletBed() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .07f), new(2.0f, .84f, .12f), new Material(Palette.Wood, Lift: -.1f, Grain: p => (p.X + 9) % .4f < .04f ? -.2f : 0), round: .01f);
        m.Part(.05f).Box(new(0, 0, .20f), new(1.86f, .72f, .16f), new Material(Palette.Bone, Lift: -.18f, Grain: p => (p.X + 9) % .16f < .05f ? -.12f : 0), round: .06f);
        m.Part(.04f).Box(new(.36f, -.01f, .27f), new(1.12f, .80f, .12f), new Material(Palette.Felt, Lift: -.22f,
            Grain: p => p.X > .60f && p.X < .67f || p.X > .72f && p.X < .79f ? .22f : .13f * Sin(p.X * 9 + p.Y * 7) * Sin(p.Y * 6 + 1)), round: .05f)
            .Part(.03f).Box(new(-.26f, -.01f, .33f), new(.22f, .80f, .08f), new Material(Palette.Blood, Lift: -.2f), round: .04f);
        m.Part().Blob(new(-.70f, 0, .30f), new(.18f, .28f, .09f), Linen);
    });

    static Sprite Stub() => Prop(m => m.Part().Cone(new(0, 0, 0), new(0, 0, .04f), .15f, .13f, Brass)
        .Part(.02f).Cone(new(0, 0, .04f), new(0, 0, .17f), .07f, .05f, Wax).Flame(new(0, 0, .19f), size: .9f), size: 64);

    /// <summary>Draws a pillar of the vault, with a line of weed, and names that were scratched out.</summary>
    static Sprite Pier() => Prop(m =>
    {
        static float Courses(Vector3 p)
        {
            float row = Floor((p.Z + 9) / .29f), joint = (p.X + p.Y + 9 + row % 2 * .21f) % .42f;
            return (p.Z + 9) % .29f < .045f || joint < .04f ? -.24f : .10f * Surface.Hash((int)row, (int)((p.X + p.Y + 9 + row % 2 * .21f) / .42f), 6)
                - (p.Z < -.72f ? .14f : .04f);
        }
        Material masonry = new(Palette.Stone, Gloss: .1f, Lift: -.04f, Grain: Courses),
            block = new(Palette.Stone, Gloss: .1f, Lift: -.10f, Grain: Workshop.Worn),
            weed = new(Palette.Moss, Gloss: .2f, Lift: -.22f);
        m.Part().Box(new(0, 0, .15f), new(1.6f, 1.2f, .30f), block, round: .05f).Part().Box(new(0, 0, 1.45f), new(1.22f, .92f, 2.4f), masonry, round: .03f);
        m.Part().Box(new(0, 0, 2.62f), new(1.38f, 1.06f, .12f), block, round: .02f).Part().Box(new(0, 0, 2.78f), new(1.58f, 1.2f, .22f),
            new Material(Palette.Stone, Lift: -.14f, Grain: p => p.Z < .09f ? .10f : Abs(p.X - .16f + .12f * Sin(p.Y * 7)) < .022f
            || Abs(p.Y + .1f - .2f * p.X) < .02f && p.X > .1f ? -.2f : Surface.Noise(p.X * 30 + 90, p.Y * 22 + 90, 8, 4) > .58f ? -.12f : 0), round: .04f);
        for (int i = 0; i < 9; i++) m.Part(.03f).Blob(new(-.56f + i * .14f, -.46f, .62f - .12f * Surface.Hash(i, 2)), new(.09f, .03f, .05f + .08f * Surface.Hash(i, 3)), weed);
        for (int i = 0; i < 5; i++) m.Part().Box(new(-.36f + Surface.Hash(i, 1) * .72f, -.475f, 2.0f + i * .09f), new(.24f, .02f, .03f), Dark, round: 0);
    }, size: 224);

    /// <summary>Draws a street lamp for indoors, lit or not.</summary>
    static Sprite LightLamp(bool isLit) => Prop(m =>
    {
        Material metal = isLit ? Brass : Old, glass = isLit ? new(Palette.Flame, Gloss: .3f, Glow: 1, Lift: .12f) : new(Palette.Ooze, Gloss: .5f, Lift: .05f);
        m.Part().Box(new(0, 0, .14f), new(.8f, .7f, .28f), new Material(Palette.Stone), round: .04f).Part(.02f).Cone(new(0, 0, .28f), new(0, 0, .7f), .12f, .09f, metal)
            .Part().Cone(new(0, 0, .7f), new(0, 0, 1.3f), .25f, .25f, glass).Part().Cone(new(0, 0, 1.3f), new(0, 0, 1.5f), .3f, .06f, metal);
        for (int i = 0; i < 5; i++)
            m.Part().Limb(new(-.24f + i * .12f, -.1f - .12f * Cos((i - 2) * .6f), .7f), new(-.24f + i * .12f, -.1f - .12f * Cos((i - 2) * .6f), 1.3f), .02f, .02f, metal);
    }, size: 128);

    static Sprite Drain() => Surface.Paint(46, 32, Surface.Flat, (x, y) =>
    {
        float dx = (x - 23) / 22f, dy = (y - 16) / 15f, d = Sqrt(dx * dx + dy * dy);
        return d switch { > 1 => default, > .82f => new(Palette.Steel, .30f, Height: 2), _ => x % 6 < 2 ? new(Palette.Steel, .24f, Height: 1) : new(Palette.Ooze, .02f) };
    });
}
