namespace Engine;

/// <summary>
/// Collects what happens to the keys between two frames. A key changes at most once in a frame, and its later changes wait for the next one: so even a very
/// short press is seen.
/// </summary>
public sealed class KeyChanges
{
    readonly List<(Key Key, bool IsDown)> waiting = [];
    readonly HashSet<Key> held = [], changed = [];

    public void Add(Key key, bool isDown) => waiting.Add((key, isDown));

    /// <summary>The keys that are held in this frame.</summary>
    public Key[] Next()
    {
        changed.Clear();
        for (int i = 0; i < waiting.Count;)
        {
            var (key, isDown) = waiting[i];
            if (changed.Contains(key))
            {
                i++;
                continue;
            }
            if (held.Contains(key) != isDown) changed.Add(key);
            if (isDown) held.Add(key);
            else held.Remove(key);
            waiting.RemoveAt(i);
        }
        return [.. held];
    }

    /// <summary>Lets go of all keys.</summary>
    public void Clear()
    {
        waiting.Clear();
        held.Clear();
    }
}
