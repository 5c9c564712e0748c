/*
 * Plays the game by bot from the command line: options are read and checked, then the first
 * special mode that is set takes over, and otherwise each story is played once per run. The exit
 * code is 0 if all stories went well, 1 if one failed, and 2 for bad arguments.
 */
using Engine.Desktop;
using LanternsBelow;

Options options;
try
{
    options = Options.Read(args);
}
catch (Exception e) when (e is ArgumentException or FormatException)
{
    Console.WriteLine(args is ["help"] ? Help.Text : $"{Help.Text}\n\n{e.Message}");
    return 2;
}
// Must come before the check, which loads a zone asset to see whether the night exists.
Assets.Register(typeof(Scenes).Assembly);
if (FindMistake(options) is { } mistake)
{
    Console.WriteLine(mistake);
    return 2;
}
using var sound = options.Sound == null ? null : new SoundFile(options.Sound);
using var window = options.Pictures == null && !options.IsDrawn ? null : new MainWindow("Playthrough");
if (options.Sum != null) return Tally.Run(options.Sum);
if (options.Crowd != null) return Crowd.Run(options);
if (options.CountsFinds) return Finds.Run(options);
if (options.Duel != null) return new Duel(options, window).Run();
if (options.Night != null) return new Night(options, window, sound).Run();
bool isFine = true;
for (int i = 0; i < options.Runs; i++)
{
    string folder = options.Saves == null ? Directory.CreateTempSubdirectory("lanterns").FullName : Directory.CreateDirectory(options.Saves).FullName;
    // Seed 5 with three runs gives 5, 6 and 7; &= still plays the remaining stories after a
    // failure.
    foreach (var story in options.Stories) isFine &= new BotRun(story with { Seed = story.Seed + i }, folder, window, sound).Run();
    if (options.Saves == null) Directory.Delete(folder, recursive: true);
}
return isFine ? 0 : 1;

static string? FindMistake(Options options)
{
    if (options.Hero is < 0 or >= HeroType.None) return $"no hero is called {options.Hero}";
    // Returns either way, so a night skips the chapter check.
    if (options.Night != null) return Assets.Load<ZoneConfig>("Zones/Legend_" + options.Night) == null ? $"no sleeper is called {options.Night}" : null;
    if (options is { Duel: not null, Room: null } && Duel.Opponents(options).Contains(null)) return $"no enemy is called {options.Duel}";
    if (options.Chapter >= ZonesManager.GetDatabaseOfHero(options.Hero).amountZonesInMission) return $"{options.Hero} has no chapter {options.Chapter}";
    return null;
}
