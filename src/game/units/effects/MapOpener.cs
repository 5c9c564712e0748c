namespace LanternsBelow;

/// <summary>Shows every room on the map.</summary>
public sealed class MapOpener : SpecialEffect
{
    public override EffectVisualType GetEffectVisualType() => EffectVisualType.OpenMap;

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        ZoneManager.instance?.isMapRevealed = true;
        Stop();
    }
}
