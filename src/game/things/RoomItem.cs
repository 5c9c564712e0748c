namespace LanternsBelow;

/// <summary>What things placed in rooms have in common: the room they belong to, and how others deal with them.</summary>
public sealed class RoomItem : Component, IPlaced
{
    /// <summary>The room that placed it.</summary>
    [NameOnly] public Room? room;

    /// <summary>Whether it is low enough for a hero to roll over.</summary>
    public bool isLower;

    /// <summary>Whether nothing is hung behind it, or lies under it. The room sees for itself.</summary>
    [NameOnly] public bool obscuresWall, nothingUnderneath;

    /// <summary>Whether it is marked on the map as part of a quest.</summary>
    public bool isQuestObject;

    public bool isComplex;

    public void PlaceIn(Room room) => this.room = room;

    public void SetQuestObject(bool value)
    {
        isQuestObject = value;
        if (value) Room.Seek(Object);
        else Room.UseUp(Object);
    }
}
