namespace LanternsBelow;

/// <summary>A character or thing to talk to. Each word of an answer calls its own action.</summary>
public sealed class QuestDialogObject : Component, IAnswerCallback, IQuestThing
{
    public sealed record DialogEvent(string trigger, Action events);

    public GamePlayEvent dialogue = null!;
    public DialogEvent[] events = [];
    public bool isOpen;

    public bool isActivate => isOpen;

    public void Use(UnitPlayer player)
    {
        if (!isOpen) dialogue.Run(this);
    }

    public void Call(string message) => Array.Find(events, it => it.trigger == message)?.events();

    /// <summary>Ends the talk, since there is nothing left to say.</summary>
    public void Disabled()
    {
        isOpen = true;
        this.LoseMark();
    }

    void IQuestThing.BeDone() => Disabled();
}
