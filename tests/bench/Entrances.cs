using System.Diagnostics;
using LanternsBelow;

/// <summary>
/// Measures how long a player waits for a zone and for the first entry into a room, in a game that has just started. Drawing is not counted.
/// </summary>
static class Entrances
{
    const double Frame = 1000 / 60.0;

    /// <summary>Measures the real program, from its start to the first picture.</summary>
    public static void Menu()
    {
        string folder = Directory.CreateTempSubdirectory("lanterns").FullName;
        var waited = new double[9];
        for (int i = 0; i < waited.Length; i++)
        {
            var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "lanterns.dll")]);
            start.Environment["LANTERNS_FOLDER"] = folder;
            string log = Path.Combine(folder, LoggerConsole.FileName);
            File.Delete(log);
            using var program = Process.Start(start)!;
            while (waited[i] == 0 && !program.WaitForExit(50))
                if (File.Exists(log) && File.ReadAllText(log).Split("first picture stands ") is [_, var rest]) waited[i] = double.Parse(rest.Split(' ')[0]);
            if (waited[i] == 0) throw new InvalidOperationException($"The game ended with code {program.ExitCode} before its first picture.");
            program.Kill();
            program.WaitForExit();
        }
        Directory.Delete(folder, recursive: true);
        Array.Sort(waited);
        double median = waited[waited.Length / 2];
        Console.WriteLine($"from the start of the program to the menu: median {median:0} ms{(median <= 1000 ? "   within 1000 ms" : "   OVER 1000 ms")}");
    }

    /// <param name="id">the zone that a player enters right after the start of the game</param>
    public static ZoneManager Enter(string id)
    {
        ZoneManager.debugZone = id;
        double waited = Shown(() => Scene.Load("Gameplay"));
        while (GamePlayStateManager.Inst is not { isInitialize: true }) waited += Shown();
        var zone = ZoneManager.instance!;
        Console.WriteLine($"from the order to {id}, {zone.roomCatalog.Count} rooms: {waited:0} ms{(waited < 1500 ? "   within 1500 ms" : "   OVER 1500 ms")}");
        return zone;
    }

    public static void Walk()
    {
        var zone = Enter("Catacombs_Detective");

        PlayerManager.instancePlayer!.isInvulnerable = true;
        for (int i = 0; i < 60; i++) Shown(); // a player needs at least a second from the start to the first door
        List<(double Cost, string Room)> entrances = [];
        foreach (var room in zone.roomCatalog.Where(it => !it.isVisited).ToArray())
        {
            entrances.Add((Shown(() =>
            {
                zone.MoveToRoom(room);
                zone.CallChangeRoom();
            }), room.roomName));
            for (int i = 0; i < 20; i++) Shown();
        }
        Console.WriteLine($"the frame of an entrance, the slowest: {string.Join(", ", entrances.OrderDescending().Take(5).Select(it => $"{it.Cost:0.0} ms ({it.Room})"))}");
    }

    /// <summary>A quick frame still takes its sixtieth of a second.</summary>
    static double Shown(Action? before = null)
    {
        long start = Stopwatch.GetTimestamp();
        before?.Invoke();
        Scene.Step(default);
        return Math.Max(Frame, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
    }
}
