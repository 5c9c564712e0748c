namespace Art.World;

/// <summary>Draws the Realm, a stage set: a street of canvas and laths on black sand, under stars.</summary>
public static partial class Realm
{
    public static readonly Sheet Sheet = new("nyarlathotep", All);
    static readonly Material Iron = new(Palette.Steel, Gloss: .2f, Lift: -.2f), Black = new(Palette.Night, Lift: -.16f),
        Brass = new(Palette.Gold, Gloss: .4f, Lift: -.06f), Gilt = new(Palette.Gold, Gloss: .5f, Lift: .02f),
        Marble = new(Palette.Dusk, Gloss: .5f, Lift: -.04f, Grain: p => Abs(Surface.Noise(p.X * 30 + 300, p.Z * 24 + p.X * 18 + 300, 9, 4) - .5f) < .03f ? .22f : 0),
        Jute = new(Palette.Bone, Lift: -.26f, Grain: p => (int)((p.X + 9) * 32) % 2 == (int)((p.Z + p.Y + 9) * 32) % 2 ? .05f : 0), Lens = new(Palette.Flame, Glow: 1, Lift: .3f),
        Velvet = new(Palette.Blood, Lift: -.02f);

    public static (string, Sprite)[] All() =>
    [
        ("sand", Surface.Paint(128, 128, Surface.Flat, (x, y) => Sand((x + 128) % 128, (y + 128) % 128))), ("night_sky", NightSky()),
        ("ground_cloth", GroundCloth(1, -24)), ("ground_cloth2", GroundCloth(2, -6)), ("ground_cloth3", GroundCloth(5, 16)), ("window_patch", WindowPatch()), ("dune", Dune(3)),
        ("dune2", Dune(8)), ("gold_dust", GoldDust()),
        .. Fronts(),
        ("real_door", RealDoor()), ("picket_fence", PicketFence()), ("painted_sun", PaintedSun()), ("flat_back", FlatBack()), ("limelight", Limelight()),
        ("edge_bulbs", EdgeBulbs(isSide: false)), ("edge_bulbs_side", EdgeBulbs(isSide: true)),
        ("stage_weights", StageWeights()), .. Stage.Following("watchers", 3, at => Watchers(2, at)), .. Stage.Following("watchers2", 3, at => Watchers(6, at)),
        ("red_carpet", RedCarpet()), ("painted_puddle", PaintedPuddle()), ("great_gate", GreatGate()), ("carousel", Carousel()), ("large_jar", LargeJar()), ("jury", Jury()),
        .. Enumerable.Range(0, 5).Select(i => ($"metronome_{i}", Metronome(i / 2f - 1))), ("carousel_shadow", Shadow(Carousel(), 60)),
        ("gods_view", RealmGods.GodsView()), ("seat_backs", RealmGods.SeatBacks()), .. RealmScenes.All(), .. RealmGuests.All(), ("real_door_shadow", Shadow(RealDoor())),
        ("limelight_shadow", Shadow(Limelight())), ("great_gate_shadow", Shadow(GreatGate(), 90)),
        ("flat_back_shadow", Shadow(FlatBack())), ("mounting_block_shadow", Shadow(Backstage.MountingBlock())), ("saddles_shadow", Shadow(Backstage.Saddles())),
        .. Doors.Theme("realm", Leaf, Curtain, Gilt, Gate), .. Doors.Theme("ropes", Gate, Gap), ("painted_top", Backstage.PaintedExit()),
        .. Doors.Theme("painted", Leaf, Curtain, Gilt, Gate).Skip(1),
        .. Edges.Tops("realm", Palette.Violet, 32, .02f), .. Edges.Tops("parlour", Palette.Leather, 32, .02f), .. Stage.All(), .. Backstage.All(),
    ];

    static readonly Material Leaf = new(Palette.Gold, Gloss: .3f, Lift: -.24f, Grain: Workshop.Worn), Curtain = new(Palette.Blood, Lift: .04f);

    /// <summary>Draws a gate in the open: two posts, and a rope between them if it is shut.</summary>
    static void Gap(Model m, bool isSide, bool open)
    {
        foreach (float end in (float[])[0, 1])
        {
            Vector3 foot = Gates.Across(isSide, end, 0), top = Gates.Across(isSide, end, .98f);
            m.Part().Cone(foot, foot + new Vector3(0, 0, .08f), .24f, .16f, Gilt).Part().Limb(foot, top, .055f, .05f, Gilt)
                .Part().Cone(top - new Vector3(0, 0, .10f), top, .06f, .11f, Gilt)
                .Part().Ball(top + new Vector3(0, 0, .08f), .10f, Gilt);
        }
        for (int i = 0; i < 8 && !open; i++) m.Part(.02f).Limb(Rope(i / 8f), Rope((i + 1) / 8f), .075f, .075f, Curtain);

        Vector3 Rope(float t) => Gates.Across(isSide, t, .86f - 1.5f * t * (1 - t), isSide ? 1.1f * t * (1 - t) : 0);
    }

    /// <summary>Draws a gate with a curtain, which goes up.</summary>
    static void Gate(Model m, bool open)
    {
        Gates.Posts(m, Leaf, .2f, 2.4f);
        foreach (int side in (int[])[-1, 1])
            m.Part().Box(new(side * .9f, -.02f, .12f), new(.36f, .34f, .24f), Leaf, round: .03f).Part().Cone(new(side * .9f, 0, 2.18f), new(side * .9f, 0, 2.36f), .13f, .2f, Gilt);
        Gates.Behind(m, 2.1f);
        foreach (int side in (int[])[-1, 1])
            if (open)
                m.Part(.03f).Limb(new(side * .62f, -.02f, 2.2f), new(side * .74f, -.02f, 1.1f), .22f, .07f, Curtain)
                    .Limb(new(side * .74f, -.02f, 1.1f), new(side * .68f, -.02f, .04f), .07f, .14f, Curtain)
                    .Part().Cone(new(side * .74f, -.06f, 1.04f), new(side * .74f, -.06f, 1.16f), .12f, .12f, Gilt)
                    .Part().Limb(new(side * .66f, -.16f, 1.06f), new(side * .64f, -.18f, .8f), .02f, .05f, Gilt);
            else
                for (int i = 0; i < 5; i++)
                    m.Part(.02f).Limb(new(side * (.075f + .165f * i), -.07f * (i % 2), .12f), new(side * (.075f + .165f * i), -.07f * (i % 2), 2.2f), .10f, .085f, Curtain);
        if (!open) for (int i = 0; i < 13; i++) m.Part().Limb(new(-.78f + i * .13f, -.14f, .16f), new(-.78f + i * .13f, -.15f, .04f), .03f, .045f, Gilt);
        for (int i = 0; i < 3; i++) // the pelmet, in three swags
            m.Part(.03f).Tube([.. Enumerable.Range(0, 5).Select(k => new Vector3(-.84f + i * .56f + k * .14f, -.2f, 2.26f - .24f * Sin(k * PI / 4)))], .12f, .12f, Curtain)
                .Part().Tube([.. Enumerable.Range(0, 5).Select(k => new Vector3(-.84f + i * .56f + k * .14f, -.3f, 2.16f - .26f * Sin(k * PI / 4)))], .03f, .03f, Gilt);
        m.Part().Box(new(0, -.06f, 2.44f), new(2.24f, .34f, .16f), Leaf, round: .03f)
            .Part().Box(new(0, -.1f, 2.54f), new(2.34f, .42f, .06f), new Material(Palette.Gold, Lift: -.4f), round: .01f);
        m.Part(.02f).Blob(new(0, -.28f, 2.56f), new(.2f, .1f, .25f), Gilt).Mark(new(-.08f, -.40f, 2.60f), Palette.Ink, 3, 2).Mark(new(.08f, -.40f, 2.60f), Palette.Ink, 3, 2)
            .Mark(new(0, -.40f, 2.46f), Palette.Ink, 6, 1);
    }

    /// <summary>Paints black sand with a long swell in it, and grains of gold.</summary>
    static Texel Sand(int x, int y)
    {
        float swell = Sin((y + 9 * Sin(x * 2 * PI / 128) + 4 * Sin(x * 2 * PI / 64 + 2)) * 2 * PI / 64),
            patch = Surface.Stain(x, y, seed: 124),
            ripple = Sin((y + 5 * Sin(x * 2 * PI / 64 + 1)) * 2 * PI / 16);
        if (swell > .3f && Surface.Hash(x, y, 121) > .9972f) return new(Palette.Gold, .62f, Height: 0, Glow: .6f);
        return new(Palette.Dusk, .33f + .05f * swell + (patch > .55f && ripple > .6f ? .06f : 0) - (patch < .38f ? .05f : 0), .4f * swell);
    }

    /// <summary>Draws the sky behind the last dune, and rows of eyes below the stars.</summary>
    static Sprite NightSky()
    {
        const int W = 256, H = 150, Horizon = 138;
        return new Canvas(W, H).Paint((x, y) =>
        {
            float ridge = Horizon - 4 * Sin(x * 2 * PI / 256 + 1) - 2 * Sin(x * 2 * PI / 85.33f), near = Horizon + 6 - 3 * Sin(x * 2 * PI / 128 + 4);
            if (y > near) return new(Palette.Dusk, y < near + 2 ? .46f : .33f);
            if (y > ridge) return new(Palette.Dusk, y < ridge + 1.4f ? .32f : .12f);
            float band = Abs(y - 60 - 26 * Sin(x * 2 * PI / 256)) / 46, milk = Surface.Noise(x, y, 16, 16, 5) * .6f + Surface.Noise(x, y, 8, 32, 6) * .4f;
            float shade = .09f + .0012f * y + (band < 1 ? (1 - band) * .32f * milk : 0), star = Surface.Hash(x, y, 130);
            if (star > .9945f - (band < .7f ? .003f : 0)) return new(Surface.Hash(x, y, 131) > .6f ? Palette.Gold : Palette.Frost, .5f + .4f * Surface.Hash(x, y, 132), 0, .9f);
            return new(Palette.Dusk, shade, Height: 0, Glow: .35f);
        }).Paint((x, y) => // the eyes: the nearest are the largest
        {
            for (int row = 3; row >= 0; row--)
            {
                int cell = row > 1 ? 32 : 16,
                    u = (x + row * 13) % 256,
                    who = u / cell,
                    at = u % cell - cell / 2,
                    size = row > 1 ? 3 : 2,
                    up = (int)(82 + row * 14 + 4 * Sin(who * 2.1f + row)) - y,
                    off = Math.Abs(at) - size;
                if (Surface.Hash(who, row, 141) > .40f + .1f * row || up < 0 || up >= size || off < 0 || off >= size + 1) continue;
                if (size == 3 && up == 2 && off == (at < 0 ? 3 : 0) || size == 3 && up == 0 && off == 3) continue;
                bool pupil = off == (Surface.Hash(who, row, 7) > .5f ? 1 : 2) && up < size - 1;
                return new(Palette.Gold, pupil ? .12f : .84f - .07f * (3 - row), Height: 0, Glow: .95f);
            }
            return default;
        }).Done(Surface.Upright, 0, H);
    }

    /// <summary>Draws the street on a cloth, with a path to a painted door. Its edges lie in the sand.</summary>
    static Sprite GroundCloth(int seed, int path)
    {
        const int W = 182, H = 176, Lawn = 38, Kerb = 66, Across = 138;
        return new Canvas(W, H).Paint((x, y) =>
        {
            float sides = Min(x, W - 1 - x), edge = Min(sides * 3, H - 1 - y) - 3 - 10 * Surface.Noise(x, y, 15, seed) * Surface.Noise(x, y, 34, seed + 4);
            if (edge < 0) return default;
            if (edge < 2) return sides < 8 ? new(Palette.Felt, y % 6 < 3 ? .44f : .28f) : new(Palette.Bone, .44f, Height: 1.5f); // a seam
            float wash = .05f * (Surface.Noise(x * .4f, y * 2, 9, seed + 2) - .5f),
                drift = Surface.Noise(x, y, 27, seed + 9) * .4f + Surface.Noise(x, y, 9, seed + 10) * .1f + .75f * Max(0, 1 - (H - 1 - y) / 34f);
            if (drift > .80f) return Surface.Hash(x, y, 4) > .985f ? new(Palette.Gold, .6f, Height: 0, Glow: .5f) : new(Palette.Dusk, drift > .84f ? .34f : .54f, .8f); // sand
            if (y < Lawn)
            {
                float off = Abs(x - W / 2 - path - 3 * Sin(y * .12f)); // from the middle of the path
                if (off < 13) return new(Palette.Bone, off > 11 ? .30f : (y + (int)(off * .2f)) % 12 == 0 ? .34f : .42f + wash, Height: .4f);
                float flower = Surface.Hash(x / 3, y / 3, seed + 20);
                return flower > .955f ? new(flower > .98f ? Palette.Bone : Palette.Gold, .52f, Height: .6f)
                    : new(Palette.Moss, .40f + wash * 1.5f + (Surface.Noise(x * 1.4f, y * .5f, 5, seed) > .68f ? .05f : 0) - (y < 6 ? .10f : 0));
            }
            if (y is Lawn or Across + 1) return new(Palette.Felt, .24f);
            // pavement
            if (y < Kerb - 5 || y > Across) return new(Palette.Bone, x % 45 == 20 || y == Lawn + 12 ? .25f : .31f + wash + .03f * Surface.Hash(x / 45, y / 52, seed), Height: .4f);
            if (y < Kerb || y > Across - 5) return new(Palette.Bone, y switch { Kerb - 5 or Across - 4 => .52f, Kerb - 1 or Across => .22f, _ => .42f }, Height: 1);
            float stroke = Surface.Noise(x * .22f + 40, y * 1.3f, 5, seed + 6);
            return new(Palette.Stone, .37f + (stroke switch { > .70f => .035f, < .26f => -.035f, _ => 0 }) - (y < Kerb + 5 ? .05f : 0), Height: .3f);
        }).Done(Surface.Flat, W / 2, 0);
    }

    /// <summary>Draws light that falls through an open window onto the floor.</summary>
    static Sprite WindowPatch() => Veil(44, 34, (x, y) =>
    {
        float half = 12 + y * .26f, u = x - 22 + .5f;
        return Abs(u) > half || Abs(u) < 1.2f || y is 14 or 15 ? 0 : Palette.Gold[4].WithAlpha(150 - 3 * y);
    }, glow: .35f).PivotAt(22, 0);

    static Sprite Dune(int seed) => new Canvas(96, 30).Paint((x, y) =>
    {
        float t = x / 95f, crest = 15 - 9 * Sin(t * PI) + 3 * Sin(t * 7 + seed), foot = 17 + 10 * Sin(t * PI) * (.7f + .3f * Sin(t * 9 + seed));
        if (y < crest || y > foot) return default;
        float down = (y - crest) / (foot - crest);
        return Surface.Hash(x, y, seed) > .985f && down < .4f ? new(Palette.Gold, .66f, Height: 0, Glow: .6f)
            : new(Palette.Dusk, down switch { < .12f => .62f, < .34f => .46f, < .7f => .22f, _ => .28f }, Height: 1);
    }).Done(Surface.Flat, 48, 15);

    /// <summary>Draws pairs of eyes, which follow the hero.</summary>
    /// <param name="at">where the hero is, from the middle of the picture</param>
    static Sprite Watchers(int seed, float at)
    {
        var c = new Canvas(56, 60);
        for (int i = 0; i < 4; i++)
        {
            int x = 10 + i * 12, top = 16 + (int)(16 * Surface.Hash(i, 1, seed)), size = i % 2 + 2;
            c.Paint((px, py) => Abs(px - x) < 5 + Min(4, Max(0, py - top - 9) * .5f) && (px - x) * (px - x) + Min(0, py - top - 5) * Min(0, py - top - 5) < 30
                && py < 58 ? new(Palette.Dusk, Abs(px - x) > 4 && py > top + 10 ? .14f : .04f) : default);
            foreach (int side in (int[])[0, 1]) c.Rect(x - size - 1 + side * (size + 2), top + 4, size, size, Palette.Gold, shade: .84f, height: 0, 1)
                .Rect(x - size - 1 + side * (size + 2) + Math.Clamp(1 + Stage.Turn(at + 28 - x), 0, size - 1), top + 4, 1, size - 1, Palette.Night, shade: .1f);
        }
        var s = c.Done(Surface.Upright, 28, 58);
        for (int y = 34; y < 60; y++) // the lower end is buried in sand
            for (int x = 0; x < s.W; x++)
                if (s.Solid(x, y)) s.Set(x, y, s.Colour[y * s.W + x].WithAlpha(Max(0, 255 - (y - 33) * 12)), s.Light[y * s.W + x]);
        return s;
    }

    /// <summary>Draws a painted puddle with a cloud in it.</summary>
    static Sprite PaintedPuddle() => new Canvas(70, 30).Paint((x, y) =>
    {
        float far = Sqrt((x - 35f) * (x - 35f) / 1100 + (y - 15f) * (y - 15f) / 190) + .5f * (Surface.Noise(x, y * 2, 13, 3) - .5f);
        if (far > .9f) return default;
        if (far > .82f) return new(Palette.Steel, .30f);
        bool cloud = (x - 28) * (x - 28) / 90f + (y - 14) * (y - 14) / 12f < 1 || (x - 38) * (x - 38) / 60f + (y - 12) * (y - 12) / 14f < 1;
        return new(Palette.Frost, cloud ? .70f : .42f + .004f * y);
    }).Done(Surface.Flat, 35, 15);

    static Sprite GoldDust() => new Canvas(60, 30).Paint((x, y) =>
    {
        float far = Sqrt((x - 30f) * (x - 30f) / 900 + (y - 15f) * (y - 15f) / 225);
        return Surface.Hash(x, y, 6) > .86f + .14f * far ? new(Palette.Gold, .5f + .4f * Surface.Hash(x, y, 7), Height: 0, Glow: .5f) : default;
    }).Done(Surface.Flat, 30, 15);

    /// <summary>Draws bulbs along the edge of the stage.</summary>
    static Sprite EdgeBulbs(bool isSide) => Surface.Paint(isSide ? 9 : 32, isSide ? 32 : 9, Surface.Flat, (x, y) =>
    {
        var (along, across) = isSide ? (y, x - 4) : (x, y - 4);
        float bulb = Abs(along % 16 - 8) + Abs(across);
        if (bulb < 2) return new(Palette.Flame, bulb < 1 ? .98f : .74f, Height: 0, Glow: 1);
        if (bulb < 3) return new(Palette.Gold, .30f);
        return across == (int)Round(1.6f * Sin(along * PI / 8)) ? new(Palette.Dusk, .06f) : default;
    }).Centred();
}
