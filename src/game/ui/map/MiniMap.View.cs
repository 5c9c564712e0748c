namespace LanternsBelow;

/// <summary>
/// Where tiles lie on the map, and how the map is zoomed, moved and dragged. Places are counted in tiles of the zone, on the map at full size from its middle
/// (<see cref="Tile2Map"/>), or on the map at the present scale from its lower left corner (<see cref="Place"/>).
/// </summary>
public sealed partial class MiniMap
{
    const float wallSize = 28; // size of a tile on the map at full size
    const float panSpeed = 900; // of the view, a second
    const float zoomFactor = 1.5f; // from one step of the zoom to the next
    const int minZoomStep = -3, startZoomStep = -1, maxZoomStep = 0; // at step 0 the map has its full size
    static readonly Vector2 Margin = new(2); // tiles left free around the drawing

    Bounds totalRect; // of all rooms and corridors, in tiles
    Vector2 contentSize; // of the map at full size
    int zoomStep;

    bool IsMicro => state == stateMicro;
    float MapScale => IsMicro ? MicroMap.scale : MathF.Pow(zoomFactor, zoomStep);
    Rect Contents => field ??= contents.Get<Rect>()!;
    Vector2 ViewportSize => contents.Parent!.Get<Rect>()!.Extent;

    /// <summary>The place of a tile on the map at full size, counted from the middle of the map. <see cref="Map2Tile"/> is the way back.</summary>
    public Vector2 Tile2Map(Vector2 tile) => (tile - totalRect.Min + Margin) * wallSize - contentSize / 2;
    public Vector2 Map2Tile(Vector2 place) => (place + contentSize / 2) / wallSize - Margin + totalRect.Min;

    /// <summary>The tile under a place on the screen.</summary>
    Vector2 Screen2Tile(Vector2 place) => Map2Tile(Contents.ToLocal(place) / MapScale - contentSize / 2);

    /// <summary>Where a room is seen on the screen.</summary>
    public Vector2 PlaceOf(Room room) => Contents.Area.Min + Place(room.center);

    /// <summary>The place of a tile at the present scale, counted from the lower left corner of the map, on a whole pixel.</summary>
    Vector2 Place(Vector2 tile) => Canvas.Snap((tile - totalRect.Min + Margin) * (wallSize * MapScale));

    void ResizeContentPanel()
    {
        var tiles = plan.FindTotalMinRect();
        totalRect = new(new(tiles.xMin, tiles.yMin), new(tiles.xMax, tiles.yMax));
        contentSize = (totalRect.Size + 2 * Margin) * wallSize;
    }

    /// <summary>Places all parts of the map for the present scale.</summary>
    void LayContents()
    {
        Contents.Size = contentSize * MapScale;
        foreach (var piece in contents.AllBelow<MapPiece>(inactiveToo: true)) piece.Lay();
    }

    void OnInput(MiniMapInput input)
    {
        if (state == stateLegend) return;
        if (input.zoom != 0) Zoom(input.zoom, FindFixedPoint());
        if (input.pan != default) Pan(input.pan);
    }

    /// <summary>The point under the mouse, counted from the middle of the view; null if it is elsewhere. Without a mouse, the middle itself.</summary>
    Vector2? FindFixedPoint()
    {
        if (GlobalInputManager.currentInputDeviceType != InputDeviceType.Keyboard) return Vector2.Zero;
        var view = contents.Parent!.Get<Rect>()!;
        return view.Contains(Pointer.Place) ? Pointer.Place - view.Centre : null;
    }

    /// <param name="fixedPoint">the point that stays where it is, counted from the middle of the view; null for <see cref="CenterOnRoom"/></param>
    void Zoom(int steps, Vector2? fixedPoint)
    {
        if (zoomStep + steps is < minZoomStep or > maxZoomStep) return;
        float oldScale = MapScale;
        zoomStep += steps;
        if (fixedPoint is { } point) Contents.Offset = point - (point - Contents.Offset) * MapScale / oldScale;
        else CenterOnRoom();
        LayContents();
        UpdateColors();
    }

    /// <summary>Moves the view over the map, also while the game is paused.</summary>
    void Pan(Vector2 direction)
    {
        Contents.Offset -= direction * panSpeed * Time.Step;
        UpdateColors();
    }

    /// <summary>The point of the map at full size that belongs into the middle of the view.</summary>
    Vector2 GetCenter()
    {
        if (IsMicro) return Tile2Map(PlayerTile);
        var room = joystSelectedRoom?.room ?? Zone.actualRoom;
        return room == null ? default : Tile2Map(room.center);
    }

    /// <summary>Moves the selected room, or else the present one, to the middle of the view. The small map has the player there instead.</summary>
    void CenterOnRoom()
    {
        var offset = -GetCenter() * MapScale;
        var farthest = Vector2.Max(default, (contentSize * MapScale - ViewportSize) / 2); // there, an edge of the map meets that of the view
        if (!IsMicro) offset = Vector2.Clamp(offset, -farthest, farthest);
        Contents.Offset = Canvas.Snap(offset);
    }

    // What is in view

    /// <summary>Tells whether a point is in view, and some tiles away from the edges of the view.</summary>
    bool IsPointWithinViewport(Vector2 point, float xTileGap, float yTileGap)
    {
        var fromMiddle = Vector2.Abs(point * MapScale + Contents.Offset);
        var farthest = ViewportSize / 2 - new Vector2(xTileGap, yTileGap) * wallSize * MapScale;
        return fromMiddle.X <= farthest.X && fromMiddle.Y <= farthest.Y;
    }

    bool IsWithinViewport(Bounds tiles)
    {
        Bounds view = new(-ViewportSize / 2, ViewportSize / 2);
        Bounds area = new(Tile2Map(tiles.Min) * MapScale + Contents.Offset, Tile2Map(tiles.Max) * MapScale + Contents.Offset);
        return view.Overlaps(area);
    }

    bool IsRoomWithinViewport(Room room) => IsWithinViewport(new(room.Position, room.Position + room.roomRect.Max));

    // Dragging

    const float AfterDragJumpBlockTime = 0.5f; // seconds

    Vector2 dragStart; // place of the map, counted from the pointer
    bool isDraged;
    bool afterDragJumpBlock; // true for a moment after dragging, so that letting go does not choose a room
    Routine? afterDragTimer;

    internal void OnDragBegin(Vector2 place)
    {
        isDraged = true;
        dragStart = Contents.Offset - place;
    }

    internal void OnDrag(Vector2 place)
    {
        Contents.Offset = dragStart + place;
        UpdateColors();
    }

    internal void OnDragEnd()
    {
        isDraged = false;
        afterDragTimer?.Stop();
        afterDragTimer = StartRoutine(AfterDragBlockTimer());
    }

    IEnumerator<Wait> AfterDragBlockTimer()
    {
        afterDragJumpBlock = true;
        yield return Wait.RealSeconds(AfterDragJumpBlockTime);
        afterDragJumpBlock = false;
    }

    internal void StopDragging()
    {
        afterDragTimer?.Stop();
        isDraged = afterDragJumpBlock = false;
    }
}

/// <summary>Lets the map be dragged.</summary>
public sealed class MiniMapDrag : Component, IDrag
{
    public MiniMap map = null!;

    public void Dragged(Drag step, Vector2 place)
    {
        if (step == Drag.Start) map.OnDragBegin(place);
        else if (step == Drag.Move) map.OnDrag(place);
        else map.OnDragEnd();
    }
}
