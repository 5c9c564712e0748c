namespace LanternsBelow;

/// <summary>What an enemy sees and reaches.</summary>
public partial class UnitEnemy
{
    const float StrikePart = 0.5f; // of the clip of an attack, after which it strikes or shoots; the clip lasts 1 / AtkSpeed seconds

    // Called by UpdateEvents
    public event Action OnfirstSeenPlayer = () => { };
    public event Action OnLoseSightOfPlayer = () => { };
    public event Action OnPlayerIsDead = () => { };

    public bool alwaysSeePlayer; // whether it sees the hero at any distance, as after a shot from out of its sight
    bool _isPlayerSeen; // whether it saw him in the last frame

    /// <summary>Whether it has left the room, and will be back.</summary>
    public virtual bool isElsewhere => false;

    public Vector2 Center => Position;
    protected static UnitPlayer? Player => PlayerManager.instancePlayer;

    /// <summary>Tells whether it sees the hero. Walls do not matter, only the distance.</summary>
    public bool IsPlayerSeen()
    {
        if (Player is not { isDead: false, isInvisible: false } hero || hero.IsHiddenFrom(this)) return false;
        return alwaysSeePlayer || GetDistanceToPlayer() <= unitStatsManager.SightModified;
    }

    /// <summary>Lets it see a little further. Called in each frame in which it lies hidden under the floor: so it does not lie there for ever.</summary>
    public void ExtendSight() => unitStatsManager.sightIncrWhenHidden += PlayerManager.Inst!.sightIncr * Time.Delta;

    /// <summary>Whether the player sees it. Only then it shoots, casts or throws: a player cannot dodge what comes from outside of the picture.</summary>
    public bool isInPicture => IsInPicture(Position);

    static bool IsInPicture(Vector2 place) => CameraManager.Instance?.Shows(place + UnitParts.Chest) ?? true;

    public float GetDistanceToPlayer() => Vector2.Distance(Player!.Position, Position);
    public bool IsPlayerInMeleeRange() => Player != null && GetDistanceToPlayer() <= ReachTo(Player.Position);

    /// <summary>How far its blow reaches in the direction of a place.</summary>
    protected virtual float ReachTo(Vector2 place) => meleeParams.AtkRange;

    /// <summary>Seconds from the beginning of a blow until it reaches the hero.</summary>
    public float TimeOfBlow => StrikePart / meleeParams.AtkSpeed;

    /// <summary>Seconds from the beginning of a shot until it reaches the hero.</summary>
    public float TimeOfShot => StrikePart / rangedParameters.AtkSpeed + GetDistanceToPlayer() / rangedParameters.projectileSpeed;

    /// <summary>Tells whether the player sees the enemy, and the hero is further away than the first distance, but no further than the second.</summary>
    public bool IsPlayerBetween(float near, float far) => isInPicture && GetDistanceToPlayer() > near && GetDistanceToPlayer() <= far;

    /// <summary>The same for the distances at which it shoots. Here the nearer distance itself counts too, since it may be 0.</summary>
    public bool IsWithinShootRange() =>
        isInPicture && GetDistanceToPlayer() >= rangedParameters.minShootRange && GetDistanceToPlayer() <= rangedParameters.AtkRange;

    /// <summary>Lets it see a hero who has shot it from out of its sight.</summary>
    void OnDamageFromRangedAttack()
    {
        if (!isDead && !IsPlayerSeen() && Player is { isDead: false, isInvisible: false }) alwaysSeePlayer = true;
    }

    /// <summary>Tells the listeners when it comes to see the hero, and when it sees him no more.</summary>
    void UpdateEvents()
    {
        bool isSeen = IsPlayerSeen();
        if (isSeen == _isPlayerSeen) return;
        _isPlayerSeen = isSeen;
        if (isSeen) OnfirstSeenPlayer();
        else if (Player is { isDead: true }) OnPlayerIsDead();
        else OnLoseSightOfPlayer();
    }
}
