namespace LanternsBelow;

/// <summary>The causes of a death. The first seven are the damage types.</summary>
public enum DeathReasons { Wounds, Acid, Fire, Poison, Mental, Electrical, Ice, Parasite }
