namespace LanternsBelow;

/// <summary>Turns a shot that is aimed with a gamepad to the enemy that it nearly hits, since a thumb is less exact than a mouse.</summary>
static class AimHelp
{
    const float MostDegrees = 11; // by which a shot is turned

    /// <summary>Tiles beside an enemy at which a shot still counts as aimed at him. For a near enemy this may be more than <see cref="MostDegrees"/>.</summary>
    const float TargetMargin = 0.5f;

    static readonly RayHit[] walls = new RayHit[1];

    /// <param name="speed">tiles a second of the shot, to aim ahead of a running enemy; 0 if it hits at once</param>
    /// <returns>the direction of the shot, of length 1</returns>
    public static Vector2 Bend(Vector2 from, Vector2 way, float range, float speed = 0)
    {
        way = way.Normalized();
        if (GlobalInputManager.HasMouse || ZoneManager.instance?.actualRoom is not { } room) return way;
        var best = way;
        float least = float.MaxValue;
        foreach (var enemy in room.Object.AllBelow<UnitEnemy>()) // room.enemyList lacks nests and the arms of bosses
        {
            if (enemy.isDead || enemy.monsterRole == EnemyRole.NPC || !enemy.damageReciever.Enabled) continue;
            var to = enemy.damageReciever.Bounds.Centre - from;
            float distance = to.Length();
            if (distance > range + TargetMargin) continue;
            if (speed > 0 && enemy.body is { } body) to += body.Velocity * (distance / speed);
            float ahead = Vector2.Dot(to, way);
            float beside = Math.Abs(to.X * way.Y - to.Y * way.X);
            float degrees = AngleHelper.Vector2EulerZ(new(ahead, beside));
            bool isAimedAt = ahead > 0 && (degrees <= MostDegrees || beside <= TargetMargin);
            if (!isAimedAt || degrees >= least || Physics.RayCast(from, to, to.Length(), Layers.Wall, walls) > 0) continue;
            best = to.Normalized();
            least = degrees;
        }
        return best;
    }
}
