namespace Art.World;

/// <summary>Things for the feast in the churchyard, fences, and coffins.</summary>
public static partial class Churchyard
{
    static (string Name, Func<Sprite> Draw, bool IsTall)[] Feast =>
    [
        ("feast_table", FeastTable, true), ("coffin_stack", () => Coffins(isOpen: false), true), ("coffin_stack_open", () => Coffins(isOpen: true), false),
        ("crypt_entrance", () => Crypt(isOpen: false), true), ("crypt_open", () => Crypt(isOpen: true), false),
        ("fence", () => Fence(hasPost: false), true), ("fence_post", () => Fence(true), true), ("fence_side", FenceSide, false), ("fence_corner", () => Fence(true, false), false),
    ];

    static void Bars(Model m, float from, float to, float foot, float top, int every = 5)
    {
        int count = (int)Round((to - from) / .17f);
        for (int i = 0; i <= count; i++)
        {
            float x = from + (to - from) * i / count, high = i % every == 0 ? top + .10f : top;
            m.Part().Limb(new(x, 0, foot), new(x, 0, high), i % every == 0 ? .032f : .022f, .02f, Iron).Limb(new(x, 0, high), new(x, 0, high + .12f), .04f, .006f, Iron);
        }
        foreach (float z in (float[])[foot + .12f, top - .10f]) m.Part().Box(new((from + to) / 2, -.02f, z), new(to - from, .04f, .045f), Iron, round: 0);
    }

    static void Kerb(Model m, float from, float to, float high = .20f)
    {
        m.Part().Box(new((from + to) / 2, 0, high / 2), new(to - from, .24f, high), new Material(Palette.Stone, Lift: -.08f,
            Grain: p => (p.X + 9) % .5f < .04f ? -.2f : Weathered(p)), round: 0);
        for (float x = from + .12f; x < to - .1f; x += .26f)
            if (Surface.Hash((int)(x * 50 + 200), 4) > .12f)
                m.Part(.06f).Blob(new(x, -.02f, high + .01f), new(.17f, .12f, .05f + .03f * Surface.Hash((int)(x * 50 + 200), 6)), Snow);
    }

    /// <summary>Draws a tile of the fence around the plots. Every fourth has a stone pillar.</summary>
    static Sprite Fence(bool hasPost, bool hasBars = true)
    {
        var s = Prop(m =>
        {
            if (hasBars)
            {
                Kerb(m, -.7f, .7f, .24f);
                Bars(m, -1.02f, 1.02f, .24f, .90f, 3);
            }
            if (!hasPost) return;
            m.Part().Box(new(0, -.02f, .62f), new(.34f, .32f, 1.24f), new Material(Palette.Stone, Lift: .0f, Grain: p => (p.Z + 9) % .31f < .035f ? -.2f : Weathered(p)), .02f)
                .Part().Box(new(0, -.02f, 1.27f), new(.46f, .42f, .10f), Stone, round: .02f).Part(.03f).Blob(new(0, -.02f, 1.35f), new(.22f, .19f, .09f), Snow)
                .Ball(new(.02f, 0, 1.42f), .09f, Snow);
        });
        return hasBars ? s.Crop(s.PivotX - 16, 0, 32, s.H) : s;
    }

    /// <summary>Draws the fence from its end, for the sides: the snow on the wall, and one point behind the other.</summary>
    static Sprite FenceSide() => Surface.Paint(15, 56, Surface.Flat, (x, y) =>
    {
        int u = x - 7, iv = (y + 2) % 8;
        if (y < 46 && (Math.Abs(u) <= (iv switch { 2 or 3 => 2, 1 or 4 => 1, _ => 0 }) || u is 0 or 1))
            return new(Palette.Night, iv == 2 && u < 0 ? .44f : iv is 1 or 2 && u == 0 ? .36f : .12f);
        if (y < 20 || Math.Abs(u) > 6) return default;
        if (Math.Abs(u) == 6 || y == 55) return new(Palette.Night, .08f);
        return y > 52 ? new(Palette.Stone, .3f) : new(Palette.Snow, u < -2 + Surface.Hash(y / 3, 4) * 2 ? .70f : u > 3 ? .42f : .58f);
    }).PivotAt(7, 38);

    static Sprite FeastTable() => Prop(m =>
    {
        const float Half = 4.9f;
        Material meat = new(Palette.Leather, Gloss: .5f, Lift: .14f),
            glass = new(Palette.Moss, Gloss: .6f, Lift: -.14f),
            wax = new(Palette.Bone, Lift: .1f),
            crust = new(Palette.Gold, Gloss: .2f, Lift: -.10f);
        m.Part().Box(new(0, 0, .64f), new(2 * Half, 1.06f, .08f), new Material(Palette.Pale, Lift: .0f), round: .02f)
            .Part().Box(new(0, -.54f, .44f), new(2 * Half - .02f, .04f, .44f), new Material(Palette.Pale, Lift: -.12f,
            Grain: p => .07f * Sin(p.X * 13 + 2 * Sin(p.X * 3.1f)) + (p.Z < -.15f ? .07f : 0)), round: .02f);
        for (int i = 0; i < 8; i++) m.Part().Limb(new(-4.6f + i * 1.314f, -.4f, 0), new(-4.6f + i * 1.314f, -.4f, .3f), .06f, .05f, Oak);
        m.Part().Box(new(0, 0, .69f), new(2 * Half, .28f, .02f), new Material(Palette.Blood, Lift: -.10f), round: 0);
        for (int i = 0; i < 17; i++)
            foreach (int side in (int[])[-1, 1])
            {
                float x = -4.6f + i * .575f;
                if (i == 11 && side < 0) continue; // one chair is missing
                m.Part().Cone(new(x, side * .34f, .69f), new(x, side * .34f, .71f), .15f, .16f, new Material(Palette.Steel, Gloss: .2f, Lift: .06f));
                if (Surface.Hash(i, side + 2) > .3f) m.Part(.01f).Ball(new(x + .02f, side * .34f, .73f), .065f, i % 3 == 0 ? meat : crust);
                if ((i + side) % 2 == 0) m.Part().Cone(new(x + .26f, side * .30f, .69f), new(x + .26f, side * .30f, .83f), .035f, .05f, Brass);
            }
        foreach (float x in (float[])[-2.7f, 2.2f])
            // goose
            m.Part(.05f).Blob(new(x, 0, .74f), new(.46f, .17f, .05f), new Material(Palette.Steel, Gloss: .5f))
                .Part(.06f).Blob(new(x - .04f, 0, .90f), new(.32f, .18f, .18f), meat).Blob(new(x + .22f, 0, .88f), new(.15f, .13f, .12f), meat)
                .Part(.02f).Limb(new(x - .20f, -.14f, .86f), new(x - .44f, -.16f, 1.0f), .07f, .03f, meat).Ball(new(x - .46f, -.16f, 1.02f), .04f, wax);
        // a pie with a piece cut out
        m.Part(.03f).Cone(new(-.1f, 0, .69f), new(-.1f, 0, .86f), .26f, .30f, crust).Part(.03f).Blob(new(-.1f, 0, .88f), new(.29f, .22f, .08f), meat)
            .Mark(new(-.1f, -.1f, .96f), Palette.Ink, 3, 1);
        foreach (float x in (float[])[-3.8f, -1.4f, 1.1f, 3.7f])
        {
            m.Part(.01f).Cone(new(x, 0, .69f), new(x, 0, .74f), .12f, .06f, Brass).Limb(new(x, 0, .72f), new(x, 0, 1.16f), .03f, .025f, Brass)
                .Limb(new(x - .24f, 0, 1.12f), new(x + .24f, 0, 1.12f), .02f, .02f, Brass);
            foreach (float dx in (float[])[-.24f, 0, .24f]) m.Part().Limb(new(x + dx, 0, 1.14f), new(x + dx, 0, 1.30f), .03f, .03f, wax).Flame(new(x + dx, 0, 1.32f), size: 1);
        }
        foreach (float x in (float[])[-2.0f, -.7f, .55f, 3.1f, 4.4f])
            m.Part(.02f).Cone(new(x, .04f, .69f), new(x, .04f, .90f), .08f, .07f, glass).Limb(new(x, .04f, .90f), new(x, .04f, 1.04f), .035f, .03f, glass);
        foreach (float x in (float[])[-4.5f, 4.62f]) m.Part(.05f).Blob(new(x, .3f, .70f), new(.3f, .2f, .05f), Snow);
    }, size: 352);

    /// <summary>Draws stacked coffins, each with its ticket.</summary>
    static Sprite Coffins(bool isOpen) => Prop(m =>
    {
        void One(float x, float y, float z, float turn, float lift)
        {
            m.At(Frame.World.Move(x, y, z).Turn(yaw: turn)).Part().Box(new(0, 0, .18f), new(1.9f, .58f, .34f),
                new Material(Palette.Wood, Lift: lift - .08f, Grain: Workshop.Planks), round: .03f)
                .Part().Box(new(0, 0, .38f), new(1.98f, .66f, .08f), new Material(Palette.Wood, Lift: lift, Grain: Workshop.Planks), round: .03f);
            foreach (float at in (float[])[-.6f, 0, .6f]) m.Part().Limb(new(at - .09f, -.32f, .2f), new(at + .09f, -.32f, .2f), .024f, .024f, Brass);
            m.Part().Box(new(-.66f, -.36f, .30f), new(.2f, .02f, .26f), new Material(Palette.Bone, Lift: .06f), round: 0).Mark(new(-.66f, -.39f, .30f), Palette.Blood[3], 2, 3)
                .At(Frame.World);
        }
        One(0, .02f, 0, 0, -.02f);
        One(.06f, .04f, .43f, .05f, .04f);
        if (isOpen)
        {
            m.Part().Box(new(0, .06f, .88f), new(1.7f, .40f, .02f), Dark, round: 0); // an empty hole
            m.At(Frame.World.Move(.2f, -.62f, .30f).Turn(yaw: .1f, pitch: .9f)).Part().Box(default, new(1.98f, .66f, .08f),
                new Material(Palette.Wood, Lift: .02f, Grain: Workshop.Planks), round: .03f).At(Frame.World);
            return;
        }
        One(-.08f, .04f, .86f, -.07f, .0f);
        m.Part(.05f).Blob(new(-.3f, .08f, 1.30f), new(.5f, .2f, .06f), Snow).Blob(new(.3f, .12f, 1.29f), new(.34f, .16f, .05f), Snow);
    });

    static Sprite Crypt(bool isOpen) => Prop(m =>
    {
        Material block = new(Palette.Stone, Lift: -.04f, Grain: p => (p.Z + 9) % .34f < .035f || ((p.X + 9 + ((int)((p.Z + 9) / .34f) % 2) * .27f) % .54f < .035f) ? -.2f
            : Weathered(p));
        m.Part().Box(new(0, -.42f, .06f), new(1.7f, .34f, .12f), Stone, round: .02f).Part().Box(new(0, .3f, .95f), new(2.2f, 1.1f, 1.9f), block, round: .02f);
        foreach (int s in (int[])[-1, 1])
            m.Part(.01f).Cone(new(s * .78f, -.34f, .1f), new(s * .78f, -.34f, 1.62f), .13f, .11f, Pale).Box(new(s * .78f, -.34f, 1.66f), new(.34f, .30f, .10f), Pale, round: .02f)
                .Box(new(s * .78f, -.34f, .12f), new(.34f, .30f, .12f), Pale, round: .02f);
        m.Part().Box(new(0, -.25f, .78f), new(1.06f, .08f, 1.42f), Dark, round: 0);
        if (!isOpen) foreach (int s in (int[])[-1, 1])
        {
            m.Part().Box(new(s * .25f, -.30f, .74f), new(.48f, .06f, 1.32f), new Material(Palette.Teal, Gloss: .3f, Lift: -.16f), round: .01f);
            foreach (float z in (float[])[.36f, .78f, 1.18f]) m.Part().Box(new(s * .25f, -.34f, z), new(.34f, .03f, .30f), new Material(Palette.Teal, .3f, Lift: -.05f), .01f);
        }
        if (!isOpen) m.Part().Box(new(.08f, -.37f, .80f), new(.10f, .03f, .16f), Brass, round: .01f).Mark(new(.08f, -.40f, .80f), Palette.Flame[4], 2, 3, glow: 1);
        m.Part().Box(new(0, -.32f, 1.80f), new(2.3f, .36f, .18f), Stone, .02f).Part(.01f).SkinWorld(new(-1.14f, -.44f, 1.92f), new(1.14f, -.44f, 1.92f), new(0, -.44f, 2.46f),
            Stone, thick: .05f).Part(.01f).Ball(new(0, -.5f, 2.1f), .10f, Pale).Mark(new(-.035f, -.62f, 2.1f), Palette.Ink, 1, 2).Mark(new(.035f, -.62f, 2.1f), Palette.Ink, 1, 2);
        m.Part(.04f).Limb(new(-1.16f, -.36f, 1.98f), new(-.04f, -.36f, 2.52f), .09f, .10f, Snow).Limb(new(.04f, -.36f, 2.52f), new(1.16f, -.36f, 1.98f), .10f, .09f, Snow)
            .Part(.06f).Blob(new(0, .3f, 2.0f), new(1.0f, .5f, .14f), Snow);
        m.Part().Box(new(0, -.4f, 1.52f), new(.62f, .03f, .20f), new Material(Palette.Bone, Lift: .04f), round: 0).Mark(new(0, -.43f, 1.55f), Palette.Ink, 13, 1)
            .Mark(new(0, -.43f, 1.50f), Palette.Blood[3], 9, 1);
        m.Part(.05f).Blob(new(-1.0f, -.3f, 0), new(.34f, .3f, .16f), Snow).Blob(new(1.06f, -.3f, 0), new(.3f, .3f, .13f), Snow);
    }, size: 224);
}
