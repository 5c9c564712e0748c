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

/// <summary>Is switched on and off by a key, together with all things of the zone that have the same key.</summary>
public sealed class QuestStatusObjectHelper : Component, ICloneSceneObject
{
    public Action OnActivate = () => { }, OnDisable = () => { };
    public bool isBaseStatus; // whether it is on before an event switches it
    public string sourceTemplateHash = ""; // the key

    public string getTemplateHash => sourceTemplateHash;
    public void Activate() => OnActivate();
    public void Deactivate() => OnDisable();

    protected override void Wake() => ZoneManager.instance!.objectsStatus.Join(this, isBaseStatus);
}
