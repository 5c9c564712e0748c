using static LanternsBelow.Goods;

namespace LanternsBelow;

/// <summary>A seller of rare items, who is paid in findings, not in money.</summary>
public static class YellowKing
{
    public static readonly Template Template = Sellers.Make("YellowKing", "yellowking", Stock,
        () => new StallSeller { idleTriggers = ["ActiveIdle"], openTrigger = "Open", openFlag = "IsOpen" })
        .BehindStall("catacombs/counter", "catacombs/counter", height: 1);

    /// <summary>The same kinds of goods as other sellers have (see <see cref="ShopProperty"/>), but rare ones.</summary>
    static ShopProperty Stock() => new()
    {
        currency = ShopCurrency.Investigate, sellRatio = SellRatios[Chapter], buyRatio = 0.1f, nameId = Texts.YellowKing, greetingId = Texts.MoneyIsNoUseHere,
        portret = Tale.Photograph("yellowking"),
        medicSlot = Only("Ankh"), megicSlot = Any(Of<UsableItemData>("King").Where(it => it.Id.StartsWith("Bottled", StringComparison.Ordinal))),
        keySlot = Only("Chocolate"), specialSlot = Any([.. Of<SpecialItemData>("King"), .. Found<SpecialItemData>(Rarity.Rare)]),
        artefactForPlayerSlot = Any(Found<WeaponData>(Rarity.Epic)),
        allArtefactSlot = Any([.. Of<ClothesData>("King").Where(IsWorn), .. Found<ClothesData>(Rarity.Epic).Where(IsWorn)]),
        anyArtefactSlot = Any([.. Of<ClothesData>("King").Where(IsAmulet), .. Found<ClothesData>(Rarity.Epic).Where(IsAmulet)]),
        lockedArtefactSlot = new() { itemList = Books("King") },
    };
}
