namespace LanternsBelow.Options;

/// <summary>How the game fills the screen.</summary>
public sealed class GraphicSettingData
{
    public bool isFullScreen = true, isVSync = true;
    public float brightness = 0.5f;

    /// <summary>The index in the list of resolutions, and the resolution itself.</summary>
    public int indexResolution = getResolutions.Count - 1, screenWidth = getResolutions[^1].Width, screenHeight = getResolutions[^1].Height;

    public static IReadOnlyList<Resolution> getResolutions => Display.Resolutions;

    public static GraphicSettingData GetDeffultSetting() => new();

    public GraphicSettingData Clone() => (GraphicSettingData)MemberwiseClone();

    public void TakeResolution(int index)
    {
        indexResolution = index;
        screenWidth = getResolutions[index].Width;
        screenHeight = getResolutions[index].Height;
    }

    /// <summary>Finds a resolution in a list; 0 if it is not there.</summary>
    public static int GetIndexResolutionOfSize(IReadOnlyList<Resolution> resolutions, int width, int height) =>
        Math.Max(0, resolutions.ToList().IndexOf(new(width, height)));
}

/// <summary>The present graphics options: a copy of those in the profile, which come back if the player leaves without saving.</summary>
public static class GraphicsSettingController
{
    static bool isInit;

    public static GraphicSettingData? currentSetting { get; private set; }
    public static IReadOnlyList<Resolution> resolutions => GraphicSettingData.getResolutions;

    public static void Initialize()
    {
        if (isInit) return;
        isInit = true;
        Display.FrameCap = PlatfromConfig.limitFps;
        RestoreAndAppendSaveSetting();
        Log.Message($"Screen resolution: {Display.Size.X}x{Display.Size.Y}");
    }

    /// <summary>Takes over the saved settings. On another screen, the saved index may stand for another resolution.</summary>
    public static void LoadSetting()
    {
        currentSetting = UserProfileController.profile?.setting.graphicSettingData.Clone();
        if (currentSetting is not { } it) return;
        if (resolutions.Contains(new(it.screenWidth, it.screenHeight)))
            it.TakeResolution(GraphicSettingData.GetIndexResolutionOfSize(resolutions, it.screenWidth, it.screenHeight));
        else it.indexResolution = Math.Clamp(it.indexResolution, 0, resolutions.Count - 1); // the size stays as it was saved
    }

    /// <summary>Applies the present settings, despite its name.</summary>
    public static void AppendCurrentSetting()
    {
        if (currentSetting is not { } setting) return;
        Display.HasVerticalSync = setting.isVSync;
        SetCurrentBrightness();
        SetScreenResalution(resolutions[Math.Clamp(setting.indexResolution, 0, resolutions.Count - 1)], setting.isFullScreen);
    }

    public static void RestoreAndAppendSaveSetting()
    {
        LoadSetting();
        AppendCurrentSetting();
    }

    public static void SetCurrentBrightness()
    {
        if (currentSetting != null) Display.Brightness = currentSetting.brightness;
    }

    /// <summary>Sets all options to their first values. This is seen at once, but not saved.</summary>
    public static void ResetToDefulSetting()
    {
        currentSetting = GraphicSettingData.GetDeffultSetting();
        AppendCurrentSetting();
    }

    public static void SaveCurrentSetting()
    {
        if (currentSetting == null || UserProfileController.profile is not { } profile) return;
        profile.setting.graphicSettingData = currentSetting.Clone();
        SaveSystem.SaveSettingData(profile.setting);
    }

    public static void SetScreenResalution(Resolution resolution, bool isFullScreen)
    {
        Display.Resolution = resolution;
        Display.IsFullScreen = isFullScreen;
    }
}
