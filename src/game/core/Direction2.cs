namespace LanternsBelow;

/// <summary>The directions of what only looks to a side; <see cref="Direction4"/> has up and down too.</summary>
public enum Direction2 { Left, Right, None }
