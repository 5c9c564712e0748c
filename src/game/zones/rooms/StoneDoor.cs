namespace LanternsBelow;

/// <summary>
/// A door that stays shut until the hero has done what it asks for, such as bringing a thing. From then on it is like any other. A room gets it by a style of
/// its own.
/// </summary>
public class StoneDoor : Door, ISuccessfulQuestEvent, IAnswerCallback
{
    const string Waiting = "waiting"; // the saved state of a door that was not opened yet

    /// <summary>What happens when the hero uses the shut door, such as a question. Without it, other code has to open the door.</summary>
    public GamePlayEvent? gameEvent;
    public bool firstOpened; // whether it was opened once, and is like any other door now
    public QuestStatusHelper? qHelper; // the quest that is fulfilled by it
    public SaveZoneProgressEvent? saveEvent; // runs then

    protected SpriteOutline? outline;

    public override bool isActivate => firstOpened ? base.isActivate : gameEvent == null;

    public override string[] savedState
    {
        get => firstOpened ? base.savedState : [Waiting];
        set
        {
            if (value is [Waiting]) return;
            firstOpened = true;
            base.savedState = value;
        }
    }

    public override void Init(DoorProps props)
    {
        base.Init(props);
        outline = closed.GetBelow<SpriteOutline>(inactiveToo: true);
    }

    public override void ShowOutline(bool isShow)
    {
        if (!firstOpened) outline?.SetActive(isShow);
    }

    public override void Use(UnitPlayer player)
    {
        if (firstOpened) OpenDoor(player);
        else Ask();
    }

    /// <summary>Opens it for the first time: the hero has done what it asks for.</summary>
    public virtual void OnSuccessfulQuestEvent()
    {
        outline?.SetActive(false);
        firstOpened = true;
        Open();
        qHelper?.ActivateFlag();
        if (state == DoorState.Open) PlayOpenSound();
        saveEvent?.Run(null);
    }

    /// <summary>Opens it if the answer to its question says so.</summary>
    public void Call(string word)
    {
        if (word == RoomObjectTrigger.AnimOpen && !firstOpened) OnSuccessfulQuestEvent();
    }

    /// <summary>Lets the hero use it like any other door.</summary>
    public void OpenDoor(UnitPlayer player) => base.Use(player);

    /// <summary>Shows it open without anything having been done for it.</summary>
    public void HardOpen()
    {
        firstOpened = true;
        OpenDoor();
    }

    /// <summary>Lets happen what it has for a hero who cannot open it yet.</summary>
    protected void Ask()
    {
        this.MarkQuest(false);
        gameEvent?.Run(this);
    }
}
