namespace LanternsBelow;

/// <summary>
/// A note of what is to be done in a sleeper's night. It stands in one place, under the hero's photograph, until it could be read, and leaves the night in
/// sight; while nothing comes of it, it comes back now and then, and so it does for whoever has looked at another screen. Nobody talks there.
/// </summary>
public sealed class NightNote : SpeechPlate
{
    const float Width = 560, SecondsToRead = 6, ComesBackAfter = 40, Highest = -252, Gap = 16;

    /// <summary>How clearly it is seen while somebody who fights stands behind it; and how fast it fades.</summary>
    const float LeastOpacity = 0.2f, FadeSpeed = 5;

    /// <summary>How far from the left edge it stands; fingers have the belt there.</summary>
    const float Left = 24, BesideBelt = 152;

    static readonly Vector2 width = new(0.6f, 0), height = new(0, 1.8f);

    static NightNote? shown;

    Rect[] vials = [];
    Label mind = null!;

    /// <summary>What can be struck in this night besides enemies: whoever is told to strike it must see it.</summary>
    List<BossUnit> targets = [];
    float seen;
    bool isKnown;
    int wait;

    /// <summary>The number of the text; 0 without one. Whoever directs the night sets it.</summary>
    public static Func<int> Wish { get; set; } = () => 0;

    /// <summary>The number of the text that says what whoever falls in it has learnt; 0 if it is nothing.</summary>
    public static Func<int> Lesson { get; set; } = () => 0;

    /// <summary>The area that it covers on the screen.</summary>
    public static Bounds? Area => shown.Living() is { group.Alpha: > 0 } it ? it.plate.Area : null;

    /// <param name="mind">the name of that gauge, which may be told where this stands; then it gives way</param>
    /// <param name="vials">grow down to there, too</param>
    public static void Build(SceneObject it, Label mind, params Rect[] vials)
    {
        shown = Build<NightNote>(it, Rect.At(new(0, 1), new(Left, Highest), default));
        shown.vials = vials;
        shown.mind = mind;
        shown.textView.Align = new(0, 1);
        shown.group.Alpha = 0;
    }

    protected override void Frame()
    {
        if (--wait < 0) Ask();
        if (!GameplayUIManager.IsWorldSeen || seen > ComesBackAfter) seen = 0;
        if (GamePlayStateManager.IsHeroFree) seen += Time.Delta; // nobody reads while the camera is away
        float goal = seen > SecondsToRead ? 0 : isKnown && CoversFight() ? LeastOpacity : 1;
        isKnown |= goal == 0;
        if (textView.Text == "") group.Alpha = 0;
        else group.Alpha += Math.Clamp(goal - group.Alpha, -FadeSpeed * Time.Step, FadeSpeed * Time.Step);
    }

    bool CoversFight()
    {
        if (PlayerManager.instancePlayer is { } hero && Covers(hero)) return true;
        foreach (var enemy in ZoneManager.instance!.actualRoom!.enemyList)
            if (!enemy.isDead && Covers(enemy)) return true;
        foreach (var it in targets)
            if (it is { IsDestroyed: false, isDie: false } && Covers(it)) return true;
        return false;
    }

    bool Covers(Unit who) => plate.Area.Overlaps(new(Canvas.FromWorld(who.Position - width), Canvas.FromWorld(who.Position + width + height)));

    /// <summary>Looks what the note should say, and where. PERF: four times a second is soon enough.</summary>
    void Ask()
    {
        wait = 15;
        float top = Highest;
        foreach (var vial in vials) top = Math.Min(top, vial.Offset.Y - vial.Size.Y - Gap);
        if (mind.Enabled) top = Math.Min(top, mind.Rect.Offset.Y - mind.InkHeight - Gap);
        plate.Offset = new(GlobalInputManager.currentInputDeviceType == InputDeviceType.Touch ? BesideBelt : Left, top);
        string text = Wish() is > 0 and var wish ? LocalizationManager.GetText(wish) : "";
        if (text == textView.Text) return;
        seen = 0;
        isKnown = false;
        targets = Scene.All<BossUnit>();
        Write(text, Tone.Chosen, Width);
    }
}
