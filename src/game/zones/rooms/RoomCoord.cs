namespace LanternsBelow;

/// <summary>A tile of a room, or of the zone's plane.</summary>
public readonly record struct RoomCoord(int x, int y)
{
    public Vector2 ToVector2() => new(x, y);

    /// <summary>Its coordinate along a wall that runs this way.</summary>
    public int Along(LineDir wall) => wall == LineDir.Horizontal ? x : y;
    public RoomCoord MovedAlong(LineDir wall, int tiles) => wall == LineDir.Horizontal ? this with { x = x + tiles } : this with { y = y + tiles };

    public bool ApproxEq(Vector2 point) => x == (int)point.X && y == (int)point.Y;

    public static RoomCoord operator +(RoomCoord a, RoomCoord b) => new(a.x + b.x, a.y + b.y);
    public static RoomCoord operator -(RoomCoord a, RoomCoord b) => new(a.x - b.x, a.y - b.y);
}

/// <summary>The borders of a room, in world units.</summary>
public readonly record struct RoomBounds(float top, float bottom, float left, float right)
{
    public bool IsWithinBounds(Vector2 point) => IsWithinLeftRightBounds(point.X) && bottom <= point.Y && point.Y <= top;
    public bool IsWithinLeftRightBounds(float x) => left <= x && x <= right;
}
