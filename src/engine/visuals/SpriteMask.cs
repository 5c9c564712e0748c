namespace Engine;

/// <summary>An invisible sprite. Masked renderers are drawn only where it is not transparent.</summary>
public sealed class SpriteMask : Component
{
    internal static List<SpriteMask> All = [];

    public Sprite? Sprite { get; set; }
    public bool FlipX { get; set; }

    /// <summary>Repeats the sprite over an area of this size, in units, from its lower left corner.</summary>
    public Vector2? Tiled { get; set; }

    protected override void SwitchedOn() => All.Add(this);
    protected override void SwitchedOff() => All.Remove(this);
}
