namespace LanternsBelow;

/// <summary>The sorting layers, from back to front.</summary>
public static class Sorting
{
    public const int Floor = 0, Walls = 1, EnemyBodies = 2, Player = 3, Effects = 4;
}
