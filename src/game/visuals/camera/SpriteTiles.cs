namespace LanternsBelow;

/// <summary>Repeats the sprite of its object, and a mask below it, a whole number of times.</summary>
public sealed class SpriteTiles : Component
{
    public Vector2 amountTiles = Vector2.One; // how often it is repeated across and up

    public void UpdateTiles()
    {
        if (Get<SpriteRenderer>() is not { Sprite: { } sprite } spriteRenderer) return;
        spriteRenderer.Tiled = amountTiles * sprite.Size;
        if (Object.GetBelow<SpriteMask>() is { } mask)
        {
            mask.Sprite = sprite;
            mask.Tiled = spriteRenderer.Tiled;
        }
    }

    protected override void Wake() => UpdateTiles();
}
