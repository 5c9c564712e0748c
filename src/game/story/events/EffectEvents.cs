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

/// <summary>Does something to the hero, and perhaps leaves it with him.</summary>
public sealed class ChangePlayerStatsEvent : GamePlayEvent
{
    const float OverHead = 0.6f, LeastMindLeft = 10;

    public bool isDestroyPlayerInvulnerable;
    public AudioClip? sound;
    public int bubbleTextID;
    public EffectContainer[] effects = [];
    public GlobalEffectsContainer? globalEffect;

    public override bool IsKept => true;

    public override void Run(object? sender)
    {
        if (PlayerManager.instancePlayer is not { } player) return;
        if (isDestroyPlayerInvulnerable)
        {
            player.unhurtBy.Clear();
            UnitPlayer.debugInvulnerability = false;
        }
        var place = PlaceOf(sender);
        foreach (var it in effects)
        {
            if (it.effectFactory.GetEffect() is not { } effect) continue;
            if (effect is ModifyStat { stat: UnitStat.Mind, value: < 0 } loss) // nobody dies of an answer or a bargain
                loss.value = Math.Max(loss.value, Math.Min(0, LeastMindLeft - player.playerStatsManager.mind.Value));
            if (effect is Damage) player.SetEffect(effect, place);
            else player.effectsManager.SetEffect(effect); // also while nobody can hurt him: a bargain is kept by both
        }
        if (globalEffect is { effects.Length: > 0 }) player.GetEffectManager()?.SetEffect(globalEffect.GetCopy());
        if (sound != null) SoundManager.PlayAt(sound, place);
        if (bubbleTextID > 0 && LocalizationManager.GetText(bubbleTextID) is { Length: > 0 } text)
            GameUIMessages.DisplayBubbleText(text, player.Position + new Vector2(0, OverHead));
    }
}

/// <summary>Kills the hero, whatever he carries.</summary>
public sealed class PlayerDieEvent : GamePlayEvent
{
    public DeathReasons reason;

    public override void Run(object? sender)
    {
        if (PlayerManager.instancePlayer is { isDead: false } player) player.HardDieWithReason(reason);
    }
}

/// <summary>Takes money, findings and things out of the hero's pockets. Of what he has not, nothing is taken.</summary>
public sealed class DeleteInventoryItemEvent : GamePlayEvent
{
    public DialogInventoryData data = new();

    public override bool IsKept => true;

    public override void Run(object? sender)
    {
        if (PlayerManager.instancePlayer?.inventory is not { } pockets) return;
        if (pockets.money < data.money) Log.Error("Пытались списать эвентом больше денег чем есть у игрока");
        else pockets.money -= data.money;
        if (pockets.investigate < data.investigate) Log.Error("Пытались списать эвентом больше улик чем есть у игрока");
        else pockets.investigate -= data.investigate;
        if (data.item is not { } item) return;
        int remaining = data.count;
        for (int i = 0; i < pockets.allItems.Count && remaining > 0; i++)
            while (remaining > 0 && pockets.allItems[i] is { isOccupied: true } slot && slot.item!.data!.Id == item.Id)
            {
                pockets.RemoveItem(i);
                remaining--;
            }
        if (remaining > 0) Log.Message($"Пытались удалить предмет {item.Id} которого нет у игрока");
    }
}
