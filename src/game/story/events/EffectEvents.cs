namespace LanternsBelow.GamePlayEvents;

/// <summary>Ends effects of one kind on the hero: the newest, or all.</summary>
public sealed class RemoveCommonEffectEvent : GamePlayEvent
{
    public EffectVisualType type;
    public bool removeAll;

    public override void Run(object? sender) => PlayerManager.instancePlayer?.GetEffectManager()?.RemoveCommonEffect(type, removeAll);
}

/// <summary>Lifts a curse, a blessing or a wound from the hero.</summary>
public sealed class RemoveGlobalEffectEvent : GamePlayEvent
{
    public GlobalEffectName name;

    public override void Run(object? sender) => PlayerManager.instancePlayer?.GetEffectManager()?.RemoveGlobalEffect(name);
}

/// <summary>Something happens to the hero, and perhaps stays with him.</summary>
public sealed class ChangePlayerStatsEvent : GamePlayEvent
{
    const float OverHead = 0.6f;

    public bool isDestroyPlayerInvulnerable;
    public AudioClip? sound;
    public int bubbleTextID;
    public EffectContainer[] effects = [];
    public GlobalEffectsContainer? globalEffect;

    public override void Run(object? sender)
    {
        if (PlayerManager.instancePlayer is not { } player) return;
        if (isDestroyPlayerInvulnerable) player.isInvulnerable = false;
        var place = PlaceOf(sender);
        foreach (var it in effects)
            if (it.effectFactory.GetEffect() is { } effect) player.SetEffect(effect, place);
        if (globalEffect is { effects.Length: > 0 }) player.GetEffectManager()?.SetEffect(globalEffect.GetCopy());
    }
}
