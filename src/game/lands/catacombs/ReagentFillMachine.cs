using static LanternsBelow.StoryThings;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A still that fills one syringe, for the man in the morgue drawer. That takes a moment, and enemies come meanwhile.</summary>
public sealed class ReagentFillMachine : Component, IInteractiveItem, IAnswerCallback
{
    public const string finish = "Finish"; // the word of the answer that starts it
    const float StepTime = 0.75f; // seconds from one picture to the next

    public static readonly Template Template = new("Catacombs/ReagentFillMachine", it =>
    {
        it.BeUsable("still", new(1.9f, 0.6f));
        var enemies = Come(ConstructFast.Template, new(-4, -3), new(4, -3), new(0, -6));
        ReagentFillMachine still = new()
        {
            syringeFilling = Picture("still_filling"), syringeFilled = Picture("still_filled"),
            gameEvent = Talk(Texts.ReagentStill, "", Texts.TapAClampTheSizeOfASyringe,
                Answer(Texts.FillIt, enemies).Word(finish).With("Empty Syringe"),
                Answer(Texts.LeaveItAlone)),
            dropFilledSyringe = All(Take("Empty Syringe"), Drop(items: "Filled Syringe")),
        };
        it.Add(new QuestStatusHelper { questKey = "ReagentStill", OnActivate = still.Activated });
        it.Add(still);
    });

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

    /// <summary>Shows the machine as used when the syringe was filled before the zone was saved.</summary>
    public void Activated()
    {
        canBeInteracted = false;
        this.LoseMark();
        Get<SpriteRenderer>()!.Sprite = syringeFilled;
    }
}
