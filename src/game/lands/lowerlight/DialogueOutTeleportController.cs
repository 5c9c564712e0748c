using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

/// <summary>What there is to say to somebody who has just come home.</summary>
public sealed class DialogueOutTeleportController : Component, IAnswerCallback
{
    const string legenderyInfoKey = "NewLegenderyInfo";

    public DialogEvent legenderyInfo = null!, endStory = null!;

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
        if (StoryController.isLastChapter) endStory.Run(this);
    }

    public void Call(string message)
    {
        if (message == "Open") CheckEndStory();
        if (message == "NewStory") UIFade.Instance!.FadeIn(Colour.Black, SceneLoader.LoadMainMenu, UIFade.TransitionTime);
    }
}
