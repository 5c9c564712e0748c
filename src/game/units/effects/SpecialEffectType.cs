namespace LanternsBelow;

/// <summary>The kinds of effects that a recipe builds.</summary>
public enum SpecialEffectType { None, Damage, ModifyStat, Invisibility, Invulnerability, SafeRoomTeleport, Resurrection, Stun, Push, Bleeding, Freeze, OpenMap }
