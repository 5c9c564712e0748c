namespace LanternsBelow;

/// <summary>Takes the player's input away for a scene, and gives it back at the latest when it is switched off.</summary>
public sealed class QuestInputHeroControl : Component
{
    const int FramesUntilScreensAreGone = 5;

    /// <summary>Whether the input is taken once more: a screen that is closing gives it back a little later.</summary>
    public bool isDuplicateDisableInput;

    int amountFrameToDisableEvent; // frames until the input is taken once more
    bool isTaken;

    public void DisableInput()
    {
        if (GamePlayStateManager.Inst is not { } state) return;
        state.DisableInput();
        isTaken = true;
        if (!isDuplicateDisableInput) return;
        amountFrameToDisableEvent = FramesUntilScreensAreGone;
        GlobalTime.onUpdate -= Count;
        GlobalTime.onUpdate += Count;
    }

    public void EnableInput()
    {
        isTaken = false;
        GlobalTime.onUpdate -= Count;
        GamePlayStateManager.Inst?.EnableInput();
    }

    protected override void SwitchedOff()
    {
        if (isTaken) EnableInput();
    }

    void Count()
    {
        amountFrameToDisableEvent--;
        if (amountFrameToDisableEvent >= 0) return;
        GlobalTime.onUpdate -= Count;
        GamePlayStateManager.Inst?.DisableInput();
    }
}
