namespace LanternsBelow;

/// <summary>The reflection or shadow of a sleeper on the floor. It follows the camera, and grows clearer the less is seen of the sleeper himself.</summary>
public sealed class FloorMirror : Component
{
    const float ShadowOpacity = 0.55f, ImageOpacity = 0.3f; // a clearer one would look like a head that lies there
    const float FadeHeight = 3, SideDistance = 6, LampWidth = 4.6f, LampHeight = 4; // tiles

    public SpriteRenderer sleeper = null!;
    public float eyes; // how many tiles the sleeper's eyes are above the lowest point of his picture
    public float edge = 2.4f; // how many tiles below the upper edge of the screen his eyes are mirrored
    public float? lamp; // how many tiles below him a lamp stands; the picture moves aside there, since the lamp would hide it

    protected override void LateFrame()
    {
        if (Camera.Main is not { } camera) return;
        float top = camera.Position.Y + camera.Size; // the upper edge of the screen
        float eyesAboveScreen = sleeper.Position.Y + eyes - top;
        Show(hidden: Math.Clamp(eyesAboveScreen / FadeHeight - 0.5f, 0, 1));
        float mirroredEyes = top - edge;
        float left = camera.View.Min.X + SideDistance, right = camera.View.Max.X - SideDistance;
        float x = Math.Clamp(sleeper.Position.X, left, Math.Max(left, right));
        // the picture is upside down, so its eyes are below its place
        Position = PixelHelper.SnapToPixel(new(x - AsideOfLamp(mirroredEyes), mirroredEyes + eyes));
    }

    /// <param name="hidden">how much of the sleeper's face cannot be seen, from 0 to 1</param>
    void Show(float hidden)
    {
        var picture = Get<SpriteRenderer>()!;
        picture.Enabled = hidden > 0;
        picture.Sprite = sleeper.Sprite;
        picture.Colour = picture.IsPlain ? Colour.Black with { A = ShadowOpacity * hidden } : Colour.White with { A = ImageOpacity * hidden };
    }

    /// <summary>Returns how far the picture moves to the left, so that the lamp does not hide the mirrored eyes.</summary>
    float AsideOfLamp(float mirroredEyes)
    {
        if (lamp == null) return 0;
        float distance = MathF.Abs(mirroredEyes - (sleeper.Position.Y - lamp.Value)); // between the mirrored eyes and the lamp, up or down
        return LampWidth * Math.Clamp(2 - 2 * distance / LampHeight, 0, 1); // all of it up to 2 tiles, none from 4 on
    }
}
