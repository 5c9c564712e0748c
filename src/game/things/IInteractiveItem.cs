namespace LanternsBelow;

/// <summary>Something the hero can use: a door, a chest, a lever, a person, a thing on the floor.</summary>
public interface IInteractiveItem
{
    Vector2 position => ((Component)this).Position;

    /// <summary>Whether the thing is used up, and no longer offered.</summary>
    bool isActivate { get; }

    /// <summary>Whether the thing can be used just now. Only then is its key shown.</summary>
    bool isReady => true;

    void ShowOutline(bool isShow) => ((Component)this).Outline(isShow && !isActivate);
    void Use(UnitPlayer player);
}

/// <summary>Limits when its object can be used. At other times the hero can use what lies behind it.</summary>
public class OnlyWhile(Func<bool> isSo) : Component
{
    public bool isNow => isSo();
}

/// <summary>Lets a thing be used only while no fight goes on in the room.</summary>
public sealed class OnlyInPeace() : OnlyWhile(() => ZoneManager.instance?.actualRoom is not { isLiveMonsters: true });
