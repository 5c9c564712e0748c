namespace LanternsBelow;

/// <summary>What an enemy sees, foresees and reaches.</summary>
public partial class UnitEnemy
{
    /// <summary>
    /// Seconds after a blow in which an enemy that foresees the hero stands still, for heroes who have only a blade. A master grants them to nobody who
    /// stands still.
    /// </summary>
    const float RestAfterBlow = 1, RestOfMasters = 0.7f;

    /// <summary>Tiles by which common enemies reach further while the hero is beset, so that those behind strike too.</summary>
    const float ExtraReachInCrowd = 0.4f;

    /// <summary>How much faster those under the floor learn to see further when nobody is left above.</summary>
    const float HiddenSightHaste = 8;

    /// <summary>Seconds after which common enemies foresee how he runs as well: so nobody is led in circles, not even in a short fight.</summary>
    const float LearningTime = 2.5f;

    public event Action OnfirstSeenPlayer = () => { };
    public event Action OnLoseSightOfPlayer = () => { };
    public event Action OnPlayerIsDead = () => { };

    /// <summary>Whether it sees the hero at any distance. Whoever was shot from out of sight gets to know from where.</summary>
    public bool alwaysSeePlayer;

    /// <summary>Foresees where the hero runs, for masters and whoever else has learnt it.</summary>
    public Foresight? foresight;

    /// <summary>Until when it rests after a blow, and does not strike again.</summary>
    public double restsUntil;

    bool _isPlayerSeen;
    float watched;

    /// <summary>
    /// Whether it rests after a blow, or waits for its turn to strike. Meanwhile there is neither rage nor toss, or their chances would be asked in each
    /// frame. Masters rage even then: the duels are balanced with it.
    /// </summary>
    public bool isResting => monsterRole != EnemyRole.BigBoss && (Time.Now < restsUntil || !room.HasTurn(this, TimeOfBlow));

    public void RestFromBlow()
    {
        if (foresight != null) restsUntil = Time.Now + (monsterRole != EnemyRole.BigBoss ? RestAfterBlow : foresight.isStanding ? 0 : RestOfMasters);
    }

    /// <summary>Whether it has left the room, and will be back.</summary>
    public virtual bool isElsewhere => false;

    public Vector2 Center => Position;
    protected static UnitPlayer? Player => PlayerManager.instancePlayer;

    /// <summary>Tells whether it sees the hero. Walls do not matter, only the distance.</summary>
    public bool IsPlayerSeen() =>
        Player is { isDead: false, isInvisible: false } hero && !hero.IsHiddenFrom(this)
            && (alwaysSeePlayer || GetDistanceToPlayer() <= unitStatsManager.SightModified);

    /// <summary>
    /// Makes it see further the longer it lies under the floor. Once nobody is left above, they soon see the whole room, or one would look for them there
    /// behind shut doors.
    /// </summary>
    public void LookFurther() => unitStatsManager.sightIncrWhenHidden +=
        (room.enemyList.TrueForAll(it => it.currentState is EnemyState { isBelow: true }) ? HiddenSightHaste : 1) * PlayerManager.Inst!.sightIncr * Time.Delta;

    /// <summary>Whether the player sees it: nobody shoots, casts or throws before that.</summary>
    public bool isInPicture => IsInPicture(Position);

    static bool IsInPicture(Vector2 place) => CameraManager.Instance?.Shows(place + UnitParts.Chest) != false;

    public float GetDistanceToPlayer() => Vector2.Distance(Player!.Position, Position);
    public bool IsPlayerInMeleeRange() =>
        Player != null && GetDistanceToPlayer() <= ReachTo(Player.Position) + (monsterRole == EnemyRole.Common && room.isHeroBeset ? ExtraReachInCrowd : 0);

    /// <summary>How far its blow reaches in the direction of a place.</summary>
    protected virtual float ReachTo(Vector2 place) => meleeParams.AtkRange;

    /// <summary>Seconds from the beginning of a blow, or of a shot, until it reaches the hero.</summary>
    public float TimeOfBlow => 0.5f / meleeParams.AtkSpeed;
    public float TimeOfShot => 0.5f / rangedParameters.AtkSpeed + GetDistanceToPlayer() / rangedParameters.projectileSpeed;

    /// <summary>Tells whether the hero is within reach, or, as far as it can tell, will be when the blow falls.</summary>
    public bool IsPlayerWithinBlow() =>
        IsPlayerInMeleeRange() || foresight != null && Foresee(TimeOfBlow) is var there && Vector2.Distance(there, Position) <= 0.8f * ReachTo(there);

    /// <summary>Where it can be before the hero, if he runs on; or where he is.</summary>
    public Vector2 HeadOff()
    {
        const float Longest = 2.4f, Step = 0.2f;
        if (foresight == null) return Player!.Center;
        for (float time = TimeOfBlow; time <= Longest; time += Step)
            if (Foresee(time) is var there && Vector2.Distance(there, Position) <= agent!.MaxSpeed * (time - TimeOfBlow) + 0.5f * meleeParams.AtkRange)
                return there;
        return Foresee(TimeOfBlow);
    }

    /// <summary>Tells whether the hero is further away than the one, and no further than the other.</summary>
    public bool IsPlayerBetween(float near, float far) => isInPicture && GetDistanceToPlayer() is var distance && distance > near && distance <= far;

    public bool IsWithinShootRange() =>
        isInPicture && GetDistanceToPlayer() is var distance && distance >= rangedParameters.minShootRange && distance <= rangedParameters.AtkRange;

    /// <summary>Where the hero will be if he runs on.</summary>
    public Vector2 Foresee(float seconds) => foresight?.Foresee(Player!, seconds) ?? Player!.Position + seconds * Player.body.Velocity;

    /// <summary>Where to strike who is reached so many seconds later: where he stands; or, for a master, as often where he is going.</summary>
    public Vector2 Anticipate(float seconds) => foresight != null && RandomHelper.Coin() ? Foresee(seconds) : Player!.Position;

    void OnDamageFromRangedAttack()
    {
        if (!isDead && !IsPlayerSeen() && Player is { isDead: false, isInvisible: false }) alwaysSeePlayer = true;
    }

    void UpdateEvents()
    {
        bool isSeen = IsPlayerSeen();
        if (isSeen && foresight == null && (watched += Time.Delta) >= LearningTime) Object.Add<Foresight>();
        if (isSeen == _isPlayerSeen) return;
        _isPlayerSeen = isSeen;
        if (isSeen) OnfirstSeenPlayer();
        else if (Player is { isDead: true }) OnPlayerIsDead();
        else OnLoseSightOfPlayer();
    }
}
