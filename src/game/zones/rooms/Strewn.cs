namespace LanternsBelow;

/// <summary>The kinds of decoration that a room gets by chance: traces on floor and walls, pictures, and things without a collider.</summary>
public enum Strewn { Blood, BloodWall, Soot, SootWall, GraffityFloor, GraffityWall, Paintings, Large, Small }
