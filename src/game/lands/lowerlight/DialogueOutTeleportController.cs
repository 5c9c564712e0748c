namespace LanternsBelow;

/// <summary>Opens a dialog when the hero has arrived in the hub, if the Register, the book of his findings, has news or his story is over.</summary>
public sealed class DialogueOutTeleportController : Component, IAnswerCallback
{
    const string legenderyInfoKey = "NewLegenderyInfo";

    public DialogEvent legenderyInfo = null!, endStory = null!;

    /// <summary>Take the place of <see cref="endStory"/> from the second time on, one after the other.</summary>
    public DialogEvent[] later = [];

    /// <summary>Tells once what is new in the Register. If nothing is, checks whether the story is over.</summary>
    public void CheckLegenderyInfo()
    {
        if (GameAchievemntsController.data.GetIntValue(legenderyInfoKey) != 1)
        {
            CheckEndStory();
            return;
        }
        GameAchievemntsController.data.SetIntValue(legenderyInfoKey, 0);
        legenderyInfo.Run(this);
    }

    public void CheckEndStory()
    {
        if (!StoryController.isLastChapter) return;
        string key = $"RoadIsDarkFor{PlayerManager.instancePlayer!.heroType}";
        int heard = Tale.Page(key);
        Tale.TurnPage(key).Run();
        (heard == 0 ? endStory : later[(heard - 1) % later.Length]).Run(this);
    }

    public void Call(string message)
    {
        if (message == "Open") StartRoutine(GoOnAfterReading());
        if (message == "NewStory") UIFade.Instance!.FadeIn(Colour.Black, SceneLoader.LoadMainMenu, UIFade.TransitionTime);
    }

    IEnumerator<Wait> GoOnAfterReading()
    {
        do yield return Wait.Frame;
        while (!GameplayUIManager.IsWorldSeen);
        CheckEndStory();
    }
}
