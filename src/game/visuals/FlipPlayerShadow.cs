namespace LanternsBelow;

/// <summary>The shadow that a rolling hero casts on a low thing, seen only where the thing is.</summary>
public sealed class FlipPlayerShadow : Component
{
    public SpriteRenderer[] shadows = []; // the sprites for the ways up, down, right and left
    public SpriteMask mask = null!;
    public SceneObject shadowAnchor = null!;

    Vector2 worldMaskPosition;

    public void SetRoomItem(SpriteRenderer item)
    {
        DisabledShadow();
        mask.Sprite = item.Sprite;
        worldMaskPosition = item.Position;
    }

    public void SetPosition(Vector2 position, int order, Direction4 direction)
    {
        int slot = direction switch { Direction4.Up => 0, Direction4.Down => 1, Direction4.Right => 2, Direction4.Left => 3, _ => -1 };
        if (slot < 0) return;
        DisabledShadow();
        shadows[slot].Enabled = true;
        shadows[slot].Order = order;
        mask.Object.Position = worldMaskPosition;
        shadowAnchor.Position = position;
    }

    public void DisabledShadow()
    {
        foreach (var shadow in shadows) shadow.Enabled = false;
    }

    protected override void Wake()
    {
        foreach (var shadow in shadows) shadow.IsMasked = true;
        DisabledShadow();
    }
}
