namespace LanternsBelow;

/// <summary>What the keys do on a screen, with hints. Works while the screen on its canvas is shown; elsewhere it needs <c>Enabled = true</c>.</summary>
public sealed class ScreenKeys : Component, IScreenShow, IScreenDisable
{
    // Actions of screens, whose keys never change
    public Action? Back { get; init; }
    public Action? Use { get; init; }
    public Action? Apply { get; init; }
    public Action? Space { get; init; }
    public Action<Direction4>? Move { get; init; }
    public Action<int>? Number { get; init; }

    // Actions of the game, whose keys the player can bind: what opens a screen also closes it
    public Action? Map { get; init; }
    public Action? Inventory { get; init; }
    public Action? Help { get; init; }

    public List<DesciptionKey> Hints { get; } = [];

    public ScreenKeys() => Enabled = false;

    /// <param name="words">the text of the hint</param>
    public ScreenKeys(int words, Action back) : this()
    {
        Back = back;
        Hints.Add(new(ActionDescriptionInputType.Back, words));
    }

    public void StartShow() => Enabled = true;
    public void Disable() => Enabled = false;

    protected override void SwitchedOn()
    {
        var (screens, play) = (GlobalInputManager.interfaceActions, GlobalInputManager.playerActions);
        screens.OnBack += Back;
        screens.OnUse += Use;
        screens.OnApply += Apply;
        screens.OnSpace += Space;
        screens.OnMove += Move;
        screens.OnNumberKey += Number;
        play.OnMap += Map;
        play.OnInventory += Inventory;
        play.OnHelp += Help;
        UIDescriptionInputPanel.instance?.ShowDescriptionsKey([.. Hints]);
    }

    protected override void SwitchedOff()
    {
        var (screens, play) = (GlobalInputManager.interfaceActions, GlobalInputManager.playerActions);
        screens.OnBack -= Back;
        screens.OnUse -= Use;
        screens.OnApply -= Apply;
        screens.OnSpace -= Space;
        screens.OnMove -= Move;
        screens.OnNumberKey -= Number;
        play.OnMap -= Map;
        play.OnInventory -= Inventory;
        play.OnHelp -= Help;
        UIDescriptionInputPanel.instance?.HideDescriptions([.. Hints]);
    }
}
