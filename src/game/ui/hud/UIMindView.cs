namespace LanternsBelow;

/// <summary>
/// The gauge of the hero's mind: a photograph that fades in seven pictures, one for each level of madness. The screen around it has to call OnShow and OnHide.
/// </summary>
public sealed class UIMindView : Component
{
    /// <summary>The level of a lost mind. That of a whole one is 0.</summary>
    public const int TotalMindLevels = 6;

    const float levelStep = 0.16666667f; // the part of the mind that is lost from one level to the next
    const int FadeSteps = 4; // number of steps in which one picture fades into the next

    public static readonly Vector2 Size = new(176, 200);

    public AudioClip[] lossSounds = AudioClip.LoadTakes("effects/mind_slips");
    public float playIdleTime = 60; // seconds from one wavering of the picture to the next
    public float animationTime = 1; // seconds in which one picture fades into the next

    /// <summary>The level that is shown.</summary>
    public int curMadnessLevel { get; private set; }

    /// <summary>Whether one picture is fading into another.</summary>
    public bool isUpdating { get; private set; }
    public bool isInit { get; private set; }

    public GaugeName? name; // the word "Mind" beside the gauge, on the battle screen

    Image photo = null!; // the picture of the present level
    Image nextPhoto = null!; // in front of it, while another one fades in

    static UnitPlayer? Player => PlayerManager.instancePlayer;

    public static UIMindView Build(SceneObject above, Vector2 anchor, Vector2 offset)
    {
        var it = above.AddElement("Mind", Rect.At(anchor, offset, Size));
        var gauge = new UIMindView
        {
            photo = it.AddPiece("mind_detective_0", Vector2.Zero, default),
            nextPhoto = it.AddPiece("mind_detective_0", Vector2.Zero, default),
        };
        gauge.nextPhoto.Enabled = false;
        return it.Add(gauge);
    }

    public void Init()
    {
        if (isInit || Player is not { playerStatsManager: not null }) return;
        curMadnessLevel = GetCurMadnessLevel();
        InitImg();
        StartRoutine(IdleTimer());
        SubscribeToEvents();
        isInit = true;
    }

    public void OnShow() => Init();

    public void OnHide()
    {
        UnsubscribeFromEvents();
        isUpdating = isInit = nextPhoto.Enabled = false;
        StopRoutines();
    }

    /// <summary>The level of the hero's madness at present.</summary>
    public static int GetCurMadnessLevel()
    {
        var stats = Player!.playerStatsManager;
        float limit = stats.mindLimit.Value;
        float lost = limit > 0 ? Math.Clamp(1 - stats.mind.Value / limit, 0, 1) : 1;
        return Math.Min(TotalMindLevels, (int)(lost / levelStep));
    }

    /// <summary>Changes the picture when the mind or its limit has changed. Changes during the animation are shown after it.</summary>
    public void UpdateIndicator(float _)
    {
        if (Player is not { playerStatsManager: not null, isDead: false } || isUpdating) return;
        int level = GetCurMadnessLevel();
        if (level == curMadnessLevel) return;
        if (level > curMadnessLevel) IncrAnimation(level);
        else DecrAnimation(level);
        curMadnessLevel = level;
        StartRoutine(AnimationTimer());
    }

    /// <summary>Fades to a higher level, with a sound, and lights up the items that help.</summary>
    public void IncrAnimation(int toLevel)
    {
        UISoundsManager.Instance?.PlayAny(lossSounds);
        name?.ShowOnce();
        GameplayUIView.Inst?.screen.equipPanel.LightUp(UnitStat.Mind);
        StartRoutine(FadeTo(toLevel));
    }

    public void DecrAnimation(int toLevel) => StartRoutine(FadeTo(toLevel));

    /// <summary>Called now and then: lets the next picture shine through for a moment.</summary>
    public void PlayIdle()
    {
        if (curMadnessLevel is > 0 and < TotalMindLevels && !isUpdating) StartRoutine(Waver());
    }

    public void InitImg()
    {
        photo.Sprite = Picture(curMadnessLevel);
        nextPhoto.Enabled = false;
    }

    public void SubscribeToEvents()
    {
        UnsubscribeFromEvents();
        Player!.playerStatsManager.mind.OnChange += UpdateIndicator;
        Player.playerStatsManager.mindLimit.OnChange += UpdateIndicator;
    }

    public void UnsubscribeFromEvents()
    {
        if (Player?.playerStatsManager is not { } stats) return;
        stats.mind.OnChange -= UpdateIndicator;
        stats.mindLimit.OnChange -= UpdateIndicator;
    }

    protected override void Destroyed() => OnHide();

    public static Sprite Picture(int level) => Panels.Piece($"mind_{(Player?.heroType ?? HeroType.Detective).ToString().ToLowerInvariant()}_{level}");

    IEnumerator<Wait> IdleTimer()
    {
        while (true)
        {
            yield return Wait.RealSeconds(playIdleTime);
            PlayIdle();
        }
    }

    IEnumerator<Wait> AnimationTimer()
    {
        isUpdating = true;
        yield return Wait.RealSeconds(animationTime + 0.5f); // a little longer than FadeTo takes
        isUpdating = false;
        UpdateIndicator(0); // the mind may have changed during the animation
    }

    IEnumerator<Wait> FadeTo(int level)
    {
        nextPhoto.Sprite = Picture(level);
        nextPhoto.Enabled = true;
        for (int i = 1; i <= FadeSteps; i++)
        {
            nextPhoto.Tint = new(1, 1, 1, (float)i / FadeSteps);
            yield return Wait.RealSeconds(animationTime / FadeSteps);
        }
        photo.Sprite = nextPhoto.Sprite;
        nextPhoto.Enabled = false;
    }

    IEnumerator<Wait> Waver()
    {
        nextPhoto.Sprite = Picture(curMadnessLevel + 1);
        nextPhoto.Enabled = true;
        for (int i = 1; i < 2 * FadeSteps && !isUpdating; i++) // fades in, then out again
        {
            nextPhoto.Tint = new(1, 1, 1, (float)Math.Min(i, 2 * FadeSteps - i) / FadeSteps);
            yield return Wait.RealSeconds(animationTime / FadeSteps / 2);
        }
        if (!isUpdating) nextPhoto.Enabled = false;
    }
}
