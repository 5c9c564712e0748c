namespace LanternsBelow;

/// <summary>Added once and for good, or only while it lasts.</summary>
public enum SpecialEffectActivationType { Instant, Passive }
