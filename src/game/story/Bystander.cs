namespace LanternsBelow;

/// <summary>A person who is no enemy. He stands still, and walks straight to where a scene sends him.</summary>
public sealed class Bystander : Component
{
    public Sprite? standing; // the picture of the person while he stands; without it his idle clip is played
    public float pace = 1.5f; // tiles a second

    Animator anim = null!;
    SpriteRenderer picture = null!;
    Vector2 goal;
    Action? then;

    public bool isWalking { get; private set; }

    public static Bystander AddTo(SceneObject it, string creature, Sprite? standing = null)
    {
        it.AddStandingSprite();
        it.Add(new Animator(new("creatures/" + creature)));
        return it.Add(new Bystander { standing = standing });
    }

    public void WalkTo(Vector2 place, Action? then = null)
    {
        goal = place;
        this.then = then;
        isWalking = true;
        anim.Enabled = true;
        anim.SetBool("Idle", false);
        anim.SetBool("Move", true);
        picture.FlipX = place.X < Position.X;
    }

    public void Stand()
    {
        isWalking = false;
        anim.SetBool("Move", false);
        anim.SetBool("Idle", true);
        if (standing == null) return;
        anim.Enabled = false;
        picture.Sprite = standing;
        picture.FlipX = false;
    }

    protected override void Wake()
    {
        anim = Get<Animator>()!;
        picture = Get<SpriteRenderer>()!;
    }

    protected override void FirstFrame()
    {
        if (!isWalking) Stand();
    }

    protected override void Frame()
    {
        if (!isWalking) return;
        Position = Position.Towards(goal, pace * Time.Delta);
        if (Position != goal) return;
        Stand();
        then?.Invoke();
    }
}
