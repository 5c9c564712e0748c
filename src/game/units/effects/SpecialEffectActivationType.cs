namespace LanternsBelow;

/// <summary>Whether a change is added once and for good, or only while it lasts.</summary>
public enum SpecialEffectActivationType { Instant, Passive }
