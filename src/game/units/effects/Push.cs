namespace LanternsBelow;

/// <summary>Pushes a unit once: away from where it was hit, or in a given direction.</summary>
public sealed class Push : SpecialEffect
{
    public float value, distanceCoef = 1;
    public Vector2 vector;
    public bool useVector;

    public override EffectVisualType GetEffectVisualType() => EffectVisualType.Push;

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        var way = useVector ? vector : unit.Position - ((unit as IHitPosition)?.HitPosition ?? unit.Position);
        unit.Get<Body>()?.AddForce(way.Normalized() * value * distanceCoef);
        Stop();
    }
}
