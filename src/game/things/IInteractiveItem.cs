namespace LanternsBelow;

/// <summary>Something the hero can use: a door, a chest, a lever, a person, a thing on the floor.</summary>
public interface IInteractiveItem
{
    Vector2 position => ((Component)this).Position;

    /// <summary>Used up: it is no longer offered.</summary>
    bool isActivate { get; }

    void ShowOutline(bool isShow) => ((Component)this).Outline(isShow && !isActivate);
    void Use(UnitPlayer player);
}

/// <summary>While it says so, its room is not complete and the doors stay closed.</summary>
public interface IBlockerDoor
{
    bool isBlocked { get; }
}
