namespace Art.World;

/// <summary>Things and traces that were left on floors.</summary>
public static partial class Centrepieces
{
    static (string, Sprite)[] Left() =>
    [
        ("whirl", Whirl().Centred()), ("queue_feet", QueueFeet().Centred()), ("waiting_shadows", WaitingShadows().Centred()), ("no_fish", NoFish().Centred()),
        ("taped_bedroom", TapedBedroom().Centred()),
        ("shed_skin", ShedSkin().Centred()), ("under_ice", UnderIce().Centred()), ("honeycomb", Honeycomb().Centred()), ("thousand_rings", ThousandRings().Centred()),
        ("counted_sheet", CountedSheet().Centred()),
        ("tallied_floor", TalliedFloor().Centred()), ("wax_flood", WaxFlood().Centred()), ("wrong_triangle", WrongTriangle().Centred()),
        ("egg_rug", EggRug().Centred()), ("burnt_shadow", BurntShadow().Centred()),
    ];

    /// <summary>Draws a whirl in water.</summary>
    static Sprite Whirl() => Veil(288, 190, (x, y) =>
    {
        float dx = (x - 143.5f) / 143, dy = (y - 94.5f) / 94, d = Sqrt(dx * dx + dy * dy), turn = Atan2(dy, dx) / Tau + 1;
        if (d > 1 - .12f * Surface.Noise(x, y, 16, 3)) return (default, 0);
        if (d < .09f) return (new(Palette.Night, .01f), 1);
        float arm = (turn * 3 + 2.6f * Sqrt(d)) % 1, foam = (turn * 6 + 5.2f * Sqrt(d) + .1f * Surface.Noise(x, y, 9, 5)) % 1;
        if (foam < .07f + .05f * (1 - d)) return (new(Palette.Jade, .52f, Height: 0, Glow: .3f), .8f);
        return (new(Palette.Teal, .10f + .18f * arm * d, Height: 0, Glow: .1f), .92f);
    });

    /// <summary>Draws painted footprints that tell where to queue.</summary>
    static Sprite QueueFeet() => Surface.Paint(304, 110, Surface.Flat, (x, y) =>
    {
        for (int i = 0; i < 15; i++)
        {
            float t = i / 14f,
                cx = 14 + 276 * t,
                cy = 55 + 32 * Sin(t * 2.2f * PI),
                a = Cos(t * 2.2f * PI) * .6f,
                u = (x - cx) * Cos(a) + (y - cy) * Sin(a),
                v = (y - cy) * Cos(a) - (x - cx) * Sin(a);
            if ((Oval(u - 1, Abs(v) - 4, 5, 2.6f) < 1 || Oval(u + 6, Abs(v) - 4, 2, 2) < 1) && Surface.Hash(x, y, i) < .86f - .3f * Surface.Noise(x, y, 9, 4))
                return new(Palette.Straw, .46f, Height: 0);
        }
        return default;
    });

    /// <summary>Draws the shadows of people who wait.</summary>
    static Sprite WaitingShadows() => Veil(208, 128, (x, y) =>
    {
        foreach (var (foot, high, hat, hasCase) in ((int, int, int, bool)[])[(34, 104, 12, true), (78, 92, 8, false), (104, 60, 5, false), (152, 110, 15, true)])
        {
            float up = 122 - y, u = x - foot - up * .16f, part = up / high;
            if (up < 0 || part > 1) continue;
            bool isBody = part < .42f ? Abs(Abs(u) - 4) < 3.4f
                    : part < .78f ? Abs(u) < 7 + 5 * Sin((part - .42f) * 7)
                    : part < .94f ? Oval(u, up - high * .86f, 6.4f, high * .085f) < 1
                    : Abs(u) < hat * .6f,
                isBrim = part is > .89f and < .92f && Abs(u) < hat,
                isCase = hasCase && up is > 2 and < 21 && Abs(u - 19) < 9 || hasCase && up is >= 21 and < 24 && Abs(u - 19) < 3;
            if (isBody || isBrim || isCase) return (new(Palette.Night, .01f), .80f - .25f * part);
        }
        float lit = 1 - Oval(x - 100, y - 66, 100, 62);
        return lit > 0 ? (new(Palette.Straw, .62f, Height: 0, Glow: .3f), lit switch { > .3f => .34f, > .12f => .24f, _ => .12f }) : (default, 0);
    });

    /// <summary>Draws the skeleton of a mermaid.</summary>
    static Sprite NoFish() => Surface.Paint(288, 104, Surface.Flat, (x, y) =>
    {
        float u = x, spine = 52 + 12 * Sin(x / 46f), v = y - spine;
        Texel Of(float shade) => new(Palette.Bone, shade - .06f * Surface.Noise(x, y, 12, 3), Height: 1);
        if (Oval(u - 26, v + 1, 17, 15) < 1 || Oval(u - 38, v + 6, 10, 8) < 1) // a skull
            return Oval(u - 22, Abs(v + 1) - 6, 4.5f, 3.6f) < 1 ? new(Palette.Night, .03f) : Of(.46f);
        if (u is > 48 and < 104 && Abs(v) < 21 * Sin((u - 36) / 80 * PI) && (int)(u + Abs(v) * .3f) % 8 < 3.4f) return Of(.42f);
        foreach (int side in (int[])[-1, 1])
            if (ToLine(u, v, 54, side * 8, 84, side * 33) < 2.2f || ToLine(u, v, 84, side * 33, 116, side * 26) < 1.8f || u is > 114 and < 130 && Abs(v * side - 26) < 6
                && (int)(v + 90) % 3 == 0)
                return Of(.40f);
        if (u is > 44 and < 236 && Abs(v) < 3.4f - (u - 44) / 150) return (int)u % 7 == 0 ? Line : Of(.44f);
        if (u is > 116 and < 226 && Abs(v) < 18 * (1 - (u - 116) / 130) && (int)(u - Abs(v) * .8f + 90) % 7 < 2) return Of(.38f);
        return u is >= 228 and < 280 && Abs(v) < (u - 222) * .62f && Abs(v) > (u - 240) * .5f ? (int)(Atan2(v, u - 214) * 22 + 90) % 3 == 0 ? Line : Of(.38f) : default;
    });

    /// <summary>Draws the plan of a bedroom, taped to the floor of a stage.</summary>
    static Sprite TapedBedroom() => Surface.Paint(304, 190, Surface.Flat, (x, y) =>
    {
        bool Tape(float ax, float ay, float bx, float by) => ToLine(x, y, ax, ay, bx, by) < 1.6f;
        if (Surface.Noise(x, y, 8, 4) > .80f) return default;
        bool isWall = Tape(4, 4, 130, 4) || Tape(176, 4, 300, 4) || Tape(300, 4, 300, 186) || Tape(4, 186, 300, 186) || Tape(4, 4, 4, 90) || Tape(4, 140, 4, 186),
            isDoor = Tape(4, 140, 46, 112) || Abs(Oval(x - 4, y - 140, 50, 50) - 1) < .03f && x < 50 && y < 114 && x > 4,
            isBed = Tape(196, 24, 276, 24) || Tape(276, 24, 276, 74) || Tape(276, 74, 196, 74) || Tape(196, 74, 196, 24) || Tape(252, 24, 252, 74),
            isYou = Tape(212, 38, 236, 60) || Tape(212, 60, 236, 38),
            isMother = Tape(150, 96, 170, 116) || Tape(150, 116, 170, 96);
        if (isMother) return new(Palette.Blood, .56f);
        if (isYou) return new(Palette.Gold, .70f);
        return isWall || isDoor || isBed ? new(Palette.Bone, .52f) : default;
    });

    /// <summary>Draws a shed skin with buttons down the back.</summary>
    static Sprite ShedSkin() => Surface.Paint(288, 104, Surface.Flat, (x, y) =>
    {
        float far = Lying(x - 12, y - 52) + 2.4f * (Surface.Noise(x, y, 7, 4) - .5f), v = y - 52;
        if (far > 0) return default;
        if (far > -1.4f) return new(Palette.Skin, .10f);
        if (x is > 66 and < 150 && Abs(v) < 1.2f) return new(Palette.Night, .06f);
        if (x is > 66 and < 150 && x % 12 < 4 && Abs(v - 4) < 2) return new(Palette.Gold, .50f, Height: 1);
        if (x < 60 && (Oval(x - 40, Abs(v) - 6, 3.4f, 2.6f) < 1 || Oval(x - 53, v, 2, 5) < 1)) return new(Palette.Night, .05f);
        return new(Palette.Skin, (Surface.Noise(x * .4f, y * 1.6f, 8, 6) > .6f ? .25f : .31f) - (far > -4 ? .05f : 0), far > -5 ? .4f : 1);
    });

    /// <summary>Draws people under the ice.</summary>
    static Sprite UnderIce() => Veil(256, 150, (x, y) =>
    {
        float d = Oval(x - 127.5f, y - 74.5f, 127, 74) + .2f * (Surface.Noise(x, y, 16, 3) - .5f),
            crack = Abs(Surface.Noise(x, y, 30, 8) - .5f),
            fine = Abs(Surface.Noise(x + 90, y, 17, 5) - .5f);
        if (d > 1) return (default, 0);
        if (crack < .012f) return (new(Palette.Frost, .62f, Height: 0, Glow: .2f), .8f);
        if (fine < .010f && d < .8f) return (new(Palette.Frost, .40f, Height: 0, Glow: .15f), .7f);
        foreach (var (at, top, size, lean, coat) in ((int, int, float, float, Ramp)[])[(62, 50, 1.05f, .5f, Palette.Khaki), (128, 70, 1.25f, -.25f, Palette.Blood),
            (196, 56, 1, .9f, Palette.Teal)])
        {
            float u = ((x - at) * Cos(lean) + (y - top) * Sin(lean)) / size, v = ((y - top) * Cos(lean) - (x - at) * Sin(lean)) / size;
            Ramp cloth = coat.Under(Palette.Midnight, part: .62f), skin = Palette.Pale.Under(Palette.Frost, part: .55f);
            if (Oval(u, v + 21, 5, 6) < 1) return (new(skin, v + 21 is > -2 and < 0 && Abs(Abs(u) - 2) < 1 ? .10f : .40f), .8f);
            if (at != 128 && Oval(u, v + 25, 9, 3.4f) < 1) return (new(cloth, .22f), .8f);
            if (Min(ToLine(u, v, -17, -20, -21, -24), ToLine(u, v, 16, 5, 20, 9)) < 2.4f) return (new(skin, .34f), .75f); // hands
            if (Min(ToLine(u, v, -6, -10, -17, -20), ToLine(u, v, 6, -10, 16, 5)) < 3.6f) return (new(cloth, .26f), .8f);
            if (v is > -15 and < 13 && Abs(u) < 6.5f + (v + 15) * .16f) return (new(cloth, Abs(u) < 1 ? .16f : u < 0 ? .34f : .26f), .8f);
            if (Min(ToLine(u, v, -4, 12, -7, 30), ToLine(u, v, 4, 12, 9, 27)) < 3.2f) return (new(Palette.Midnight, .20f), .75f);
        }
        return (new(Palette.Frost, d > .86f ? .30f : .20f, Height: 0, Glow: .12f), d > .86f ? .5f : .7f);
    });

    static readonly Ramp OldWax = Palette.Felt.Under(Palette.Violet, part: .5f);

    static Sprite Honeycomb() => Surface.Paint(272, 176, Surface.Flat, (x, y) =>
    {
        float d = Oval(x - 135.5f, y - 87.5f, 134, 86) + .35f * (Surface.Noise(x, y, 24, 3) - .5f);
        int row = (int)(y / 15f);
        float near = 99, next = 99;
        int cell = 0;
        for (int j = -1; j <= 1; j++)
            for (int i = -1; i <= 1; i++)
            {
                int r = row + j, c = (int)Floor((x - (r & 1) * 11) / 22f) + i;
                float u = x - (c * 22 + 11 + (r & 1) * 11), v = (y - (r * 15 + 7.5f)) * 1.28f, far = u * u + v * v;
                if (far < near * near)
                {
                    next = near;
                    near = Sqrt(far);
                    cell = c * 31 + r;
                }
                else if (far < next * next) next = Sqrt(far);
            }
        if (d > 1) return default;
        if (next - near < 3.2f) return new(OldWax, d > .9f ? .22f : .32f, Height: 1.2f);
        float full = Surface.Hash(cell, 7);
        return full switch { > .93f => new(Palette.Pale, near < 4 ? .20f : .27f, Height: 1), > .45f => new(OldWax, near < 5 ? .21f : .17f), _ => new(OldWax, .08f) };
    });

    /// <summary>Draws the rings of a felled tree.</summary>
    static Sprite ThousandRings() => Surface.Paint(208, 140, Surface.Flat, (x, y) =>
    {
        float dx = (x - 103.5f) / 103, dy = (y - 69.5f) / 69, turn = Atan2(dy, dx), d = Sqrt(dx * dx + dy * dy) * (1 + .05f * Sin(turn * 3 + 1) + .03f * Sin(turn * 7));
        if (d > .98f) return default;
        if (d > .90f) return new(Palette.Bark, (turn * 30 + 100) % 2 < .6f ? .14f : .32f, Height: 2);
        if (Abs(dy + .1f * dx) < .016f && dx > 0) return new(Palette.Night, .10f); // the crack
        if (Abs(d - .55f) < .014f) return new(Palette.Blood, .44f, Height: 1);
        return new(Palette.Leather, (d * 24 + .4f * Surface.Noise(x, y, 12, 4)) % 1 < .28f ? .24f : .36f - .06f * d, Height: .4f);
    });

    /// <summary>Draws a tablecloth with thirteen handprints.</summary>
    static Sprite CountedSheet() => Surface.Paint(176, 124, Surface.Flat, (x, y) =>
    {
        int edge = Math.Min(Math.Min(x, 175 - x), Math.Min(y, 123 - y));
        float fold = Abs((x + 4 * Sin(y * .07f)) % 44 - 22) < 1 || Abs((y + 3 * Sin(x * .06f)) % 41 - 20) < 1 ? .06f : 0;
        if (edge < (int)(3 * Surface.Hash((x + y) / 9, 2))) return default;
        if (edge is 5 or 7) return new(Palette.Blood, (x + y) % 4 < 2 ? .30f : .20f);
        for (int i = 0; i < 13; i++)
        {
            float u = x - 26 - i % 5 * 31 - (i / 5 == 1 ? 4 : 0),
                v = y - 28 - i / 5 * 34 - 5 * Surface.Hash(i, 4),
                side = i % 2 * 2 - 1;
            bool isHand = Oval(u, v + 2, 5, 5.5f) < 1 || v is > -14 and < -1 && Abs(u) < 5.6f && (int)(u + 30) % 3 != 0 && v > -14 + Abs(u) * .7f
                || ToLine(u, v, 3 * side, 2, 9 * side, -3) < 1.4f;
            if (isHand && Surface.Hash(x, y, i) < .88f) return new(Palette.Blood, i == 12 ? .46f : .28f);
        }
        return new(Palette.Pale, .35f - fold - .05f * Surface.Noise(x, y, 24, 3), fold > 0 ? 0 : .4f);
    });

    /// <summary>Draws tallies that are scratched into the floor.</summary>
    static Sprite TalliedFloor() => Surface.Paint(232, 116, Surface.Flat, (x, y) =>
    {
        float d = Oval(x - 115.5f, y - 57.5f, 116, 58);
        int row = y / 12, u = (x + row * 7) % 21, v = y % 12;
        if (d > 1 - .25f * Surface.Hash((x + row * 7) / 21, row, 3) || v is < 1 or > 9) return default;
        return u is 2 or 5 or 8 or 11 || Abs(u - 14 + v * 1.4f) < .9f ? new(Palette.Bone, .26f + .16f * Surface.Hash((x + row * 7) / 21, row, 5) * (1 - d)) : default;
    });

    /// <summary>Draws spilt wax with wicks in it, some of which burn.</summary>
    static Sprite WaxFlood() => Surface.Paint(216, 116, Surface.Flat, (x, y) =>
    {
        float d = Oval(x - 107.5f, y - 57.5f, 106, 56) + .46f * (Surface.Noise(x, y, 24, 3) - .5f) + .10f * (Surface.Noise(x, y, 7, 5) - .5f);
        if (d > .95f) return default;
        for (int i = 0; i < 9; i++)
        {
            float u = x - 32 - 152 * Surface.Hash(i, 1, 8), v = y - 30 - 56 * Surface.Hash(i, 2, 8);
            if (i % 3 == 0 && Oval(u, v + 5, 2, 4) < 1) return new(Palette.Flame, .74f, Height: 0, Glow: 1);
            if (Abs(u) < 1 && v is > -3 and < 3) return new(Palette.Night, .05f);
            if (i % 3 == 0 && Oval(u, v, 15, 9) < 1) return new(Palette.Straw, .46f, Height: .4f, Glow: .12f);
        }
        return new(Palette.Straw, d > .90f ? .20f : .29f + .07f * Surface.Noise(x, y, 26, 6), Min(4, (1 - d) * 22));
    });

    /// <summary>Draws a triangle that can't exist.</summary>
    static Sprite WrongTriangle() => Surface.Paint(256, 200, Surface.Flat, (x, y) =>
    {
        int beam = Beam(x, y);
        if (beam != Beam(x + 1, y) || beam != Beam(x, y + 1)) return new(Palette.Jade, .46f, Height: 0, Glow: .4f);
        return beam == 0 ? default : new(Palette.Jade, .04f + .08f * beam, Height: .5f);

        static int Beam(int x, int y) // each passes over the next, so that none lies on the ground
        {
            const float Hole = 18, Wide = 21;
            Span<float> far = stackalloc float[3];
            for (int i = 0; i < 3; i++) far[i] = ((x - 128) * .82f * Sin(i * Tau / 3) + (y - 118) * Cos(i * Tau / 3) - Hole) / Wide + 1;
            for (int i = 0; i < 3; i++)
            {
                float before = far[(i + 2) % 3], after = far[(i + 1) % 3];
                if (far[i] is >= 1 and < 2 && before < 2 && after < 1) return (i + 2) % 3 + 1;
                if (far[i] is >= 2 and < 3 && before < 2 && (after < 2 || far[i] + after < 5)) return i + 1;
            }
            return 0;
        }
    });

    /// <summary>Draws a rug in the shape of a fried egg.</summary>
    static Sprite EggRug() => Surface.Paint(156, 108, Surface.Flat, (x, y) =>
    {
        float dx = x - 77.5f,
            dy = y - 53.5f,
            turn = Atan2(dy, dx),
            d = Oval(dx, dy, 75, 51) / (1 + .09f * Sin(turn * 3 + 1) + .05f * Sin(turn * 5)),
            yolk = Oval(dx + 6, dy + 3, 29, 21);
        if (d > .92f) return default;
        if (yolk < .34f) return new(Palette.Night, .05f);
        if (yolk < 1) return new(Palette.Gold, yolk > .9f ? .30f : (int)(turn * 14 + 90) % 3 == 0 ? .36f : .44f, Height: 2);
        return new(Palette.Pale, d > .85f ? .22f : (int)(d * 30) % 4 == 0 ? .32f : .37f, Height: .8f);
    });

    /// <summary>Draws the shadow of a man with raised arms, burnt into the floor.</summary>
    static Sprite BurntShadow() => Veil(208, 118, (x, y) =>
    {
        float v = y - 59, far = Oval(x - 178, v, 1, 1) - 12;
        foreach (var (ax, ay, bx, by, thick) in ((float, float, float, float, float)[])[(164, 0, 104, 0, 13), (154, 12, 182, 34, 5), (182, 34, 202, 26, 4), (154, -12, 184, -32, 5),
            (184, -32, 200, -20, 4), (104, 7, 20, 24, 7), (104, -7, 26, -18, 7)])
            far = Min(far, ToLine(x, v, ax, ay, bx, by) - thick);
        far += 3 * (Surface.Noise(x, y, 6, 4) - .5f);
        if (far < 0) return (new(Palette.Night, .01f), .88f);
        if (far < 1.6f) return (new(Palette.Violet, .66f, Height: 0, Glow: .6f), .8f);
        return far < 13 ? (new(Palette.Night, .02f), .40f * (1 - far / 13)) : (default, 0);
    });
}
