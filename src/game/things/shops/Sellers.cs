namespace LanternsBelow;

/// <summary>Those who trade. A line makes one; a room names it.</summary>
public static class Sellers
{
    public static readonly Template
        MrsOddy = Make("MrsOddy", "mrsoddy", Goods.Oddy, () => new Seller()),
        WidowPike = Make("WidowPike", "mourner", Goods.Pike, () => new Seller()),
        SisterImmaculata = Make("SisterImmaculata", "immaculata", Goods.Immaculata, () => new Seller()),
        Ardenvell = Make("ArdenvellSeller", "ardenvell", Goods.Ardenvell, () => new StallSeller { idleTriggers = ["TurnLeft", "TurnRight"] })
            .BehindStall("catacombs/stall_covered", "catacombs/stall", height: 0.85f),
        Haddad = Make("HaddadSeller", "haddad", Goods.Haddad, () => new StallSeller { idleTriggers = ["TurnLeft", "TurnRight"] })
            .BehindStall("desert/lamp_stall_shut", "desert/lamp_stall", height: 0.8f),
        YellowKing = Make("YellowKing", "yellowking", Goods.King, () => new StallSeller { idleTriggers = ["ActiveIdle"], openTrigger = "Open", openFlag = "IsOpen" })
            .BehindStall("catacombs/counter", "catacombs/counter", height: 1);

    static Template Make(string name, string picture, Func<ShopProperty> goods, Func<Seller> make) => new("Sellers/" + name, it =>
    {
        it.Layer = Layers.Item;
        it.AddStandingSprite();
        it.Add<SpriteOutline>();
        it.Add(new Animator(new("creatures/" + picture)));
        it.Add(new CircleCollider { Radius = 0.3f });
        it.Add(new RoomItem { obscuresWall = true, nothingUnderneath = true });
        var seller = it.Add(make());
        seller.goods = goods;
    });

    static Template BehindStall(this Template seller, string closed, string open, float height) => seller.With(it =>
    {
        var stall = it.AddChild("Stall", at: new(0, 0.2f - height)); // it hides his feet, or he would stand on it
        stall.Layer = Layers.Item;
        stall.Add(new SpriteRenderer { Sprite = StoryThings.Picture(closed), SortingLayer = Sorting.Player });
        stall.Add<SpriteOrder>();
        stall.Add(new BoxCollider { Size = new(1.8f, 0.5f), Offset = new(0, 0.1f) });
        stall.Add(new ShadowCaster { Size = new(1.8f, 0.4f), Offset = new(0, 0.1f) });
        stall.AddHitBox(new(0, 0.5f), new(1.8f, 0.9f), Layers.Item);
        stall.AddChild("Light", at: new(0, 1.1f)).Add(new Lamp { Colour = new(1.4f, 1, 0.55f), Radius = 4, Flicker = 0.1f });
        it.Get<StallSeller>()!.store = stall.Add(new StallStore { openPicture = StoryThings.Picture(open), height = height });
    });
}
