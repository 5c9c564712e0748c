namespace LanternsBelow;

/// <summary>Pushes a unit once: away from where it was hit, or in a given direction.</summary>
public sealed class Push : SpecialEffect
{
    public float value; // the force; below 0 it pulls
    public float distanceCoef = 1; // by which the force is multiplied, since some weapons push less from afar
    public bool useVector; // whether the direction is given
    public Vector2 vector; // that direction

    public override EffectVisualType GetEffectVisualType() => EffectVisualType.Push;

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        var direction = vector;
        if (!useVector)
        {
            var hitPosition = (unit as IHitPosition)?.HitPosition ?? unit.Position;
            direction = unit.Position - hitPosition;
        }
        unit.Get<Body>()?.AddForce(direction.Normalized() * value * distanceCoef);
        Stop();
    }
}
