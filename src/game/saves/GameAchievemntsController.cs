using LanternsBelow.GameAchievements;

namespace LanternsBelow;

/// <summary>
/// The flags of the player's progress: what was unlocked, beaten and seen. The running zone reads and changes this copy of them. Saving the zone copies it back
/// into the profile.
/// </summary>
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
