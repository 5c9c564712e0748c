namespace LanternsBelow;

/// <summary>The kinds of what a room gets by chance: traces on floor and walls, pictures, and furniture that nobody trips over.</summary>
public enum Strewn { Blood, BloodWall, Soot, SootWall, GraffityFloor, GraffityWall, Paintings, Large, Small }
