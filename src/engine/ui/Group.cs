namespace Engine;

/// <summary>Fades the element and everything below it, and can take them from the pointer. Faded elements can still be clicked.</summary>
public sealed class Group : Component
{
    public float Alpha { get; set => Canvas.Set(ref field, value); } = 1;
    public bool TakesPointer { get; set => Canvas.Set(ref field, value); } = true;
}
