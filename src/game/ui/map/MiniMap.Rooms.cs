using static Engine.Vectors;

namespace LanternsBelow;

/// <summary>The rooms on the map: the floor, a line around it with cut corners, and the signs.</summary>
public sealed partial class MiniMap
{
    const float Line = Canvas.Pixel; // width of a line
    const float Notch = 2 * Line; // size of the cut at a corner

    static readonly MapLook
        unseenRoom = new(Colour.FromHex(0x2f3149), Colour.FromHex(0x0e0d1a)), visitedRoom = new(Colour.FromHex(0x6c7a8e), Colour.FromHex(0x1c1c30)),
        secretRoom = new(Colour.FromHex(0x6a4892), Colour.FromHex(0x0e0d1a)), bossRoom = new(Colour.FromHex(0x9d592a), Colour.FromHex(0x0e0d1a)),
        currentRoom = new(Colour.FromHex(0xffe46c), Colour.FromHex(0x2a1422)),
        markedRoom = new(Tone.Brass, Colour.FromHex(0x1c1c30)), hoverRoom = new(Tone.Chosen, Tone.DarkBrass), clickedRoom = new(Tone.Pressed, Tone.Brass);

    readonly Dictionary<Room, MappedRoom> rooms = [];
    SceneObject? player;
    RoomCoord playerCoord;

    Vector2 PlayerTile => MiddleOf(playerCoord);

    void DrawMap()
    {
        isBuilt = false;
        foreach (var it in roomsContainer.Children.Concat(playerContainer.Children).Concat(labelContainer.Children).ToArray()) it.Destroy();
        rooms.Clear();
        corridors.Clear();
        ResizeContentPanel();
        zoomStep = startZoomStep;
        isChangingRoom = false;
        foreach (var planned in plan.rooms) MapRoom(planned.room);
        player = AddSign(Panels.Piece("map_you"), playerContainer, () => PlayerTile, () => Zone.actualRoom);
        isBuilt = true;
        PositionPlayer();
        UpdateColors();
    }

    /// <summary>Shows all that the player knows and that is in view, in the colours of the present state.</summary>
    void UpdateColors()
    {
        DrawRooms();
        DrawCorridors();
    }

    bool IsKnown(Room room) => room == Zone.actualRoom || showAll || room.isVisited;

    void DrawRooms()
    {
        foreach (var planned in plan.rooms)
        {
            var room = planned.room;
            var mapped = rooms[room];
            bool isVisible = IsKnown(room) && (room == Zone.actualRoom || IsRoomWithinViewport(room));
            if (isVisible) mapped.ChangeColor(GetRoomColor(room));
            mapped.container.Active = isVisible;
        }
    }

    MapLook GetRoomColor(Room room)
    {
        if (state == stateSelectRoom && room.IsAvailForMapJump) return GetTravelColor(room);
        if (room == Zone.actualRoom) return currentRoom;
        if (room.roomType != RoomType.Secret && !room.conf.bossRoom) return room.isVisited ? visitedRoom : unseenRoom;
        var look = room.roomType == RoomType.Secret ? secretRoom : bossRoom; // other colours once the hero has been there, since a bought map shows all rooms
        return room.isVisited ? new(ColorHelper.AddS(look.line, -50), visitedRoom.fill) : look;
    }

    void MapRoom(Room room)
    {
        MappedRoom mapped = new(room, roomsContainer.AddElement("R_" + room.roomName, Rect.Fill()));
        rooms.Add(room, mapped);
        foreach (var part in FloorOf(room.conf.area))
            mapped.floor.Add(AddPart(mapped.container, Colour.White, () => Between(room.Position + part.Min, room.Position + part.Max)));
        DrawOutline(mapped);
        AddLabel(room);
        MapObjects(room);
        MapZoneEnter(room);
        MapPortal(room);
        CheckEnemies(room);
    }

    /// <summary>Adds a label for developers: the number, the name and the layer of the room.</summary>
    void AddLabel(Room room)
    {
        var label = labelContainer.AddWords($"{room.number}\n{room.roomName.Replace("_", "_\n")} ({room.conf.layer})",
            new() { Anchor = default, Pivot = default });
        label.Align = new(0.5f);
        label.Object.Add(new MapPiece { place = () => Between(room.Position, room.Position + room.roomRect.Max) }).Lay();
    }

    /// <summary>The floor of a room as rectangles: equal rows of tiles make one.</summary>
    static IEnumerable<Bounds> FloorOf(RoomArea area)
    {
        for (int y = 0, top; y < area.height; y = top)
        {
            top = y + 1;
            while (top < area.height && IsSameRow(y, top)) top++;
            for (int x = 0, right; x < area.width; x = right)
            {
                right = x + 1;
                while (right < area.width && area.IsFloor(right, y) == area.IsFloor(x, y)) right++;
                if (area.IsFloor(x, y)) yield return new(new(x, y), new(right, top));
            }
        }

        bool IsSameRow(int a, int b) => Enumerable.Range(0, area.width).All(x => area.IsFloor(x, a) == area.IsFloor(x, b));
    }

    /// <summary>Draws the lines around a room, just inside its edge.</summary>
    void DrawOutline(MappedRoom mapped)
    {
        var corners = mapped.room.conf.floorVerts;
        int count = corners.Length;
        // 1 if the corners go round the room counterclockwise, -1 if clockwise
        float turn = MathF.Sign(Enumerable.Range(0, count).Sum(i => Cross(corners[i], corners[(i + 1) % count])));
        Vector2 Corner(int i) => mapped.room.Position + corners[(i + count) % count];
        Vector2 Way(int i) => (Corner(i + 1) - Corner(i)).Normalized(); // from this corner to the next
        bool SticksOut(int i) => Cross(Way(i - 1), Way(i)) * turn > 0;
        for (int i = 0; i < count; i++)
        {
            Vector2 from = Corner(i), to = Corner(i + 1), way = Way(i);
            Vector2 inwards = new Vector2(-way.Y, way.X) * turn;
            bool isCutAtStart = SticksOut(i), isCutAtEnd = SticksOut(i + 1);
            mapped.walls.Add(AddPart(mapped.container, Colour.White, () =>
                Span(Place(from) + way * GapAt(isCutAtStart), Place(to) - way * GapAt(isCutAtEnd) + inwards * Line)));
            if (isCutAtStart) CutCorner(mapped, from, way, -Way(i - 1));
        }

        // how far from its corner a line begins; at an inner corner, the two lines overlap
        float GapAt(bool isCut)
        {
            if (!isCut) return -Line;
            return IsMicro ? 0 : Notch;
        }
    }

    /// <summary>
    /// Cuts a corner that sticks out, except on the small map: a dark square (..) hides the floor there, and two short lines (==) join the long ones (##).
    /// <code>
    /// ....==########
    /// ....==
    /// ======
    /// ##
    /// ##
    /// </code>
    /// </summary>
    /// <param name="a">the direction of one line, away from the corner; <paramref name="b"/> is that of the other</param>
    void CutCorner(MappedRoom mapped, Vector2 corner, Vector2 a, Vector2 b)
    {
        AddPart(mapped.container, Tone.Ink, () => IsMicro ? default : Span(Place(corner), Place(corner) + (a + b) * Notch));
        AddShortLine(a, b);
        AddShortLine(b, a);

        void AddShortLine(Vector2 aside, Vector2 along) => mapped.walls.Add(AddPart(mapped.container, Colour.White, () =>
            IsMicro ? default : Span(Place(corner) + aside * Notch, Place(corner) + (aside + along) * (Notch + Line))));
    }

    static Bounds Span(Vector2 a, Vector2 b) => new(Vector2.Min(a, b), Vector2.Max(a, b));
    Bounds Between(Vector2 from, Vector2 to) => new(Place(from), Place(to));

    static Image AddPart(SceneObject above, Colour colour, Func<Bounds> place)
    {
        var part = above.AddImage("Part", null, new() { Anchor = default, Pivot = default });
        part.Colour = colour;
        part.Object.Add(new MapPiece { place = place }).Lay();
        return part;
    }

    /// <summary>Adds a sign, which has the same size at every scale.</summary>
    /// <param name="room">the room whose lines and other signs the new sign must not cover; null if it may cover anything</param>
    SceneObject AddSign(string name, SceneObject above, Vector2 tile, Room? room = null) => AddSign(Panels.Piece("map_" + name), above, () => tile, () => room);

    SceneObject AddSign(Sprite picture, SceneObject above, Func<Vector2> tile, Func<Room?>? room = null)
    {
        var sign = AddPart(above, Colour.White, () => default);
        sign.Sprite = picture;
        Vector2 size = Canvas.SizeOf(sign.Sprite), half = Canvas.Snap(size / 2);
        var piece = sign.Get<MapPiece>()!;
        piece.isSign = true;
        piece.place = () =>
        {
            var corner = Place(tile()) - half;
            if (room?.Invoke() is { } around) corner = BesideSigns(around, sign.Object, corner, size);
            return new(corner, corner + size);
        };
        piece.Lay();
        return sign.Object;
    }

    /// <summary>Finds the nearest place for a sign where it covers no earlier one, or as little of them as possible.</summary>
    Vector2 BesideSigns(Room room, SceneObject sign, Vector2 corner, Vector2 size)
    {
        if (!rooms.TryGetValue(room, out var mapped)) return corner;
        Bounds[] earlier = [.. from it in mapped.container.Children.TakeWhile(it => it != sign)
            where it.Get<MapPiece>() is { isSign: true }
            let area = it.Get<Rect>()!
            select new Bounds(area.Offset, area.Offset + area.Size)];
        var places = earlier.SelectMany(CornersBeside).Prepend(corner).Select(it => KeepInside(room, it, size));
        return places.MinBy(it => (earlier.Sum(other => Covered(other, it)), Vector2.Distance(it, corner))); // the distance decides between equally good ones

        // the sign's lower left corner if it stands left of another sign, right of it, below it, or above it
        Vector2[] CornersBeside(Bounds other) =>
            [new(other.Min.X - size.X, corner.Y), new(other.Max.X, corner.Y), new(corner.X, other.Min.Y - size.Y), new(corner.X, other.Max.Y)];

        // how much of another sign this one would cover
        float Covered(in Bounds other, Vector2 at)
        {
            var both = Vector2.Max(default, Vector2.Min(other.Max, at + size) - Vector2.Max(other.Min, at));
            return both.X * both.Y;
        }
    }

    /// <summary>Moves the lower left corner of a sign so that the sign does not lie on the lines around its room.</summary>
    Vector2 KeepInside(Room room, Vector2 corner, Vector2 size)
    {
        var low = Place(room.Position) + new Vector2(2 * Line);
        var high = Place(room.Position + room.roomRect.Max) - size - new Vector2(2 * Line);
        return Vector2.Max(low, Vector2.Min(corner, high));
    }

    // The player's sign goes from tile to tile

    internal void PositionPlayer()
    {
        if (isChangingRoom || !isBuilt || Zone.actualRoom is not { } room || PlayerManager.instancePlayer is not { } hero
            || playerCoord.ApproxEq(hero.Position))
            return;
        playerCoord = Snap2FloorTile(room, hero.Position);
        player!.Get<MapPiece>()!.Lay();
    }

    static Vector2 MiddleOf(RoomCoord tile) => tile.ToVector2() + new Vector2(0.5f);

    /// <summary>Finds the tile of floor that is nearest to a place.</summary>
    static RoomCoord Snap2FloorTile(Room room, Vector2 place)
    {
        var area = room.conf.area;
        var corner = new RoomCoord((int)room.Position.X, (int)room.Position.Y);
        var nearest = corner;
        float least = float.MaxValue;
        for (int x = 0; x < area.width; x++)
            for (int y = 0; y < area.height; y++)
            {
                var tile = corner + new RoomCoord(x, y);
                float distance = Vector2.DistanceSquared(MiddleOf(tile), place);
                if (distance < least && area.IsFloor(x, y))
                {
                    nearest = tile;
                    least = distance;
                }
            }
        return nearest;
    }
}
