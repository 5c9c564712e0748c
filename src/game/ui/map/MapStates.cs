namespace LanternsBelow;

/// <summary>One of the ways in which the map is shown, and what the player's keys do there.</summary>
public abstract class MapState(MiniMap miniMap)
{
    protected readonly MiniMap miniMap = miniMap;

    protected static PlayerActionKey keyInput => GlobalInputManager.playerActions;

    public abstract void Start();
    public abstract void Finish();
    public abstract void Update();

    /// <summary>Changes to another state when the player presses the key for the legend or for travelling.</summary>
    /// <param name="onLegend">the state that the key for the legend leads to</param>
    protected void ReadKeys(MapState onLegend)
    {
        if (keyInput.legend.IsReleased) miniMap.SetState(onLegend);
        else if (miniMap.isShowingJumpButton && keyInput.jump.IsReleased) miniMap.SetState(miniMap.stateSelectRoom);
    }
}

/// <summary>The map in the corner of the battle screen.</summary>
public sealed class MapStateMicroMap(MiniMap miniMap) : MapState(miniMap)
{
    public override void Start() => MicroMap.Instance?.Activate();
    public override void Finish() => MicroMap.Instance?.Hide();
    public override void Update() { }
}

/// <summary>The map as a screen of its own.</summary>
public sealed class MapStateMiniMap(MiniMap miniMap) : MapState(miniMap)
{
    public override void Start() => miniMap.Activate();
    public override void Finish() => miniMap.StopDragging();

    public override void Update()
    {
        if (miniMap.isShowingJumpButton && miniMap.IsRoomClicked) miniMap.SetState(miniMap.stateSelectRoom);
        else ReadKeys(onLegend: miniMap.stateLegend);
    }
}

/// <summary>The legend in place of the map.</summary>
public sealed class MapStateLegend(MiniMap miniMap) : MapState(miniMap)
{
    public override void Start() => miniMap.LegendShow();
    public override void Finish() => miniMap.LegendHide();
    public override void Update() => ReadKeys(onLegend: miniMap.stateMini);
}

/// <summary>The map on which the player chooses a room to go to.</summary>
public sealed class MapStateSelectRoom(MiniMap miniMap) : MapState(miniMap)
{
    public override void Start() => miniMap.SelectRoomShow();
    public override void Finish() => miniMap.SelectRoomHide();

    public override void Update()
    {
        if (keyInput.jump.IsReleased) miniMap.SetState(miniMap.stateMini);
        else if (keyInput.legend.IsReleased) miniMap.SetState(miniMap.stateLegend);
        else miniMap.SelectRoom();
    }
}
