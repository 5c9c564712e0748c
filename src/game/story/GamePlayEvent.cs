namespace LanternsBelow.GamePlayEvents;

/// <summary>One thing that can happen in play: a dialog opens, loot drops, a flag is saved. The sender is the room, thing or answer that runs it.</summary>
public abstract class GamePlayEvent : DataAsset
{
    public abstract void Run(object? sender);

    /// <summary>Whether the event leaves something that is saved. Then it is never delayed, since a player who quits meanwhile would lose it.</summary>
    public virtual bool IsLasting => false;

    /// <summary>Whether the hero only says something.</summary>
    public virtual bool IsRemark => false;

    public void Run() => Run(null);

    /// <summary>Runs the event at the place of a thing.</summary>
    public void RunAt(SceneObject thing) => Run(thing.Get<Component>());

    /// <summary>The place where it happens: that of the sender if it is in the scene, else that of the hero.</summary>
    protected static Vector2 PlaceOf(object? sender) =>
        sender is Component it && it.Exists() ? it.Position : PlayerManager.instancePlayer?.Position ?? default;

    /// <summary>The room of the sender: the hero may already be in the next one.</summary>
    protected static Room? RoomOf(object? sender) =>
        (sender is Component it && it.Exists() ? it.Object.GetAbove<Room>() : null) ?? ZoneManager.instance?.actualRoom;
}
