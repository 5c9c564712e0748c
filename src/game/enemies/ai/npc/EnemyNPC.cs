namespace LanternsBelow;

/// <summary>A harmless unit. When it is hit, or when the story asks for it, an enemy takes its place.</summary>
public class EnemyNPC : Unit, ISavedThing
{
    public Template? enemy;

    public event Action OnSpawnEnemy = () => { };

    public bool isSpawnedEnemy { get; private set; }

    /// <summary>Notes an enemy that has been beaten, so that neither it nor the harmless unit is there again.</summary>
    public string[] savedState
    {
        get => isSpawnedEnemy && Object.GetAbove<Room>() is { isLiveMonsters: false } ? ["up"] : [];
        set => isSpawnedEnemy = value is ["up"];
    }

    public override void SetDamage(Damage damage, Vector2 hitPoint) => SpawnEnemy();

    public void SpawnEnemy()
    {
        if (isSpawnedEnemy) return;
        isSpawnedEnemy = true;
        if (enemy == null) Log.Error($"NotSpawnEnemy on npc {Object.Name}");
        else
        {
            (Object.GetAbove<Room>()!.AddEnemy(enemy, Position) as BuriedUndead)?.SkipRising(); // the harmless unit stood there
            OnSpawnEnemy();
        }
        DisableNpc();
        ZoneManager.instance?.AdjustNavMaps(); // the place of the harmless unit is free now, or the enemy could not leave it
    }

    public void DisableNpc() => Object.Active = false;

    protected override void Wake() => type = UnitType.NPC;

    protected override void SwitchedOn()
    {
        if (isSpawnedEnemy) DisableNpc();
    }
}
