using System.Globalization;

namespace LanternsBelow.GameAchievements;

/// <summary>Named flags of the progress over all stories: what was unlocked, beaten and seen. None is ever removed.</summary>
public sealed class GameAchievementsData
{
    public List<GameAchievementsItem> items = [];

    public int GetIntValue(string key) => Find(key)?.GetIntValue ?? 0;
    public string GetStringValue(string key) => Find(key)?.Value ?? "";
    public void SetIntValue(string key, int value) => SetStringValue(key, value.ToString(CultureInfo.InvariantCulture));

    public void SetStringValue(string key, string value)
    {
        if (Find(key) is { } item) item.Value = value;
        else items.Add(new(key, value));
    }

    public GameAchievementsData Clone() => new() { items = [.. items.Select(it => new GameAchievementsItem(it.Key, it.Value))] };

    GameAchievementsItem? Find(string key) => items.Find(it => it.Key == key);
}

/// <summary>One flag: its name and its value. Whole numbers are kept as text.</summary>
public sealed class GameAchievementsItem(string key, string value)
{
    public string Key = key, Value = value;

    public GameAchievementsItem() : this("", "") { }

    public string GetStringValue => Value;
    public int GetIntValue => int.TryParse(Value, NumberStyles.Integer, CultureInfo.InvariantCulture, out int value) ? value : 0;
}
