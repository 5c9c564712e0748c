namespace LanternsBelow;

/// <summary>Switches an object on and off with a key, for developers only.</summary>
public sealed class QuoxleSimpleToggle : Component
{
    public Key toggleCMD;
    public SceneObject consoleObject = null!;

    protected override void Frame()
    {
        if (DebugProps.debug && toggleCMD != default && Input.IsPressed(toggleCMD)) consoleObject.Active = !consoleObject.Active;
    }
}

/// <summary>Writes one line of each kind to the log, to see how the console shows it. In play, its keys would be pressed by accident.</summary>
public sealed class QuoxleLoggingDemonstration : Component
{
    protected override void Frame()
    {
        if (!Quoxle.isOpen) return;
        if (Input.IsPressed(Key.F1)) Log.Message("Something you have logged");
        if (Input.IsPressed(Key.F3)) Log.Error("Here's an error!");
        if (Input.IsPressed(Key.F4)) Log.Warning("And a warning!");
        if (Input.IsPressed(Key.F2)) Log.Exception(new InvalidOperationException("Null Please!"));
    }
}

/// <summary>Commands that only show how the console suggests names.</summary>
public sealed class QuoxleSuggestionDemonstration : Component
{
    public string[] phoneyCommands = [], phoneyDescriptions = [];

    protected override void SwitchedOn()
    {
        foreach (var (name, description) in phoneyCommands.Zip(phoneyDescriptions))
            Quoxle.AddCommand(name, description, _ => "This command doesn't actually do anything, it's just to demonstrate how the suggestion feature works!");
    }

    protected override void SwitchedOff()
    {
        foreach (string name in phoneyCommands) Quoxle.RemoveCommand(name);
    }
}
