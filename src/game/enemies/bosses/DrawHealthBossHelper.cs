namespace LanternsBelow;

/// <summary>The health bar of bosses, for fights that do not end with the death of a unit but, for example, with a countdown.</summary>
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
