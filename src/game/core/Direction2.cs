namespace LanternsBelow;

public enum Direction2 { Left, Right, None }
