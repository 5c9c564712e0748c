namespace LanternsBelow.GamePlayEvents;

/// <summary>A thing to use, once or as often as the player likes. The answer "Open" opens it for good.</summary>
public abstract class UsableTrigger : GamePlayEventTrigger, IQuestThing, IAnswerCallback
{
    public const string AnimOpen = "Open";

    public bool isReusable;
    public bool isUsed; // whether it can no longer be used

    public bool isActivate => isUsed;

    public virtual void Use(UnitPlayer player)
    {
        isUsed = !isReusable;
        this.MarkQuest(isReusable);
        RunEvent(this);
    }

    public void Call(string message)
    {
        if (message == AnimOpen) Open();
    }

    public virtual void Open()
    {
        isUsed = true;
        this.LoseMark();
    }

    void IQuestThing.BeDone() => Open();
}

/// <summary>A thing to use that may have another picture once it is open.</summary>
public sealed class RoomObjectTrigger : UsableTrigger
{
    public Sprite? sprite;

    /// <summary>Called when the thing opens, and in a resumed zone where it was open.</summary>
    public Action OnOpen = () => { };

    public override void Open()
    {
        if (sprite != null) Get<SpriteRenderer>()?.Sprite = sprite;
        OnOpen();
        base.Open();
    }
}

/// <summary>A thing to use that plays a clip when it opens.</summary>
public sealed class UseRoomObjectEventTrigger : UsableTrigger
{
    public Action OnUse = () => { };

    public override void Use(UnitPlayer player)
    {
        base.Use(player);
        OnUse();
    }

    public override void Open()
    {
        Get<Animator>()?.SetBool(AnimOpen, true);
        base.Open();
    }

    /// <summary>Switches the thing off without its clip.</summary>
    public void Activate() => isUsed = true;
}
