namespace LanternsBelow;

/// <summary>
/// Azathoth, who sleeps at first. After the third wave he opens his eyes from time to time, and burns all units that move. Later he does so in time with a
/// drum, whose three strokes tell when.
/// </summary>
public sealed class Azhathot : Component
{
    public const int Strokes = 3; // of the drum before Azathoth looks
    public const float Beat = 60f / 84; // seconds
    const float GraceTime = 0.4f; // seconds for which a unit may move while Azathoth looks
    const float WhiteAlpha = 0.42f;
    const float RimRadius = 11.6f; // tiles

    /// <summary>The times of Azathoth's looks, in seconds: how long his eyes are shut, how long he warns before, and how long they are open.</summary>
    sealed record Measure(float Every, float Warning, float Lasts);

    static readonly Measure atTimes = new(24, 2, 3), inTime = new(9 * Beat, Strokes * Beat, 3 * Beat);

    static readonly Damage forHero = new(DamageType.Fire, 6), forOthers = new(DamageType.Fire, 20);
    static readonly AudioClip[] breath = AudioClip.LoadTakes("effects/breath_in"), hush = AudioClip.LoadTakes("effects/held_breath"),
        drum = AudioClip.LoadTakes("effects/kettledrum");

    public float secondsAlive = 420, piperSeconds = 30;
    public DrawHealthBossHelper healthViewer = null!;
    public HeavyLids lids = null!;
    public Lamp look = null!;

    /// <summary>The floor once more in white, which fades in before Azathoth looks.</summary>
    public SpriteRenderer[] white = [];

    /// <summary>A ring on the floor that closes on the middle before Azathoth looks.</summary>
    public Line edge = null!;

    /// <summary>Called with each enemy that Azathoth burns.</summary>
    public Action<UnitEnemy> OnBurnt = _ => { };

    /// <summary>Called after each look, with whether Azathoth now shuts his eyes: false if another look follows at once.</summary>
    public Action<bool> OnLooked = _ => { };

    /// <summary>For how many seconds each unit has moved during this look.</summary>
    readonly Dictionary<Unit, float> moved = [];
    Measure measure = atTimes;
    float time;
    int looked, looks = 1;

    /// <summary>Whether Azathoth looks from time to time.</summary>
    public bool isAwake { get; private set; }
    public bool isLooking => isAwake && time > measure.Every;

    /// <summary>Whether another look follows this one at once.</summary>
    public bool willLookAgain => isLooking && (looked + 1) % looks != 0;

    /// <summary>Seconds until Azathoth looks.</summary>
    public float untilLook => isAwake ? Math.Max(0, measure.Every - time) : float.PositiveInfinity;

    public void Rouse()
    {
        isAwake = true;
        time = 0.4f * measure.Every;
        lids.open = 0.35f;
    }

    /// <summary>Makes Azathoth look in time with the drum, or as seldom as at first.</summary>
    /// <param name="looks">how many looks follow each other at once</param>
    public void KeepTime(bool isInTime, int looks = 1)
    {
        measure = isInTime ? inTime : atTimes;
        this.looks = looks;
        time = 0;
        looked = 0;
    }

    /// <summary>Shuts Azathoth's eyes for good.</summary>
    public void Sleep()
    {
        isAwake = false;
        lids.open = 0;
        ShowLook(0);
    }

    /// <summary>Opens or lowers Azathoth's eyes in a scene, where he burns nothing.</summary>
    public void Show(bool isOpen) => lids.open = isOpen ? 1 : 0.35f;

    /// <summary>Plays a stroke of the drum, which is heard everywhere.</summary>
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
        if (measure == inTime)
            for (int i = 1; i <= Strokes; i++)
                if (Comes(every - i * Beat)) Strike();
        if (time > every + lasts)
        {
            looked++;
            bool isOver = looked % looks == 0;
            time = isOver ? 0 : every - 2 * Beat;
            moved.Clear();
            OnLooked(isOver);
        }
        lids.open = isLooking ? 1 : untilLook < warning ? 0.6f : 0.35f;
        ShowLook(Math.Clamp((time - every + warning) / warning, 0, 1));
        if (!isLooking) return;
        Watch(hero, hero.currentState != hero.idleState, forHero);
        var others = ZoneManager.instance!.actualRoom!.enemyList;
        for (int i = others.Count - 1; i >= 0; i--) Watch(others[i], IsMoving(others[i]), forOthers); // backwards: a dead enemy leaves the list
    }

    static bool IsMoving(UnitEnemy it) => !it.isFrozen && (it.body!.Velocity.Length() > 0.5f || float.IsFinite(it.anim.TimeToStrike));

    void Watch(Unit unit, bool isMoving, Damage damage)
    {
        float seconds = moved.GetValueOrDefault(unit);
        if (isMoving) seconds += Time.Delta;
        else if (unit is not UnitEnemy) seconds = 0; // an enemy that stands still only rests between two blows
        if (seconds >= GraceTime)
        {
            seconds = -GraceTime;
            unit.SetDamage(damage, this, unit.Position + UnitParts.Chest);
            if (unit is UnitEnemy enemy) OnBurnt(enemy);
        }
        moved[unit] = seconds;
    }

    void ShowLook(float part)
    {
        look.Enabled = part == 1;
        edge.Enabled = part is > 0 and < 1;
        edge.Object.LocalScale = new(Math.Max(0.1f, RimRadius * (1 - part)));
        foreach (var it in white) it.Colour = new(1, 0.98f, 0.9f, WhiteAlpha * part * part);
    }
}

/// <summary>Stops and darkens the galaxy when the night is won.</summary>
public sealed class AzhathotGalaxyHelper : Component
{
    const float Darkness = 0.62f;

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
            yield return Wait.During(timeStoped, t =>
            {
                foreach (var it in animators) it.pace = 1 - t;
                foreach (var (it, colour) in lit) it.Colour = Colour.Mix(colour, night with { A = colour.A }, Darkness * t);
            });
        }
    }
}
