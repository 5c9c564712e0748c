namespace LanternsBelow;

/// <summary>The label of the selected item. If no hero has found the item yet, the label says only that.</summary>
public sealed class ItemUnlockInfoWindow : Component
{
    public Image icoItem = null!, kind = null!;
    public Label nameItem = null!, description = null!, price = null!;

    /// <summary>How many of the item the hero has, in his inventory and in storage.</summary>
    public Label owned = null!;

    public static ItemUnlockInfoWindow Build(SceneObject panel)
    {
        var tag = panel.AddTag(new() { Anchor = Vector2.One, Pivot = Vector2.One, Offset = new(-56, -160), Size = new(536, 0), FitsHeight = true });
        tag.Add(new Column { Padding = new(40, 40, 40, 40), Spacing = 24 });
        var icon = tag.AddImage("Icon", null, new() { Size = new(96, 96) });
        return tag.Add(new ItemUnlockInfoWindow
        {
            icoItem = icon, kind = UIItemInfoWindow.AddKind(tag), nameItem = tag.AddParagraph("", Tone.Stamp),
            description = tag.AddParagraph("", Tone.Written), price = tag.AddParagraph("", Tone.Stamp), owned = tag.AddParagraph("", Tone.Note)
        });
    }

    public void ShowItemInfo(ItemData item)
    {
        SetIcoImage(item.icon);
        UIItemInfoWindow.ShowKind(kind, item);
        bool isKnown = item.isFound;
        icoItem.IsGrey = !isKnown;
        icoItem.Tint = isKnown ? Colour.White : new(0.3f, 0.28f, 0.34f);
        nameItem.Text = isKnown ? LocalizationManager.GetText(item.nameId) : "";
        description.Text = LocalizationManager.GetText(isKnown ? item.descriptionId : Texts.NotFoundYet);
        price.Text = isKnown ? ShopCurrency.Investigate.Write(Shop.GetPriceSellItem(item, ShopCurrency.Investigate)) : "";
        int count = PlayerInventoryManager.GetCurrentHeroInventory().CountOf(item) + PlayerInventoryManager.GetCurrentStorageInventory().CountOf(item);
        owned.Text = count > 0 ? LocalizationManager.GetText(Texts.YouHaveSoMany).Fill(count) : "";
    }

    public void SetIcoImage(Sprite? sprite)
    {
        icoItem.Sprite = sprite;
        icoItem.Enabled = sprite != null;
        icoItem.KeepsShape = true;
    }
}
