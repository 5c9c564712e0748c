namespace LanternsBelow;

/// <summary>A line around a thing that the hero can use now. It follows the sprite by itself.</summary>
public sealed class SpriteOutline : Component
{
    public Colour color = Colour.White;
    public int sizeOutline = 1; // the width of the line in pixels
    public SpriteRenderer? source;

    public void SetActive(bool isActive)
    {
        source ??= Get<SpriteRenderer>();
        if (source == null) return;
        source.Outline = isActive ? color : null;
        source.OutlineWidth = sizeOutline;
    }
}

/// <summary>For a thing of several sprites: outlines the one nearest to the hero, and shows the key there.</summary>
public sealed class NearestOutlined : Component
{
    public SpriteRenderer[] all = [];

    protected override void Frame()
    {
        if (PlayerManager.instancePlayer is not { } hero || Get<SpriteOutline>() is not { source: { } old } outline) return;
        var nearest = all.Where(it => it.Object.Active).MinBy(it => Vector2.DistanceSquared(it.Position, hero.Position)) ?? old;
        if (nearest == old) return;
        bool isActive = old.Outline != null;
        outline.SetActive(false);
        outline.source = nearest;
        outline.SetActive(isActive);
    }
}
