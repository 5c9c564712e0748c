namespace LanternsBelow;

/// <summary>Somebody who trades.</summary>
public class Seller : Component, IInteractiveItem, ISavedThing
{
    /// <summary>What he has; put together when the hero first comes, who decides it.</summary>
    public Func<ShopProperty> goods = () => new();
    public ShopProperty property => shop ??= goods();

    ShopProperty? shop;

    /// <summary>Remembers what he has laid out; nothing before the hero has asked.</summary>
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
