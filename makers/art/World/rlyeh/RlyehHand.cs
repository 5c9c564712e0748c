namespace Art.World;

/// <summary>The giant hand of stone on which the last boss of R'lyeh is fought, and the print that it has left in the floor.</summary>
public static partial class RlyehRooms
{
    /// <summary>Draws a hand of stone, as large as the room.</summary>
    static Sprite StonePalm() => Flat(452, 456, (x, y) =>
    {
        y = 455 - y; // drawn upside down: the fingers point down the picture
        float shape = Palm(x, y);
        if (shape > 1) return default;
        if (shape > .95f) return new(Dawn, .02f);
        if (shape > .88f) return new(Dawn, y > 150 ? .54f : .24f, Height: 2);
        foreach (var (from, to, sag, wide) in ((Vector2, Vector2, float, float)[])
            [(new(120, 122), new(214, 284), 46, 4.2f), (new(112, 128), new(342, 196), 22, 3.6f), (new(150, 100), new(350, 122), 30, 3.6f), (new(258, 112), new(240, 250), -10, 2)])
        {
            Vector2 way = to - from, at = new(x, y);
            float along = Vector2.Dot(at - from, way) / way.LengthSquared();
            if (along is < 0 or > 1) continue;
            float off = ((at.X - from.X) * way.Y - (at.Y - from.Y) * way.X) / way.Length() + sag * Sin(PI * along) + 2 * Sin(along * 31),
                half = wide * Sqrt(Sin(PI * along));
            if (Abs(off) < half * .5f) return new(Palette.Eerie, .44f, Height: 0, Glow: .6f);
            if (Abs(off) < half + .6f) return new(Dawn, .10f);
            if (Abs(off) < half + 3) return new(Dawn, off > 0 ? .48f : .28f, Height: 1);
        }
        foreach (var (at, down, r) in ((int, int, int)[])[(112, 84, 26), (186, 62, 28), (266, 62, 28), (340, 86, 24), (112, 206, 50)]) // pads, with rings as on a thumb print
        {
            float far = Sqrt((x - at) * (x - at) + (y - down) * (y - down) * 1.3f);
            if (far < r) return new(Dawn, (far + 2 * Surface.Noise(x, y, 12, 3)) % 6 < 1.4f ? .30f : .42f - .05f * far / r, Height: .8f);
        }
        return new(Dawn, .36f + .05f * (Surface.Noise(x, y, 22, 2) - .5f) - (Surface.Noise(x + y * .4f, y * 2, 30, 8) > .72f ? .05f : 0), Height: .8f);
    });

    /// <summary>Returns how far a pixel is from the outline of a hand; below 1 is hand.</summary>
    static float Palm(int x, int y)
    {
        float shape = Ball(226, 176, 150, 104);
        foreach (var (at, down, r) in ((int, int, int)[])[(112, 78, 34), (186, 56, 36), (266, 56, 36), (340, 80, 32), (76, 190, 44), (54, 168, 28), (226, 290, 56), (228, 336, 40),
                (230, 380, 40), (232, 424, 42), (232, 472, 46)])
            shape += Ball(at, down, r, r) * .8f;
        return 1 / shape + .05f * (Surface.Noise(x, y + 200, 26, 5) - .5f);

        float Ball(float at, float down, float rx, float ry) => 1 / (.02f + (x - at) * (x - at) / (rx * rx) + (y - down) * (y - down) / (ry * ry));
    }

    /// <summary>Draws the print that the hand has left in the floor, with water in it.</summary>
    static Sprite HandPrint()
    {
        const int Beside = 40, Below = 108;
        var s = Flat(452 + 2 * Beside, 456 + Below, (x, y) =>
        {
            (x, y) = (x - Beside, 455 - y);
            if (!IsIn(x, y)) return IsIn(x + 2, y - 2) || IsIn(x - 2, y + 2) ? new(Dawn, IsIn(x - 2, y + 2) ? .40f : .14f, Height: 1) : default;
            if (!IsIn(x - 5, y + 6)) return new(Abyss, .02f); // its upper edge keeps the light off
            float wave = (y * .8f + 3 * Sin(x * .05f) + 900) % 26;
            if (!IsIn(x + 5, y - 6)) return new(Dawn, .24f);
            bool isWave = wave < 1.2f && Surface.Noise(x, y + 200, 24, 6) > .52f;
            return isWave ? new(Dawn, .46f, Height: 0, Glow: .25f) : new(Abyss, .12f + .05f * Surface.Noise(x, y + 200, 30, 4));
        });
        s.PivotY = 228;
        return s;

        static bool IsIn(int x, int y)
        {
            if (y > -20 && Palm(x, y) < 1) return true;
            foreach (var (from, to) in ((Vector2, Vector2)[])[(new(112, 78), new(88, -34)), (new(186, 56), new(178, -78)), (new(266, 56), new(274, -78)),
                (new(340, 80), new(362, -40)), (new(70, 180), new(-8, 128))])
            {
                Vector2 way = to - from, at = new Vector2(x, y) - from;
                float along = Math.Clamp(Vector2.Dot(at, way) / way.LengthSquared(), 0, 1), joint = Abs(Cos(along * 2.5f * PI));
                if ((at - way * along).Length() < 21 + 4 * joint - 4 * along) return true;
            }
            return false;
        }
    }
}
