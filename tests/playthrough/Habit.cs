using LanternsBelow;

/// <summary>
/// Fights the nearest enemy by one habit, and never heals: stands still, runs around him in circles and turns where the way ends, or keeps far away. So it measures whether a habit
/// alone wins a fight: none may.
/// </summary>
sealed class Habit(string manner)
{
    const int Moment = 12; // frames
    const float Ahead = 1.5f, FromCorners = 0.35f, Near = 3;

    Vector2 way;
    int frame, sense = 1;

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
            if (Vector2.Dot(way, Beside(next.Position - hero.Position)) <= 0) sense = -sense;
        }
        return Hands.Holding(Camera.Main!.ToPixel(next.damageReciever.Bounds.Centre), [.. Walker.Keys(way), Key.MouseLeft]);
    }

    float Worth(UnitPlayer hero, Vector2 enemy, Vector2 centre, Vector2 step)
    {
        var place = hero.Position + Ahead * step;
        if (manner == "far") return Vector2.Distance(place, enemy) - FromCorners * Vector2.Distance(place, centre);
        var to = enemy - hero.Position;
        float distance = hero.defaultRangedParams == null ? 1.2f : 5;
        return Vector2.Dot(step, Beside(to) + (to.Length() - distance) / 2 * to.Normalized());
    }

    Vector2 Beside(Vector2 to) => sense * new Vector2(-to.Y, to.X).Normalized();

    float Crowding(UnitEnemy other, Vector2 place) => manner == "circles" ? Math.Max(0, Near - Vector2.Distance(other.Position, place)) : 0;
}
