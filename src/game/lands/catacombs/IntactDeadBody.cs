namespace LanternsBelow;

/// <summary>A living man in a morgue drawer. Once his errand is done, the drawer is shown empty.</summary>
public sealed class IntactDeadBody : Component, IInteractiveItem, IAnswerCallback
{
    public const string finish = "Finish";

    public GamePlayEvent gameEvent = null!;
    public Sprite emptyPlace = null!;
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

    /// <summary>Shows the drawer empty, also after a saved zone is loaded.</summary>
    public void Activate()
    {
        isOpen = true;
        Get<SpriteRenderer>()!.Sprite = emptyPlace;
        this.LoseMark();
    }
}
