namespace LanternsBelow;

/// <summary>A machine in which the brain of the Thief's brother is kept. He hears and speaks once the hero has fitted its two missing parts.</summary>
public sealed class BigBrainDeviceMain : Component, IInteractiveItem, IAnswerCallback
{
    // the words of the answers that end the first talk, and the talk with the brother
    internal const string mainSuccess = "MainSuccess", disableMachine = "DesabledMachine";

    public GamePlayEvent startEvent = null!; // the first talk; later one of the next two
    public GamePlayEvent activeWithoutPartsEvent = null!, activeAllEvent = null!; // the talks while a part is missing, and when both are there
    public BigBrainDevicePart leftPart = null!, rightPart = null!;
    public Sprite activated = null!;
    public bool isCanBeUsed; // after the first talk

    public bool isActivate { get; set; } // whether the brother has been heard

    public void Use(UnitPlayer player)
    {
        if (isActivate) return;
        if (isCanBeUsed)
        {
            Get<SpriteRenderer>()!.Sprite = activated;
            startEvent = leftPart.isOpen && rightPart.isOpen ? activeAllEvent : activeWithoutPartsEvent;
        }
        startEvent.Run(this);
    }

    public void Call(string message)
    {
        if (message == mainSuccess) isCanBeUsed = true;
        if (message != disableMachine) return;
        isActivate = true;
        this.LoseMark();
    }
}

/// <summary>A place on the machine for one missing part.</summary>
public sealed class BigBrainDevicePart : Component, IInteractiveItem, ISuccessfulQuestEvent
{
    public GamePlayEvent startEvent = null!; // the dialog that asks for the part
    public Sprite activated = null!;
    public bool isOpen;

    public bool isActivate => isOpen;

    public void Use(UnitPlayer player)
    {
        if (!isOpen) startEvent.Run(this);
    }

    public void OnSuccessfulQuestEvent()
    {
        Fit();
        Get<QuestStatusHelper>()?.ActivateFlag();
    }

    /// <summary>Puts the part into its place, also in a resumed zone.</summary>
    public void Fit()
    {
        isOpen = true;
        Get<SpriteRenderer>()!.Sprite = activated;
        this.LoseMark();
    }
}
