namespace Engine;

/// <summary>How an element that can be chosen looks just now.</summary>
public enum Appearance { Normal, Selected, Pressed, Disabled }

/// <summary>An element that can be selected by pointing at it, by keys, or by code; also while it is not interactable, so that it can explain itself.</summary>
public class Selectable : Component, ISelect, IPress
{
    bool isPressed;

    /// <summary>Raised when it is clicked: Accepted if it is interactable, else Refused.</summary>
    public event Action? Accepted, Refused;

    /// <summary>Whether the pointer selects it only by resting on it, and not by crossing it on the way to the hints about another element.</summary>
    public virtual bool WaitsForRest => false;

    /// <summary>Whether selecting it shows a text about it. A finger then clicks it only with the second touch, so that the text can be read before.</summary>
    public bool FirstTouchOnlySelects { get; set; }

    public bool IsInteractable { get; set { field = value; Refresh(); } } = true;

    /// <summary>Called at once, and whenever the appearance may have changed.</summary>
    public Action<Appearance> Look { get; set { field = value; if (IsRunning) Refresh(); } } = _ => { };

    public Appearance Appearance =>
        !IsInteractable ? Appearance.Disabled : isPressed ? Appearance.Pressed : Selection.Current == this ? Appearance.Selected : Appearance.Normal;

    public void Select() => Selection.Select(this);

    /// <summary>Does what the pointer and the key for it do to the selected element: nothing here. A button calls <see cref="TryClick"/> in it.</summary>
    public virtual void Click() { }

    public virtual void Selected(bool isSelected) => Refresh();

    public virtual void Pressed(Key button, bool isDown)
    {
        if (button != Key.MouseLeft) return;
        isPressed = isDown;
        Refresh();
    }

    protected override void SwitchedOn() => Refresh();

    protected override void SwitchedOff()
    {
        isPressed = false;
        if (Selection.Current == this) Selection.Select(null);
    }

    protected void Refresh() => Look(Appearance);

    /// <summary>Raises Accepted or Refused, and tells whether the click has an effect.</summary>
    protected bool TryClick()
    {
        if (IsRunning) (IsInteractable ? Accepted : Refused)?.Invoke();
        return IsInteractable && IsRunning;
    }
}
