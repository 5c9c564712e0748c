namespace LanternsBelow;

/// <summary>How an enemy moves and attacks. Places in rooms name the types that may appear there.</summary>
[Flags]
public enum EnemyType { AnyType = 1, Melee = 2, Ranged = 4, Flying = 8, Mage = 16, Special = 32, Generator = 64, Turret = 128 }
