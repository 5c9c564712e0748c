namespace LanternsBelow;

/// <summary>
/// Takes the hero from room to room. There are three ways, and each ends with EnterRoom and then CallChangeRoom:
/// through a door (OnRoomChangeStart, then EnterBehindFade), by the map (JumpToRoom, Arrive, MoveToRoom), and at the start of a zone (AddPlayerToRoom).
/// </summary>
public sealed partial class ZoneManager
{
    public static event Action OnAutoSaveProgressZone = () => { };
    public static event Action<bool> OnMapRevealed = _ => { };

    /// <summary>Whether the hero knows every room, seen or not.</summary>
    public bool isMapRevealed
    {
        get;
        set
        {
            field = value;
            OnMapRevealed(value);
        }
    }

    int currentAmountNewRoom;
    bool debugInvisibility;
    double changeEndsAt;

    /// <summary>Whether the hero is changing rooms. Measured by time, since the fade may never end: that of his death can replace it.</summary>
    bool isChanging => Time.RealNow < changeEndsAt;

    float? usualShowsThrough; // that of the hero, while it is 0 so that the lintel of a doorway covers him; null elsewhere

    protected override void Destroyed() => Lamp.Strength = 1;

    /// <summary>Begins play in the room that the hero has entered: sets its light and camera, and tells everybody.</summary>
    public void CallChangeRoom()
    {
        actualRoom!.Light();
        CameraManager.Instance!.actualRoom = actualRoom;
        CameraManager.Instance.desiredUnitHeight = zoneConfig.isNight ? CameraManager.Shared : CameraManager.Usual;
        // a boss is seen from further away
        CameraManager.Instance.baseSizeLevel = !zoneConfig.isNight && (actualRoom.roomType == RoomType.Final || actualRoom.conf.bossRoom) ? -1 : 0;
        CameraManager.Instance.SetBaseSize();
        CameraManager.Instance.Enabled = true; // it is still off when the hero died in a doorway and was revived
        if (usualShowsThrough is { } usual) PlayerManager.instancePlayer!.mainSprite.ShowsThrough = usual;
        usualShowsThrough = null;
        nextTimeCheckRoomComplete = Time.Now + TimeWaitcheckRoomComplete;
        RoomChangeEnd();
    }

    /// <summary>Puts the hero into a room to which he has not walked, at the start of a zone.</summary>
    /// <param name="saved">where he stood when the zone was saved: at a door, from which he looks into the room</param>
    public void AddPlayerToRoom(Room room, Vector2? saved = null)
    {
        var place = saved ?? room.playerIniPos;
        var door = saved is { } at ? room.allDoors.MinBy(it => Vector2.DistanceSquared(it.GetPlayerPosition(), at)) : room.GetPlayerSpawnPointDoor();
        bool isAtDoor = saved != null || place == null; // the room itself may name another place
        EnterRoom(room, place ?? door?.GetPlayerPosition() ?? room.middle, isAtDoor ? door?.GetPlayerDirection() : null);
        CameraManager.Instance!.HardFocusOnPoint(PlayerManager.instancePlayer!.Position);
        room.CheckComplete();
        CallChangeRoom();
    }

    void OnRoomChangeStart(Door door)
    {
        // A hero who rolled while he was leaving the zone may still roll into a door
        if (isChanging || isRebuilding || PlayerManager.instancePlayer is not { isDead: false }
            || GamePlayStateManager.Inst!.getInputState == InputCharacterState.Disable)
            return;
        if (door.connectedDoor is not { } entered)
        {
            Log.Error($"A door of {door.props.room.roomName} leads nowhere");
            return;
        }
        changeEndsAt = Time.RealNow + 2 * UIFade.TransitionTime;
        RoomChangeStarted();
        entered.Open();
        var oldRoom = actualRoom!;
        var newRoom = entered.props.room;
        PlayerEnterToNewRoom(newRoom);
        PlayerManager.instancePlayer!.ChangeRoom();
        usualShowsThrough ??= PlayerManager.instancePlayer.mainSprite.ShowsThrough;
        PlayerManager.instancePlayer.mainSprite.ShowsThrough = 0;
        CameraManager.Instance!.Enabled = false;
        UIFade.Behind(Colour.Black, () => EnterBehindFade(oldRoom, entered));
    }

    /// <summary>Puts the hero into the next room, behind the black screen.</summary>
    void EnterBehindFade(Room oldRoom, Door door)
    {
        CameraManager.Instance!.Enabled = true;
        UIFade.Instance!.FadeOut(null);
        changeEndsAt = Time.RealNow + UIFade.TransitionTime;
        var room = door.props.room;
        bool isNew = !room.isVisited;
        PlayerManager.instancePlayer!.Object.SetParent(null); // otherwise the hero would be switched off with the room
        oldRoom.Deactivate();
        oldRoom.hasPlayer = false;
        room.enteredFrom = door;
        EnterRoom(room, door.GetPlayerPosition(), door.GetPlayerDirection());
        if (isNew) KeepMonstersOff(room);
        CallChangeRoom();
        StartRoutine(ToggleInvisibility());
        room.CheckComplete();
        CameraManager.Instance.FocusOnObject(PlayerManager.instancePlayer.Object);
    }

    /// <summary>Puts the hero into a room and shows it. At his first visit its enemies appear.</summary>
    void EnterRoom(Room room, Vector2 at, Direction4? facing)
    {
        var player = PlayerManager.instancePlayer!;
        actualRoom = room;
        CameraManager.Instance!.actualRoom = room;
        player.Object.SetParent(null);
        player.Position = at;
        room.hasPlayer = true;
        room.Show();
        room.PrepareForPlayer();
        room.isVisited = true;
        player.Object.SetParent(room.Object);
        if (facing is { } direction) player.faceDirection = direction;
        if (!player.isDead) player.SetIdleState(); // a wound may have killed him on the way
    }

    /// <summary>Removes enemies that have just appeared on top of the hero. Only those that the room file names can be so near to a door.</summary>
    static void KeepMonstersOff(Room room)
    {
        foreach (var point in room.enemiesContainer.AllBelow<MonsterSpawnPoint>())
        {
            point.InitializationCheck(PlayerManager.instancePlayer!.Position);
            point.Object.Active = false;
        }
    }

    /// <summary>Counts new rooms: every few of them the zone is saved, with the hero in the room he is leaving.</summary>
    void PlayerEnterToNewRoom(Room room)
    {
        if (room.isVisited || StoryController.currentStory == null || !ZonesManager.IsCommonZone(zoneConfig.Id)) return;
        currentAmountNewRoom++;
        if (currentAmountNewRoom < GameDifficultyDatabase.Current.limitNewRoomForSave) return;
        SaveWatch.IsAutomatic = true;
        GamePlayStateManager.Inst!.SaveCurrentZoneProgress();
        currentAmountNewRoom = 0;
        Log.Message("Save game");
    }

    public static void ShowSaved() => OnAutoSaveProgressZone();

    /// <summary>Makes the hero invisible for a moment, so that the enemies of a new room do not attack at once.</summary>
    IEnumerator<Wait> ToggleInvisibility()
    {
        var player = PlayerManager.instancePlayer!;
        var moment = new object();
        player.hiddenBy.Set(moment, true);
        yield return Wait.Seconds(GameDifficultyDatabase.Current.monsterWakeUpDealy);
        player.hiddenBy.Set(moment, false);
    }

    public bool ToggleDebugInvisibility()
    {
        debugInvisibility = !debugInvisibility;
        if (PlayerManager.instancePlayer is not { } player) return debugInvisibility;
        player.isInvisible = debugInvisibility;
        var look = player.Get<SpriteInvisibilityHandler>()!;
        if (debugInvisibility) look.BeginInvisibility();
        else look.EndInvisibility();
        return debugInvisibility;
    }

    /// <summary>Takes the hero to a room by the map, without a door: behind the black screen, or the player would see the room change around him.</summary>
    public void JumpToRoom(Room destRoom)
    {
        changeEndsAt = Time.RealNow + 2 * UIFade.TransitionTime;
        RoomChangeStarted();
        GamePlayStateManager.Inst!.HoldInput(); // the map has only just closed
        UIFade.SimpleFadeInOut(() => Arrive(destRoom));
    }

    /// <summary>Brings the hero to a door of a room, which may be the one where he is. The caller has covered the screen.</summary>
    public void Arrive(Room room)
    {
        var player = PlayerManager.instancePlayer!;
        if (room != actualRoom) MoveToRoom(room);
        else player.Position = room.GetRandIniPlayerPos(out player.faceDirection);
        CallChangeRoom();
        CameraManager.Instance!.HardFocusOnPoint(player.Position);
        CameraManager.Instance.FollowPlayer(); // a scene may have turned the camera elsewhere
        room.CheckComplete();
    }

    /// <summary>Takes the hero to another room at once, to one of its doors. <see cref="Arrive"/> does the rest.</summary>
    public void MoveToRoom(Room destRoom)
    {
        var oldRoom = actualRoom!;
        PlayerManager.instancePlayer!.Object.SetParent(null);
        oldRoom.hasPlayer = false;
        oldRoom.Deactivate();
        foreach (var door in oldRoom.allDoors) door.RemoveLockingSpell(); // the hero may leave a fight by the map, and must be able to come back by any door
        bool isNew = !destRoom.isVisited;
        EnterRoom(destRoom, destRoom.GetRandIniPlayerPos(out var facing), facing);
        if (isNew) KeepMonstersOff(destRoom);
    }
}
