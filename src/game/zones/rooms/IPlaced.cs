namespace LanternsBelow;

/// <summary>Something that is told which room has placed it, while the room is built.</summary>
public interface IPlaced
{
    void PlaceIn(Room room);
}

/// <summary>A thing that moves aside where a door is built, while others are removed.</summary>
public interface IMakesWay;

/// <summary>A place for one of several things that are dealt out over a whole zone. The first place of its kind deals for all of them.</summary>
public interface IDealtOut
{
    /// <param name="isAnew">false in a saved zone, where each place gets the same thing as before</param>
    void Deal(IEnumerable<Room> rooms, bool isAnew);
}
