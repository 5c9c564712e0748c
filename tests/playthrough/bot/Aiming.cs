using LanternsBelow;

/// <summary>Tells what the hero can hit from where he stands, and strikes it.</summary>
static class Aiming
{
    /// <summary>The offset from where a thing stands to where it is hit.</summary>
    static readonly Vector2 heart = new(0, 0.6f);

    /// <summary>Whether the hero fights from close by.</summary>
    public static bool HasBlade(UnitPlayer hero) => hero.defaultRangedParams == null;

    /// <summary>Tells whether an enemy is seen from a place. One that never moves is an obstacle on the map, so a point beside it is asked for.</summary>
    public static bool IsSeen(UnitEnemy enemy, Vector2 from)
    {
        const float Beside = 1.5f; // tiles
        float distance = Vector2.Distance(enemy.Position, from);
        bool isObstacle = enemy.body is { IsKinematic: true };
        var place = isObstacle ? Vector2.Lerp(enemy.Position, from, Math.Min(1, Beside / Math.Max(0.1f, distance))) : enemy.Position;
        return NavMapManager.Instance!.isLowerMap.IsFree(from, place);
    }

    /// <summary>Tells whether the hero can strike a thing from where he stands. Obstacles close to the thing do not count, since it stands on one itself.</summary>
    public static bool IsWithinReach(UnitPlayer hero, Vector2 thing)
    {
        const float Beside = 1.2f; // tiles
        float distance = Vector2.Distance(hero.Position, thing);
        if (HasBlade(hero)) return distance < 1.35f;
        if (distance >= Math.Min(7, hero.rangedWeapon!.parameters.ShotRange - 0.5f)) return false;
        return NavMapManager.Instance!.isLowerMap.IsFree(hero.Position, Vector2.Lerp(thing, hero.Position, Math.Min(1, Beside / distance)));
    }

    /// <summary>Returns the keys that strike a thing, without a step.</summary>
    public static Hands Strike(Vector2 thing, int frame) => Hands.Holding(Camera.Main!.ToPixel(thing + heart), Trigger(frame));

    /// <summary>Pulls the trigger three times a second, since an empty gun needs a new press.</summary>
    public static Key[] Trigger(int frame) => frame % 20 < 10 ? [Key.MouseLeft] : [];
}
