global using ClipEvents = (string Parameter, string[] Events); // a clip, by the parameter that plays it, and events in it

namespace LanternsBelow;

/// <summary>A state of one enemy. It is made once, and can be entered many times.</summary>
public abstract class EnemyState : UnitState
{
    protected readonly UnitEnemy enemy;

    protected EnemyState(UnitEnemy enemy)
    {
        this.enemy = enemy;
        changerState = enemy;
        enemy.states.Add(this);
    }

    /// <summary>The clips that the state plays, with the events that it waits for: without these it would never end or strike. A test checks them.</summary>
    public virtual ClipEvents[] WaitsFor => [];

    /// <summary>Whether the enemy keeps out of the fight: it lies under the floor, or waits for its entrance. There it stays when the hero dies.</summary>
    public virtual bool isBelow => false;

    /// <summary>Seconds until the enemy strikes, casts or shoots; infinity if it has done so, never will, or has only just begun to.</summary>
    public virtual float TimeToStrike
    {
        get
        {
            bool hasJustBegun = enemy.anim.Progress <= 0.1f;
            return hasJustBegun ? float.PositiveInfinity : enemy.anim.TimeToStrike;
        }
    }

    protected static UnitPlayer? Player => PlayerManager.instancePlayer;

    // Whether it could strike the hero now, or shoot him
    protected bool IsInReach => enemy.IsPlayerSeen() && enemy.IsPlayerInMeleeRange();
    protected bool HasTarget => enemy.IsPlayerSeen() && enemy.IsPlayerInShootArea();

    // The same, but false while it has to wait, since other enemies would hit him at the same moment
    protected bool MayStrike => IsInReach && enemy.room.HasTurn(enemy, enemy.TimeOfBlow);
    protected bool MayShoot => HasTarget && enemy.room.HasTurn(enemy, enemy.TimeOfShot);

    // A sound that lasts until the state ends
    protected void StartLoop(SoundClipType kind) => StartLoop(enemy.sfx?.GetSounds(kind));
    protected void StartLoop(AudioClip[]? clips) => enemy.sfx?.SetLastingSound(clips);
    protected void StopLoop() => enemy.sfx?.SetLastingSound(null);

    /// <summary>Plays the clip of walking, or that of standing.</summary>
    protected void ShowMoving(bool isMoving)
    {
        enemy.anim.SetBool(isMoving ? "Idle" : "Move", false);
        enemy.anim.SetBool(isMoving ? "Move" : "Idle", true);
    }

    /// <summary>Begins the clip and the sound of running. The state says where to.</summary>
    protected void BeginRun()
    {
        enemy.anim.SetBool("Move", true);
        StartLoop(SoundClipType.Chase);
    }

    protected void EndRun()
    {
        enemy.anim.SetBool("Move", false);
        enemy.agent!.Stop();
        StopLoop();
    }
}
