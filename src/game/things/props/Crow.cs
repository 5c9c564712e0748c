namespace LanternsBelow;

/// <summary>A crow that pecks now and then, and is gone when somebody comes too near.</summary>
public sealed class Crow : Component
{
    public float minPeckTime = 2, moveSpeed = 5, maxMovingTime = 2.5f, shyness = 2.6f;

    Animator animator = null!;
    double nextPeck, disableTime;
    bool activated;

    /// <summary>Flies away from whoever startled it, and up out of the light.</summary>
    public void StartFly()
    {
        activated = true;
        disableTime = Time.Now + maxMovingTime;
        Get<SpriteOrder>()?.sortingOrderTweak = 100;
        Get<SpriteRenderer>()!.FlipX = PlayerManager.instancePlayer!.Position.X > Position.X;
        animator.SetBool("Fly", true);
        SoundManager.PlayAt("effects/crow", Position, 0.5f);
    }

    protected override void Wake() => animator = Get<Animator>()!;
    protected override void SwitchedOn() => nextPeck = Time.Now + ShowDice.Real(minPeckTime, 2 * minPeckTime);

    protected override void Frame()
    {
        if (activated)
        {
            Position += new Vector2(Get<SpriteRenderer>()!.FlipX ? -1 : 1, 0.9f) * moveSpeed * Time.Delta;
            if (Time.Now >= disableTime) Object.Active = false;
        }
        else if (PlayerManager.instancePlayer is { } player && Vector2.Distance(player.Position, Position) < shyness) StartFly();
        else if (Time.Now >= nextPeck)
        {
            animator.SetTrigger("Rage");
            nextPeck = Time.Now + ShowDice.Real(minPeckTime, 2 * minPeckTime);
        }
    }
}
