namespace LanternsBelow;

/// <summary>The numbers that a hero starts with.</summary>
public sealed class BasePlayerStats : DataAsset
{
    public int health, healthLimit;
    public float healthRegenration;
    public int energy, energyLimit;
    public float energyRegenration, mind = 100, mindLimit = 100, armor, movementSpeed, movementSpeedCoefficient = 1, sight, damageBonus, aoeDamageBonus;

    public BasePlayerStats Clone() => (BasePlayerStats)MemberwiseClone();
}
