namespace LanternsBelow;

/// <summary>Moves a decoration against the camera, as what is far away or very near does.</summary>
public sealed class ParallaxEffect : Component
{
    /// <summary>How much of the camera's way it follows, on each axis.</summary>
    public Vector2 offsetFactor;
    public bool isLocalPosition;

    Vector2 basePosition, baseLocalPosition;

    protected override void FirstFrame() => (basePosition, baseLocalPosition) = (Position, Object.LocalPosition); // a room places its things after they woke

    protected override void LateFrame()
    {
        if (Camera.Main is not { } camera) return;
        var offset = (basePosition - camera.Position) * offsetFactor;
        if (isLocalPosition) Object.LocalPosition = baseLocalPosition + offset;
        else Position = basePosition + offset;
    }
}

/// <summary>Keeps rain, fog or dust before the camera.</summary>
public sealed class FollowToCamera : Component
{
    public Vector2 offset;

    protected override void LateFrame()
    {
        if (Camera.Main is { } camera) Position = camera.Position + offset;
    }
}

/// <summary>Two strips of cloud that take turns in drifting to the left, without an end.</summary>
public sealed class MovingClouds : Component
{
    public Sprite cloud = null!;
    public Vector2 amountTiles = Vector2.One;
    public Colour colour = Colour.White;
    public int sortingLayer;
    public float moveSpeed = 0.5f, disappearGap = 5;

    readonly SceneObject[] clouds = new SceneObject[2];

    float cloudWidth => cloud.Size.X * amountTiles.X;

    protected override void Wake()
    {
        for (int i = 0; i < clouds.Length; i++)
        {
            clouds[i] = Object.AddChild("Clouds", at: new(i * cloudWidth, 0));
            clouds[i].Add(new SpriteRenderer { Sprite = cloud, Colour = colour, SortingLayer = sortingLayer });
            clouds[i].Add(new SpriteTiles { amountTiles = amountTiles });
        }
    }

    protected override void Frame()
    {
        foreach (var strip in clouds) strip.LocalPosition -= new Vector2(moveSpeed * Time.Delta, 0);
        if (clouds[0].LocalPosition.X >= disappearGap - cloudWidth) return;
        clouds[0].LocalPosition = clouds[1].LocalPosition + new Vector2(cloudWidth, 0);
        (clouds[0], clouds[1]) = (clouds[1], clouds[0]);
    }
}

/// <summary>Repeats the sprite of its object, and a mask below it, a whole number of times.</summary>
public sealed class SpriteTiles : Component
{
    /// <summary>How often it is repeated across and up.</summary>
    public Vector2 amountTiles = Vector2.One;

    public void UpdateTiles()
    {
        if (Get<SpriteRenderer>() is not { Sprite: { } sprite } spriteRenderer) return;
        spriteRenderer.Tiled = amountTiles * sprite.Size;
        if (Object.GetBelow<SpriteMask>() is { } mask) (mask.Sprite, mask.Tiled) = (sprite, spriteRenderer.Tiled);
    }

    protected override void Wake() => UpdateTiles();
}
