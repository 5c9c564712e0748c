namespace LanternsBelow;

/// <summary>He sleeps as long as the tune lasts. From the third dance on he opens his eyes now and then, and minds whoever moves.</summary>
public sealed class Azhathot : Component
{
    const float Every = 24, Warning = 2, Lasts = 3, Grace = 0.4f, White = 0.42f, Rim = 11.6f;

    static readonly Damage forHero = new(DamageType.Fire, 6), forOthers = new(DamageType.Fire, 20);
    static readonly AudioClip[] breath = AudioClip.LoadTakes("effects/breath_in"), hush = AudioClip.LoadTakes("effects/held_breath");

    public float secondsAlive = 420, piperSeconds = 30;
    public DrawHealthBossHelper healthViewer = null!;
    public HeavyLids lids = null!;
    public Lamp look = null!;

    /// <summary>The floor, once more in white, and the edge of it that runs inwards before he looks.</summary>
    public SpriteRenderer[] white = [];
    public Line edge = null!;

    /// <summary>Somebody else was seen.</summary>
    public Action OnBurnt = () => { };

    /// <summary>How long each has been moving under his eyes.</summary>
    readonly Dictionary<Unit, float> dancing = [];
    float time;

    /// <summary>He has been seen, and sees.</summary>
    public bool isAwake { get; private set; }
    public bool isLooking => isAwake && time > Every;

    /// <summary>Better to stand already.</summary>
    public bool isAboutToLook => isAwake && time > Every - Warning;

    public void Rouse()
    {
        (isAwake, time) = (true, 0.4f * Every);
        lids.open = 0.35f;
    }

    /// <summary>Whatever was to be seen is seen.</summary>
    public void Sleep()
    {
        (isAwake, lids.open) = (false, 0);
        ShowLook(0);
    }

    /// <summary>While it is only shown, nobody is minded.</summary>
    public void Show(bool isOpen) => lids.open = isOpen ? 1 : 0.35f;

    protected override void Frame()
    {
        if (!isAwake || GamePlayStateManager.Inst is not { getInputState: InputCharacterState.Enable } || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        float before = time;
        time += Time.Delta;
        if (before <= Every - Warning && time > Every - Warning) SoundManager.PlayAt(breath, Position);
        if (before <= Every && time > Every) SoundManager.PlayAt(hush, Position);
        if (time > Every + Lasts)
        {
            time = 0;
            dancing.Clear();
        }
        lids.open = isLooking ? 1 : isAboutToLook ? 0.6f : 0.35f;
        ShowLook(Math.Clamp((time - Every + Warning) / Warning, 0, 1));
        if (!isLooking) return;
        Mind(hero, hero.currentState != hero.idleState, forHero);
        var others = ZoneManager.instance!.actualRoom!.enemyList;
        // who dies of it leaves the list
        for (int i = others.Count - 1; i >= 0; i--) Mind(others[i], others[i].body!.Velocity.Length() > 0.5f || float.IsFinite(others[i].anim.TimeToStrike), forOthers);
    }

    void Mind(Unit unit, bool isMoving, Damage damage)
    {
        float since = isMoving ? dancing.GetValueOrDefault(unit) + Time.Delta : 0;
        if (since >= Grace)
        {
            since = -Grace;
            unit.SetDamage(damage, unit.Position + UnitParts.Chest);
            if (unit is UnitEnemy) OnBurnt();
        }
        dancing[unit] = since;
    }

    void ShowLook(float part)
    {
        look.Enabled = part == 1;
        edge.Enabled = part is > 0 and < 1;
        edge.Object.LocalScale = new(Math.Max(0.1f, Rim * (1 - part)));
        foreach (var it in white) it.Colour = new(1, 0.98f, 0.9f, White * part * part);
    }
}

/// <summary>Runs down when he sinks back.</summary>
public sealed class AzhathotGalaxyHelper : Component
{
    public Revolves[] animators = [];
    public float timeStoped = 2;

    public void AzhatotOut()
    {
        StartRoutine(RunDown());

        IEnumerator<Wait> RunDown()
        {
            for (float left = 1; left > 0; left -= Time.Delta / timeStoped)
            {
                foreach (var it in animators) it.pace = left;
                yield return Wait.Frame;
            }
            foreach (var it in animators) it.pace = 0;
        }
    }
}
