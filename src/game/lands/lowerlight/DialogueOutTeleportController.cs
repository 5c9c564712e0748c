namespace LanternsBelow;

/// <summary>Talks to the hero when he has arrived in the hub: first about news in the Register, a book, then about the end of his story.</summary>
public sealed class DialogueOutTeleportController : Component, IAnswerCallback
{
    const string legenderyInfoKey = "NewLegenderyInfo"; // 1 while the Register has news

    public DialogEvent legenderyInfo = null!, endStory = null!;
    public DialogEvent[] later = []; // said in place of endStory from the second time on, one after the other

    /// <summary>Says once that the Register has news. If it has none, goes on to the end of the story.</summary>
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

    /// <summary>Asks a hero in his last chapter whether he wants to begin a new story.</summary>
    public void CheckEndStory()
    {
        if (!StoryController.isLastChapter) return;
        string key = $"RoadIsDarkFor{PlayerManager.instancePlayer!.heroType}";
        int timesAsked = Tale.Page(key);
        Tale.TurnPage(key).Run();
        var question = timesAsked == 0 ? endStory : later[(timesAsked - 1) % later.Length];
        question.Run(this);
    }

    /// <summary>Called with the word of the answer: the player reads the Register, or leaves this story.</summary>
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
