namespace LanternsBelow;

/// <summary>Where tiles lie on the map, and how it is enlarged, moved and kept in view.</summary>
public sealed partial class MiniMap
{
    /// <summary>The size of a tile at full size.</summary>
    const float wallSize = 28;
    const float zoomFactor = 1.5f, panSpeed = 900, AfterDragJumpBlockTime = 0.5f;
    const int minZoomStep = -3, maxZoomStep = 0, startZoomStep = -1;

    /// <summary>Tiles left free around the drawing.</summary>
    static readonly Vector2 Margin = new(2);

    /// <summary>Tiles around a room in which the marks of its unexplored exits stand.</summary>
    static readonly Vector2 Exits = new(3);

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

    /// <summary>A place on the map, from the lower left corner of the drawing, at the present scale, on a whole pixel.</summary>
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
        if (steps < 0 && FindPlace(Contents.Offset, KnownRooms) is { } whole) Contents.Offset = Canvas.Snap(whole); // who wants to see more, sees all
        LayContents();
        UpdateColors();
    }

    /// <summary>Moves the map, also while the game is paused.</summary>
    void Pan(Vector2 way)
    {
        MoveTo(Contents.Offset - way * panSpeed * Time.Step);
        UpdateColors();
    }

    /// <summary>Moves the drawing, but some of what has been found always stays in the middle of the view.</summary>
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

    /// <summary>
    /// Shows all that has been found as the map opens. For a large zone that takes the room of its purpose, which stands on the page of a pause, too.
    /// </summary>
    void ShowKnown()
    {
        purpose.Object.Active = true;
        while (zoomStep > minZoomStep && FindPlace(default, KnownRooms) == null) zoomStep--;
        purpose.Object.Active = FindPlace(default, KnownRooms) != null;
        CenterOnRoom(null);
    }

    Vector2 SizeOnScreen(Bounds found) => (found.Size + 2 * Margin) * wallSize * MapScale;

    IEnumerable<Room> KnownRooms => zs.rooms.Select(it => it.room).Where(IsKnown);

    Bounds? FindKnown() => KnownRooms.Any() ? Around(KnownRooms.Select(TilesOf)) : null;

    static Bounds TilesOf(Room room) => new(room.Position, room.Position + room.roomRect.Max);
    static Bounds Around(IEnumerable<Bounds> all) => all.Aggregate((one, other) => new(Vector2.Min(one.Min, other.Min), Vector2.Max(one.Max, other.Max)));

    /// <summary>
    /// Moves the map to a room. The large view opens no empty margins around what has been found, and where that is small, it lies in the middle; the small
    /// one always has the player in its middle.
    /// </summary>
    internal void CenterOnRoom(Room? room)
    {
        var offset = -GetCenter(room) * MapScale;
        if (!IsMicro)
        {
            if (FindKnown() is not { } found) return;
            Vector2 middle = -Tile2Map(found.Centre) * MapScale, hidden = Vector2.Max(default, (SizeOnScreen(found) - ViewportSize) / 2);
            offset = Vector2.Clamp(offset, middle - hidden, middle + hidden);
            offset = FindPlace(offset, KnownRooms) ?? FindPlace(offset, [room ?? Zone.actualRoom!]) ?? offset;
        }
        Contents.Offset = Canvas.Snap(offset);
    }

    /// <summary>
    /// Where the drawing lies when all these rooms are seen, clear of the title, as near as can be to where it is wanted. Null when they don't fit.
    /// </summary>
    Vector2? FindPlace(Vector2 wanted, IEnumerable<Room> seen)
    {
        Bounds title = Title;
        Bounds[] rooms = [.. seen.Select(WithExits)];
        Vector2 half = ViewportSize / 2, least = -half - Around(rooms).Min, most = half - Around(rooms).Max;
        if (least.X > most.X || least.Y > most.Y) return null;
        wanted = Vector2.Clamp(wanted, least, most);
        Vector2? best = null;
        // each takes one more room to the side of the title
        foreach (float x in rooms.Select(it => title.Max.X - it.Min.X).Append(wanted.X).Where(it => it >= wanted.X && it <= most.X))
        {
            float y = rooms.Where(it => it.Min.X + x < title.Max.X - 1).Select(it => title.Min.Y - it.Max.Y).Append(wanted.Y).Min();
            if (y >= least.Y && (best is not { } other || Vector2.Distance(new(x, y), wanted) < Vector2.Distance(other, wanted))) best = new(x, y);
        }
        return best;
    }

    /// <summary>Where a room is seen while the drawing lies in the middle, with its exits. The marks of unexplored ones reach a little further out.</summary>
    Bounds WithExits(Room room)
    {
        Bounds tiles = TilesOf(room), area = OnView(new(tiles.Min - Exits, tiles.Max + Exits), default);
        foreach (var door in room.allDoors)
        {
            if (door.connectedDoor is not { } other || IsKnown(other.props.room)) continue;
            var mark = -6 * Canvas.Pixel * door.Inwards;
            area = new(area.Min + Vector2.Min(mark, default), area.Max + Vector2.Max(mark, default));
        }
        return area;
    }

    /// <summary>The area of the zone's name, purpose and findings, seen from the middle of the view.</summary>
    Bounds Title
    {
        get
        {
            Rect title = mapTitle.Object.Parent!.Get<Rect>()!, view = viewport.Get<Rect>()!;
            return new(title.Area.Min - view.Centre, title.Area.Max - view.Centre);
        }
    }

    Bounds OnView(Bounds tiles, Vector2 offset) => new(Tile2Map(tiles.Min) * MapScale + offset, Tile2Map(tiles.Max) * MapScale + offset);

    // What is in view

    bool IsPointWithinViewport(Vector2 point, float xTileGap, float yTileGap)
    {
        var (place, room) = (Vector2.Abs(point * MapScale + Contents.Offset), ViewportSize / 2 - new Vector2(xTileGap, yTileGap) * wallSize * MapScale);
        return place.X <= room.X && place.Y <= room.Y;
    }

    bool IsWithinViewport(Bounds tiles)
    {
        Vector2 half = ViewportSize / 2;
        return new Bounds(-half, half).Overlaps(OnView(tiles, Contents.Offset));
    }

    bool IsRoomWithinViewport(Room room) => IsWithinViewport(TilesOf(room));
    bool IsUnderTitle(Room room) => Title.Overlaps(OnView(TilesOf(room), Contents.Offset));

    // Dragging

    internal void OnDragBegin(Vector2 place)
    {
        isDraged = true;
        dragStart = Contents.Offset - place;
    }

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

    /// <summary>Ignores clicks for a moment: whoever has just dragged does not mean to travel.</summary>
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
