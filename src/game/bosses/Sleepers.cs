namespace LanternsBelow;

/// <summary>
/// Who is larger than a room is made of still pictures that share one point of the ground. They breathe one after the other, and only what writhes has more than one picture.
/// </summary>
public static class Sleepers
{
    /// <summary>A part of him. Those named later lie in front.</summary>
    /// <param name="breath">how far it rises, in pixels</param>
    /// <param name="late">how far behind the first breath it is, from 0 to 1</param>
    public static SceneObject AddLimb(this SceneObject it, string sheet, string picture, int order, float breath = 0, float late = 0, float seconds = 8,
        float glow = 0.12f, Colour? colour = null)
    {
        var part = it.AddChild(picture);
        part.Add(new SpriteRenderer { Sprite = Sheet.Load("world/" + sheet).Sprites[picture], SortingLayer = Sorting.Player, Glow = glow, Colour = colour ?? Colour.White });
        part.Add(new SpriteOrder { sortingOrderTweak = order, referenceSceneObject = it });
        if (breath != 0) part.Add(new Breathes { height = breath, late = late, seconds = seconds });
        return part;
    }

    /// <summary>All pictures whose names are this and a number, one after the other.</summary>
    public static SceneObject Stirring(this SceneObject it, string sheet, string name, float perSecond, float pause = 0)
    {
        var sprites = Sheet.Load("world/" + sheet).Sprites;
        it.Add(new Stirs
        {
            pictures = [.. Enumerable.Range(0, 99).Select(i => name + i).TakeWhile(sprites.ContainsKey).Select(i => sprites[i])],
            perSecond = perSecond, pause = pause
        });
        return it;
    }

    /// <summary>Its place is its lower left corner.</summary>
    public static Sprite FromCorner(this Sprite picture) => picture with { Pivot = new(0, picture.Height) };
}

/// <summary>Up and down by whole pixels, for as long as he sleeps.</summary>
public sealed class Breathes : Component
{
    public float height = 2, seconds = 8, late;

    Vector2? start;

    protected override void Frame()
    {
        var from = start ??= Object.LocalPosition;
        float way = 0.5f - 0.5f * MathF.Cos(((float)(Time.Now / seconds % 1) - late) * 2 * MathF.PI);
        Object.LocalPosition = from + new Vector2(0, MathF.Round(height * way) / Config.pixelsPerUnit);
    }
}

/// <summary>Shows pictures in turn, and may rest between two passes.</summary>
public sealed class Stirs : Component
{
    public Sprite[] pictures = [];
    public float perSecond = 8, pause, late;

    protected override void Frame()
    {
        if (pictures.Length == 0) return;
        float pass = pictures.Length / perSecond + pause, now = (float)((Time.Now + late * pass) % pass);
        Get<SpriteRenderer>()!.Sprite = pictures[Math.Min((int)(now * perSecond), pictures.Length) % pictures.Length];
    }
}

/// <summary>How far the lids are up, from 0 to 1. They never jump, and open also while time stands still.</summary>
public sealed class HeavyLids : Component
{
    public Sprite[] pictures = [];
    public float open, speed = 0.6f;

    float shown;

    protected override void Frame()
    {
        shown += Math.Clamp(open - shown, -speed * Time.Step, speed * Time.Step);
        Get<SpriteRenderer>()!.Sprite = pictures[(int)MathF.Round(shown * (pictures.Length - 1))];
    }
}

/// <summary>Swings a little to both sides of how it hung.</summary>
public sealed class Sways : Component
{
    public float degrees = 6, seconds = 6, late;

    float? start;

    protected override void Frame() => Object.LocalRotation = (start ??= Object.LocalRotation) + degrees * MathF.Sin((float)(Time.Now / seconds % 1 + late) * 2 * MathF.PI);
}

/// <summary>Turns slowly, for as long as anything drives it.</summary>
public sealed class Revolves : Component
{
    public float degreesPerSecond = 2, pace = 1;

    protected override void Frame() => Object.LocalRotation = (Object.LocalRotation + pace * degreesPerSecond * Time.Delta) % 360;
}
