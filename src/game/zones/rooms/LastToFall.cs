namespace LanternsBelow;

/// <summary>Calls back when the fight that is going on at <see cref="Begin"/> is over, with the place where the last enemy died.</summary>
public sealed class LastToFall : Component
{
    public Action<Vector2> OnQuiet = _ => { };

    Room room = null!;
    Vector2 last;
    bool isWatching;

    public void Begin()
    {
        room = Object.GetAbove<Room>()!;
        isWatching = true;
        foreach (var it in room.enemyList) it.OnDie += () => last = it.Position;
    }

    protected override void Frame()
    {
        if (!isWatching || room.isLiveMonsters) return;
        isWatching = false;
        OnQuiet(last);
    }
}
