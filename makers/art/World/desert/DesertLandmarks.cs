namespace Art.World;

/// <summary>Things between the tents and the horizon.</summary>
public static partial class BaseCamp
{
    static (string, Sprite)[] Landmarks() =>
    [
        ("sunken_king", Bury(Sink(Prop(SunkenKing, size: 192), 6), (27, 5, 24, 12), (-27, 6, 25, 10), (1, 9, 24, 6), (34, 14, 22, 5))),
        ("sunken_king_shadow", Sink(Shadow(SunkenKing, 256), 8)), .. Thing("sleeping_camel", Camel, 192), .. Thing("dead_thorn", DeadThorn, 128, (2, 1, 12, 4)),
        .. Thing("parasols", Parasols, 160), .. Thing("ox_skull", OxSkull, 64), .. Thing("sun_helmet", SunHelmet, 64),
        ("sand_planks", Planks()), ("sand_prints", Prints()),
    ];

    /// <summary>Removes what is lower than so many rows below its place, as if it were in the ground.</summary>
    static Sprite Sink(Sprite s, int rows) => s.Crop(0, 0, s.W, Math.Min(s.H, s.PivotY + rows));

    /// <summary>Draws a stone king, sunk up to the chin.</summary>
    static void SunkenKing(Model m)
    {
        Material cloth = new(Palette.Sand, Lift: -.01f, Grain: p => (p.Z + p.Y * .2f + 9) % .21f < .09f ? -.22f : Workshop.Worn(p));
        m.Part(.10f).Blob(new(0, .24f, .98f), new(.74f, .50f, .66f), cloth).Limb(new(-.70f, .1f, .86f), new(-.98f, 0, -.1f), .22f, .28f, cloth)
            .Limb(new(.70f, .1f, .86f), new(.98f, 0, -.1f), .22f, .28f, cloth);
        m.Part(.07f).Blob(new(0, -.10f, .78f), new(.50f, .34f, .56f), Stone).Blob(new(0, -.26f, .36f), new(.36f, .20f, .26f), Stone);
        m.Part(.03f).Limb(new(0, -.42f, .98f), new(0, -.50f, .70f), .06f, .10f, Stone)
            .Part().Box(new(0, -.32f, 1.24f), new(.92f, .22f, .12f), new Material(Palette.Gold, Lift: -.02f, Grain: Workshop.Worn), round: .04f);
        m.Part(.02f).Limb(new(0, -.44f, 1.26f), new(0, -.52f, 1.50f), .06f, .09f, Ochre);
        foreach (int s in (int[])[-1, 1])
            m.Mark(new(s * .21f, -.46f, .94f), Palette.Sand[0], 7, 3).Mark(new(s * .21f, -.47f, .94f), Palette.Sand[4], 2, 2)
                .Mark(new(s * .22f, -.46f, 1.07f), Palette.Midnight[2], 9, 1);
        m.Mark(new(0, -.52f, .50f), Palette.Sand[1], 11, 1).Mark(new(0, -.52f, .43f), Palette.Sand[2], 7, 1).Mark(new(.30f, -.36f, .72f), Palette.Sand[1], 1, 7)
            .Mark(new(.33f, -.36f, .58f), Palette.Sand[1], 1, 4);
    }

    /// <summary>Draws a camel that sleeps.</summary>
    static void Camel(Model m)
    {
        m.Part(.14f).Blob(new(.20f, 0, .46f), new(.84f, .40f, .42f), Hide).Blob(new(.30f, .02f, .92f), new(.36f, .26f, .42f), Hide)
            .Blob(new(.90f, 0, .40f), new(.32f, .32f, .34f), Hide).Limb(new(-.46f, -.02f, .56f), new(-.86f, -.10f, .30f), .20f, .13f, Hide)
            .Limb(new(-.86f, -.10f, .30f), new(-1.14f, -.16f, .74f), .12f, .10f, Hide);
        m.Part(.05f).Blob(new(-1.24f, -.18f, .82f), new(.20f, .13f, .13f), Hide).Blob(new(-1.44f, -.20f, .74f), new(.13f, .10f, .09f), new Material(Palette.Leather, Lift: .18f))
            .Limb(new(-1.10f, -.06f, .92f), new(-1.05f, -.06f, 1.03f), .04f, .02f, Hide);
        m.Mark(new(-1.26f, -.31f, .86f), Palette.Ink, 4, 1).Mark(new(-1.52f, -.28f, .73f), Palette.Ink, 2, 1);
        foreach (float x in (float[])[-.34f, .66f])
            m.Part(.04f).Limb(new(x, -.36f, .26f), new(x + .34f, -.44f, .08f), .12f, .08f, Hide)
                .Limb(new(x + .34f, -.44f, .08f), new(x - .12f, -.50f, .06f), .075f, .07f, HideDark);
        Material rug = new(Palette.Blood, Lift: .06f, Grain: p => (p.Z + 9) % .20f < .06f ? .20f : 0),
            girth = new(Palette.Ochre, Lift: .06f);
        m.Part(.06f).Blob(new(.28f, -.06f, .62f), new(.46f, .40f, .32f), rug).Part(.10f).Blob(new(.30f, .02f, 1.06f), new(.30f, .22f, .30f), Hide)
            .Blob(new(.30f, .04f, .86f), new(.38f, .27f, .24f), Hide);
        for (int i = 0; i < 6; i++) m.Part().Limb(new(-.06f + i * .14f, -.43f, .40f), new(-.06f + i * .14f, -.46f, .27f), .028f, .035f, girth);
        m.Part(.03f).Blob(new(-.22f, -.30f, .66f), new(.17f, .14f, .20f), Cloth).Part().Limb(new(1.18f, 0, .46f), new(1.38f, -.06f, .14f), .03f, .05f, HideDark);
        m.Part().Limb(new(-1.30f, -.30f, .74f), new(-.36f, -.34f, .80f), .014f, .014f, girth);
    }

    static void DeadThorn(Model m)
    {
        Material bark = new(Palette.Wood, Lift: .02f);
        void Branch(Vector3 from, float turn, float rise, float length, float thick, int left)
        {
            Vector3 to = from + new Vector3(Cos(turn) * length, .12f * Sin(turn * 3), rise * length);
            m.Part(.02f).Limb(from, to, thick, thick * .6f, bark);
            if (left == 0) return;
            Branch(to, turn + .75f, rise * .9f, length * .68f, thick * .6f, left - 1);
            Branch(to, turn - .55f, rise * 1.1f, length * .74f, thick * .6f, left - 1);
        }
        Branch(default, 1.35f, 1.1f, .42f, .075f, 4);
        Branch(new(.05f, 0, .2f), .5f, .8f, .34f, .05f, 3);
    }

    static void Parasols(Model m)
    {
        void One(float x, float y, float lean, Ramp a, Ramp b)
        {
            Vector3 foot = new(x, y, 0), top = new(x + lean, y, 1.9f);
            m.Part().Limb(foot, top + new Vector3(lean * .1f, 0, .14f), .03f, .03f, Pole);
            for (int i = 0; i < 10; i++)
            {
                Vector3 Rim(int k) => top + new Vector3(.86f * Cos(k * PI / 5), .86f * Sin(k * PI / 5), -.42f + lean * -.5f * Cos(k * PI / 5));
                m.Part().SkinWorld(top, Rim(i), Rim(i + 1), new Material(i % 2 == 0 ? a : b, Lift: .10f), thick: .015f);
            }
        }
        One(-.34f, .1f, -.12f, Palette.Gold, Palette.Bone);
        One(.52f, -.1f, .16f, Palette.Midnight, Palette.Bone);
    }

    static void OxSkull(Model m)
    {
        m.Part(.04f).Blob(new(0, 0, .12f), new(.17f, .15f, .13f), Bone).Blob(new(.03f, -.22f, .07f), new(.09f, .18f, .07f), Bone)
            .Part(.02f).Limb(new(-.12f, .04f, .18f), new(-.42f, .06f, .26f), .05f, .04f, Bone).Limb(new(-.42f, .06f, .26f), new(-.50f, .02f, .46f), .04f, .01f, Bone)
            .Part(.02f).Limb(new(.12f, .04f, .18f), new(.40f, .10f, .22f), .05f, .04f, Bone).Limb(new(.40f, .10f, .22f), new(.50f, .06f, .40f), .04f, .01f, Bone);
        m.Mark(new(-.08f, -.12f, .16f), Palette.Ink, 2, 2).Mark(new(.10f, -.12f, .16f), Palette.Ink, 2, 2);
    }

    static void SunHelmet(Model m) => m.Part().Cone(new(0, 0, .03f), new(.02f, 0, .08f), .27f, .22f, Paper, flat: .9f)
        .Part(.02f).Blob(new(.01f, 0, .13f), new(.18f, .16f, .17f), Paper).Part().Cone(new(0, 0, .09f), new(0, 0, .13f), .19f, .19f, Ochre, flat: .9f);

    /// <summary>Draws boards, half covered by sand.</summary>
    static Sprite Planks() => Surface.Paint(100, 36, Surface.Flat, (x, y) =>
    {
        int board = (y - 2) / 8, from = 2 + (int)(9 * Surface.Hash(board, 1, 5)), to = 98 - (int)(10 * Surface.Hash(board, 2, 5));
        if (y < 2 || board > 3 || x < from || x >= to) return default;
        if (Surface.Noise(x + 50, board * 21 + 30, 15, 7) + (x < from + 10 || x > to - 10 ? .08f : 0) is > .70f and var sand)
            return sand < .73f ? new(Palette.Sand, .80f) : default;
        int v = (y - 2) % 8;
        if (v == 7) return new(Palette.Sand, .16f);
        if ((x - from is 3 || to - x is 4) && v is 2 or 5 && (x - from is 3 || to - x is 4)) return new(Palette.Night, .2f);
        return new(Palette.Leather, (v == 0 ? .74f : .62f) + .05f * Surface.Hash(board, 4, 2) - (Surface.Noise(x, y * 5, 9, board) > .66f ? .08f : 0), Height: 1);
    }).Centred();

    static Sprite Prints() => Surface.Paint(96, 26, Surface.Flat, (x, y) =>
    {
        int step = x / 12, side = step % 2;
        float dx = x % 12 - 5, dy = y - (8 + side * 7 + 2 * Sin(step * .8f));
        return dx * dx / 12 + dy * dy / 3.2f < 1 ? new(Palette.Sand, dx < -1.5f ? .50f : .58f) : dx * dx / 18 + (dy - 1) * (dy - 1) / 5 < 1 ? new(Palette.Sand, .80f) : default;
    }).Centred();
}
