namespace LanternsBelow;

/// <summary>Holds the profile. Do not keep a reference to it: a reset replaces it.</summary>
public static class UserProfileController
{
    public static UserProfileData? profile { get; private set; }

    public static void Initialize() => profile = SaveSystem.GetUserProfile();
    public static void InitEmpty() => profile = new() { setting = UserProfileData.GetDefaultSetting() };
}
