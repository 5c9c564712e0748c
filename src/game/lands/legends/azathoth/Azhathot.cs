namespace LanternsBelow;

/// <summary>Azathoth, who sleeps at first. Later he looks up from time to time, and burns all units that move. A drum may tell when.</summary>
public sealed class Azhathot : Component
{
    public const int Strokes = 3; // of the drum before Azathoth looks
    public const float Beat = 60f / 84; // seconds between two of them
    public const float DrumTime = Strokes * Beat;
    const float GraceTime = 0.4f; // seconds for which a unit may move while Azathoth looks
    const float WhiteAlpha = 0.42f;
    const float RimRadius = 11.6f; // tiles
    const float SleepyLids = 0.35f, WarningLids = 0.6f; // how far his eyes are open while he does not look, and when he is about to

    /// <summary>The times of Azathoth's looks, in seconds.</summary>
    /// <param name="Pause">how long he does not look</param>
    /// <param name="Warning">the last part of the pause, in which he is about to look</param>
    /// <param name="Look">how long he looks</param>
    sealed record Rhythm(float Pause, float Warning, float Look);

    static readonly Rhythm seldom = new(24, 2, 3), withDrum = new(9 * Beat, DrumTime, 3 * Beat);
    static readonly Damage forHero = new(DamageType.Fire, 6), forOthers = new(DamageType.Fire, 20);

    public float secondsAlive = 420; // seconds that the night lasts
    public float piperSeconds = 30; // seconds that the hero wins with each silenced piper
    public DrawHealthBossHelper healthViewer = null!;
    public HeavyLids lids = null!;
    public Lamp look = null!; // shines while he looks
    public SpriteRenderer[] white = []; // the floor once more in white, which fades in before Azathoth looks
    public Line edge = null!; // a ring on the floor that closes on the middle before Azathoth looks
    public Action<UnitEnemy> OnBurnt = _ => { }; // called with each enemy that Azathoth burns
    public Action OnLooksAgain = () => { }; // called after a look if another one follows at once

    readonly Dictionary<Unit, float> moved = []; // for how many seconds each unit has moved during this look
    Rhythm rhythm = seldom;
    float time; // seconds since the last look
    int looksInARow = 1; // how many looks follow each other at once
    int looksLeft = 1; // how many of them are still to come, this one included

    public bool isAwake { get; private set; } // whether Azathoth looks from time to time
    public bool isLooking => isAwake && time > rhythm.Pause;
    public bool willLookAgain => isLooking && looksLeft > 1; // whether another look follows this one at once

    /// <summary>Seconds until Azathoth looks; 0 while he does.</summary>
    public float untilLook => isAwake ? Math.Max(0, rhythm.Pause - time) : float.PositiveInfinity;

    public void Rouse()
    {
        isAwake = true;
        time = 0.4f * rhythm.Pause; // the first look comes sooner
        lids.open = SleepyLids;
    }

    public void LookSeldom() => Follow(seldom, looks: 1);

    /// <summary>Makes Azathoth look in time with the drum.</summary>
    /// <param name="looks">how many looks follow each other at once</param>
    public void LookWithDrum(int looks = 1) => Follow(withDrum, looks);

    void Follow(Rhythm rhythm, int looks)
    {
        this.rhythm = rhythm;
        looksInARow = looksLeft = looks;
        time = 0;
    }

    /// <summary>Opens or lowers Azathoth's eyes in a scene, where he burns nothing.</summary>
    public void Show(bool isOpen) => lids.open = isOpen ? 1 : SleepyLids;

    /// <summary>Plays a stroke of the drum, which is heard everywhere.</summary>
    public static void Strike() => SoundManager.PlayAt("effects/kettledrum", Camera.Main!.Position);

    protected override void Frame()
    {
        if (!isAwake || !GamePlayStateManager.IsHeroFree || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        float before = time;
        time += Time.Delta;
        PlaySounds(before);
        if (time > rhythm.Pause + rhythm.Look) EndLook();
        lids.open = untilLook < rhythm.Warning ? WarningLids : SleepyLids;
        ShowLook(Math.Clamp((time - rhythm.Pause + rhythm.Warning) / rhythm.Warning, 0, 1));
        if (!isLooking) return;
        lids.open = 1;
        Watch(hero, hero.currentState != hero.idleState, forHero);
        var others = ZoneManager.instance!.actualRoom!.enemyList;
        for (int i = others.Count - 1; i >= 0; i--) Watch(others[i], IsMoving(others[i]), forOthers); // backwards: a dead enemy leaves the list
    }

    /// <summary>Plays the sounds that tell of a look, if their moments have come since the frame before.</summary>
    void PlaySounds(float before)
    {
        if (Comes(rhythm.Pause - rhythm.Warning)) SoundManager.PlayAt("effects/breath_in", Position);
        if (Comes(rhythm.Pause)) SoundManager.PlayAt("effects/held_breath", Position);
        if (rhythm != withDrum) return;
        for (int i = 1; i <= Strokes; i++)
            if (Comes(rhythm.Pause - i * Beat)) Strike();

        bool Comes(float at) => before <= at && time > at;
    }

    /// <param name="part">how much of the warning is over, from 0 to 1; at 1 Azathoth looks</param>
    void ShowLook(float part)
    {
        look.Enabled = part == 1;
        edge.Enabled = part is > 0 and < 1;
        edge.Object.LocalScale = new(Math.Max(0.1f, RimRadius * (1 - part)));
        foreach (var it in white) it.Colour = new(1, 0.98f, 0.9f, WhiteAlpha * part * part);
    }

    static bool IsMoving(UnitEnemy it)
    {
        bool isStriking = float.IsFinite(it.anim.TimeToStrike);
        return !it.isFrozen && (isStriking || it.body!.Velocity.Length() > 0.5f);
    }

    /// <summary>Burns a unit that has moved for too long.</summary>
    void Watch(Unit unit, bool isMoving, Damage damage)
    {
        float seconds = moved.GetValueOrDefault(unit);
        if (isMoving) seconds += Time.Delta;
        else if (unit is not UnitEnemy) seconds = 0; // an enemy that stands still only rests between two blows
        if (seconds >= GraceTime)
        {
            seconds = -GraceTime; // until the unit is burnt again, it may move for twice as long
            unit.SetDamage(damage, this, unit.Position + UnitParts.Chest);
            if (unit is UnitEnemy enemy) OnBurnt(enemy);
        }
        moved[unit] = seconds;
    }

    void EndLook()
    {
        looksLeft--;
        bool isOver = looksLeft == 0;
        if (isOver) looksLeft = looksInARow;
        time = isOver ? 0 : rhythm.Pause - 2 * Beat; // the next look of the same row comes after two beats
        moved.Clear();
        if (!isOver) OnLooksAgain();
    }

    /// <summary>Shuts Azathoth's eyes for good.</summary>
    public void Sleep()
    {
        isAwake = false;
        lids.open = 0;
        ShowLook(0);
    }
}
