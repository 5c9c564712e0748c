namespace LanternsBelow;

public enum EffectAnimType { InitOnly, InitAndLoop, LoopOnly }
