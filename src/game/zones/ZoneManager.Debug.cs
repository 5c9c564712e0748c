namespace LanternsBelow;

/// <summary>What the console does with the hero in a zone.</summary>
public sealed partial class ZoneManager
{
    bool debugInvisibility;

    /// <summary>Lets a developer walk unseen, until he calls it again. Tells whether he does now.</summary>
    public bool ToggleDebugInvisibility()
    {
        debugInvisibility = !debugInvisibility;
        if (PlayerManager.instancePlayer is not { } player) return debugInvisibility;
        player.isInvisible = debugInvisibility;
        var look = player.Get<SpriteInvisibilityHandler>()!;
        if (debugInvisibility) look.BeginInvisibility();
        else look.EndInvisibility();
        return debugInvisibility;
    }
}
