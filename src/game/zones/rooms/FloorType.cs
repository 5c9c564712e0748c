namespace LanternsBelow;

/// <summary>The kinds of floor that a hero walks on.</summary>
public enum FloorType { None, Wood, Stone, Earth, Metal, Carpet, Water, Sand, Snow }
