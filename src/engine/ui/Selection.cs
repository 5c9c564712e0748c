namespace Engine;

/// <summary>The one selected element. Pointing selects, and the game moves the selection by keys.</summary>
public static class Selection
{
    public static Selectable? Current { get => field.Living(); private set; }

    /// <summary>Selects an element, and tells all components of both at once, those of the old one first.</summary>
    public static void Select(Selectable? element)
    {
        if (element == Current) return;
        var old = Current;
        Current = element;
        if (old != null) Tell(old, false);
        if (element != null && Current == element) Tell(element, true); // unless a listener of the old element has selected something else
    }

    static void Tell(Selectable element, bool isSelected)
    {
        for (int i = 0; i < element.Object.Components.Count; i++)
            if (element.Object.Components[i] is ISelect listener) Log.Guard(() => listener.Selected(isSelected));
    }
}

/// <summary>Is told when the selectable on the same object is selected, and when it no longer is.</summary>
public interface ISelect
{
    void Selected(bool isSelected);
}
