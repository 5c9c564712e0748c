namespace LanternsBelow;

/// <summary>Pushes a unit once: away from where it was hit, or in a given direction.</summary>
public sealed class Push : SpecialEffect
{
    public float value; // the force; below 0 it pulls
    public float distanceCoef = 1; // by which the force is multiplied, since some weapons push less from afar
    public Vector2 vector; // the given direction
    public bool useVector;

    public override EffectVisualType GetEffectVisualType() => EffectVisualType.Push;

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        var way = useVector ? vector : unit.Position - ((unit as IHitPosition)?.HitPosition ?? unit.Position);
        unit.Get<Body>()?.AddForce(way.Normalized() * value * distanceCoef);
        Stop();
    }
}
