namespace LanternsBelow;

/// <summary>
/// Draws a line along the hero's edge when something stands before him: the more of him is covered, the clearer it is seen. Among several it never goes out
/// quite.
/// </summary>
public sealed class CoveredEdge : Component
{
    /// <summary>The covered part of him from which on the line is as clear as it gets.</summary>
    const float ClearestShare = 0.4f;

    /// <summary>How clear it is in a crowd, where he may wear the colour of the others or of the floor.</summary>
    const float LeastInACrowd = 0.35f;

    static readonly Colour Bright = new(1, 0.95f, 0.75f);
    static readonly Vector2 From = new(-0.35f, 0.1f), To = new(0.35f, 1.4f);

    UnitPlayer hero = null!;

    protected override void Wake() => hero = Get<UnitPlayer>()!;

    protected override void LateFrame()
    {
        float covered = 0, least = 0;
        if (!hero.isDead && !hero.isInvisible && ZoneManager.instance?.actualRoom is { } room)
        {
            if (room.isHeroInACrowd) least = LeastInACrowd;
            foreach (var enemy in room.enemyList)
                if (enemy.spriteRenderer.Enabled && enemy.Position.Y - 0.1f * enemy.spriteOrder.sortingOrderTweak <= hero.Position.Y)
                    covered += ShareBehind(enemy.damageReciever.Bounds);
        }
        hero.mainSprite.Edge = Bright with { A = Math.Clamp(covered / ClearestShare, least, 1) };
    }

    float ShareBehind(in Bounds other)
    {
        var common = Vector2.Min(hero.Position + To, other.Max) - Vector2.Max(hero.Position + From, other.Min);
        return common.X <= 0 || common.Y <= 0 ? 0 : common.X * common.Y / ((To.X - From.X) * (To.Y - From.Y));
    }
}
