namespace LanternsBelow;

/// <summary>Fast travel from a room without enemies to another one, which the player selects with the pointer, keys or a gamepad.</summary>
public sealed partial class MiniMap
{
    const float SelectRoomWithJoystickTime = 0.3f; // seconds from one room to the next while a key or the stick is held
    const float LeastTilt = 0.3f; // of the stick, which at its edge has 1

    readonly InputAxes cross = new(new("Left", Pad.DPadLeft), new("Right", Pad.DPadRight), new("Down", Pad.DPadDown), new("Up", Pad.DPadUp));

    MappedRoom? joystSelectedRoom; // by any device
    double nextMoveAt; // the real time at which a held key selects the next room
    Vector2 lastPointer; // a pointer that rests there selects nothing

    /// <summary>Whether the hero can travel from here.</summary>
    internal bool isShowingJumpButton { get; private set; }

    static InterfaceActionsKeys Interface => GlobalInputManager.interfaceActions;
    static PlayerActionKey Play => GlobalInputManager.playerActions;
    static bool IsPad => GlobalInputManager.currentInputDeviceType == InputDeviceType.XJoystick;

    /// <summary>Whether the mouse or a finger was lifted over a room, and not only at the end of a drag.</summary>
    internal bool IsRoomClicked =>
        !IsPad && (Play.mouseClickLeft.IsReleased || Pointer.IsLifted) && !afterDragJumpBlock && !isDraged && GetHoveredRoom() != null;

    /// <summary>Tells whether the hero may leave the room by the map. Between two waves of a fight no enemy lives, but the doors are still blocked.</summary>
    bool IsCanFastTravel() => Zone.actualRoom is { isComplete: true, isBlockedDoorInRoom: false } && plan.rooms.Exists(it => it.room.IsAvailForMapJump);

    internal void SelectRoomShow()
    {
        mapTitle.Text = LocalizationManager.GetText(Texts.WhereTo);
        ShowHints(IsPad ? pointButtonDescription : null, selectRoomButtonDescription); // a mouse points by itself
        lastPointer = Pointer.Place;
        MoveSelection((IsPad ? null : GetHoveredRoom()) ?? Zone.actualRoom!);
    }

    internal void SelectRoomHide()
    {
        mapTitle.Text = NameOfZone;
        selectionCursor.Active = false;
        joystSelectedRoom = null;
        DrawRooms();
    }

    /// <summary>Reads the player's input: moves the selection, or travels to the selected room.</summary>
    internal void SelectRoom()
    {
        SelectRoomWithJoystick();
        if (!IsPad) HoverRoom();
        bool isClicked = IsRoomClicked && GetHoveredRoom() == joystSelectedRoom?.room;
        bool isConfirmed = IsPad ? Interface.rtClick.IsReleased : Interface.use.IsReleased || Interface.apply.IsReleased;
        if (isClicked || isConfirmed) Jump();
    }

    /// <summary>Selects the room under the pointer when the pointer has been moved.</summary>
    void HoverRoom()
    {
        if (isDraged || Pointer.Place == lastPointer) return;
        lastPointer = Pointer.Place;
        if (GetHoveredRoom() is { } room && room != joystSelectedRoom?.room) MoveSelection(room);
    }

    /// <summary>Selects the next room in the direction of the stick, the cross of a gamepad, or the keys for aiming.</summary>
    void SelectRoomWithJoystick()
    {
        var stick = Play.shoot.Value + cross.Value;
        if (Time.RealNow < nextMoveAt || stick.Length() < LeastTilt) return;
        if (joystSelectedRoom?.GetConnection(AngleHelper.Vector2Direction4(stick)) is not { } next) return;
        nextMoveAt = Time.RealNow + SelectRoomWithJoystickTime;
        MoveSelection(next);
        CenterAndRedraw();
    }

    void MoveSelection(Room room)
    {
        joystSelectedRoom = rooms[room];
        joystSelectedRoom.GetConnections(plan);
        selectionCursor.Active = true;
        selectionCursor.Get<MapPiece>()!.Lay();
        DrawRooms();
    }

    void Jump()
    {
        if (joystSelectedRoom?.room is not { IsAvailForMapJump: true } room)
        {
            UISoundsManager.Instance?.PlayRefusal();
            return;
        }
        SetState(stateMicro);
        Close();
        Zone.JumpToRoom(room);
    }

    /// <summary>Finds the room under the pointer, or at most a tile beside it.</summary>
    Room? GetHoveredRoom()
    {
        if (!viewport.Get<Rect>()!.Contains(Pointer.Place)) return null;
        var tile = Screen2Tile(Pointer.Place);
        foreach (var planned in plan.rooms)
        {
            int x = (int)MathF.Floor(tile.X - planned.pos.x), y = (int)MathF.Floor(tile.Y - planned.pos.y);
            if (planned.room.isVisited && planned.config.area.IsTileOccupied(x, y, 1)) return planned.room;
        }
        return null;
    }

    /// <summary>The colours of a room to which the hero can travel.</summary>
    MapLook GetTravelColor(Room room)
    {
        if (isDraged || room != joystSelectedRoom?.room) return markedRoom;
        return Play.mouseClickLeft.IsHeld || Interface.rtClick.IsHeld ? clickedRoom : hoverRoom;
    }
}
