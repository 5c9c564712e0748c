namespace Art;

/// <summary>
/// One sheet of the game: its name, its clips in the notation of ClipNotes, and who is drawn. Each figure declares its own beside itself, in a public static field.
/// </summary>
public record Cast(string Name, string ClipNotes, Creature Figure)
{
    /// <summary>All creatures, heroes first.</summary>
    public static IReadOnlyList<Cast> All => field ??= [.. from it in Declared.All<Cast>() orderby !it.It.IsHero, it.It.Name select it.It];

    public IReadOnlyList<Clip> Clips => LazyInitializer.EnsureInitialized(ref field, () => [.. Art.ClipNotes.Read(ClipNotes).Select(Fit)]); // made once for all threads

    /// <summary>Adds to a clip what depends on the figure: how far its steps carry, and whether it grows dark in death.</summary>
    Clip Fit(Clip it) => Figure.GaitOf(it.Motion) is { Ground: > 0 } gait ? it with { Ground = gait.Ground * Figure.Size }
        : it.Motion == "idle" && Figure is Hovering ? it with { Frames = 2 * it.Frames, Fps = 2 * it.Fps } // wings beat all the time, which needs more pictures
        : it with { GoesOut = !IsHero && Art.ClipNotes.FallsDown(it.Motion) };

    /// <summary>Heroes are seen from four sides, things that stand still only from the front, and all others from left and right.</summary>
    public bool IsHero => this is Hero;
    public bool IsFront { get; init; }
    public IReadOnlyList<Facing> Facings(Clip clip) => IsHero ? [Facing.Right, Facing.Left, Facing.Down, Facing.Up] : IsFront ? [Facing.Down]
        : clip.Ground > 0 && Figure.Size < 1.6f || Figure.Aims(clip.Motion) ? [Facing.Right, Facing.Left, Facing.RightUp, Facing.LeftUp, Facing.RightDown, Facing.LeftDown]
        : [Facing.Right, Facing.Left];
}

/// <summary>A hero. All heroes stand, run, and die in seven ways.</summary>
/// <param name="Mad">the event at the end of the fourth death</param>
public sealed record Hero(string Name, string ClipNotes, Creature Figure, string Mad = "OnDieEnd") : Cast(Name,
    $"Idle~(IdleEnd) IdleSpecial Run~(OnStepWalk,OnStepWalk)=sprint Hit@30() {ClipNotes} {Deaths(Mad)}", Figure)
{
    static string Deaths(string mad) => string.Join(' ', ((string[])["die", "dissolve", "burn", "mad", "poison", "freeze", "shock"])
        .Select((motion, i) => $"Death:{i}({(i == 3 ? mad : "OnDieEnd")})={motion}"));
}
