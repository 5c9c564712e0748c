namespace LanternsBelow;

/// <summary>What the mouse cursor looks like: hidden, the pointer of screens, or the cross with which the hero aims.</summary>
public enum CursorType { None, UI, Aim }
