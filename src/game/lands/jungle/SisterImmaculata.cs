using static LanternsBelow.Goods;

namespace LanternsBelow;

/// <summary>Sister Immaculata, a nun who is the merchant of the jungle.</summary>
public static class SisterImmaculata
{
    public static readonly Template Template = Sellers.Make("SisterImmaculata", "immaculata",
        () => Common("Immaculata", "immaculata", Texts.SisterImmaculata, greeting: Texts.LordProvides), () => new Seller());
}
