namespace LanternsBelow;

/// <summary>Shows an enemy's health on the bar of the bosses.</summary>
public sealed class DrawHealthUI : Component
{
    public UIBossHealth.BossHealthProperty property = new();
    public UnitEnemy? enemy;
    public bool staysInPicture; // whether the camera keeps the enemy in the picture together with the hero, since it fights from afar

    bool isAlive; // until the bar has shown the enemy's death
    bool isShown; // whether Show was called last, and not Hide

    static UIBossHealth? Bar => UIBossHealth.Inst;

    protected override void SwitchedOn()
    {
        StopRoutines();
        StartRoutine(OnInit());
    }

    IEnumerator<Wait> OnInit()
    {
        yield return Wait.EndOfFrame; // by then the enemy has its stats
        enemy ??= Get<UnitEnemy>();
        if (enemy is not { isDead: false }) yield break;
        isAlive = true;
        property.limitHp = enemy.unitStatsManager.healthLimit.Value;
        property.enemy = enemy;
        if (isShown || !property.startHidden) Show(); // the player knows him if the hero has fled and comes back
    }

    public void Show()
    {
        isShown = true;
        if (staysInPicture) CameraManager.Instance?.partner = enemy!.Object;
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
        var otherBoss = enemy.room.Object.AllBelow<DrawHealthUI>().Find(it => it.isAlive && it.isShown);
        if (otherBoss != null) otherBoss.Show();
        else Bar.BoossDie();
    }

    void LeavePicture()
    {
        if (staysInPicture && CameraManager.Instance is { } camera && camera.partner == enemy?.Object) camera.partner = null;
    }

    protected override void SwitchedOff()
    {
        LeavePicture();
        if (isAlive && Bar?.enemy == enemy) Bar!.HideHealth();
    }
}
