namespace LanternsBelow;

/// <summary>The present layout of the touch controls, and the default one.</summary>
public static class TouchBattleScreenSettingItem
{
    public const string saveKey = "TOUCH_INPUT_SETTING2";

    public static event Action<TouchBattleScreenSetting>? OnChangeSetting;

    public static TouchBattleScreenSetting defaultSetting => new()
    {
        use = At(94, 35), spell1 = At(70, 23), spell2 = At(75, 41), spell3 = At(85.5f, 46),
        bag1 = At(4, 73), bag2 = At(4, 61.9f), bag3 = At(4, 50.8f), bag4 = At(4, 39.7f), stickMove = Stick(33, 46, 0), stickShoot = Stick(67, 46, 100),
    };

    public static TouchBattleScreenSetting currentSetting
    {
        get => field ?? LoadSetting();
        private set;
    }

    /// <summary>Reads the player's layout. If it is missing or damaged, the default one is used.</summary>
    public static TouchBattleScreenSetting LoadSetting()
    {
        bool isWhole = Json.TryRead(Preferences.GetString(saveKey), out TouchBattleScreenSetting saved) && saved.use.position != default;
        currentSetting = isWhole ? saved : defaultSetting;
        OnChangeSetting?.Invoke(currentSetting);
        return currentSetting;
    }

    public static void SaveSetting(TouchBattleScreenSetting layout)
    {
        currentSetting = layout;
        Preferences.SetString(saveKey, Json.Write(layout));
        OnChangeSetting?.Invoke(layout);
    }

    static ButtonBattleScreenSetting At(float x, float y) => new() { position = new(x, y) };

    /// <summary>Describes a stick whose area reaches from a lower corner of the screen to (x, y). The stick rests in the middle of that area.</summary>
    /// <param name="side">the x of that corner: 0 or 100</param>
    static ButtonBattleScreenSetting Stick(float x, float y, float side) => new() { position = new(x, y), stickPosition = new Vector2(x + side, y) / 2 };
}
