namespace LanternsBelow;

/// <summary>
/// Who hears an event of the frame clock. Whoever comes or goes meanwhile changes only the next call; whoever throws is dropped and logged, and the others go on.
/// </summary>
/// <remarks>PERF: an event copies its whole list whenever somebody leaves, and with hundreds of units each hit does that.</remarks>
sealed class Subscribers
{
    readonly List<Action> members = [], called = [];

    public void Add(Action handler) => members.Add(handler);

    public void Remove(Action handler)
    {
        int place = members.LastIndexOf(handler);
        if (place >= 0) members.RemoveAt(place);
    }

    public void Call()
    {
        called.AddRange(members);
        try
        {
            for (int i = 0; i < called.Count; i++) called[i]();
        }
        catch (Exception)
        {
            CallEach();
        }
        called.Clear(); // or the last frame of a zone would stay in memory
    }

    /// <summary>Once more, one by one, to find out which of them throws.</summary>
    void CallEach()
    {
        for (int i = 0; i < called.Count; i++)
            try
            {
                called[i]();
            }
            catch (Exception e)
            {
                Remove(called[i]);
                Log.Exception(e);
            }
    }
}
