namespace LanternsBelow;

/// <summary>Builds the console with all its commands.</summary>
public static class DeveloperConsole
{
    public static readonly Template Template = new("UI/Console", it =>
    {
        it.OutlivesScene = true;
        var canvas = it.AddCanvas("Screen", CanvasOrder.Console, QuoxleView.Build);
        it.Add(new Quoxle { canvas = canvas, outputStackTrace = false }); // the log file has them
        it.Add<Console.EnemiesCommands>();
        it.Add<Console.GameCommands>();
        it.Add<Console.InterfaceCommands>();
        it.Add<Console.InvetoryCommands>();
        it.Add<Console.MissionCommands>();
        it.Add<Console.PlayerCommands>();
        it.Add<Console.RoomCommands>();
        it.Add<Console.SaveCommands>();
        var samples = it.AddChild("Samples");
        samples.Active = false;
        samples.Add<QuoxleLoggingDemonstration>();
        samples.Add(new QuoxleSuggestionDemonstration
        {
            phoneyCommands = ["lamp", "lamp_light", "lamp_put_out"], phoneyDescriptions = ["What a lamp is", "Light a lamp", "Put a lamp out"],
        });
        it.Add(new QuoxleSimpleToggle { toggleCMD = Key.ScrollLock, consoleObject = samples });
    });
}
