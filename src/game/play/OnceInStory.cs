namespace LanternsBelow;

/// <summary>Something that happens only once in each story.</summary>
public sealed class OnceInStory
{
    StoryData? story;
    bool isTold;

    public void Do(Action act)
    {
        if (isTold && story == StoryController.currentStory) return;
        isTold = true;
        story = StoryController.currentStory;
        act();
    }
}
