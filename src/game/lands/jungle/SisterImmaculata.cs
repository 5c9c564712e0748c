using static LanternsBelow.Goods;

namespace LanternsBelow;

/// <summary>She trades for the mission.</summary>
public static class SisterImmaculata
{
    public static readonly Template Template = Sellers.Make("SisterImmaculata", "immaculata", Stock, () => new Seller());

    /// <summary>Every shell is a shingle.</summary>
    static ShopProperty Stock() => Common("Immaculata", "immaculata", Texts.SisterImmaculata, greeting: Texts.LordProvides);
}
