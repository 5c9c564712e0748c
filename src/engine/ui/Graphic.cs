namespace Engine;

/// <summary>What an interface element shows in its rectangle.</summary>
public abstract class Graphic : Component
{
    public Colour Colour { get; set; } = Colour.White;

    /// <summary>Multiplies all colours, also those marked in a text: to fade something without forgetting its colour.</summary>
    public Colour Tint { get; set; } = Colour.White;

    /// <summary>Whether the pointer finds it, and not the elements behind it.</summary>
    public bool TakesPointer { get; set => Canvas.Set(ref field, value); }

    public Rect Rect => field ??= Get<Rect>()!;
}
