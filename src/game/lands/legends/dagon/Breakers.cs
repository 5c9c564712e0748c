namespace LanternsBelow;

/// <summary>A wave that rises far out, comes in and breaks, again and again, each time at another place.</summary>
public sealed class Breaker : Component
{
    const float PassageTime = 11, SideStep = 0.618f;

    /// <summary>Its pictures, from a line on the water to the foam that is left of it.</summary>
    public Sprite[] pictures = [];

    /// <summary>How much of its way is over when it is first seen, from where to where it comes in, and between which sides.</summary>
    public float late, from, to, left, right;

    protected override void Frame()
    {
        double time = Time.Now / PassageTime + late;
        float way = (float)(time % 1), aside = (float)((Math.Floor(time) + 7 * late) * SideStep % 1);
        Object.LocalPosition = PixelHelper.SnapToPixel(new(left + (right - left) * aside, from + (to - from) * way * (0.4f + 0.6f * way)));
        var picture = Get<SpriteRenderer>()!;
        picture.Sprite = pictures[Math.Min((int)(way * pictures.Length), pictures.Length - 1)];
        picture.Colour = new(1, 1, 1, Math.Min(1, Math.Min(way, 1 - way) * 8));
    }
}

/// <summary>Water that runs up the reef and back.</summary>
public sealed class Wash : Component
{
    const float WashTime = 5.5f, Reach = 0.9f;

    public float late;

    Vector2? start;

    protected override void Frame()
    {
        var from = start ??= Object.LocalPosition;
        float up = 0.5f - 0.5f * MathF.Cos((float)((Time.Now / WashTime + late) % 1) * 2 * MathF.PI);
        Object.LocalPosition = PixelHelper.SnapToPixel(from - new Vector2(0, Reach * up));
        Get<SpriteRenderer>()!.Colour = new(1, 1, 1, 0.25f + 0.75f * up);
    }
}
