namespace LanternsBelow;

/// <summary>The rooms on the map: which of them are seen, in which colours, and where in them the player is.</summary>
public sealed partial class MiniMap
{
    static readonly MapLook unseenRoom = new(Tone.Line, Tone.Lacquer);
    static readonly MapLook visitedRoom = new(Colour.FromHex(0x6c7a8e), Tone.Field);
    static readonly MapLook currentRoom = new(Colour.FromHex(0xffe46c), Colour.FromHex(0x2a1422));
    static readonly MapLook secretRoom = new(Colour.FromHex(0x6a4892), Tone.Lacquer);
    static readonly MapLook bossRoom = new(Tone.DarkBrass, Tone.Lacquer);

    // Rooms to travel to
    static readonly MapLook markedRoom = new(Tone.Brass, Tone.Field);
    static readonly MapLook hoverRoom = new(Tone.Chosen, Tone.DarkBrass);
    static readonly MapLook clickedRoom = new(Tone.Pressed, Tone.Brass);

    readonly Dictionary<Room, MappedRoom> rooms = [];
    SceneObject? player; // his sign
    RoomCoord playerCoord; // the tile on which it stands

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
        bool isSecret = room.roomType == RoomType.Secret;
        if (!isSecret && !room.conf.bossRoom) return room.isVisited ? visitedRoom : unseenRoom;
        var look = isSecret ? secretRoom : bossRoom;
        return room.isVisited ? new(ColorHelper.AddS(look.line, -50), visitedRoom.fill) : look; // a bought map shows them before the hero has been there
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

    /// <summary>Moves the player's sign to the tile on which the hero is.</summary>
    void PositionPlayer()
    {
        if (isChangingRoom || !isBuilt) return;
        if (Zone.actualRoom is not { } room || PlayerManager.instancePlayer is not { } hero) return;
        if (playerCoord.ApproxEq(hero.Position)) return; // the sign is there already
        playerCoord = Snap2FloorTile(room, hero.Position);
        player!.Get<MapPiece>()!.Lay();
    }
}
