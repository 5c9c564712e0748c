using static LanternsBelow.Goods;

namespace LanternsBelow;

/// <summary>A seller who trades in every land: medicine, whatever suits the hero, and a night-light.</summary>
public static class Ardenvell
{
    public static readonly Template Template = Sellers.Make("ArdenvellSeller", "ardenvell", Stock,
        () => new StallSeller { idleTriggers = ["TurnLeft", "TurnRight"] })
        .BehindStall("catacombs/stall_covered", "catacombs/stall", height: 0.85f);

    static ShopProperty Stock()
    {
        var shop = Common("Ardenvell", "ardenvell", Texts.Ardenvell, greeting: Texts.HaveALook);
        shop.keySlot = Only("Night-light"); // always on sale: the secret way in the hub asks for a night-light
        if (Chapter > 0) return shop;

        // in the prologue he sells less
        shop.megicSlot = Only("Chocolate");
        if (Hero == HeroType.Detective) shop.specialSlot = Only("Grenade");
        shop.allArtefactSlot = shop.anyArtefactSlot = shop.lockedArtefactSlot = new();
        return shop;
    }
}
