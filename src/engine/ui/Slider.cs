namespace Engine;

/// <summary>A value between two others, dragged along the element.</summary>
public sealed class Slider : Selectable, IDrag
{
    /// <summary>Told when the value has really changed, by whomever.</summary>
    public event Action<float>? Changed;

    public float Min { get; set; }
    public float Max { get; set; } = 1;

    /// <summary>What the value is a multiple of; 0 for none.</summary>
    public float Step { get; set; }

    /// <summary>The side where the value is the least.</summary>
    public Side From { get; set; } = Side.Left;

    /// <summary>Stands at the value.</summary>
    public Rect? Knob { get; set { field = value; Show(); } }

    /// <summary>Reaches from the side of the least value to the present one.</summary>
    public Rect? Bar { get; set { field = value; Show(); } }

    public float Value
    {
        get;
        set
        {
            if (float.IsNaN(value)) return;
            if (Step > 0) value = Min + MathF.Round((value - Min) / Step) * Step;
            value = Math.Clamp(value, Math.Min(Min, Max), Math.Max(Min, Max));
            if (field == value) return;
            field = value;
            Show();
            Changed?.Invoke(value);
        }
    }

    public bool IsVertical => From is Side.Below or Side.Above;

    public override void Pressed(Key button, bool isDown)
    {
        base.Pressed(button, isDown);
        if (button == Key.MouseLeft && isDown) Follow(Pointer.Place);
    }

    public void Dragged(Drag step, Vector2 place) => Follow(place);

    protected override void FirstFrame() => Show();

    void Follow(Vector2 place)
    {
        if (!IsInteractable) return;
        var rect = Get<Rect>()!;
        var part = rect.ToLocal(place) / Vector2.Max(rect.Extent, Vector2.One);
        Value = Min + (Max - Min) * Math.Clamp(From switch { Side.Left => part.X, Side.Right => 1 - part.X, Side.Below => part.Y, _ => 1 - part.Y }, 0, 1);
    }

    void Show()
    {
        float part = Max == Min ? 0 : (Value - Min) / (Max - Min), at = From is Side.Left or Side.Below ? part : 1 - part;
        Knob?.SetAnchors(IsVertical ? new(0.5f, at) : new(at, 0.5f));
        if (Bar == null) return;
        (Vector2 min, Vector2 max) = (Vector2.Zero, Vector2.One);
        switch (From)
        {
            case Side.Left: max.X = part; break;
            case Side.Right: min.X = 1 - part; break;
            case Side.Below: max.Y = part; break;
            default: min.Y = 1 - part; break;
        }
        (Bar.AnchorMin, Bar.AnchorMax) = (min, max);
    }
}
