namespace Engine;

/// <summary>Whatever is drawn in the world. Higher sorting layers, then higher orders, then younger ones are drawn later.</summary>
public abstract class Renderer : Component
{
    internal static List<Renderer> All = [];

    /// <summary>Multiplies the picture; above 1 it brightens.</summary>
    public Colour Colour { get; set; } = Colour.White;

    public int SortingLayer { get; set; }
    public int Order { get; set; }

    /// <summary>How far it shines by itself, whatever the lamps do, from 0 to 1.</summary>
    public float Glow { get; set; }

    /// <summary>Shows it only where a <see cref="SpriteMask"/> is.</summary>
    public bool IsMasked { get; set; }

    /// <summary>The upright rectangle of the world that it covers now.</summary>
    public abstract Bounds Bounds { get; }

    protected override void SwitchedOn() => All.Add(this);
    protected override void SwitchedOff() => All.RemoveAt(All.LastIndexOf(this)); // PERF: most that are switched off are young, and stand at the end
}
