namespace LanternsBelow;

/// <summary>A wave that rises far out, comes in and breaks, again and again, each time at another place.</summary>
public sealed class Breaker : Component
{
    const float PassageTime = 11; // seconds from the rising of a wave until it is gone
    const float SideStep = 0.618f; // each time the wave rises this part of the width further to the right

    public Sprite[] pictures = []; // from a line on the water to the foam that is left of the wave
    public float late; // the part of its way that the first wave has behind it at the beginning, from 0 to 1
    public float from, to, left, right; // the heights where the wave rises and ends, and the sides between which it rises

    protected override void Frame()
    {
        double passages = Time.Now / PassageTime + late;
        double number = Math.Floor(passages) + 7 * late; // differs between waves, and each time
        float aside = (float)(number * SideStep % 1); // from 0 at the left to 1 at the right
        float part = (float)(passages % 1); // of the time of this passage
        float way = part * (0.4f + 0.6f * part); // the wave comes in faster and faster
        Object.LocalPosition = PixelHelper.SnapToPixel(new(left + (right - left) * aside, from + (to - from) * way));
        var picture = Get<SpriteRenderer>()!;
        picture.Sprite = pictures[Math.Min((int)(part * pictures.Length), pictures.Length - 1)];
        picture.Colour = new(1, 1, 1, Math.Min(1, Math.Min(part, 1 - part) * 8));
    }
}

/// <summary>Water that runs up the reef and back.</summary>
public sealed class Wash : Component
{
    const float WashTime = 5.5f; // seconds
    const float Reach = 0.9f; // tiles

    public float late; // the part of the first wash that is over at the beginning, from 0 to 1

    Vector2? start;

    protected override void Frame()
    {
        var from = start ??= Object.LocalPosition;
        float up = 0.5f - 0.5f * MathF.Cos((float)((Time.Now / WashTime + late) % 1) * 2 * MathF.PI);
        Object.LocalPosition = PixelHelper.SnapToPixel(from - new Vector2(0, Reach * up));
        Get<SpriteRenderer>()!.Colour = new(1, 1, 1, 0.25f + 0.75f * up);
    }
}
