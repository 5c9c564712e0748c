namespace LanternsBelow;

/// <summary>An altar that heals the enemies near it.</summary>
public sealed class KeepersAltar : Component
{
    const float Reach = 4; // tiles
    const float Interval = 1; // seconds
    static readonly EffectContainer mending = EffectWords.Read("Health+1");

    float wait = Interval;

    protected override void Frame()
    {
        wait -= Time.Delta;
        if (wait > 0) return;
        wait = Interval;
        foreach (var it in Object.GetAbove<Room>()!.enemyList)
        {
            bool isHurt = !it.isDead && it.unitStatsManager.health.Value < it.unitStatsManager.healthLimit.Value;
            if (isHurt && Vector2.Distance(it.Position, Position) < Reach) it.SetEffects([mending], this, it.Position);
        }
    }
}
