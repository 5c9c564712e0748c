namespace LanternsBelow;

/// <summary>Holds the profile.</summary>
public static class UserProfileController
{
    public static UserProfileData? profile { get; private set; }

    public static void Initialize() => profile = new() { globalHeroProgress = new() };
}
