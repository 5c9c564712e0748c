namespace LanternsBelow;

/// <summary>Holds events for a trigger to run, and an action for an answer in a dialog that has the word "Open".</summary>
public sealed class QuestGameplayEventHelper : Component, IAnswerCallback
{
    public GamePlayEvent[] gamePlayEvents = [];
    public Action OnOpen = () => { };

    public void Run()
    {
        foreach (var it in gamePlayEvents) it.Run(this);
    }

    public void Call(string message)
    {
        if (message == RoomObjectTrigger.AnimOpen) Open();
    }

    public void Open() => OnOpen();
}
