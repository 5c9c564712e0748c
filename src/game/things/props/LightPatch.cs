namespace LanternsBelow;

/// <summary>A patch of light on the floor that moves, with its lamps.</summary>
public sealed class LightPatch : Component
{
    /// <summary>The place to which the patch moves, and its speed in tiles a second.</summary>
    public Func<Vector2?>? follows;
    public float pace = 3;

    /// <summary>The colour of the pool and of its lamps.</summary>
    public Colour colour
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Get<SpriteRenderer>()?.Colour = value;
            foreach (var lamp in Object.AllBelow<Lamp>()) lamp.Colour = value;
        }
    } = Colour.White;

    protected override void Frame()
    {
        if (follows?.Invoke() is { } goal) Position = Position.Towards(goal, pace * Time.Delta);
    }
}
