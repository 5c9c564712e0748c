namespace LanternsBelow;

/// <summary>A tree with one of Shub-Niggurath's hearts. When its bark is broken this unit "dies", and the heart appears, an enemy of its own.</summary>
public sealed class HeartYew : BossUnit
{
    const float HearingDistance = 14; // tiles
    const float SlowBeat = 1.7f, QuickBeat = 0.6f; // seconds between two knocks
    static readonly Colour lifeless = new(0.45f, 0.45f, 0.52f);

    public SpriteRenderer renderer = null!;
    public Sprite open = null!, empty = null!;
    public Lamp light = null!;
    public SceneObject bark = null!; // hit before the heart
    public Action<HeartYew> OnStruck = _ => { }, OnOpen = _ => { }; // called when the tree is hit for the first time, and when its bark is broken
    public Action<HeartYew> OnStopped = _ => { }; // called when its heart is dead

    float untilKnock; // seconds

    public bool isStruck { get; private set; } // whether the hero has hit the tree
    public ShubNiggurathHeart? heart { get; private set; } // null until the bark is broken
    public bool isStopped => heart is { isDead: true };
    public SceneObject? hollow { get; private set; } // the place where the hero can hide in the tree, or null

    /// <summary>Whether the heart beats. A heart that holds still cannot be hurt, even if the bark is broken.</summary>
    public bool isBeating
    {
        get;
        set
        {
            field = value;
            light.Enabled = value;
            renderer.Colour = value ? Colour.White : lifeless;
            if (heart is { isDead: false }) heart.Object.Active = value;
        }
    } = true;

    /// <summary>Fire hurts the bark more than shots do, and blades less.</summary>
    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (isDie || !isBeating) return;
        if (!isStruck)
        {
            isStruck = true;
            OnStruck(this);
        }
        float factor = 1;
        if (damage.type == DamageType.Fire) factor = 1.5f;
        else if (damage.method == DamageMethod.Melee) factor = 0.5f;
        base.SetDamage(damage.With(damage.method, factor * damage.value), hitPoint);
    }

    /// <summary>Breaks the bark, and lets the heart appear.</summary>
    public override void Die()
    {
        base.Die();
        SoundManager.PlayAt("effects/break_wood", Position);
        bark.Active = false;
        renderer.Sprite = open;
        heart = ShubNiggurathHeart.Template.Instantiate<ShubNiggurathHeart>(Position - new Vector2(0, 0.1f), parent: Object.GetAbove<Room>()!.enemiesContainer);
        heart.spriteRenderer.Enabled = heart.shadow!.Enabled = false; // the picture of the open tree shows the heart
        heart.unitStatsManager.OnGetDamage += () => vfx?.Blink();
        heart.OnDie += Stop;
        OnOpen(this);
    }

    void Stop()
    {
        renderer.Sprite = empty;
        isBeating = false;
        OnStopped(this);
    }

    /// <summary>Lets the heart knock, more quickly the nearer the hero is.</summary>
    protected override void Frame()
    {
        if (!isBeating || isStopped) return;
        untilKnock -= Time.Delta;
        if (untilKnock > 0 || !PlayerManager.IsHeroWithin(Position, HearingDistance)) return;
        float far = Vector2.Distance(PlayerManager.instancePlayer!.Position, Position) / HearingDistance;
        untilKnock = QuickBeat + (SlowBeat - QuickBeat) * far;
        SoundManager.PlayAt("effects/tree_heart", Position);
        renderer.Flash = 0.25f;
    }

    protected override void LateFrame() => renderer.Flash = Math.Max(0, renderer.Flash - Time.Delta);

    /// <summary>Lets the hero hide in the tree.</summary>
    public void Offer(Action<HeartYew> enter)
    {
        light.Enabled = true;
        light.Colour = new(2, 1.4f, 0.65f);
        hollow = Object.AddChild("Hollow", new(0, -0.3f));
        hollow.Add(new CircleCollider { Radius = 1, IsTrigger = true });
        hollow.Add(new SpriteOutline { source = renderer });
        hollow.Add(new QuestDialogObject { dialogue = Tale.Do(() => enter(this)) });
    }

    public void Close()
    {
        light.Enabled = false;
        renderer.Outline = null;
        hollow!.Destroy();
        hollow = null;
    }
}
