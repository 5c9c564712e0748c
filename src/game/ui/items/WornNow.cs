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
        text.Text = data == null ? "" : OnlyFor(data);
        if (text.Text == "" && data is { isEquipable: true } && FindWorn(data) is { } worn) ShowWorn(worn);
    }

    /// <summary>Says which heroes can use an item; nothing if this one can, or if it is not there to be used.</summary>
    public static string OnlyFor(ItemData data)
    {
        if (data is { isEquipable: false, isUsable: false } || Suits(data, HeroPropertyManager.GetCurrenStorytHero())) return "";
        var heroes = HeroPropertyManager.heroesConfig!.heroes.Where(it => Suits(data, it));
        string names = LocalizationManager.List(heroes.Select(it => LocalizationManager.GetText(it.specialization)));
        return LocalizationManager.GetText(Texts.OnlyFor).Fill(names);
    }

    /// <summary>Says what lies in a slot, and what it does. If there is no room for all numbers, only its effects are named.</summary>
    void ShowWorn(ItemSlot slot)
    {
        string name = LocalizationManager.GetText(slot.item?.data!.nameId ?? slot.nameId); // an empty slot is named after the hero's own weapon
        string heading = ColorHelper.ColorText("#e3d5b0", LocalizationManager.GetText(Texts.AtPresent).Fill(name) + LocalizationManager.FullStop);
        string facts = ItemWords.FactsOf(slot).Replace("。\n", "。").Replace('\n', ' '); // in one paragraph; Chinese has no spaces between sentences
        text.Text = $"{heading} {facts}";
        if (text.InkHeight > text.Rect.Size.Y && slot.item?.data is { } thing) text.Text = $"{heading} {ItemWords.EffectsOf(thing)}";
    }

    /// <summary>Finds the slot with what the hero wears in place of an item; null if there is nothing, or he wears the item itself.</summary>
    static ItemSlot? FindWorn(ItemData data)
    {
        var slots = PlayerManager.instancePlayer?.inventory.equipmentSlots;
        if (slots == null || slots.Exists(it => it.item?.data == data)) return null;
        return slots.Find(it => Inventory.isEqualSlotType(data.slotType, it.slotType) && HasWorn(it));
    }

    /// <summary>Whether there are clothes or a weapon in a slot. While the first weapon slot is empty, the hero uses his own weapon.</summary>
    static bool HasWorn(ItemSlot slot) => slot.isOccupied ? slot.item!.data is ClothesData or WeaponData : slot.ownWeapon != null;

    static bool Suits(ItemData data, HeroProperty hero) => Inventory.isEqualItemAndSlotHeroType(data.heroTypeMask, (ItemHeroType)hero.heroType);
}
