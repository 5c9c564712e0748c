using Engine.Desktop;
using LanternsBelow;

Plan plan;
try
{
    plan = Plan.Read(args);
}
catch (Exception e) when (e is ArgumentException or FormatException)
{
    Console.WriteLine(args is ["help"] ? Plan.Help : $"{Plan.Help}\n\n{e.Message}");
    return 2;
}
Assets.Register(typeof(Scenes).Assembly);
if (FindMistake(plan) is { } mistake)
{
    Console.WriteLine(mistake);
    return 2;
}
using var sound = plan.Sound == null ? null : new SoundFile(plan.Sound);
using var window = plan.Pictures == null && !plan.IsDrawn ? null : new MainWindow("Playthrough");
if (plan.Sum != null) return Tally.Run(plan.Sum);
if (plan.Crowd != null) return Crowd.Run(plan);
if (plan.CountsFinds) return Finds.Run(plan);
if (plan.Duel != null) return new Duel(plan, window).Run();
if (plan.Night != null) return new Night(plan, window, sound).Run();
bool isFine = true;
for (int i = 0; i < plan.Runs; i++)
{
    string folder = plan.Saves == null ? Directory.CreateTempSubdirectory("lanterns").FullName : Directory.CreateDirectory(plan.Saves).FullName;
    foreach (var part in plan.Parts) isFine = new BotRun(part with { Seed = part.Seed + i }, folder, window, sound).Run() && isFine;
    if (plan.Saves == null) Directory.Delete(folder, recursive: true);
}
return isFine ? 0 : 1;

static string? FindMistake(Plan plan)
{
    if (plan.Hero is < 0 or >= HeroType.None) return $"no hero is called {plan.Hero}";
    if (plan.Night != null && Assets.Load<ZoneConfig>("Zones/Legend_" + plan.Night) == null) return $"no sleeper is called {plan.Night}";
    if (plan is { Duel: not null, Room: null } && Duel.Opponents(plan).Contains(null)) return $"no enemy is called {plan.Duel}";
    if (plan.Night == null && plan.Chapter >= ZonesManager.GetDatabaseOfHero(plan.Hero).amountZonesInMission) return $"{plan.Hero} has no chapter {plan.Chapter}";
    return null;
}
