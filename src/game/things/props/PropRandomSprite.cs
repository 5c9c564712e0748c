namespace LanternsBelow;

/// <summary>One of several pictures, sometimes mirrored. The room chooses while it is built, so that it looks the same when the hero returns.</summary>
public sealed class PropRandomSprite : Component, IPlaced
{
    public Sprite[] sprites = [];

    public void PlaceIn(Room room)
    {
        var picture = Get<SpriteRenderer>()!;
        picture.Sprite = sprites[Rng.Int(0, sprites.Length)];
        picture.FlipX = RandomHelper.Coin();
    }
}
