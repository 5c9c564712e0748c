namespace LanternsBelow;

/// <summary>Harmless, until somebody hits it or the story asks: then a real enemy stands in its place.</summary>
public class EnemyNPC : Unit, ISavedThing
{
    public Template? enemy;

    public event Action OnSpawnEnemy = () => { };

    public bool isSpawnedEnemy { get; private set; }

    /// <summary>Remembers an enemy that has risen and fallen, so that nobody is found there again.</summary>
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
            (Object.GetAbove<Room>()!.AddEnemy(enemy, Position) as BuriedUndead)?.Rise(); // he was up already
            OnSpawnEnemy();
        }
        DisableNpc();
        ZoneManager.instance?.AdjustNavMaps(); // or the enemy stands in what was himself, and finds no way out
    }

    public void DisableNpc() => Object.Active = false;

    protected override void Wake() => type = UnitType.NPC;

    protected override void SwitchedOn()
    {
        if (isSpawnedEnemy) DisableNpc();
    }
}
