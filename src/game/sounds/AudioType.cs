namespace LanternsBelow.Sounds;

/// <summary>The volume slider that holds for a sound. For sounds of the interface, only the master does.</summary>
public enum AudioType { None, Music, SFX, Environment, UI }
