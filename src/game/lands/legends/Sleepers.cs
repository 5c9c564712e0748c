namespace LanternsBelow;

/// <summary>Builds a sleeping god, who is larger than a room, from pictures of his limbs. All of them stand on the same point of the ground.</summary>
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
    public static void LoopPictures(this SceneObject it, string sheet, string name, float perSecond, float pause = 0)
    {
        var all = Sheet.Load("world/" + sheet).Sprites;
        Sprite[] pictures = [.. Enumerable.Range(0, 99).TakeWhile(i => all.Find(name + i) != null).Select(i => all[name + i])];
        it.Add(new AnimationLoop { sprites = [.. pictures, .. Enumerable.Repeat(pictures[0], (int)(pause * perSecond))], timeDelay = 1 / perSecond });
    }

    /// <summary>Shows the sleeper on the floor while the camera cannot show him: as a reflection, or as a shadow.</summary>
    /// <param name="eyes">how many tiles his eyes are above the lowest point of his picture</param>
    /// <param name="edge">how many tiles below the upper edge of the screen his eyes are mirrored</param>
    /// <param name="lamp">how many tiles below him a lamp stands; the reflection moves aside there, since the lamp would hide it</param>
    public static void AddFloorMirror(this SceneObject it, SpriteRenderer sleeper, float eyes, float edge = 2.4f, bool isShadow = false, float? lamp = null)
    {
        var image = it.AddChild("Mirrored");
        image.Add(new SpriteRenderer { SortingLayer = Sorting.Floor, Order = 5, FlipY = true, Glow = isShadow ? 0 : 0.75f, IsPlain = isShadow });
        image.Add(new FloorMirror { sleeper = sleeper, eyes = eyes, edge = edge, lamp = lamp });
    }

    /// <summary>Covers an area of the ground with a picture.</summary>
    /// <param name="at">its lower left corner</param>
    public static SpriteRenderer AddTiled(this SceneObject it, string picture, Vector2 at, Vector2 size, int order) => it.AddChild(picture, at)
        .Add(new SpriteRenderer { Sprite = StoryThings.Picture(picture).FromCorner(), Tiled = size, SortingLayer = Sorting.Floor, Order = order });

    /// <summary>Returns the picture with its pivot in its lower left corner.</summary>
    public static Sprite FromCorner(this Sprite picture) => picture with { Pivot = new(0, picture.Height) };
}

/// <summary>The reflection or shadow of a sleeper on the floor. It follows the camera, and grows clearer the less is seen of the sleeper himself.</summary>
public sealed class FloorMirror : Component
{
    const float ShadowOpacity = 0.55f, ImageOpacity = 0.3f; // a clearer one would look like a head that lies there
    const float FadeHeight = 3, SideDistance = 6, LampWidth = 4.6f, LampHeight = 4; // tiles

    public SpriteRenderer sleeper = null!;
    public float eyes, edge;
    public float? lamp;

    protected override void LateFrame()
    {
        if (Camera.Main is not { } camera) return;
        var picture = Get<SpriteRenderer>()!;
        var place = sleeper.Position;
        float top = camera.Position.Y + camera.Size; // the upper edge of the screen
        float mirroredEyes = top - edge; // the height at which the eyes are mirrored
        float eyesAbove = place.Y + eyes - top; // how far the sleeper's eyes are above the screen
        float hidden = Math.Clamp(eyesAbove / FadeHeight - 0.5f, 0, 1); // how much of his face cannot be seen, from 0 to 1
        picture.Enabled = hidden > 0;
        picture.Sprite = sleeper.Sprite;
        picture.Colour = picture.IsPlain ? Colour.Black with { A = ShadowOpacity * hidden } : Colour.White with { A = ImageOpacity * hidden };
        float left = camera.View.Min.X + SideDistance, right = camera.View.Max.X - SideDistance;
        float x = Math.Clamp(place.X, left, Math.Max(left, right));
        // the picture is upside down, so its eyes are below its place
        Position = PixelHelper.SnapToPixel(new(x - AsideOfLamp(mirroredEyes), mirroredEyes + eyes));
    }

    /// <summary>Returns how far the picture moves to the left, so that the lamp does not hide the mirrored eyes.</summary>
    float AsideOfLamp(float mirroredEyes)
    {
        if (lamp == null) return 0;
        float distance = MathF.Abs(mirroredEyes - (sleeper.Position.Y - lamp.Value)); // between the mirrored eyes and the lamp, up or down
        return LampWidth * Math.Clamp(2 - 2 * distance / LampHeight, 0, 1); // all of it up to 2 tiles, none from 4 on
    }
}
