namespace LanternsBelow;

/// <summary>Where a control for fingers is and how large, all in percent: places of the screen from its lower left corner, sizes of what it has at first.</summary>
public sealed class ButtonBattleScreenSetting
{
    /// <summary>The middle of the control. The ground of a stick reaches from its corner of the screen to here.</summary>
    public Vector2 position;

    /// <summary>Where a stick stands while nobody touches it.</summary>
    public Vector2 stickPosition;
    public float size = 100;

    public Vector2 Place => OnScreen(position);
    public Vector2 StickPlace => OnScreen(stickPosition);

    /// <summary>Turns percent into a place on the screen, on a whole pixel of the interface.</summary>
    static Vector2 OnScreen(Vector2 percent)
    {
        var pixel = percent / 100 * Canvas.Screen.Size / Canvas.Pixel;
        return new Vector2(MathF.Round(pixel.X), MathF.Round(pixel.Y)) * Canvas.Pixel;
    }
}

/// <summary>The ten controls that the player can arrange.</summary>
public sealed class TouchBattleScreenSetting
{
    public ButtonBattleScreenSetting use = new(), spell1 = new(), spell2 = new(), spell3 = new(), bag1 = new(), bag2 = new(), bag3 = new(), bag4 = new(),
        stickMove = new(), stickShoot = new();

    public ButtonBattleScreenSetting[] bags => [bag1, bag2, bag3, bag4];
}

/// <summary>The layout in force, and the one to begin with: the thumbs on the sticks, abilities in an arc around the right one, the belt above the left.</summary>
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

    /// <summary>Reads the player's layout. One that is damaged, or not whole, is none.</summary>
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

    /// <param name="side">0 for the left edge of the screen, 100 for the right one</param>
    static ButtonBattleScreenSetting Stick(float x, float y, float side) => new() { position = new(x, y), stickPosition = new Vector2(x + side, y) / 2 };
}
