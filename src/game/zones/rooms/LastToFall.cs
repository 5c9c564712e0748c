namespace LanternsBelow;

/// <summary>Calls back once when a fight is over, and tells where the last enemy died.</summary>
public sealed class LastToFall : Component
{
    public Action<Vector2> OnQuiet = _ => { }; // called with that place

    Room room = null!;
    Vector2 lastDeath; // where the last enemy so far has died
    bool isWatching;

    /// <summary>Begins to watch the fight that is going on now.</summary>
    public void Begin()
    {
        room = Object.GetAbove<Room>()!;
        isWatching = true;
        foreach (var enemy in room.enemyList) enemy.OnDie += () => lastDeath = enemy.Position;
    }

    protected override void Frame()
    {
        if (!isWatching || room.isLiveMonsters) return;
        isWatching = false;
        OnQuiet(lastDeath);
    }
}
