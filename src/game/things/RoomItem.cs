namespace LanternsBelow;

/// <summary>What things placed in rooms have in common.</summary>
public sealed class RoomItem : Component, IPlaced
{
    /// <summary>The room that placed the thing.</summary>
    [UnusedButFixed] public Room? room;

    /// <summary>Whether the thing is low enough for a hero to roll over.</summary>
    public bool isLower;

    /// <summary>Unused: a room finds out by itself what hides its walls and its floor.</summary>
    [UnusedButFixed] public bool obscuresWall, nothingUnderneath;

    /// <summary>Whether the thing is marked on the map as part of a quest.</summary>
    public bool isQuestObject;

    /// <summary>Whether the map marks its parts that belong to a quest, and not the thing itself.</summary>
    public bool isComplex;

    public void PlaceIn(Room room) => this.room = room;

    /// <summary>Marks the thing on the map, or removes its mark.</summary>
    public void SetQuestObject(bool value)
    {
        isQuestObject = value;
        if (value) Room.Seek(Object);
        else Room.UseUp(Object);
    }
}
