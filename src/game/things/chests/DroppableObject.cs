namespace LanternsBelow;

/// <summary>Something that flies out of a chest and lands on the floor.</summary>
public abstract class DroppableObject : Component
{
    const float DropTime = 0.3f, Height = 0.5f; // seconds and tiles of the flight to another place
    const float BounceTime = 0.075f, BounceHeight = 0.2f; // the same for a thing that stays where it was
    const float StartScale = 0.5f; // it grows to its full size

    Vector2 goal, fullScale;
    bool isFlying;

    /// <summary>Where the thing lies, or will in a moment.</summary>
    public Vector2 Place => isFlying ? goal : Position;

    /// <summary>Lets the thing fly from one place to another. It cannot be taken before it lies still.</summary>
    public void AnimateDrop(Vector2 startPos, Vector2 endPos)
    {
        goal = PixelHelper.SnapToPixel(endPos);
        fullScale = Object.LocalScale;
        isFlying = true;
        SetColliders(false);
        if (Object.IsActiveInScene) StartRoutine(Fly(PixelHelper.SnapToPixel(startPos)));
        else Land();
    }

    IEnumerator<Wait> Fly(Vector2 start)
    {
        if (start == goal) yield return Wait.During(BounceTime, t => Position = AnimHelper.BounceLerp(goal, BounceHeight, AnimHelper.EaseOutQuint(t)));
        else
            yield return Wait.During(DropTime, t =>
            {
                Position = AnimHelper.ParabolicLerp(start, goal, Height, AnimHelper.Spring(t));
                Object.LocalScale = fullScale * (StartScale + (1 - StartScale) * t);
            });
        Land();
    }

    void Land()
    {
        isFlying = false;
        Position = goal;
        Object.LocalScale = fullScale;
        SetColliders(true);
    }

    /// <summary>Lands the thing at once when the room is left while it flies.</summary>
    protected override void SwitchedOff()
    {
        if (isFlying) Land();
    }

    void SetColliders(bool isOn)
    {
        foreach (var it in Object.AllBelow<Collider>()) it.Enabled = isOn;
    }
}
