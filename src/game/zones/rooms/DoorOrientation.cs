namespace LanternsBelow;

/// <summary>The wall that a door is in. Each door in a room has one of the first four; LeftRight names the picture that both side walls share.</summary>
public enum DoorOrientation { Top, Bottom, Left, Right, LeftRight, NotSet }
