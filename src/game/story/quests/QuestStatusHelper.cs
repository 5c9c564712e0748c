namespace LanternsBelow;

/// <summary>Knows whether the thing with this component is done. The zone saves that under a key, which copies of the thing in other rooms share.</summary>
public sealed class QuestStatusHelper : Component
{
    public string questKey = "";

    /// <summary>Makes the thing look done, though it was done elsewhere or before the zone was saved. Its room may not have been entered yet.</summary>
    public Action OnActivate = () => { };

    public bool isActivate { get; private set; }

    /// <summary>Only notes that the thing is done: it has just been done here, and looks so already.</summary>
    public void ActivateFlag() => isActivate = true;

    /// <summary>Notes that the thing is done, and makes it look so.</summary>
    public void ActivateQuest()
    {
        OnActivate();
        isActivate = true;
    }

    /// <summary>Notes that the thing has just been done here. Its copies in all rooms are noted as done too, and made to look so.</summary>
    public void FinishAll()
    {
        ActivateFlag();
        foreach (var room in ZoneManager.instance?.roomCatalog ?? [])
            foreach (var it in room.Object.AllBelow<QuestStatusHelper>(inactiveToo: true))
                if (it.questKey == questKey && !it.isActivate) it.ActivateQuest();
    }
}
