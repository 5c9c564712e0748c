namespace LanternsBelow;

/// <summary>The label of the seller's items, with their price and the key to buy them.</summary>
public sealed class UIShopInfoWindow : UIItemInfoWindow
{
    public WornNow wornNow = null!;

    /// <summary>What the seller says. It is hidden while the item that the hero wears is shown for comparison.</summary>
    public SceneObject words = null!;

    protected override IEnumerable<ItemAction> GetActions(ItemSlot slot) =>
        [new(ActionDescriptionInputType.Use, Texts.Buy, ((ISellSelectItem)inventoryUIWindow).SellSelectItem, isQuiet: true)];

    protected override string GetPreface(ItemData data)
    {
        var currency = Shop.currentProperty!.currency;
        return $"{currency.Write(Shop.GetPriceSellItem(data, currency))}{LocalizationManager.FullStop} ";
    }

    protected override void ShowItem(ItemData? data)
    {
        wornNow.Show(data);
        words.Active = wornNow.text.Text == "";
    }

    protected override void SwitchedOff()
    {
        base.SwitchedOff();
        ShowItem(null);
    }
}
