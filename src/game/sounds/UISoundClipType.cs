namespace LanternsBelow.Sounds;

public enum UISoundClipType { None, Click, Open, Check }
