namespace LanternsBelow;

/// <summary>Where a door was placed: its room, the stretch of wall, and its lowest or leftmost tile in the room.</summary>
public sealed record DoorProps(Room room, DoorArea area, RoomCoord localPosition)
{
    public DoorOrientation orientation => area.orientation;
    public int width => area.lineDir == LineDir.Horizontal ? Door.Width : Door.Height;
}

/// <summary>Where a door is: the tiles of wall that it takes, and the places before it.</summary>
public partial class Door
{
    public const int Width = 2; // how many tiles of an upper or lower wall a door takes
    public const int Height = 3; // how many tiles of a side wall a door takes

    public DoorProps props = null!;

    /// <summary>The direction into the room.</summary>
    public Vector2 Inwards => props.orientation switch
    {
        DoorOrientation.Top => -Vector2.UnitY,
        DoorOrientation.Bottom => Vector2.UnitY,
        DoorOrientation.Left => Vector2.UnitX,
        DoorOrientation.Right => -Vector2.UnitX,
        _ => throw new ArgumentException("Wrong door orientation"),
    };

    /// <summary>The middle of its threshold. (Position, the place of its object, is the lower left end of the passage.)</summary>
    public Vector2 position
    {
        get
        {
            bool isSideDoor = Inwards is { Y: 0 };
            return Position + (isSideDoor ? new(0, 1) : new(1, 0));
        }
    }

    /// <summary>Where the hero stands when he has come in: so far from the door that recoil does not push him into its lock.</summary>
    public virtual Vector2 GetPlayerPosition()
    {
        const float Distance = 0.9f, MoreFromLowerDoor = 0.2f; // tiles
        bool isLowerDoor = Inwards.Y > 0;
        return position + Inwards * Distance + (isLowerDoor ? new(0, MoreFromLowerDoor) : default);
    }

    public virtual Direction4 GetPlayerDirection() => AngleHelper.Vector2Direction4(Inwards);

    /// <summary>The width of the picture of a door in an upper or lower wall: some have a frame that reaches further than the way through.</summary>
    public float pictureWidth => Math.Max(props.width, closed.GetBelow<SpriteRenderer>(inactiveToo: true)?.Sprite?.Bounds.Size.X ?? 0);

    /// <summary>The tiles of wall, in the room, that the door takes the place of.</summary>
    public virtual IEnumerable<RoomCoord> GetFullTileset()
    {
        var at = props.localPosition;
        for (int i = 0; i < props.width; i++)
            yield return props.orientation switch
            {
                DoorOrientation.Top => new(at.x + i, at.y),
                DoorOrientation.Bottom => new(at.x + i, at.y - 1),
                DoorOrientation.Left => new(at.x - 1, at.y + i),
                _ => new(at.x, at.y + i),
            };
    }
}
