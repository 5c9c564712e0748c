namespace LanternsBelow;

/// <summary>The curses, blessings and injuries that a hero takes along into the next zone.</summary>
public sealed class PlayerGlobalState
{
    public List<GlobalEffectsContainer> currentGlobalEffects = [];
}
