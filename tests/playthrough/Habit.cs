using LanternsBelow;

/// <summary>
/// Fights the nearest enemy by one habit, and never heals: stands still, runs around him in circles and turns where the way ends, or keeps far away. So it measures whether a habit
/// alone wins a fight: none may.
/// </summary>
sealed class Habit(string manner)
{
    const int Moment = 12; // frames between two decisions
    const float Ahead = 1.5f; // tiles that a step is looked ahead
    const float FromCorners = 0.35f; // how much each tile from the middle of the room counts against a place
    const float Near = 3; // tiles from other enemies that a hero in circles keeps

    Vector2 way;
    int frame;
    int turn = 1; // 1 or -1: to which side the hero circles

    public Hands Fight(UnitPlayer hero, Room room)
    {
        var enemies = room.enemyList.FindAll(it => !it.isDead && it.damageReciever.Enabled);
        if (enemies.MinBy(it => Vector2.Distance(it.Position, hero.Position)) is not { } next) return default;
        bool isDecisionDue = frame % Moment == 0;
        frame++;
        if (isDecisionDue && manner != "still")
        {
            way = Fighter.Ways.Where(it => NavMapManager.Instance!.allObstaclesMap.IsFree(hero.Position, hero.Position + Ahead * it.Normalized()))
                .DefaultIfEmpty()
                .MaxBy(it => Worth(hero, next.Position, room.center, it.Normalized())
                    - enemies.Sum(other => other == next ? 0 : Crowding(other, hero.Position + Ahead * it.Normalized())));
            if (Vector2.Dot(way, Beside(next.Position - hero.Position)) <= 0) turn = -turn;
        }
        return Hands.Holding(Camera.Main!.ToPixel(next.damageReciever.Bounds.Centre), [.. Walker.Keys(way), Key.MouseLeft]);
    }

    /// <summary>Returns how well a step fits the habit.</summary>
    float Worth(UnitPlayer hero, Vector2 enemy, Vector2 centre, Vector2 step)
    {
        var place = hero.Position + Ahead * step;
        if (manner == "far") return Vector2.Distance(place, enemy) - FromCorners * Vector2.Distance(place, centre);
        var to = enemy - hero.Position;
        float distance = hero.defaultRangedParams == null ? 1.2f : 5;
        return Vector2.Dot(step, Beside(to) + (to.Length() - distance) / 2 * to.Normalized());
    }

    /// <summary>Returns the direction that leads round the enemy.</summary>
    Vector2 Beside(Vector2 to) => turn * new Vector2(-to.Y, to.X).Normalized();

    float Crowding(UnitEnemy other, Vector2 place) => manner == "circles" ? Math.Max(0, Near - Vector2.Distance(other.Position, place)) : 0;
}
