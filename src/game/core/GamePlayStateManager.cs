namespace LanternsBelow;

public enum InputCharacterState { Enable, Disable }
public enum PlayerState { Life, Die }

/// <summary>Whether the hero lives and listens, and the ways from one zone to the next.</summary>
public sealed class GamePlayStateManager : Component
{
    public static event Action OnGamePlayIsInitialize = () => { };

    public static GamePlayStateManager? Inst { get => field.Living(); private set; }

    /// <summary>A boss's or a story's own ending, in place of the death screen.</summary>
    public Action? specialDie;

    public InputCharacterState getInputState { get; private set; } = InputCharacterState.Disable;
    public PlayerState getPlayerState { get; private set; }
    public bool isInitialize { get; private set; }

    /// <summary>The zone is built and can be seen: play begins.</summary>
    public void Initialize()
    {
        SetPause(false);
        GameplayUIManager.Inst!.ShowUIElement("Battle");
        EnableInput();
        getPlayerState = PlayerState.Life;
        isInitialize = true;
        OnGamePlayIsInitialize();
    }

    public void SetPause(bool isActive) => GlobalTime.SetActivePause(isActive);
    public void EnableInput() => getInputState = InputCharacterState.Enable;
    public void DisableInput() => getInputState = InputCharacterState.Disable;

    public void ZoneCompleted(NextZoneType nextZone, string nextSpecialZone = "") { }
    public void FinishBossKill() { }
    public void ReturnToSaveRoom() { }
    public void SaveCurrentZoneProgress() { }
    public void SaveInventoryAndStorage() { }
    public void ChangeCurrentChapter(int newChapter) { }
    public void ReturnMainMenu() { }
    public void Exit() => Environment.Exit(0);

    protected override void Wake() => Inst = this;
}
