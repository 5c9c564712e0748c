namespace LanternsBelow;

/// <summary>Lets an animation begin a little later, so that ten torches do not burn in step.</summary>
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
