namespace Art.World;

/// <summary>Cupboards and chests, a kind for each land: shut, and open.</summary>
public static class Cupboards
{
    static readonly Material Brass = new(Palette.Gold, Gloss: .3f), Iron = new(Palette.Steel, Gloss: .2f, Lift: -.1f), Dark = new(Palette.Night, Lift: -1),
        Paper = new(Palette.Bone, Lift: -.05f), Rope = new(Palette.Khaki, Lift: -.02f);

    static readonly Ramp Salted = Palette.Wood.Under(Palette.Teal, part: .45f);

    public static IEnumerable<(string, Sprite)> All() =>
        from it in ((string Name, Func<bool, Sprite> Draw)[])
            [("campaign_chest", CampaignChest), ("hamper", Hamper), ("sea_chest", SeaChest), ("ration_chest", RationChest), ("costume_skip", CostumeSkip),
                ("conjurors_cabinet", ConjurorsCabinet)]
        from isOpen in (bool[])[false, true]
        select (it.Name + (isOpen ? "_open" : ""), it.Draw(isOpen));

    /// <summary>Draws a chest of drawers with sunk handles.</summary>
    static Sprite CampaignChest(bool open) => Prop(m =>
    {
        Material wood = new(Palette.Leather, Gloss: .1f, Lift: -.02f, Grain: Workshop.Planks), front = new(Palette.Leather, Gloss: .1f, Lift: .08f, Grain: Workshop.Planks);
        m.Part().Box(new(0, 0, .50f), new(1.06f, .46f, .96f), wood, round: .02f);
        for (int i = 0; i < 4; i++)
        {
            bool isOut = open && i is 1 or 3;
            float z = .15f + i * .235f;
            m.Part().Box(new(0, isOut ? -.36f : -.24f, z), new(.94f, isOut ? .28f : .04f, .19f), front, round: .01f);
            if (isOut) m.Part().Box(new(0, -.35f, z + .10f), new(.82f, .2f, .01f), i == 1 ? Paper : Dark, round: 0);
            foreach (float x in (float[])[-.26f, .26f]) m.Part().Box(new(x, isOut ? -.51f : -.27f, z), new(.14f, .02f, .06f), Brass, round: 0);
        }
        foreach (int side in (int[])[-1, 1])
            foreach (float z in (float[])[.06f, .49f, .94f]) m.Part().Box(new(side * .50f, -.2f, z), new(.10f, .12f, .09f), Brass, round: .01f);
        // a pith helmet, and sand
        m.Part(.02f).Cone(new(-.18f, 0, .99f), new(-.18f, 0, 1.02f), .24f, .20f, Paper).Blob(new(-.18f, 0, 1.08f), new(.16f, .16f, .13f), Paper);
        m.Part(.02f).Blob(new(.26f, -.04f, .99f), new(.16f, .12f, .05f), new Material(Palette.Sand));
    });

    static Sprite Hamper(bool open) => Prop(m =>
    {
        static float Woven(Vector3 p) => ((int)((p.X + 9) * 8) + (int)((p.Z + 9) * 8)) % 2 == 0 ? .05f : -.12f;
        Material wicker = new(Palette.Straw, Lift: -.14f, Grain: Woven),
            edge = new(Palette.Khaki, Lift: .02f),
            cloth = new(Palette.Blood, Lift: .06f);
        m.Part().Box(new(0, 0, .30f), new(1.04f, .50f, .58f), wicker, round: .06f);
        foreach (float z in (float[])[.05f, .57f]) m.Part().Box(new(0, -.01f, z), new(1.08f, .54f, .07f), edge, round: .02f);
        if (open)
            m.Part().Box(new(0, .30f, .86f), new(1.04f, .07f, .52f), wicker, round: .04f).Part().Box(new(0, 0, .60f), new(.90f, .38f, .03f), Dark, round: 0)
                .Part(.04f).Blob(new(-.24f, -.10f, .61f), new(.24f, .14f, .09f), cloth)
                .Part().Cone(new(.20f, 0, .56f), new(.24f, 0, .86f), .06f, .04f, new Material(Palette.Moss, Gloss: .5f));
        else
        {
            m.Part().Box(new(0, 0, .68f), new(1.06f, .52f, .14f), wicker, round: .05f);
            foreach (float x in (float[])[-.28f, .28f])
                m.Part().Box(new(x, -.27f, .54f), new(.08f, .04f, .26f), new Material(Palette.Leather), round: .01f).Part().Ball(new(x, -.30f, .50f), .035f, Brass);
            m.Part(.03f).Blob(new(.34f, -.06f, .76f), new(.22f, .16f, .05f), cloth)
                .Part(.02f).Blob(new(-.30f, .04f, .78f), new(.13f, .10f, .07f), new Material(Palette.Leaf, Lift: .04f));
        }
        m.Part().Tube([new(-.5f, 0, .34f), new(-.60f, 0, .42f), new(-.60f, 0, .26f), new(-.5f, 0, .24f)], .03f, .03f, edge);
    });

    static Sprite SeaChest(bool open) => Prop(m =>
    {
        Material boards = new(Salted, Lift: -.04f, Grain: Workshop.Planks),
            lid = new(Salted, Lift: .06f, Grain: Workshop.Planks),
            shell = new(Palette.Bone, Gloss: .2f);
        m.Part().Box(new(0, 0, .29f), new(1.08f, .50f, .56f), boards, round: .03f);
        foreach (float x in (float[])[-.46f, .46f]) m.Part().Box(new(x, -.02f, .29f), new(.08f, .54f, .58f), Iron, round: .01f);
        if (open)
            m.Part().Box(new(0, .27f, .82f), new(1.08f, .08f, .50f), lid, round: .03f).Part().Box(new(0, 0, .57f), new(.94f, .38f, .03f), Dark, round: 0)
                .Part(.04f).Blob(new(-.20f, -.06f, .58f), new(.26f, .14f, .07f), new Material(Palette.Teal, Gloss: .3f))
                .Part(.02f).Blob(new(.26f, -.02f, .60f), new(.12f, .10f, .08f), shell);
        else
        {
            m.Part().Box(new(0, 0, .63f), new(1.14f, .56f, .13f), lid, round: .03f).Part().Box(new(0, -.28f, .54f), new(.16f, .04f, .20f), Brass, round: .01f)
                .Mark(new(0, -.32f, .52f), Palette.Ink, 1, 2);
            m.Part(.02f).Cone(new(.26f, 0, .70f), new(.26f, 0, .78f), .21f, .20f, Rope).Part(.02f).Cone(new(.26f, 0, .78f), new(.26f, 0, .85f), .19f, .17f, Rope)
                .Part().Cone(new(.26f, 0, .85f), new(.26f, 0, .86f), .08f, .08f, Dark);
        }
        foreach (int side in (int[])[-1, 1]) m.Part().Tube([new(side * .55f, -.12f, .40f), new(side * .64f, -.14f, .26f), new(side * .55f, .10f, .40f)], .03f, .03f, Rope);
        foreach (var (x, z) in ((float, float)[])[(-.30f, .10f), (-.22f, .14f), (.12f, .08f), (.34f, .16f)]) m.Mark(new(x, -.27f, z), Palette.Bone[4], 2, 2);
    });

    static Sprite RationChest(bool open) => Prop(m =>
    {
        Material board = new(Palette.Wood, Lift: .06f, Grain: Workshop.Planks),
            lath = new(Palette.Wood, Lift: -.08f),
            snow = new(Palette.Snow, Lift: .06f),
            tin = new(Palette.Steel, Gloss: .4f, Lift: .06f);
        m.Part().Box(new(0, 0, .26f), new(1.06f, .50f, .50f), board, round: .02f).Part().Box(new(-.06f, .02f, .74f), new(.90f, .44f, .42f), board, round: .02f);
        foreach (float x in (float[])[-.48f, .48f]) m.Part().Box(new(x, -.24f, .26f), new(.08f, .06f, .50f), lath, round: 0);
        foreach (float x in (float[])[-.46f, .34f]) m.Part().Box(new(x, -.19f, .74f), new(.07f, .06f, .42f), lath, round: 0);
        m.Mark(new(-.16f, -.26f, .30f), Palette.Blood[2], 9, 1).Mark(new(-.16f, -.26f, .22f), Palette.Blood[2], 6, 1);
        if (open)
        {
            m.Part().Box(new(-.06f, 0, .96f), new(.78f, .34f, .02f), Dark, round: 0).Part().At(Frame.World.Move(.50f, -.30f, .30f).Turn(roll: .5f))
                .Box(default, new(.07f, .40f, .62f), board, round: .01f).At(Frame.World);
            for (int i = 0; i < 3; i++) m.Part().Cone(new(-.30f + i * .24f, -.04f, .90f), new(-.30f + i * .24f, -.04f, 1.04f), .09f, .09f, i == 1 ? new(Palette.Blood, .3f) : tin);
        }
        else m.Part(.05f).Blob(new(-.14f, .02f, .97f), new(.40f, .22f, .07f), snow).Blob(new(.16f, .02f, .96f), new(.20f, .18f, .05f), snow);
        m.Part(.03f).Blob(new(.46f, .02f, .53f), new(.11f, .20f, .05f), snow);
    });

    static Sprite CostumeSkip(bool open) => Prop(m =>
    {
        static float Woven(Vector3 p) => ((int)((p.X + 9) * 12) + (int)((p.Z + 9) * 16)) % 2 == 0 ? .04f : -.10f;
        Material wicker = new(Palette.Leather, Lift: .02f, Grain: Woven),
            strap = new(Palette.Night, Lift: .04f),
            gold = new(Palette.Gold, Gloss: .2f),
            velvet = new(Palette.Blood, Lift: .04f);
        m.Part().Box(new(0, 0, .38f), new(1.10f, .52f, .74f), wicker, round: .04f).Part().Box(new(0, -.27f, .34f), new(.42f, .02f, .24f), Paper, round: 0);
        m.Mark(new(0, -.30f, .38f), Palette.Ink, 7, 1).Mark(new(0, -.30f, .30f), Palette.Ink, 5, 1);
        foreach (float x in (float[])[-.38f, .38f]) m.Part().Box(new(x, -.01f, .38f), new(.07f, .56f, .76f), strap, round: .01f);
        if (open)
            m.Part().Box(new(0, .29f, 1.02f), new(1.10f, .08f, .56f), wicker, round: .04f).Part().Box(new(0, 0, .75f), new(.96f, .40f, .03f), Dark, round: 0)
                .Part(.06f).Blob(new(-.22f, -.08f, .76f), new(.28f, .18f, .12f), velvet).Limb(new(-.30f, -.26f, .74f), new(-.34f, -.30f, .36f), .11f, .13f, velvet)
                .Part(.03f).Blob(new(.26f, -.04f, .78f), new(.18f, .14f, .08f), new Material(Palette.Violet, Lift: .06f));
        else
        {
            m.Part().Box(new(0, 0, .81f), new(1.14f, .56f, .12f), wicker, round: .04f);
            m.Part(.02f).Cone(new(-.22f, 0, .88f), new(-.22f, 0, .98f), .16f, .18f, gold); // a crown, of tin
            for (int i = 0; i < 5; i++) m.Part().Ball(new(-.38f + i * .08f, -.12f + .04f * Math.Abs(i - 2), 1.03f), .035f, gold);
            m.Part(.03f).Blob(new(.26f, -.04f, .89f), new(.22f, .16f, .05f), velvet);
        }
    });

    static Sprite ConjurorsCabinet(bool open) => Prop(m =>
    {
        Material box = new(Palette.Violet, Gloss: .2f, Lift: -.04f),
            door = new(Palette.Violet, Gloss: .2f, Lift: .06f),
            gold = new(Palette.Gold, Gloss: .3f, Lift: -.20f);
        m.Part().Box(new(0, 0, .70f), new(.94f, .46f, 1.32f), box, round: .02f).Part().Box(new(0, -.01f, 1.38f), new(1.06f, .54f, .08f), gold, round: .01f)
            .Part().Box(new(0, -.01f, .05f), new(1.04f, .52f, .09f), gold, round: .01f).Part(.02f).Blob(new(0, 0, 1.46f), new(.10f, .10f, .11f), gold);
        foreach (int side in (int[])[-1, 1])
            if (open) m.Part().Box(new(side * .46f, -.42f, .71f), new(.05f, .38f, 1.20f), door, round: 0);
            else m.Part().Box(new(side * .22f, -.24f, .71f), new(.41f, .04f, 1.20f), door, round: .01f);
        if (open)
        {
            m.Part().Box(new(0, -.23f, .71f), new(.84f, .03f, 1.20f), Dark, round: 0);
            m.Mark(new(-.10f, -.26f, .92f), Palette.Gold[4], 2, 2, glow: 1).Mark(new(.10f, -.26f, .92f), Palette.Gold[4], 2, 2, glow: 1); // a pair of eyes inside
            return;
        }
        foreach (var (x, z, size) in ((float, float, int)[])[(-.24f, 1.06f, 3), (.24f, .90f, 3), (-.18f, .42f, 2), (.30f, .36f, 2), (.16f, 1.18f, 1), (-.32f, .72f, 1)])
            m.Mark(new(x, -.28f, z), Palette.Gold[4], size, 1).Mark(new(x, -.28f, z), Palette.Gold[4], 1, size);
        foreach (float x in (float[])[-.05f, .05f]) m.Part().Ball(new(x, -.28f, .68f), .03f, gold);
    });
}
