namespace LanternsBelow;

/// <summary>The kinds of effects that an <see cref="EffectFactory"/> makes.</summary>
public enum SpecialEffectType { None, Damage, ModifyStat, Invisibility, Invulnerability, SafeRoomTeleport, Resurrection, Stun, Push, Bleeding, Freeze, OpenMap }

/// <summary>Whether a change of a stat is added once and for good, or only while the effect lasts.</summary>
public enum SpecialEffectActivationType { Instant, Passive }

/// <summary>Which clips of an effect are played on the unit: the one of its beginning, the loop, or both.</summary>
public enum EffectAnimType { InitOnly, InitAndLoop, LoopOnly }

/// <summary>The kind of an effect: for what it replaces, who is immune, and how it looks and sounds.</summary>
[Flags]
public enum EffectVisualType
{
    None = 1, Acid = 2, Fire = 4, Poison = 8, Mental = 16, Electrical = 32, Ice = 64, Bleeding = 128, Debuff = 256, Stun = 512, Freeze = 1024,
    Heal = 2048, Improvement = 4096, Invulnerability = 8192, Invisibility = 16384, Teleport = 32768, OpenMap = 65536, Global = 131072, Push = 262144,
}
