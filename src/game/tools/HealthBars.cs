namespace LanternsBelow;

/// <summary>Shows the health of each enemy in the room below its feet, for developers.</summary>
public sealed class HealthBars : Component
{
    const float Length = 1, Thickness = 3 / Sprite.PixelsPerUnit;
    static readonly Vector2 start = new(-Length / 2, -0.2f);

    readonly List<Line> bars = [];

    protected override void LateFrame()
    {
        int shown = 0;
        foreach (var enemy in ZoneManager.instance?.actualRoom?.enemiesContainer.AllBelow<UnitEnemy>() ?? [])
        {
            if (enemy.isDead) continue;
            if (shown == bars.Count)
                bars.Add(Object.AddChild("Bar").Add(new Line { Colour = Tone.Health, Glow = 1, Width = Thickness, SortingLayer = Sorting.Effects }));
            var stats = enemy.unitStatsManager;
            var from = enemy.Position + start;
            bars[shown].Points.Clear();
            bars[shown].Points.AddRange([from, from + new Vector2(Length * stats.health.Value / stats.healthLimit.Value, 0)]);
            shown++;
        }
        for (int i = shown; i < bars.Count; i++) bars[i].Points.Clear();
    }
}
