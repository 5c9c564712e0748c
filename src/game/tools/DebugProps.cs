namespace LanternsBelow;

/// <summary>Settings for developers. A value counts only while the property of the same name with "_" is on.</summary>
public static class DebugProps
{
    public static bool muteAllSound, specialInvulnerability;
    public static string[]? addItems; // names of items that the hero finds in his bag at the start of a zone, and how many of each
    public static int numItemsToAdd = 1;
    public static HeroType hero = HeroType.None;
    public static bool debug { get; set; } // unlocks the developer console
    public static bool _addItems { get; set; }
    public static bool _hero { get; set; }
    public static bool _muteAllSound { get; set; }
    public static bool _specialInvulnerability { get; set; }

    public static string[]? AddItems => _addItems ? addItems : null;
    public static HeroType Hero => _hero ? hero : HeroType.None;
    public static bool MuteAllSound => _muteAllSound && muteAllSound;
    public static bool DebugInvulnerability => _specialInvulnerability && specialInvulnerability;
}
