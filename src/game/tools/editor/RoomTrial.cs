namespace LanternsBelow;

/// <summary>Lets a developer play in one room, which is built anew whenever its file is saved. The hero stays where he was.</summary>
public sealed class RoomTrial : Component
{
    const int FramesBetweenLooks = 15;

    public static readonly Template Template = new("Tools/RoomTrial", it =>
    {
        it.OutlivesScene = true;
        it.Add<RoomTrial>();
    });

    string room = "";
    DateTime saved; // when the file was written last
    int frame;
    Vector2? hero; // where in the old room he stood, until he is put there again

    /// <summary>Ends what is being played, and enters that room.</summary>
    public static void Begin(string room)
    {
        var trial = Scene.Find<RoomTrial>() ?? Template.Instantiate<RoomTrial>();
        trial.room = room;
        trial.saved = File.GetLastWriteTimeUtc(RoomFiles.PathOf(room));
        trial.hero = null;
        Enter(RoomConfig.LoadAnew(room));
    }

    /// <summary>Builds the room as a zone of its own.</summary>
    public static void Enter(RoomConfig room)
    {
        ZoneManager.debugZone = "_EditorRoomTest";
        ZoneManager.isRoomTestScene = true;
        TestZones.room = room.id; // published games have no test room
        TestZones.RoomTest.Value.rooms = [room];
        Scene.Load("Gameplay");
    }

    protected override void Frame()
    {
        if (!ZoneManager.isRoomTestScene) Object.Destroy(); // a story has begun, which ends the trial
        else if (hero is { } place && GamePlayStateManager.Inst is { isInitialize: true }) PutBack(place);
        else LookAtFile();
    }

    void LookAtFile()
    {
        frame++;
        if (frame % FramesBetweenLooks != 0) return;
        var time = File.GetLastWriteTimeUtc(RoomFiles.PathOf(room));
        if (time == saved) return;
        saved = time;
        try
        {
            var changed = RoomConfig.LoadAnew(room);
            if (ZoneManager.instance?.actualRoom is { } old) hero ??= PlayerManager.instancePlayer!.Position - old.Position;
            Enter(changed);
        }
        catch (InvalidDataException e) // the file may be half written: the old room stays until it is complete
        {
            Log.Warning(e.Message);
            UIErrorWindow.ShowError(e.InnerException?.Message ?? e.Message);
        }
    }

    void PutBack(Vector2 place)
    {
        hero = null;
        var room = ZoneManager.instance!.actualRoom!;
        if (room.IsPointWithinRoom(room.Position + place)) PlayerManager.instancePlayer!.Position = room.Position + place;
    }
}
