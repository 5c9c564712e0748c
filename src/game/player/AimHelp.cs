namespace LanternsBelow;

/// <summary>Turns a shot that is aimed with a gamepad to the enemy that it nearly hits, since a thumb is less exact than a mouse.</summary>
static class AimHelp
{
    /// <summary>
    /// The most degrees to each side that a shot is turned, and the tiles beside a target that still count as aimed at it: what is near may be missed by
    /// more degrees.
    /// </summary>
    const float MostDegrees = 11, TargetMargin = 0.5f;

    static RayHit[] walls = new RayHit[1];

    /// <param name="speed">tiles a second of the shot, to aim ahead of a running enemy; 0 if it hits at once</param>
    /// <returns>the direction of the shot, of length 1</returns>
    public static Vector2 Bend(Vector2 from, Vector2 way, float range, float speed = 0)
    {
        way = way.Normalized();
        if (GlobalInputManager.currentInputDeviceType == InputDeviceType.Keyboard || ZoneManager.instance?.actualRoom is not { } room) return way;
        var (best, least) = (way, float.MaxValue);
        foreach (var enemy in room.Object.AllBelow<UnitEnemy>()) // not the list of the room: it lacks arms and nests
        {
            if (enemy.isDead || enemy.monsterRole == EnemyRole.NPC || !enemy.damageReciever.Enabled) continue;
            var to = enemy.damageReciever.Bounds.Centre - from;
            float distance = to.Length();
            if (distance > range + TargetMargin) continue;
            if (speed > 0 && enemy.body is { } body) to += body.Velocity * (distance / speed);
            float beside = Math.Abs(to.X * way.Y - to.Y * way.X), ahead = Vector2.Dot(to, way), off = AngleHelper.Vector2EulerZ(new(ahead, beside));
            if (ahead <= 0 || off > MostDegrees && beside > TargetMargin || off >= least || Physics.RayCast(from, to, to.Length(), Layers.Wall, walls) > 0)
                continue;
            (best, least) = (to.Normalized(), off);
        }
        return best;
    }
}
