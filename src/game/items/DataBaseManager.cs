namespace LanternsBelow;

/// <summary>All items by name.</summary>
public static class DataBaseManager
{
    static Dictionary<string, ItemData> itemDataBase = [];

    public static bool isInit { get; private set; }

    /// <summary>Collects all items at the first call. Later calls reset them, which fills the magazines of all weapons.</summary>
    public static void Init()
    {
        foreach (var item in Assets.LoadAll<ItemData>("Data"))
            if (isInit) item.Reset();
            else itemDataBase.Add(item.Id, item);
        isInit = true;
    }

    public static ItemData? GetItem(string itemName)
    {
        if (itemDataBase.GetValueOrDefault(itemName) is { } item) return item;
        Log.Error($"Предмета {itemName} не существует. Возможно ошибка в имени."); // there is no such item; perhaps the name is misspelt
        return null;
    }

    /// <summary>Finds an item of a save. For an unknown name, it makes an <see cref="UnknownItem"/>.</summary>
    public static ItemData GetSaved(string itemName)
    {
        if (itemDataBase.TryGetValue(itemName, out var item)) return item;
        item = new Asset<ItemData>("Data/Unknown/" + itemName, () => new UnknownItem()); // makes it, with the last part of the path as its Id
        itemDataBase.Add(itemName, item);
        return item;
    }

    public static ItemData[] GetKnown(IEnumerable<string> names) => [.. names.Select(itemDataBase.GetValueOrDefault).OfType<ItemData>()];

    public static bool isKeyContein(string? key) => !string.IsNullOrEmpty(key) && itemDataBase.ContainsKey(key);
}
