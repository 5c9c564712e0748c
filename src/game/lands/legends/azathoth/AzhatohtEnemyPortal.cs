namespace LanternsBelow;

/// <summary>A portal in the floor. An enemy comes out of it in a column of light, and sees the hero wherever he is.</summary>
public sealed class AzhatohtEnemyPortal : Component
{
    const float Sight = 24; // tiles, the whole arena

    public UnitEnemy SpawnEnemy(Template unit)
    {
        var enemy = Object.GetAbove<Room>()!.AddEnemy(unit, Position);
        enemy.unitStatsManager.sightOverrideFromSpawner = Sight;
        enemy.OnDie += () => enemy.Object.Add<FadesAway>();
        enemy.Object.Active = false;
        TeleportAnimationHelper.Template.Instantiate<TeleportAnimationHelper>(Position, parent: Object).animationTrigger = () =>
        {
            if (!enemy.isDead && !enemy.Object.IsDestroyed) enemy.Object.Active = true;
        };
        return enemy;
    }
}
