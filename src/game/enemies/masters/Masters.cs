namespace LanternsBelow;

/// <summary>What masters have in common: the large bosses, <see cref="EnemyRole.BigBoss"/>.</summary>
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

    /// <summary>Makes an enemy stand dazed for some time. Arenas use it: a master may run into a tree, or lose the hero.</summary>
    public static void Daze(this UnitEnemy master, float seconds)
    {
        if (master.isDead || master.currentState == null) return;
        var state = (Dazed?)master.states.Find(it => it is Dazed) ?? new Dazed(master);
        state.seconds = seconds;
        master.ChangeState(state);
    }

    /// <summary>Lets the body of a master fade, and another object appear in its place.</summary>
    /// <param name="remains">the object that appears</param>
    public static void SinkAway(this UnitEnemy master, SceneObject remains)
    {
        var ghost = master.Object.Add(new Spirit { fadeOutTime = Remains.FadeTime });
        Tale.Later(Remains.FadeDelay, Tale.Do(ghost.Disappear)).Run(ghost);
        remains.Add<Remains>();
    }
}

/// <summary>Lets an object appear while a master's body fades.</summary>
sealed class Remains : Component
{
    public const float FadeDelay = 1.6f, FadeTime = 1.4f; // seconds

    SpriteRenderer picture = null!;
    float time;

    protected override void Wake()
    {
        picture = Get<SpriteRenderer>()!;
        picture.Dissolve = 1;
    }

    protected override void Frame()
    {
        time += Time.Delta;
        picture.Dissolve = 1 - Math.Clamp((time - FadeDelay) / FadeTime, 0, 1);
        if (picture.Dissolve == 0) Enabled = false;
    }

    protected override void SwitchedOff() => picture.Dissolve = 0;
}
