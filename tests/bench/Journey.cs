using Engine.Desktop;
using LanternsBelow;

/// <summary>Measures the memory of the program while a player goes from zone to zone and shoots in every room. It must not grow.</summary>
static class Journey
{
    const int MostMemory = 350; // megabytes; a software renderer keeps all pictures in this memory

    static readonly string[] zones = ["Mansion_Detective_prolog", "Save_LowerLight", "Catacombs_Detective", "Legend_Dagon", "Catacombs_Witch"];

    public static void MeasureMemory()
    {
        using var window = new MainWindow("Bench");
        using var screen = window.Offscreen(480);
        List<(string Name, WeakReference Zone)> visited = [];
        long most = 0, mostHere = 0; // memory in megabytes, of the whole journey and since the last zone was left
        Scene.Load("MainMenu");
        Play(frames: 30);
        foreach (string name in (string[])[.. zones, .. zones])
        {
            Visit(name);
            Console.WriteLine($"  {name,-26} {mostHere} MB at most, {Memory()} MB in the end");
            most = Math.Max(most, mostHere);
            mostHere = 0;
        }
        Scene.Load("MainMenu");
        Play(frames: 30);
        most = Math.Max(most, mostHere);
        GC.Collect();
        Console.WriteLine($"{visited.Count} zones on end: {most} MB at most{Measure.Verdict(most, MostMemory, "MB")}; still in memory: "
            + $"{string.Join(", ", visited.Where(it => it.Zone.IsAlive).Select(it => it.Name).DefaultIfEmpty("none"))}");
        if (most > MostMemory) Environment.ExitCode = 1;

        void Visit(string name)
        {
            ZoneManager.debugZone = name;
            Scene.Load("Gameplay");
            do Play(frames: 1);
            while (GamePlayStateManager.Inst is not { isInitialize: true });
            var zone = ZoneManager.instance!;
            visited.Add((name, new(zone)));
            PlayerManager.instancePlayer!.isInvulnerable = true;
            foreach (var room in zone.roomCatalog.Where(it => !it.isVisited).ToArray())
            {
                zone.MoveToRoom(room);
                zone.CallChangeRoom();
                Play(frames: 40);
            }
        }

        void Play(int frames)
        {
            for (int i = 0; i < frames; i++)
            {
                Scene.Step(Hands.Holding(new(400, 130), Key.MouseLeft)); // shoots, since creatures, shots and sounds take memory too
                window.DrawTo(screen);
                mostHere = Math.Max(mostHere, Memory());
            }
        }

        static long Memory() => Environment.WorkingSet / 1_000_000;
    }
}
