namespace LanternsBelow;

/// <summary>Holds events for a trigger to run, and an action for an answer in a dialog that has the word "Open".</summary>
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

/// <summary>Is switched on and off by events that name its key, a text, together with all things of the zone that have the same key.</summary>
public sealed class QuestStatusObjectHelper : Component, ICloneSceneObject
{
    public Action OnActivate = () => { }, OnDisable = () => { };
    public bool isBaseStatus; // whether it is on before an event switches it
    public string sourceTemplateHash = ""; // the key, in place of the hash of a template

    public string getTemplateHash => sourceTemplateHash;
    public void Activate() => OnActivate();
    public void Deactivate() => OnDisable();

    protected override void Wake() => ZoneManager.instance!.objectsStatus.Join(this, isBaseStatus);
}
