namespace LanternsBelow;

/// <summary>A text beside the selected item: what the hero wears in its place now or, if he cannot use the item, which heroes can.</summary>
public sealed class WornNow : Component
{
    public Label text = null!;

    public static WornNow Build(SceneObject panel, Vector2 offset, Vector2 size)
    {
        var label = panel.AddWords("", Rect.At(new(0, 1), offset, size), Tone.Second);
        return label.Object.Add(new WornNow { text = label });
    }

    public void Show(ItemData? data)
    {
        if (data is { isEquipable: true } or { isUsable: true } && !Suits(data, HeroPropertyManager.GetCurrenStorytHero()))
        {
            var others = HeroPropertyManager.heroesConfig!.heroes.Where(it => Suits(data, it));
            text.Text = LocalizationManager.GetText(Texts.OnlyFor)
                .Fill(LocalizationManager.List(others.Select(it => LocalizationManager.GetText(it.specialization))));
            return;
        }
        if (data is not { isEquipable: true } || FindWorn(data) is not { } worn)
        {
            text.Text = "";
            return;
        }
        string name = LocalizationManager.GetText(worn.item?.data!.nameId ?? worn.nameId);
        string heading = ColorHelper.ColorText("#e3d5b0", LocalizationManager.GetText(Texts.AtPresent).Fill(name) + LocalizationManager.FullStop);
        text.Text = $"{heading} {ItemWords.FactsOf(worn).Replace("。\n", "。").Replace('\n', ' ')}"; // in one paragraph, since there is little room
        if (text.InkHeight > text.Rect.Size.Y && worn.item?.data is { } thing) text.Text = $"{heading} {ItemWords.EffectsOf(thing)}";
    }

    /// <summary>Finds the slot with what the hero wears in place of an item; null if there is nothing, or he wears the item itself.</summary>
    static ItemSlot? FindWorn(ItemData data)
    {
        var slots = PlayerManager.instancePlayer?.inventory.equipmentSlots;
        if (slots == null || slots.Exists(it => it.item?.data == data)) return null;
        return slots.Find(it => Inventory.isEqualSlotType(data.slotType, it.slotType)
            && (it.item?.data is ClothesData or WeaponData || it is { isOccupied: false, ownWeapon: not null }));
    }

    static bool Suits(ItemData data, HeroProperty hero) => Inventory.isEqualItemAndSlotHeroType(data.heroTypeMask, (ItemHeroType)hero.heroType);
}
