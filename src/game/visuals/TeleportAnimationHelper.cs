namespace LanternsBelow;

/// <summary>A column of light in which a figure vanishes or appears. It calls back when it hides the figure, and at its end.</summary>
public sealed class TeleportAnimationHelper : Component
{
    const int Frames = 10, FrameOfTrigger = 5;
    const float FrameTime = 0.08f;

    public static readonly Template Template = new("Effects/Teleportation", it =>
    {
        it.Add(new SpriteRenderer { Sprite = Picture(0), SortingLayer = Sorting.Effects });
        it.AddChild("Light", at: new(0, 0.8f)).Add(new Lamp { Colour = new(0.5f, 1.6f, 1.2f), Radius = 4.5f, Height = 1 });
        it.Add<TeleportAnimationHelper>();
    });

    public Action? animationTrigger, animationEnd;

    public void AnimationTrigger() => animationTrigger?.Invoke();
    public void AnimationEnd() => animationEnd?.Invoke();

    /// <summary>A picture of the column, with its ring around the feet.</summary>
    static Sprite Picture(int frame) => StoryThings.Picture($"teleport_{frame}") with { Pivot = new(32, 95) };

    protected override void SwitchedOn()
    {
        StartRoutine(Play());

        IEnumerator<Wait> Play()
        {
            var picture = Get<SpriteRenderer>()!;
            yield return Wait.Frame; // the caller sets its callback after it has made this
            for (int frame = 0; frame < Frames; frame++)
            {
                picture.Sprite = Picture(frame);
                if (frame == FrameOfTrigger) AnimationTrigger();
                yield return Wait.RealSeconds(FrameTime);
            }
            AnimationEnd();
            if (!Object.IsDestroyed) Object.Destroy();
        }
    }
}
