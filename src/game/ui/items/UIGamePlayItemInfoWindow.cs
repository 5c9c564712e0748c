namespace LanternsBelow;

/// <summary>The label of an item in the inventory. Its first key uses the item; if it cannot be used, that key puts it on or takes it off.</summary>
public sealed class UIGamePlayItemInfoWindow : UIItemInfoWindow
{
    public WornNow wornNow = null!;

    protected override float Lowest => -704; // above the photograph and the effects

    protected override void ShowItem(ItemData? data) => wornNow.Show(data);

    protected override IEnumerable<ItemAction> GetActions(ItemSlot slot)
    {
        if (PlayerManager.instancePlayer?.inventory is not { } pockets) yield break;
        bool isUsed = pockets.IsCanUseItem(slot);
        var wear = isUsed ? ActionDescriptionInputType.Apply : ActionDescriptionInputType.Use; // the key that puts the item on or takes it off
        if (slot.isWorn) yield return new(wear, Texts.TakeOff, inventoryUIWindow.TakeOffSelectItem, isQuiet: true);
        if (isUsed) yield return new(ActionDescriptionInputType.Use, Texts.UseThing, inventoryUIWindow.UseSelectItem);
        if (pockets.IsCanEquipItem(slot)) yield return new(wear, Texts.PutOn, inventoryUIWindow.EquipSelectItem, isQuiet: true);
        yield return new(ActionDescriptionInputType.Space, Texts.Drop, inventoryUIWindow.DropSelectItem);
    }

    public void ShowEffectInfo(ISpecialEffect effect)
    {
        ShowKind(null);
        int own = VFXTextHelper.GetVFXColorTextContainer(effect).IdText, ofKind = VFXTextHelper.GetVFXColorTextContainer(effect.GetEffectVisualType()).IdText;
        string name = LocalizationManager.GetText(own != 0 ? own : ofKind); // effects that heal have no text of their own
        string numbers = effect is GlobalEffectsContainer bundle ? StatWords.Explain(bundle) : "";
        Write(LocalizationManager.GetText(Texts.Effects), numbers == "" ? name : $"{name}\n{numbers}");
        wornNow.Show(null);
        Offer();
    }
}
