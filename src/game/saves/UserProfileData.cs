using LanternsBelow.Options;

namespace LanternsBelow;

/// <summary>All saved data of the player: three records, each in its own file.</summary>
public sealed class UserProfileData
{
    public SettingData setting = new();
    public GlobalPlayerProgress? globalHeroProgress;

    /// <summary>The running story, if there is one.</summary>
    public StoryData? story;

    public static SettingData GetDefaultSetting() => new();
    public static GlobalPlayerProgress GetDefoultGlobalHeroProgress() => GlobalPlayerProgress.GetDefaultData();
}

/// <summary>Everything that is chosen in the options.</summary>
public sealed class SettingData
{
    public GameLanguage language;
    public string keyBindings = "";
    public SoundSettingData soundSettingdata = SoundSettingData.GetDeffultSetting();
    public GraphicSettingData graphicSettingData = GraphicSettingData.GetDeffultSetting();
}
