using LanternsBelow.GameAchievements;

namespace LanternsBelow;

/// <summary>The flags as the running zone sees and changes them. Only a save point takes them over into the profile.</summary>
public static class GameAchievemntsController
{
    public static GameAchievementsData data { get => field ??= new(); private set; }

    public static void LoadData() => data = UserProfileController.profile?.globalHeroProgress?.gameAchievements?.Clone() ?? new();

    /// <summary>Sets a flag that no death and no way back to the menu undoes.</summary>
    public static void SetForGood(string key, int value)
    {
        data.SetIntValue(key, value);
        UserProfileController.profile?.globalHeroProgress?.gameAchievements.SetIntValue(key, value);
    }

    public static void SaveData()
    {
        if (UserProfileController.profile?.globalHeroProgress is { } progress) progress.gameAchievements = data.Clone();
    }
}
