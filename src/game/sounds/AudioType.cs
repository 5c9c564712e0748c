namespace LanternsBelow.Sounds;

/// <summary>The mixer group of a sound, which fades with the scene and has a volume slider (UI has none). Sounds of the type None belong to no group.</summary>
public enum AudioType { None, Music, SFX, Environment, UI }
