namespace LanternsBelow.Sounds;

/// <summary>What a unit's sounds are for.</summary>
public enum SoundClipType { None, Steps, Die, Hit, Idle, Chase, Attack, Special }

public enum PlaybackType { None, Single, Loop, Special }

/// <summary>The volume setting that a sound obeys.</summary>
public enum AudioType { None, Music, SFX, Environment, UI }
