namespace LanternsBelow;

/// <summary>A thing that asks when it is used: by a dialog, or by a request for items. After the right answer it is open, and no longer used.</summary>
public sealed class QuestCloseObject : Component, IQuestThing, ISuccessfulQuestEvent, IAnswerCallback
{
    public GamePlayEvent closeEvent = null!; // the dialog or the request
    public bool isOpen;
    public Action OnOpen = () => { };
    public GamePlayEvent?[] events = []; // run when it opens
    public AudioClip? openSound;

    public bool isActivate => isOpen;

    public void Use(UnitPlayer player) => FakeUse();

    /// <summary>Asks, though no hero uses the thing.</summary>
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
