namespace LanternsBelow;

/// <summary>Hands things to the hero: whatever he picks up goes through here.</summary>
public static class ItemActionManager
{
    static Inventory? Hero => PlayerManager.instancePlayer?.inventory;

    /// <summary>Gives the hero a thing. False when his pockets are full.</summary>
    public static bool TryAddItem(LocalInventoryItem item)
    {
        if (item.data is { isLock: true } locked) locked.Unlock();
        return Hero?.TryAddItem(item) ?? false;
    }

    /// <summary>Adds what a developer wants to find in his bag.</summary>
    public static void AddDebugItems()
    {
        foreach (string id in DebugProps.AddItems ?? [])
            if (!DataBaseManager.isKeyContein(id)) Log.Error($"Debug: item {id} is not found in database");
            else
            {
                Log.Message($"Adding {DebugProps.numItemsToAdd} item(s) to inventory: {id}");
                for (int i = 0; i < DebugProps.numItemsToAdd; i++) TryAddItem(new() { data = DataBaseManager.GetItem(id) });
            }
    }

    public static void AddMoney(int amount)
    {
        if (Hero is { } hero) hero.money += amount;
    }

    public static void AddInvestigate(int amount)
    {
        if (Hero is { } hero) hero.investigate += amount;
    }
}
