namespace LanternsBelow.GamePlayEvents;

/// <summary>A thing to use, once or as often as the player likes. The answer "Open" opens it for good.</summary>
public sealed class RoomObjectTrigger : GamePlayEventTrigger, IQuestThing, IAnswerCallback
{
    public const string AnimOpen = "Open";

    /// <summary>The picture of the thing once it is open.</summary>
    public Sprite? sprite;

    /// <summary>Called when the thing opens, and in a resumed zone where it was open.</summary>
    public Action OnOpen = () => { };
    public bool isReusable, isUsed;

    public bool isActivate => isUsed;

    public void Use(UnitPlayer player)
    {
        isUsed = !isReusable;
        this.MarkQuest(isReusable);
        RunEvent(this);
    }

    public void Call(string message)
    {
        if (message == AnimOpen) Open();
    }

    public void Open()
    {
        if (sprite != null) Get<SpriteRenderer>()?.Sprite = sprite;
        OnOpen();
        isUsed = true;
        this.LoseMark();
    }

    void IQuestThing.BeDone() => Open();
}
