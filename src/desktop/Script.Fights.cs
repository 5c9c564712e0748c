using LanternsBelow;

/// <summary>Orders for fights: they aim at the nearest enemy by themselves, and stop when the hero is hurt.</summary>
sealed partial class Script
{
    static UnitPlayer Hero => PlayerManager.instancePlayer!;

    void Fight(int frames, string[] keys)
    {
        for (int i = 0; i < frames; i++)
            if (!PlayAiming(keys)) return;
    }

    void Walk(Vector2 goal, string[] keys)
    {
        const int MostFrames = 600, FramesOfAPlan = 10;
        const float Near = 0.25f, NearCorner = 0.15f; // tiles at which the goal, and a corner on the way, count as reached
        List<Vector2> way = [];
        for (int i = 0; i < MostFrames; i++)
        {
            var place = Hero.Position - Room.Position;
            if (Vector2.Distance(place, goal) < Near) return;
            if (i % FramesOfAPlan == 0)
            {
                way.Clear();
                NavMapManager.Instance!.allObstaclesMap.FindWay(Hero.Position, Room.Position + goal, way);
            }
            way.RemoveAll(it => Vector2.Distance(it, Hero.Position) < NearCorner);
            var left = (way.Count > 0 ? way[0] : Room.Position + goal) - Hero.Position;
            List<string> held = [.. keys];
            if (left.X > 0.1f) held.Add("D");
            if (left.X < -0.1f) held.Add("A");
            if (left.Y > 0.1f) held.Add("W");
            if (left.Y < -0.1f) held.Add("S");
            if (!PlayAiming([.. held])) return;
        }
    }

    /// <summary>Plays a frame with these keys held and the pointer on the nearest enemy. Tells whether the hero was not hurt in it.</summary>
    /// <param name="words">keys, and perhaps the name of a kind of enemy to aim at</param>
    bool PlayAiming(string[] words)
    {
        float before = Hero.playerStatsManager.health.Value;
        string[] keys = [.. words.Where(IsKey)];
        string wanted = words.Except(keys).FirstOrDefault("");
        var enemy = Nearest(wanted) ?? Nearest();
        if (enemy != null) pointer = Camera.Main!.ToPixel(enemy.damageReciever.Bounds.Centre);
        Step(1, keys);
        return Hero.playerStatsManager.health.Value >= before;
    }

    static void TellRoom()
    {
        string At(Vector2 place) => FormattableString.Invariant($"{place.X - Room.Position.X:0.0},{place.Y - Room.Position.Y:0.0}");
        var stats = Hero.playerStatsManager;
        Console.WriteLine(FormattableString.Invariant(
            $"{Room.Object.Name}: hero {At(Hero.Position)}, health {stats.health.Value:0.#}, energy {stats.energy.Value:0.#}"));
        foreach (var it in Room.Object.AllBelow<UnitEnemy>().Where(it => !it.isDead))
            Console.WriteLine(FormattableString.Invariant($"    enemy {it.Object.Name} {At(it.Position)}, health {it.unitStatsManager.health.Value:0.#}"));
        foreach (var it in Room.Object.AllBelow<IInteractiveItem>())
            if (it is Door door) Console.WriteLine($"    {door.Object.Name} {At(door.GetPlayerPosition())} {door.state}");
            else if (!it.isActivate) Console.WriteLine($"    {((Component)it).Object.Name} {At(it.position)}");
    }
}
