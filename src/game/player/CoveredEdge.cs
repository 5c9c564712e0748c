namespace LanternsBelow;

/// <summary>Outlines the hero while enemies stand in front of him: the more of him they cover, the clearer the outline.</summary>
public sealed class CoveredEdge : Component
{
    const float ClearestShare = 0.4f; // the covered part of the hero from which on the outline is opaque
    const float LeastInACrowd = 0.35f; // the least opacity in a crowd, where the hero may have the colours of the enemies or of the floor

    static readonly Colour Bright = new(1, 0.95f, 0.75f);
    static readonly Vector2 Min = new(-0.35f, 0.1f), Max = new(0.35f, 1.4f); // the corners of the hero's figure, relative to his feet

    UnitPlayer hero = null!;

    protected override void Wake() => hero = Get<UnitPlayer>()!;

    protected override void LateFrame()
    {
        float coveredShare = 0; // what two enemies cover together counts twice
        float leastOpacity = 0;
        if (!hero.isDead && !hero.isInvisible && ZoneManager.instance?.actualRoom is { } room)
        {
            if (room.isHeroInACrowd) leastOpacity = LeastInACrowd;
            foreach (var enemy in room.enemyList)
                if (enemy.spriteRenderer.Enabled && IsInFront(enemy)) coveredShare += ShareBehind(enemy.damageReciever.Bounds);
        }
        hero.mainSprite.Edge = Bright with { A = Math.Clamp(coveredShare / ClearestShare, leastOpacity, 1) };
    }

    /// <summary>Tells whether an enemy is drawn over the hero. A step of the sorting order is a tenth of a tile.</summary>
    bool IsInFront(UnitEnemy enemy) => enemy.Position.Y - 0.1f * enemy.spriteOrder.sortingOrderTweak <= hero.Position.Y;

    /// <summary>Returns which part of the hero's figure lies in an area, from 0 to 1.</summary>
    float ShareBehind(in Bounds other)
    {
        var common = Vector2.Min(hero.Position + Max, other.Max) - Vector2.Max(hero.Position + Min, other.Min);
        return common.X <= 0 || common.Y <= 0 ? 0 : common.X * common.Y / ((Max.X - Min.X) * (Max.Y - Min.Y));
    }
}
