namespace LanternsBelow;

/// <summary>Whether the hero gets the player's input.</summary>
public enum InputCharacterState { Enable, Disable }

/// <summary>Takes the player's input from the hero, and gives it back.</summary>
public sealed partial class GamePlayStateManager
{
    /// <summary>Whether the player steers the hero: no dialog, screen or scene has taken the input.</summary>
    public static bool IsHeroFree => Inst is { getInputState: InputCharacterState.Enable };

    Routine? holding; // while HoldInput goes on

    public InputCharacterState getInputState { get; private set; } = InputCharacterState.Disable;

    public void DisableInput() => getInputState = InputCharacterState.Disable;

    /// <summary>Gives the hero back to the player; not while a screen is open, which does so when it closes.</summary>
    public void EnableInput()
    {
        if (GameplayUIManager.IsWorldSeen) getInputState = InputCharacterState.Enable;
    }

    public void SetPause(bool isActive) => GlobalTime.SetActivePause(isActive);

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
}
