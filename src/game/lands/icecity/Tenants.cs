namespace LanternsBelow;

static class Tenants
{
    /// <summary>Whoever lives in this zone and fits.</summary>
    public static UnitEnemy? Bring(Room room, Vector2 place, Template who)
    {
        var point = who.Instantiate<MonsterSpawnPoint>(place, parent: room.enemiesContainer);
        point.Spawn(room);
        return point.myEnemy;
    }
}
