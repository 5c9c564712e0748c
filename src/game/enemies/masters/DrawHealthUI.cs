namespace LanternsBelow;

/// <summary>Shows a unit's health on the bar of the masters, for as long as it is there.</summary>
public sealed class DrawHealthUI : Component
{
    public UIBossHealth.BossHealthProperty property = new();
    public UnitEnemy? enemy;

    /// <summary>Whether he fights from afar, so that the camera keeps him in the picture with the hero.</summary>
    public bool isPartner;

    bool isAlive, isShown;

    static UIBossHealth? Bar => UIBossHealth.Inst;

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
        if (enemy is not { isDead: false }) return;
        isAlive = true;
        property.limitHp = enemy.unitStatsManager.healthLimit.Value;
        property.enemy = enemy;
        if (isShown || !property.startHidden) Show(); // whoever has fled and comes back knows him
    }

    public void Show()
    {
        isShown = true;
        if (isPartner) CameraManager.Instance?.partner = enemy!.Object;
        Bar?.ShowHealth(property);
    }

    public void Hide()
    {
        isShown = false;
        Bar?.HideHealth();
    }

    protected override void Frame()
    {
        if (!isAlive || !enemy!.isDead) return;
        isAlive = false;
        LeavePicture();
        if (Bar?.enemy != enemy) return;
        if (enemy.room.Object.AllBelow<DrawHealthUI>().Find(it => it.isAlive && it.isShown) is { } other) other.Show(); // another master still stands
        else Bar.BoossDie();
    }

    void LeavePicture()
    {
        if (isPartner && CameraManager.Instance is { } camera && camera.partner == enemy?.Object) camera.partner = null;
    }

    protected override void SwitchedOff()
    {
        LeavePicture();
        if (isAlive && Bar?.enemy == enemy) Bar!.HideHealth();
    }
}
