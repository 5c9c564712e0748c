namespace LanternsBelow;

/// <summary>A window of the hub that the hero reads while the world stands still.</summary>
public abstract class BoardWindow : Component, IScreenShow, IScreenDisable
{
    public static void CloseWindow() => UIGameCommonButtons.ReturnToButtleScreen();

    public virtual void StartShow() => GamePlayStateManager.Inst!.StopPlay(); // one may open in the middle of a fight

    public abstract void Disable();
}
