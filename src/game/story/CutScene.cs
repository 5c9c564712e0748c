namespace LanternsBelow;

/// <summary>
/// Something that the player can only watch. The input comes back when it is over, and also when it is broken off: by a fault in it, or
/// because its place is left.
/// </summary>
public abstract class CutScene : Component
{
    const float CameraSpeed = 2, LongestWay = 8;

    readonly DesciptionKey skip;
    Action? then;

    protected CutScene() => skip = new(ActionDescriptionInputType.Back, 605) { Clicked = Skip };

    protected bool isShown { get; private set; }

    /// <summary>Whoever has seen enough goes on to its end.</summary>
    protected virtual bool IsSkippable => false;

    /// <param name="then">when the player can act again</param>
    protected void Show(IEnumerable<Wait> steps, Action? then = null)
    {
        (isShown, this.then) = (true, then);
        GamePlayStateManager.Inst?.DisableInput();
        StopRoutines();
        if (IsSkippable)
        {
            UIDescriptionInputPanel.instance?.ShowDescriptionsKey(skip);
            GlobalInputManager.interfaceActions.OnBack += Skip;
        }
        StartRoutine(Run(steps.GetEnumerator()));
    }

    void Skip()
    {
        StopRoutines();
        End();
        then?.Invoke();
    }

    IEnumerator<Wait> Run(IEnumerator<Wait> steps)
    {
        while (true)
        {
            bool goesOn;
            try
            {
                goesOn = steps.MoveNext();
            }
            catch
            {
                End();
                throw;
            }
            if (!goesOn) break;
            yield return steps.Current;
        }
        End();
        then?.Invoke();
    }

    /// <summary>The camera goes there, without the interface.</summary>
    protected static IEnumerable<Wait> LookAt(SceneObject target)
    {
        bool isThere = false;
        CameraManager.Instance!.FollowToObject(target, false, CameraSpeed, () => isThere = true, isHideUI: true);
        for (double end = Time.RealNow + LongestWay; !isThere && Time.RealNow < end;) yield return Wait.Frame;
    }

    /// <summary>Whatever was changed for the scene is put right again.</summary>
    protected virtual void Ended() { }

    void End()
    {
        if (!isShown) return;
        isShown = false;
        UIDescriptionInputPanel.instance?.HideDescriptions(skip);
        GlobalInputManager.interfaceActions.OnBack -= Skip;
        Ended();
        CameraManager.Instance?.FollowPlayer();
        GamePlayStateManager.Inst?.EnableInput();
        GlobalInputManager.SetActiveCursor(CursorType.Aim);
    }

    /// <summary>A screen that closes meanwhile gives the input back; and there is nothing to aim at, except in a dialog that belongs to it.</summary>
    protected override void LateFrame()
    {
        if (!isShown || Time.Scale == 0) return;
        GamePlayStateManager.Inst?.DisableInput();
        if (GlobalInputManager.currentCursorType != CursorType.None) GlobalInputManager.SetActiveCursor(CursorType.None);
    }

    protected override void SwitchedOff() => End();
}
