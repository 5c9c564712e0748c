namespace LanternsBelow.Sounds;

/// <summary>The sounds that many elements of the interface share.</summary>
public enum UISoundClipType { None, Click, Open, Check }
