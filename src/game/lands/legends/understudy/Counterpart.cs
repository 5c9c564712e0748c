namespace LanternsBelow;

/// <summary>The hero's mirror image on the stage, which moves and strikes with him. Only it can break the last altar.</summary>
public sealed class Counterpart : Component
{
    const float MirrorLine = 6.3f; // a height on the stage: if the hero is 2 tiles below it, his image is 2 tiles above it
    const float SideDistance = 7; // tiles to the right by which the image is moved once the altar has lost a face
    const float WingDistance = 13; // tiles; the image never goes further to the left or right of the altar
    const float MarkDistance = 10.1f; // tiles from the altar to the hero when his image is at the altar
    const float StageDepth = 15; // tiles, from the stalls to the canvas
    const float Speed = 14; // tiles a second
    const float Reach = 1.5f; // tiles from the altar within which the image strikes it
    const float BlowDelay = 0.3f; // seconds from a blow until it hits
    const float Strength = 11; // damage for each second since the blow before, so that quick and slow weapons are worth the same
    const float ShortestPause = 0.4f, LongestPause = 1.4f; // seconds before which no other blow is copied, and that count at most

    public NyarlothotepAltar altar = null!;
    public Action OnStrike = () => { }; // called when the image has struck the altar

    UnitPlayer? hero;
    SpriteRenderer figure = null!, thread = null!;
    Animator animator = null!;
    string blow = ""; // the name of the animation
    double struckAt;
    float aside; // tiles from the altar to the right, where the image is while the hero stands straight below the altar
    int direction = 1; // -1 if the image goes left when the hero goes right

    /// <summary>The place where the hero must stand so that his mirror image is at the altar.</summary>
    public Vector2 mark => altar.Position - new Vector2(direction * aside, MarkDistance);

    public static Counterpart Add(SceneObject to, string picture, string blow, NyarlothotepAltar altar)
    {
        var it = to.AddChild("Counterpart", new(TheUnderstudy.Middle, MirrorLine));
        var (figure, thread) = it.HangPuppet(picture, light: 3);
        return it.Add(new Counterpart { figure = figure, thread = thread, animator = it.Get<Animator>()!, blow = blow, altar = altar });
    }

    /// <summary>Moves the camera back until the hero and his mirror image are in the picture.</summary>
    public static void ShowStage()
    {
        var camera = CameraManager.Instance!;
        int level = camera.baseSizeLevel;
        while (level > camera.minSizeLevel && 2 * camera.GetOrthSize(level) < StageDepth) level--;
        camera.SetSizeSmoothly(level);
    }

    /// <summary>Changes the way in which the image moves: first it is further to the side, then it also goes left when the hero goes right.</summary>
    public void HangAnew()
    {
        direction = aside == 0 ? 1 : -1;
        aside = SideDistance;
    }

    protected override void Wake()
    {
        hero = PlayerManager.instancePlayer;
        hero?.OnAttack += Copy;
    }

    protected override void Frame()
    {
        if (altar.isDie && thread.Enabled) // it breaks together with the altar
        {
            thread.Enabled = false;
            animator.SetTrigger("Die");
        }
        if (hero is not { isDead: false } || altar.isDie) return;
        Vector2 place = hero.Position - Object.Parent!.Position, middle = altar.Object.LocalPosition;
        float beside = Math.Clamp(direction * (place.X - middle.X) + aside, -WingDistance, WingDistance);
        float height = Math.Min(2 * MirrorLine - place.Y, middle.Y - 0.8f); // never behind the altar
        Object.LocalPosition = Object.LocalPosition.Towards(new(middle.X + beside, height), Speed * Time.Delta);
        animator.SetBool("Move", hero.body.Velocity.Length() > 0.5f);
        figure.FlipX = direction > 0 ? hero.mainSprite.FlipX : !hero.mainSprite.FlipX;
    }

    void Copy()
    {
        float since = (float)(Time.Now - struckAt);
        if (since < ShortestPause || altar.isDie) return;
        struckAt = Time.Now;
        animator.SetTrigger(blow);
        if (Vector2.Distance(Position, altar.Position - new Vector2(0, 1)) > Reach) return;
        After(BlowDelay, () =>
        {
            altar.TakeBlow(Strength * Math.Min(since, LongestPause));
            OnStrike();
        });
    }

    protected override void Destroyed() => hero?.OnAttack -= Copy;
}
