namespace Art.World;

/// <summary>
/// The ground of all lands under the open sky. A hollow in what covers it comes in three layers, rim, bank and ground, each laid for all hollows at once: so they grow
/// together into paths and clearings of any shape.
/// </summary>
public static class OpenGround
{
    /// <summary>What covers open ground: its edge, its side, what is left of it in the hollow (if anything), and how deep it lies, in pixels.</summary>
    public sealed record Cover(Texel Rim, Texel Bank, Texel Rest, int Depth);

    public static IEnumerable<(string, Sprite)> Hollows(string size, int w, int h, int count, Cover cover, params (string Name, Func<int, int, Texel> At)[] grounds)
    {
        for (int i = 1; i <= count; i++)
        {
            int seed = w + i * 7;
            float In(float x, float y) // how many pixels inside
            {
                float dx = (x - w / 2f) / (w / 2f - 4), dy = (y - h / 2f) / (h / 2f - 4);
                return (1 - Sqrt(dx * dx + dy * dy)) * h * .5f + (Surface.Noise(x + 50, y * 1.4f + 50, 13, seed) - .55f) * 10 + (Surface.Noise(x + 50, y + 50, 4, seed) - .5f) * 4;
            }
            yield return ($"rim_{size}{i}", Surface.Paint(w, h, Surface.Flat, (x, y) => In(x, y) > -1.2f ? cover.Rim : default));
            yield return ($"bank_{size}{i}", Surface.Paint(w, h, Surface.Upright, (x, y) => In(x, y) > 0 ? cover.Bank : default));
            foreach (var (name, at) in grounds)
                yield return ($"{name}_{size}{i}", Surface.Paint(w, h, Surface.Flat, (x, y) =>
                {
                    float deep = Min(In(x, y), In(x, y - cover.Depth));
                    return deep <= 0 ? default : cover.Rest.Ramp != null && deep < 7 && Surface.Noise(x + 9, y * 1.3f + 9, 4, seed) > .30f + deep * .10f ? cover.Rest : at(x, y);
                }));
        }
    }

    public static Sprite Tuft(int seed, Ramp ramp, int tone)
    {
        var brush = new Brush(26, 18, 13, 15);
        for (int i = 0; i < 13; i++)
        {
            float part = (i * 5 % 13 - 6) / 6f,
                tall = (9 - 4 * Abs(part)) * (.7f + .5f * Surface.Hash(i, seed)),
                lean = part * 7;
            brush.Line(part * 3, 0, part * 3 + lean * .3f, tall * .6f, ramp, tone - 1 + i % 3, glow: 0)
                .Line(part * 3 + lean * .3f, tall * .6f, part * 3 + lean, tall, ramp, tone + i % 2, glow: 0);
        }
        return brush.Done;
    }

    /// <summary>Draws fog on the ground, in three thicknesses.</summary>
    public static Sprite Fog(int w, int h, int seed, uint colour) => Veil(w, h, (x, y) =>
    {
        float dx = (x - w / 2f) / (w / 2f), dy = (y - h / 2f) / (h / 2f), thick = (1 - Sqrt(dx * dx + dy * dy)) * (1 + (Surface.Noise(x, y * 3, 44, seed) - .5f) * 1.6f);
        return thick switch { > .62f => colour.WithAlpha(102), > .36f => colour.WithAlpha(68), > .12f => colour.WithAlpha(34), _ => 0 };
    }, glow: .12f);

    public static Sprite Smoke(int size, int seed) => Veil(size, size, (x, y) =>
    {
        float dx = x + .5f - size / 2f, dy = y + .5f - size / 2f, d = Sqrt(dx * dx + dy * dy) / size * 2 + .5f * (Surface.Noise(x + 9, y + 9, 5, seed) - .5f);
        return d < .82f ? Palette.Night[d < .5f && dx + dy < 0 ? 4 : 3] : 0;
    }, glow: .1f);
}
