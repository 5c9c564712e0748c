namespace LanternsBelow;

/// <summary>Stays closed until its dialog or its request is answered rightly.</summary>
public sealed class QuestCloseObject : Component, IQuestThing, ISuccessfulQuestEvent, IAnswerCallback
{
    /// <summary>The event that asks: a dialog or a hand-in.</summary>
    public GamePlayEvent closeEvent = null!;
    public bool isOpen;
    public Action OnOpen = () => { };
    public GamePlayEvent?[] events = [];
    public AudioClip? openSound;

    public bool isActivate => isOpen;

    public void Use(UnitPlayer player) => FakeUse();

    public void FakeUse()
    {
        if (!isOpen) closeEvent.Run(this);
    }

    public void Call(string message)
    {
        if (message == RoomObjectTrigger.AnimOpen) Open();
    }

    public void OnSuccessfulQuestEvent() => Open();

    public void Open()
    {
        SetOpentStatus();
        this.PlayEffect(openSound);
        OnOpen();
        foreach (var it in events) it?.Run(this);
    }

    /// <summary>Opens the thing as it was before the zone was saved.</summary>
    public void SetOpentStatus()
    {
        isOpen = true;
        this.LoseMark();
    }

    void IQuestThing.BeDone() => SetOpentStatus();
}
