namespace LanternsBelow;

/// <summary>A character or thing to talk to. An answer of the dialog has a word, which calls the action with the same word here.</summary>
public sealed class QuestDialogObject : Component, IAnswerCallback, IQuestThing
{
    public sealed record DialogEvent(string trigger, Action events);

    public GamePlayEvent dialogue = null!;
    public DialogEvent[] events = [];
    public bool isOpen; // whether there is nothing left to say

    public bool isActivate => isOpen;

    public void Use(UnitPlayer player)
    {
        if (!isOpen) dialogue.Run(this);
    }

    public void Call(string message) => Array.Find(events, it => it.trigger == message)?.events();

    /// <summary>Ends the talk for good.</summary>
    public void Disabled()
    {
        isOpen = true;
        this.LoseMark();
    }

    void IQuestThing.BeDone() => Disabled();
}
