namespace LanternsBelow;

/// <summary>Something that is told which room has placed it, while the room is built.</summary>
public interface IPlaced
{
    void PlaceIn(Room room);
}

/// <summary>Something too dear to be cleared away where a door is built: it moves aside, towards the middle of the room.</summary>
public interface IMakesWay;

/// <summary>A place for one of several things that are dealt out over a whole zone. The first place of its kind deals for all of them.</summary>
public interface IDealtOut
{
    /// <param name="isAnew">the zone was never seen; in a saved one lies what lay there before</param>
    void Deal(IEnumerable<Room> rooms, bool isAnew);
}
