using static LanternsBelow.StoryThings;

namespace LanternsBelow;

/// <summary>
/// The hero's mirror image on the stage, which moves and strikes with him. Only it can break his own altar. Each time that the altar loses a face, the image
/// moves in another way.
/// </summary>
public sealed class Counterpart : Component
{
    /// <summary>How far up the stage the looking glass would stand; and how far to the side he is hung, and can go.</summary>
    const float MirrorLine = 6.3f, SideDistance = 7, WingDistance = 13;

    const float Reach = 1.5f, BlowDelay = 0.3f, Speed = 14;

    /// <summary>What his blows do in a second, so that a knife and a rifle are worth the same; and the seconds that count between two of them.</summary>
    const float Strength = 11, LongestPause = 1.4f, ShortestPause = 0.4f;

    /// <summary>How much of the stage the picture must hold, from the stalls to the canvas.</summary>
    const float Depth = 15;

    public NyarlothotepAltar altar = null!;

    /// <summary>Called when it has struck the altar.</summary>
    public Action OnStrike = () => { };

    UnitPlayer? hero;
    SpriteRenderer figure = null!, thread = null!;
    Animator animator = null!;
    string blow = "";
    double last;
    float aside;
    int way = 1;

    /// <summary>Where the hero stands when the other one is at the altar.</summary>
    public Vector2 mark => altar.Position - new Vector2(way * aside, 10.1f);

    public static Counterpart Add(SceneObject to, string picture, string blow, NyarlothotepAltar altar)
    {
        var it = to.AddChild("Counterpart", new(14, MirrorLine));
        var figure = it.AddStandingSprite();
        var animator = it.Add(new Animator(new("creatures/" + picture)));
        it.AddChild("Limelight", new(0, 0.6f)).Add(new Lamp { Colour = new(1.3f, 1.1f, 0.85f), Radius = 3, Height = 1.6f, HasShadows = false });
        var thread = it.AddChild("String", new(0, 1.75f))
            .Add(new SpriteRenderer { Sprite = Picture("understudy/string"), Tiled = new(2 / 32f, 9), SortingLayer = Sorting.Effects, Glow = 0.8f });
        return it.Add(new Counterpart { figure = figure, thread = thread, animator = animator, blow = blow, altar = altar });
    }

    /// <summary>Moves the camera back until the hero and his mirror image are in the picture.</summary>
    public static void ShowStage()
    {
        var camera = CameraManager.Instance!;
        int level = camera.baseSizeLevel;
        while (level > camera.minSizeLevel && 2 * camera.GetOrthSize(level) < Depth) level--;
        camera.SetSizeSmoothly(level);
    }

    /// <summary>Changes the way in which it moves: first it is further to the side, then it also goes left when the hero goes right.</summary>
    public void HangAnew()
    {
        way = aside == 0 ? 1 : -1;
        aside = SideDistance;
    }

    protected override void Wake()
    {
        hero = PlayerManager.instancePlayer;
        hero?.OnAttack += Copy;
    }

    protected override void Destroyed() => hero?.OnAttack -= Copy;

    protected override void Frame()
    {
        if (altar.isDie && thread.Enabled)
        {
            thread.Enabled = false;
            animator.SetTrigger("Die");
        }
        if (hero is not { isDead: false } || altar.isDie) return;
        var (place, middle) = (hero.Position - Object.Parent!.Position, altar.Object.LocalPosition);
        float beside = Math.Clamp(way * (place.X - middle.X) + aside, -WingDistance, WingDistance);
        Object.LocalPosition = Object.LocalPosition.Towards(new(middle.X + beside, Math.Min(2 * MirrorLine - place.Y, middle.Y - 0.8f)), Speed * Time.Delta);
        bool isWalking = hero.body.Velocity.Length() > 0.5f;
        animator.SetBool("Move", isWalking);
        figure.FlipX = hero.mainSprite.FlipX != way < 0;
    }

    void Copy()
    {
        float since = (float)(Time.Now - last);
        if (since < ShortestPause || altar.isDie) return;
        last = Time.Now;
        animator.SetTrigger(blow);
        if (Vector2.Distance(Position, altar.Position - new Vector2(0, 1)) > Reach) return;
        After(BlowDelay, () =>
        {
            altar.Yield(Strength * Math.Min(since, LongestPause));
            OnStrike();
        });
    }
}
