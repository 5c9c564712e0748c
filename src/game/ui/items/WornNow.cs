namespace LanternsBelow;

/// <summary>What the hero wears now in the place of a thing that he looks at, so that he can compare; or for whom it was made, if not for him.</summary>
public sealed class WornNow : Component
{
    public Label text = null!;

    /// <summary>The number of the text that stands there when there is nothing to compare.</summary>
    public int otherwise;

    public static WornNow Build(SceneObject panel, Vector2 offset, Vector2 size, int otherwise = 0)
    {
        var label = panel.AddWords(otherwise == 0 ? "" : otherwise, Rect.At(new(0, 1), offset, size), Tone.Second);
        return label.Object.Add(new WornNow { text = label, otherwise = otherwise });
    }

    public void Show(ItemData? data)
    {
        if (data is { isEquipable: true } or { isUsable: true } && !Suits(data, HeroPropertyManager.GetCurrenStorytHero()))
        {
            var others = HeroPropertyManager.heroesConfig!.heroes.Where(it => Suits(data, it));
            Say(Texts.OnlyFor, LocalizationManager.List(others.Select(it => LocalizationManager.GetText(it.specialization))));
            return;
        }
        var places = PlayerManager.instancePlayer?.inventory.equipmentSlots;
        var worn = data is not { isEquipable: true } || places?.Exists(it => it.item?.data == data) == true ? null : places?
            .Find(it => (it.item?.data is ClothesData or WeaponData || it is { isOccupied: false, ownThing: not null })
                && Inventory.isEqualSlotType(data.slotType, it.slotType));
        if (worn == null)
        {
            Say(otherwise);
            return;
        }
        string name = LocalizationManager.GetText(worn.item?.data!.nameId ?? worn.nameId);
        text.Text = $"<color=#e3d5b0>{LocalizationManager.GetText(Texts.AtPresent).Fill(name)}</color>\n{ItemWords.FactsOf(worn)}";
    }

    static bool Suits(ItemData data, HeroProperty hero) => Inventory.isEqualItemAndSlotHeroType(data.heroTypeMask, (ItemHeroType)hero.heroType);

    public void Say(int id, string what = "") => text.Text = id == 0 ? "" : LocalizationManager.GetText(id).Fill(what);
}
