namespace Art.World;

/// <summary>Large things that stand in one room alone.</summary>
public static partial class Centrepieces
{
    public static readonly Sheet Sheet = new("centrepieces", All);
    static readonly Material Brass = new(Palette.Gold, Gloss: .3f, Lift: -.04f), Enamel = new(Palette.Bone, Gloss: .25f, Lift: -.06f), Iron = new(Palette.Steel, .2f, Lift: -.16f),
        Oak = new(Palette.Wood, Lift: -.06f, Grain: Workshop.Planks), Dark = new(Palette.Night, Lift: -1), Lit = new(Palette.Eerie, Glow: 1, Lift: .1f);

    public static (string, Sprite)[] All() =>
    [
        ("open_mouth", OpenMouth().Centred()), ("drill", Drill()), ("great_dial", GreatDial().Centred()), ("clock_gate", ClockGate()), ("ticket_column", TicketColumn()),
        ("globe_lamp", GlobeLamp()),
        ("pump_shaft", PumpShaft().Centred()), ("absent_sitter", AbsentSitter()), ("great_tun", GreatTun()), .. Inlaid(), .. Floors(), .. Left(), .. Idle(),
        .. Upright(), .. Household(),
        .. Hidden(), .. Worn(), .. Told(), .. Spread(), .. Shone(),
    ];

    /// <summary>Draws both jaws in white tiles, one tooth missing and one of gold.</summary>
    static Sprite OpenMouth() => Surface.Paint(320, 232, Surface.Flat, (x, y) =>
    {
        float dx = (x - 159.5f) / 159, dy = (y - 115.5f) / 115, d = Sqrt(dx * dx + dy * dy), turn = Atan2(Abs(dy), dx) / PI; // 0 to 1 along each jaw
        if (d > 1) return default;
        bool isUpper = dy < 0;
        if (d > .975f) return new(Palette.Night, .05f);
        if (d > .95f) return new(Palette.Gold, .34f, Height: 1);
        if (Abs(dy) < .05f) return new(Palette.Night, .10f);
        float bent = turn + .035f * Sin(turn * 4 * PI), part = bent * 14; // wide at the back, narrow in front
        int tooth = (int)part;
        float u = Abs(part % 1 - .5f) * 2, root = .90f - .04f * u * u, tip = .66f + (tooth switch { 3 or 10 => -.05f, > 4 and < 9 => .03f, _ => 0 }) + .05f * u * u * u;
        if (u < .90f && d < root && d > tip)
        {
            bool isGold = isUpper && tooth == 9;
            if (!isUpper && tooth == 4) return new(Palette.Night, d < tip + .03f ? .05f : .11f);
            float crown = d < tip + .02f || u > .78f ? -.10f : tooth is < 3 or > 10 && Abs(d - .77f) < .012f + .02f * u ? -.12f : 0;
            return new(isGold ? Palette.Gold : Palette.Bone, (isGold ? .50f : .44f) + crown + (isUpper ? -.03f : 0), Height: 2);
        }
        if (d > tip - .02f) return new(Palette.Blood, .20f + .08f * Surface.Noise(x, y, 9, 3) - (u > .9f && d < .9f ? .08f : 0), Height: 1);
        float tongue = Oval(dx, dy - .22f, .40f, .46f);
        if (!isUpper && tongue < 1)
            return new(Palette.Blood, Abs(dx) < .012f ? .12f : .24f + .05f * (1 - tongue) + (Surface.Hash(x / 3, y / 3, 5) > .86f ? .05f : 0), Height: .6f);
        float fold = (dy + .25f * dx * dx) * 13 % 1;
        return new(Palette.Violet, isUpper && dy < -.12f && Abs(fold) < .2f ? .10f : .17f, isUpper ? .5f : 0);
    });

    /// <summary>Draws a tun with a lit door in it.</summary>
    static Sprite GreatTun() => Prop(m =>
    {
        Material stave = new(Palette.Wood, Lift: .02f, Grain: p => (p.X + 9) * 4.4f % 1 < .10f ? -.16f : .04f * Surface.Hash((int)((p.X + 9) * 4.4f), 3)),
            dark = new(Palette.Wood, Lift: -.14f);
        m.Part().Cone(new(0, .9f, 1.62f), new(0, -.1f, 1.62f), 1.42f, 1.54f, dark).Part().Cone(new(0, -.1f, 1.62f), new(0, -.16f, 1.62f), 1.40f, 1.40f, stave);
        foreach (float r in (float[])[1.50f])
            m.Part().Tube([.. Enumerable.Range(0, 33).Select(i => new Vector3(r * Sin(i * PI / 16), -.14f, 1.62f + r * Cos(i * PI / 16)))], .075f, .075f, Iron);
        m.Part().Box(new(0, -.22f, 2.30f), new(2.5f, .10f, .20f), dark, round: .02f).Part().Box(new(0, -.22f, 1.04f), new(2.5f, .10f, .20f), dark, round: .02f);
        // ajar
        m.Part().Box(new(0, -.24f, 1.02f), new(.84f, .06f, 1.30f), new Material(Palette.Gold, Glow: .8f, Lift: -.08f), round: .02f)
            .Part().Box(new(-.50f, -.42f, 1.02f), new(.08f, .46f, 1.28f), Oak, round: .02f);
        m.Part(.03f).Blob(new(0, -.26f, 2.66f), new(.26f, .08f, .22f), Brass).Mark(new(-.09f, -.36f, 2.70f), Palette.Ink, 2, 2).Mark(new(.09f, -.36f, 2.70f), Palette.Ink, 2, 2)
            .Mark(new(0, -.36f, 2.58f), Palette.Ink, 3, 1);
        foreach (float x in (float[])[-1.0f, 1.0f]) m.Part().Box(new(x, .2f, .18f), new(.40f, 1.2f, .36f), Oak, round: .03f);
        m.Part().Limb(new(.92f, -.2f, .62f), new(.92f, -.44f, .58f), .06f, .05f, Brass);
    }, size: 200);

    /// <summary>Draws a dentist's drill with a treadle and a wheel as large as a cart's.</summary>
    static Sprite Drill() => Prop(m =>
    {
        foreach (float x in (float[])[-.36f, .36f]) m.Part().Limb(new(0, .1f, .5f), new(x, -.1f, .03f), .05f, .07f, Iron);
        m.Part().Box(new(0, -.16f, .07f), new(.34f, .26f, .05f), Iron, round: .01f).Part().Limb(new(0, .1f, .1f), new(0, .1f, 2.1f), .06f, .05f, Enamel);
        m.Part(.01f).Tube([.. Enumerable.Range(0, 17).Select(i => new Vector3(.38f * Sin(i * PI / 8), -.02f, .72f + .38f * Cos(i * PI / 8)))], .045f, .045f, Brass);
        for (int i = 0; i < 3; i++)
            m.Part().Limb(new(.36f * Sin(i * PI / 3 + .3f), -.02f, .72f + .36f * Cos(i * PI / 3 + .3f)),
                new(-.36f * Sin(i * PI / 3 + .3f), -.02f, .72f - .36f * Cos(i * PI / 3 + .3f)), .022f, .022f, Brass);
        m.Part().Cone(new(0, .0f, 2.02f), new(0, -.06f, 2.02f), .15f, .15f, Brass).Part().Limb(new(-.36f, -.03f, .8f), new(-.14f, -.03f, 2.0f), .014f, .014f, Dark)
            .Part().Limb(new(.36f, -.03f, .8f), new(.14f, -.03f, 2.0f), .014f, .014f, Dark);
        Vector3[] arm = [new(0, -.06f, 2.08f), new(.40f, -.12f, 2.30f), new(.74f, -.16f, 2.0f), new(.72f, -.18f, 1.62f)];
        m.Part(.02f).Tube(arm, .04f, .03f, Enamel).Part().Limb(arm[3], arm[3] - new Vector3(.02f, 0, .22f), .05f, .03f, Brass)
            .Part().Limb(arm[3] - new Vector3(.02f, 0, .22f), arm[3] - new Vector3(.03f, 0, .38f), .016f, .006f, new Material(Palette.Steel, Gloss: .5f, Lift: .1f));
    }, size: 224);

    /// <summary>Draws a floor that is a clock, at ten.</summary>
    static Sprite GreatDial() => Surface.Paint(384, 280, Surface.Flat, (x, y) =>
    {
        float dx = (x - 191.5f) / 191, dy = (y - 139.5f) / 139, d = Sqrt(dx * dx + dy * dy), turn = (Atan2(dx, -dy) / (2 * PI) + 1) % 1;
        if (d > 1) return default;
        float worn = Surface.Noise(x, y, 22, 6) * .07f;
        if (d is > .985f or > .71f and < .72f or > .955f and < .962f) return new(Palette.Night, .06f);
        if (d > .962f || d is > .69f and < .71f) return new(Palette.Gold, .44f - worn, Height: 1);
        if (Hand(dx, dy, -PI / 3, .50f, .05f) is { Ramp: not null } hour) return hour;
        if (Hand(dx, dy, 0, .76f, .036f) is { Ramp: not null } minute) return minute;
        if (d > .72f)
        {
            if (d > .925f) return (turn * 60 + .5f) % 1 is > .32f and < .68f ? new(Palette.Gold, .42f - worn, Height: .5f) : new(Palette.Midnight, .24f);
            float at = turn * 12 + .5f;
            int number = (int)at % 12;
            return Numeral((number + 11) % 12 + 1, (at % 1 - .5f) * 2 * d, (.91f - d) / .17f) ? new(Palette.Bone, .50f - worn, Height: 1)
                : new(Palette.Midnight, (number % 2 == 0 ? .30f : .25f) + worn * .4f, Height: .4f);
        }
        foreach (var (cx, cy, r, teeth) in ((float, float, float, int)[])[(-.24f, .24f, .26f, 22), (.20f, .12f, .20f, 16), (.08f, .46f, .16f, 13), (.34f, -.22f, .22f, 18),
            (-.32f, -.26f, .17f, 14)])
        {
            float ux = dx - cx, uy = dy - cy, far = Sqrt(ux * ux + uy * uy) / r, way = (Atan2(uy, ux) / (2 * PI) + 1) * teeth % 1;
            if (far > (way < .5f ? 1 : .88f)) continue;
            return far is > .72f or < .16f || (way * 0 + (Atan2(uy, ux) / (2 * PI) + 1) * 5) % 1 < .16f ? new(Palette.Gold, .24f - worn, Height: 1) : new(Palette.Night, .10f);
        }
        return new(Palette.Midnight, .15f + worn * .5f, Height: 0);
    });

    static Texel Hand(float dx, float dy, float angle, float length, float wide)
    {
        float along = dx * Sin(angle) - dy * Cos(angle), across = Abs(dx * Cos(angle) + dy * Sin(angle));
        if (Sqrt(dx * dx + dy * dy) < .06f) return new(Palette.Gold, .60f, Height: 1);
        float half = along < length * .72f ? wide * .36f : wide * (length - along) / (length * .28f);
        return along > -.12f && along < length && across < half ? new(Palette.Gold, across < half - .012f ? .56f : .30f, Height: 1) : default;
    }

    /// <param name="u">across, -1 to 1</param>
    /// <param name="v">down from its top, 0 to 1</param>
    static bool Numeral(int number, float u, float v)
    {
        if (v is < 0 or > 1) return false;
        string signs = ((string[])["I", "II", "III", "IIII", "V", "VI", "VII", "VIII", "IX", "X", "XI", "XII"])[number - 1];
        float at = -signs.Sum(Wide) / 2;
        foreach (char sign in signs)
        {
            float w = Wide(sign), c = u - at - w / 2;
            at += w;
            if (Abs(c) > w / 2) continue;
            return sign == 'I' ? Abs(c) < .055f : Abs(Abs(c) - (sign == 'V' ? .13f * (1 - v) : .13f * Abs(1 - 2 * v))) < .05f;
        }
        return false;

        static float Wide(char sign) => sign == 'I' ? .19f : .40f;
    }

    /// <summary>Draws a clock that is a gate, with a pendulum on each side.</summary>
    static Sprite ClockGate() => Prop(m =>
    {
        foreach (int side in (int[])[-1, 1])
        {
            m.Part().Box(new(side * 1.02f, 0, .16f), new(.50f, .44f, .32f), Oak, round: .02f).Part().Box(new(side * 1.02f, 0, 1.20f), new(.30f, .30f, 1.9f), Oak, round: .02f)
                .Part().Limb(new(side * 1.02f, -.17f, .4f), new(side * 1.02f, -.17f, 2.05f), .05f, .05f, Brass).Part().Ball(new(side * 1.02f, -.02f, 3.22f), .10f, Brass);
            m.Part().Limb(new(side * .60f, .05f, 2.1f), new(side * .60f, .05f, 1.5f), .012f, .012f, Brass)
                .Part().Cone(new(side * .60f, .05f, 1.5f), new(side * .60f, .05f, 1.16f), .08f, .08f, Brass);
        }
        m.Part().Box(new(0, 0, 2.20f), new(2.5f, .46f, .16f), Oak, round: .03f).Part().Box(new(0, 0, 2.66f), new(2.0f, .34f, .80f), Oak, round: .03f);
        for (int i = -4; i < 5; i++) m.Part().Box(new(i * .25f, 0, 3.20f - .028f * i * i), new(.26f, .44f, .16f), Oak, round: .02f);
        m.Part().Cone(new(0, -.16f, 2.66f), new(0, -.22f, 2.66f), .42f, .42f, Brass)
            .Part().Cone(new(0, -.2f, 2.66f), new(0, -.25f, 2.66f), .36f, .36f, new Material(Palette.Bone, Glow: .55f, Lift: .02f));
        for (int i = 0; i < 12; i++) m.Mark(new(.29f * Sin(i * PI / 6), -.30f, 2.66f + .29f * Cos(i * PI / 6)), Palette.Night[1], i % 3 == 0 ? 2 : 1, i % 3 == 0 ? 2 : 1);
        m.Part().Limb(new(0, -.29f, 2.66f), new(0, -.29f, 2.90f), .014f, .014f, Dark).Part().Limb(new(0, -.29f, 2.66f), new(-.15f, -.29f, 2.75f), .022f, .022f, Dark);
    }, size: 260, pitch: 18);

    /// <summary>Draws a column with a flap board that shows a ten.</summary>
    static Sprite TicketColumn() => Prop(m =>
    {
        m.Part().Box(new(0, 0, .10f), new(.86f, .60f, .20f), Iron, round: .03f).Part().Box(new(0, 0, .80f), new(.40f, .34f, 1.3f), Enamel, round: .03f)
            .Part().Box(new(0, 0, .32f), new(.52f, .44f, .24f), Iron, round: .02f);
        m.Part().Box(new(0, -.02f, 1.62f), new(.78f, .38f, .50f), Iron, round: .04f).Part().Box(new(-.17f, -.22f, 1.62f), new(.28f, .03f, .36f), Dark, round: .01f)
            .Part().Box(new(.17f, -.22f, 1.62f), new(.28f, .03f, .36f), Dark, round: .01f);
        m.Mark(new(-.17f, -.26f, 1.62f), Palette.Eerie[4], 2, 8, glow: 1);
        foreach (int side in (int[])[-1, 1])
            m.Mark(new(.17f + side * .07f, -.26f, 1.62f), Palette.Eerie[4], 1, 6, glow: 1).Mark(new(.17f, -.26f, 1.62f + side * .115f), Palette.Eerie[4], 3, 1, glow: 1);
        m.Part().Cone(new(0, -.2f, 1.0f), new(0, -.26f, 1.0f), .09f, .09f, Brass).Part().Box(new(0, -.22f, .78f), new(.14f, .08f, .05f), Dark, round: 0)
            .Part().Box(new(0, -.26f, .72f), new(.09f, .01f, .10f), Enamel, round: 0);
        m.Part().Box(new(0, 0, 1.92f), new(.60f, .34f, .10f), Brass, round: .02f);
    }, size: 200);

    static Sprite GlobeLamp() => Prop(m => m.Part().Cone(new(0, 0, 0), new(0, 0, .10f), .24f, .16f, Iron).Part().Limb(new(0, 0, .08f), new(0, 0, 1.3f), .04f, .035f, Brass)
        .Part().Cone(new(0, 0, 1.24f), new(0, 0, 1.34f), .10f, .16f, Brass).Part().Ball(new(0, 0, 1.50f), .23f, Lit)
        .Part().Cone(new(0, 0, 1.70f), new(0, 0, 1.78f), .10f, .03f, Brass));

    /// <summary>Draws stairs that wind down to water, under an iron grating.</summary>
    static Sprite PumpShaft() => Surface.Paint(368, 252, Surface.Flat, (x, y) =>
    {
        float dx = (x - 183.5f) / 183, dy = (y - 125.5f) / 125, d = Sqrt(dx * dx + dy * dy);
        if (d > 1) return default;
        if (d > .965f) return new(Palette.Steel, d > .985f ? .16f : .40f, Height: 1);
        if (d > .90f) // rivets hold the rim
        {
            float turn = (Atan2(dy, dx) / Tau + 1) * 36 % 1;
            return new(Palette.Steel, d < .91f ? .12f : Abs(turn - .5f) < .12f && d is > .92f and < .95f ? .46f : .26f, Height: 1);
        }
        bool isBeam = x % 46 is 0 or 1 or 2 || y % 42 is 0 or 1, isBar = (x + y) % 8 == 0 || (x - y + 800) % 8 == 0;
        if (isBeam) return new(Palette.Steel, x % 46 == 0 || y % 42 == 0 ? .40f : .24f, Height: 1);
        if (isBar) return new(Palette.Steel, .23f);
        // the deeper, the smaller, and the further down in the picture
        for (int ring = 7; ring > 0; ring--)
        {
            float size = .24f + .094f * ring, cy = .020f * (7 - ring), far = Sqrt(dx * dx + (dy - cy) * (dy - cy)) / size;
            if (far > 1) continue;
            float inner = Sqrt(dx * dx + (dy - cy - .020f) * (dy - cy - .020f)) / (size - .094f);
            if (ring > 1 && inner < 1) continue;
            if (ring == 1) return new(Palette.Eerie, far > .9f ? .44f : (Surface.Noise(x, y * 2, 9, 4) is > .46f and < .54f ? .42f : .24f), Height: 0, Glow: .45f);
            float step = ((Atan2(dy - cy, dx) / Tau + 1) * 30 + ring * .4f) % 1;
            return new(Palette.Teal, (step < .16f ? .06f : far > .96f ? .40f : .10f + .035f * ring) + (step > .84f ? .07f : 0), Height: 0, ring < 4 ? .16f : 0);
        }
        return new(Palette.Night, .06f);
    });

    /// <summary>Draws a portrait of a hat, a collar, two gloves, and nobody in them.</summary>
    static Sprite AbsentSitter()
    {
        const int W = 236, H = 70;
        return Surface.Paint(W, H, Surface.Upright, (x, y) =>
        {
            int edge = Math.Min(Math.Min(x, W - 1 - x), Math.Min(y, H - 1 - y));
            if (edge < 7)
            {
                int along = edge == Math.Min(x, W - 1 - x) ? y : x;
                return edge == 0 ? new(Palette.Night, .02f) : new(Palette.Gold, edge is 1 or 6 ? .62f : edge == 4 ? .24f : (along + edge * 2) % 9 < 4 ? .50f : .36f, Height: 1);
            }
            float u = x - W / 2f + .5f, v = y;
            // the hat
            if (v is > 8 and < 18 && Abs(u) < 10 || v is >= 18 and < 21 && Abs(u) < 17)
                return new(v is 14 or 15 ? Palette.Blood : Palette.Midnight, v is 14 or 15 ? .60f : u < -6 ? .74f : v == 18 ? .66f : .50f, Height: .5f);
            if (Oval(u - 5, v - 27, 4, 4) is > .62f and < 1.1f) return new(Palette.Gold, .80f, Height: 0, Glow: .5f); // his eyeglass
            if (u is > 8 and < 9.6f && v is > 29 and < 40) return new(Palette.Gold, .54f);
            if (Abs(u) < 9 - (v - 36) * .5f && v is > 35 and < 42) return new(Palette.Bone, .74f, Height: 1);
            if (Abs(u) < 2 + (v - 41) * .25f && v is > 40 and < 54) return new(Palette.Blood, .60f, Height: 1);
            foreach (int side in (int[])[-1, 1]) // gloves, on a ledger and on a scale
            {
                float gx = u - side * 44, gy = v - 50;
                if (Oval(gx, gy, 7, 5) < 1 || gy is > 2 and < 9 && Abs(gx) < 7 && (int)(gx + 20) % 4 != 0) return new(Palette.Bone, .70f - .02f * gy, Height: 1);
            }
            // the coat
            if (v > 38 && Abs(u) < 20 + (v - 38) * 1.9f && v < 56)
                return new(Palette.Violet, Abs(u) < 6 + (v - 38) * .4f ? .22f : .44f + (Abs(Abs(u) - 12 - (v - 38) * .5f) < 1 ? .18f : 0), Height: .4f);
            if (v > 55)
                return v < 57 ? new(Palette.Wood, .58f) : u is > -66 and < -26 && v < 60 ? new(Palette.Bone, .54f) : new(Palette.Wood, .30f + .05f * Surface.Noise(x, y * 3, 9, 2));
            if (Abs(Abs(u) - 84) < 1 + (v - 10) * .07f && v > 14) return new(Palette.Blood, .34f, Height: 1); // curtains
            return Abs(u) > 84 ? new(Palette.Blood, x % 7 < 2 ? .14f : .26f, Height: 1)
                : new(Palette.Moss, .14f + .08f * Surface.Noise(x, y, 16, 7) + .22f * Max(0, 1 - Oval(u, v - 34, 70, 34)), Height: .2f);
        }).PivotAt(W / 2, H / 2);
    }
}
