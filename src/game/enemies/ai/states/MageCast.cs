namespace LanternsBelow;

/// <summary>The base of states that cast spells: all at once, unless the kind says otherwise. Kinds also differ in when they cast.</summary>
public abstract class MageCast(UnitEnemy enemy) : EnemyState(enemy)
{
    protected bool isAnimActive; // until its clip ends

    /// <summary>Whether all its spells can be cast.</summary>
    protected bool IsReady => enemy.GetSpells().TrueForAll(it => it.isCanCast);

    /// <summary>Whether it sees the hero, and the player sees it: otherwise he could not dodge the spell.</summary>
    protected bool IsHeroInSight => enemy.IsPlayerSeen() && enemy.isInPicture;

    /// <summary>The light that shines while it casts.</summary>
    protected virtual SceneObject? Glow => null;

    /// <summary>Shown at its hand with each spell.</summary>
    protected virtual Template? Flash => null;

    /// <summary>The parameter that starts its clip.</summary>
    protected virtual string Clip => "Cast";

    /// <summary>The clip must have these two events: at one it casts, at the other the state ends.</summary>
    public override ClipEvents[] WaitsFor => [(Clip, ["CastTrigger", "OnCastEnd"])];

    public override void Start()
    {
        isAnimActive = true;
        enemy.agent?.Stop();
        enemy.FlipToAttackDirection();
        Glow?.Active = true;
        enemy.anim.SetBool(Clip, true);
    }

    public override void Update()
    {
        if (!isAnimActive || !enemy.IsPlayerSeen()) ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "CastTrigger") Cast(enemy.GetPoint("muzzle", enemy.FlipToAttackDirection()));
        if (eventName != "OnCastEnd") return;
        isAnimActive = false;
        enemy.anim.SetBool(Clip, false);
    }

    public override void Finish()
    {
        enemy.anim.Speed = 1;
        enemy.anim.SetBool(Clip, false);
        Glow?.Active = false;
    }

    protected virtual void Cast(Vector2 castPosition)
    {
        foreach (var spell in enemy.GetSpells())
        {
            if (!spell.isCanCast) continue;
            spell.Execute(castPosition);
            if (Flash != null) EnemyTeleportationViewEffect.Show(Flash, castPosition);
        }
    }
}

/// <summary>Casts all of the unit's spells at once, by chance.</summary>
public class CommonMageCast(UnitEnemy enemy, float chanceToCast, SceneObject? glow = null) : MageCast(enemy)
{
    protected override SceneObject? Glow => glow;

    public override bool isCanTransition => RandomHelper.Dice(chanceToCast) && IsReady && IsHeroInSight;
}
