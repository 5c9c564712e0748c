using Engine.Desktop;
using LanternsBelow;

/// <summary>Measures the memory of the program while a player goes from zone to zone and shoots in every room. It must not grow.</summary>
static class Journey
{
    const int Limit = 350; // megabytes; a software renderer keeps all pictures in this memory

    static readonly string[] zones = ["Mansion_Detective_prolog", "Save_LowerLight", "Catacombs_Detective", "Legend_Dagon", "Catacombs_Witch"];

    public static void Travel()
    {
        using var window = new MainWindow("Bench");
        using var screen = window.Offscreen(480);
        List<(string Name, WeakReference Zone)> left = [];
        long most = 0;
        Scene.Load("MainMenu");
        Show(frames: 30);
        foreach (string name in (string[])[.. zones, .. zones])
        {
            long before = most;
            most = 0;
            Visit(name);
            Console.WriteLine($"  {name,-26} {most} MB at most, {Environment.WorkingSet / 1_000_000} MB in the end");
            most = Math.Max(most, before);
        }
        Scene.Load("MainMenu");
        Show(frames: 30);
        GC.Collect();
        Console.WriteLine($"{left.Count} zones on end: {most} MB at most{(most <= Limit ? $"   within {Limit} MB" : $"   OVER {Limit} MB")}; still in memory: "
            + $"{string.Join(", ", left.Where(it => it.Zone.IsAlive).Select(it => it.Name).DefaultIfEmpty("none"))}");
        if (most > Limit) Environment.ExitCode = 1;

        void Visit(string name)
        {
            ZoneManager.debugZone = name;
            Scene.Load("Gameplay");
            do Show(frames: 1);
            while (GamePlayStateManager.Inst is not { isInitialize: true });
            var zone = ZoneManager.instance!;
            left.Add((name, new(zone)));
            PlayerManager.instancePlayer!.isInvulnerable = true;
            foreach (var room in zone.roomCatalog.Where(it => !it.isVisited).ToArray())
            {
                zone.MoveToRoom(room);
                zone.CallChangeRoom();
                Show(frames: 40);
            }
        }

        void Show(int frames)
        {
            for (int i = 0; i < frames; i++)
            {
                Scene.Step(Hands.Holding(new(400, 130), Key.MouseLeft)); // shoots, since creatures, shots and sounds take memory too
                window.DrawTo(screen);
                most = Math.Max(most, Environment.WorkingSet / 1_000_000);
            }
        }
    }
}
