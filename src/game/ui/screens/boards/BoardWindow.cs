namespace LanternsBelow;

/// <summary>A window of the hub. The hero stands still, but the game is not paused, since there are no enemies.</summary>
public abstract class BoardWindow : Component, IScreenShow, IScreenDisable
{
    public static void CloseWindow() => UIGameCommonButtons.ReturnToButtleScreen();

    public virtual void StartShow()
    {
        GamePlayStateManager.Inst!.DisableInput();
        GlobalInputManager.SetActiveCursor(CursorType.UI);
    }

    public abstract void Disable();
}
