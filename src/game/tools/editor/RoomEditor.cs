namespace LanternsBelow;

/// <summary>
/// Shows a room as in play, with the game paused, and changes its file by the mouse: the things in it, the corners of its floor, the stretches for its doors.
/// Each change is tried on the text first, and dropped if that makes no valid room. There is no other model of floor and doors, which would have to be
/// kept equal to the text.
/// </summary>
public sealed partial class RoomEditor : Component
{
    const int FramesBetweenLooks = 15;

    public static readonly Template Template = new("Tools/RoomEditor", it =>
    {
        it.OutlivesScene = true;
        it.Add(new Canvas { Order = CanvasOrder.Messages });
        var editor = new RoomEditor { sheet = it.AddElement("Sheet", Rect.Fill()) };
        editor.BuildPanels(it);
        it.Add(editor);
    });

    SceneObject sheet = null!;
    RoomSketch sketch = null!;

    string room = ""; // its name
    RoomText text = new("{}"); // the file as it would be saved now
    RoomConfig config = null!; // the room that this text describes
    readonly Stack<string> undo = [], redo = []; // other versions of the text
    string saved = ""; // what stands in its file
    DateTime savedAt; // when that file was written; another time means that another tool has changed it
    int frame; // counts up, to look at the file only now and then

    bool isPlaying, isReady; // whether the hero plays in the room, and whether it is built
    int seed = 1; // for the decoration of the room
    bool hasDoors = true;
    List<RoomWalk.Fault> wayFaults = []; // places that cannot be reached

    static ZoneManager Zone => ZoneManager.instance!;

    public static void Begin(string room)
    {
        var editor = Scene.Find<RoomEditor>() ?? Template.Instantiate<RoomEditor>();
        editor.Open(room);
    }

    protected override void Wake() => sketch = new(sheet);

    void Open(string room)
    {
        RoomText read = new(RoomFiles.Read(room));
        config = RoomFile.Read(room, read.Text);
        this.room = room;
        text = read;
        saved = read.Text;
        savedAt = File.GetLastWriteTimeUtc(RoomFiles.PathOf(room));
        undo.Clear();
        redo.Clear();
        chosen.Clear();
        view = null;
        Enter(isPlaying: false);
    }

    void Save()
    {
        if (text.Text != saved) RoomFiles.Write(room, text.Text);
        saved = text.Text;
        savedAt = File.GetLastWriteTimeUtc(RoomFiles.PathOf(room));
        Say("Saved.", isFault: false);
    }

    /// <summary>Begins a new room as a copy of this one.</summary>
    void Copy()
    {
        string copy = room;
        for (int i = 2; File.Exists(RoomFiles.PathOf(copy)); i++) copy = $"{room}_{i}";
        RoomFiles.Write(copy, text.Text);
        Open(copy);
    }

    /// <summary>Loads the room anew, to play in it or to change it.</summary>
    void Enter(bool isPlaying)
    {
        this.isPlaying = isPlaying;
        isReady = false;
        RoomTrial.Enter(config);
    }

    protected override void Frame()
    {
        if (!ZoneManager.isRoomTestScene)
        {
            Object.Destroy(); // a story has begun, which ends the editor
            return;
        }
        Get<Canvas>()!.Enabled = !isPlaying;
        if (GamePlayStateManager.Inst is not { isInitialize: true } play) return;
        if (!isReady) Prepare(play);
        if (isPlaying)
        {
            if (Input.IsPressed(Key.Escape)) Enter(isPlaying: false);
            return;
        }
        play.DisableInput(); // the battle screen gives it back
        frame++;
        if (frame % FramesBetweenLooks == 0 && File.GetLastWriteTimeUtc(RoomFiles.PathOf(room)) != savedAt) TakeOtherChanges();
        if (TextField.Typing == null) ReadHands();
        Draw();
    }

    /// <summary>Once the room is built: puts the hero where the mouse was, or stops the game and shows the panels.</summary>
    void Prepare(GamePlayStateManager play)
    {
        isReady = true;
        if (isPlaying)
        {
            if (Zone.actualRoom!.IsPointWithinRoom(pointed)) PlayerManager.instancePlayer!.Position = pointed;
            return;
        }
        play.SetPause(true);
        GameplayUIView.SetActiveView(false);
        GlobalInputManager.SetActiveCursor(CursorType.UI);
        CameraManager.Instance!.Enabled = false;
        PlayerManager.instancePlayer!.Object.SetParent(null); // Build would destroy him with the room
        PlayerManager.instancePlayer.Object.Active = false;
        if (view == null) ShowAll();
        Build();
    }

    void ShowAll()
    {
        var whole = Zone.actualRoom!.Whole;
        view = whole.Centre;
        zoom = 1;
        while (zoom > MinZoom && 2 * HalfHeight(zoom) * 1.2f < whole.Size.Y) zoom--; // a sixth of the room may be out of view
    }

    /// <summary>Takes over changes that were made in the file with another tool.</summary>
    void TakeOtherChanges()
    {
        savedAt = File.GetLastWriteTimeUtc(RoomFiles.PathOf(room));
        string written = File.ReadAllText(RoomFiles.PathOf(room));
        if (written == text.Text || !Change(it => it.Take(written))) return;
        saved = written;
    }

    /// <summary>Changes the text of the room. False, without any change, if the result is no valid room.</summary>
    /// <param name="from">the text that is changed; by default the present one</param>
    /// <param name="isStep">whether this is a step of its own, which can be undone: not in the middle of a drag</param>
    bool Change(Action<RoomText> edit, string? from = null, bool isStep = true)
    {
        string before = text.Text;
        try
        {
            RoomText changed = new(from ?? before);
            edit(changed);
            if (changed.Text == before) return true;
            config = RoomFile.Read(room, changed.Text);
            text = changed;
        }
        catch (Exception e) // what was typed can be wrong in any way
        {
            Say(e.Message);
            if (isStep) UISoundsManager.Instance?.PlayRefusal();
            return false;
        }
        if (isStep)
        {
            undo.Push(before);
            redo.Clear();
        }
        Build();
        return true;
    }

    /// <summary>Undoes or redoes a change: takes the last text of one stack, and keeps the present one in the other.</summary>
    void TakeVersion(Stack<string> from, Stack<string> to)
    {
        if (!from.TryPop(out string? other)) return;
        to.Push(text.Text);
        Change(it => it.Take(other), isStep: false);
        chosen.RemoveAll(it => !text.Things.Contains(it));
    }

    /// <summary>Builds the room anew, as it is when the hero enters it.</summary>
    void Build()
    {
        foreach (var old in Zone.roomCatalog) old.Object.Destroy();
        Zone.roomCatalog.Clear();
        Rng.Seed(seed);
        Zone.zoneConfig.rooms = [config];
        ZoneGeneration.ZoneGenerator.Instance!.BuildRoomTestLevel(() => { }, hasDoors);
        var built = Zone.actualRoom = Zone.roomCatalog[^1];
        built.Show();
        foreach (var it in config.enemies) // in play, common ones appear when the hero comes in; the others stand in the room already
            if (it.template.Prototype.Get<UnitEnemy>() is { monsterRole: EnemyRole.Common }) it.template.Instantiate(it.pos, parent: built.objectsContainer);
        built.Light();
        string[] faults = [.. RoomCheck.FaultsOf(config)];
        wayFaults = drag == null ? RoomWalk.FaultsOf(built) : [];
        Say(faults.Length > 0 ? string.Join("\n", faults) : string.Join("\n", wayFaults));
        RefreshPanels();
    }
}
