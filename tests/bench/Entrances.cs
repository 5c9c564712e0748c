using System.Diagnostics;
using LanternsBelow;

/// <summary>Measures how long a player waits for the menu, for a zone and for the first entry into a room, in a game that has just started. Drawing is not counted.</summary>
static class Entrances
{
    const double ShortestFrame = 1000 / 60.0; // milliseconds

    /// <summary>Measures the real program, from its start to the first picture.</summary>
    public static void MeasureMenu()
    {
        string folder = Directory.CreateTempSubdirectory("lanterns").FullName;
        double[] waited = [.. Enumerable.Range(0, 9).Select(_ => StartProgram(folder)).Order()];
        Directory.Delete(folder, recursive: true);
        double median = waited[waited.Length / 2];
        Console.WriteLine($"from the start of the program to the menu: median {median:0} ms{Measure.Verdict(median, limit: 1000)}");
    }

    /// <summary>Starts the game, ends it at its first picture, and returns the milliseconds until then, which it has written into its log.</summary>
    static double StartProgram(string folder)
    {
        string log = Path.Combine(folder, LoggerConsole.FileName);
        File.Delete(log);
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "lanterns.dll")]);
        start.Environment["LANTERNS_FOLDER"] = folder;
        using var program = Process.Start(start)!;
        while (!program.WaitForExit(50))
        {
            if (!File.Exists(log) || File.ReadAllText(log).Split("first picture stands ") is not [_, var rest]) continue;
            program.Kill();
            program.WaitForExit();
            return double.Parse(rest.Split(' ')[0]);
        }
        throw new InvalidOperationException($"The game ended with code {program.ExitCode} before its first picture.");
    }

    /// <summary>Measures how long it takes to enter a zone right after the start of the game.</summary>
    public static void MeasureZone(string id)
    {
        ZoneManager.debugZone = id;
        double waited = PlayFrame(() => Scene.Load("Gameplay"));
        while (GamePlayStateManager.Inst is not { isInitialize: true }) waited += PlayFrame();
        Console.WriteLine($"from the order to {id}, {ZoneManager.instance!.roomCatalog.Count} rooms: {waited:0} ms{Measure.Verdict(waited, limit: 1500)}");
    }

    /// <summary>Measures the frames in which the hero enters each room of a zone for the first time.</summary>
    public static void MeasureRooms()
    {
        MeasureZone("Catacombs_Detective");
        var zone = ZoneManager.instance!;
        PlayerManager.instancePlayer!.isInvulnerable = true;
        for (int i = 0; i < 60; i++) PlayFrame(); // a player needs at least a second from the start to the first door
        List<(double Waited, string Room)> entrances = [];
        foreach (var room in zone.roomCatalog.Where(it => !it.isVisited).ToArray())
        {
            entrances.Add((PlayFrame(() =>
            {
                zone.MoveToRoom(room);
                zone.CallChangeRoom();
            }), room.roomName));
            for (int i = 0; i < 20; i++) PlayFrame();
        }
        Console.WriteLine($"the frame of an entrance, the slowest: {string.Join(", ", entrances.OrderDescending().Take(5).Select(it => $"{it.Waited:0.0} ms ({it.Room})"))}");
    }

    /// <summary>Plays a frame, and returns how many milliseconds the player waits for the next one: at least a sixtieth of a second.</summary>
    /// <param name="before">done at the beginning of the frame, and counted</param>
    static double PlayFrame(Action? before = null)
    {
        long start = Stopwatch.GetTimestamp();
        before?.Invoke();
        Scene.Step(default);
        return Math.Max(ShortestFrame, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
    }
}
