namespace LanternsBelow;

public enum CursorType { None, UI, Aim }
