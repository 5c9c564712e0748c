using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

/// <summary>Somebody or something to talk to. Each word that an answer carries has its own consequences.</summary>
public sealed class QuestDialogObject : Component, IAnswerCallback, IQuestThing
{
    public sealed record DialogEvent(string trigger, Action events);

    public GamePlayEvent dialogue = null!;
    public DialogEvent[] events = [];
    public bool isOpen;

    public bool isActivate => isOpen;

    public void Use(UnitPlayer player)
    {
        if (!isOpen) dialogue.Run(this);
    }

    public void Call(string message) => Array.Find(events, it => it.trigger == message)?.events();

    /// <summary>Ends the talk, since there is nothing left to say.</summary>
    public void Disabled()
    {
        isOpen = true;
        this.LoseMark();
    }

    void IQuestThing.BeDone() => Disabled();
}

/// <summary>Runs events when it is told to, and hears "Open".</summary>
public sealed class QuestGameplayEventHelper : Component, IAnswerCallback
{
    public GamePlayEvent[] gamePlayEvents = [];
    public Action OnOpen = () => { };

    public void Run()
    {
        foreach (var it in gamePlayEvents) it.Run(this);
    }

    public void Call(string message)
    {
        if (message == RoomObjectTrigger.AnimOpen) Open();
    }

    public void Open() => OnOpen();
}

/// <summary>A thing whose copies in the zone are switched together.</summary>
public sealed class QuestStatusObjectHelper : Component, ICloneSceneObject
{
    public Action OnActivate = () => { }, OnDisable = () => { };
    public bool isBaseStatus;
    public string sourceTemplateHash = "";

    public string getTemplateHash => sourceTemplateHash;
    public void Activate() => OnActivate();
    public void Deactivate() => OnDisable();

    protected override void Wake() => ZoneManager.instance!.objectsStatus.GetStatus(this, isBaseStatus);
    protected override void Destroyed() => ZoneManager.instance?.objectsStatus.RemoveCloneObject(this);
}
