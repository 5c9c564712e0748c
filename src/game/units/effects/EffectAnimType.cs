namespace LanternsBelow;

/// <summary>Which clips of an effect are played on the unit: the one of its beginning, the loop, or both.</summary>
public enum EffectAnimType { InitOnly, InitAndLoop, LoopOnly }
