namespace LanternsBelow;

/// <summary>What scenes are made of: the camera looks at a thing, the screen turns black, time stands still. When the scene ends, all this is undone.</summary>
public abstract partial class CutScene
{
    const float CameraSpeed = 2; // times the distance that is left, in a second
    const float MostCameraTime = 8, MostFadeTime = 3; // seconds

    bool isDark; // whether the screen is black

    /// <summary>Whether time stands still for the scene.</summary>
    protected bool isFrozen { get; private set; }

    /// <summary>Moves the camera to a thing, and hides the interface.</summary>
    protected static IEnumerable<Wait> LookAt(SceneObject target, float speed = CameraSpeed)
    {
        bool isThere = false;
        CameraManager.Instance!.FollowToObject(target, isUnlim: false, speed, () => isThere = true, isHideUI: true);
        double end = Time.RealNow + MostCameraTime;
        while (!isThere && Time.RealNow < end) yield return Wait.Frame;
    }

    /// <summary>Fades to black, does something, and fades in again so many seconds later.</summary>
    protected IEnumerable<Wait> InTheDark(Action act, float seconds)
    {
        while (isHeroDead) yield return Wait.Frame; // a hero who is being revived must not be moved
        bool isBlack = false;
        UIFade.Behind(Colour.Black, () => isBlack = true);
        isDark = true;
        if (!isGoing) // a change of rooms was waiting for black: this fade has completed it at once, which ended the scene
        {
            Brighten();
            yield break;
        }
        double end = Time.RealNow + MostFadeTime;
        while (!isBlack && Time.RealNow < end) yield return Wait.Frame;
        if (!isHeroDead) act();
        yield return Wait.Seconds(seconds);
        Brighten();
    }

    void Brighten()
    {
        if (isDark) UIFade.Instance?.FadeOut(null);
        isDark = false;
    }

    /// <summary>Stops time for all but the camera, until the scene ends.</summary>
    protected void Freeze()
    {
        isFrozen = true;
        Time.Scale = 0;
    }

    void Unfreeze()
    {
        if (isFrozen) Time.Scale = 1;
        isFrozen = false;
    }
}
