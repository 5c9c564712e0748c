namespace LanternsBelow;

/// <summary>A ring on the floor where an attack is about to hit, and another that grows in it until they meet. The attack hits exactly this area.</summary>
public sealed class DangerRing : Component
{
    const int UnderFeet = 10000; // order in its layer: over the bodies that lie there, and under all who stand

    static readonly Colour Danger = new(1.7f, 0.4f, 0.2f, 0.9f);

    public float radius; // tiles
    public Colour colour = Danger;

    Line edge = null!, ring = null!;

    /// <summary>How near the attack is, from 0 to 1. At 1 the ring vanishes.</summary>
    public float ripeness
    {
        set
        {
            edge.Object.LocalScale = new(radius);
            ring.Object.LocalScale = new(radius * Math.Clamp(value, 0, 1));
            edge.Enabled = ring.Enabled = value < 1;
        }
    }

    /// <summary>Tells whether a unit that stands at a place is within the ring.</summary>
    public bool Holds(Vector2 feet) => Vector2.Distance(feet, Position) <= radius;

    protected override void Wake()
    {
        edge = Object.AddRing(width: 0.08f, Sorting.EnemyBodies);
        ring = Object.AddRing(width: 0.06f, Sorting.EnemyBodies);
        edge.Glow = ring.Glow = 1; // to be seen in the dark
        edge.Order = UnderFeet;
        ring.Order = UnderFeet;
        edge.Colour = colour;
        ring.Colour = colour with { A = 0.55f * colour.A };
        ripeness = 0;
    }
}
