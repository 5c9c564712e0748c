namespace Art.World;

/// <summary>The eye below the ice.</summary>
public static partial class IceCityRooms
{
    /// <summary>Draws the eye: it looks where the hero stands, from quite to the left to quite to the right; or is half or quite shut.</summary>
    static IEnumerable<(string, Sprite)> Below() =>
        [.. Enumerable.Range(-2, 5).Select(look => (look == 0 ? "eye_below" : $"eye_below_look{look + 2}", EyeBelow(look, 1))), ("eye_below_half", EyeBelow(0, .45f)),
            ("eye_below_shut", EyeBelow(0, 0))];

    /// <param name="open">how far its lids are apart</param>
    static Sprite EyeBelow(int look, float open)
    {
        const int W = 216, H = 104;
        return Surface.PaintWhole(W, H, Surface.Flat, (x, y) =>
        {
            float u = x + .5f - W / 2f, v = y + .5f - H / 2f, far = Sqrt(4 * u * u / (W * W) + 4 * v * v / (H * H)) + .18f * (Surface.Noise(x, y, 27, 4) - .5f);
            if (far > .90f) return default;
            if (far > .86f) return new(Palette.Frost, .70f, Height: 1, Glow: .08f);
            if (far > .80f) return new(Palette.Snow, .54f + .1f * Surface.Noise(x, y, 6, 3), Height: 1.5f);
            if (far > .77f) return new(Glacier, .12f);
            float crack = Abs(Surface.Noise(x, y * 1.6f, 58, 11) - .5f);
            if (crack < .009f) return new(Palette.Frost, .58f, Height: .5f);
            float lid = 30 * (1 - u * u / (74 * 74)), edge = lid * open, ball = Abs(v) - edge; // an almond, as wide as a cart
            if (Abs(u) < 74 && lid > 0)
            {
                if (ball < 0)
                {
                    float px = u - look * 15, r = Sqrt(px * px + v * v * 1.35f);
                    if (r < 27)
                    {
                        if (Abs(px) < 4.5f * (1 - v * v / 560)) return new(Palette.Night, .02f); // a slit
                        if (r > 24) return new(Palette.Jade, .16f, Height: 0, Glow: .2f);
                        float ray = Surface.Noise((int)(Atan2(v, px) * 18 + 90), (int)(r / 9), 3, 5);
                        return (px + 9) * (px + 9) + (v + 9) * (v + 9) < 9 ? new(Palette.Jade, .98f, 0, 1) : new(Palette.Jade, .40f + .22f * ray + .16f * (1 - r / 27), 0, .75f);
                    }
                    float vein = Abs(Surface.Noise(x, y * 2, 13, 8) - .5f);
                    return new(Palette.Frost, (vein < .02f ? .24f : .40f) - .0016f * Abs(u) - (edge + v < 5 ? .12f : 0), Height: 0, Glow: .12f);
                }
                if (ball < 2.5f) return new(Glacier, .04f);
                if (ball < 5) return new(Glacier, .40f);
            }
            float fold = Sqrt(u * u / 5 + v * v) / 7; // folds of skin around it
            return new(Glacier, .20f - .12f * (1 - far) + (fold % 1 < .22f ? -.05f : 0) + ((x + y * 2) % 120 is > 4 and < 14 ? .04f : 0));
        }).Centred();
    }
}
