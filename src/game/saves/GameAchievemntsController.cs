using LanternsBelow.GameAchievements;

namespace LanternsBelow;

/// <summary>A copy of the flags, which the running zone reads and changes. Saving the zone copies it into the profile.</summary>
public static class GameAchievemntsController
{
    public static GameAchievementsData data { get => field ??= new(); private set; }

    public static void LoadData() => data = UserProfileController.profile?.globalHeroProgress?.gameAchievements?.Clone() ?? new();

    /// <summary>Sets a flag in the profile too, so that it stays set if the hero dies or the player leaves without saving.</summary>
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
