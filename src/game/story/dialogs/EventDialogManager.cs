namespace LanternsBelow.GamePlayEvents;

/// <summary>The dialog that is open, or was last, and the object that gets the answer.</summary>
public static class EventDialogManager
{
    public static DialogProperty? currentDialog { get; set; }
    public static object? currentSender { get; set; }

    public static void ShowDialog(DialogProperty dialogProperty, object? sender)
    {
        currentDialog = dialogProperty;
        currentSender = sender;
        GameplayUIManager.Inst?.ShowUIElement(GamePlayUI.dialogWindow);
    }

    /// <summary>Closes the window, then runs the events of the answer, which may open the next dialog.</summary>
    public static void UseAnswer(AnswerItem answer)
    {
        GamePlayStateManager.Inst?.SetPause(false);
        GameplayUIManager.Inst?.ShowUIElement(GamePlayUI.battleScreen);
        foreach (var it in answer.gameEvents) it?.Run(currentSender);
        if (currentSender is IAnswerCallback asker && asker is not Component { IsDestroyed: true }) asker.Call(answer.callback);
    }
}
