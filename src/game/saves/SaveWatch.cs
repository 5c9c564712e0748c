namespace LanternsBelow;

/// <summary>Tells the player that his progress does not reach the disk, while he can still make room there: once, and again when it has worked meanwhile.</summary>
public sealed class SaveWatch : Component
{
    bool isTold;

    protected override void Frame()
    {
        if (isTold == Files.IsRefused || GamePlayStateManager.Inst is not { isInitialize: true }) return;
        isTold = Files.IsRefused;
        if (isTold) GameUIMessages.DisplayText(Texts.YourProgressCannotBeSaved, ColorHelper.Red);
    }
}
