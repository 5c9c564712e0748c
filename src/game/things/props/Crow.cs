namespace LanternsBelow;

/// <summary>A crow that pecks now and then, and flies away when the hero comes near.</summary>
public sealed class Crow : Component
{
    static readonly Vector2 flight = new(13, 11); // how many tiles the crow flies to the side, away from the hero, and upwards

    public float minPeckTime = 2; // seconds
    public float moveSpeed = 0.02f; // the share of its way that it flies in 1/60 of a second
    public float maxMovingTime = 2.5f; // seconds
    public float shyness = 2.6f; // tiles

    Animator animator = null!;
    Vector2 goal;
    double nextPeckAt, goneAt;
    bool isFlying;

    public void StartFly()
    {
        isFlying = true;
        goneAt = Time.Now + maxMovingTime;
        Get<SpriteOrder>()?.sortingOrderTweak = 100;
        bool isToTheLeft = PlayerManager.instancePlayer!.Position.X > Position.X;
        Get<SpriteRenderer>()!.FlipX = isToTheLeft;
        goal = Position + (isToTheLeft ? flight with { X = -flight.X } : flight);
        animator.SetBool("Fly", true);
        SoundManager.PlayAt("effects/crow", Position, 0.5f);
    }

    protected override void Wake() => animator = Get<Animator>()!;
    protected override void SwitchedOn() => nextPeckAt = Time.Now + ShowDice.Real(minPeckTime, 2 * minPeckTime);

    protected override void Frame()
    {
        if (isFlying)
        {
            Position += (goal - Position) * Math.Clamp(moveSpeed * Time.Delta * 60, 0, 1);
            if (Time.Now >= goneAt) Object.Active = false;
        }
        else if (PlayerManager.instancePlayer is { } player && Vector2.Distance(player.Position, Position) < shyness) StartFly();
        else if (Time.Now >= nextPeckAt)
        {
            animator.SetTrigger("Rage");
            nextPeckAt = Time.Now + ShowDice.Real(minPeckTime, 2 * minPeckTime);
        }
    }
}
