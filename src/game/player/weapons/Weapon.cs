namespace LanternsBelow;

/// <summary>A weapon of the hero.</summary>
public abstract class Weapon : Component
{
    protected UnitPlayer player { get; private set; } = null!;

    protected override void Wake() => player = Get<UnitPlayer>()!;

    public virtual bool IsCanAttack() => false;
}
