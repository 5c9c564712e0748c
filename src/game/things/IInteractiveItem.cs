namespace LanternsBelow;

/// <summary>Something the hero can use: a door, a chest, a lever, a person, a thing on the floor.</summary>
public interface IInteractiveItem
{
    Vector2 position => ((Component)this).Position;

    /// <summary>Whether it is used up, and no longer offered.</summary>
    bool isActivate { get; }

    void ShowOutline(bool isShow) => ((Component)this).Outline(isShow && !isActivate);
    void Use(UnitPlayer player);
}
