namespace Engine;

/// <summary>Fades the element and everything below it. They can still be clicked then, unless TakesPointer is false.</summary>
public sealed class Group : Component
{
    public float Alpha { get; set => Canvas.Set(ref field, value); } = 1;
    public bool TakesPointer { get; set => Canvas.Set(ref field, value); } = true;
}
