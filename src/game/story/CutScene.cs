namespace LanternsBelow;

/// <summary>A scene that the player can only watch. The hero cannot be hurt meanwhile. The input comes back however the scene ends.</summary>
public abstract partial class CutScene : Component
{
    const int HurriedPace = 12; // times the usual pace

    Action? then; // what follows the scene
    ScreenKeys? keys;
    bool isHurried; // whether the scene runs faster, since the player has tried to skip it

    /// <summary>Whether the scene has begun and is not over.</summary>
    protected bool isGoing { get; private set; }

    /// <summary>Whether the scene has the player's input, and keeps the hero from harm. It has not yet while it waits for a dead hero to rise.</summary>
    protected bool isShown { get; private set; }

    /// <summary>Whether the player can end the scene at once. Other scenes only run faster if he tries, since things happen in them that must happen.</summary>
    protected virtual bool IsSkippable => false;

    static bool isHeroDead => PlayerManager.instancePlayer is { isDead: true };

    /// <param name="then">called when the player can act again</param>
    protected void Show(IEnumerable<Wait> steps, Action? then = null)
    {
        this.then += then; // what was to follow a replaced scene follows this one
        StopRoutines(); // a newer scene replaces the last one
        isGoing = true;
        if (Object.IsActiveInScene) StartRoutine(Run(steps.GetEnumerator()));
        else End(isLeft: true); // the hero left the room before the scene began
    }

    IEnumerator<Wait> Run(IEnumerator<Wait> steps)
    {
        while (isHeroDead) yield return Wait.Frame; // if the hero died in the moment in which the scene was to begin, it waits until he has risen
        TakeInput();
        while (HasNext()) yield return steps.Current;
        End();

        bool HasNext()
        {
            try
            {
                return steps.MoveNext();
            }
            catch
            {
                End(); // or the player would never get his input back
                throw;
            }
        }
    }

    void TakeInput()
    {
        if (MiniMap.instance is { IsShowing: true }) MiniMap.Close(); // the map does not stop the time, and would hide the scene
        GamePlayStateManager.Inst?.DisableInput();
        if (isShown) return;
        isShown = true;
        PlayerManager.instancePlayer?.unhurtBy.Set(this, true);
        keys ??= Object.Add(new ScreenKeys { Back = SkipOrHurry, Hints = { new(ActionDescriptionInputType.Back, Texts.Skip) { Clicked = SkipOrHurry } } });
        keys.Enabled = true;
    }

    /// <summary>Takes input and cursor away in each frame, since a screen that closes gives them back. A dialog in the scene keeps the cursor.</summary>
    protected override void LateFrame()
    {
        if (!isShown) return;
        bool isCovered = Time.Scale == 0 && !isFrozen; // by a screen, which has keys of its own
        keys?.Enabled = !isCovered && !isHurried;
        Scene.Pace = isHurried && !isCovered ? HurriedPace : 1;
        if (isCovered) return;
        GamePlayStateManager.Inst?.DisableInput();
        if (GlobalInputManager.currentCursorType != CursorType.None) GlobalInputManager.SetActiveCursor(CursorType.None);
    }

    /// <summary>Ends the scene in the next frame: in this one, the same key would also pause the game. If it cannot be skipped, it runs faster.</summary>
    void SkipOrHurry()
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

    /// <summary>Ends the scene at once, whether the player could skip it or not.</summary>
    protected void Skip()
    {
        StopRoutines();
        End();
    }

    protected override void SwitchedOff() => End(isLeft: true);

    /// <param name="isLeft">the hero has left the room, so what should follow the scene does not happen</param>
    void End(bool isLeft = false)
    {
        var next = then;
        then = null;
        if (!isGoing) return;
        isGoing = false;
        Ended();
        if (isShown) GiveInputBack();
        if (!isLeft) next?.Invoke();
    }

    /// <summary>Undoes what was changed for the scene.</summary>
    protected virtual void Ended() { }

    void GiveInputBack()
    {
        isShown = isHurried = false;
        Scene.Pace = 1;
        PlayerManager.instancePlayer?.unhurtBy.Set(this, false);
        Unfreeze();
        Brighten();
        keys?.Enabled = false;
        CameraManager.Instance?.FollowPlayer();
        if (!isHeroDead) GamePlayStateManager.Inst?.EnableInput();
        GlobalInputManager.SetActiveCursor(CursorType.Aim);
    }
}
