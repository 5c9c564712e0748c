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
