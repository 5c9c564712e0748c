namespace LanternsBelow;

/// <summary>A machine that fills one syringe, which takes a moment.</summary>
public sealed class ReagentFillMachine : Component, IInteractiveItem, IAnswerCallback
{
    public const string finish = "Finish";
    const float StepTime = 0.75f;

    public GamePlayEvent gameEvent = null!, dropFilledSyringe = null!;
    public Sprite syringeFilling = null!, syringeFilled = null!;
    public bool canBeInteracted = true;

    public bool isActivate => !canBeInteracted; // used up

    public void Use(UnitPlayer player)
    {
        if (canBeInteracted) gameEvent.Run(this);
    }

    public void Call(string message)
    {
        if (message != finish) return;
        canBeInteracted = false;
        this.LoseMark();
        StartRoutine(Fill());
    }

    /// <summary>Shows the machine as used when the syringe was filled before the zone was saved.</summary>
    public void Activated()
    {
        canBeInteracted = false;
        this.LoseMark();
        Get<SpriteRenderer>()!.Sprite = syringeFilled;
    }

    IEnumerator<Wait> Fill()
    {
        var picture = Get<SpriteRenderer>()!;
        yield return Wait.Seconds(StepTime);
        picture.Sprite = syringeFilling;
        yield return Wait.Seconds(StepTime);
        picture.Sprite = syringeFilled;
        dropFilledSyringe.Run(this);
        Get<QuestStatusHelper>()?.ActivateFlag();
    }

    /// <summary>Starts the filling again if the hero left the room in the middle of it.</summary>
    protected override void SwitchedOn()
    {
        if (!canBeInteracted && Get<SpriteRenderer>()!.Sprite != syringeFilled) StartRoutine(Fill());
    }
}
