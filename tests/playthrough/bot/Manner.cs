using LanternsBelow;

/// <summary>
/// Fights the nearest enemy in one manner, and never heals: stands still, runs around him in circles and turns where the way ends, or keeps far away. So it measures whether a
/// manner alone wins a fight: none may.
/// </summary>
sealed class Manner(string name)
{
    const int DecisionFrames = 12; // between two decisions
    const float Ahead = 1.5f; // tiles that a step is looked ahead
    const float BladeDistance = 1.2f, GunDistance = 5; // tiles from the enemy at which the hero circles
    const float OthersDistance = 3; // tiles from other enemies that he keeps meanwhile
    const float FromCentre = 0.35f; // how much each tile from the centre of the room counts against a place far away, or he would end in a corner

    Vector2 direction;
    int frame;
    int side = 1; // 1 or -1: to which side the hero circles

    public Hands Fight(UnitPlayer hero, Room room)
    {
        var enemies = room.enemyList.FindAll(it => !it.isDead && it.damageReciever.Enabled);
        if (enemies.MinBy(it => Vector2.Distance(it.Position, hero.Position)) is not { } nearest) return default;
        bool isDecisionDue = frame % DecisionFrames == 0;
        frame++;
        if (isDecisionDue && name != "still")
        {
            direction = Walker.Directions.Where(it => NavMapManager.Instance!.allObstaclesMap.IsFree(hero.Position, hero.Position + Ahead * it.Normalized()))
                .DefaultIfEmpty().MaxBy(it => name == "far" ? WorthFarAway(hero, nearest, room, it.Normalized()) : WorthInCircles(hero, nearest, enemies, it.Normalized()));
            if (Vector2.Dot(direction, Round(nearest, hero)) <= 0) side = -side;
        }
        return Hands.Holding(Camera.Main!.ToPixel(nearest.damageReciever.Bounds.Centre), [.. Walker.Keys(direction), Key.MouseLeft]);
    }

    static float WorthFarAway(UnitPlayer hero, UnitEnemy enemy, Room room, Vector2 step)
    {
        var place = hero.Position + Ahead * step;
        return Vector2.Distance(place, enemy.Position) - FromCentre * Vector2.Distance(place, room.center);
    }

    /// <summary>Returns how well a step leads round the enemy at a good distance, and past the others.</summary>
    float WorthInCircles(UnitPlayer hero, UnitEnemy enemy, List<UnitEnemy> enemies, Vector2 step)
    {
        var place = hero.Position + Ahead * step;
        var toEnemy = enemy.Position - hero.Position;
        float tooFar = toEnemy.Length() - (Aiming.HasBlade(hero) ? BladeDistance : GunDistance);
        return Vector2.Dot(step, Round(enemy, hero) + tooFar / 2 * toEnemy.Normalized())
            - enemies.Sum(it => it == enemy ? 0 : Math.Max(0, OthersDistance - Vector2.Distance(it.Position, place)));
    }

    /// <summary>Returns the direction that leads round the enemy.</summary>
    Vector2 Round(UnitEnemy enemy, UnitPlayer hero)
    {
        var toEnemy = enemy.Position - hero.Position;
        return side * new Vector2(-toEnemy.Y, toEnemy.X).Normalized();
    }
}
