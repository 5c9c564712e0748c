namespace LanternsBelow;

/// <summary>Takes the hero out of a fight, into a room that he has emptied before.</summary>
public sealed class SafeRoomEscape : SpecialEffect
{
    public override EffectVisualType GetEffectVisualType() => EffectVisualType.Teleport;
    public override bool CanBeCancelled() => false;
    public override void Begin(Unit unit, bool isPartOfGlobal) => Stop();
    public override void Stop() => OnEffectStop?.Invoke(this);
}
