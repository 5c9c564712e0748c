using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

/// <summary>Somebody is kept in it. He hears and speaks once he has been given what for.</summary>
public sealed class BigBrainDeviceMain : Component, IInteractiveItem, IAnswerCallback
{
    const string mainSuccess = "MainSuccess", disableMachine = "DesabledMachine";

    /// <summary>What he is asked now, what when a part is missing, and what when he has both.</summary>
    public GamePlayEvent startEvent = null!, activeWithoutPartsEvent = null!, activeAllEvent = null!;
    public BigBrainDevicePart leftPart = null!, rightPart = null!;
    public Sprite activated = null!;
    public bool isCanBeUsed;

    public bool isActivate { get; set; }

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

/// <summary>A place on the machine for one part of a person.</summary>
public sealed class BigBrainDevicePart : Component, IInteractiveItem, ISuccessfulQuestEvent
{
    /// <summary>Asks for the part.</summary>
    public GamePlayEvent startEvent = null!;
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

    /// <summary>It is in its place, now or since before the zone was saved.</summary>
    public void Fit()
    {
        isOpen = true;
        Get<SpriteRenderer>()!.Sprite = activated;
        this.LoseMark();
    }
}

/// <summary>Sits like a man. The doors stay shut until he has shown what he is.</summary>
public sealed class MiGoInDisguise : Component, IInteractiveItem, IAnswerCallback, IBlockerDoor, IKept
{
    const string finish = "Finish";
    const float TimeToGetUp = 0.8f;

    public GamePlayEvent gameEvent = null!;
    public Sprite emptyChair = null!;
    public Template migoBossTemplate = null!;
    public Vector2 migoBossSpawnPos;
    public bool isOpen, canBeInteracted = true;
    bool isBeaten;

    public bool isActivate => isOpen;
    public bool isBlocked => canBeInteracted;

    /// <summary>Only his end is saved: whoever got away from him finds him at work again.</summary>
    public string[] kept
    {
        get => isBeaten ? ["beaten"] : [];
        set
        {
            if (value is not ["beaten"]) return;
            isBeaten = isOpen = true;
            this.LoseMark();
            Leave();
        }
    }

    public void Use(UnitPlayer player)
    {
        if (canBeInteracted && !isOpen) gameEvent.Run(this);
    }

    public void Call(string message)
    {
        if (message != finish || isOpen) return;
        isOpen = true;
        this.LoseMark();
        StartRoutine(GetUp());
    }

    /// <summary>The hero may have been taken away meanwhile.</summary>
    protected override void SwitchedOn()
    {
        if (isOpen && canBeInteracted) StartRoutine(GetUp());
    }

    IEnumerator<Wait> GetUp()
    {
        CameraManager.Instance?.Shake(1, TimeToGetUp);
        yield return Wait.Seconds(TimeToGetUp);
        ZoneManager.instance!.actualRoom!.AddEnemy(migoBossTemplate, Position + migoBossSpawnPos).OnDie += () => isBeaten = true; // before the doors are let go
        Leave();
    }

    void Leave()
    {
        canBeInteracted = false;
        Get<SpriteRenderer>()!.Sprite = emptyChair;
    }
}
