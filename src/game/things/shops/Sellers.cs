namespace LanternsBelow;

/// <summary>Makes sellers. Each has a file of his own: those of a single land there, the others in this folder.</summary>
public static class Sellers
{
    public static Template Make(string name, string picture, Func<ShopProperty> goods, Func<Seller> make) => new("Sellers/" + name, it =>
    {
        it.Layer = Layers.Item;
        it.AddStandingSprite();
        it.Add<SpriteOutline>();
        it.Add(new Animator(new("creatures/" + picture)));
        it.Add(new CircleCollider { Radius = 0.3f });
        it.Add<RoomItem>();
        var seller = it.Add(make());
        seller.goods = goods;
    });

    public static Template BehindStall(this Template seller, string closed, string open, float height) => seller.With(it =>
    {
        var stall = it.AddChild("Stall", at: new(0, 0.2f - height)); // the stall covers the seller's feet: he stands behind it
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
