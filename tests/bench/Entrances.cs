using System.Diagnostics;
using LanternsBelow;

/// <summary>How long a player waits for a zone, and what it costs to come into a room for the first time. Nothing is warm, as in a game that was just started. Drawing is not counted.</summary>
static class Entrances
{
    const double Frame = 1000 / 60.0;

    public static void Walk()
    {
        ZoneManager.debugZone = "Catacombs_Detective";
        double waited = Shown(() => Scene.Load("Gameplay"));
        while (GamePlayStateManager.Inst is not { isInitialize: true }) waited += Shown();
        var zone = ZoneManager.instance!;
        Console.WriteLine($"from the order to a zone of {zone.roomCatalog.Count} rooms: {waited:0} ms{(waited < 1500 ? "   within 1500 ms" : "   OVER 1500 ms")}");

        PlayerManager.instancePlayer!.isInvulnerable = true;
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

        // A quick frame still takes its sixtieth of a second
        double Shown(Action? before = null)
        {
            long start = Stopwatch.GetTimestamp();
            before?.Invoke();
            Scene.Step(default);
            return Math.Max(Frame, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
    }
}
