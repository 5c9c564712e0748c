namespace LanternsBelow.GamePlayEvents;

/// <summary>
/// One thing that happens in the running game: a dialog opens, loot drops, a flag is written. Rooms, things, answers and deaths run
/// events with themselves as the sender.
/// </summary>
public abstract class GamePlayEvent : DataAsset
{
    public abstract void Run(object? sender);

    /// <summary>
    /// Whether it leaves something that is saved: a thing, a flag, a testimony. Such an event is never delayed, since a player who leaves, dies or quits
    /// meanwhile would lose it.
    /// </summary>
    public virtual bool IsLasting => false;

    public void Run() => Run(null);

    /// <summary>The place where it happens: at the sender, if that is a living thing in the scene, else at the hero.</summary>
    protected static Vector2 PlaceOf(object? sender) =>
        sender is Component it && it.Exists() ? it.Position : PlayerManager.instancePlayer?.Position ?? default;

    /// <summary>The room of that place. What comes a little later may find the hero in the next one.</summary>
    protected static Room? RoomOf(object? sender) =>
        (sender is Component it && it.Exists() ? it.Object.GetAbove<Room>() : null) ?? ZoneManager.instance?.actualRoom;
}

/// <summary>Hears that what it asked for was handed in.</summary>
public interface ISuccessfulQuestEvent
{
    void OnSuccessfulQuestEvent();
}

/// <summary>Hears that something else was handed in.</summary>
public interface IFailedQuestEvent
{
    void OnFailedQuestEvent();
}
