namespace LanternsBelow;

/// <summary>Something that is true while at least one object asks for it. An object that takes its request back does not end the others.</summary>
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
