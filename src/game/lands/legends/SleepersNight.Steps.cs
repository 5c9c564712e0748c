namespace LanternsBelow;

/// <summary>What the scenes of a night are made of, beside the steps that all scenes have.</summary>
public abstract partial class SleepersNight
{
    const float LongestWait = 5; // seconds

    protected static IEnumerable<Wait> All(params IEnumerable<Wait>[] steps) => steps.SelectMany(it => it);

    protected static IEnumerable<Wait> Do(Action act)
    {
        act();
        yield break;
    }

    /// <summary>Waits, also while the scene has stopped the time.</summary>
    protected IEnumerable<Wait> Pause(float seconds)
    {
        yield return isFrozen ? Wait.RealSeconds(seconds) : Wait.Seconds(seconds);
    }

    /// <summary>Waits until something is so; but not for ever, in case it never is.</summary>
    protected static IEnumerable<Wait> Until(Func<bool> isSo)
    {
        double end = Time.RealNow + LongestWait;
        while (!isSo() && Time.RealNow < end) yield return Wait.Frame;
    }

    /// <summary>Moves the camera back to the hero, if there is one.</summary>
    protected static IEnumerable<Wait> LookBack(float speed = 2)
    {
        if (PlayerManager.instancePlayer is not { } hero) yield break;
        foreach (var it in LookAt(hero.Object, speed)) yield return it;
    }

    /// <summary>Fades to black at the end of a scene, and in again.</summary>
    protected IEnumerable<Wait> Darken() => InTheDark(() => { }, seconds: 0);
}
