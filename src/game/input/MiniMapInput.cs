namespace LanternsBelow;

/// <summary>How the player moves the map in this frame, and whether he zooms in (1) or out (-1).</summary>
public readonly record struct MiniMapInput(Vector2 pan, int zoom)
{
    public MiniMapInput(PlayerActionKey keys) : this(
        pan: new(FirstOf(keys.left.IsHeld ? -1 : 0, keys.right.IsHeld ? 1 : 0), FirstOf(keys.down.IsHeld ? -1 : 0, keys.up.IsHeld ? 1 : 0)),
        zoom: FirstOf(keys.zoomIn.IsReleased ? 1 : 0, keys.zoomOut.IsReleased ? -1 : 0))
    { }

    /// <summary>Of two opposite keys that are used together, the first counts.</summary>
    static int FirstOf(int one, int other) => one != 0 ? one : other;
}
