namespace Art.World;

/// <summary>Giants that tower over a room. Each is drawn in parts that share one point of the ground: the game moves them against each other, so that he breathes.</summary>
public static class Giants
{
    public const float Scale = 3;

    public static Sprite Draw(Action<Model> build, int w = 460, int h = 340, float pitch = 30, float scale = Scale)
    {
        var m = new Model();
        build(m);
        var s = new Renderer(pitch, 32 * scale) { GroundShade = 0 }.Render(m, w, h, w / 2, h * 3 / 4).Trim();
        for (int i = 0; i < s.Light.Length; i++) s.Light[i] = Sprite.RoughLight(s.Light[i]);
        return s;
    }

    /// <summary>Draws a giant in one piece, for a picture in which he is small. The pivot is the ground below him.</summary>
    public static Sprite Whole(float scale, params Action<Model>[] parts)
    {
        int w = (int)(190 * scale), h = (int)(140 * scale);
        var s = new Sprite(w, h, w / 2, h * 3 / 4);
        foreach (var part in parts) s.Draw(Draw(part, w, h, scale: scale), w / 2, h * 3 / 4);
        return s;
    }

    /// <summary>Draws pictures of an endless movement, by the part of it that is over.</summary>
    public static IEnumerable<(string, Sprite)> Strip(string name, int count, Action<Model, float> build, int w = 460, int h = 340, float pitch = 30) =>
        Enumerable.Range(0, count).AsParallel().AsOrdered().Select(i => ($"{name}{i}", Draw(m => build(m, (float)i / count), w, h, pitch)));

    /// <summary>Draws a heavy eyelid, which leaves a thread of light below it until it opens. The frame looks outwards.</summary>
    public static void HeavyEye(this Model m, Frame at, float r, float open, Material ball, Material lid, uint pupil)
    {
        Vector3 On(float x, float z) => at.Point(new(x * r, r * .92f * Sqrt(Max(.02f, 1 - .5f * x * x - .42f * z * z)), z * r));
        m.At(at).Part(.02f).Blob(default, new(r * 1.25f, r * .86f, r * 1.12f), lid with { Lift = lid.Lift + .03f });
        if (open > .1f)
        {
            m.Part().Blob(new(0, r * .10f, -r * .04f), new(r * 1.06f, r * .92f, r * .88f * open), ball);
            m.Mark(new(0, r * 1.1f, -r * .04f), pupil, r < .1f ? 1 : open > .5f ? 4 : 3, r < .1f || open <= .5f ? 1 : 2);
        }
        m.Part().TubeWorld([.. Enumerable.Range(0, 9).Select(i => (i - 4) / 4f).Select(x =>
            On(x * 1.12f, -(.10f + .88f * open) * (1 - x * x) - .22f * (1 - open) * (1 - x * x) - .04f))], r * .085f, r * .085f,
            open > .1f ? lid with { Lift = lid.Lift - .3f } : ball);
        m.Part(.02f).TubeWorld([.. Enumerable.Range(0, 9).Select(i => (i - 4) / 4f).Select(x => On(x * 1.18f, (.16f + .78f * open) * (1 - x * x) + .04f))], r * .17f, r * .17f,
            lid with { Lift = lid.Lift - .06f });
    }

    /// <summary>Draws a fold that follows the skin under it; places in the joint's coordinates, seen from `side`.</summary>
    public static void Fold(this Model m, Frame at, Vector3 side, float thick, Material skin, params Vector3[] places)
    {
        Vector3[] on = [.. Smooth(places, between: 4).Select(it => m.At(at).OnSurface(it, side).O)];
        m.Part(thick * .5f).TubeWorld(on, thick, thick * .5f, skin);
    }

    /// <summary>Adds points between these, which rounds off the corners.</summary>
    public static Vector3[] Smooth(IReadOnlyList<Vector3> p, int between)
    {
        Vector3 At(int i) => p[Math.Clamp(i, 0, p.Count - 1)];
        return [.. from i in Enumerable.Range(0, (p.Count - 1) * between + 1) let k = Math.Min(i / between, p.Count - 2) let t = i / (float)between - k
            select .5f * (2 * At(k) + (At(k + 1) - At(k - 1)) * t + (2 * At(k - 1) - 5 * At(k) + 4 * At(k + 1) - At(k + 2)) * t * t
                + (3 * At(k) - At(k - 1) - 3 * At(k + 1) + At(k + 2)) * t * t * t)];
    }
}
