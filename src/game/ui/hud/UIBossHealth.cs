namespace LanternsBelow;

/// <summary>
/// The name and the health bar of a boss: a tube of liquid, with the boss's eyes at its left end. The bar swings in when the fight begins, and out after his
/// death.
/// </summary>
public sealed class UIBossHealth : Component
{
    public sealed class BossHealthProperty
    {
        /// <summary>The number of the text with the boss's name.</summary>
        public int name;
        public Colour color = new(0.72f, 0.16f, 0.2f);

        /// <summary>Whether other code shows the bar, instead of the beginning of the fight.</summary>
        public bool startHidden;
        public float limitHp; // the health that fills the bar
        public UnitEnemy? enemy; // the boss, if he is one enemy
    }

    // Colours of bosses
    public static readonly Colour Green = Colour.FromHex(0x6f9a3c);
    public static readonly Colour Violet = Colour.FromHex(0x9a72bb);
    public static readonly Colour Flame = Colour.FromHex(0xf5a030);
    public static readonly Colour Teal = Colour.FromHex(0x4f9a8e);

    /// <summary>The pictures of the liquid, with their colours. The one nearest to the boss's colour is used.</summary>
    static readonly (string Name, Colour Colour)[] Liquids =
    [
        ("red", Colour.FromHex(0xcb4a48)), ("green", Green), ("violet", Violet), ("flame", Flame), ("teal", Teal),
    ];

    // The bar
    const float BarWidth = 880;
    const float angleHide = -80; // degrees while it is hidden
    const float speedShowPanelAnim = 200; // degrees a second
    const float speedFillImage = 5; // bars a second by which the liquid follows the boss's health
    const float waitHidePanelTime = 1.5f; // seconds from his death until it swings out

    // The name above it, which at the top of the screen would cover the boss
    const float NameSeconds = 4;
    const float NameHeight = 100; // from the lower edge of the screen
    const float LongNameHeight = 164; // for names wider than the bar, which would cover the weapon
    static readonly Vector2 namePadding = new(40, 24); // how much larger than the name its plate is

    public Group viewHealth = null!, viewName = null!;
    public Rect transformPanel = null!, namePlate = null!;
    public Label bossName = null!;
    public Image fillImage = null!, flask = null!, eyes = null!, halo = null!;

    public UnitEnemy? enemy; // the boss; null if other code tells his health

    string liquid = "red"; // the name of its picture
    float currentHealth;
    float limitHealth; // the health that fills the bar
    float targetFillValue; // up to which the liquid will reach, from 0 to 1
    Routine? swing; // in or out

    public static UIBossHealth? Inst { get => field.Living(); private set; }

    /// <summary>Whether there is a fight that needs the bar. The bar is seen only while the battle screen is shown too.</summary>
    public bool isActiveHealth { get; private set; }
    public Colour colorProgressBar { get; private set; }

    public float Fill => fillImage.Fill;
    public Bounds? NameArea => viewName is { Object.Active: true, Alpha: > 0 } ? namePlate.Area : null;
    public Bounds? BarArea => viewHealth.Alpha > 0 ? viewHealth.Object.Get<Rect>()!.Area : null;

    static Sprite baseFlask => Panels.Piece("tube");
    static Sprite destroyFlask => Panels.Piece("tube_broken");

    public static UIBossHealth Build(SceneObject it)
    {
        var panel = it.AddElement("BossHealth", Rect.At(new(0.5f, 0), new(64, 32), new(BarWidth, 132)));
        var bar = new UIBossHealth { viewHealth = panel.Add(new Group { Alpha = 0, TakesPointer = false }) };
        var plate = it.AddImage("Name", Panels.Piece("speech"), Rect.At(new(0.5f, 0), new(64, NameHeight), default));
        plate.Border = 3;
        bar.namePlate = plate.Rect;
        bar.viewName = plate.Object.Add(new Group { Alpha = 0, TakesPointer = false });
        bar.bossName = plate.Object.AddWords("", Rect.At(new(0.5f, 0.5f), default, default), Tone.Words, Font.Title);
        bar.transformPanel = new() { Anchor = default, Pivot = new(0, 0.5f), Offset = new(0, 42), Size = new(BarWidth, 44) };
        var tube = bar.flask = panel.AddImage("Tube", baseFlask, bar.transformPanel);
        tube.Border = 5;
        for (int quarter = 1; quarter < 4; quarter++) tube.Object.AddLine(Rect.At(new(0, 0.5f), new(8 + 216 * quarter, 0), new(4, 24)));
        bar.fillImage = tube.Object.AddImage("Liquid", Panels.Piece("tube_red"), Rect.Fill(new(-24)));
        bar.fillImage.FillsFromLeft = true;
        bar.halo = tube.Object.AddPiece("eyes_halo", new(0, 0.5f), new(-72, 0));
        bar.eyes = tube.Object.AddPiece("eyes_open_red", new(0, 0.5f), new(-48, 0));
        return panel.Add(bar);
    }

    /// <summary>Shows the bar for a new fight. Without an enemy, <see cref="UpdateBossHP"/> has to be told the health.</summary>
    public void ShowHealth(BossHealthProperty property)
    {
        StopRoutines();
        enemy = property.enemy;
        limitHealth = property.limitHp;
        colorProgressBar = property.color;
        WriteName(property.name);
        liquid = Liquids.MinBy(it => Difference(it.Colour, property.color)).Name;
        fillImage.Sprite = Panels.Piece("tube_" + liquid);
        flask.Sprite = baseFlask;
        fillImage.Fill = 0;
        if (enemy != null) currentHealth = enemy.unitStatsManager.health.Value;
        targetFillValue = PartOfLimit(currentHealth);
        UpdateColor();
        ShowHealth();
        transformPanel.Rotation = angleHide;
        swing = StartRoutine(Swing(0));
        StartRoutine(FadeName());
    }

    void WriteName(int text)
    {
        bossName.Text = LocalizationManager.GetText(text);
        bossName.Rect.Size = new(bossName.PreferredWidth, Font.Title.Capitals);
        namePlate.Size = bossName.Rect.Size + namePadding;
        namePlate.Offset = new(64, namePlate.Size.X > BarWidth ? LongNameHeight : NameHeight);
    }

    public void ShowHealth()
    {
        isActiveHealth = true;
        ActiveScreen();
    }

    public void HideHealth()
    {
        isActiveHealth = false;
        ActiveScreen();
    }

    public void UpdateBossHP(float currentHp)
    {
        if (currentHp == currentHealth) return;
        currentHealth = currentHp;
        targetFillValue = PartOfLimit(currentHp);
        UpdateColor();
    }

    /// <summary>Empties the bar and breaks its tube, which swings out a moment later.</summary>
    public void BoossDie()
    {
        swing?.Stop(); // the bar may still be swinging in
        isActiveHealth = false;
        fillImage.Fill = 0;
        flask.Sprite = destroyFlask;
        UpdateColor();
        swing = StartRoutine(SwingAway());
    }

    /// <summary>Called when the battle screen is shown.</summary>
    public void ActiveScreen() => SetSeen(isActiveHealth);

    /// <summary>Called when another screen replaces the battle screen.</summary>
    public void DisableScreen() => SetSeen(false);

    void SetSeen(bool isShown)
    {
        viewHealth.Alpha = isShown ? 1 : 0;
        viewName.Object.Active = isShown;
    }

    protected override void Wake() => Inst = this;

    protected override void Frame()
    {
        if (!isActiveHealth) return;
        if (enemy.Exists()) UpdateBossHP(enemy.unitStatsManager.health.Value);
        if (fillImage.Fill == targetFillValue) return;
        float step = speedFillImage * Time.Delta;
        fillImage.Fill = Math.Clamp(targetFillValue, fillImage.Fill - step, fillImage.Fill + step);
        UpdateColor();
    }

    static float Difference(Colour a, Colour b) => MathF.Abs(a.R - b.R) + MathF.Abs(a.G - b.G) + MathF.Abs(a.B - b.B);

    float PartOfLimit(float health) => limitHealth <= 0 ? 1 : health / limitHealth;

    void UpdateColor()
    {
        float alpha = Math.Clamp((fillImage.Fill - 0.5f) * 2, 0, 1); // the eyes fade while the boss loses the first half of his health
        string lids = fillImage.Fill > 0.75f ? "open" : "half";
        eyes.Sprite = Panels.Piece($"eyes_{lids}_{liquid}");
        eyes.Colour = Colour.White with { A = alpha };
        halo.Colour = colorProgressBar with { A = alpha };
    }

    IEnumerator<Wait> Swing(float goal)
    {
        while (transformPanel.Rotation != goal)
        {
            float angle = transformPanel.Rotation;
            float step = speedShowPanelAnim * Time.Step;
            transformPanel.Rotation = Math.Clamp(goal, angle - step, angle + step);
            yield return Wait.Frame;
        }
    }

    IEnumerator<Wait> SwingAway()
    {
        yield return Wait.Seconds(waitHidePanelTime);
        var away = Swing(angleHide);
        while (away.MoveNext()) yield return Wait.Frame;
        HideHealth();
    }

    IEnumerator<Wait> FadeName()
    {
        viewName.Alpha = 1;
        yield return Wait.Seconds(NameSeconds);
        for (int quarters = 3; quarters >= 0; quarters--)
        {
            viewName.Alpha = quarters / 4f;
            yield return Wait.Seconds(0.1f);
        }
    }
}
