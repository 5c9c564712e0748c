namespace LanternsBelow;

/// <summary>Whether the quest object with this component is done, saved by the zone under a key. All with the same key are done together.</summary>
public sealed class QuestStatusHelper : Component
{
    public string questKey = "";

    /// <summary>Called to make the thing look done. Its room may not have been entered yet.</summary>
    public Action OnActivate = () => { };

    public bool isActivate { get; private set; }

    /// <summary>Notes that the quest has just been done.</summary>
    public void ActivateFlag() => isActivate = true;

    /// <summary>Makes the quest done, as it was before the zone was saved.</summary>
    public void ActivateQuest()
    {
        OnActivate();
        isActivate = true;
    }

    /// <summary>Marks the quest as done, here and in all rooms where the same thing stands.</summary>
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
    /// <summary>Puts the thing into the state that it has after its last use.</summary>
    void BeDone();
}
