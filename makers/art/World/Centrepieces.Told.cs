namespace Art.World;

/// <summary>Floors that tell what has been done in the room.</summary>
public static partial class Centrepieces
{
    static (string, Sprite)[] Told() =>
        [("butchers_chart", ButchersChart().Centred()), ("long_confession", LongConfession().Centred()), ("uphill_claret", UphillClaret().Centred()),
            ("two_hands", TwoHands().Centred()),
            ("last_imprint", LastImprint().Centred())];

    /// <summary>Draws a man with a butcher's cuts, and their prices.</summary>
    static Sprite ButchersChart() => Surface.Paint(300, 116, Surface.Flat, (x, y) =>
    {
        int[] cuts = [56, 78, 104, 132, 166, 204, 238];
        float far = Lying(x - 20, y - 58), u = x - 20, v = y - 58, worn = .05f * Surface.Noise(x, y, 14, 5);
        if (far > 2.4f)
        {
            int price = Array.FindIndex(cuts, it => Abs(u - it + 11) < 7); // a line leads to what it costs
            return price > 0 && (v is < -46 and > -52 || price % 2 == 0 && v is > 46 and < 52) && u % 4 < 3 && Surface.Hash((int)u / 2, (int)v / 2, 4) > .35f
                ? new(Palette.Frost, .30f - worn) : default;
        }
        if (far > 0) return new(Palette.Frost, .38f - worn, Height: 1);
        int cut = cuts.Count(it => u + 3 * Sin(v * .11f) > it);
        float line = cuts.Min(it => Abs(u + 3 * Sin(v * .11f) - it));
        if (line < 1.2f) return (int)(v + 99) % 7 < 4 ? new(Palette.Frost, .40f - worn) : new(Palette.Midnight, .14f);
        for (int i = 0; i <= cut; i++)
            if (cut < cuts.Length && Oval(u - cuts[cut] + 11 + (i % 3 - 1) * 5, Abs(v) - 12 + i / 3 * 5, 1.6f, 1.6f) < 1) return new(Palette.Frost, .34f - worn);
        return cut == 2 ? new(Palette.Blood, .22f - worn, Height: .4f) : new(Palette.Midnight, .18f - worn, Height: .4f);
    });

    /// <summary>Draws a written confession that lacks only its signature.</summary>
    static Sprite LongConfession()
    {
        const int W = 236, H = 166, Steps = 220;
        const float Half = 16;
        var way = new (float X, float Y, float Far)[Steps + 1];
        for (int i = 0; i <= Steps; i++)
        {
            float t = i / (float)Steps,
                x = W / 2 + (W / 2 - 26) * Sin(t * 2.44f * PI) * Min(1, 5 * t),
                y = 4 + (H - 30) * t;
            way[i] = (x, y, i == 0 ? 0 : way[i - 1].Far + Sqrt((x - way[i - 1].X) * (x - way[i - 1].X) + (y - way[i - 1].Y) * (y - way[i - 1].Y)));
        }
        float length = way[Steps].Far;
        return Surface.Paint(W, H, Surface.Flat, (x, y) =>
        {
            for (int i = Steps; i > 0; i--) // what was written later lies on top
            {
                var (ax, ay, from) = way[i - 1];
                var (bx, by, to) = way[i];
                float dx = (bx - ax) / (to - from),
                    dy = (by - ay) / (to - from),
                    along = (x - ax) * dx + (y - ay) * dy,
                    across = (y - ay) * dx - (x - ax) * dy;
                if (along < -3 || along > to - from + 3 || Abs(across) > Half) continue;
                float s = from + along, left = length - s, edge = Half - Abs(across);
                if (edge < 1.2f) return new(Palette.Night, .08f);
                if (left < 7) return new(Palette.Bone, left < 2 ? .20f : .42f, Height: 2); // still rolled up
                if (left is > 18 and < 46) // room for a signature
                    return Abs(left - 20) < .8f && Abs(across) < 12 && (int)(across + 40) % 4 < 2 ? new(Palette.Blood, .40f) : new(Palette.Bone, .34f, Height: .3f);
                if (left is > 50 and < 66 && Oval(left - 58, across + 5, 7, 7) < 1) return new(Palette.Blood, Oval(left - 58, across + 5, 4, 4) < 1 ? .46f : .34f, Height: 1);
                int row = (int)(s / 5);
                bool isInk = s % 5 < 2 && Abs(across) < 12.5f && left > 68 && Surface.Hash((int)(across + 40) / 3, row, 6) > .24f;
                return isInk ? new(row % 9 == 0 ? Palette.Blood : Palette.Night, row % 9 == 0 ? .34f : .16f) : new(Palette.Bone, .30f - .05f * Surface.Noise(x, y, 16, 3), .3f);
            }
            return default;
        });
    }

    /// <summary>Draws spilt wine.</summary>
    static Sprite UphillClaret() => Surface.Paint(320, 176, Surface.Flat, (x, y) =>
    {
        const float To = 136;
        float best = 9;
        foreach (var (from, low, thick) in ((int, int, float)[])[(34, 118, 3), (92, 174, 4), (206, 170, 3.4f), (300, 124, 3.6f), (160, 110, 2.4f)])
        {
            if (y > low) continue;
            float t = 1 - y / (float)low,
                slope = (To - from) * 2 * (1 - t) / low,
                at = To + (from - To) * (1 - t) * (1 - t) + (1 - t) * 9 * Sin(y * .085f + from),
                wide = (thick * (.8f + .9f * t) + 2.4f * (Surface.Noise(x, y, 8, 3) - .5f)) * Sqrt(1 + slope * slope);
            best = Min(best, Min(Abs(x - at) / wide, Oval(x - from, y - low + 9, 22, 9) + .4f * (Surface.Noise(x, y, 6, 8) - .5f)));
        }
        best = Min(best, Oval(x - To, y - 6, 44, 13) + .3f * (Surface.Noise(x, y, 9, 4) - .5f));
        if (best > 1) return default;
        if (best > .66f) return new(Palette.Blood, .07f);
        return Surface.Noise(x * .5f, y * 1.6f, 7, 2) > .76f ? new(Palette.Blood, .36f, Height: .3f) : new(Palette.Blood, .17f, Height: .3f);
    });

    /// <summary>Draws lines that were written by two hands in turn.</summary>
    static Sprite TwoHands() => Surface.Paint(316, 196, Surface.Flat, (x, y) =>
    {
        const int High = 13;
        float edge = Min(Min(x, 315 - x), Min(y, 195 - y)), worn = .05f * Surface.Noise(x, y, 18, 4);
        if (edge < 1.5f) return Line;
        if (edge is > 4 and < 6) return new(Palette.Gold, .28f - worn, Height: 1);
        var page = new Texel(Palette.Midnight, .24f - worn, Height: .3f);
        if (edge < 14) return page;
        int row = (y - 14) / High, v = (y - 14) % High;
        float border = 158 + (20 + 7 * row) * Sin(row * 2.1f), u = x - 16;
        if (v == High - 1) return new(Palette.Midnight, .34f - worn);
        bool isHis = x < border, isStruck = Surface.Hash(row, isHis ? 1 : 2, 7) > .62f && Abs(x - border) is > 8 and < 70;
        if (Abs(x - border) < 3) return v is > 1 and < 10 ? new(Palette.Blood, .40f) : page;
        if (isStruck && Abs(v - 6 + .04f * (x - border)) < 1) return new(isHis ? Palette.Eerie : Palette.Bone, .46f, Height: 0, isHis ? .3f : 0);
        if (isHis) return v is > 3 and < 9 && u % 6 < 4 && Surface.Hash((int)u / 2, v / 2, row) > .40f && (int)u / 6 % 6 != 5 ? new(Palette.Bone, .46f - worn) : page;
        float loop = 6 + 2.4f * Sin(u * .62f + row) + 1.8f * Sin(u * .27f + 2 * row); // one line without gaps
        return Abs(v - loop) < 1.3f && (u + 11 * row) % 47 < 40 ? new(Palette.Eerie, .38f, Height: 0, Glow: .25f) : page;
    });

    /// <summary>Draws the imprint of a man, amid a stamp's letters.</summary>
    static Sprite LastImprint() => Surface.Paint(212, 92, Surface.Flat, (x, y) =>
    {
        float edge = Min(Min(x, 211 - x), Min(y, 91 - y)), him = Lying((x - 22) * 1.55f, (y - 46) * 1.55f);
        bool isInk = edge is > 1 and < 5 || edge > 8 && him > 4;
        return isInk && Surface.Noise(x, y, 5, 8) < .82f ? new(Palette.Blood, .22f + .06f * Surface.Noise(x, y, 9, 4)) : default;
    });
}
