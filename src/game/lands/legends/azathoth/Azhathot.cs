namespace LanternsBelow;

/// <summary>
/// He sleeps as long as the tune lasts. From the third dance on he opens his eyes now and then, and minds whoever moves; and when he has found the beat, three strokes of
/// the drum tell when.
/// </summary>
public sealed class Azhathot : Component
{
    public const int Strokes = 3;
    public const float Beat = 60f / 84;
    const float Grace = 0.4f, White = 0.42f, Rim = 11.6f;

    /// <summary>How long he keeps his eyes shut, how much of it shows that he will open them, and for how long he does.</summary>
    sealed record Measure(float Every, float Warning, float Lasts);

    static readonly Measure atTimes = new(24, 2, 3), inTime = new(9 * Beat, Strokes * Beat, 3 * Beat);

    static readonly Damage forHero = new(DamageType.Fire, 6), forOthers = new(DamageType.Fire, 20);
    static readonly AudioClip[] breath = AudioClip.LoadTakes("effects/breath_in"), hush = AudioClip.LoadTakes("effects/held_breath"),
        drum = AudioClip.LoadTakes("effects/kettledrum");

    public float secondsAlive = 420, piperSeconds = 30;
    public DrawHealthBossHelper healthViewer = null!;
    public HeavyLids lids = null!;
    public Lamp look = null!;

    /// <summary>The floor, once more in white, and the edge of it that runs inwards before he looks.</summary>
    public SpriteRenderer[] white = [];
    public Line edge = null!;

    /// <summary>Somebody else was seen.</summary>
    public Action<UnitEnemy> OnBurnt = _ => { };

    /// <summary>He has looked, and shuts his eyes; or only lowers them.</summary>
    public Action<bool> OnLooked = _ => { };

    /// <summary>How long each has been moving under his eyes.</summary>
    readonly Dictionary<Unit, float> dancing = [];
    Measure measure = atTimes;
    float time;
    int looked, looks = 1;

    /// <summary>He has been seen, and sees.</summary>
    public bool isAwake { get; private set; }
    public bool isLooking => isAwake && time > measure.Every;

    /// <summary>It will only seem to be over.</summary>
    public bool willLookAgain => isLooking && (looked + 1) % looks != 0;

    /// <summary>So many seconds are left for moving.</summary>
    public float untilLook => isAwake ? Math.Max(0, measure.Every - time) : float.PositiveInfinity;

    public void Rouse()
    {
        (isAwake, time) = (true, 0.4f * measure.Every);
        lids.open = 0.35f;
    }

    /// <summary>From here on he looks every few bars, or as before.</summary>
    /// <param name="looks">one after another: whoever thinks that it was over is seen by the second</param>
    public void KeepTime(bool isInTime, int looks = 1) => (measure, this.looks, time, looked) = (isInTime ? inTime : atTimes, looks, 0, 0);

    /// <summary>Whatever was to be seen is seen.</summary>
    public void Sleep()
    {
        (isAwake, lids.open) = (false, 0);
        ShowLook(0);
    }

    /// <summary>While it is only shown, nobody is minded.</summary>
    public void Show(bool isOpen) => lids.open = isOpen ? 1 : 0.35f;

    /// <summary>The drum is his own, and heard everywhere.</summary>
    public static void Strike() => SoundManager.PlayAt(drum, Camera.Main!.Position);

    protected override void Frame()
    {
        if (!isAwake || !GamePlayStateManager.IsHeroFree || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        float before = time;
        time += Time.Delta;
        bool Comes(float at) => before <= at && time > at;
        var (every, warning, lasts) = measure;
        if (Comes(every - warning)) SoundManager.PlayAt(breath, Position);
        if (Comes(every)) SoundManager.PlayAt(hush, Position);
        for (int i = 1; measure == inTime && i <= Strokes; i++)
            if (Comes(every - i * Beat)) Strike();
        if (time > every + lasts)
        {
            bool isOver = ++looked % looks == 0;
            time = isOver ? 0 : every - 2 * Beat;
            dancing.Clear();
            OnLooked(isOver);
        }
        lids.open = isLooking ? 1 : untilLook < warning ? 0.6f : 0.35f;
        ShowLook(Math.Clamp((time - every + warning) / warning, 0, 1));
        if (!isLooking) return;
        Mind(hero, hero.currentState != hero.idleState, forHero);
        var others = ZoneManager.instance!.actualRoom!.enemyList;
        // who dies of it leaves the list
        for (int i = others.Count - 1; i >= 0; i--) Mind(others[i], IsMoving(others[i]), forOthers);
    }

    static bool IsMoving(UnitEnemy it) => !it.isFrozen && (it.body!.Velocity.Length() > 0.5f || float.IsFinite(it.anim.TimeToStrike));

    void Mind(Unit unit, bool isMoving, Damage damage)
    {
        float since = dancing.GetValueOrDefault(unit);
        if (isMoving) since += Time.Delta;
        else if (unit is not UnitEnemy) since = 0; // they only rest between two blows
        if (since >= Grace)
        {
            since = -Grace;
            unit.SetDamage(damage, unit.Position + UnitParts.Chest);
            if (unit is UnitEnemy enemy) OnBurnt(enemy);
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

/// <summary>Lets the galaxy run down when he sinks back, and the light leaves them both.</summary>
public sealed class AzhathotGalaxyHelper : Component
{
    const float Dim = 0.62f;

    static readonly Colour night = new(0.1f, 0.08f, 0.2f);

    public Revolves[] animators = [];
    public float timeStoped = 3;
    public SceneObject sleeper = null!;

    public void AzhatotOut()
    {
        StartRoutine(RunDown());

        IEnumerator<Wait> RunDown()
        {
            var lit = Object.AllBelow<SpriteRenderer>().Concat(sleeper.AllBelow<SpriteRenderer>()).Select(it => (it, it.Colour)).ToArray();
            for (float left = 1; left > 0; left -= Time.Delta / timeStoped)
            {
                foreach (var it in animators) it.pace = left;
                foreach (var (it, colour) in lit) it.Colour = Colour.Mix(colour, night with { A = colour.A }, Dim * (1 - left));
                yield return Wait.Frame;
            }
            foreach (var it in animators) it.pace = 0;
        }
    }
}
