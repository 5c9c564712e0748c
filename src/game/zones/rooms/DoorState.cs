namespace LanternsBelow;

/// <summary>How a door is now. A spell closes doors during a fight, and a decorative one never opens.</summary>
public enum DoorState { None, Closed, Open, MagicallyClosed, Secret, SecretMagicallyClosed, Decorative }
