namespace LanternsBelow.Sounds;

/// <summary>Whether a sound of a unit is heard once or again and again.</summary>
public enum PlaybackType { None, Single, Loop, Special }
