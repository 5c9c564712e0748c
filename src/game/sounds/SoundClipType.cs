namespace LanternsBelow.Sounds;

/// <summary>When a unit makes a sound.</summary>
public enum SoundClipType { None, Steps, Die, Hit, Idle, Chase, Attack, Special }
