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
string? unknown = plan.Hero is < 0 or >= HeroType.None ? $"nobody has found {plan.Hero}"
    : plan.Night != null && Assets.Load<ZoneConfig>("Zones/Legend_" + plan.Night) == null ? $"nobody sleeps who is called {plan.Night}"
    : plan is { Duel: not null, Room: null } && Duel.Opponents(plan).Contains(null) ? $"nobody is called {plan.Duel}"
    : plan.Night == null && plan.Chapter >= ZonesManager.GetDatabaseOfHero(plan.Hero).amountZonesInMission ? $"{plan.Hero} has no chapter {plan.Chapter}"
    : null;
if (unknown != null)
{
    Console.WriteLine(unknown);
    return 2;
}
using var sound = plan.Sound == null ? null : new SoundFile(plan.Sound);
using var window = plan.Pictures == null && !plan.IsDrawn ? null : new Window("Playthrough");
if (plan.Sum != null) return Tally.Run(plan.Sum);
if (plan.Crowd != null) return Crowd.Run(plan);
if (plan.CountsFinds) return Finds.Run(plan);
if (plan.Duel != null) return new Duel(plan, window).Run();
if (plan.Night != null) return new Night(plan, window, sound).Run();
bool isFine = true;
for (int i = 0; i < plan.Runs; i++)
{
    string folder = plan.Saves == null ? Directory.CreateTempSubdirectory("lanterns").FullName : Directory.CreateDirectory(plan.Saves).FullName;
    foreach (var part in plan.Parts) isFine = new Telling(part with { Seed = part.Seed + i }, folder, window, sound).Run() && isFine;
    if (plan.Saves == null) Directory.Delete(folder, recursive: true);
}
return isFine ? 0 : 1;
