namespace LanternsBelow;

public enum WeaponType { Firearm, Melee, Magic, Bio }
