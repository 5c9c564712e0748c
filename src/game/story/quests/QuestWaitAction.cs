/*
 * Compares a due time with the clock in each frame, and calls OnWait when it is reached.
 */
namespace LanternsBelow;

/// <summary>A timer that stands still in a pause.</summary>
public sealed class QuestWaitAction : Component
{
    public float waitSeconds, addRandomSeconds;
    public bool isLoop;
    public Action OnWait = () => { };

    double timePlayAction;
    bool isWait;

    public void StartWait()
    {
        if (isWait) return;
        timePlayAction = Time.Now + waitSeconds + Rng.Real(0, addRandomSeconds);
        isWait = true;
    }

    protected override void SwitchedOn()
    {
        if (isLoop) StartWait();
    }

    protected override void Frame()
    {
        if (!isWait || Time.Now < timePlayAction) return;
        // Cleared before OnWait, so that the action can call StartWait itself; the loop's own call
        // then changes nothing.
        isWait = false;
        OnWait();
        if (isLoop) StartWait();
    }
}
