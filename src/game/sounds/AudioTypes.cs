namespace LanternsBelow.Sounds;

/// <summary>Which of the player's volume sliders a sound obeys. Sounds of the interface follow the master alone.</summary>
public enum AudioType { None, Music, SFX, Environment, UI }

/// <summary>When a unit makes a sound.</summary>
public enum SoundClipType { None, Steps, Die, Hit, Idle, Chase, Attack, Special }

public enum PlaybackType { None, Single, Loop, Special }

public enum UISoundClipType { None, Click, Open, Check }
