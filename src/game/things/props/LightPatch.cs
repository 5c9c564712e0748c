namespace LanternsBelow;

/// <summary>A light on the floor that walks, and takes its lamps along.</summary>
public sealed class LightPatch : Component
{
    /// <summary>Where it would like to be, and how fast it gets there.</summary>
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
