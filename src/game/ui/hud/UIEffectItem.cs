namespace LanternsBelow;

/// <summary>The sign of one effect, which shows how much of its time is left. The sign of a parasite says in how many minutes the hero dies of it.</summary>
public sealed class UIEffectItem : Component
{
    public const float Size = 68;

    public Image back = null!, filledIco = null!;

    public ISpecialEffect? effect;

    /// <summary>Whether the sign belongs to an effect at present. The sign of an effect that is over in a moment may be hidden all the same.</summary>
    public bool isActive;

    /// <summary>Whether the sign shows how much time is left.</summary>
    public bool isDuration { get; private set; }

    float durationEffectTime, remainingDurationTime;
    Label clock = null!;
    int shownTime;

    public static UIEffectItem Build(SceneObject row)
    {
        var back = row.AddImage("Effect", null, new() { Size = new(Size) });
        var lit = back.Object.AddImage("Lit", null, Rect.Fill());
        var clock = back.Object.AddWords("", new() { Anchor = new(0.5f, 0), Pivot = new(0.5f, 1), Offset = new(0, -8), Size = new(Size, Font.Text.Capitals) });
        clock.HasOutline = true;
        return back.Object.Add(new UIEffectItem { back = back, filledIco = lit, clock = clock });
    }

    /// <param name="name">the name of the effect's two pictures: one in colour, and one for the time that has passed</param>
    public void Init(string name, ISpecialEffect effect)
    {
        this.effect = effect;
        // the time of an effect that acts at once, for a second or less, is not worth showing
        durationEffectTime = remainingDurationTime = effect is IDurationEffect { durationTime: > 1 } lasting ? lasting.durationTime : 0;
        isDuration = durationEffectTime > 0;
        back.Sprite = Panels.Piece($"effect_{name}_spent");
        filledIco.Sprite = Panels.Piece("effect_" + name);
        filledIco.Fill = 1;
        clock.Text = "";
        shownTime = -1;
    }

    protected override void Frame()
    {
        if (effect is ParasiteEffect) ShowTime(PlayerManager.instancePlayer?.effectsManager.GetRemainingParasiteTime() ?? -1);
        if (!isDuration) return;
        remainingDurationTime -= Time.Delta;
        filledIco.Fill = Math.Clamp(remainingDurationTime / durationEffectTime, 0, 1);
    }

    /// <summary>Shows the time that is left in minutes, and at last in seconds.</summary>
    void ShowTime(int seconds)
    {
        if (seconds == shownTime || seconds < 0) return;
        shownTime = seconds;
        clock.Text = seconds >= 60 ? $"{seconds / 60}'" : $"{seconds}\"";
    }
}
