namespace LanternsBelow;

/// <summary>Knows whether the thing with this component is done. The zone saves that under a key, which copies of the thing in other rooms share.</summary>
public sealed class QuestStatusHelper : Component
{
    public string questKey = "";

    /// <summary>Makes the thing look done, though it was done elsewhere or before the zone was saved. Its room may not have been entered yet.</summary>
    public Action OnActivate = () => { };

    public bool isActivate { get; private set; }

    /// <summary>Notes that the thing has just been done, and looks so already.</summary>
    public void ActivateFlag() => isActivate = true;

    /// <summary>Makes the thing done, and look so.</summary>
    public void ActivateQuest()
    {
        OnActivate();
        isActivate = true;
    }

    /// <summary>Notes that the thing has just been done, and makes its copies in all rooms done.</summary>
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
