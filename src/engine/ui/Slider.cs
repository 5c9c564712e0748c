namespace Engine;

/// <summary>A value between two others, which grows when it is dragged to the right.</summary>
public sealed class Slider : Selectable, IDrag
{
    bool isHeld; // whether the press that holds it began on the track

    /// <summary>Raised when the value has changed, by the player or by code.</summary>
    public event Action<float>? Changed;

    public float Min { get; set; }
    public float Max { get; set; } = 1;

    /// <summary>What the value is a multiple of; 0 for none.</summary>
    public float Step { get; set; }

    /// <summary>The part of the element along which the value is dragged; without it, the whole element.</summary>
    public Rect? Track { get; set; }

    /// <summary>The knob that stands at the value, in the track.</summary>
    public Rect? Knob { get; set { field = value; Show(); } }

    /// <summary>The bar that is filled up to the value.</summary>
    public Image? Bar { get; set { field = value; value?.FillsFromLeft = true; Show(); } }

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

    /// <summary>The value from 0 to 1.</summary>
    public float Part => Max == Min ? 0 : (Value - Min) / (Max - Min);

    Rect DragArea => Track ?? Get<Rect>()!;

    public override void Pressed(Key button, bool isDown)
    {
        base.Pressed(button, isDown);
        isHeld = isDown && button == Key.MouseLeft && DragArea.Contains(Pointer.Place);
        if (isHeld) Follow(Pointer.Place);
    }

    public void Dragged(Drag step, Vector2 place)
    {
        if (isHeld) Follow(place);
    }

    void Follow(Vector2 place)
    {
        if (!IsInteractable) return;
        Value = Min + (Max - Min) * Math.Clamp(DragArea.ToLocal(place).X / Math.Max(1, DragArea.Width), 0, 1);
    }

    void Show()
    {
        Knob?.Anchor = new(Part, 0.5f);
        Bar?.Fill = Part;
    }
}
