namespace LanternsBelow;

/// <summary>
/// Those who want something to be true; it is for as long as there is anybody. Who lets go of it takes it from nobody else, so nothing has to be remembered
/// and put back.
/// </summary>
public sealed class Requests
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
