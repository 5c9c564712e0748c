using System.Text.RegularExpressions;

namespace LanternsBelow;

/// <summary>The texts about an item. The last sentence of its description says what it does; the others are its story.</summary>
public static partial class ItemWords
{
    /// <summary>The texts for the label of an item, from the longest to the shortest. The label takes the first one for which it has room.</summary>
    public static IEnumerable<string> AllOf(ItemSlot slot)
    {
        string[] sentences = Sentences(slot);
        string story = string.Concat(sentences[..^1]), facts = FactsOf(slot);
        if (facts == "")
        {
            yield return story + sentences[^1];
            yield break;
        }
        yield return $"{story}\n{Inked(facts)}";
        yield return story + Inked(facts.Replace('\n', ' '));
        yield return Inked(facts);
        yield return Inked(sentences[^1]);

        static string Inked(string numbers) => ColorHelper.ColorText("#6c1731", numbers);
    }

    /// <summary>What an item does, in numbers. For a weapon, speed and reach are added, since damage alone would mislead.</summary>
    public static string FactsOf(ItemSlot slot)
    {
        if (IsPlain(slot)) return "";
        var hero = PlayerManager.instancePlayer;
        var ownWeapon = (WeaponParams?)hero?.defaultRangedParams ?? hero?.defaultMeleeParams; // he uses it while the slot for weapons is empty
        var weapon = slot.isOccupied ? (slot.item!.data as WeaponData)?.GetWeaponParams() : ownWeapon;
        string facts = Sentences(slot)[^1].TrimEnd();
        return weapon == null ? facts : $"{facts}\n{StatWords.Of(weapon)}{LocalizationManager.FullStop}";
    }

    /// <summary>The last sentence about a thing.</summary>
    public static string EffectsOf(ItemData data) => Split(LocalizationManager.GetText(data.descriptionId))[^1];

    /// <summary>Whether there is only a story: for quest items, items that can only be sold, and empty slots, except that of the hero's own weapon.</summary>
    static bool IsPlain(ItemSlot slot) => slot.isOccupied ? slot.item!.data is QuestItemData or SellableItemData or UnknownItem : slot.ownWeapon == null;

    static string[] Sentences(ItemSlot slot) => Split(LocalizationManager.GetText(slot.item?.data?.descriptionId ?? slot.descriptionId));

    static string[] Split(string text) => [.. SentenceEnd().Split(text).Where(it => it != "").DefaultIfEmpty("")];

    [GeneratedRegex(@"(?<=[.!?] |[。！？])")]
    private static partial Regex SentenceEnd();
}
