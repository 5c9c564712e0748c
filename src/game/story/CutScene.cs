namespace LanternsBelow;

/// <summary>
/// Something that the player can only watch. The input comes back when it is over, and also when it is broken off: by a fault in it, or
/// because its place is left. A newer scene takes over at once, and gives the input back for both. The hero cannot be hurt meanwhile.
/// </summary>
public abstract class CutScene : Component
{
    const float CameraSpeed = 2, LongestWay = 8, LongestFade = 3;

    /// <summary>How many times as fast a scene runs on when the player skips it.</summary>
    const int Hurry = 12;

    ScreenKeys? keys;
    Action? then;
    bool isDark, isHurried;

    /// <summary>Whether the scene is under way, from its first step to its last. It is shown only while the hero lives.</summary>
    protected bool isGoing { get; private set; }
    protected bool isShown { get; private set; }
    protected bool isFrozen { get; private set; }

    /// <summary>Whether the player can end it at once. Other scenes only run faster then, since things happen in them that must happen.</summary>
    protected virtual bool IsSkippable => false;

    static bool isHeroDead => PlayerManager.instancePlayer is { isDead: true };

    /// <param name="then">when the player can act again</param>
    protected void Show(IEnumerable<Wait> steps, Action? then = null)
    {
        this.then += then;
        StopRoutines();
        isGoing = true;
        if (!Object.IsActiveInScene) // the hero left the room before the scene began
        {
            End(isLeft: true);
            return;
        }
        if (!isHeroDead) Take();
        StartRoutine(Run(steps.GetEnumerator()));
    }

    void Take()
    {
        if (MiniMap.instance is { IsShowing: true }) MiniMap.Close(); // the map does not stop the time, and would hide the scene
        GamePlayStateManager.Inst?.DisableInput();
        if (isShown) return;
        isShown = true;
        PlayerManager.instancePlayer?.unhurtBy.Set(this, true);
        keys ??= Object.Add(new ScreenKeys { Back = Leave, Hints = { new(ActionDescriptionInputType.Back, Texts.Skip) { Clicked = Leave } } });
        keys.Enabled = true;
    }

    /// <summary>Ends the scene, but not in the same frame: the hero, who may act again then, would take the same press for a wish to pause.</summary>
    void Leave()
    {
        if (!IsSkippable)
        {
            isHurried = true;
            return;
        }
        StopRoutines();
        StartRoutine(EndSoon());

        IEnumerator<Wait> EndSoon()
        {
            yield return Wait.Frame;
            End();
        }
    }

    protected void Skip()
    {
        StopRoutines();
        End();
    }

    IEnumerator<Wait> Run(IEnumerator<Wait> steps)
    {
        while (isHeroDead) yield return Wait.Frame; // if the hero died in the moment in which the scene was to begin, it waits until he has risen
        Take();
        while (true)
        {
            bool goesOn = false;
            try
            {
                goesOn = steps.MoveNext();
            }
            finally
            {
                if (!goesOn) End();
            }
            if (!goesOn) break;
            yield return steps.Current;
        }
    }

    /// <summary>Moves the camera there, without the interface.</summary>
    protected static IEnumerable<Wait> LookAt(SceneObject target, float speed = CameraSpeed)
    {
        bool isThere = false;
        CameraManager.Instance!.FollowToObject(target, isUnlim: false, speed, () => isThere = true, isHideUI: true);
        for (double end = Time.RealNow + LongestWay; !isThere && Time.RealNow < end;) yield return Wait.Frame;
    }

    /// <summary>Lets it grow dark, does something, and lets the player see again so many seconds later.</summary>
    protected IEnumerable<Wait> InTheDark(Action act, float seconds)
    {
        while (isHeroDead) yield return Wait.Frame; // a hero who is about to rise elsewhere is not moved
        bool isBlack = false;
        UIFade.Behind(Colour.Black, () => isBlack = true);
        isDark = true;
        if (!isGoing) // a room change had begun, and is over now
        {
            Brighten();
            yield break;
        }
        for (double end = Time.RealNow + LongestFade; !isBlack && Time.RealNow < end;) yield return Wait.Frame;
        if (!isHeroDead) act();
        yield return Wait.Seconds(seconds);
        Brighten();
    }

    void Brighten()
    {
        if (isDark) UIFade.Instance?.FadeOut(null);
        isDark = false;
    }

    /// <summary>Stops time for everybody but the camera, until the scene ends.</summary>
    protected void Freeze()
    {
        isFrozen = true;
        Time.Scale = 0;
    }

    /// <summary>Puts right again whatever was changed for the scene.</summary>
    protected virtual void Ended() { }

    void End(bool isLeft = false)
    {
        var next = then;
        then = null;
        if (!isGoing) return;
        isGoing = false;
        Ended();
        if (isShown) HandBack();
        if (!isLeft) next?.Invoke();
    }

    void HandBack()
    {
        isShown = isHurried = false;
        Scene.Pace = 1;
        PlayerManager.instancePlayer?.unhurtBy.Set(this, false);
        if (isFrozen)
        {
            isFrozen = false;
            Time.Scale = 1;
        }
        Brighten();
        keys?.Enabled = false;
        CameraManager.Instance?.FollowPlayer();
        if (!isHeroDead) GamePlayStateManager.Inst?.EnableInput();
        GlobalInputManager.SetActiveCursor(CursorType.Aim);
    }

    /// <summary>
    /// Keeps the input away, since a screen that closes meanwhile gives it back; and the cursor, except in a dialog that belongs to the scene.
    /// </summary>
    protected override void LateFrame()
    {
        if (!isShown) return;
        bool isCovered = Time.Scale == 0 && !isFrozen; // by a page, which has keys of its own
        keys?.Enabled = !isCovered && !isHurried;
        Scene.Pace = isHurried && !isCovered ? Hurry : 1;
        if (isCovered) return;
        GamePlayStateManager.Inst?.DisableInput();
        if (GlobalInputManager.currentCursorType != CursorType.None) GlobalInputManager.SetActiveCursor(CursorType.None);
    }

    protected override void SwitchedOff() => End(isLeft: true);
}
