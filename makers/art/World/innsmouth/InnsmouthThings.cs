namespace Art.World;

/// <summary>Things of the hotel, the well and the cannery.</summary>
public static partial class Innsmouth
{
    static readonly Material Stone = new(Palette.Stone, Gloss: .2f, Lift: .02f, Grain: Workshop.Worn), Linen = new(Palette.Bone, Lift: -.10f),
        Polished = new(Palette.Wood, Gloss: .2f, Lift: -.02f, Grain: Workshop.Planks), Steel = new(Palette.Steel, Gloss: .35f, Lift: -.14f, Grain: Workshop.Worn);

    static (string, Sprite)[] Things() =>
    [
        ("well_ring", WellRing()), ("stair_rail", StairRail()), ("floating_cask", FloatingCask()), ("fish_tank", FishTank()), ("hotel_bed", HotelBed()),
        ("hotel_register", HotelRegister()), ("kettles_hat", KettlesHat()), ("key_rack", KeyRack()), .. Enumerable.Range(41, 7).Select(it => ($"guest_door{it}", GuestDoor(it))),
        .. Works(),
    ];

    /// <summary>Draws the bottom of a well: a ring of stones, and daylight in it.</summary>
    static Sprite WellRing() => Surface.Paint(160, 116, Surface.Flat, (x, y) =>
    {
        float dx = (x - 79.5f) / 78, dy = (y - 57.5f) / 56, r = Sqrt(dx * dx + dy * dy), turn = Atan2(dy, dx) * 24 / Tau + 40;
        if (r > .99f + .015f * Surface.Hash((int)turn, 4)) return default;
        if (r > .80f && (turn % 1 < .09f || r < .82f)) return new(Palette.Stone, .08f); // the joints
        if (r > .80f) return new(Palette.Stone, .42f + .20f * Surface.Hash((int)turn, 7) + (r > .95f ? .12f : 0) - (dy > 0 ? .06f : 0));
        return Surface.Hash(x / 2, y / 2, 9) > .90f + .09f * r ? new(Palette.Bone, .50f - .20f * r, Height: 0, Glow: .3f) : default; // bones
    }).Centred();

    static Sprite StairRail() => Prop(m =>
    {
        for (int i = 0; i < 4; i++)
            m.Part().Limb(new(-1.44f + i * .96f, 0, 0), new(-1.44f + i * .96f, 0, .78f), .055f, .05f, Iron).Ball(new(-1.44f + i * .96f, 0, .84f), .085f, Verdigris);
        m.Part().Limb(new(-1.5f, 0, .72f), new(1.5f, 0, .72f), .05f, .05f, Drift).Part().Limb(new(-1.5f, 0, .38f), new(1.5f, 0, .38f), .03f, .03f, Iron);
        m.Part().Box(new(0, 0, .04f), new(3.0f, .24f, .08f), Stone, round: .01f);
    });

    static Sprite FloatingCask() => Prop(m =>
    {
        // foam, and the cask
        m.Part().Blob(new(0, -.02f, .02f), new(.62f, .40f, .04f), Foam).Part(.03f).Cone(new(-.42f, 0, .22f), new(0, 0, .22f), .25f, .31f, Drift)
            .Cone(new(0, 0, .22f), new(.42f, 0, .22f), .31f, .25f, Drift);
        foreach (float x in (float[])[-.30f, -.10f, .10f, .30f])
            m.Part().Cone(new(x - .025f, 0, .22f), new(x + .025f, 0, .22f), .325f - .16f * x * x * 3, .325f - .16f * x * x * 3, Rust);
        m.Part().Tube([new(.1f, -.1f, .52f), new(.3f, -.2f, .44f), new(.42f, -.32f, .2f)], .04f, .02f, Weed);
    }, size: 96);

    static Sprite FishTank() => Prop(m =>
    {
        // the stand and the water
        Workshop.Legs(m, .44f, .18f, .36f, Iron, thick: .04f);
        m.Part().Box(new(0, 0, .36f), new(1.06f, .52f, .08f), Drift, .01f).Part().Box(new(0, 0, .74f), new(.98f, .44f, .70f), new Material(Palette.Teal, .4f, .40f, .02f), .01f);
        foreach (int s in (int[])[-1, 1]) m.Part().Limb(new(s * .50f, -.23f, .38f), new(s * .50f, -.23f, 1.12f), .035f, .035f, Brass);
        m.Part().Limb(new(-.50f, -.23f, 1.12f), new(.50f, -.23f, 1.12f), .035f, .035f, Brass);
        Cod(m, new(-.06f, -.26f, .78f), .1f, 1.5f, looks: true);
        m.Part().Tube([new(.36f, -.24f, .42f), new(.30f, -.25f, .66f), new(.38f, -.25f, .92f)], .03f, .015f, Weed);
        foreach (float z in (float[])[.90f, 1.0f]) m.Mark(new(-.34f, -.27f, z), Palette.Eerie[4], 2, 2, glow: .8f);
    }, size: 96);

    /// <summary>Draws a hotel's bed, slept in on one side.</summary>
    static Sprite HotelBed() => Prop(m =>
    {
        // head and foot of the bed
        m.Part().Box(new(0, 1.06f, .72f), new(2.4f, .10f, 1.30f), Polished, round: .04f).Part().Box(new(0, 1.0f, .80f), new(2.0f, .06f, .80f),
            new Material(Palette.Wood, Gloss: .2f, Lift: .12f, Grain: Workshop.Planks), round: .03f);
        foreach (int s in (int[])[-1, 1])
            m.Part().Limb(new(s * 1.18f, 1.06f, 0), new(s * 1.18f, 1.06f, 1.48f), .07f, .06f, Polished).Ball(new(s * 1.18f, 1.06f, 1.54f), .10f, Brass)
                .Part().Limb(new(s * 1.18f, -.98f, 0), new(s * 1.18f, -.98f, .66f), .07f, .06f, Polished).Ball(new(s * 1.18f, -.98f, .72f), .09f, Brass);
        // sheet and blankets
        m.Part(.04f).Box(new(0, .02f, .38f), new(2.26f, 1.96f, .34f), Linen, round: .06f);
        m.Part(.04f).Box(new(0, -.36f, .54f), new(2.32f, 1.20f, .12f), new Material(Palette.Teal, Lift: -.04f,
            Grain: p => ((int)((p.X + 9) * 4) + (int)((p.Y + 9) * 4)) % 2 == 0 ? .07f : -.05f), .05f).Part().Box(new(-.58f, .26f, .60f), new(1.12f, .18f, .10f), Linen, .04f);
        m.Part(.05f).Blob(new(.60f, .20f, .62f), new(.50f, .20f, .13f), Linen).Blob(new(.30f, -.02f, .62f), new(.24f, .22f, .10f), Linen); // a blanket that is thrown back
        // a dented pillow
        m.Part().Blob(new(-.56f, .70f, .64f), new(.44f, .20f, .13f), new Material(Palette.Bone, Lift: .02f))
            .Part().Blob(new(.56f, .70f, .60f), new(.44f, .20f, .09f), new Material(Palette.Bone, Lift: -.06f))
            .Part().Blob(new(.58f, .68f, .67f), new(.16f, .09f, .04f), new Material(Palette.Bone, Lift: -.26f));
        m.Part().Box(new(0, -1.02f, .42f), new(2.3f, .08f, .50f), Polished, round: .04f);
    }, size: 192);

    static Sprite HotelRegister() => Prop(m =>
    {
        // a desk
        m.Part().Cone(new(0, 0, 0), new(0, 0, .08f), .26f, .22f, Polished).Limb(new(0, 0, .06f), new(0, 0, .92f), .06f, .05f, Polished);
        // the open book, and lines in it
        m.At(Frame.World.Move(0, -.02f, 1.0f).Turn(pitch: -.36f)).Part().Box(default, new(.82f, .56f, .05f), Polished, round: .01f)
            .Part().Box(new(-.17f, 0, .05f), new(.33f, .44f, .05f), Linen, round: .01f).Part().Box(new(.17f, 0, .05f), new(.33f, .44f, .05f), Linen, round: .01f);
        for (int i = 0; i < 4; i++)
            m.Mark(new(-.17f, .13f - .08f * i, .09f), Palette.Night[2], 6 - i % 2, 1)
                .Mark(new(.17f, .13f - .08f * i, .09f), i == 2 ? Palette.Blood[3] : Palette.Night[2], 5 + i % 2, 1);
        // ink and a pen
        m.At(Frame.World).Part().Cone(new(.46f, .12f, .98f), new(.46f, .12f, 1.10f), .05f, .04f, Iron)
            .Part().Limb(new(.46f, .12f, 1.08f), new(.58f, .14f, 1.42f), .012f, .05f, Sail);
    }, size: 96);

    static Sprite KettlesHat() => Prop(m => m.Part(.02f).Cone(new(0, 0, .52f), new(0, 0, .55f), .24f, .23f, new Material(Palette.Felt, Lift: .04f))
        .Blob(new(0, 0, .62f), new(.15f, .15f, .11f), new Material(Palette.Felt, Lift: .08f)).Part().Cone(new(0, 0, .56f), new(0, 0, .59f), .16f, .16f, Red), size: 64);

    /// <summary>Draws forty hooks with keys.</summary>
    static Sprite KeyRack() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .50f), new(1.62f, .08f, 1.0f), Polished, round: .02f)
            .Part().Box(new(0, -.05f, .50f), new(1.50f, .03f, .88f), new Material(Palette.Blood, Lift: -.30f), round: .01f)
            .Part().Box(new(0, -.02f, 1.04f), new(1.74f, .16f, .08f), Polished, round: .02f);
        for (int row = 0; row < 4; row++)
            for (int i = 0; i < 10; i++)
                m.Mark(new(-.66f + i * .147f, -.10f, .86f - row * .215f), Palette.Gold[4], 2, 2, glow: .15f)
                    .Mark(new(-.66f + i * .147f, -.10f, .79f - row * .215f), Palette.Gold[3], 1, 3);
    }, size: 96, pitch: 8);

    static Sprite GuestDoor(int number)
    {
        const int W = 48, H = 66;
        var s = Surface.Paint(W, H, Surface.Upright, (x, y) =>
        {
            if (x is < 0 or >= W || y is < 0 or >= H) return default;
            int side = Math.Min(x, W - 1 - x);
            if (side < 5 || y < 5) return new(Palette.Wood, side is 0 or 4 || y is 0 or 4 ? .30f : .52f, Height: 1.4f);
            if (side == 5 || y == 5) return new(Palette.Night, .03f);
            if (y > H - 4) return new(Palette.Gold, number == 47 ? .62f : .16f, Height: 0, number == 47 ? .7f : 0); // there is light under one of them
            int u = Math.Abs(x - W / 2), v = y < 34 ? Math.Abs(y - 20) : Math.Abs(y - 48);
            bool rim = u == 13 && v < 11 || v == 10 && u < 13;
            return new(Palette.Teal, rim ? .10f : u < 13 && v < 10 ? .30f : .36f, rim ? 0 : 1);
        });
        void Put(int x, int y, float shade) => s.Set(x, y, Palette.Gold.Soft(shade), Sprite.PackLight(Surface.Upright, glow: .2f));
        for (int y = 0; y < Digits.High; y++)
            for (int x = 0; x < Digits.Wide; x++)
            {
                if (Digits.Cover(number / 10, x, y)) Put(20 + x, 13 + y, .84f);
                if (Digits.Cover(number % 10, x, y)) Put(25 + x, 13 + y, .84f);
            }
        for (int y = 0; y < 4; y++) // the knob
            for (int x = 0; x < 4; x++)
                if (x is 1 or 2 || y is 1 or 2) Put(36 + x, 36 + y, .86f - .12f * (x + y) / 2);
        return s.PivotAt(W / 2, H);
    }
}
