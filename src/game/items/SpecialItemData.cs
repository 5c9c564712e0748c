namespace LanternsBelow;

/// <summary>Something to throw or to lay: the hero makes it from its template.</summary>
public sealed class SpecialItemData() : ItemData(ItemType.SpecialItem)
{
    public Template? template;
}
