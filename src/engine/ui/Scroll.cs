namespace Engine;

/// <summary>A window on a larger content, moved by dragging, by the wheel or by code. A <see cref="Viewport"/> hides what is outside.</summary>
public sealed class Scroll : Component, IDrag, IWheel
{
    const float WheelStep = 120; // how far one notch of the wheel goes

    Vector2 dragPlace, dragOffset; // of the pointer and of the content when the dragging began

    /// <summary>What is scrolled; tied to the upper left corner. Its offset is (0, 0) there, and (-Overflow.X, Overflow.Y) at the lower right end.</summary>
    public Rect? Content { get; set; }

    /// <summary>Where the window stands on the content, from (0, 1), the upper left end, to (1, 0).</summary>
    public Vector2 Progress
    {
        get
        {
            float x = Overflow.X > 0 ? -Content!.Offset.X / Overflow.X : 0;
            float y = Overflow.Y > 0 ? 1 - Content!.Offset.Y / Overflow.Y : 1;
            return new(x, y);
        }
        set => MoveTo(new Vector2(-value.X, 1 - value.Y) * Overflow);
    }

    /// <summary>How much of the content lies outside of the window.</summary>
    public Vector2 Overflow => Content is { } content ? Vector2.Max(default, content.Extent * content.Scale - Get<Rect>()!.Extent) : default;

    public void MoveTo(Vector2 offset) => Content?.Offset = new(Math.Clamp(offset.X, -Overflow.X, 0), Math.Clamp(offset.Y, 0, Overflow.Y));

    public void Dragged(Drag step, Vector2 place)
    {
        if (Content is not { } content) return;
        if (step == Drag.Start)
        {
            dragPlace = place;
            dragOffset = content.Offset;
        }
        else MoveTo(dragOffset + place - dragPlace);
    }

    public void Wheeled(float steps)
    {
        if (Content is { } content) MoveTo(content.Offset - new Vector2(0, steps * WheelStep));
    }
}
