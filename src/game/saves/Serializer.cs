using System.Text;

namespace LanternsBelow;

/// <summary>Saves a small record among the preferences. One that cannot be read counts as missing.</summary>
public static class Serializer
{
    public static void SaveToKey<T>(T data, string key) where T : new() =>
        Preferences.SetString(key, Convert.ToBase64String(Encoding.UTF8.GetBytes(Json.Write(data))));

    public static T? LoadFromKey<T>(string key) where T : class, new()
    {
        string text = Preferences.GetString(key);
        if (text.Length == 0) return null; // as at the first start
        byte[] bytes = new byte[text.Length];
        if (Convert.TryFromBase64String(text, bytes, out int count) && Json.TryRead<T>(Encoding.UTF8.GetString(bytes, 0, count), out var data)) return data;
        Log.Message($"{key} cannot be read");
        return null;
    }
}
