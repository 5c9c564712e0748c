namespace Engine;

/// <summary>The rectangle on the ground that a thing covers. The light of lamps does not pass it, and leaves a shadow behind.</summary>
public sealed class ShadowCaster : Component
{
    internal static List<ShadowCaster> All = [];

    public Vector2 Size { get; set; } = Vector2.One;

    /// <summary>The middle of the ground, from the object's place.</summary>
    public Vector2 Offset { get; set; }

    internal Bounds Ground
    {
        get
        {
            var world = Object.World;
            return Bounds.Around([Vector2.Transform(Offset - Size / 2, world), Vector2.Transform(Offset + Size / 2, world)], 0);
        }
    }

    protected override void SwitchedOn() => All.Add(this);
    protected override void SwitchedOff() => All.Remove(this);
}
