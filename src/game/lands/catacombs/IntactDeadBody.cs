using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

/// <summary>Somebody who was put away alive. Once his matter is settled, his place is empty.</summary>
public sealed class IntactDeadBody : Component, IInteractiveItem, IAnswerCallback
{
    public const string finish = "Finish";

    public GamePlayEvent gameEvent = null!;
    public Sprite? emptyPlace;
    public bool isOpen;

    public bool isActivate => isOpen;

    public void Use(UnitPlayer player)
    {
        if (!isOpen) gameEvent.Run(this);
    }

    public void Call(string message)
    {
        if (message != finish) return;
        Activate();
        Get<QuestStatusHelper>()?.ActivateFlag();
    }

    /// <summary>He has gone, now or before the zone was saved.</summary>
    public void Activate()
    {
        isOpen = true;
        if (emptyPlace != null) Get<SpriteRenderer>()?.Sprite = emptyPlace;
        this.LoseMark();
    }
}
