namespace LanternsBelow;

/// <summary>Plain furniture. It is removed where a door is built.</summary>
public sealed class Furniture : Component
{
    /// <summary>The area that the furniture takes in the room: of the floor, or of the wall if it hangs there.</summary>
    public Bounds Area
    {
        get
        {
            if (Get<BoxCollider>() is not { } solid) return Move(Get<SpriteRenderer>()!.Sprite!.Bounds);
            return Move(new(solid.Offset - solid.Size / 2, solid.Offset + solid.Size / 2));
        }
    }

    Bounds Move(Bounds it) => new(it.Min + Object.LocalPosition, it.Max + Object.LocalPosition);
}

/// <summary>Removed together with the furniture at its place, such as a person who sits there or a line about it.</summary>
public sealed class GoesWithFurniture : Component;

/// <summary>One of several pictures, sometimes mirrored. The room chooses while it is built, so that it looks the same when the hero returns.</summary>
public sealed class PropRandomSprite : Component, IPlaced
{
    public Sprite[] sprites = [];

    public void PlaceIn(Room room)
    {
        var picture = Get<SpriteRenderer>()!;
        picture.Sprite = sprites[Rng.Int(0, sprites.Length)];
        picture.FlipX = RandomHelper.Coin();
    }
}

/// <summary>A solid thing that bars a way until the hero opens it. It becomes solid in the first frame, so that checks of the room find the way free.</summary>
public sealed class BarsTheWay : Component
{
    public Vector2 size;

    protected override void FirstFrame() => Object.Add(new BoxCollider { Size = size, Offset = new(0, size.Y / 2) });
}
