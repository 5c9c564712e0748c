namespace Art.World;

/// <summary>Shots, their ends, and debris. Everything that flies points to the right, its pivot in its middle.</summary>
public static class Shots
{
    public static readonly Sheet Sheet = new("shots", All);

    public static IEnumerable<(string, Sprite)> All() =>
    [
        ("shot_lead", Streak(Palette.Gold, 9, 1)), ("shot_heavy", Streak(Palette.Gold, 13, 2)), ("shot_nail", Streak(Palette.Steel, 7, 1)), ("shot_slug", Slug()),
        ("shot_fire", Comet(Palette.Flame)), ("shot_acid", Comet(Palette.Moss)), ("shot_poison", Comet(Palette.Teal)), ("shot_ice", Comet(Palette.Frost)),
        ("shot_current", Comet(Palette.Eerie)), ("shot_dark", Comet(Palette.Violet)), ("shot_light", Comet(Palette.Gold)),
        ("shot_rocket", New(24, 12).Line(-5, 1, 4, 1, Palette.Steel, tone: 4, glow: 0).Line(-5, 0, 6, 0, Palette.Steel, tone: 3, glow: 0).Line(-5, -1, 4, -1, Palette.Steel, 2, 0)
            .Dot(6, 0, Palette.Blood, tone: 4, glow: .2f).Ball(-8, 0, 2, Palette.Flame, tone: 4).Done),
        ("shot_harpoon", New(28, 8).Line(-11, 0, 8, 0, Palette.Wood, tone: 4, glow: 0).Line(7, 2, 11, 0, Palette.Steel, 5, .2f).Line(7, -2, 11, 0, Palette.Steel, 4, .2f).Done),
        .. Knives(),
        .. Burst("fire", Palette.Flame, Palette.Felt), .. Burst("acid", Palette.Moss, Palette.Moss), .. Burst("ice", Palette.Frost, Palette.Steel),
        .. Burst("dark", Palette.Violet, Palette.Violet), .. Burst("current", Palette.Eerie, Palette.Ooze),
        .. Burst("light", Palette.Bone, Palette.Pale),
        ("soot", Soot()), ("debris_wood", Debris(Palette.Wood, 1)), ("debris_stone", Rubble()), ("debris_cloth", Debris(Palette.Felt, 3)),
        ("debris_glass", DebrisOfGlass()), ("debris_metal", Debris(Palette.Steel, 4)), .. Enumerable.Range(0, 3).Select(i => ($"stave_{i}", Stave(i))),
        ("stone", Lump(New(16, 16), 0, 0, 6.4f).Done), ("stone_small", Lump(New(16, 16), 0, 0, 4.6f).Done),
        .. Enumerable.Range(0, 4).Select(i => ($"saw_{i}", Saw(i))), .. Jet("flame", Palette.Flame), .. Jet("jet_current", Palette.Eerie), .. Jet("jet_acid", Palette.Moss),
        .. Clip("thorn", 12, Thorn),
        .. from piece in Enumerable.Range(0, 4) from one in Clip($"frost{piece}", 8, (b, t) => Frost(b, t, piece)) select one,
        .. Clip("shield", 8, (b, t) => Bubble(b, (t + .125f) * (t + .125f), t)), .. Clip("shield_hold", 12, (b, t) => Bubble(b, 1, t)),
        .. Clip("mind_lost", 10, (b, t) => Mind(b, t)), .. Clip("mind_won", 10, (b, t) => Mind(b, 1 - t)),
    ];

    static Brush New(int w, int h) => new(w, h, w / 2, h / 2);

    /// <summary>Draws each kind of knife that the Thief throws, by the name of the sheaf in her pocket.</summary>
    static IEnumerable<(string, Sprite)> Knives() =>
    [
        ("Throwing Knives", New(24, 12).Line(-7, 0, -3, 0, Palette.Blood, tone: 3, glow: 0).Line(-2, -1, -2, 1, Palette.Gold, tone: 3, 0).Line(-1, 0, 7, 0, Palette.Steel, 5, .2f)
            .Line(-1, -1, 4, -1, Palette.Steel, tone: 3, glow: 0).Done),
        ("Ice Picks", New(24, 12).Line(-7, 0, -2, 0, Palette.Wood, tone: 4, glow: 0).Line(-7, -1, -2, -1, Palette.Wood, tone: 2, 0).Line(-1, 0, 7, 0, Palette.Frost, 5, .4f).Done),
        ("Hatpins", New(24, 12).Line(-5, 0, 8, 0, Palette.Steel, tone: 5, glow: .2f).Ball(-6, 0, 1.6f, Palette.Moss, tone: 4, 1, .2f).Done),
        ("Playing Cards", Card()),
        ("Exploding Cigar", New(24, 12).Line(-6, 0, 4, 0, Palette.Leather, tone: 4, glow: 0).Line(-6, -1, 4, -1, Palette.Leather, 2, 0).Line(-4, -1, -4, 0, Palette.Gold, 4, 0)
            .Ball(6, 0, 1.6f, Palette.Flame, tone: 4, 1).Done),
        ("Silver Spoons", New(24, 12).Line(-7, 0, 2, 0, Palette.Steel, tone: 4, glow: .1f).Ball(5, 0, 2.2f, Palette.Steel, tone: 5, 2, .2f).Done),
    ];

    static Sprite Card()
    {
        var b = New(24, 12);
        for (int y = -3; y <= 2; y++) b.Line(-4, y, 4, y, Palette.Pale, y == -3 ? 3 : 5, glow: 0);
        return b.Dot(0, 0, Palette.Blood, tone: 3, glow: 0).Dot(-1, 0, Palette.Blood, tone: 3, glow: 0).Dot(0, -1, Palette.Blood, tone: 2, glow: 0).Dot(-3, 2, Palette.Blood, 3, 0)
            .Dot(3, -3, Palette.Blood, tone: 3, glow: 0).Done;
    }

    static IEnumerable<(string, Sprite)> Clip(string name, int frames, Action<Brush, float> draw)
    {
        for (int i = 0; i < frames; i++)
        {
            var b = New(160, 160);
            draw(b, i / (float)frames);
            yield return ($"{name}_{i}", b.Done);
        }
    }

    static Sprite Streak(Ramp ramp, int length, int width)
    {
        var b = New(24, 8);
        for (int i = 0; i < length; i++)
            for (int j = 0; j < width; j++) b.Dot(length / 2 - i, j, ramp, 5 - 4 * i / length);
        return b.Dot(length / 2 + 1, 0, ramp, tone: 5).Done;
    }

    /// <summary>Draws an enemy's shot: so large and hot that it is seen.</summary>
    static Sprite Slug()
    {
        var b = New(24, 12);
        for (int i = 8; i > 0; i--) b.Ball(-i, 0, 2.6f * (1 - i / 9f), Palette.Blood, i < 4 ? 4 : 2, 0);
        return Rimmed(b.Ball(0, 0, 3.6f, Palette.Blood, tone: 3, 0).Ball(0, 0, 2.6f, Palette.Flame, tone: 4, 1, 0).Dot(0, 0, Palette.Gold, tone: 5).Dot(1, 0, Palette.Gold, tone: 5)
            .Dot(1, 1, Palette.Gold, tone: 5).Done);
    }

    /// <summary>Adds a dark rim, which shows a shot on sand and snow, too.</summary>
    static Sprite Rimmed(Sprite shot)
    {
        var it = new Sprite(shot.W, shot.H, shot.PivotX, shot.PivotY);
        for (int y = 0; y < it.H; y++)
            for (int x = 0; x < it.W; x++)
                if (shot.Solid(x - 1, y) || shot.Solid(x + 1, y) || shot.Solid(x, y - 1) || shot.Solid(x, y + 1)) it.Set(x, y, Palette.Ink, Sprite.PackLight(default, glow: 0));
        it.Draw(shot, it.PivotX, it.PivotY);
        return it;
    }

    static Sprite Comet(Ramp ramp)
    {
        var b = New(32, 16);
        for (int i = 12; i >= 0; i--) b.Ball(-i, Sin(i * 1.3f), 3.2f * (1 - i / 14f), ramp, 3 - i / 5, 0);
        return Rimmed(b.Ball(0, 0, 3.2f, ramp, tone: 3, 2).Dot(1, 1, ramp, tone: 5).Done);
    }

    /// <summary>Draws where a spell ends: a small explosion in its colours.</summary>
    static IEnumerable<(string, Sprite)> Burst(string name, Ramp ramp, Ramp smoke) => Enumerable.Range(0, 7)
        .Select(i => ($"burst_{name}_{i}", Visuals.Draw(26, 24, (x, y) => Visuals.Blast(ramp, smoke, 17, x, y, i / 7f))));

    /// <summary>Draws splinters of a frame, and shards of glass.</summary>
    static Sprite DebrisOfGlass()
    {
        var b = New(64, 48);
        for (int i = 0; i < 26; i++)
        {
            float x = (Surface.Hash(i, 5) - .5f) * 40, y = (Surface.Hash(i, 6) - .5f) * 18, size = 1 + 2.5f * Surface.Hash(i, 7);
            if (i % 5 == 0) b.Line(x - 4, y, x + 4, y + 2, Palette.Wood, tone: 1, glow: 0).Line(x - 4, y + 1, x + 4, y + 3, Palette.Wood, tone: 3, glow: 0);
            else b.Line(x, y, x + size, y, Palette.Teal, tone: 2, glow: 0).Line(x + 1, y + 1, x + size, y + 1, Palette.Teal, 4, .1f).Dot(x + size, y + 1, Palette.Steel, 5, .3f);
        }
        return b.Done;
    }

    /// <summary>Draws boards and splinters, flat on the floor.</summary>
    static Sprite Debris(Ramp ramp, int seed)
    {
        var b = New(64, 48);
        for (int i = 0; i < 11; i++)
        {
            float x = (Surface.Hash(i, seed) - .5f) * 38,
                y = (Surface.Hash(i, seed, 1) - .5f) * 18,
                size = Surface.Hash(i, seed, 3);
            Splinter(b, x, y, turn: PI * Surface.Hash(i, seed, 2), reach: 2 + 5 * size, breadth: 1.2f + size, bend: 0, ramp);
        }
        return b.Done;
    }

    static Sprite Rubble()
    {
        var b = New(64, 48);
        for (int i = 0; i < 12; i++) Lump(b, (Surface.Hash(i, 2) - .5f) * 36, (.5f - i / 11f) * 16, 1.6f + 2.8f * Surface.Hash(i, 2, 1));
        return b.Done;
    }

    /// <summary>Draws a stone with corners, lit from above.</summary>
    static Brush Lump(Brush b, float x, float y, float size)
    {
        for (int j = -7; j <= 7; j++)
            for (int i = -7; i <= 7; i++)
            {
                float far = Max(Max(Abs(i), Abs(j) * 1.2f), (Abs(i + .4f * j) + Abs(j)) * .8f);
                if (far > size) continue;
                b.Dot(x + i, y + j, Palette.Stone, far > size - 1 ? 0 : j + i * .5f > size * .25f ? 5 : j - i * .3f > -size * .3f ? 3 : 2, glow: 0);
            }
        return b;
    }

    /// <summary>Draws a charred stave of a keg, with or without its hoop.</summary>
    static Sprite Stave(int number)
    {
        var b = New(32, 24);
        Splinter(b, 0, 0, turn: .3f + 1.1f * number, reach: 10 - number, breadth: 2.6f, bend: 2.5f, Palette.Wood);
        return (number == 0 ? b.Line(-5, -5, -7, 1, Palette.Steel, tone: 4, glow: .1f) : b).Done;
    }

    /// <summary>Draws a splinter that lies on the floor, dark at its ends and on the side away from the light.</summary>
    static void Splinter(Brush b, float x, float y, float turn, float reach, float breadth, float bend, Ramp ramp)
    {
        var (sin, cos) = (Sin(turn), Cos(turn));
        for (float py = Floor(y - reach) - 3; py <= y + reach + 3; py++)
            for (float px = Floor(x - reach) - 3; px <= x + reach + 3; px++)
            {
                float dx = px - x, dy = (py - y) * 1.4f, along = dx * cos + dy * sin, across = dy * cos - dx * sin;
                across += bend * (along * along / (reach * reach) - .5f);
                if (Abs(along) > reach || Abs(across) > breadth) continue;
                float lit = across * (cos >= 0 ? 1 : -1) / breadth;
                b.Dot(px, py, ramp, Abs(along) > reach - 1.5f || lit < -.5f ? 0 : lit > .3f ? 4 : 2, glow: 0);
            }
    }

    static Sprite Soot()
    {
        var b = New(96, 64);
        for (int y = -22; y <= 22; y++)
            for (int x = -34; x <= 34; x++)
                if (Sqrt(x * x / 1100f + y * y / 460f) + .5f * Surface.Noise(x + 50, y + 50, 7) < .95f + .25f * Surface.Hash(x, y))
                    b.Dot(x, y, Palette.Night, Surface.Hash(x, y, 3) > .8f ? 1 : 0, glow: 0);
        return b.Done;
    }

    /// <summary>Draws a jet out of a nozzle to the right, two tiles long: a thin hot root, rolling billows, and torn ends that drift on when the nozzle is shut.</summary>
    static IEnumerable<(string, Sprite)> Jet(string name, Ramp ramp)
    {
        const int Frames = 8, Length = 72, Half = 19;
        for (int i = 0; i < Frames; i++)
        {
            float t = i / (float)Frames, reach = Min(.9f, .3f + t * 2.6f), gone = Max(0, t * 2.3f - 1.25f);
            var s = Surface.Paint(Length, 2 * Half, Surface.Flat, (x, y) =>
            {
                float far = (x + .5f) / Length,
                    side = (y + .5f - Half) - 2.2f * far * Sin(far * 7 - i * 1.4f),
                    width = 1.8f + 18 * far * (1.15f - .45f * far);
                float roll = .62f * Surface.Noise(x + 400 - i * 11, y * 1.3f + 90, 9, 17) + .38f * Surface.Noise(x + 500 - i * 15, y * 1.5f + 90, 4, 18);
                float edge = 1 - Abs(side) / width,
                    heat = edge * 1.25f - .66f * far - .3f * t + (roll - .5f) * 1.5f * (.25f + far),
                    end = Min(reach - far, far - gone) * 6 + (roll - .42f) * 1.6f;
                return edge < 0 || heat < .04f || end < 0 ? default : new(ramp, Min(1, .16f + .95f * Min(heat, end + .3f)), Height: 0, Glow: 1);
            });
            s.PivotAt(0, Half);
            yield return ($"{name}_{i}", s.Trim());
        }
    }

    /// <summary>Draws the blade of the chainsaw, whose teeth run round it.</summary>
    static Sprite Saw(int frame)
    {
        const int Length = 58, Edge = 3;
        Brush b = new(80, 24, 0, 12);
        for (int y = -Edge; y <= Edge; y++)
            b.Line(0, y, Length - y * y / 2, y, Palette.Steel, Abs(y) == Edge ? 0 : Abs(y) == Edge - 1 ? 1 : y switch { 0 => 2, > 0 => 4, _ => 3 }, glow: 0);
        for (int x = 0; x < Length - 8; x += 4)
            b.Line(x + frame, Edge + 1, x + frame + 1, Edge + 1, Palette.Steel, tone: 5, glow: .2f).Line(x + 3 - frame, -Edge - 1, x + 4 - frame, -Edge - 1, Palette.Steel, 4, .2f);
        for (int i = 0; i < 7; i++)
            b.Dot(Length - 6 + 22 * Surface.Hash(i, frame, 1), (Surface.Hash(i, frame, 2) - .5f) * 20, Palette.Flame, tone: 5, glow: 1);
        return b.Done;
    }

    static void Thorn(Brush b, float t)
    {
        float up = t switch { < .4f => 0, < .55f => (t - .4f) / .15f, < .8f => 1, _ => 1 - (t - .8f) / .2f };
        b.Ring(0, 0, 4 + 8 * Min(1, t * 2.5f), 2 + 3 * Min(1, t * 2.5f), Palette.Stone, 1, 0).Ring(0, 0, 8 * Min(1, t * 2), 3 * Min(1, t * 2), Palette.Moss, t < .4f ? 4 : 2, .6f);
        if (up == 0) return;
        foreach (var (x, width, height, curl) in new[] { (-8f, 5f, 22f, 4f), (8f, 5f, 25f, -4f), (0f, 8f, 36f, 3f) }) Root(b, x, width, height * up, curl);
    }

    /// <summary>Draws a root that winds up out of the ground, lit from the left, with a pale point.</summary>
    static void Root(Brush b, float x, float width, float height, float curl)
    {
        for (int j = 0; j <= height; j++)
        {
            float part = j / height, half = .5f + width / 2 * (1 - part * part), middle = x + curl * Sin(part * 4.5f);
            var ramp = part > .7f ? Palette.Bone : Palette.Bark;
            for (float i = -half - 1; i <= half + 1; i++)
                b.Dot(middle + i, j, ramp, Abs(i) > half ? 0 : i < -half * .2f ? 4 : i < half * .5f && j % 6 > 1 ? 3 : 2, glow: 0);
        }
    }

    /// <summary>Draws ice that grows around a body in four pieces: left and right at the feet, the middle, the head.</summary>
    static void Frost(Brush b, float t, int piece)
    {
        var (x, y, count) = piece switch { 0 => (-7, 0, 4), 1 => (7, 0, 4), 2 => (0, 14, 5), _ => (0, 32, 4) };
        for (int i = 0; i < count; i++)
        {
            float lean = (i - (count - 1) / 2f) * 4, grown = Min(1, (t + .13f) * 1.4f - i * .1f);
            if (grown > 0) b.Tongue(x + lean, y, 7 * grown, (14 + 8 * Surface.Hash(i, piece)) * grown, lean * .6f, Palette.Frost, i % 2 == 0 ? 4 : 3, .35f);
        }
    }

    /// <summary>Draws a thought that leaves a head, or comes back.</summary>
    static void Mind(Brush b, float t)
    {
        for (int i = 0; i < 7; i++)
        {
            float at = t * (1 + .3f * Surface.Hash(i, 2)), turn = i * .9f + at * 3;
            if (at < 1) b.Ball((3 + 12 * at) * Cos(turn), 46 + 22 * at + 3 * Sin(turn), 2.4f * (1 - at * .7f), Palette.Violet, at > .6f ? 3 : 4, 1, .8f);
        }
    }

    /// <summary>Draws a bubble around a whole body: a thin skin, and light that runs over it.</summary>
    static void Bubble(Brush b, float grown, float t)
    {
        float rx = 20 * grown, ry = 30 * grown;
        b.Ring(0, 25, rx, ry, Palette.Eerie, 3, .8f);
        for (int i = 0; i < 26; i++)
        {
            float turn = Tau * (t + i / 90f), tone = i / 26f;
            b.Dot(rx * Cos(turn), 25 + ry * Sin(turn), Palette.Eerie, 3 + (int)(tone * 2.9f)).Dot(-rx * Cos(turn), 25 - ry * Sin(turn), Palette.Eerie, 3 + (int)(tone * 2.9f));
        }
        for (int i = 0; i < 9; i++) b.Dot(-rx * .62f + i * .8f, 25 + ry * .5f + i * 1.3f * grown, Palette.Eerie, tone: 4, glow: .7f);
    }
}
