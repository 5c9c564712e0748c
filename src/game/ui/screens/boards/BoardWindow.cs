namespace LanternsBelow;

/// <summary>A window that is opened in the hub between the chapters. The hero stands still, but the game is not paused, since there are no enemies.</summary>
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
