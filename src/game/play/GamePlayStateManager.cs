namespace LanternsBelow;

public enum InputCharacterState { Enable, Disable }
public enum PlayerState { Life, Die }

/// <summary>Begins play, and knows whether the hero is alive and has the input. Saving and changing zones are in GamePlayStateManager.Zones.cs.</summary>
public sealed partial class GamePlayStateManager : Component
{
    public static event Action OnGamePlayIsInitialize = () => { };

    public static GamePlayStateManager? Inst { get => field.Living(); private set; }

    public const string LastDeath = "LastDeath"; // the key of the flag with the zone in which a hero died last

    /// <summary>The items that a hero finds beside him when he goes on after a death.</summary>
    static readonly string[] help = ["AidKit_Big", "Chocolate", "Chocolate", "Chocolate"];
    static readonly string[] moreHelp = [.. help, "Ankh"]; // from the third death in a chapter on
    const int FallsUntilMoreHelp = 3;
    public Action? specialDie; // called in place of the death screen, for scenes that have their own
    public VibrationSetting vibrationDieSetting = new(intensity: 0.8f, lifeTimeSc: 0.6f); // of the gamepad, when the hero dies

    UnitPlayer? player;
    ZoneManager? zone;
    Routine? holding;

    /// <summary>Whether the player steers the hero: no dialog, screen or scene takes the input.</summary>
    public static bool IsHeroFree => Inst is { getInputState: InputCharacterState.Enable };

    public InputCharacterState getInputState { get; private set; } = InputCharacterState.Disable;
    public PlayerState getPlayerState { get; private set; }
    public bool isInitialize { get; private set; }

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
        zone.RoomChangeEnd += Arrive;
        getPlayerState = PlayerState.Life;
        isInitialize = true;
        OnGamePlayIsInitialize();
        LayOutHelp();
    }

    /// <summary>Lays items beside a hero who has died, but not what he still carries: else dying would pay.</summary>
    void LayOutHelp()
    {
        if (Story is not { isFallen: true } story) return;
        story.isFallen = false;
        List<SceneObject> things = [];
        foreach (var equal in (story.falls < FallsUntilMoreHelp ? help : moreHelp).GroupBy(it => it))
        {
            int carried = player!.inventory.CountOf(DataBaseManager.GetItem(equal.Key)!);
            things.AddRange(equal.Skip(carried).Select(it => ChestItemUtility.MakeItem(it)));
        }
        ItemDroperHelper.DropItem(things, zone!.actualRoom!, player!.Position);
    }

    /// <summary>Does something now, or when play begins. A caller that is switched off before must leave <see cref="OnGamePlayIsInitialize"/>.</summary>
    public static void WhenInitialized(Action then)
    {
        if (Inst is { isInitialize: true }) then();
        else OnGamePlayIsInitialize += then;
    }

    public void SetPause(bool isActive) => GlobalTime.SetActivePause(isActive);
    public void DisableInput() => getInputState = InputCharacterState.Disable;

    /// <summary>Pauses the game and takes the input for a screen. The battle screen undoes this when it is shown again.</summary>
    public void StopPlay(CursorType cursor = CursorType.UI)
    {
        SetPause(true);
        DisableInput();
        GlobalInputManager.SetActiveCursor(cursor);
    }

    /// <summary>Gives the hero back to the player; not while a screen is open, which does so when it closes.</summary>
    public void EnableInput()
    {
        if (GameplayUIManager.IsWorldSeen) getInputState = InputCharacterState.Enable;
    }

    /// <summary>Takes the input for a few frames, since a screen that closes gives it back a little later.</summary>
    public void HoldInput()
    {
        holding = StartRoutine(Hold());

        IEnumerator<Wait> Hold()
        {
            const int FramesUntilScreensAreGone = 5;
            for (int i = 0; i < FramesUntilScreensAreGone; i++)
            {
                DisableInput();
                yield return Wait.Frame;
            }
        }
    }

    /// <summary>Gives the input back in the next room, also if the hold is not over yet.</summary>
    void Arrive()
    {
        holding?.Stop();
        EnableInput();
    }

    public void Exit() => Game.Exit();

    public void PlayerDie()
    {
        getPlayerState = PlayerState.Die;
        GameAchievemntsController.SetForGood(LastDeath, zone!.zoneConfig.localizationZoneName);
        if (Story is { } story)
        {
            story.falls++;
            story.isFallen = true;
        }
        SceneLoader.DisableAllWindow();
        GlobalInputManager.Vibration(vibrationDieSetting.intensity, vibrationDieSetting.lifeTimeSc);
        if (specialDie == null) SetPause(false); // the hero may have died in the inventory, which pauses the game; the screen of a specialDie pauses it too
        if (player!.IsResurrecting()) return;
        CameraManager.Instance!.ShowDeathEffects(() =>
        {
            if (specialDie != null) specialDie();
            else GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.dieScreen);
        });
    }

    /// <summary>Shows the effects of a death; then the callback revives the hero.</summary>
    public void PlayerResurrect(Action callback)
    {
        Story?.isFallen = false; // the hero goes on where he is, without new items
        getPlayerState = PlayerState.Die;
        SceneLoader.DisableAllWindow();
        CameraManager.Instance!.ShowDeathEffects(() =>
        {
            getPlayerState = PlayerState.Life;
            callback();
        });
    }

    protected override void Wake() => Inst = this;
    protected override void FirstFrame() => ZoneManager.instance!.OnZoneBuildComplete += AwaitPlayer;
    protected override void SwitchedOn() => GlobalTime.OnQuitGame += SaveIfDue;

    protected override void SwitchedOff()
    {
        GlobalTime.OnQuitGame -= SaveIfDue;
        player?.OnDie -= PlayerDie;
        player?.OnResurrect -= PlayerResurrect;
        zone?.RoomChangeStarted -= DisableInput;
        zone?.RoomChangeEnd -= Arrive;
        Inst = null;
    }
}
