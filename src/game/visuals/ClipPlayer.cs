namespace LanternsBelow;

/// <summary>Plays a clip on the sprite of its object: once, in a loop, or backwards. For things without other animations.</summary>
public sealed class ClipPlayer : Component
{
    SpriteRenderer renderer = null!;
    float position; // in the clip, in pictures
    bool isReversed, isOver;

    public Clip? Clip { get; private set; }
    public int Shown => (int)position; // the number of the picture that is seen, from 0
    public Action? Finished; // called at the end of a clip that is no loop; its last picture stays

    public void Play(Clip clip, bool isReversed = false)
    {
        Clip = clip;
        this.isReversed = isReversed;
        position = 0;
        isOver = false;
        Show();
    }

    public void Restart()
    {
        if (Clip != null) Play(Clip);
    }

    protected override void Wake()
    {
        renderer = Get<SpriteRenderer>()!;
        Show();
    }

    protected override void Animate()
    {
        if (isOver || Clip == null) return;
        position += Time.Delta * Clip.FramesPerSecond;
        if (position >= Clip.Frames[0].Length && !Clip.IsLoop)
        {
            isOver = true;
            Finished?.Invoke();
        }
        else Show();
    }

    void Show()
    {
        if (renderer == null || Clip?.Frames[0] is not { Length: > 0 } frames) return;
        int frame = (int)position % frames.Length;
        renderer.Sprite = frames[isReversed ? frames.Length - 1 - frame : frame];
    }
}

/// <summary>Plays its clip when it comes out of the pool, and then returns there.</summary>
public sealed class ShortView : Component
{
    protected override void Wake() => Get<ClipPlayer>()!.Finished = () => ZoneManager.instance?.pool.ReturnObject(Object);
    protected override void SwitchedOn() => Get<ClipPlayer>()!.Restart();
}
