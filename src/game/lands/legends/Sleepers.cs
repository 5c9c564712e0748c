namespace LanternsBelow;

/// <summary>Builds a sleeper, who is larger than a room, from pictures of his limbs. All of them stand on the same point of the ground.</summary>
public static class Sleepers
{
    /// <summary>Adds a limb. One with a higher order is drawn in front.</summary>
    /// <param name="breath">how many pixels it rises with each breath</param>
    /// <param name="late">the part of a breath by which it is later than others, from 0 to 1</param>
    public static SceneObject AddLimb(this SceneObject it, string sheet, string picture, int order, float breath = 0, float late = 0,
        float glow = 0.12f, Colour? colour = null)
    {
        var part = it.AddChild(picture);
        part.Add(new SpriteRenderer
        {
            Sprite = Sheet.Load("world/" + sheet).Sprites[picture], SortingLayer = Sorting.Player, Glow = glow, Colour = colour ?? Colour.White,
        });
        part.Add(new SpriteOrder { sortingOrderTweak = order, referenceSceneObject = it });
        if (breath != 0) part.Add(new Breathes { height = breath, late = late });
        return part;
    }

    /// <summary>Shows all pictures whose names are this name and a number, one after the other, again and again.</summary>
    /// <param name="pause">seconds between the last picture and the first</param>
    public static void Stirring(this SceneObject it, string sheet, string name, float perSecond, float pause = 0)
    {
        var all = Sheet.Load("world/" + sheet).Sprites;
        Sprite[] pictures = [.. Enumerable.Range(0, 99).Select(i => name + i).TakeWhile(all.ContainsKey).Select(i => all[i])];
        it.Add(new AnimationLoop { sprites = [.. pictures, .. Enumerable.Repeat(pictures[0], (int)(pause * perSecond))], timeDelay = 1 / perSecond });
    }

    /// <summary>Shows him on the floor below him: as a reflection, or as a shadow.</summary>
    /// <param name="eyes">how far they are above the point that his picture stands on, and how far they are seen from the upper edge when he himself is
    /// not</param>
    /// <param name="lamp">how far before him something stands that would hide his image: it lies beside that</param>
    public static void AddFloorMirror(this SceneObject it, SpriteRenderer him, float eyes, float edge = 2.4f, bool isShadow = false, float? lamp = null)
    {
        var image = it.AddChild("Mirrored");
        image.Add(new SpriteRenderer { SortingLayer = Sorting.Floor, Order = 5, FlipY = true, Glow = isShadow ? 0 : 0.75f, IsPlain = isShadow });
        image.Add(new FloorMirror { him = him, eyes = eyes, edge = edge, lamp = lamp });
    }

    /// <summary>Returns the picture with its pivot in its lower left corner.</summary>
    public static Sprite FromCorner(this Sprite picture) => picture with { Pivot = new(0, picture.Height) };
}

/// <summary>The reflection or shadow of a sleeper on the floor. It follows the camera, and grows clearer the less is seen of the sleeper himself.</summary>
public sealed class FloorMirror : Component
{
    /// <summary>How clearly his shadow is seen, and his image: any clearer, it is a head that lies there.</summary>
    const float ShadowStrength = 0.55f, ImageStrength = 0.3f;

    const float FadeHeight = 3, SideDistance = 6, LampWidth = 4.6f, LampHeight = 4;

    public SpriteRenderer him = null!;
    public float eyes, edge;
    public float? lamp;

    protected override void LateFrame()
    {
        if (Camera.Main is not { } camera) return;
        var (picture, place, top) = (Get<SpriteRenderer>()!, him.Position, camera.Position.Y + camera.Size);
        float hidden = Math.Clamp((place.Y + eyes - top) / FadeHeight - 0.5f, 0, 1);
        picture.Enabled = hidden > 0;
        picture.Sprite = him.Sprite;
        picture.Colour = picture.IsPlain ? Colour.Black with { A = ShadowStrength * hidden } : Colour.White with { A = ImageStrength * hidden };
        var (left, right) = (camera.View.Min.X + SideDistance, camera.View.Max.X - SideDistance);
        float aside = place.Y - lamp is { } foot ? LampWidth * Math.Clamp(2 - 2 * MathF.Abs(top - edge - foot) / LampHeight, 0, 1) : 0;
        Position = PixelHelper.SnapToPixel(new(Math.Clamp(place.X, left, Math.Max(left, right)) - aside, top - edge + eyes));
    }
}
