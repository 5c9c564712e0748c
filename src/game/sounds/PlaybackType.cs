namespace LanternsBelow.Sounds;

/// <summary>How a sound of a unit is played: <see cref="Loop"/> repeats it, all others play it once.</summary>
public enum PlaybackType { None, Single, Loop, Special }
