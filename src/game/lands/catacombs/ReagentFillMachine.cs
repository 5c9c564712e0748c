using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

/// <summary>Fills a syringe, once, and takes a moment.</summary>
public sealed class ReagentFillMachine : Component, IInteractiveItem, IAnswerCallback
{
    const string finish = "Finish";
    const float StepTime = 0.75f;

    public GamePlayEvent gameEvent = null!, dropFilledSyringe = null!;
    public Sprite syringeFilling = null!, syringeFilled = null!;
    public bool canBeInteracted = true;

    public bool isActivate => !canBeInteracted;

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

    /// <summary>It was filled before the zone was saved; the syringe is where the hero left it.</summary>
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

    /// <summary>Whoever was taken away meanwhile finds it at work, not idle for ever.</summary>
    protected override void SwitchedOn()
    {
        if (!canBeInteracted && Get<SpriteRenderer>()!.Sprite != syringeFilled) StartRoutine(Fill());
    }
}
