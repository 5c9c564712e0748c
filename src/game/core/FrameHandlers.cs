namespace LanternsBelow;

/// <summary>Who is called in every frame. As with an event, whoever comes or goes meanwhile changes only the next call.</summary>
/// <remarks>PERF: an event copies its whole list whenever somebody leaves, and with hundreds of units each hit does that.</remarks>
sealed class FrameHandlers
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
        called.Clear();
        called.AddRange(members);
        try
        {
            for (int i = 0; i < called.Count; i++) called[i]();
        }
        catch (Exception)
        {
            CallEach();
        }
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
