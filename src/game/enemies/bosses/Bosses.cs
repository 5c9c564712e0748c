namespace LanternsBelow;

/// <summary>What bosses have in common. The code knows them by their role, <see cref="EnemyRole.BigBoss"/>.</summary>
public static class Bosses
{
    /// <summary>Adds a boss: an enemy that cannot be stunned or frozen, and whose health is shown on the large bar.</summary>
    /// <param name="staysInPicture">whether the camera always shows him together with the hero, since he fights from afar</param>
    public static void AddBoss(this SceneObject it, UnitEnemy boss, UIBossHealth.BossHealthProperty bar, float size = 1, AnimationSet? animations = null,
        bool staysInPicture = false)
    {
        boss.monsterRole = EnemyRole.BigBoss;
        boss.effectImmunity = EffectImmunity.Stun | EffectImmunity.Freeze;
        it.AddEnemy(boss, animations, size);
        it.Add(new DrawHealthUI { property = bar, staysInPicture = staysInPicture });
        it.Add<BossPurse>();
    }

    /// <summary>Divides a boss's fight into phases by shares of his health. With each phase he shines more.</summary>
    public static BossPhases AddPhasesAtHealth(this SceneObject it, Colour colour, params float[] shares)
    {
        var light = it.AddChild("Anger", at: new(0, 1)).Add(new Lamp { Colour = colour, Enabled = false, HasShadows = false });
        return it.Add(new BossPhases { shares = shares, light = light });
    }

    /// <summary>Makes a boss the cause of damage that belongs to no weapon or spell, and fits the damage to his strength.</summary>
    public static void Prepare(this UnitEnemy boss, params IEnumerable<Damage> damages)
    {
        foreach (var it in damages)
        {
            it.from = boss;
            it.value *= boss.strength;
        }
    }

    /// <summary>Makes a boss stand dazed for some time, as when he has run into a tree.</summary>
    public static void Daze(this UnitEnemy boss, float seconds)
    {
        if (boss.isDead || boss.currentState == null) return;
        var state = (Dazed?)boss.states.Find(it => it is Dazed) ?? new Dazed(boss);
        state.seconds = seconds;
        boss.ChangeState(state);
    }
}
