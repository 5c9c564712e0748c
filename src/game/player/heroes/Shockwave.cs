namespace LanternsBelow;

/// <summary>Acts once on all enemies and breakable things around it, each time that it is switched on. A growing ring shows the radius.</summary>
public sealed class Shockwave : Component
{
    const float RingTime = 0.25f; // seconds until the ring has its full size

    /// <summary>Only the ring, for items that act on all enemies in the room.</summary>
    public static readonly Template ThroughRoom = new("Effects/WaveThroughRoom", it =>
    {
        it.Add(new Shockwave { radius = 9 });
        it.DestroyAfter(RingTime);
    });

    public float radius = 2; // tiles
    public Colour colour = Colour.White; // of the ring

    /// <summary>What makes the effects: each unit gets new ones.</summary>
    public Func<ISpecialEffect>[] effects = [];

    Line ring = null!;
    float time; // seconds since it began
    bool hasActed;

    protected override void Wake() => ring = Object.AddRing(width: 0.09f, Sorting.Effects);

    protected override void SwitchedOn()
    {
        hasActed = false;
        time = 0;
        ring.Object.LocalScale = default;
    }

    protected override void Frame()
    {
        time += Time.Delta;
        float part = Math.Min(1, time / RingTime);
        ring.Object.LocalScale = new(radius * MathF.Sqrt(part));
        ring.Colour = colour with { A = 1 - part };
        if (hasActed) return;
        hasActed = true;
        Act(); // not in SwitchedOn, since the object is placed only after that
    }

    void Act()
    {
        foreach (var unit in Blast.FindUnits(Position, radius, Layers.Enemy | Layers.Item))
            foreach (var makeEffect in effects)
            {
                var effect = makeEffect();
                if (effect is Damage damage) unit.SetDamage(damage, unit.Position + UnitParts.Chest);
                else unit.SetEffect(effect, Position);
            }
    }
}

/// <summary>Hurts each enemy that touches it once, until it is switched on again.</summary>
public sealed class TouchDamage : Component
{
    public Damage damage = new();

    readonly List<Unit> touched = [];

    protected override void SwitchedOn() => touched.Clear();
    protected override void ContactBegan(Collider mine, Collider other) => ContactStayed(mine, other);

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (other.Object.Layer != Layers.Enemy || other.Object.GetAbove<Unit>() is not { } unit || touched.Contains(unit)) return;
        touched.Add(unit);
        unit.SetDamage(damage, unit.Position + UnitParts.Chest);
    }
}
