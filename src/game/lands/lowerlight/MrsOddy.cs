using static LanternsBelow.Goods;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Mrs. Oddy, who keeps Lost Property at the Lower Light: what she sells, and what she tells whoever rings.</summary>
public static class MrsOddy
{
    public static readonly Template Template = Sellers.Make("MrsOddy", "mrsoddy", Stock, () => new Seller());

    public static readonly Template Bell = new("Hub/OddyBell", it =>
    {
        it.Add(new SpriteRenderer { Sprite = StoryThings.Picture("bell"), SortingLayer = Sorting.Player, Order = 100 });
        it.Add<SpriteOutline>();
        it.Add(new CircleCollider { Radius = 0.6f, IsTrigger = true });
        var keeper = Talk(Texts.MrsOddyLostProperty, "mrsoddy", Texts.ThereWasAKeeper, Answer(Texts.ThankYou));
        it.Add(new QuestDialogObject
        {
            dialogue = Talk(Texts.MrsOddyLostProperty, "mrsoddy", Texts.NameNoDearYourOwn, Answer(Texts.WhoLitTheLamps, keeper), Answer(Texts.ThankYou)),
        });
    });

    /// <summary>Makes her shop, where all costs the same in every chapter. Late in a story she even sells another life.</summary>
    static ShopProperty Stock()
    {
        var shop = Common("Oddy", "mrsoddy", Texts.MrsOddy, greeting: Texts.UnclaimedAfterAYearAndADay);
        shop.sellRatio = 1;
        shop.buyRatio = 0.2f;
        shop.lockedArtefactSlot = new() { itemList = Books("Oddy") };
        if (Chapter > 2) shop.megicSlot = Only("Ankh");
        return shop;
    }
}
