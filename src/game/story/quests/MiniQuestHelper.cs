namespace LanternsBelow;

/// <summary>Makes a thing the small quest of its room: the quest is done when the thing on the same object is. The zone counts these quests.</summary>
public sealed class MiniQuestHelper : Component, ISavedThing
{
    public string templateName = "";
    public Action OnOpen = () => { };

    bool isActivate; // whether this component knows that the quest is done, and has saved it

    /// <summary>Whether the quest is done. The thing is asked first: this component notices it only in a frame, and rooms without the hero have none.</summary>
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
