using System.Diagnostics;
using LanternsBelow.ZoneGeneration;

namespace LanternsBelow;

/// <summary>The map of the zone. It is drawn once, and then moved between the corner of the battle screen and the screen "MiniMap".</summary>
public sealed partial class MiniMap : Component, IScreenShow, IScreenDisable
{
    const float updateTime = 0.5f; // seconds between two updates of the present room

    // The drawing
    public SceneObject contents = null!;
    public SceneObject roomsContainer = null!, playerContainer = null!, labelContainer = null!, selectionCursor = null!;

    // Its own screen
    public SceneObject viewport = null!;
    public Label mapTitle = null!;
    public Label found = null!; // what the hero has found in the zone
    public Label seed = null!; // from which the zone was generated, for developers
    public MiniMapLegend legend = null!;
    public DesciptionKey closeButtonDescription = new(ActionDescriptionInputType.Map, Texts.Back) { padKey = ActionDescriptionInputType.Back, Clicked = Close },
        zoomInButtonDescription = new(ActionDescriptionInputType.ZoomIn, Texts.ZoomIn),
        zoomOutButtonDescription = new(ActionDescriptionInputType.ZoomOut, Texts.ZoomOut),
        legendButtonDescription = new(ActionDescriptionInputType.Legend, Texts.Legend),
        jumpButtonDescription = new(ActionDescriptionInputType.Jump, Texts.WhereTo), // starts the choice of a room to travel to
        pointButtonDescription = new(ActionDescriptionInputType.FireLeft, Texts.WhereTo), // points at that room, with a gamepad
        selectRoomButtonDescription = new(ActionDescriptionInputType.SelectRoom, Texts.Choose);

    public MapState? state { get; private set; }
    public MapState stateMicro = null!, stateMini = null!, stateLegend = null!, stateSelectRoom = null!;

    ZoneGenerationState plan = null!; // the rooms and corridors of the zone
    bool isBuilt; // false while the map is drawn, and while the zone is rebuilt
    bool isChangingRoom; // while the hero goes through a door
    bool showLabels; // those for developers, on its own screen

    public static MiniMap? instance { get => field.Living(); private set; }

    /// <summary>Whether unvisited rooms are shown too.</summary>
    public bool showAll { get; private set; }

    /// <summary>Whether the map, or its legend, is open as a screen of its own.</summary>
    public bool IsShowing => state != stateMicro;

    static ZoneManager Zone => ZoneManager.instance!;
    static string NameOfZone => LocalizationManager.GetText(Zone.zoneConfig.localizationZoneName);

    protected override void Wake()
    {
        instance = this;
        Zone.OnZoneBuildComplete += () => Build(ZoneGenerator.Instance!.state);
        ZoneManager.OnMapRevealed += Reveal;
        ExitFromZone.OnAppear += AddWayOut;
        Room.OnLaid += AddPickableObj;
        Room.OnAnnounced += AddChest;
        Room.OnSought += AddQuestObject;
        Room.OnUsedUp += RemoveObject;
    }

    protected override void Destroyed()
    {
        Door.OnDoorOpen -= OnDoorOpen;
        ZoneManager.OnMapRevealed -= Reveal;
        ExitFromZone.OnAppear -= AddWayOut;
        Room.OnLaid -= AddPickableObj;
        Room.OnAnnounced -= AddChest;
        Room.OnSought -= AddQuestObject;
        Room.OnUsedUp -= RemoveObject;
        Disable();
    }

    public void Build(ZoneGenerationState plan)
    {
        var clock = Stopwatch.StartNew();
        this.plan = plan;
        Init();
        seed.Text = ZoneGenerator.Instance!.randomSeed.ToString();
        DrawMap();
        SetState(stateMicro);
        StartRoutine(UpdateMapTimer());
        Log.Message(TookLog.Line("Built minimap", clock));
    }

    void Init()
    {
        stateMicro = new MapStateMicroMap(this);
        stateMini = new MapStateMiniMap(this);
        stateLegend = new MapStateLegend(this);
        stateSelectRoom = new MapStateSelectRoom(this);
        Zone.RoomChangeStarted += OnPlayerChangeRoomStart;
        Zone.RoomChangeEnd += OnPlayerChangeRoomEnd;
        Zone.RebuildStarted += Invalidate;
        Zone.RebuildEnd += () => Rebuild(ZoneGenerator.Instance!.state);
        Door.OnDoorOpen += OnDoorOpen;
        GamePlayInputHandler.Inst!.OnMapInput += OnInput;
        MicroMap.Instance?.Init();
        zoomInButtonDescription.Clicked = () => Zoom(1, Vector2.Zero);
        zoomOutButtonDescription.Clicked = () => Zoom(-1, Vector2.Zero);
        legendButtonDescription.Clicked = () => SetState(state == stateLegend ? stateMini : stateLegend);
        jumpButtonDescription.Clicked = () => SetState(stateSelectRoom);
    }

    /// <summary>Draws the map anew after the zone was rebuilt.</summary>
    public void Rebuild(ZoneGenerationState plan)
    {
        SetState(stateMicro);
        this.plan = plan;
        DrawMap();
    }

    /// <summary>Ignores all events until the map is drawn anew.</summary>
    public void Invalidate() => isBuilt = false;

    public void SetState(MapState next)
    {
        if (state == next) return;
        state?.Finish();
        state = next;
        state.Start();
    }

    [UnusedButFixed] public void ShowHide(bool show) => SetState(show ? stateMini : stateMicro);

    public void StartShow()
    {
        SetState(stateMini);
        UISoundsManager.Instance?.PlayUISound(UISoundClipType.Open);
        GamePlayStateManager.Inst!.DisableInput();
        GlobalInputManager.SetActiveCursor(CursorType.UI);
    }

    public void Disable()
    {
        if (!IsDestroyed) SetState(stateMicro);
        UIDescriptionInputPanel.instance?.HideAllDescriptions();
    }

    public static void Close() => UIGameCommonButtons.ReturnToButtleScreen();

    protected override void Frame() => state?.Update();

    /// <summary>Moves the map from the corner of the battle screen to its own screen.</summary>
    internal void Activate()
    {
        MoveContents(viewport);
        mapTitle.Text = NameOfZone;
        found.Text = Zone.playStatistic.GetZonePlayStatistic().Replace("\n", " · ");
        CenterAndRedraw();
        ShowStandardUIDescriptions();
        StopDragging();
    }

    internal void LegendShow()
    {
        ShowStandardUIDescriptions();
        legend.Show();
        mapTitle.Text = LocalizationManager.GetText(Texts.Legend);
        contents.Active = false;
    }

    internal void LegendHide()
    {
        legend.Hide();
        mapTitle.Text = NameOfZone;
        contents.Active = true;
    }

    /// <summary>Moves the map into another view, and places all of its parts for the scale there.</summary>
    internal void MoveContents(SceneObject view)
    {
        contents.SetParent(view, keepPlace: false);
        ShowLabels();
        LayContents();
    }

    void ShowStandardUIDescriptions()
    {
        isShowingJumpButton = IsCanFastTravel();
        ShowHints(isShowingJumpButton ? jumpButtonDescription : null);
    }

    /// <summary>Shows the hints that the map always has, and then some more; null stands for none.</summary>
    void ShowHints(params ReadOnlySpan<DesciptionKey?> more)
    {
        UIDescriptionInputPanel.instance?.HideAllDescriptions();
        UIDescriptionInputPanel.instance?.ShowDescriptionsKey(
            [closeButtonDescription, zoomInButtonDescription, zoomOutButtonDescription, legendButtonDescription, .. more]);
    }

    // What happens in the zone

    IEnumerator<Wait> UpdateMapTimer()
    {
        while (true)
        {
            UpdateMap();
            yield return Wait.Seconds(updateTime);
        }
    }

    void UpdateMap()
    {
        if (!isBuilt) return;
        PositionPlayer();
        bool isPlayerNearEdge = !IsPointWithinViewport(Tile2Map(PlayerTile), xTileGap: 5, yTileGap: 3);
        if (IsMicro && isPlayerNearEdge) CenterAndRedraw();
        MapPortal(Zone.actualRoom);
        CheckEnemies(Zone.actualRoom);
    }

    void CenterAndRedraw()
    {
        CenterOnRoom();
        UpdateColors();
    }

    /// <summary>Keeps the player's sign where it is until the hero is in the next room.</summary>
    void OnPlayerChangeRoomStart()
    {
        PositionPlayer();
        isChangingRoom = true;
    }

    public void OnPlayerChangeRoomEnd()
    {
        isChangingRoom = false;
        if (!isBuilt) return;
        PositionPlayer();
        CenterAndRedraw();
        UpdateMap();
    }

    void OnDoorOpen(DoorState before)
    {
        if (isBuilt && before == DoorState.Secret) DrawCorridors();
    }

    // Revealing the whole map

    /// <summary>Shows unvisited rooms too, or hides them again.</summary>
    /// <param name="debugMode">also switches the labels for developers</param>
    public void ShowAll(bool state = true, bool debugMode = false)
    {
        var clock = Stopwatch.StartNew();
        showAll = state;
        if (debugMode) showLabels = state;
        ShowLabels();
        if (isBuilt) UpdateColors();
        Log.Message($"Toggle show all: took {clock.ElapsedMilliseconds} ms");
    }

    void Reveal(bool isAll) => ShowAll(isAll);
    public void ToggleShowAll(bool debugMode) => ShowAll(!showAll, debugMode);

    void ShowLabels() => labelContainer.Active = seed.Enabled = showLabels && !IsMicro;
}
