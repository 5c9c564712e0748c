namespace LanternsBelow;

/// <summary>The kinds of effects that an <see cref="EffectFactory"/> makes.</summary>
public enum SpecialEffectType { None, Damage, ModifyStat, Invisibility, Invulnerability, SafeRoomTeleport, Resurrection, Stun, Push, Bleeding, Freeze, OpenMap }
