namespace LanternsBelow;

/// <summary>What somebody died of. The first seven are the damage types.</summary>
public enum DeathReasons { Wounds, Acid, Fire, Poison, Mental, Electrical, Ice, Parasite }
