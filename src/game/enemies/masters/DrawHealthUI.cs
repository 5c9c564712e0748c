namespace LanternsBelow;

/// <summary>Shows a unit's health on the bar of the masters, for as long as it is there.</summary>
public sealed class DrawHealthUI : Component
{
    public UIBossHealth.BossHealthProperty property = new();
    public UnitEnemy? enemy;

    /// <summary>Whether he fights from afar, so that the camera keeps him in the picture with the hero.</summary>
    public bool isPartner;

    UIBossHealth? hb;
    bool isAlive, isShown;

    protected override void SwitchedOn()
    {
        StopRoutines();
        StartRoutine(Begin());

        IEnumerator<Wait> Begin()
        {
            yield return Wait.EndOfFrame;
            OnInit();
        }
    }

    void OnInit()
    {
        enemy ??= Get<UnitEnemy>();
        if (enemy == null || enemy.isDead || UIBossHealth.Inst is not { } bar) return;
        hb = bar;
        isAlive = true;
        var stats = enemy.unitStatsManager;
        property.limitHp = stats.healthLimit.Value;
        property.enemy = enemy;
        stats.health.OnChange -= ChangeHp;
        stats.health.OnChange += ChangeHp;
        if (isShown || !property.startHidden) Show(); // whoever has fled and comes back knows him
    }

    /// <summary>Shows his health, unless somebody else has taken over the bar meanwhile.</summary>
    void ChangeHp(float hp)
    {
        if (hb?.enemy == enemy) hb?.UpdateBossHP(hp);
    }

    public void Show()
    {
        isShown = true;
        if (isPartner) CameraManager.Instance?.partner = enemy!.Object;
        hb?.ShowHealth(property);
        hb?.UpdateBossHP(enemy!.unitStatsManager.health.Value);
    }

    public void Hide()
    {
        isShown = false;
        hb?.HideHealth();
    }

    protected override void Frame()
    {
        if (!isAlive || !enemy!.isDead) return;
        isAlive = false;
        LeavePicture();
        if (hb?.enemy != enemy) return;
        if (enemy.room.Object.AllBelow<DrawHealthUI>().Find(it => it.isAlive && it.isShown) is { } other) other.Show(); // there were two
        else hb?.BoossDie();
    }

    void LeavePicture()
    {
        if (isPartner && CameraManager.Instance is { } camera && camera.partner == enemy?.Object) camera.partner = null;
    }

    protected override void SwitchedOff()
    {
        LeavePicture();
        enemy?.unitStatsManager?.health.OnChange -= ChangeHp;
        if (hb.Exists() && hb.enemy == enemy && isAlive) hb.HideHealth();
    }
}
