namespace LanternsBelow;

/// <summary>Starts an animation at a random time, so that equal things do not move in step.</summary>
public sealed class AnimationDelay : Component
{
    public float delayRange = 2;
    public Animator? animator;

    protected override void SwitchedOn()
    {
        animator ??= Get<Animator>();
        StopRoutines();
        if (animator != null) StartRoutine(Begin(animator));
    }

    IEnumerator<Wait> Begin(Animator animator)
    {
        animator.Enabled = false;
        yield return Wait.Seconds(ShowDice.Real(0, delayRange));
        animator.Enabled = true;
    }
}
