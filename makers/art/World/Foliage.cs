namespace Art.World;

/// <summary>Leaves, painted one by one over a picture, from the back to the front. Places are pixels of the picture, angles go round from the right by way of up.</summary>
public static class Foliage
{
    /// <summary>Draws a leaf that bows under its own weight. One half catches the light, the rib is lighter, the lower edge dark.</summary>
    /// <param name="droop">how far its tip hangs below where it points</param>
    public static Sprite Leaf(this Sprite s, float x, float y, float turn, float length, float width, Ramp ramp, float shade, float droop = 0)
    {
        float steps = Max(2, length * 2);
        for (int i = 0; i <= steps; i++)
        {
            float t = i / steps, half = width * .5f * Min(1, 3.2f * t) * Sqrt(Max(0, 1 - t * t * t));
            float px = x + Cos(turn) * length * t,
                py = y - Sin(turn) * length * t + droop * t * t,
                dx = Cos(turn),
                dy = -Sin(turn) + 2 * droop * t / length,
                far = Sqrt(dx * dx + dy * dy);
            dx = dx / far;
            dy = dy / far;
            for (float v = -half; v <= half; v += .5f)
            {
                float nx = -dy * Sign(v), ny = dx * Sign(v), bright = (-.45f * nx - .75f * ny) * .09f - .10f * t * Max(0, dy);
                bool isEdge = half > 1.3f && half - Abs(v) < 1 && ny > .1f, isRib = half > 2.2f && Abs(v) < .5f && t < .9f;
                s.Set((int)Floor(px - dy * v), (int)Floor(py + dx * v), ramp.Soft(shade + bright + (isEdge ? -.16f : isRib ? .10f : 0)),
                    Sprite.PackLight(Vector3.Normalize(new(nx * .45f, .35f - ny * .4f, .8f)), glow: 0));
            }
        }
        return s;
    }

    /// <summary>Draws a rib with leaflets on both sides: a fern's, or, large, a palm's.</summary>
    public static Sprite Frond(this Sprite s, float x, float y, float turn, float length, Ramp ramp, float shade, float droop = 0, float wide = .36f)
    {
        int pairs = Math.Max(4, (int)(length / 3.2f));
        for (int i = pairs; i >= 1; i--)
            foreach (int side in (int[])[-1, 1])
            {
                float t = (i - .4f) / pairs,
                    px = x + Cos(turn) * length * t,
                    py = y - Sin(turn) * length * t + droop * t * t,
                    way = Atan2(Sin(turn) - 2 * droop * t / length, Cos(turn));
                float reach = length * wide * Sqrt(Max(.06f, 1 - t)) * Min(1, .5f + 2 * t);
                bool isUpper = Cos(way) >= 0 == side > 0;
                s.Leaf(px, py, way + side * (1.15f - .5f * t), reach, length > 40 ? 5 : 2.4f, ramp, shade + (isUpper ? .09f : -.09f) + .06f * t, reach * .25f);
            }
        for (float t = 0; t < 1; t += .5f / length)
            s.Set((int)(x + Cos(turn) * length * t), (int)(y - Sin(turn) * length * t + droop * t * t), ramp.Soft(shade + .16f), Sprite.PackLight(Surface.Upright, glow: 0));
        return s;
    }

    /// <summary>Draws moss that grows from below, on the side away from the sun, and lies on whatever is level.</summary>
    public static Sprite Overgrow(this Sprite s, float much, int seed)
    {
        for (int y = 0; y < s.H; y++)
            for (int x = 0; x < s.W; x++)
            {
                int i = y * s.W + x;
                if (!s.Solid(x, y) || (s.Light[i] >> 16 & 255) > 0) continue;
                var c = Rgba.Vec(s.Colour[i]);
                float light = .5f * c.X + .4f * c.Y + .1f * c.Z,
                    left = .5f - (s.Light[i] & 255) / 255f,
                    up = (s.Light[i] >> 8 & 255) / 255f - .5f,
                    foot = Min(1, (s.PivotY - y) / 60f);
                float grown = .55f * Surface.Noise(x, y, 15, seed) + .25f * Surface.Noise(x * 1.6f, y * .7f, 4, seed + 1) + .5f * left + .35f * up - .20f * foot;
                if (light > .05f && grown > .62f - much) s.Colour[i] = Palette.Leaf.Soft((grown > .68f - much ? .12f : .06f) + light * .62f);
            }
        return s;
    }

    /// <summary>Draws many small leaves around a place, the lower ones in the shade of the upper.</summary>
    public static Sprite Tuft(this Sprite s, float x, float y, float rx, float ry, int count, float size, Ramp ramp, float shade, int seed)
    {
        for (int i = 0; i < count; i++)
        {
            float a = Surface.Hash(i, 1, seed) * 2 * PI,
                r = Sqrt(Surface.Hash(i, 2, seed)),
                u = r * Cos(a),
                v = r * Sin(a);
            float depth = i / (float)count; // the first lie behind
            s.Leaf(x + u * rx, y + v * ry, -PI / 2 + 1.5f * u + (Surface.Hash(i, 3, seed) - .5f) * 1.4f, size * (.7f + .6f * Surface.Hash(i, 4, seed)), size * .55f, ramp,
                shade * (.45f + .55f * depth) + .07f * -v + .05f * (Surface.Hash(i, 5, seed) - .5f), 0);
        }
        return s;
    }

    /// <summary>Draws a hanging stalk with leaves along it.</summary>
    public static Sprite Liana(this Sprite s, float x, float y, float length, Ramp ramp, float shade, int seed)
    {
        for (int i = 0; i < length; i++)
        {
            float px = x + 1.6f * Sin(i * .13f + seed);
            s.Set((int)px, (int)y + i, ramp.Soft(shade - .1f), Sprite.PackLight(Surface.Upright, glow: 0));
            if (i % 5 == 2) s.Leaf(px, y + i, i % 2 == 0 ? -.7f : PI + .7f, 4 + 2 * Surface.Hash(i, seed), width: 2.6f, ramp, shade + .08f * Surface.Hash(i, seed, 2), 1);
        }
        return s;
    }

    /// <summary>Returns a larger picture with the same pivot, to paint around what was drawn.</summary>
    public static Sprite Grown(this Sprite s, int left, int up, int right, int down)
    {
        var r = new Sprite(s.W + left + right, s.H + up + down, s.PivotX + left, s.PivotY + up);
        r.Draw(s, r.PivotX, r.PivotY);
        return r;
    }
}
