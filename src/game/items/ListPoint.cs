namespace LanternsBelow;

/// <summary>An entry of a list whose percentages make up 100.</summary>
public class ListPoint
{
    public int probability;
}

/// <summary>An item that may be drawn from a list.</summary>
public sealed class PickableItemListPosition : ListPoint
{
    public ItemData? item;
}

/// <summary>A template that may be drawn from a list.</summary>
public sealed class SceneObjectListPosition : ListPoint
{
    public Template? item;
}

/// <summary>Several items, one of which may be found: with the probability of the group, in percent.</summary>
public sealed class PickableItemGroup
{
    public int probability = 100;
    public PickableItemListPosition[] items = [];

    int[] savedPercents = []; // the percentages after the last adjustment, to find the entry that has changed since

    /// <summary>Makes the percentages add up to 100; to be called after each change. The changed entry keeps its own, the others are adjusted.</summary>
    public void AdjustGroup()
    {
        if (items.Length == 1) items[0].probability = 100;
        else if (items.Length != savedPercents.Length) PercentHelper.AdjustItems(items);
        else
        {
            int changed = 0;
            while (changed < items.Length && items[changed].probability == savedPercents[changed]) changed++;
            if (changed < items.Length) PercentHelper.AdjustItemsExcept(items, changed);
        }
        savedPercents = [.. items.Select(it => it.probability)];
    }
}
