namespace LanternsBelow;

/// <summary>
/// The listeners to an event of the frame clock. Whoever comes or goes meanwhile changes only the next call. Whoever throws is logged, and the others go
/// on; if he throws the next time too, he is dropped.
/// </summary>
/// <remarks>PERF: an event copies its whole list whenever somebody leaves, and with hundreds of units each hit does that.</remarks>
sealed class Subscribers
{
    readonly List<Action> members = [], called = [];

    /// <summary>Who threw in the call before, and in this one.</summary>
    List<Action> failed = [], failing = [];

    public void Add(Action handler) => members.Add(handler);

    public void Remove(Action handler)
    {
        int place = members.LastIndexOf(handler);
        if (place >= 0) members.RemoveAt(place);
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
                Log.Exception(e);
                if (failed.Contains(called[i])) Remove(called[i]);
                else failing.Add(called[i]);
            }
        called.Clear(); // or the last frame of a zone would stay in memory
        failed.Clear();
        (failed, failing) = (failing, failed);
    }
}
