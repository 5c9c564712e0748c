namespace LanternsBelow;

/// <summary>Acts on all enemies and breakable things around it, once, each time that it appears.</summary>
public sealed class Shockwave : Component
{
    public float radius = 2;

    /// <summary>Made anew for each of them.</summary>
    public Func<ISpecialEffect>[] effects = [];

    bool isSpent;

    protected override void SwitchedOn() => isSpent = false;

    protected override void Frame()
    {
        if (isSpent) return; // by now it stands where it belongs
        isSpent = true;
        foreach (var unit in Blast.FindUnits(Position, radius, Layers.Enemy | Layers.Item))
            foreach (var make in effects)
                if (make() is Damage damage) unit.SetDamage(damage, unit.Position + UnitParts.Chest);
                else unit.SetEffect(make(), Position);
    }
}

/// <summary>Hurts whoever it touches, once as long as it is there.</summary>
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
