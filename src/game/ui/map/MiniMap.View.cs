namespace LanternsBelow;

/// <summary>Where tiles lie on the map, and how it is enlarged, moved and kept in view.</summary>
public sealed partial class MiniMap
{
    /// <summary>A tile at full size.</summary>
    const float wallSize = 28;
    const float zoomFactor = 1.5f, panSpeed = 900, AfterDragJumpBlockTime = 0.5f;
    const int minZoomStep = -3, maxZoomStep = 0, startZoomStep = -1;

    /// <summary>Tiles left free around the drawing.</summary>
    static readonly Vector2 Margin = new(2);

    Bounds totalRect;
    Vector2 contentSize;
    int zoomStep;
    Vector2 dragStart;
    bool isDraged, afterDragJumpBlock;
    Routine? afterDragTimer;

    bool IsMicro => state == stateMicro;
    float MapScale => IsMicro ? MicroMap.scale : MathF.Pow(zoomFactor, zoomStep);
    Rect Contents => field ??= contents.Get<Rect>()!;
    Vector2 ViewportSize => contents.Parent!.Get<Rect>()!.Extent;

    /// <summary>A place in the zone as one of the map at full size, from the middle of the drawing.</summary>
    public Vector2 Tile2Map(Vector2 tile) => (tile - totalRect.Min + Margin) * wallSize - contentSize / 2;
    public Vector2 Map2Tile(Vector2 place) => (place + contentSize / 2) / wallSize - Margin + totalRect.Min;

    /// <summary>The place in the zone under one of the screen.</summary>
    Vector2 Screen2Tile(Vector2 place) => Map2Tile(Contents.ToLocal(place) / MapScale - contentSize / 2);

    /// <summary>Where a room is seen on the screen.</summary>
    public Vector2 PlaceOf(Room room) => Contents.Area.Min + Place(room.center);

    /// <summary>From the lower left corner of the drawing, at the present scale, on a whole pixel.</summary>
    Vector2 Place(Vector2 tile) => Canvas.Snap((tile - totalRect.Min + Margin) * (wallSize * MapScale));

    void ResizeContentPanel()
    {
        var all = zs.FindTotalMinRect();
        totalRect = new(new(all.xMin, all.yMin), new(all.xMax, all.yMax));
        contentSize = (totalRect.Size + 2 * Margin) * wallSize;
    }

    void LayContents()
    {
        Contents.Size = contentSize * MapScale;
        foreach (var piece in contents.AllBelow<MapPiece>(inactiveToo: true)) piece.Lay();
    }

    void OnInput(MiniMapInput input)
    {
        bool hasPointer = GlobalInputManager.currentInputDeviceType == InputDeviceType.Keyboard;
        if (input.zoom != 0) Zoom(input.zoom, hasPointer ? Pointer.Place - contents.Parent!.Get<Rect>()!.Centre : default);
        if (input.pan != default) Pan(input.pan);
    }

    /// <param name="fixedPoint">what is seen there, from the middle of the view, stays there</param>
    void Zoom(int steps, Vector2 fixedPoint = default)
    {
        if (zoomStep + steps is < minZoomStep or > maxZoomStep) return;
        float before = MapScale;
        zoomStep += steps;
        MoveTo(fixedPoint - (fixedPoint - Contents.Offset) * MapScale / before);
        LayContents();
        UpdateColors();
    }

    /// <summary>Also while the game is paused.</summary>
    void Pan(Vector2 way)
    {
        MoveTo(Contents.Offset - way * panSpeed * Time.Step);
        UpdateColors();
    }

    /// <summary>Some of what has been found always stays in the middle of the view.</summary>
    void MoveTo(Vector2 offset)
    {
        if (FindKnown() is { } found) Contents.Offset = Vector2.Clamp(offset, -Tile2Map(found.Max) * MapScale, -Tile2Map(found.Min) * MapScale);
    }

    Vector2 GetCenter(Room? room)
    {
        if (IsMicro) return Tile2Map(PlayerTile);
        room ??= state == stateSelectRoom && joystSelectedRoom != null ? joystSelectedRoom.room : Zone.actualRoom;
        return room == null ? default : Tile2Map(room.center);
    }

    /// <summary>Opens with all that has been found in view, if it can.</summary>
    void ShowKnown()
    {
        CenterOnRoom(null);
        while (zoomStep > minZoomStep && FindKnown() is { } found && !IsWhole(found))
        {
            zoomStep--;
            CenterOnRoom(null);
        }
    }

    bool IsWhole(Bounds tiles) => IsPointWithinViewport(Tile2Map(tiles.Min), 0, 0) && IsPointWithinViewport(Tile2Map(tiles.Max), 0, 0);

    Vector2 SizeOnScreen(Bounds found) => (found.Size + 2 * Margin) * wallSize * MapScale;

    Bounds? FindKnown()
    {
        Bounds? found = null;
        foreach (var room in zs.rooms.Select(it => it.room).Where(IsKnown))
        {
            Vector2 min = room.Position, max = min + room.roomRect.Max;
            found = found is { } others ? new(Vector2.Min(others.Min, min), Vector2.Max(others.Max, max)) : new(min, max);
        }
        return found;
    }

    /// <summary>
    /// The large view opens no empty margins around what has been found, and where that is small, it lies in the middle; the small one always has
    /// the player in its middle.
    /// </summary>
    internal void CenterOnRoom(Room? room)
    {
        var offset = -GetCenter(room) * MapScale;
        if (!IsMicro)
        {
            if (FindKnown() is not { } found) return;
            Vector2 middle = -Tile2Map(found.Centre) * MapScale, hidden = Vector2.Max(default, (SizeOnScreen(found) - ViewportSize) / 2);
            offset = FromUnderTitle(Vector2.Clamp(offset, middle - hidden, middle + hidden), found);
        }
        Contents.Offset = Canvas.Snap(offset);
    }

    /// <summary>Lower, if the hero's room would be covered; or another, as far as there is room below.</summary>
    Vector2 FromUnderTitle(Vector2 offset, Bounds found)
    {
        Rect title = mapTitle.Object.Parent!.Get<Rect>()!, view = contents.Parent!.Get<Rect>()!;
        var corner = title.Centre - view.Centre + new Vector2(title.Extent.X, -title.Extent.Y) / 2;
        float Covered(Room? room) =>
            room != null && Tile2Map(room.Position + new Vector2(0, room.roomRect.Max.Y)) * MapScale + offset - corner is { X: < 0, Y: > 0 and var height } ? height : 0;
        float free = Math.Max(0, Tile2Map(found.Min).Y * MapScale + offset.Y + ViewportSize.Y / 2), others = zs.rooms.Where(it => IsKnown(it.room)).Max(it => Covered(it.room));
        return offset - new Vector2(0, Math.Max(Covered(Zone.actualRoom), Math.Min(others, free)));
    }

    // What is in view

    bool IsPointWithinViewport(Vector2 point, float xTileGap, float yTileGap)
    {
        var (place, room) = (Vector2.Abs(point * MapScale + Contents.Offset), ViewportSize / 2 - new Vector2(xTileGap, yTileGap) * wallSize * MapScale);
        return place.X <= room.X && place.Y <= room.Y;
    }

    bool IsWithinViewport(Bounds tiles)
    {
        Vector2 half = ViewportSize / 2, min = Tile2Map(tiles.Min) * MapScale + Contents.Offset, max = Tile2Map(tiles.Max) * MapScale + Contents.Offset;
        return new Bounds(-half, half).Overlaps(new(min, max));
    }

    bool IsRoomWithinViewport(Room room) => IsWithinViewport(new(room.Position, room.Position + room.roomRect.Max));

    // Dragging

    internal void OnDragBegin(Vector2 place) => (isDraged, dragStart) = (true, Contents.Offset - place);

    internal void OnDrag(Vector2 place)
    {
        MoveTo(dragStart + place);
        UpdateColors();
    }

    internal void OnDragEnd()
    {
        isDraged = false;
        afterDragTimer?.Stop();
        afterDragTimer = StartRoutine(AfterDragBlockTimer());
    }

    /// <summary>Whoever has just dragged does not mean to travel.</summary>
    IEnumerator<Wait> AfterDragBlockTimer()
    {
        afterDragJumpBlock = true;
        yield return Wait.RealSeconds(AfterDragJumpBlockTime);
        afterDragJumpBlock = false;
    }

    void StopDragging()
    {
        afterDragTimer?.Stop();
        isDraged = afterDragJumpBlock = false;
    }
}

/// <summary>The sheet that the map is dragged by.</summary>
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
