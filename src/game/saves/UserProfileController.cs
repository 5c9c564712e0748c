namespace LanternsBelow;

/// <summary>Holds the profile. It is read at the start, and again after a reset: ask for it anew each time.</summary>
public static class UserProfileController
{
    public static UserProfileData? profile { get; private set; }

    public static void Initialize() => profile = SaveSystem.GetUserProfile();
    public static void InitEmpty() => profile = new() { setting = UserProfileData.GetDefaultSetting() };
}
