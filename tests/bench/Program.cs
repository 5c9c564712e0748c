using System.Diagnostics;
using LanternsBelow;

// dotnet run --project tests/bench                  everything, each in a program of its own, which has neither code nor files in memory yet
// dotnet run --project tests/bench -- fight drawn   only these
// GALLIUM_NOOP=1 leaves out what a software renderer spends in place of a graphics card
(string Name, Action Act)[] all =
[
    ("fight", () => Fights.Packed(isDrawn: false)), ("drawn", () => Fights.Packed(isDrawn: true)), ("mixed", Fights.Mixed), ("effects", Fights.Burning),
    ("rest", Quiet.Rest), ("agents", Quiet.Agents), ("widgets", Quiet.Widgets),
    ("planning", Quiet.Planning), ("menu", Entrances.Menu), ("entrances", Entrances.Walk), ("memory", Journey.Travel),
    .. new[] { "Mansion_Detective_prolog", "Mansion_Professor_prolog", "Mansion_Thief_prolog", "Graveyard_Witch_prolog", "Catacombs_Ghoul_prolog", "Save_LowerLight",
        "Graveyard_Detective", "Innsmouth_Thief", "Desert_Professor", "Jungle_Professor", "IceCity_Professor", "Rlyeh_Ghoul", "Nyarlathotep_Thief",
        "Legend_Azathoth" }.Select(zone => (zone, (Action)(() => Entrances.Enter(zone)))),
];
if (args is ["alone", var only])
{
    Assets.Register(typeof(Scenes).Assembly);
    Log.Written += (level, text, stack) => { if (level != LogLevel.Message) Console.WriteLine($"{level}: {text}\n{stack}"); };
    Array.Find(all, it => it.Name == only).Act();
    return;
}
// there may be neither a screen nor a sound card
foreach (var (variable, instead) in new[] { ("SDL_VIDEODRIVER", "offscreen"), ("SDL_AUDIODRIVER", "dummy") })
    if (Environment.GetEnvironmentVariable(variable) == null) Environment.SetEnvironmentVariable(variable, instead);
foreach (var (name, _) in all)
    if (args.Length == 0 || args.Contains(name))
    {
        var one = Process.Start("dotnet", [typeof(Measure).Assembly.Location, "alone", name]);
        one.WaitForExit();
        if (one.ExitCode != 0) Environment.ExitCode = 1;
    }
