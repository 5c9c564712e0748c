namespace LanternsBelow;

/// <summary>The two paintings of an act: one hangs behind the stage, and the other lies on it.</summary>
public sealed record Scenery(Sprite Backdrop, Sprite Cloth);

/// <summary>A curtain that falls over the painted canvas behind the stage. When it rises, another hangs there.</summary>
public sealed class StageCurtain : Component
{
    const float FallTime = 0.6f, RiseTime = 0.9f; // seconds
    const float Width = 22, Height = 5.25f; // tiles

    public SpriteRenderer curtain = null!, backdrop = null!, cloth = null!;

    /// <summary>Lets the curtain fall, changes the paintings, and raises it again.</summary>
    /// <param name="behind">called while the curtain hides the stage</param>
    public IEnumerable<Wait> Change(Scenery scene, Action behind)
    {
        SoundManager.PlayAt("effects/curtain", Position);
        yield return Wait.DuringReal(FallTime, Hang);
        backdrop.Sprite = scene.Backdrop;
        cloth.Sprite = scene.Cloth;
        behind();
        yield return Wait.Seconds(0.3f);
        SoundManager.PlayAt("effects/curtain", Position, 0.6f);
        yield return Wait.DuringReal(RiseTime, t => Hang(1 - t));
    }

    /// <param name="down">the part of the canvas that it covers, from 0 to 1</param>
    void Hang(float down)
    {
        float height = Height * down * (2 - down);
        cloth.Dissolve = down;
        curtain.Enabled = down > 0;
        curtain.Tiled = new(Width, Math.Max(0.1f, height));
        curtain.Object.LocalPosition = new(0, Height - height);
    }
}

/// <summary>A trapdoor that opens for a moment when an enemy comes up.</summary>
public sealed class Trapdoor : Component
{
    const float OpenTime = 1.6f; // seconds

    public Sprite open = null!, shut = null!;

    public void Open()
    {
        StopRoutines();
        Show(open);
        After(OpenTime, () => Show(shut));
        SoundManager.PlayAt("effects/trapdoor", Position);
    }

    void Show(Sprite picture) => Get<SpriteRenderer>()!.Sprite = picture;
}

/// <summary>Lets the things of an act rise out of the stage.</summary>
public sealed class StageSet : Component
{
    const float RiseTime = 0.7f; // seconds

    protected override void FirstFrame()
    {
        var pictures = Object.AllBelow<SpriteRenderer>();
        StartRoutine(Wait.During(RiseTime, t => pictures.ForEach(it => it.Dissolve = 1 - t)));
    }
}

/// <summary>A thing that stops an enemy who leaps into it, once, and dazes him.</summary>
public sealed class StopsLeaps : Component
{
    const float Near = 0.9f; // tiles
    const float DazeTime = 2; // seconds

    protected override void Frame()
    {
        foreach (var it in ZoneManager.instance!.actualRoom!.enemyList)
            if (it.isLeaping && Vector2.Distance(it.Position, Position) < Near)
            {
                it.Daze(DazeTime);
                SoundManager.PlayAt("effects/break_wood", Position);
                Blast.Show(HitEffects.Splinters, Position + new Vector2(0, 0.5f));
                Object.Destroy();
                ZoneManager.instance.AdjustNavMaps();
                return;
            }
    }
}

/// <summary>A pair of eyes in the stalls, which follow the hero and blink.</summary>
public sealed class LooksOn : Component
{
    const float BlinkTime = 0.14f; // seconds

    public Sprite open = null!, shut = null!;
    public float every = 5; // seconds from one blink to the next

    Vector2? place; // of eyes that look straight ahead

    protected override void Frame()
    {
        var from = place ??= Object.LocalPosition;
        if (PlayerManager.instancePlayer is not { } hero) return;
        Object.LocalPosition = from + PixelHelper.SnapToPixel(0.07f * (hero.Position - Position).Normalized());
        Get<SpriteRenderer>()!.Sprite = Time.Now % every < BlinkTime ? shut : open;
    }
}
