namespace Art.World;

/// <summary>A brush for small shining things: x to the right of the pivot, y up from it, in pixels.</summary>
public sealed class Brush(int w, int h, int pivotX, int pivotY)
{
    readonly Sprite sprite = new(w, h, pivotX, pivotY);

    public Sprite Done => sprite.Trim();

    /// <summary>Factors on the distances between the things that are drawn, not on their size; and how wide the middle is that is kept clear, in pixels.</summary>
    public float Wide = 1, High = 1, Clear;

    /// <summary>Draws a dot. Tone 0 is the darkest of the ramp, 5 the lightest.</summary>
    public Brush Dot(float x, float y, Ramp ramp, int tone, float glow = 1)
    {
        Place(ref x, ref y);
        Put(x, y, ramp, tone, glow);
        return this;
    }

    void Place(ref float x, ref float y) => (x, y) = (x * Wide + (x < 0 ? -1 : 1) * Max(0, Clear - Abs(x) / 2), y * High);

    void Put(float x, float y, Ramp ramp, int tone, float glow) =>
        sprite.Set(pivotX + (int)Floor(x + .5f), pivotY - (int)Floor(y + .5f), ramp[tone], Sprite.PackLight(Vector3.UnitZ, glow));

    /// <summary>Draws a ball, lighter towards its middle by so many tones.</summary>
    public Brush Ball(float x, float y, float radius, Ramp ramp, int tone, int rise = 2, float glow = 1)
    {
        Place(ref x, ref y);
        for (int j = (int)-radius - 1; j <= radius + 1; j++)
            for (int i = (int)-radius - 1; i <= radius + 1; i++)
            {
                float far = Sqrt(i * i + j * j);
                if (far <= radius) Put(x + i, y + j, ramp, tone + (int)(rise * (1 - far / (radius + .5f)) + .5f), glow);
            }
        return this;
    }

    public Brush Ring(float x, float y, float rx, float ry, Ramp ramp, int tone, float glow = 1)
    {
        Place(ref x, ref y);
        int steps = (int)(8 * Max(rx, ry)) + 4;
        for (int i = 0; i < steps; i++) Put(x + rx * Cos(Tau * i / steps), y + ry * Sin(Tau * i / steps), ramp, tone, glow);
        return this;
    }

    public Brush Line(float x0, float y0, float x1, float y1, Ramp ramp, int tone, float glow = 1)
    {
        var (dx, dy) = (x1 - x0, y1 - y0);
        Place(ref x0, ref y0);
        int steps = (int)Max(Abs(dx), Abs(dy)) + 1;
        for (int i = 0; i <= steps; i++) Put(x0 + dx * i / steps, y0 + dy * i / steps, ramp, tone, glow);
        return this;
    }

    /// <summary>Draws a tongue of fire or a shard of ice: wide below, a point above.</summary>
    public Brush Tongue(float x, float y, float width, float height, float lean, Ramp ramp, int tone, float glow = 1)
    {
        Place(ref x, ref y);
        for (int j = 0; j <= height; j++)
        {
            float part = j / height, half = width / 2 * (1 - part) * (part < .2f ? .7f + part * 1.5f : 1);
            for (int i = (int)-half; i <= half; i++) Put(x + i + lean * part, y + j, ramp, tone + (Abs(i) < half * .5f ? 1 : 0) - (part > .7f ? 1 : 0), glow);
        }
        return this;
    }

    /// <summary>Draws a sign from rows of text, its middle at the place; a digit is a tone.</summary>
    public Brush Sign(float x, float y, Ramp ramp, float glow, params string[] rows)
    {
        Place(ref x, ref y);
        for (int j = 0; j < rows.Length; j++)
            for (int i = 0; i < rows[j].Length; i++)
                if (char.IsDigit(rows[j][i])) Put(x + i - rows[j].Length / 2, y + rows.Length / 2 - j, ramp, rows[j][i] - '0', glow);
        return this;
    }
}
