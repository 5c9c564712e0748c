namespace LanternsBelow.Sounds;

public enum PlaybackType { None, Single, Loop, Special }
