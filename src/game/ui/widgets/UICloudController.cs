namespace LanternsBelow;

/// <summary>A picture that drifts from one place to another, again and again.</summary>
public sealed class UICloudController : Component
{
    public Rect? rcTransform;
    public Vector2 startPosition, finishPosition;
    public float speed = 8;

    /// <summary>Builds a cloud that drifts to the left.</summary>
    /// <param name="at">its first place, in pixels from the upper left corner</param>
    public static void Build(SceneObject sky, Vector2 at)
    {
        var cloud = Sheet.Load("interface/front").Sprites["cloud"];
        var image = sky.AddImage("Cloud", cloud, Panels.Pixels(at.X, at.Y, cloud.Width, cloud.Height));
        float height = image.Rect.Offset.Y;
        image.Object.Add(new UICloudController
        {
            startPosition = new(Canvas.Screen.Size.X, height), finishPosition = new(-cloud.Width * Canvas.Pixel, height),
        });
    }

    protected override void Wake() => rcTransform ??= Get<Rect>();

    protected override void Frame()
    {
        rcTransform!.Offset = rcTransform.Offset.Towards(finishPosition, speed * Time.Step);
        if (rcTransform.Offset == finishPosition) rcTransform.Offset = startPosition;
    }
}
