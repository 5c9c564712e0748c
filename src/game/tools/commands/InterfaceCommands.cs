namespace LanternsBelow.Console;

/// <summary>Console commands for what is shown on the screen.</summary>
public sealed class InterfaceCommands : CommandGroup
{
    SceneObject healthBars = null!;

    protected override void Wake()
    {
        healthBars = Object.AddChild("HealthBars");
        healthBars.Add<HealthBars>();
        healthBars.Active = false;
    }

    protected override void AddCommands()
    {
        Quoxle.AddCommand("i_health_bars", "Show or hide health bars on objects ", _ => $"Show health bars: {ToggleHealthBars()}");
        Quoxle.AddCommand("show_cursor", "Show or hide mouse cursor", _ =>
        {
            Display.HidesCursor = !Display.HidesCursor;
            return "Mouse cursor: " + (Display.HidesCursor ? "Hide" : "Show");
        });
    }

    protected override void Frame()
    {
        if (!DebugProps.debug) return;
        if (Input.IsPressed(Key.F5)) ToggleHealthBars();
        else if (Input.IsPressed(Key.Insert)) MiniMap.instance?.ToggleShowAll(debugMode: true);
    }

    bool ToggleHealthBars() => healthBars.Active = !healthBars.Active;
}
