namespace LanternsBelow;

/// <summary>What masters have in common. The code knows them by their role, <see cref="EnemyRole.BigBoss"/>.</summary>
public static class Masters
{
    /// <summary>Adds a master: an enemy that cannot be stunned or frozen, and whose health is shown on the large bar.</summary>
    /// <param name="staysInPicture">whether the camera always shows him together with the hero, since he fights from afar</param>
    public static void AddMaster(this SceneObject it, UnitEnemy master, UIBossHealth.BossHealthProperty bar, float size = 1, AnimationSet? animations = null,
        bool staysInPicture = false)
    {
        master.monsterRole = EnemyRole.BigBoss;
        master.effectImmunity = EffectImmunity.Stun | EffectImmunity.Freeze;
        it.AddEnemy(master, animations, size);
        it.Add(new DrawHealthUI { property = bar, staysInPicture = staysInPicture });
        it.Add<MastersPurse>();
    }

    /// <summary>Divides a master's fight into phases by shares of his health. With each phase he shines more.</summary>
    public static MasterPhases AddPhasesAtHealth(this SceneObject it, Colour colour, params float[] shares)
    {
        var light = it.AddChild("Anger", at: new(0, 1)).Add(new Lamp { Colour = colour, Enabled = false, HasShadows = false });
        return it.Add(new MasterPhases { shares = shares, light = light });
    }

    /// <summary>Makes a master the cause of damage that belongs to no weapon or spell, and fits the damage to his strength.</summary>
    public static void Prepare(this UnitEnemy master, params IEnumerable<Damage> damages)
    {
        foreach (var it in damages)
        {
            it.from = master;
            it.value *= master.strength;
        }
    }

    /// <summary>Makes a master stand dazed for some time, as when he has run into a tree.</summary>
    public static void Daze(this UnitEnemy master, float seconds)
    {
        if (master.isDead || master.currentState == null) return;
        var state = (Dazed?)master.states.Find(it => it is Dazed) ?? new Dazed(master);
        state.seconds = seconds;
        master.ChangeState(state);
    }
}
