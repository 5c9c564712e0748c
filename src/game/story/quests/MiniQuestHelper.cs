namespace LanternsBelow;

/// <summary>The small quest of a room: done when the thing of the same object is used. The zone counts it.</summary>
public sealed class MiniQuestHelper : Component, ISavedThing
{
    public string templateName = "";
    public Action OnOpen = () => { };

    bool isActivate; // whether the end of the quest was already noticed here

    /// <summary>Whether the quest is done. The thing itself is asked, since a room that was never entered has had no first frame.</summary>
    public bool IsActivate => Get<IQuestThing>()?.isActivate ?? isActivate;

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
        if (isActivate || !IsActivate) return;
        isActivate = true;
        GameAchievemntsController.SetForGood(templateName, 1);
        Game.SaveGame();
        GamePlayStateManager.SaveSoon(afterFight: true); // the zone is saved after the fight
    }

    public void ActivateMiniQuest()
    {
        OnOpen();
        Get<IQuestThing>()?.BeDone();
        isActivate = true;
    }
}
