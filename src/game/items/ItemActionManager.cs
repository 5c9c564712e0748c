namespace LanternsBelow;

/// <summary>Adds items and money to the hero's inventory when he picks them up.</summary>
public static class ItemActionManager
{
    static Inventory? Hero => PlayerManager.instancePlayer?.inventory;

    public static bool TryAddItem(LocalInventoryItem item)
    {
        if (item.data.isLock) item.data.Unlock();
        return Hero?.TryAddItem(item) ?? false;
    }

    public static void AddMoney(int amount)
    {
        if (Hero is { } hero) hero.money += amount;
    }

    public static void AddInvestigate(int amount)
    {
        if (Hero is { } hero) hero.investigate += amount;
    }

    /// <summary>For developers: gives the hero the items that the settings name.</summary>
    public static void AddDebugItems()
    {
        foreach (string id in DebugProps.AddItems ?? [])
        {
            if (!DataBaseManager.isKeyContein(id))
            {
                Log.Error($"Debug: item {id} is not found in database");
                continue;
            }
            Log.Message($"Adding {DebugProps.numItemsToAdd} item(s) to inventory: {id}");
            for (int i = 0; i < DebugProps.numItemsToAdd; i++) TryAddItem(new() { data = DataBaseManager.GetItem(id)! });
        }
    }
}
