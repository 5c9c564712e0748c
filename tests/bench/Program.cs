using System.Diagnostics;
using LanternsBelow;

// dotnet run --project tests/bench                  measures everything, each in a program of its own, which has neither code nor files in memory yet
// dotnet run --project tests/bench -- fight drawn   only these
// GALLIUM_NOOP=1 leaves out what a software renderer spends in place of a graphics card
string[] zones =
[
    "Mansion_Detective_prolog", "Mansion_Professor_prolog", "Mansion_Thief_prolog", "Graveyard_Witch_prolog", "Catacombs_Ghoul_prolog", "Save_LowerLight",
    "Graveyard_Detective", "Innsmouth_Thief", "Desert_Professor", "Jungle_Professor", "IceCity_Professor", "Rlyeh_Ghoul", "Nyarlathotep_Thief", "Legend_Azathoth",
];
(string Name, Action Measure)[] all =
[
    ("fight", Fights.MeasureSteps), ("drawn", Fights.MeasurePictures), ("mixed", Fights.MeasureAllKinds), ("effects", Fights.MeasureEffects),
    ("rest", Parts.MeasureRest), ("agents", Parts.MeasureNavigation), ("widgets", Parts.MeasureLayout), ("planning", Parts.MeasurePlanning),
    ("menu", Entrances.MeasureMenu), ("entrances", Entrances.MeasureRooms), ("memory", Journey.MeasureMemory),
    .. zones.Select(zone => (zone, (Action)(() => Entrances.MeasureZone(zone)))),
];
if (args is ["alone", var only])
{
    Assets.Register(typeof(Scenes).Assembly);
    Log.Written += (level, text, stack) => { if (level != LogLevel.Message) Console.WriteLine($"{level}: {text}\n{stack}"); };
    Array.Find(all, it => it.Name == only).Measure();
    return;
}
// there may be neither a screen nor a sound card
foreach (var (variable, instead) in new[] { ("SDL_VIDEODRIVER", "offscreen"), ("SDL_AUDIODRIVER", "dummy") })
    if (Environment.GetEnvironmentVariable(variable) == null) Environment.SetEnvironmentVariable(variable, instead);
foreach (var (name, _) in all)
    if (args.Length == 0 || args.Contains(name))
    {
        using var program = Process.Start("dotnet", [typeof(Measure).Assembly.Location, "alone", name]);
        program.WaitForExit();
        if (program.ExitCode != 0) Environment.ExitCode = 1;
    }
