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

/// <summary>Kills the hero, whatever he carries.</summary>
public sealed class PlayerDieEvent : GamePlayEvent
{
    public DeathReasons reason;

    public override void Run(object? sender)
    {
        if (PlayerManager.instancePlayer is { isDead: false } player) player.HardDieWithReason(reason);
    }
}

/// <summary>Takes money, findings (the second currency) and items from the hero. If he has too little of a currency, none of it is taken.</summary>
public sealed class DeleteInventoryItemEvent : GamePlayEvent
{
    public DialogInventoryData data = new();

    public override bool IsLasting => true;

    public override void Run(object? sender)
    {
        if (PlayerManager.instancePlayer?.inventory is not { } pockets) return;
        if (pockets.money < data.money) Log.Error("Пытались списать эвентом больше денег чем есть у игрока"); // the price is more money than he has
        else pockets.money -= data.money;
        if (pockets.investigate < data.investigate) Log.Error("Пытались списать эвентом больше улик чем есть у игрока"); // or more findings
        else pockets.investigate -= data.investigate;
        if (data.item is not { } item) return;
        int remaining = data.count;
        for (int i = 0; i < pockets.allItems.Count && remaining > 0; i++)
            while (remaining > 0 && pockets.allItems[i] is { isOccupied: true } slot && slot.item!.data.Id == item.Id)
            {
                pockets.RemoveItem(i);
                remaining--;
            }
        if (remaining > 0) Log.Message($"Пытались удалить предмет {item.Id} которого нет у игрока"); // an item that he has not got
    }
}
