namespace LanternsBelow;

/// <summary>How the player moves the map in this frame, and whether he zooms in (1) or out (-1).</summary>
public readonly record struct MiniMapInput(Vector2 pan, int zoom)
{
    public MiniMapInput(PlayerActionKey keys)
        : this(new(Way(keys.left.IsHeld, keys.right.IsHeld), Way(keys.down.IsHeld, keys.up.IsHeld)), -Way(keys.zoomIn.IsReleased, keys.zoomOut.IsReleased)) { }

    /// <summary>-1 for the first key, 1 for the second; if both are used, the first counts.</summary>
    static int Way(bool isFirst, bool isSecond)
    {
        if (isFirst) return -1;
        return isSecond ? 1 : 0;
    }
}
