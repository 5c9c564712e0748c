/*
 * Build makes a transparent panel with a name, an empty bar and a full one laid over it, and Wake
 * publishes the component as Inst. ShowHealth with a property sets the owner, limit and look,
 * while UpdateBossHP only moves the target. Frame then glides the fill towards that target.
 * Whether the bar is wanted (isActiveHealth) is kept apart from the panel's alpha, so the screen
 * can hide it and bring it back.
 */
namespace LanternsBelow;

/// <summary>The name and the health of whoever is master of the room. It glides to a new value.</summary>
public sealed class UIBossHealth : Component
{
    public sealed class BossHealthProperty
    {
        /// <summary>The number of the name.</summary>
        public int name;
        public Colour color = new(0.72f, 0.16f, 0.2f);

        /// <summary>Somebody else will say when.</summary>
        public bool startHidden;
        public float limitHp;
        public UnitEnemy? enemy;
    }

    /// <summary>
    /// Parts of the whole bar per second: from empty to full takes 0.2 seconds.
    /// </summary>
    const float speedFillImage = 5;

    public static UIBossHealth? Inst { get => field.Living(); private set; }

    /// <summary>Whose bar it is at present.</summary>
    public UnitEnemy? enemy;
    public bool isActiveHealth { get; private set; }

    Group panel = null!;
    Label bossName = null!;
    Image fillImage = null!;
    /// <summary>
    /// The limit starts at 1 so that UpdateBossHP can divide before any boss is shown.
    /// </summary>
    float currentHealth, limitHealth = 1, targetFillValue;

    public static void Build(SceneObject it)
    {
        var hud = Sheet.Load("world/hud").Sprites;
        var panel = it.AddElement("BossHealth", Rect.At(new(0.5f, 0), new(0, 52), new(880, 96)));
        var bar = new UIBossHealth
        {
            panel = panel.Add(new Group { Alpha = 0, TakesPointer = false }),
            bossName = panel.AddWords("", Rect.At(new(0.5f, 1), default, new(880, Font.Title.Capitals)), Tone.Paper, Font.Title),
        };
        bar.bossName.Align = new(0.5f, 1);
        panel.AddImage("Empty", hud["bar_empty"], new(0.5f, 0), default, new(880, 44));
        bar.fillImage = panel.AddImage("Full", hud["bar_full"], new(0.5f, 0), default, new(880, 44));
        panel.Add(bar);
    }

    protected override void Wake() => Inst = this;

    public void ShowHealth(BossHealthProperty property)
    {
        (enemy, limitHealth) = (property.enemy, property.limitHp);
        bossName.Text = LocalizationManager.GetText(property.name);
        fillImage.Tint = property.color;
        fillImage.Fill = 0;
        // Uses the health last given to UpdateBossHP, now measured against the new limit.
        targetFillValue = currentHealth / limitHealth;
        ShowHealth();
    }

    public void ShowHealth() => SetActive(true);
    public void HideHealth() => SetActive(false);
    public void BoossDie() => SetActive(false);

    public void UpdateBossHP(float currentHp)
    {
        currentHealth = currentHp;
        targetFillValue = currentHp / limitHealth;
    }

    /// <summary>The battle screen is there again, or has gone.</summary>
    public void ActiveScreen() => panel.Alpha = isActiveHealth ? 1 : 0;
    /// <summary>
    /// Leaves isActiveHealth alone, so ActiveScreen can show the bar again.
    /// </summary>
    public void DisableScreen() => panel.Alpha = 0;

    protected override void Frame()
    {
        float step = speedFillImage * Time.Delta;
        // Moves at most one step and stops exactly on the target: with fill 0.5, step 0.1 and
        // target 0.9 it gives 0.6.
        fillImage.Fill = Math.Clamp(targetFillValue, fillImage.Fill - step, fillImage.Fill + step);
    }

    void SetActive(bool value)
    {
        isActiveHealth = value;
        ActiveScreen();
    }
}
