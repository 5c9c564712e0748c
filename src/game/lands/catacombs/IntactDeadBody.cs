namespace LanternsBelow;

/// <summary>A man who lives in a morgue drawer. Once the hero has brought him a filled syringe, he is gone and the drawer is shown empty.</summary>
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
