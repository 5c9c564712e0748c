using Engine.Desktop;
using LanternsBelow;

/// <summary>Takes pictures of what the window shows, or of the nearest fight.</summary>
static class Pictures
{
    /// <summary>Half the width and height of a picture of a fight, in tiles.</summary>
    static readonly Vector2 half = new(4.5f, 3.25f);

    static UnitEnemy? lastOpponent;

    public static void Take(MainWindow window, Options options, string name)
    {
        string file = Path.Combine(Directory.CreateDirectory(options.Pictures!).FullName, name);
        if (options.IsClose && PlayerManager.instancePlayer is { } hero && ZoneManager.instance?.actualRoom is { } room) TakeFight(window, file, hero, room);
        else window.Shoot(file + ".png", options.PictureWidth);
    }

    /// <summary>Takes a picture of the boss or else the nearest enemy, or of where the last one was, with the hero in it if he is near.</summary>
    static void TakeFight(MainWindow window, string file, UnitPlayer hero, Room room)
    {
        lastOpponent = room.enemyList.OrderBy(it => it.monsterRole != EnemyRole.BigBoss).ThenBy(it => Vector2.Distance(it.Position, hero.Position)).FirstOrDefault()
            ?? lastOpponent.Living();
        var place = lastOpponent?.Position ?? hero.Position;
        var towardsHero = Vector2.Clamp((hero.Position - place) / 2, half * -0.6f, half * 0.6f);
        var centre = PixelHelper.SnapToPixel(place + towardsHero + new Vector2(0, 0.75f)); // their feet are at their places, so the middle is higher
        window.ShootWorld($"{file}-{lastOpponent?.currentState?.GetType().Name}.png", new(centre - half, centre + half));
    }
}
