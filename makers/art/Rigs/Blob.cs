namespace Art;

/// <summary>Bodies of slime: lumps that melt together, creep, lash out, sink into the floor and leave a puddle. Subclasses say where the lumps are and what sits on them.</summary>
public abstract class Blob : Creature
{
    protected abstract Material Slime { get; }
    protected abstract (float X, float Y, float Z, float R)[] Lumps { get; }
    protected virtual float Melt => .16f;
    protected virtual float Wobble => .04f;
    protected virtual bool IsRooted => false; // its lower end stays in place when it leans forward

    /// <summary>Returns how it moves, in its own way or as all others.</summary>
    protected virtual Act Moves(string motion, float t) => Act.Of(motion, t);

    /// <summary>Draws eyes, mouths, bones: spots on the skin come from Spot.</summary>
    protected abstract void Dress(Model m, Frame root, Act act, float flat);

    public override void Build(Model m, Frame root, string clip, float t)
    {
        var act = Moves(clip, t);
        float ph = act.Phase,
            flat = act.Flat * (1 - .5f * act.Fall),
            spread = 1 / Sqrt(Max(.3f, flat)),
            deep = Min(1, Max(act.Sink, act.Fall * .78f));
        if (clip is "idle" or "run") flat *= 1 + .05f * Sin(ph);
        float Wob(int i) => Wobble * Sin(ph + i * 2.1f);
        float tall = Lumps.Max(l => l.Z + l.R);
        if (act.Sink > 1) return;
        if (deep > 0) // what is left on the floor
        {
            float pool = Min(1, deep * 2.5f) * Lumps.Max(l => l.R + Abs(l.X)) * .85f;
            Spill(m, root, pool);
            if (act.Fall > .6f) DrawRemains(m, root, pool);
            if (deep > .8f) { m.Part().Ball(new(.15f * pool, .1f, .03f), .05f + .03f * Sin(ph * 2), Slime); return; }
        }
        m.At(root.Move(.03f * act.Shake, 0, -deep * tall * 1.05f)).Part(Melt);
        for (int i = 0; i < Lumps.Length; i++)
        {
            var (x, y, z, r) = Lumps[i];
            float reach = act.Forward * (IsRooted ? z / tall : 1 + 1.2f * Max(0, y)) + act.Stride * .12f * Sin(ph - y * 2.5f);
            m.Ball(new((x + Wob(i)) * spread, (y + Wob(i + 3)) * spread + reach, (z + Wob(i + 5) * .6f) * flat + act.Up * .4f), r * (.82f + .18f * flat), Slime);
        }
        Dress(m, root.Move(0, act.Forward, -deep * tall * 1.05f), act, flat);
        Act.DrawSplash(m, root.Move(0, act.Forward + Lumps.Max(l => l.Y + l.R) * 1.1f, tall * .45f), clip, t, .7f + .5f * tall, Slime with { Lift = Slime.Lift + .14f });
    }

    /// <summary>Draws a pool with a ragged edge, lighter where it is deep, and what splashed around it.</summary>
    void Spill(Model m, Frame root, float pool)
    {
        Material wet = Slime with { Lift = Slime.Lift - .14f }, deep = Slime with { Lift = Slime.Lift + .06f };
        m.At(root).Part(.08f).Blob(new(0, 0, -.01f), new(pool * .92f, pool * .85f, .05f), wet);
        for (int i = 0; i < 7; i++)
        {
            float far = pool * (.74f + .13f * (i * 3 % 4)), size = pool * (.34f - .06f * (i * 3 % 4));
            m.Blob(new(far * Sin(i * .9f), far * Cos(i * .9f), -.01f), new(size, size * .9f, .04f), wet);
        }
        m.Part(.05f).Blob(new(-.10f * pool, .05f * pool, .02f), new(pool * .60f, pool * .52f, .05f), deep).Blob(new(.35f * pool, -.22f * pool, .02f),
            new(pool * .34f, pool * .28f, .05f), deep);
        for (int i = 0; i < 3; i++) m.Part().Blob(new(pool * 1.3f * Sin(i * 2.2f + .5f), pool * 1.3f * Cos(i * 2.2f + .5f), 0), new(.06f, .05f, .03f), wet);
    }

    /// <summary>Draws what is left in the pool of a dead body, such as bones.</summary>
    protected virtual void DrawRemains(Model m, Frame root, float pool) { }

    /// <summary>Returns the spot of the skin that is seen from `turn` around the heap at this height.</summary>
    protected static Frame Spot(Model m, Frame root, float turn, float up) => m.At(root).OnSurface(new(0, 0, up), new(-Sin(turn), Cos(turn), .15f));
}

/// <summary>Things that grow on bodies which have no head.</summary>
public static class Growths
{
    static readonly Material Gum = new(Palette.Blood, Gloss: .2f), Pit = new(Palette.Blood, Lift: -.55f);

    public static void Eye(this Model m, Frame at, float r, Material ball, Material lid, float open = 1)
    {
        m.At(at).Part().Blob(new(0, -.02f, .01f), new(r * 1.3f, r * .7f, r * 1.25f), lid);
        if (open < .25f) return;
        m.Part().Blob(new(0, r * .15f, 0), new(r, r, r * open), ball).Mark(new(0, r * 1.15f, 0), Palette.Ink, r > .085f ? 2 : 1, r > .085f ? 3 : 2);
    }

    public static void Maw(this Model m, Frame at, float w, float open)
    {
        m.At(at).Part().Blob(default, new(w, .07f, open + .045f), Gum).Part().Blob(new(0, .035f, 0), new(w * .82f, .06f, open), Pit);
        for (float x = -.6f; x <= .61f; x += .4f) m.Mark(new(x * w, .10f, open * .75f), Palette.Bone[5], 1, 2).Mark(new((x + .2f) * w, .10f, -open * .7f), Palette.Bone[4]);
    }
}
