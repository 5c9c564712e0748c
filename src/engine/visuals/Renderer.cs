namespace Engine;

/// <summary>Something that is drawn in the world. Higher sorting layers are drawn later, then higher orders, then younger renderers.</summary>
public abstract class Renderer : Component
{
    internal static List<Renderer> All = [];

    /// <summary>Multiplies the picture; above 1 it brightens.</summary>
    public Colour Colour { get; set; } = Colour.White;

    /// <summary>From -128 to 127. Up to 0 it belongs to the floor; above that, it stands on the floor and can cover things.</summary>
    public int SortingLayer { get; set; }
    public int Order { get; set; }

    /// <summary>How much it shines by itself, without lamps, from 0 to 1.</summary>
    public float Glow { get; set; }

    /// <summary>Shows it only where a <see cref="SpriteMask"/> is.</summary>
    public bool IsMasked { get; set; }

    /// <summary>The upright rectangle of the world that it covers now.</summary>
    public abstract Bounds Bounds { get; }

    protected override void SwitchedOn() => All.Add(this);
    protected override void SwitchedOff() => All.RemoveAt(All.LastIndexOf(this)); // PERF: most that are switched off are young, and stand at the end
}
