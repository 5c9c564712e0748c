namespace LanternsBelow;

/// <summary>Something that flies out of a chest and lands on the floor.</summary>
public abstract class DroppableObject : Component
{
    const float DropTime = 0.3f, BounceTime = 0.075f, Height = 0.5f, BounceHeight = 0.2f, StartScale = 0.5f;

    Action? land;
    Vector2 goal;

    /// <summary>Where the thing lies, or will in a moment.</summary>
    public Vector2 Place => land == null ? Position : goal;

    /// <summary>Lets the thing fly from one place to another. It cannot be taken before it lies still.</summary>
    public void AnimateDrop(Vector2 startPos, Vector2 endPos)
    {
        startPos = PixelHelper.SnapToPixel(startPos);
        endPos = PixelHelper.SnapToPixel(endPos);
        bool isThere = startPos == endPos;
        var full = Object.LocalScale;
        land = Land;
        goal = endPos;
        SetColliders(false);
        if (Object.IsActiveInScene) StartRoutine(Fly());
        else Land();

        IEnumerator<Wait> Fly()
        {
            yield return Wait.During(isThere ? BounceTime : DropTime, t =>
            {
                if (isThere)
                {
                    Position = AnimHelper.BounceLerp(endPos, BounceHeight, AnimHelper.EaseOutQuint(t));
                    return;
                }
                Position = AnimHelper.ParabolicLerp(startPos, endPos, Height, AnimHelper.Spring(t));
                Object.LocalScale = full * (StartScale + (1 - StartScale) * t);
            });
            Land();
        }

        void Land()
        {
            land = null;
            Position = endPos;
            Object.LocalScale = full;
            SetColliders(true);
        }
    }

    /// <summary>Lands the thing at once when the room is left while it flies.</summary>
    protected override void SwitchedOff() => land?.Invoke();

    void SetColliders(bool isOn)
    {
        foreach (var it in Object.AllBelow<Collider>()) it.Enabled = isOn;
    }
}
