namespace LanternsBelow;

/// <summary>A solid thing that bars a way until the hero opens it. It becomes solid in the first frame, so that checks of the room find the way free.</summary>
public sealed class BarsTheWay : Component
{
    public Vector2 size;

    protected override void FirstFrame() => Object.Add(new BoxCollider { Size = size, Offset = new(0, size.Y / 2) });
}
