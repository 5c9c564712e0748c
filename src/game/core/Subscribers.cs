namespace LanternsBelow;

/// <summary>The listeners to an event of <see cref="GlobalTime"/>. A change during a call holds from the next one on.</summary>
/// <remarks>PERF: an event copies its whole list whenever a listener is removed, and with hundreds of units each hit does that.</remarks>
sealed class Subscribers
{
    readonly List<Action> members = [], called = [];

    List<Action>? failed; // the listeners that threw in the last call

    public void Add(Action handler) => members.Add(handler);

    public void Remove(Action handler)
    {
        int index = members.LastIndexOf(handler);
        if (index >= 0) members.RemoveAt(index);
    }

    public void Call()
    {
        List<Action>? failing = null;
        called.AddRange(members);
        for (int i = 0; i < called.Count; i++)
            try
            {
                called[i]();
            }
            catch (Exception e)
            {
                Log.Exception(e);
                if (failed?.Contains(called[i]) == true) Remove(called[i]); // it has thrown twice in a row
                else (failing ??= []).Add(called[i]);
            }
        called.Clear(); // otherwise the last frame of a zone would stay in memory
        failed = failing;
    }
}
