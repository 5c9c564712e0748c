namespace LanternsBelow;

/// <summary>Casts spells from its hand: all that it knows at once, unless the kind says otherwise. Kinds differ in how often.</summary>
public abstract class MageCast(UnitEnemy enemy) : EnemyState(enemy)
{
    protected bool isAnimActive;

    /// <summary>The light that shines while it casts.</summary>
    protected virtual SceneObject? Glow => null;

    public override (string Parameter, string[] Events)[] WaitsFor => [("Cast", ["CastTrigger", "OnCastEnd"])];

    public override void Start()
    {
        isAnimActive = true;
        enemy.agent?.Stop();
        enemy.FlipToAttackDirection();
        Glow?.Active = true;
        PlayClip();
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
        StopClips();
    }

    public override void Finish()
    {
        enemy.anim.Speed = 1;
        StopClips();
        Glow?.Active = false;
    }

    protected virtual void Cast(Vector2 castPosition)
    {
        foreach (var spell in enemy.GetSpells())
            if (spell.isCanCast) spell.Execute(castPosition);
    }

    protected virtual void PlayClip() => enemy.anim.SetBool("Cast", true);
    protected virtual void StopClips() => enemy.anim.SetBool("Cast", false);

    /// <summary>Whether at least one spell is ready: whoever has called others may still cast the rest.</summary>
    protected bool IsAnyReady => enemy.GetSpells().Exists(it => it.isCanCast);
}

/// <summary>Casts all of the unit's spells at once, by chance.</summary>
public class CommonMageCast(UnitEnemy enemy, float chanceToCast, SceneObject? glow = null) : MageCast(enemy)
{
    protected override SceneObject? Glow => glow;

    public override bool isCanTransition => RandomHelper.Dice(chanceToCast) && IsAnyReady && enemy.IsPlayerSeen() && enemy.isInPicture;
}

/// <summary>A spell with a clip of its own, and perhaps a flash of travel where it is cast.</summary>
public sealed record CastProperty(string animActivateKey, NewSpell spell, Template? enemyTeleport = null);

/// <summary>Casts one spell of several, as soon as any is ready.</summary>
public sealed class RandomCastState(UnitEnemy enemy, float chanceToCast, List<CastProperty> spells, SceneObject? glow = null) : MageCast(enemy)
{
    /// <summary>How many spells leave the hand together.</summary>
    public int atOnce = 1;

    CastProperty? randomSpell;

    protected override SceneObject? Glow => glow;
    public override (string Parameter, string[] Events)[] WaitsFor => [.. spells.Select(it => (it.animActivateKey, new[] { "CastTrigger", "OnCastEnd" }))];
    public override bool isCanTransition => spells.Exists(it => it.spell.isCanCast) && enemy.IsPlayerSeen() && enemy.isInPicture && RandomHelper.Dice(chanceToCast);

    protected override void PlayClip()
    {
        var drawn = spells[Rng.Int(0, spells.Count)];
        randomSpell = drawn.spell.isCanCast ? drawn : spells.Find(it => it.spell.isCanCast);
        enemy.anim.SetBool((randomSpell ?? spells[0]).animActivateKey, true);
    }

    protected override void Cast(Vector2 castPosition)
    {
        if (randomSpell == null) return;
        randomSpell.spell.Execute(castPosition);
        for (int i = 1; i < atOnce; i++)
            if (spells[Rng.Int(0, spells.Count)].spell is { isCanCast: true } more) more.Execute(castPosition);
        if (randomSpell.enemyTeleport is { } teleport) ZoneManager.instance!.pool.GetObject(teleport).Position = castPosition;
    }

    protected override void StopClips()
    {
        foreach (var it in spells) enemy.anim.SetBool(it.animActivateKey, false);
    }
}

/// <summary>Runs off towards something to stand behind, for two seconds at most. Whoever stands there so well that he cannot reach the hero either comes out next.</summary>
public sealed class CommonMageRunaway(UnitEnemy enemy, Layer runAwayMask) : EnemyState(enemy)
{
    const float RemainingPathTreshold = 0.1f, RunAwayTime = 2, LeastDistance = 4;

    float runAwayTime;
    bool isMoving, wasNearPlayer;

    public override bool isCanTransition => true;

    public override void Start()
    {
        wasNearPlayer = enemy.IsPlayerInMeleeRange();
        BeginRun();
        isMoving = enemy.IsPlayerSeen() && !enemy.CanReachPlayer() ? ComeOut() : enemy.SetOutAnywhere(runAwayMask);
    }

    bool ComeOut()
    {
        enemy.agent!.SetDestination(enemy.GetClosestShootingPoint(Math.Max(LeastDistance, enemy.rangedParameters.PreferredShootingRange)));
        return true;
    }

    public override void Update()
    {
        if (isMoving)
        {
            enemy.FlipToMovement();
            runAwayTime += Time.Delta;
            if (runAwayTime > RunAwayTime) (isMoving, runAwayTime) = (false, 0);
        }
        if (!wasNearPlayer && (enemy.agent!.RemainingDistance <= RemainingPathTreshold || enemy.IsPlayerInMeleeRange() || !enemy.IsPlayerSeen()))
        {
            enemy.agent.Stop();
            isMoving = false;
        }
        if (!isMoving) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        wasNearPlayer = false;
        EndRun();
        enemy.anim.Speed = 1;
    }
}
