namespace LanternsBelow.Console;

/// <summary>What can be seen of the game.</summary>
public sealed class InterfaceCommands : Component
{
    static bool isInit;

    protected override void FirstFrame()
    {
        if (isInit) return;
        isInit = true;
        Quoxle.AddCommand("show_cursor", "Show or hide mouse cursor", _ => "Mouse cursor: " + ((Display.HidesCursor = !Display.HidesCursor) ? "Hide" : "Show"));
    }

    protected override void Frame()
    {
        if (Config.debug.debug && Input.IsPressed(Key.Insert)) MiniMap.instance?.ToggleShowAll(debugMode: true);
    }
}
