namespace LanternsBelow;

/// <summary>Switches for developers. Each works in the debug mode of the editor, or when its own override is set.</summary>
public sealed class DebugProps
{
    public bool header, muteAllSound, specialInvulnerability;

    /// <summary>Names of items that the hero finds in his bag at the start of a zone, and how many of each.</summary>
    public string[]? addItems;
    public int numItemsToAdd = 1;
    public HeroType hero = HeroType.None;

    /// <summary>Unlocks the developer console.</summary>
    public bool debug { get; set; }

    public bool _addItems { get; set; }
    public bool _hero { get; set; }
    public bool _muteAllSound { get; set; }
    public bool _specialInvulnerability { get; set; }

    /// <summary>There is no editor that runs the game inside itself, so only the overrides count.</summary>
    public bool editor => false;

    public string[]? AddItems => Allows(_addItems) ? addItems : null;
    public HeroType Hero => Allows(_hero) ? hero : HeroType.None;
    public bool MuteAllSound => Allows(_muteAllSound) && muteAllSound;
    public bool DebugInvulnerability => Allows(_specialInvulnerability) && specialInvulnerability;

    bool Allows(bool isOverridden) => editor && debug || isOverridden;
}
