namespace LanternsBelow;

/// <summary>
/// Takes the hero from room to room: through a door (OnRoomChangeStart, PassDoor), by the map (JumpToRoom, Arrive), and into the first one of a zone
/// (AddPlayerToRoom). Each way ends with EnterRoom, which puts him there, and CallChangeRoom, which begins play. While he goes from one room to another, the
/// screen fades to black and back.
/// </summary>
public sealed partial class ZoneManager
{
    double changeEndsAt; // in real time, when the screen is no longer black after the last change

    /// <summary>Whether the hero is changing rooms. Measured by time, since the fade may never end: that of his death can replace it.</summary>
    bool isChanging => Time.RealNow < changeEndsAt;

    /// <summary>
    /// The hero's usual value of ShowsThrough, by which he is seen behind things. It is 0 while he goes through a doorway, so that the lintel covers him; only
    /// then this field is not null.
    /// </summary>
    float? usualShowsThrough;

    /// <summary>Lets the hero leave the room through a door.</summary>
    void OnRoomChangeStart(Door door)
    {
        bool canLeave = !isChanging && !isRebuilding && GamePlayStateManager.IsHeroFree; // he may be leaving the zone, and still roll into a door
        if (!canLeave || PlayerManager.instancePlayer is not { isDead: false } player) return;
        if (door.connectedDoor is not { } entry)
        {
            Log.Error($"A door of {door.props.room.roomName} leads nowhere");
            return;
        }
        changeEndsAt = Time.RealNow + 2 * UIFade.TransitionTime;
        RoomChangeStarted();
        entry.Open();
        PlayerEnterToNewRoom(entry.props.room); // only counts new rooms, and saves the game after some of them
        player.ChangeRoom();
        usualShowsThrough ??= player.mainSprite.ShowsThrough;
        player.mainSprite.ShowsThrough = 0;
        CameraManager.Instance!.Enabled = false;
        var oldRoom = actualRoom!;
        UIFade.Behind(Colour.Black, () => PassDoor(oldRoom, entry));
    }

    /// <summary>Puts the hero into the next room, behind the black screen.</summary>
    void PassDoor(Room oldRoom, Door entry)
    {
        CameraManager.Instance!.Enabled = true;
        UIFade.Instance!.FadeOut(null);
        changeEndsAt = Time.RealNow + UIFade.TransitionTime;
        var room = entry.props.room;
        bool isNew = !room.isVisited;
        SwitchOffBehindHero(oldRoom);
        room.enteredFrom = entry;
        EnterRoom(room, entry.GetPlayerPosition(), entry.GetPlayerDirection());
        if (isNew) RemoveMonstersOnHero(room);
        CallChangeRoom();
        StartRoutine(ToggleInvisibility());
        room.CheckComplete();
        CameraManager.Instance.FocusOnObject(PlayerManager.instancePlayer!.Object);
    }

    /// <summary>Takes the hero to a room by the map: behind the black screen, or the player would see the room change around him.</summary>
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

    /// <summary>Puts the hero at a door of another room. The caller has covered the screen, and begins play there by <see cref="CallChangeRoom"/>.</summary>
    public void MoveToRoom(Room destRoom)
    {
        var oldRoom = actualRoom!;
        SwitchOffBehindHero(oldRoom);
        foreach (var door in oldRoom.allDoors) door.RemoveLockingSpell(); // the hero may leave a fight by the map, and must be able to come back by any door
        bool isNew = !destRoom.isVisited;
        EnterRoom(destRoom, destRoom.GetRandIniPlayerPos(out var facing), facing);
        if (isNew) RemoveMonstersOnHero(destRoom);
    }

    /// <summary>Brings the hero into the first room of a zone, or into that where he was when it was saved.</summary>
    /// <param name="saved">where he stood then, which was at a door; null in a new zone</param>
    public void AddPlayerToRoom(Room room, Vector2? saved = null)
    {
        if (saved is { } savedPlace)
        {
            var nearestDoor = room.allDoors.MinBy(it => Vector2.DistanceSquared(it.GetPlayerPosition(), savedPlace));
            EnterRoom(room, savedPlace, nearestDoor?.GetPlayerDirection());
        }
        else if (room.playerIniPos is { } namedPlace) EnterRoom(room, namedPlace, facing: null);
        else
        {
            var door = room.GetPlayerSpawnPointDoor();
            EnterRoom(room, door?.GetPlayerPosition() ?? room.middle, door?.GetPlayerDirection());
        }
        CameraManager.Instance!.HardFocusOnPoint(PlayerManager.instancePlayer!.Position);
        room.CheckComplete();
        CallChangeRoom();
    }

    static void SwitchOffBehindHero(Room room)
    {
        PlayerManager.instancePlayer!.Object.SetParent(null); // otherwise he would be switched off with the room
        room.hasPlayer = false;
        room.Deactivate();
    }

    /// <summary>Puts the hero into a room and shows it. At his first visit its enemies appear.</summary>
    /// <param name="facing">where he looks; null if that stays as it is</param>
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
        if (!player.isDead) player.SetIdleState(); // poison or a wound may have killed him on the way
    }

    /// <summary>Begins play in the room that the hero has entered: sets its light and camera, and tells everybody.</summary>
    public void CallChangeRoom()
    {
        var camera = CameraManager.Instance!;
        actualRoom!.Light();
        camera.actualRoom = actualRoom;
        camera.desiredUnitHeight = zoneConfig.isNight ? CameraManager.Shared : CameraManager.Usual;
        bool isBossRoom = !zoneConfig.isNight && (actualRoom.roomType == RoomType.Final || actualRoom.conf.bossRoom);
        camera.baseSizeLevel = isBossRoom ? -1 : 0; // seen from further away
        camera.SetBaseSize();
        camera.Enabled = true; // it is still off when the hero died in a doorway and was revived
        if (usualShowsThrough is { } usual) PlayerManager.instancePlayer!.mainSprite.ShowsThrough = usual;
        usualShowsThrough = null;
        nextTimeCheckRoomComplete = Time.Now + TimeWaitcheckRoomComplete;
        RoomChangeEnd();
    }

    /// <summary>
    /// Removes enemies that have just appeared on top of the hero, and switches their points off. The points that are still on are those for enemies that the
    /// room file names; only these can be so near to a door.
    /// </summary>
    static void RemoveMonstersOnHero(Room room)
    {
        foreach (var point in room.enemiesContainer.AllBelow<MonsterSpawnPoint>())
        {
            point.InitializationCheck(PlayerManager.instancePlayer!.Position);
            point.Object.Active = false;
        }
    }

    /// <summary>Makes the hero invisible for a moment, so that the enemies of a new room do not attack at once.</summary>
    static IEnumerator<Wait> ToggleInvisibility()
    {
        var player = PlayerManager.instancePlayer!;
        var reason = new object(); // he may also be hidden for others, which end at other times
        player.hiddenBy.Set(reason, true);
        yield return Wait.Seconds(GameDifficultyDatabase.Current.monsterWakeUpDealy);
        player.hiddenBy.Set(reason, false);
    }
}
