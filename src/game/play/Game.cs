namespace LanternsBelow;

public enum GameState { FirstStart, FirstStartSkipIntro, Play }

/// <summary>The program as a whole.</summary>
public static class Game
{
    public static GameState state = GameState.FirstStart;

    /// <summary>Whether the logos and the intro are still to come.</summary>
    public static bool isNeedInitializeGame => state < GameState.Play;

    /// <summary>Saves the profile. Options may call this at any time, since what the hero does is written into the profile at save points only.</summary>
    public static void SaveGame()
    {
        if (UserProfileController.profile is not { globalHeroProgress: { } progress } profile) return;
        progress.ResolveTimerPlayed();
        SaveSystem.SaveAllProfile(profile);
        CloudSaveManager.SaveGame(profile);
    }

    public static void SaveGlobalHeroProgress()
    {
        if (UserProfileController.profile is { } profile) SaveSystem.SaveGlobalHeroProgress(profile);
    }

    public static void Exit() => Scene.IsQuitAsked = true;
}
