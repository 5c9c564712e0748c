using static LanternsBelow.Goods;

namespace LanternsBelow;

/// <summary>She trades between the graves.</summary>
public static class WidowPike
{
    public static readonly Template Template = Sellers.Make("WidowPike", "mourner", Stock, () => new Seller());

    /// <summary>She pays well for rings, and for whatever else comes off a finger.</summary>
    static ShopProperty Stock()
    {
        var shop = Common("Pike", "mourner", Texts.WidowPike, greeting: Texts.RingsToTheLeft);
        shop.buyRatio = 0.25f;
        return shop;
    }
}
