namespace LanternsBelow;

/// <summary>Somebody who trades.</summary>
public class Seller : Component, IInteractiveItem, ISavedThing
{
    /// <summary>Makes his shop when the hero first comes, since the stock depends on the hero.</summary>
    public Func<ShopProperty> goods = () => new();
    public ShopProperty property => shop ??= goods();

    ShopProperty? shop;

    /// <summary>Saves his stock; nothing before the hero has seen it.</summary>
    public virtual string[] savedState
    {
        get => [.. (shop?.itemsOnSale ?? []).Select(it => it.Id)];
        set
        {
            if (value.Length > 0) property.Restock(DataBaseManager.GetKnown(value));
        }
    }

    public virtual bool isActivate => false;

    public virtual void Use(UnitPlayer player) => Shop.ShowShop(property);
}
