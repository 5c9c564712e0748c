namespace LanternsBelow;

/// <summary>Says of the quest object it stands on whether it is done, under a key that the zone saves.</summary>
public sealed class QuestStatusHelper : Component
{
    public string questKey = "";
    public Action OnActivate = () => { };

    public bool isActivate { get; private set; }

    public void ActivateQuest()
    {
        OnActivate();
        isActivate = true;
    }
}

/// <summary>Marks a small quest of a room, so that the zone can count, save and restore it.</summary>
public sealed class MiniQuestHelper : Component
{
    public string miniQuestKey = "";
    public Action OnOpen = () => { };

    public bool IsActivate { get; private set; }

    public void ActivateMiniQuest()
    {
        OnOpen();
        IsActivate = true;
    }
}
