namespace LanternsBelow;

/// <summary>Says for some seconds what the hero has to do in a <see cref="SleepersNight"/>, a fight with special rules.</summary>
public sealed class NightNote : SpeechPlate
{
    const float Width = 560; // of the longest line before it breaks
    const float Gap = 16; // between the note and what is above it
    const float Highest = -252; // height of the note's upper edge; that of the screen has 0

    const float SecondsToRead = 6;
    const float ComesBackAfter = 40; // seconds
    const float LeastOpacity = 0.2f; // while it covers the hero or an enemy
    const float FadeSpeed = 5; // opacity a second

    const float Left = 24; // distance from the left edge of the screen
    const float BesideBelt = 152; // distance from the left edge on touch screens, where the belt is in between
    static readonly Vector2 halfWidth = new(0.6f, 0), height = new(0, 1.8f); // of heroes and enemies, in tiles

    static NightNote? instance;

    Rect[] vials = []; // of the hero's health and energy
    Label mind = null!; // the name of the gauge of his mind
    List<BossUnit> targets = []; // things that the hero has to strike in this night, and that the note must not cover
    float age; // seconds since the note has appeared; it is hidden after SecondsToRead, and appears again after ComesBackAfter
    bool wasRead; // whether this text was shown long enough before
    int framesToUpdate; // until text and place are updated

    /// <summary>Returns the number of the text to show, or 0. <see cref="SleepersNight"/> sets it.</summary>
    public static Func<int> TaskText { get; set; } = () => 0;

    /// <summary>Returns the number of the text with advice for the next try, which is shown when the hero has died; 0 if there is none.</summary>
    public static Func<int> AdviceText { get; set; } = () => 0;

    public static Bounds? Area => instance.Living() is { group.Alpha: > 0 } it ? it.plate.Area : null;

    /// <param name="mind">the name of the gauge of the hero's mind; the note stands below it while it is shown</param>
    /// <param name="vials">the vials of the hero; the note stands below them too</param>
    public static void Build(SceneObject it, Label mind, params Rect[] vials)
    {
        instance = Build<NightNote>(it, Rect.At(new(0, 1), new(Left, Highest), default));
        instance.vials = vials;
        instance.mind = mind;
        instance.textView.Align = new(0, 1);
        instance.group.Alpha = 0;
    }

    protected override void Frame()
    {
        framesToUpdate--;
        if (framesToUpdate < 0) UpdateNote();
        if (!GameplayUIManager.IsWorldSeen || age > ComesBackAfter) age = 0;
        if (GamePlayStateManager.IsHeroFree) age += Time.Delta; // a cut-scene is no time to read
        if (age > SecondsToRead) wasRead = true;
        if (textView.Text == "") group.Alpha = 0;
        else group.Alpha += Math.Clamp(FindOpacity() - group.Alpha, -FadeSpeed * Time.Step, FadeSpeed * Time.Step);
    }

    /// <summary>How opaque the note should be. A text that was read before is faint while it covers the fight.</summary>
    float FindOpacity()
    {
        if (age > SecondsToRead) return 0;
        return wasRead && CoversFight() ? LeastOpacity : 1;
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

    bool Covers(Unit who) => plate.Area.Overlaps(new(Canvas.FromWorld(who.Position - halfWidth), Canvas.FromWorld(who.Position + halfWidth + height)));

    /// <summary>Updates the text and the place of the note. PERF: only four times a second.</summary>
    void UpdateNote()
    {
        framesToUpdate = 15;
        float top = Highest;
        foreach (var vial in vials) top = Math.Min(top, vial.Offset.Y - vial.Size.Y - Gap);
        if (mind.Enabled) top = Math.Min(top, mind.Rect.Offset.Y - mind.InkHeight - Gap);
        plate.Offset = new(GlobalInputManager.currentInputDeviceType == InputDeviceType.Touch ? BesideBelt : Left, top);
        int task = TaskText();
        string text = task > 0 ? LocalizationManager.GetText(task) : "";
        if (text == textView.Text) return;
        age = 0;
        wasRead = false;
        targets = Scene.All<BossUnit>();
        Write(text, Tone.Chosen, Width);
    }
}
