namespace LanternsBelow;

/// <summary>An item to throw or to lay, which makes an object of its template.</summary>
public sealed class SpecialItemData() : ItemData(ItemType.SpecialItem)
{
    public Template? template;
}
