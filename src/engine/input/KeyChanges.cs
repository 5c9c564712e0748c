namespace Engine;

/// <summary>Collects what happens to keys between frames. A key changes once in a frame at most; the rest waits, so even a short press is seen.</summary>
public sealed class KeyChanges
{
    readonly List<(Key Key, bool IsDown)> waiting = [];
    readonly HashSet<Key> held = [], changed = []; // in this frame

    public void Add(Key key, bool isDown) => waiting.Add((key, isDown));

    /// <summary>The keys that are held in this frame.</summary>
    public Key[] Next()
    {
        changed.Clear();
        waiting.RemoveAll(it => TryTake(it.Key, it.IsDown));
        return [.. held];
    }

    /// <summary>Takes a change over, or returns false if the key has changed in this frame already.</summary>
    bool TryTake(Key key, bool isDown)
    {
        if (changed.Contains(key)) return false;
        bool isNew = isDown ? held.Add(key) : held.Remove(key);
        if (isNew) changed.Add(key);
        return true;
    }

    public void Clear()
    {
        waiting.Clear();
        held.Clear();
    }
}
