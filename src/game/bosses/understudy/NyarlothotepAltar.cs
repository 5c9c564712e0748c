namespace LanternsBelow;

/// <summary>
/// Shines, and cannot be touched, while its player stands by it. Led away, he lets its string go slack: then it is out for a while, and only an altar.
/// </summary>
public sealed class NyarlothotepAltar : BossLamp
{
    const float Reach = 5, SlackTime = 7;

    static readonly Colour resting = new(0.45f, 0.4f, 0.45f), open = new(1.5f, 1.2f, 0.6f);
    static readonly AudioClip[] ring = AudioClip.LoadTakes("effects/touch_glass"), breath = AudioClip.LoadTakes("effects/held_breath");

    public Sprite litSprite = null!, darkSprite = null!;

    /// <summary>Its string, held and let go.</summary>
    public SceneObject taut = null!, slack = null!;

    /// <summary>Its string has just gone slack.</summary>
    public Action OnSlack = () => { };

    /// <summary>It was struck in vain.</summary>
    public Action OnRing = () => { };

    float openTime;

    /// <summary>Whose altar it is, while he is on the stage.</summary>
    public UnitEnemy? player { get; set; }

    /// <summary>The last one waits for nobody.</summary>
    public bool isBare { get; set; }
    public bool isOpen => !isDie && (isBare || openTime > 0);

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (isDie) return;
        if (isOpen)
        {
            base.SetDamage(damage, hitPoint);
            return;
        }
        SoundManager.PlayAt(ring, Position, 0.6f);
        OnRing();
    }

    public override void Die()
    {
        taut.Active = slack.Active = false;
        (renderer.Colour, renderer.Outline) = (resting, null);
        base.Die();
    }

    protected override void Frame()
    {
        if (isDie) return;
        bool isPlayed = player is { isDead: false };
        if (!isPlayed) openTime = 0;
        else if (Vector2.Distance(player!.Position, Position) > Reach)
        {
            if (openTime <= 0)
            {
                SoundManager.PlayAt(breath, Position);
                OnSlack();
            }
            openTime = SlackTime;
        }
        else openTime -= Time.Delta;
        bool isLit = isPlayed && !isOpen;
        (slack.Active, taut.Active, paritcle.Active) = (isOpen, !isOpen, isLit || isBare);
        renderer.Sprite = isLit || isBare ? litSprite : darkSprite;
        renderer.Outline = isOpen ? open : null;
        if (vfx is not { isBlinking: true }) renderer.Colour = isPlayed || isBare ? Colour.White : resting;
    }
}

/// <summary>A scene that rises out of the boards, and is struck when its act is over.</summary>
public sealed class StageSet : Component
{
    const float RiseTime = 0.7f;

    float time;
    SpriteRenderer[] pictures = [];

    protected override void Wake() => pictures = [.. Object.AllBelow<SpriteRenderer>()];

    protected override void Frame()
    {
        time += Time.Delta / RiseTime;
        foreach (var it in pictures) it.Dissolve = Math.Max(0, 1 - time);
        if (time >= 1) Enabled = false;
    }
}

/// <summary>Whoever leaps into it has to think for a moment.</summary>
public sealed class StopsLeaps : Component
{
    const float Near = 0.9f, Daze = 2;

    static readonly AudioClip[] sounds = AudioClip.LoadTakes("effects/break_wood");

    protected override void Frame()
    {
        foreach (var it in ZoneManager.instance!.actualRoom!.enemyList)
            if (it is { currentState: CommonJumpingMeleeAttack } && Vector2.Distance(it.Position, Position) < Near)
            {
                it.Baffle(Daze);
                SoundManager.PlayAt(sounds, Position);
                Blast.Show(HitEffects.Splinters, Position + new Vector2(0, 0.5f));
                Object.Destroy();
                ZoneManager.instance.AdjustNavMaps();
                return;
            }
    }
}

/// <summary>Half a second after the hero gets away, he does it too; and then stands there for as long again.</summary>
public sealed class CopiesHero : Component
{
    const float Late = 0.5f, Open = 1.1f, Rest = 2.6f, HatOff = 20;
    const int HatOffLine = 20620;

    UnitPlayer? hero;
    UnitEnemy self = null!;
    double next;

    protected override void Wake()
    {
        (self, hero) = (Get<UnitEnemy>()!, PlayerManager.instancePlayer);
        hero?.OnRollBegin += Copy;
    }

    protected override void Destroyed() => hero?.OnRollBegin -= Copy;

    protected override void Frame()
    {
        if (self.isDead || self.unitStatsManager.health.Value > HatOff) return;
        GameUIMessages.DisplayUnitText(LocalizationManager.GetText(HatOffLine), Colour.White, Object);
        Object.Remove(this);
    }

    void Copy()
    {
        if (Time.Now < next || self.isDead) return;
        next = Time.Now + Rest;
        StartRoutine(Follow());

        IEnumerator<Wait> Follow()
        {
            yield return Wait.Seconds(Late);
            if (self.isDead) yield break;
            if (self.states.Find(it => it is DoubleRoll or DoubleTeleport) is { } trick) self.ChangeState(trick);
            yield return Wait.Seconds(Late);
            self.Baffle(Open);
        }
    }
}
