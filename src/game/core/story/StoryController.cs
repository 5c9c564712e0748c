namespace LanternsBelow;

/// <summary>The running story: begins, continues, and leads into its present zone.</summary>
public static class StoryController
{
    public static StoryData? currentStory { get; private set; }
}
