namespace LanternsBelow;

/// <summary>The wall a door is in. The first four are those of placed doors; LeftRight names the picture that both side walls share.</summary>
public enum DoorOrientation { Top, Bottom, Left, Right, LeftRight, NotSet }
