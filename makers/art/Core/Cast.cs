namespace Art;

/// <summary>
/// One sheet of the game: its name, its clips in the notation of ClipNotes, and who is drawn. Each figure declares its own beside itself, in a public static field.
/// </summary>
public record Cast(string Name, string ClipNotes, Creature Figure)
{
    /// <summary>All creatures, heroes first.</summary>
    public static IReadOnlyList<Cast> All => field ??= [.. from it in Declared.All<Cast>() orderby !it.It.IsHero, it.It.Name select it.It];

    public IReadOnlyList<Clip> Clips => LazyInitializer.EnsureInitialized(ref field, () => [.. Art.ClipNotes.Read(ClipNotes).Select(Fit)]); // made once for all threads

    /// <summary>
    /// Adds to a clip what depends on the figure: how far its steps carry, more pictures for wings that beat while it waits, and whether it grows dark in death.
    /// </summary>
    Clip Fit(Clip it)
    {
        if (Figure.GaitOf(it.Motion) is { Ground: > 0 } gait) return it with { Ground = gait.Ground * Figure.Size };
        if (it.Motion == "idle" && Figure is Hovering) return it with { Frames = 2 * it.Frames, Fps = 2 * it.Fps };
        return it with { GoesOut = !IsHero && Art.ClipNotes.FallsDown(it.Motion) };
    }

    public bool IsHero => this is Hero;

    /// <summary>Whether it is only seen from the front, since it never turns.</summary>
    public bool IsFront { get; init; }

    public IReadOnlyList<Facing> Facings(Clip clip)
    {
        const float Large = 1.6f; // such figures look to the side also while they walk up or down
        if (IsHero) return [Facing.Right, Facing.Left, Facing.Down, Facing.Up];
        if (IsFront) return [Facing.Down];
        bool isSteep = clip.Ground > 0 && Figure.Size < Large || Figure.Aims(clip.Motion);
        return isSteep ? [Facing.Right, Facing.Left, Facing.RightUp, Facing.LeftUp, Facing.RightDown, Facing.LeftDown] : [Facing.Right, Facing.Left];
    }
}

/// <summary>A hero. All heroes stand, run, and die in seven ways.</summary>
/// <param name="Mad">the event at the end of the fourth death</param>
public sealed record Hero(string Name, string ClipNotes, Creature Figure, string Mad = "OnDieEnd") : Cast(Name,
    $"Idle~(IdleEnd) IdleSpecial Run~(OnStepWalk,OnStepWalk)=sprint Hit@30() {ClipNotes} {Deaths(Mad)}", Figure)
{
    static string Deaths(string mad) => string.Join(' ', ((string[])["die", "dissolve", "burn", "mad", "poison", "freeze", "shock"])
        .Select((motion, i) => $"Death:{i}({(i == 3 ? mad : "OnDieEnd")})={motion}"));
}
