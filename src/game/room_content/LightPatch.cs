namespace LanternsBelow;

/// <summary>A light on the floor. It can be asked who stands in it, and it may walk.</summary>
public sealed class LightPatch : Component
{
    /// <summary>How far it reaches to the sides, and up and down the picture.</summary>
    public Vector2 half = new(1.5f, 0.8f);

    /// <summary>Where it would like to be, and how fast it gets there.</summary>
    public Func<Vector2?>? follows;
    public float pace = 3;

    /// <summary>Of the pool and of its lamps.</summary>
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

    public bool Has(Unit unit) => !unit.isDead && Has(unit.Position);
    public bool Has(Vector2 place) => ((place - Position) / half).LengthSquared() <= 1;

    protected override void Frame()
    {
        if (follows?.Invoke() is not { } goal) return;
        var way = goal - Position;
        float step = pace * Time.Delta;
        Position = way.Length() <= step ? goal : Position + way.Normalized() * step;
    }
}
