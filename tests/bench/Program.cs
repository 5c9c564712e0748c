using Engine.Desktop;
using LanternsBelow;

// dotnet run --project tests/bench -c Release                 everything
// dotnet run --project tests/bench -c Release -- fight drawn   only these
// GALLIUM_NOOP=1 leaves out what a software renderer spends in place of a graphics card
(string Name, Action Act)[] all =
[
    ("fight", () => Fights.Packed(isDrawn: false)), ("drawn", () => Fights.Packed(isDrawn: true)), ("effects", Fights.Burning), ("rest", Quiet.Zone), ("agents", Quiet.Agents),
    ("widgets", Quiet.Widgets), ("planning", Quiet.Planning), ("start", Fights.Begin), ("entrances", Entrances.Walk),
];
foreach (var (name, act) in all)
    if (args.Length == 0 || args.Contains(name))
    {
        Statics.Reset(typeof(Scenes).Assembly);
        Assets.Register(typeof(Scenes).Assembly);
        Log.Written += (level, text, stack) => { if (level != LogLevel.Message) Console.WriteLine($"{level}: {text}\n{stack}"); };
        act();
    }
