namespace Art.World;

/// <summary>Pictures over a unit while something acts on it. Feet are at the pivot, a head is 48 pixels up.</summary>
public static class Statuses
{
    public static readonly Sheet Sheet = new("statuses", All);
    const int Frames = 10, Head = 46;

    static readonly string[] Star = ["..4..", "..5..", "45554", "..5..", "..4.."], SmallStar = [".4.", "454", ".4."], Plus = ["..4..", "..4..", "44544", "..4..", "..4.."],
        Up = ["...5...", "..545..", ".54345.", "543.345", "43...34"], Down = ["43...34", "543.345", ".54345.", "..545..", "...5..."];

    /// <summary>Thins the pictures out by kinds of units: a hero keeps his face, enemies stay apart in a crowd, and furniture is broad and low.</summary>
    static readonly (string Name, float Share, float Wide, float High, float Clear)[] Bearers = [("", 1, 1, 1, 6), ("enemy_", .6f, 1, 1, 0), ("thing_", 1, 1.5f, .55f, 0)];

    /// <summary>Returns, for each status, the opening and what goes on: the same swarm, which fades in and out or never ends.</summary>
    public static IEnumerable<(string, Sprite)> All() =>
        from bearer in Bearers
        from it in new (string Name, int Count, Action<Brush, int, float> Draw, bool HasMiddle)[]
        {
            ("acid", 12, Acid, false), ("fire", 16, Fire, false), ("poison", 11, Poison, false), ("mental", 12, Mental, true), ("electrical", 4, Current, true),
            ("ice", 13, Ice, false),
            ("debuff", 6, (b, i, t) => Arrow(b, i, 1 - t, Palette.Blood, Down), false), ("bleeding", 14, Blood, true), ("stun", 5, Stars, true), ("heal", 8, Heal, false),
            ("improvement", 6, (b, i, t) => Arrow(b, i, t, Palette.Gold, Up), false), ("invulnerable", 3, Shield, true), ("teleport", 16, Teleport, true),
        }
        from isLoop in new[] { false, true }
        where it.Name != "stun" || isLoop && bearer.Name == "" // stars are the same for everybody
        from frame in Enumerable.Range(0, Frames)
        let canvas = new Brush(96, 96, 48, 80) { Wide = bearer.Wide, High = bearer.High, Clear = it.HasMiddle ? 0 : bearer.Clear }
        select ($"{bearer.Name}{it.Name}{(isLoop ? "_loop" : "")}_{frame}", Swarm(canvas, it.HasMiddle ? it.Count : (int)(it.Count * bearer.Share), it.Draw, frame, isLoop));

    /// <summary>Draws a swarm whose members live from 0 to 1, one after another. An opening has them all once; a loop has always some.</summary>
    static Sprite Swarm(Brush b, int count, Action<Brush, int, float> draw, int frame, bool isLoop)
    {
        float now = frame / (float)Frames;
        for (int i = 0; i < count; i++)
        {
            float birth = i * .618f % 1, t = isLoop ? (now + birth) % 1 : (now + .06f - birth * .4f) / .6f;
            if (t is >= 0 and < 1 && !(isLoop && i % 3 == 2)) draw(b, i, t);
        }
        return b.Done;
    }

    /// <summary>Returns where the i-th of a swarm is: spread evenly, in no visible order.</summary>
    static float X(int i, float half) => (i * .7549f % 1 * 2 - 1) * half;
    static float Y(int i, float from, float to) => from + i * .5698f % 1 * (to - from);
    static int Fading(float t, int tone) => t switch { > .7f => tone - 2, > .4f => tone - 1, _ => tone };

    static void Acid(Brush b, int i, float t)
    {
        float x = X(i, 10), y = Y(i, 12, 44) - 10 * t * t;
        if (t < .7f) b.Line(x, y, x, y + 3 + 5 * t, Palette.Moss, tone: 3, glow: .5f).Ball(x, y, 1.3f + .8f * t, Palette.Moss, tone: 3, 2, .7f);
        else b.Ring(x, y, 2 + 8 * (t - .7f), 2 + 8 * (t - .7f), Palette.Moss, t > .85f ? 3 : 4, .5f);
    }

    static void Fire(Brush b, int i, float t)
    {
        float size = (1 - t) * 10 + 1, x = X(i, 11) * (1 - .3f * t), y = Y(i, -1, 30) + 18 * t, lean = X(i + 50, 4);
        b.Tongue(x, y, size, size * 1.7f, lean, Palette.Flame, t > .5f ? 1 : 2);
        if (t < .6f) b.Tongue(x, y, size * .5f, size, lean * .6f, Palette.Flame, 4);
    }

    static void Poison(Brush b, int i, float t)
    {
        float x = X(i, 11) + 2 * Sin(Tau * (t + i * .3f)), y = Y(i, 8, 36) + 18 * t, r = 1.4f + i % 3 * .8f;
        if (t < .85f) b.Ring(x, y, r, r, Palette.Teal, Fading(t, 4), .5f).Dot(x - r * .4f, y + r * .4f, Palette.Teal, tone: 5, glow: .7f);
        else b.Dot(x - 2, y, Palette.Teal, tone: 4, glow: .5f).Dot(x + 2, y + 1, Palette.Teal, tone: 4, glow: .5f);
    }

    static void Mental(Brush b, int i, float t)
    {
        for (int k = 0; k < 5; k++) // a wisp with a tail
        {
            float at = t - k * .035f, turn = Tau * (at * 1.2f + i / 12f), r = 15 - 9 * at;
            if (at >= 0) b.Ball(r * Cos(turn), Head - 4 + r * .55f * Sin(turn) + 6 * at, 1.8f - k * .35f, Palette.Violet, 4 - k / 2, 1, .8f);
        }
    }

    static void Current(Brush b, int i, float t)
    {
        int jolt = i * 17 + (int)(t * 5); // another way every second frame
        float x = X(jolt, 11), y = Y(i, 30, 48);
        for (int k = 0; k < 5; k++)
        {
            float nx = X(jolt * 7 + k, 12), ny = y - 5 - 4 * Surface.Hash(jolt, k);
            b.Line(x, y, nx, ny, Palette.Eerie, k % 2 == 0 ? 5 : 4);
            (x, y) = (nx, ny);
        }
    }

    static void Ice(Brush b, int i, float t)
    {
        if (i % 2 == 0) b.Tongue(X(i, 13), -1, 6, (9 + i % 4 * 3) * Min(1, t * 3) * Min(1, 3 - 3 * t), X(i, 6), Palette.Frost, i % 4 == 0 ? 3 : 4, .45f);
        else b.Sign(X(i, 13) + 2 * Sin(Tau * t), Y(i, 20, 50) - 14 * t, Palette.Frost, .7f, i % 3 == 1 ? SmallStar : ["5"]);
    }

    static void Arrow(Brush b, int i, float t, Ramp ramp, string[] sign) => b.Sign((i % 2 * 2 - 1) * (9 + i), 4 + i * 4 + 26 * t, ramp, .8f, sign);

    static void Blood(Brush b, int i, float t)
    {
        float way = i % 2 * 2 - 1, x = way * (3 + 9 * Surface.Hash(i, 2) * t), y = 28 + 10 * t - 42 * t * t + X(i, 4);
        if (y > 1) b.Line(x, y, x - way, y + 3, Palette.Blood, tone: 4, glow: .15f).Ball(x, y, 1.3f, Palette.Blood, tone: 3, 1, .15f);
        else b.Line(x - 3, 0, x + 3, 0, Palette.Blood, tone: 3, glow: .1f).Line(x - 1, 1, x + 1, 1, Palette.Blood, tone: 4, glow: .1f);
    }

    static void Stars(Brush b, int i, float t)
    {
        float turn = Tau * (t + i / 5f);
        b.Sign(12 * Cos(turn), Head + 8 + 3 * Sin(turn), Palette.Gold, .9f, Sin(turn) > .3f ? SmallStar : Star);
    }

    static void Heal(Brush b, int i, float t) => b.Sign(X(i, 14), Y(i, 2, 26) + 24 * t, i % 3 == 0 ? Palette.Moss : Palette.Teal, .8f, t > .8f ? SmallStar : Plus);

    static void Shield(Brush b, int i, float t)
    {
        float r = 10 + 10 * t;
        b.Ring(0, 25, r, r * 1.5f, Palette.Steel, Fading(t, 5), .9f);
        for (int k = 0; k < 3; k++) b.Dot(r * Cos(i * 2 + k * 2.1f), 25 + r * 1.5f * Sin(i * 2 + k * 2.1f), Palette.Gold, tone: 5);
    }

    static void Teleport(Brush b, int i, float t)
    {
        float x = X(i, 12) * (1 - t), y = Y(i, 0, 30) + 40 * t * t;
        b.Line(x, y, x, y + 4 + 12 * t, Palette.Eerie, Fading(t, 5));
        if (i == 0) b.Ring(0, 1, 14 * (1 - t), 5 * (1 - t), Palette.Eerie, 4);
    }
}
