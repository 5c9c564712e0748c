namespace LanternsBelow;

/// <summary>Tells whether something happens for the first time in the present story.</summary>
public sealed class OnceInStory
{
    StoryData? story;
    bool isTold;

    public bool IsFirst()
    {
        if (isTold && story == StoryController.currentStory) return false;
        isTold = true;
        story = StoryController.currentStory;
        return true;
    }
}
