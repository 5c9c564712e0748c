namespace Engine;

/// <summary>A button that is on or off.</summary>
public sealed class Toggle : Selectable
{
    /// <summary>Raised when it was switched, by the player or by code.</summary>
    public event Action<bool>? Changed;

    public bool IsOn
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Refresh();
            Changed?.Invoke(value);
        }
    }

    public override void Click()
    {
        if (TryClick()) IsOn = !IsOn;
    }
}
