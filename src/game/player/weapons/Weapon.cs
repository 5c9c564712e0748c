namespace LanternsBelow;

/// <summary>A weapon of the hero.</summary>
public abstract class Weapon : Component
{
    public virtual bool IsCanAttack() => false;
}
