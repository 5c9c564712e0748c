using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

/// <summary>Tells a hero who has just come home what is new in the Register, and in the end that his story is over.</summary>
public sealed class DialogueOutTeleportController : Component, IAnswerCallback
{
    const string legenderyInfoKey = "NewLegenderyInfo";

    public DialogEvent legenderyInfo = null!, endStory = null!;

    /// <summary>What he hears in place of it whenever he comes back from a sleeper's night.</summary>
    public DialogEvent[] later = [];

    /// <summary>Tells once what is new in the Register. If nothing is, it tells that the story is over, should it be.</summary>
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

    /// <summary>Waits until he has closed the Register.</summary>
    IEnumerator<Wait> GoOnAfterReading()
    {
        do yield return Wait.Frame;
        while (!GameplayUIManager.IsWorldSeen);
        CheckEndStory();
    }
}
