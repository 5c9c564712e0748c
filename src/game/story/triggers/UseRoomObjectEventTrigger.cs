namespace LanternsBelow.GamePlayEvents;

/// <summary>A thing to use that plays a clip when it opens.</summary>
public sealed class UseRoomObjectEventTrigger : GamePlayEventTrigger, IQuestThing, IAnswerCallback
{
    public const string AnimOpen = RoomObjectTrigger.AnimOpen;

    public bool isReusable, isUsed;
    public Action OnUse = () => { };

    public bool isActivate => isUsed;

    public void Use(UnitPlayer player)
    {
        isUsed = !isReusable;
        this.MarkQuest(isReusable);
        RunEvent(this);
        OnUse();
    }

    public void Call(string message)
    {
        if (message == AnimOpen) Open();
    }

    public void Open()
    {
        Get<Animator>()?.SetBool(AnimOpen, true);
        isUsed = true;
        this.LoseMark();
    }

    void IQuestThing.BeDone() => Open();

    /// <summary>Makes the thing used, as it was before the zone was saved.</summary>
    public void Activate() => isUsed = true;
}
