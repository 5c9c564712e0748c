namespace LanternsBelow;

public enum InputCharacterState { Enable, Disable }
public enum PlayerState { Life, Die }

/// <summary>Begins play, and says whether the hero has the input. His death and the save points are in files of their own.</summary>
public sealed partial class GamePlayStateManager : Component
{
    public static event Action OnGamePlayIsInitialize = () => { }; // raised when play begins

    public static GamePlayStateManager? Inst { get => field.Living(); private set; }

    /// <summary>Whether the player steers the hero: no dialog, screen or scene has taken the input.</summary>
    public static bool IsHeroFree => Inst is { getInputState: InputCharacterState.Enable };

    UnitPlayer? player;
    ZoneManager? zone;
    Routine? holding; // while HoldInput goes on

    public InputCharacterState getInputState { get; private set; } = InputCharacterState.Disable;
    public PlayerState getPlayerState { get; private set; }
    public bool isInitialize { get; private set; } // whether play has begun

    protected override void Wake() => Inst = this;
    protected override void FirstFrame() => ZoneManager.instance!.OnZoneBuildComplete += AwaitPlayer;
    protected override void SwitchedOn() => GlobalTime.OnQuitGame += SaveIfDue;

    protected override void SwitchedOff()
    {
        GlobalTime.OnQuitGame -= SaveIfDue;
        player?.OnDie -= PlayerDie;
        player?.OnResurrect -= PlayerResurrect;
        zone?.RoomChangeStarted -= DisableInput;
        zone?.RoomChangeEnd -= EndHold;
        Inst = null;
    }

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

    public void SetPause(bool isActive) => GlobalTime.SetActivePause(isActive);
    public void DisableInput() => getInputState = InputCharacterState.Disable;

    /// <summary>Gives the hero back to the player; not while a screen is open, which does so when it closes.</summary>
    public void EnableInput()
    {
        if (GameplayUIManager.IsWorldSeen) getInputState = InputCharacterState.Enable;
    }

    /// <summary>Pauses the game and takes the input for a screen. The battle screen undoes this when it is shown again.</summary>
    public void StopPlay(CursorType cursor = CursorType.UI)
    {
        SetPause(true);
        DisableInput();
        GlobalInputManager.SetActiveCursor(cursor);
    }

    /// <summary>Takes the input for the few frames in which a screen that closes would give it back.</summary>
    public void HoldInput()
    {
        const int FramesUntilScreensAreGone = 5;
        holding = StartRoutine(Hold());

        IEnumerator<Wait> Hold()
        {
            for (int i = 0; i < FramesUntilScreensAreGone; i++)
            {
                DisableInput();
                yield return Wait.Frame;
            }
        }
    }

    /// <summary>Gives the input back in the next room, also if the hold is not over yet.</summary>
    void EndHold()
    {
        holding?.Stop();
        EnableInput();
    }

    /// <summary>Goes to the main menu without saving.</summary>
    public void ReturnMainMenu() => SceneLoader.LoadMainMenu();

    public void Exit() => Game.Exit();
}
