namespace LanternsBelow;

/// <summary>Something is true for as long as anybody wants it. Who lets go of it takes it from nobody else, so nothing has to be remembered and put back.</summary>
public sealed class Holders
{
    readonly HashSet<object> all = [];

    public bool Any => all.Count > 0;

    public void Set(object holder, bool isHeld)
    {
        if (isHeld) all.Add(holder);
        else all.Remove(holder);
    }

    public void Clear() => all.Clear();
}
