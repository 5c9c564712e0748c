namespace LanternsBelow.Sounds;

/// <summary>The volume slider that holds for a sound, besides the one for all sounds. Sounds of the interface have none.</summary>
public enum AudioType { None, Music, SFX, Environment, UI }
