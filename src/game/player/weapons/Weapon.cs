namespace LanternsBelow;

/// <summary>What a hero attacks with.</summary>
public abstract class Weapon : Component
{
    public virtual bool IsCanAttack() => false;
}
