namespace LanternsBelow;

/// <summary>Says of the quest object it stands on whether it is done, under a key that the zone saves. All who share a key are restored together.</summary>
public sealed class QuestStatusHelper : Component
{
    public string questKey = "";

    /// <summary>Called to make the thing what it was; the room may never have been entered yet.</summary>
    public Action OnActivate = () => { };

    public bool isActivate { get; private set; }

    /// <summary>Notes that it has just been done.</summary>
    public void ActivateFlag() => isActivate = true;

    /// <summary>Makes it done, as it was before the zone was saved.</summary>
    public void ActivateQuest()
    {
        OnActivate();
        isActivate = true;
    }

    /// <summary>Marks it as done here, and so in every room where the same thing stands.</summary>
    public void FinishAll()
    {
        ActivateFlag();
        foreach (var room in ZoneManager.instance?.roomCatalog ?? [])
            foreach (var it in room.Object.AllBelow<QuestStatusHelper>(inactiveToo: true))
                if (it.questKey == questKey && !it.isActivate) it.ActivateQuest();
    }
}

/// <summary>The thing that is used last in a small quest.</summary>
public interface IQuestThing : IInteractiveItem
{
    /// <summary>Makes it look and answer as if it had been used for good.</summary>
    void BeDone();
}
