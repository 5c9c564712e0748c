namespace LanternsBelow;

/// <summary>What the masters of last rooms have in common.</summary>
public static class Masters
{
    /// <summary>Adds what makes a master: nobody dazes or freezes him, and everybody sees his health.</summary>
    public static void AddMaster(this SceneObject it, UnitEnemy master, UIBossHealth.BossHealthProperty bar, float size = 1, AnimationSet? animations = null)
    {
        master.monsterRole = EnemyRole.BigBoss;
        master.effectImmunity = EffectImmunity.Stun | EffectImmunity.Freeze;
        it.AddEnemy(master, animations, size);
        it.Add(new DrawHealthUI { property = bar });
        it.Add<MastersPurse>();
    }

    /// <summary>Divides his fight into parts; each begins when his health has fallen to a share, and he shines more with each.</summary>
    public static void AddPhases(this SceneObject it, Colour colour, params float[] shares)
    {
        var light = it.AddChild("Anger", at: new(0, 1)).Add(new Lamp { Colour = colour, Enabled = false, HasShadows = false });
        it.Add(new MasterPhases { shares = shares, light = light });
    }

    /// <summary>Makes him do nothing for so long: he has lost the hero, run into a tree, or been called to order. Arenas use it.</summary>
    public static void Baffle(this UnitEnemy master, float seconds)
    {
        if (master.isDead || master.currentState == null) return;
        var state = (Baffled?)master.states.Find(it => it is Baffled) ?? new Baffled(master);
        state.seconds = seconds;
        master.ChangeState(state);
    }

    /// <summary>Lets a fallen master fade, and what he leaves take his place, since there is no body.</summary>
    /// <param name="leaves">is seen only where he no longer is</param>
    public static void SinkAway(this UnitEnemy master, SceneObject leaves)
    {
        var ghost = master.Object.Add(new Spirit { fadeOutTime = Remains.FadeSeconds });
        Tale.Later(Remains.FadeDelay, Tale.Do(ghost.Disappear)).Run(ghost);
        leaves.Add<Remains>();
    }
}

/// <summary>What somebody leaves behind: it appears as he fades.</summary>
sealed class Remains : Component
{
    public const float FadeDelay = 1.6f, FadeSeconds = 1.4f;

    SpriteRenderer picture = null!;
    float time;

    protected override void Wake() => (picture = Get<SpriteRenderer>()!).Dissolve = 1;

    protected override void Frame()
    {
        picture.Dissolve = 1 - Math.Clamp(((time += Time.Delta) - FadeDelay) / FadeSeconds, 0, 1);
        if (picture.Dissolve == 0) Enabled = false;
    }

    protected override void SwitchedOff() => picture.Dissolve = 0;
}
