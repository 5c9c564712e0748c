namespace LanternsBelow;

/// <summary>How the player moves the map in this frame, and whether he zooms in (1) or out (-1).</summary>
public readonly record struct MiniMapInput(Vector2 pan, int zoom)
{
    public MiniMapInput(PlayerActionKey keys) : this(
        pan: new(-Choose(keys.left.IsHeld, keys.right.IsHeld), -Choose(keys.down.IsHeld, keys.up.IsHeld)),
        zoom: Choose(keys.zoomIn.IsReleased, keys.zoomOut.IsReleased))
    { }

    /// <summary>Returns 1 for the first of two opposite keys, -1 for the other, and 0 for none. If both are used, the first counts.</summary>
    static int Choose(bool isFirst, bool isOther)
    {
        if (isFirst) return 1;
        return isOther ? -1 : 0;
    }
}
