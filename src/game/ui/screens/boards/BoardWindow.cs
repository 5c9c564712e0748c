namespace LanternsBelow;

/// <summary>A window of the hub. The hero stands still while he reads, but the world goes on: nobody strikes there.</summary>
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
