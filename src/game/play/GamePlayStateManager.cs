namespace LanternsBelow;

/// <summary>Begins play in a zone. Who has the input, the hero's death, the saves and the ways out of the zone are in files of their own.</summary>
public sealed partial class GamePlayStateManager : Component
{
    public static event Action OnGamePlayIsInitialize = () => { }; // raised when play begins

    public static GamePlayStateManager? Inst { get => field.Living(); private set; }

    UnitPlayer? player;
    ZoneManager? zone;

    public bool isInitialize { get; private set; } // whether play has begun

    protected override void Wake() => Inst = this;
    protected override void FirstFrame() => ZoneManager.instance!.OnZoneBuildComplete += AwaitPlayer;
    protected override void SwitchedOn() => GlobalTime.OnQuitGame += SaveIfDue;

    /// <summary>Shows the zone when the player has pressed a key on the loading screen.</summary>
    static void AwaitPlayer() => LoadingScreen.WaitCloseScreen(() => LoadingScreen.HideScreen(() =>
    {
        UIFade.Instance!.ChangeColor(Colour.Black);
        UIFade.Instance.FadeOut(null);
        GameplayUIManager.Inst!.Initialize();
        Inst!.Initialize();
    }));

    /// <summary>Begins play, since the zone is built and can be seen.</summary>
    public void Initialize()
    {
        SetPause(false);
        GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.battleScreen);
        EnableInput();
        player = PlayerManager.instancePlayer!;
        zone = ZoneManager.instance!;
        player.OnDie += PlayerDie;
        player.OnResurrect += PlayerResurrect;
        zone.RoomChangeStarted += DisableInput;
        zone.RoomChangeEnd += EndHold;
        getPlayerState = PlayerState.Life;
        isInitialize = true;
        OnGamePlayIsInitialize();
        LayOutHelp();
    }

    /// <summary>Does something now, or when play begins. A caller that is switched off before must leave <see cref="OnGamePlayIsInitialize"/>.</summary>
    public static void WhenInitialized(Action then)
    {
        if (Inst is { isInitialize: true }) then();
        else OnGamePlayIsInitialize += then;
    }

    protected override void SwitchedOff()
    {
        GlobalTime.OnQuitGame -= SaveIfDue;
        player?.OnDie -= PlayerDie;
        player?.OnResurrect -= PlayerResurrect;
        zone?.RoomChangeStarted -= DisableInput;
        zone?.RoomChangeEnd -= EndHold;
        Inst = null;
    }
}
