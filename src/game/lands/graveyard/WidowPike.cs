using static LanternsBelow.Goods;

namespace LanternsBelow;

/// <summary>Widow Pike, who trades between the graves.</summary>
public static class WidowPike
{
    public static readonly Template Template = Sellers.Make("WidowPike", "mourner", Stock, () => new Seller());

    /// <summary>Makes her shop, which pays more for the hero's things than others do.</summary>
    static ShopProperty Stock()
    {
        var shop = Common("Pike", "mourner", Texts.WidowPike, greeting: Texts.RingsToTheLeft);
        shop.buyRatio = 0.25f;
        return shop;
    }
}
