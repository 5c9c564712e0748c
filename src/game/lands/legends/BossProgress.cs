namespace LanternsBelow;

/// <summary>Directs a fight against one of five sleeping gods, who cannot be hurt, and knows how much of its time has passed.</summary>
public abstract class BossProgress : CutScene
{
    const float LongestAnimation = 5; // seconds

    string? lastEvent;

    /// <summary>The part of the time that has passed, from 0 to 1.</summary>
    public abstract float getProgrees { get; }

    /// <summary>Moves the camera back to the hero, if there is one.</summary>
    protected static IEnumerable<Wait> LookBack(float speed = 2)
    {
        if (PlayerManager.instancePlayer is not { } hero) yield break;
        foreach (var it in LookAt(hero.Object, speed)) yield return it;
    }

    protected IEnumerable<Wait> Pause(float seconds)
    {
        yield return isFrozen ? Wait.RealSeconds(seconds) : Wait.Seconds(seconds);
    }

    /// <summary>Starts an animation, and waits until it tells that it is done; but not for ever, in case it never does.</summary>
    protected IEnumerable<Wait> Until(string animationEvent, Action act)
    {
        lastEvent = null;
        act();
        double end = Time.RealNow + LongestAnimation;
        while (lastEvent != animationEvent && Time.RealNow < end) yield return Wait.Frame;
    }

    /// <summary>Ends the wait of <see cref="Until"/> for this event.</summary>
    public void Hear(string animationEvent) => lastEvent = animationEvent;

    protected static IEnumerable<Wait> Do(Action act)
    {
        act();
        yield break;
    }

    protected static IEnumerable<Wait> All(params IEnumerable<Wait>[] steps) => steps.SelectMany(it => it);
}
