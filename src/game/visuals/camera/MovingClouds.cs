namespace LanternsBelow;

/// <summary>Two strips of cloud that take turns in drifting to the left, without an end.</summary>
public sealed class MovingClouds : Component
{
    public Sprite cloud = null!;
    public Vector2 amountTiles = Vector2.One;
    public Colour colour = Colour.White;
    public int sortingLayer;
    public float moveSpeed = 0.5f;
    public float disappearGap = 5; // a strip jumps behind the other when it has drifted by its width, less this gap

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
