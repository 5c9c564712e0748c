namespace LanternsBelow;

/// <summary>A line on the floor that says where something is about to strike, or where to stand. Words over people's heads do not cover it.</summary>
public sealed class FloorSign : Component
{
    /// <summary>How wide a sign can be that is left in sight: a larger one is seen on both sides of any words.</summary>
    const float Largest = 8;

    static List<FloorSign> all = [];

    Line line = null!;

    /// <summary>Adds what the signs cover on the screen.</summary>
    public static void AddSeen(List<Bounds> seen)
    {
        foreach (var it in all)
            if (it.line is { Enabled: true, Colour.A: > 0.1f, Bounds: var area } && area.Size.X < Largest)
                seen.Add(new(Canvas.FromWorld(area.Min), Canvas.FromWorld(area.Max)));
    }

    protected override void Wake() => line = Get<Line>()!;
    protected override void SwitchedOn() => all.Add(this);
    protected override void SwitchedOff() => all.Remove(this);
}
