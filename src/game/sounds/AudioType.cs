namespace LanternsBelow.Sounds;

/// <summary>Which of the player's volume sliders a sound obeys. Sounds of the interface follow the master alone.</summary>
public enum AudioType { None, Music, SFX, Environment, UI }
