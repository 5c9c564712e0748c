namespace LanternsBelow;

/// <summary>Remembers what the player is told the first time, and again only in another story.</summary>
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
