namespace LanternsBelow;

/// <summary>Makes a thing the small quest of its room: the quest is done when the thing on the same object is. The zone counts these quests.</summary>
public sealed class MiniQuestHelper : Component, ISavedThing
{
    public string templateName = "";
    public Action OnOpen = () => { };

    bool isNoted; // whether this component has noticed that the quest is done

    /// <summary>Whether the quest is done. The thing is asked first, since this component notices it only while the hero is in the room.</summary>
    public bool IsActivate => Get<IQuestThing>()?.isActivate ?? isNoted;

    /// <summary>Whether the quest is done is saved with its room; older saves have it here.</summary>
    public string[] savedState
    {
        get => [];
        set
        {
            if (value is ["done"]) ActivateMiniQuest();
        }
    }

    protected override void Frame()
    {
        if (isNoted || !IsActivate) return;
        isNoted = true;
        GameAchievemntsController.SetForGood(templateName, 1);
        Game.SaveGame();
        GamePlayStateManager.SaveSoon(afterFight: true);
    }

    public void ActivateMiniQuest()
    {
        OnOpen();
        Get<IQuestThing>()?.BeDone();
        isNoted = true;
    }
}
