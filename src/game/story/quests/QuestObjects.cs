namespace LanternsBelow;

/// <summary>Holds events for a trigger to run, and an action for the answer "Open".</summary>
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

    protected override void Wake() => ZoneManager.instance!.objectsStatus.Join(this, isBaseStatus);
}
