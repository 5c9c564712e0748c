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
    public static Vector2 Bend(Vector2 from, Vector2 aim, float range, float speed = 0)
    {
        aim = aim.Normalized();
        if (GlobalInputManager.HasMouse || ZoneManager.instance?.actualRoom is not { } room) return aim;
        var bestDirection = aim;
        float leastDegrees = float.MaxValue; // between the aim and the best direction
        foreach (var enemy in room.Object.AllBelow<UnitEnemy>()) // room.enemyList lacks nests and the arms of bosses
        {
            if (enemy.isDead || enemy.monsterRole == EnemyRole.NPC || !enemy.damageReciever.Enabled) continue;
            var toEnemy = enemy.damageReciever.Bounds.Centre - from;
            float distance = toEnemy.Length();
            if (distance > range + TargetMargin) continue;
            if (speed > 0 && enemy.body is { } body) toEnemy += body.Velocity * (distance / speed); // to where he will be then
            float ahead = Vector2.Dot(toEnemy, aim); // tiles along the line of the shot
            float beside = Math.Abs(toEnemy.X * aim.Y - toEnemy.Y * aim.X); // tiles from that line
            float degrees = AngleHelper.Vector2EulerZ(new(ahead, beside));
            bool isAimedAt = ahead > 0 && (degrees <= MostDegrees || beside <= TargetMargin);
            if (!isAimedAt || degrees >= leastDegrees) continue;
            bool isBehindWall = Physics.RayCast(from, toEnemy, toEnemy.Length(), Layers.Wall, walls) > 0;
            if (isBehindWall) continue;
            bestDirection = toEnemy.Normalized();
            leastDegrees = degrees;
        }
        return bestDirection;
    }
}
