namespace LanternsBelow;

/// <summary>The same bar for fights whose end is no unit's death, such as a countdown.</summary>
public sealed class DrawHealthBossHelper : Component
{
    public UIBossHealth.BossHealthProperty property = new();
    public UIBossHealth? viewer;

    public void StartShowHp(float currentHp, float limitHp)
    {
        viewer ??= UIBossHealth.Inst;
        property.limitHp = limitHp;
        viewer?.ShowHealth(property);
        viewer?.UpdateBossHP(currentHp);
    }

    public void UpdateHp(float hp) => viewer?.UpdateBossHP(hp);
    public void ShowHp() => viewer?.ShowHealth();
    public void HideHp() => viewer?.HideHealth();
    public void BossDie() => viewer?.BoossDie();
}
