namespace LanternsBelow;

public enum Direction4 { Down, Up, Left, Right, None }
