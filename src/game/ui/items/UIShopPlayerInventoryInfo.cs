using System.Globalization;

namespace LanternsBelow;

/// <summary>The label of the hero's items, with what the seller pays and the key to sell them.</summary>
public sealed class UIShopPlayerInventoryInfo : UIItemInfoWindow
{
    protected override IEnumerable<ItemAction> GetActions(ItemSlot slot)
    {
        if (slot.item!.data!.isSellable)
            yield return new(ActionDescriptionInputType.Use, Texts.Sell, ((ISellSelectItem)inventoryUIWindow).SellSelectItem, isQuiet: true);
    }

    protected override string GetPreface(ItemData data)
    {
        if (!data.isSellable) return LocalizationManager.GetText(Texts.NobodyPaysForThat) + " ";
        var currency = Shop.currentProperty!.currency;
        // with cents, although the seller pays only whole dollars
        string price = currency.Write(MathF.Round(Shop.GetPriceBuyItem(data, currency), 2).ToString(CultureInfo.InvariantCulture));
        string sentence = currency == ShopCurrency.Money ? LocalizationManager.GetText(Texts.ItWouldFetch).Fill(price) : price + LocalizationManager.FullStop;
        return sentence + " ";
    }
}
