namespace LanternsBelow;

/// <summary>A line on the floor that shows where a blow will hit, or where to stand. Words over heads are placed so that they do not cover it.</summary>
public sealed class FloorSign : Component
{
    const float LargestWidth = 8; // tiles; words may cover wider signs, which are still seen to their left and right

    static List<FloorSign> all = [];

    Line line = null!;

    /// <summary>Adds what the signs cover on the screen.</summary>
    public static void AddSeen(List<Bounds> seen)
    {
        foreach (var it in all)
            if (it.line is { Enabled: true, Colour.A: > 0.1f, Bounds: var area } && area.Size.X < LargestWidth)
                seen.Add(new(Canvas.FromWorld(area.Min), Canvas.FromWorld(area.Max)));
    }

    protected override void Wake() => line = Get<Line>()!;
    protected override void SwitchedOn() => all.Add(this);
    protected override void SwitchedOff() => all.Remove(this);
}
