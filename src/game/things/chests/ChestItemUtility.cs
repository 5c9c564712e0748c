namespace LanternsBelow;

/// <summary>Makes things that can lie on a floor. The caller places them.</summary>
public static class ChestItemUtility
{
    public static SceneObject MakeItem(string itemId, int amount = 1)
    {
        var made = InventoryItem.DroppableItem.Instantiate<InventoryItem>();
        made.itemId = itemId;
        made.amount = amount;
        made.Initialize();
        return made.Object;
    }

    public static SceneObject MakeMoney(int amount)
    {
        var made = Money.Template.Instantiate<Money>();
        made.amount = amount;
        made.Initialize();
        return made.Object;
    }

    public static SceneObject MakeIntelligence(int amount)
    {
        var made = Intelligence.Template.Instantiate<Intelligence>();
        made.amount = amount;
        made.Initialize();
        return made.Object;
    }
}
