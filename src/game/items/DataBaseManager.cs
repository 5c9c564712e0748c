namespace LanternsBelow;

/// <summary>All items by name.</summary>
public static class DataBaseManager
{
    static Dictionary<string, ItemData> itemDataBase = [];

    public static bool isInit { get; private set; }

    /// <summary>Collects the items the first time; later makes each as new, so every magazine is full again.</summary>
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
        Log.Error($"Предмета {itemName} не существует. Возможно ошибка в имени.");
        return null;
    }

    /// <summary>Finds an item that a save names. For a name that the game does not know, it makes an item that only keeps its place.</summary>
    public static ItemData GetSaved(string itemName)
    {
        if (!itemDataBase.TryGetValue(itemName, out var item))
            itemDataBase.Add(itemName, item = new Asset<ItemData>("Data/Unknown/" + itemName, () => new UnknownItem()));
        return item;
    }

    /// <summary>The items of a list that exist: it may come from another version of the game.</summary>
    public static ItemData[] GetKnown(IEnumerable<string> names) => [.. names.Select(itemDataBase.GetValueOrDefault).OfType<ItemData>()];

    public static bool isKeyContein(string? key) => !string.IsNullOrEmpty(key) && itemDataBase.ContainsKey(key);
}
