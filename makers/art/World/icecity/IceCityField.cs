namespace Art.World;

/// <summary>Things on the open ice: ridges and towers of ice, and an aeroplane.</summary>
public static partial class IceCity
{
    static (string, Sprite)[] Field() =>
    [
        .. Doors.Theme("field", (m, open) => Gate(m, open, 0), Gap), ("field_top_lintel", Gates.Around((m, open) => Gate(m, open, 0))),
        ("aeroplane", Aeroplane()), ("floes", Floes(3)), ("floes2", Floes(12)), ("seracs", Seracs(2)), ("seracs2", Seracs(9)), ("nunatak", Nunatak()),
    ];

    static readonly Material Shadowed = new(Palette.Frost, Gloss: .4f, Glow: .04f, Lift: -.16f), Plate = new(Palette.Frost, Gloss: .5f, Glow: .05f, Lift: .02f);

    /// <summary>Draws a gate on the open ice: two poles, and a rope to hold on to.</summary>
    static void Gap(Model m, bool isSide, bool open)
    {
        Material wood = new(Palette.Wood, Lift: .04f), rope = new(Palette.Ochre, Lift: .04f), flag = new(Palette.Blood, Lift: .10f);
        foreach (float end in (float[])[0, 1])
        {
            Vector3 foot = Gates.Across(isSide, end, 0), top = Gates.Across(isSide, end, 1.3f);
            m.Part().Limb(foot, top, .06f, .05f, wood).Part().SkinWorld(top, top - new Vector3(0, 0, .30f), top + new Vector3(.46f, -.04f, -.12f), flag, thick: .03f);
            m.Part(.08f).Blob(foot + new Vector3(-.05f, -.04f, .04f), new(.26f, .18f, .14f), Snow).Blob(foot + new Vector3(.14f, -.08f, 0), new(.18f, .14f, .10f), Snow);
        }
        for (int i = 0; i < 8 && !open; i++) m.Part().Limb(Rope(i / 8f), Rope((i + 1) / 8f), .035f, .035f, i % 2 == 0 ? rope : flag);

        Vector3 Rope(float t) => Gates.Across(isSide, t, .78f - 1.3f * t * (1 - t));
    }

    /// <summary>Draws an aeroplane with its nose in the snow, and canvas between its wings.</summary>
    static Sprite Aeroplane() => Prop(m =>
    {
        Material cloth = new(Palette.Ochre, Lift: .02f, Grain: p => (p.X + 20) % .52f < .05f ? -.14f : 0),
            red = new(Palette.Blood, Lift: .06f),
            wire = new(Palette.Night, Lift: -.1f),
            wood = new(Palette.Wood, Lift: .06f),
            tin = new(Palette.Steel, Gloss: .5f, Lift: .02f),
            sail = new(Palette.Canvas, Lift: -.06f),
            glass = new(Palette.Night, Gloss: .6f, Lift: .04f);
        Vector3 Up(float x, float y, float z) => new(x, y, z + x * .045f); // it leans on its left wing
        // the tail behind, and the body that comes forward
        m.Part().Limb(Up(.3f, 2.2f, 1.5f), Up(0, .2f, 1.25f), .26f, .62f, cloth).Part().Box(Up(.3f, 2.2f, 2.35f), new(.12f, .5f, 1.5f), red, round: .03f)
            .Part().Box(Up(.3f, 2.25f, 1.8f), new(2.9f, .5f, .10f), cloth, round: .04f);
        for (int layer = 0; layer < 2; layer++)
        {
            float z = layer == 0 ? .72f : 2.45f, half = layer == 0 ? 4.7f : 5.4f;
            m.Part(.02f).Limb(Up(-half, .1f, z), Up(half, .1f, z), .13f, .13f, cloth).Box(Up(0, .35f, z), new(2 * half - .5f, .8f, .10f), cloth, round: .04f);
            foreach (int side in (int[])[-1, 1])
                m.Part().Box(Up(side * (half - .8f), .12f, z), new(.62f, .98f, .29f), red, .05f).Part(.08f).Blob(Up(side * 2.6f, .3f, z + .13f), new(1.5f, .34f, .10f), Snow);
        }
        foreach (float x in (float[])[-4.2f, -2.3f, 2.3f, 4.2f])
            m.Part().Limb(Up(x, -.02f, .72f), Up(x, -.02f, 2.45f), .05f, .05f, wood);
        foreach (int side in (int[])[-1, 1])
        {
            m.Part().Limb(Up(side * 2.3f, 0, 2.4f), Up(side * 4.2f, 0, .8f), .014f, .014f, wire).Part().Limb(Up(side * 4.2f, 0, 2.4f), Up(side * 2.3f, 0, .8f), .014f, .014f, wire);
            m.Part().SkinWorld(Up(side * 2.25f, -.06f, 2.3f), Up(side * .8f, -.06f, 2.3f), Up(side * 2.25f, -.1f, .75f), sail, thick: .02f)
                .SkinWorld(Up(side * .8f, -.06f, 2.3f), Up(side * .95f, -.1f, .75f), Up(side * 2.25f, -.1f, .75f), sail, thick: .02f);
            m.Part().Limb(Up(side * .45f, -.2f, .7f), Up(side * .85f, -.3f, .12f), .05f, .05f, wood)
                .Part().Limb(Up(side * .85f, -.9f, .06f), Up(side * .85f, .3f, .10f), .07f, .07f, wood);
        }
        // nine cylinders round one hub, and the bent propeller
        m.Part().Cone(Up(0, -.2f, 1.25f), Up(0, -.5f, 1.2f), .66f, .58f, red).Part().Cone(Up(0, -.5f, 1.2f), Up(0, -.56f, 1.2f), .50f, .48f, wire);
        for (int i = 0; i < 9; i++)
            m.Part().Limb(Up(.16f * Sin(i * Tau / 9), -.58f, 1.2f + .16f * Cos(i * Tau / 9)), Up(.44f * Sin(i * Tau / 9), -.58f, 1.2f + .44f * Cos(i * Tau / 9)), .06f, .06f, tin);
        m.Part().Ball(Up(0, -.68f, 1.2f), .15f, tin).Part().Limb(Up(0, -.74f, 1.2f), Up(-.62f, -.76f, 2.1f), .07f, .10f, wood)
            .Part().Limb(Up(0, -.74f, 1.2f), Up(.40f, -.76f, .62f), .07f, .08f, wood);
        m.Part().Box(Up(0, .1f, 1.98f), new(.7f, .2f, .26f), glass, round: .04f);
        m.Part(.2f);
        for (int i = 0; i < 15; i++)
            m.Blob(new(-5.3f + i * .75f, -.05f - .3f * Surface.Hash(i, 4), -.05f), new(.66f, .34f, .30f + .34f * Surface.Hash(i, 7) + (i < 5 ? .2f : 0)), Snow);
    }, size: 420, pitch: 30);

    /// <summary>Draws plates of ice, pushed over each other.</summary>
    static Sprite Floes(int seed) => Prop(m =>
    {
        for (int i = 0; i < 6; i++)
        {
            float lean = (i < 3 ? .5f : -.42f) + .3f * (Surface.Hash(i, 2, seed) - .5f), wide = 1.2f + .7f * Surface.Hash(i, 3, seed);
            Vector3 at = new(-1.7f + i * .68f, .3f - .22f * (i % 3), .34f + .34f * Surface.Hash(i, 5, seed));
            Shard(m, at, new(wide, .62f, .26f), .3f * (Surface.Hash(i, 6, seed) - .5f), lean, i % 2 == 0 ? Plate : Shadowed);
            Shard(m, at + new Vector3(-.13f * lean, 0, .15f), new(wide * .92f, .56f, .05f), .3f * (Surface.Hash(i, 6, seed) - .5f), lean, Snow);
        }
        m.Part(.12f);
        for (int i = 0; i < 8; i++) m.Blob(new(-2 + i * .56f, -.4f, 0), new(.44f, .18f, .10f + .12f * Surface.Hash(i, 9, seed)), Snow);
    }, size: 224);

    /// <summary>Draws towers of ice: each block a little askew on the one below.</summary>
    static Sprite Seracs(int seed) => Prop(m =>
    {
        for (int i = 0; i < 4; i++)
        {
            int blocks = 2 + (int)(2.6f * Surface.Hash(i, 3, seed));
            float x = -1.35f + i * .9f, y = .24f * (i % 2), up = 0, wide = .86f;
            for (int k = 0; k < blocks; k++)
            {
                float high = .62f + .3f * Surface.Hash(i, k, seed + 1),
                    turn = 1.1f * (Surface.Hash(i, k, seed + 2) - .5f),
                    lean = .34f * (Surface.Hash(i, k, seed + 3) - .5f);
                Shard(m, new(x + .2f * (Surface.Hash(i, k, seed + 4) - .5f), y, up + high / 2), new(wide, .58f, high), turn, lean, (i + k) % 2 == 0 ? Plate : Shadowed);
                up += high * .9f;
                wide *= (.70f + .14f * Surface.Hash(i, k, seed + 5));
            }
            m.Part(.05f).Blob(new(x, y - .04f, up), new(wide * .62f, .22f, .07f), Snow);
        }
        m.Part(.14f);
        for (int i = 0; i < 7; i++) m.Blob(new(-1.7f + i * .56f, -.3f, 0), new(.46f, .22f, .12f + .2f * Surface.Hash(i, 9, seed)), Snow);
    }, size: 240);

    /// <summary>Draws the top of a mountain that the ice has left free.</summary>
    static Sprite Nunatak() => Prop(m =>
    {
        for (int i = 0; i < 7; i++)
        {
            float high = .7f + 1.5f * Sin(PI * (i + 1) / 8) * (.7f + .5f * Surface.Hash(i, 3));
            Shard(m, new(-1.3f + i * .43f, .2f - .16f * (i % 3), high * .36f), new(.6f, .5f, high), .6f * (Surface.Hash(i, 5) - .5f), .5f * (Surface.Hash(i, 6) - .5f),
                new(Palette.Midnight, Lift: .03f * (i % 3), Grain: Workshop.Worn));
            if (i % 2 == 0) m.Part(.06f).Blob(new(-1.3f + i * .43f, .02f, high * .74f), new(.22f, .14f, .08f), Snow);
        }
        m.Part(.14f);
        for (int i = 0; i < 8; i++) m.Blob(new(-1.8f + i * .52f, -.34f, 0), new(.44f, .2f, .12f + .14f * Surface.Hash(i, 9)), Snow);
    }, size: 224);
}
