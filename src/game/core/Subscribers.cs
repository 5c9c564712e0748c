namespace LanternsBelow;

/// <summary>The listeners to an event of <see cref="GlobalTime"/>. A change during a call holds from the next one on.</summary>
/// <remarks>PERF: an event copies its whole list whenever a listener is removed, and with hundreds of units each hit does that.</remarks>
sealed class Subscribers
{
    readonly List<Action> members = [], called = [];

    public void Add(Action handler) => members.Add(handler);

    public void Remove(Action handler)
    {
        int index = members.LastIndexOf(handler);
        if (index >= 0) members.RemoveAt(index);
    }

    public void Call()
    {
        called.AddRange(members);
        for (int i = 0; i < called.Count; i++)
            try
            {
                called[i]();
            }
            catch (Exception e)
            {
                // only this one, since the others must not act twice in a frame; nor must one that had already left
                if (members.Contains(called[i])) CallAgain(called[i]);
                else Log.Exception(e);
            }
        called.Clear(); // otherwise the last frame of a zone would stay in memory
    }

    /// <summary>Gives a listener that has thrown a second chance. If it throws again, it is removed.</summary>
    void CallAgain(Action handler)
    {
        try
        {
            handler();
        }
        catch (Exception e)
        {
            Remove(handler);
            Log.Exception(e);
        }
    }
}
