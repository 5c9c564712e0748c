using System.Text.RegularExpressions;

namespace LanternsBelow;

/// <summary>What is said of a thing, in two parts: its story, and in the last sentence what one will feel of it.</summary>
public static partial class ItemWords
{
    /// <summary>
    /// All that there is to say, as it stands on a label; then less and less, for where there is no room: who compares has read the story before.
    /// </summary>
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

    /// <summary>
    /// What it does, in numbers. Of a weapon also how quick it is and how far it reaches: otherwise a crowbar looks twice as good as a knife.
    /// </summary>
    public static string FactsOf(ItemSlot slot)
    {
        if (IsPlain(slot)) return "";
        var hero = PlayerManager.instancePlayer;
        var weapon = slot.isOccupied ? (slot.item!.data as WeaponData)?.GetWeaponParams()
            : (WeaponParams?)hero?.defaultRangedParams ?? hero?.defaultMeleeParams;
        string facts = Sentences(slot)[^1].TrimEnd();
        return weapon == null ? facts : facts.EndsWith('。') ? $"{facts}\n{StatWords.Of(weapon)}。" : $"{facts}\n{StatWords.Of(weapon)}.";
    }

    /// <summary>The last sentence about a thing.</summary>
    public static string EffectsOf(ItemData data) => Split(LocalizationManager.GetText(data.descriptionId))[^1];

    /// <summary>Whether there is nothing to say but a story: of an empty place, of what a case asks for, and of what is only worth money.</summary>
    static bool IsPlain(ItemSlot slot) => slot.isOccupied ? slot.item!.data is QuestItemData or SellableItemData or UnknownItem : slot.ownThing == null;

    static string[] Sentences(ItemSlot slot) => Split(LocalizationManager.GetText(slot.item?.data?.descriptionId ?? slot.descriptionId));

    static string[] Split(string text) => [.. SentenceEnd().Split(text).Where(it => it != "").DefaultIfEmpty("")];

    [GeneratedRegex(@"(?<=[.!?] |[。！？])")]
    private static partial Regex SentenceEnd();
}
