namespace LanternsBelow;

/// <summary>A line around a thing that the hero can use now. It follows the sprite by itself.</summary>
public sealed class SpriteOutline : Component
{
    public Colour color = Colour.White;

    /// <summary>In pixels.</summary>
    public int sizeOutline = 1;
    public SpriteRenderer? source;

    public void SetActive(bool isActive)
    {
        source ??= Get<SpriteRenderer>();
        if (source == null) return;
        (source.Outline, source.OutlineWidth) = (isActive ? color : null, sizeOutline);
    }
}
