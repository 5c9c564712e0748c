namespace LanternsBelow;

/// <summary>What a hero walks on.</summary>
public enum FloorType { None, Wood, Stone, Earth, Metal, Carpet, Water, Sand, Snow }
