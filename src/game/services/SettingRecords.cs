namespace LanternsBelow.Options
{
    public sealed class SoundSettingData
    {
        public float volume, music, sfx, environment;

        public static SoundSettingData GetDeffultSetting() => new() { volume = 1, music = 1, sfx = 1, environment = 1 };
    }

    public sealed class GraphicSettingData
    {
        public bool isFullScreen, isVSync;
        public float brightness;
        public int indexResolution, screenWidth, screenHeight;

        public static GraphicSettingData GetDeffultSetting() => new() { isFullScreen = true, isVSync = true, brightness = 1 };
    }
}

namespace LanternsBelow.Localization
{
    public enum GameLanguage { None, Russian, English, Spanish, Chinese, German, Italian, Portuguese }
}
