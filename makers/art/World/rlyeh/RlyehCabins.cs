namespace Art.World;

/// <summary>Things of the cabins, and of the room with the well from which voices come.</summary>
public static partial class RlyehRooms
{
    static (string, Sprite)[] Cabins() =>
    [
        ("voice_ring", VoiceRing()), ("voices", Voices()), ("star_rug", StarRug()), ("luggage_net", LuggageNet()), ("bell_rim", BellRim()), ("towel_rail", TowelRail()),
        ("made_bunk", Bunk()), ("ash_stand", AshStand()),
    ];

    /// <summary>Draws a ring of open mouths, in mosaic.</summary>
    static Sprite VoiceRing() => Flat(196, 138, (x, y) =>
    {
        float dx = (x - 97.5f) / 97, dy = (y - 68.5f) / 68, far = Sqrt(dx * dx + dy * dy);
        if (far is > 1 or < .36f) return default;
        if (far > .965f || far < .39f) return new(Palette.Gold, .20f, Height: .5f);
        if (far > .92f || far < .44f) return (x / 4 + y / 4) % 2 == 0 ? new(Palette.Bone, .38f, Height: 1) : new(Abyss, .16f);
        for (int i = 0; i < 12; i++)
        {
            float a = (i + .5f) * PI / 6,
                mx = (x - 97.5f - 66 * Cos(a)) / (i % 3 == 0 ? 11f : 13),
                my = (y - 68.5f - 46 * Sin(a)) / (i % 3 == 0 ? 11f : 8),
                open = mx * mx + my * my;
            if (open > 1) continue;
            if (open > .62f) return new(Palette.Blood, my < 0 ? .50f : .62f, Height: 1.5f);
            if (open > .34f && Abs(my) > .34f) return x % 3 == 0 ? new(Palette.Bone, .30f) : new(Palette.Bone, .72f, Height: 1);
            return my > .2f && open < .3f ? new(Palette.Blood, .34f) : new(Abyss, .0f, Height: -1);
        }
        int turn = (int)((Atan2(dy, dx) / PI + 1) * 40), ring = (int)(far * 26);
        if (x % 5 == 0 || y % 5 == 0) return new(Abyss, .12f);
        return new(Surface.Hash(turn, ring, 3) > .86f ? Dawn : Abyss, .26f + .16f * Surface.Hash(x / 5, y / 5, 4), Height: .6f);
    });

    /// <summary>Draws the well with three horns, from which voices come.</summary>
    static Sprite Voices() => Prop(m =>
    {
        for (int i = 0; i < 14; i++)
        {
            float a = i * PI / 7;
            m.At(Frame.World.Move(Cos(a) * .94f, Sin(a) * .80f, .30f + .03f * (i % 3)).Turn(yaw: a)).Part().Box(default, new(.36f, .44f, .60f), Rock, round: .06f);
        }
        m.At(Frame.World).Part().Cone(new(0, 0, .40f), new(0, 0, .42f), .78f, .78f, new Material(Palette.Eerie, Glow: .8f, Lift: -.22f), flat: .86f)
            .Part().Cone(new(0, 0, .43f), new(0, 0, .44f), .5f, .5f, new Material(Palette.Eerie, Glow: 1, Lift: .04f), flat: .86f);
        foreach (var (x, y, tx, tz, wide) in ((float, float, float, float, float)[])[(-.42f, .2f, -1.0f, 1.42f, .34f), (.10f, .36f, .16f, 1.78f, .40f),
            (.50f, .1f, 1.04f, 1.26f, .30f)])
        {
            Vector3 foot = new(x, y, .40f), bend = new(x + (tx - x) * .25f, y, tz - .34f), mouth = new(tx, y - .30f, tz);
            m.Part(.02f).Tube([foot, bend, bend + (mouth - bend) * .4f], .05f, .07f, Brass).Part().Cone(bend + (mouth - bend) * .35f, mouth, .07f, wide, Brass)
                .Part().Ball(mouth + new Vector3(0, -.02f, 0), wide * .72f, Dark);
        }
    }, size: 160);

    /// <summary>Draws a child's rug with the moon and stars.</summary>
    static Sprite StarRug() => Flat(72, 46, (x, y) =>
    {
        int edge = Math.Min(Math.Min(x, 71 - x), Math.Min(y, 45 - y));
        if (x < 3 || x > 68) return y % 3 == 0 ? default : new(Palette.Bone, .44f);
        if (edge < 3) return new(Palette.Bone, edge == 2 ? .26f : .42f, Height: .5f);
        if (edge < 5) return new(Palette.Gold, .36f, Height: .5f);
        float moon = ToPoint(x, y, 35, 22), bite = ToPoint(x, y, 40, 20);
        if (moon < 11 && bite > 9) return new(Palette.Gold, .66f, Height: .5f);
        foreach (var (sx, sy) in ((int, int)[])[(13, 12), (20, 32), (56, 12), (60, 31), (48, 36), (26, 9)])
            if (Abs(x - sx) + Abs(y - sy) < 3 && (x == sx || y == sy || Abs(x - sx) + Abs(y - sy) < 2)) return new(Palette.Gold, .74f);
        return new(Palette.Midnight, y % 2 == 0 ? .40f : .46f, Height: .5f);
    });

    static Sprite LuggageNet() => Prop(m =>
    {
        static float Net(Vector3 p) => (p.X + p.Z + 9) * 3.6f % 1 < .14f || (p.X - p.Z + 9) * 3.6f % 1 < .14f ? .30f : 0;
        m.Part().Box(new(-.42f, .1f, .30f), new(.76f, .60f, .58f), new Material(Palette.Leather, Lift: -.16f, Grain: Net), round: .06f)
            .Part().Box(new(.34f, .14f, .36f), new(.64f, .50f, .70f), new Material(Palette.Blood, Lift: -.20f, Grain: Net), round: .05f);
        m.Part(.08f).Blob(new(.0f, -.18f, .22f), new(.46f, .26f, .24f), new Material(Abyss, Lift: .0f, Grain: Net))
            .Part().Blob(new(.72f, -.10f, .20f), new(.26f, .22f, .22f), new Material(Palette.Khaki, Lift: -.14f, Grain: Net))
            .Part().Cone(new(-.36f, .06f, .60f), new(-.36f, .06f, .84f), .25f, .24f, new Material(Dawn, Lift: -.12f, Grain: Net));
        foreach (float x in (float[])[-.86f, .92f]) m.Part(.01f).Limb(new(x, -.16f, .02f), new(x * .8f, 0, .5f), .03f, .03f, Linen).Part().Ball(new(x, -.2f, .06f), .08f, Dim);
    }, size: 112);

    /// <summary>Draws the rim of a diving bell: iron, and eight lenses.</summary>
    static Sprite BellRim() => Flat(200, 176, (x, y) =>
    {
        float dx = x - 99.5f, dy = (y - 87.5f) * 1.14f, far = Sqrt(dx * dx + dy * dy), turn = (Atan2(dy, dx) / PI + 1) * 16;
        if (far > 99) return default;
        if (far > 97) return new(Abyss, .06f);
        if (far > 84) return turn % 1 is > .40f and < .60f && far is > 88 and < 93 ? new(Palette.Gold, .62f, Height: 3) : new(Palette.Gold, far > 95 || far < 86 ? .18f : .34f, 2);
        if (far > 82) return new(Abyss, .04f);
        for (int i = 0; i < 8; i++)
        {
            float a = (i + .5f) * PI / 4, lens = Sqrt(Sq(dx - 62 * Cos(a)) + Sq(dy - 62 * Sin(a)));
            if (lens < 7) return new(Dawn, lens < 3 ? .80f : .60f, Height: 0, Glow: .6f);
            if (lens < 10) return new(Palette.Gold, .40f, Height: 2);
        }
        if (far < 84 && (turn % 4 < .10f * 60 / (far + 1) || Abs(far - 40) < 1)) return new(Palette.Steel, .06f);
        if (far is > 43 and < 46 && turn % 1 < .3f) return new(Palette.Steel, .46f, Height: 1);
        if (far is > 14 and < 16) return new(Palette.Gold, .30f, Height: 1);
        if (far < 16) return x % 5 == 0 || y % 5 == 0 ? new(Palette.Steel, .10f) : new(Palette.Steel, .30f, Height: 1); // a grating
        return new(Palette.Steel, .23f + (Surface.Noise(x, y, 16, 3) > .62f ? .05f : 0) - (Surface.Noise(x, y, 8, 6) > .74f ? .06f : 0), Height: .6f);

    });

    static Sprite TowelRail() => Prop(m =>
    {
        m.Part().Box(new(0, .04f, .10f), new(1.5f, .70f, .20f), Rock, round: .04f);
        foreach (float x in (float[])[-.56f, .56f]) m.Part(.01f).Limb(new(x, 0, .2f), new(x, 0, 1.06f), .05f, .05f, Brass).Ball(new(x, 0, 1.12f), .08f, Brass);
        foreach (float z in (float[])[.46f, .76f, 1.04f]) m.Part().Limb(new(-.56f, 0, z), new(.56f, 0, z), .035f, .035f, Brass);
        m.Part(.03f).Box(new(0, -.06f, .80f), new(.72f, .10f, .58f), Paper, round: .04f).Part().Box(new(0, -.12f, .62f), new(.72f, .04f, .07f), Rose, round: 0)
            .Part().Box(new(0, -.12f, .52f), new(.72f, .04f, .03f), Rose, round: 0);
        // and soap
        m.Part(.02f).Box(new(-.2f, -.22f, .26f), new(.50f, .30f, .12f), Linen, round: .04f).Part(.02f).Box(new(-.2f, -.22f, .37f), new(.46f, .28f, .10f), Paper, round: .04f)
            .Part().Blob(new(.36f, -.24f, .26f), new(.12f, .09f, .06f), Rose);
    }, size: 112);

    /// <summary>Draws a bed in a shell.</summary>
    static Sprite Bunk() => Prop(m =>
    {
        Material quilt = new(Abyss, Lift: .02f, Grain: p => (p.X + 9) * 2 % 1 < .08f || (p.Y + 9) * 2 % 1 < .08f ? -.14f : 0),
            shell = new(Rlyeh.Dawn, Gloss: .4f, Glow: .05f, Lift: .04f),
            rib = new(Rlyeh.Dawn, Gloss: .4f, Glow: .05f, Lift: -.10f);
        Vector3 hinge = new(0, .52f, .50f);
        for (int i = 0; i < 11; i++) // one half stands up behind the pillow
        {
            Vector3 Rim(float k) => hinge + new Vector3(1.62f * Sin((k - 5.5f) * .27f), .34f, 1.86f * Cos((k - 5.5f) * .25f));
            m.Part().SkinWorld(hinge, Rim(i), Rim(i + 1), i % 2 == 0 ? shell : rib, thick: .06f).Part().Ball(Vector3.Lerp(Rim(i), Rim(i + 1), .5f), .17f, i % 2 == 0 ? shell : rib);
        }
        m.Part(.06f).Blob(new(0, -.02f, .30f), new(1.52f, .84f, .32f), rib);
        for (int i = 0; i < 9; i++)
            m.Part().Limb(new((i - 4) * .30f, -.70f + .035f * (i - 4) * (i - 4), .40f), new((i - 4) * .18f, -.62f + .02f * (i - 4) * (i - 4), .06f), .12f, .08f, shell);
        m.Part(.04f).Blob(new(0, .0f, .54f), new(1.30f, .66f, .17f), Paper).Part(.04f).Blob(new(.02f, -.14f, .62f), new(1.24f, .56f, .17f), quilt)
            .Part(.03f).Limb(new(-1.02f, .14f, .74f), new(1.02f, .14f, .74f), .09f, .09f, Linen);
        m.Part(.04f).Blob(new(-.44f, .34f, .78f), new(.36f, .20f, .14f), Paper).Blob(new(.44f, .34f, .78f), new(.36f, .20f, .14f), Paper)
            .Part().Ball(new(0, .30f, .98f), .17f, new Material(Palette.Bone, Gloss: .8f, Glow: .30f, Lift: .10f))
            .Part().Box(new(-.44f, .24f, .92f), new(.12f, .09f, .04f), new Material(Palette.Eerie, Lift: .04f), round: .02f);
    }, size: 160);

    /// <summary>Draws an ashtray on a stand.</summary>
    static Sprite AshStand() => Prop(m =>
    {
        m.Part(.02f).Cone(new(0, 0, 0), new(0, 0, .05f), .18f, .15f, Dim).Limb(new(0, 0, .04f), new(0, 0, .62f), .03f, .03f, Brass)
            .Part(.01f).Cone(new(0, 0, .62f), new(0, 0, .70f), .12f, .20f, Brass).Part().Limb(new(-.05f, -.06f, .72f), new(.18f, -.08f, .76f), .03f, .03f, Paper)
            .Mark(new(.21f, -.10f, .78f), Palette.Flame[3], 2, 2, glow: 1);
    }, size: 64);
}
