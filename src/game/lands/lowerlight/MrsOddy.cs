using static LanternsBelow.Goods;

namespace LanternsBelow;

/// <summary>Lost property, at the Lower Light.</summary>
public static class MrsOddy
{
    public static readonly Template Template = Sellers.Make("MrsOddy", "mrsoddy", Stock, () => new Seller());

    /// <summary>She has all that was lost, late in a story even lives; and it costs the same in every year.</summary>
    static ShopProperty Stock()
    {
        var shop = Common("Oddy", "mrsoddy", Texts.MrsOddy, greeting: Texts.UnclaimedAfterAYearAndADay);
        (shop.sellRatio, shop.buyRatio) = (1, 0.2f);
        shop.lockedArtefactSlot = new() { itemList = Books("Oddy") };
        if (Chapter > 2) shop.megicSlot = Only("Ankh");
        return shop;
    }
}
