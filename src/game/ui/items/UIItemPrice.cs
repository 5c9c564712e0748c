using System.Globalization;

namespace LanternsBelow;

/// <summary>The price below a slot, red if the hero cannot pay it.</summary>
public sealed class UIItemPrice : Component, ISelect
{
    public Label priceView = null!;
    public Image investigate = null!; // the sign for findings; dollars have theirs in the text

    bool isDear; // whether the hero cannot pay it
    bool isChosen;

    public static void Build(UIInventoryItemSlot slot)
    {
        if (slot.Get<UIItemPrice>() == null)
        {
            var tag = slot.Object.AddElement("Price",
                new() { Anchor = new(0.5f, 0), Pivot = new(0.5f, 1), Offset = new(0, -8), Size = new(0, 52), FitsWidth = true });
            tag.Add(new Row { Spacing = 8 });
            slot.Object.Add(new UIItemPrice { investigate = tag.AddPiece("finding", default, default), priceView = tag.AddCaption("") });
        }
        slot.Get<UIItemPrice>()!.SetPrice(slot.item);
    }

    public void SetPrice(UIInventoryItem? icon)
    {
        if (icon == null || Shop.currentProperty is not { } shop) return;
        int price = Shop.GetPriceSellItem(icon.data, shop.currency);
        investigate.Object.Active = shop.currency == ShopCurrency.Investigate;
        priceView.Text = (shop.currency == ShopCurrency.Money ? "$" : "") + price.ToString(CultureInfo.InvariantCulture);
        isDear = !Shop.IsCanSell(icon.data, shop.currency);
        UpdateColour(shop.currency);
    }

    public void Selected(bool isSelected)
    {
        isChosen = isSelected;
        if (Shop.currentProperty is { } shop) UpdateColour(shop.currency);
    }

    void UpdateColour(ShopCurrency currency)
    {
        if (isDear) priceView.Colour = Tone.Danger;
        else if (isChosen) priceView.Colour = Tone.Chosen;
        else priceView.Colour = currency == ShopCurrency.Money ? Tone.Dollars : Tone.Findings;
    }
}
