using LanternsBelow;

/// <summary>Counts how often a hero is hurt who only stands there, by one enemy and by several: it must grow with them, and a corner must not help.</summary>
static class Crowd
{
    const int Seconds = 60;
    const float Away = 5;

    static readonly int[] sizes = [1, 2, 3, 5, 6];

    public static int Run(Plan plan)
    {
        List<string> errors = [];
        Console.WriteLine($"hurts a minute by {string.Join(", ", sizes)} of a kind, in the open | in a corner");
        foreach (string kind in plan.Crowd!.Split(','))
            Console.WriteLine($"{kind,-22} {Row(kind, isCorner: false)} | {Row(kind, isCorner: true)}");
        foreach (string error in errors.Distinct()) Console.WriteLine(error);
        return errors.Count == 0 ? 0 : 1;

        string Row(string kind, bool isCorner) => string.Join(' ', sizes.Select(size => $"{Enumerable.Range(plan.Seed, plan.Tries).Average(seed => Count(kind, size, isCorner, seed)),4:0}"));

        int Count(string kind, int size, bool isCorner, int seed)
        {
            Stage.Prepare(plan.Hero, seed, errors);
            TestZones.room = "test/arena";
            Stage.Enter("_EditorRoomTest");
            var (room, hero) = (ZoneManager.instance!.actualRoom!, PlayerManager.instancePlayer!);
            var corner = new Vector2(0.6f, 0.6f);
            var place = hero.Position = isCorner ? room.Position + corner : room.center;
            var template = Assets.Load<Template>("Enemies/" + kind) ?? throw new ArgumentException("nobody is called " + kind);
            for (int i = 0; i < size; i++)
                room.AddEnemy(template, place + AngleHelper.GetPos(default, isCorner ? 15 + 60f * i / size : 360f * i / size, Away)).alwaysSeePlayer = true;
            int hurts = 0;
            hero.playerStatsManager.OnGetDamage += () => hurts++;
            for (int i = 0; i < 60 * Seconds; i++)
            {
                Scene.Step(default);
                hero.playerStatsManager.ChangeHealthValue(100);
            }
            return hurts;
        }
    }
}
