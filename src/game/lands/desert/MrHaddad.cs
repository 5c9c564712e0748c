using static LanternsBelow.Goods;

namespace LanternsBelow;

/// <summary>Mr. Haddad, a shopkeeper in the tombs below the desert.</summary>
public static class MrHaddad
{
    public static readonly Template Template = Sellers.Make("HaddadSeller", "haddad", Stock, () => new StallSeller { idleTriggers = ["TurnLeft", "TurnRight"] })
        .BehindStall("desert/lamp_stall_shut", "desert/lamp_stall", height: 0.8f);

    static ShopProperty Stock() => Common("Haddad", "haddad", Texts.MrHaddad, greeting: Texts.IHadAShadow);
}
