using LanternsBelow;

/// <summary>For what must hold in the rooms of a land, whatever the player does there in which order.</summary>
public abstract class LandTests(string land) : FreshWorld
{
    /// <summary>Plays in this room alone. Rooms of other lands have their whole name.</summary>
    protected virtual void Enter(string room)
    {
        (TestZones.room, ZoneManager.isRoomTestScene) = (room.Contains('/') ? room : $"{land}/{room}", true);
        Play();
    }

    protected static T Find<T>() where T : Component => Room.Object.GetBelow<T>(inactiveToo: true)!;
}
