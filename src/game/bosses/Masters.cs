namespace LanternsBelow;

/// <summary>What the masters of last rooms have in common.</summary>
public static class Masters
{
    /// <summary>Nobody dazes or freezes him, and everybody sees his health.</summary>
    public static void AddMaster(this SceneObject it, UnitEnemy master, UIBossHealth.BossHealthProperty bar, float size = 1)
    {
        (master.monsterRole, master.effectImmunity) = (EnemyRole.BigBoss, EffectImmunity.Stun | EffectImmunity.Freeze);
        it.AddEnemy(master, size: size);
        it.Add(new DrawHealthUI { property = bar });
    }
}
