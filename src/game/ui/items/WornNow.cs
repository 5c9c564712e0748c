using System.Text.RegularExpressions;

namespace LanternsBelow;

/// <summary>What the hero wears now in the place of a thing that he looks at, so that he can compare; or for whom it was made, if not for him.</summary>
public sealed partial class WornNow : Component
{
    public Label text = null!;

    /// <summary>The greatest height that a text may have.</summary>
    public float room;

    /// <summary>The number of the text that stands there when there is nothing to compare.</summary>
    public int otherwise;

    public static WornNow Build(SceneObject panel, Vector2 offset, Vector2 size, int otherwise = 0)
    {
        var label = panel.AddWords(otherwise == 0 ? "" : otherwise, Rect.At(new(0, 1), offset, size), Tone.Third);
        return label.Object.Add(new WornNow { text = label, room = size.Y, otherwise = otherwise });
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
        name = $"<color=#bfab8e>{LocalizationManager.GetText(Texts.AtPresent).Fill(name)}</color>";
        string[] sentences = Describe(worn);
        for (int first = 0; first <= sentences.Length; first++) // what a thing does is said last
        {
            text.Text = name + "\n" + string.Concat(sentences[first..]);
            if (text.InkHeight <= room) return;
        }
    }

    /// <summary>
    /// All that is said of what lies in a place, in sentences. Of a weapon also how quick it is, before what it does: otherwise a crowbar looks twice as good
    /// as a knife.
    /// </summary>
    public static string[] Describe(ItemSlot slot)
    {
        string text = LocalizationManager.GetText(slot.item?.data?.descriptionId ?? slot.descriptionId);
        List<string> sentences = [.. SentenceEnd().Split(text).Where(it => it != "")];
        var hero = PlayerManager.instancePlayer;
        WeaponParams? weapon = slot.item?.data is WeaponData data ? data.subItemType == WeaponType.Melee ? data.meleeParams : data.weaponParams
            : slot is { isOccupied: false, ownThing: not null } ? (WeaponParams?)hero?.defaultRangedParams ?? hero?.defaultMeleeParams : null;
        if (weapon != null) sentences.Insert(sentences.Count - 1, StatWords.Of(weapon) + (text.EndsWith('。') ? "。" : ". "));
        return [.. sentences];
    }

    /// <summary>The last sentence about a thing.</summary>
    public static string EffectsOf(ItemData data) => SentenceEnd().Split(LocalizationManager.GetText(data.descriptionId)).Last(it => it != "");

    [GeneratedRegex(@"(?<=[.!?] |[。！？])")]
    private static partial Regex SentenceEnd();

    static bool Suits(ItemData data, HeroProperty hero) => Inventory.isEqualItemAndSlotHeroType(data.heroTypeMask, (ItemHeroType)hero.heroType);

    public void Say(int id, string what = "") => text.Text = id == 0 ? "" : LocalizationManager.GetText(id).Fill(what);
}
