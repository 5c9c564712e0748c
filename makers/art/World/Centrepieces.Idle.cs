namespace Art.World;

/// <summary>Things that lie on the floors of waiting rooms.</summary>
public static partial class Centrepieces
{
    static (string, Sprite)[] Idle() => [("cork_bottle", CorkBottle().Centred()), ("vault_light", VaultLight().Centred()), ("floor_dial", FloorDial().Centred()),
        ("great_invitation", GreatInvitation().Centred()), ("due_slip", DueSlip().Centred()),
        ("measured_floor", MeasuredFloor().Centred())];

    /// <summary>Draws a bottle, laid out in corks.</summary>
    static Sprite CorkBottle() => Surface.Paint(300, 84, Surface.Flat, (x, y) =>
    {
        float v = Abs(y - 41.5f), half = x < 186 ? 40 - Max(0, 9 - x) * .9f : x switch { < 226 => 26.5f + 13.5f * Cos((x - 186) / 40f * PI), > 276 and < 284 => 15.5f, _ => 13 };
        if (x > 296 || v > half || x > 284 && v > 9) return default;
        int row = y / 6, cell = (x + row % 2 * 5) / 10, u = (x + row % 2 * 5) % 10, w = y % 6;
        if (u == 0 || w == 0) return new(Palette.Night, .07f);
        float tint = .05f * Surface.Hash(cell, row, 3) + (u < 3 ? .03f : 0);
        if (x > 284) return new(Palette.Felt, .50f + tint, Height: .7f);
        if (v > half - 5) return new(Palette.Moss, .40f + tint, Height: .7f);
        if (x is > 62 and < 146 && v < 25)
            return v > 21 || x is < 66 or > 142 ? new(Palette.Gold, .40f + tint, Height: .7f) : Thirteen(x - 104, y - 41.5f) ? new(Palette.Blood, .44f + tint, Height: .7f)
                : new(Palette.Bone, .50f + tint, Height: .7f);
        bool isWine = y > 58 - (x > 186 ? (x - 186) * .1f : 0); // what is left in it
        return isWine ? new(Palette.Blood, .38f + tint, Height: .7f) : new(Palette.Moss, .26f + tint, Height: .7f);

        static bool Thirteen(float u, float v) => Abs(v) < 13 && (Abs(Abs(u + 18) - 7 * Abs(v) / 13) < 2.2f || u > -6 && u < 24 && Abs((u + 6) % 10 - 5) < 2.2f);
    });

    /// <summary>Draws light that falls out of an open door, with a shadow in it that holds out its arms.</summary>
    static Sprite VaultLight() => Veil(190, 236, (x, y) =>
    {
        float down = y / 235f,
            u = x - 94.5f,
            half = 40 + 52 * down,
            edge = half - Abs(u) + 3 * Surface.Noise(x, y, 12, 4),
            part = (y - 8) / 176f,
            long_ = 1 + .9f * down;
        if (edge < 0 || down > .97f) return (default, 0);
        bool isLeg = part is > 0 and < .46f && Abs(Abs(u) - 6 * long_ * (1 - .6f * part)) < 3.8f * long_,
            isBody = part is >= .42f and < .80f && Abs(u) < (7 + 5 * part) * long_,
            isArm = Abs(part - .70f - .0021f * Abs(u)) < .030f && Abs(u) < 31 * long_,
            isHead = Oval(u, (part - .90f) * 176, 8.4f * long_, 15) < 1;
        if (isLeg || isBody || isArm || isHead) return (new(Palette.Night, .02f), .62f - .34f * down);
        return (new(Palette.Frost, .52f, Height: 0, Glow: .3f), (edge < 5 ? .5f : 1) * (.34f - .24f * down));
    });

    /// <summary>Draws the dial of a lift.</summary>
    static Sprite FloorDial() => Surface.Paint(208, 112, Surface.Flat, (x, y) =>
    {
        float dx = (x - 103.5f) / 103, dy = (y - 100.5f) / 100, d = Sqrt(dx * dx + dy * dy), worn = .06f * Surface.Noise(x, y, 18, 5);
        if (d > 1 || y > 107) return default;
        if (y > 103 || d > .965f) return new(Palette.Gold, .36f - worn, Height: 1);
        if (y > 101 || d > .945f) return Line;
        if (Hand(dx, dy, 1.22f, .80f, .06f) is { Ramp: not null } hand) return hand;
        if (d is > .56f and < .58f) return new(Palette.Gold, .30f - worn, Height: 1);
        if (d < .56f) return new(Palette.Violet, (Atan2(dx, -dy) * 7 + 40) % 2 < 1 ? .16f : .12f, Height: .3f);
        float turn = (Atan2(dx, -dy) / PI + .5f) * 7;
        int floor = (int)Math.Clamp(turn, 0, 6);
        if (turn % 1 is < .03f or > .97f) return new(Palette.Gold, .26f - worn, Height: 1);
        bool isNumber = floor < 6 ? Numeral(floor + 1, (turn % 1 - .5f) * 1.6f, (.90f - d) / .22f) : Oval((turn % 1 - .5f) * .5f, d - .78f, .10f, .05f) is > .6f and < 1;
        return isNumber ? new(floor == 6 ? Palette.Eerie : Palette.Bone, .50f - worn, Height: 1, floor == 6 ? .5f : 0) : new(Palette.Midnight, floor % 2 == 0 ? .24f : .19f, .3f);
    });

    /// <summary>Draws an envelope with a seal, let into the floor.</summary>
    static Sprite GreatInvitation() => Surface.Paint(252, 118, Surface.Flat, (x, y) =>
    {
        float u = Abs(x - 125.5f),
            rim = Min(125 - u, Min(y, 117 - y)),
            worn = .05f * Surface.Noise(x, y, 16, 6),
            flap = y - (72 - u * .56f),
            lower = 117 - y - (52 - u * .40f);
        float seal = Oval(u, y - 66, 19, 16), turn = (Atan2(y - 66, x - 125.5f) / Tau + 1) * 12 % 1;
        if (seal < 1.12f + .06f * Surface.Noise(x, y, 6, 3))
            return seal > .92f ? new(Palette.Blood, .26f, Height: 1) : seal < .34f || seal < .78f && Abs(turn - .5f) < .2f ? new(Palette.Gold, .42f - worn, Height: 1)
                : new(Palette.Blood, .36f - worn, Height: .6f);
        if (rim < 1.5f || Abs(flap) < 1.2f || flap > 0 && Abs(lower) < 1.1f) return new(Palette.Gold, .34f - worn, Height: 1);
        if (rim is > 5 and < 7) return new(Palette.Gold, .22f - worn, Height: 1);
        return new(Palette.Midnight, (flap < 0 ? .30f : lower < 0 ? .26f : .22f) - worn, Height: .3f);
    });

    /// <summary>Draws a library's slip with rows of stamped dates.</summary>
    static Sprite DueSlip() => Surface.Paint(284, 158, Surface.Flat, (x, y) =>
    {
        const int Wide = 62, High = 15, Returned = 20;
        float worn = .05f * Surface.Noise(x, y, 20, 4), edge = Min(Min(x, 283 - x), Min(y, 157 - y));
        if (Min(x, 283 - x) + Min(y, 157 - y) < 12 || Oval(x - 141.5f, y - 146, 6, 5) < 1) return default;
        if (edge < 2) return Line;
        if (edge < 4 || y is 24 or 25) return new(Palette.Gold, .30f - worn, Height: 1);
        int column = (x - 18) / Wide,
            row = (y - 32) / High,
            u = (x - 18) % Wide,
            v = (y - 32) % High,
            stamp = column * 7 + row;
        if (x < 18 || column > 3 || y < 32 || row > 6) return new(Palette.Teal, .22f - worn, Height: .3f);
        if (v == High - 1) return new(Palette.Teal, .34f - worn);
        float slant = v - 3 + (u - 25) * .08f * (Surface.Hash(stamp, 3) - .5f);
        bool isInk = u is > 3 and < 53 && slant is >= 0 and < 7 && u % 7 < 5 && Surface.Hash(u * 2 / 5, (int)slant / 2, stamp) > .36f;
        if (!isInk || stamp > Returned) return new(Palette.Teal, .22f - worn, Height: .3f);
        return stamp == Returned ? new(Palette.Eerie, .62f, Height: 0, Glow: .7f) : new(Surface.Hash(stamp, 8) > .7f ? Palette.Blood : Palette.Violet, .46f - worn);
    });

    /// <summary>Draws measured distances between the stones of a floor.</summary>
    static Sprite MeasuredFloor() => Surface.Paint(300, 150, Surface.Flat, (x, y) =>
    {
        (int X, int Y)[] stones = [(12, 118), (58, 22), (122, 74), (176, 14), (226, 92), (288, 40)];
        var chalk = new Texel(Palette.Bone, .50f - .10f * Surface.Noise(x, y, 9, 4));
        foreach (var (sx, sy) in stones)
        {
            int u = Math.Abs(x - sx), v = y - sy;
            if (v is > -7 and < 5 && Abs(u - (v + 7) * .6f) < 1 || v is 4 or 5 && u < 8) return chalk;
            if (v is > -7 and < 5 && u < (v + 7) * .6f) return u + Math.Abs(v) < 2 ? new(Palette.Blood, .56f) : default;
        }
        if (Surface.Noise(x, y, 7, 9) > .74f) return default;
        if (x is > 12 and < 288 && y is 136 or 137 || x is 12 or 13 or 287 or 288 && y is > 130 and < 143) return chalk;
        int number = (x - 22) / 28, w = (x - 22) % 28, h = y - 142;
        if (x > 22 && number < 9 && h is >= 0 and < 7 && w < 20)
            return h == 3 && number < 8 ? new(Palette.Blood, .50f) : w % 5 < 4 && Surface.Hash(w / 2, h / 2, number) > .40f ? chalk : default;
        for (int i = 0; i < stones.Length; i++)
            for (int j = i + 1; j < Math.Min(i + 3, stones.Length); j++)
                if (ToLine(x, y, stones[i].X, stones[i].Y, stones[j].X, stones[j].Y) < .75f) return new(Palette.Bone, j == i + 1 ? .44f : .34f);
        return default;
    });
}
