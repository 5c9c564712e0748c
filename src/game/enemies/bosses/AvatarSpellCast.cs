namespace LanternsBelow;

/// <summary>A thread grows from its hands to the hero, and then pulls him until he is within reach. Things between them protect him.</summary>
public sealed class AvatarSpellCast(UnitEnemy enemy, PullObject spell, float chanceToCast, Layer castMask) : EnemyState(enemy)
{
    /// <summary>Something may hold the hero while he is pulled. So the pull ends at the latest this long after he should have arrived.</summary>
    const float ExtraPullSeconds = 0.5f;

    const float ThingDistance = 1.1f; // tiles from the enemy to where it pulls a thing
    const float KneeHeight = 0.45f; // tiles: things are looked for on the floor, and at this height
    const float NearlyThere = 0.7f; // part of its way that the thread has grown when the hero can hardly escape any more

    /// <summary>The thread grows to the hero, pulls him, and is gone while the enemy draws back its hands.</summary>
    enum Stage { Reaching, Pulling, LettingGo, Over }

    static RayHit[] hits = new RayHit[1];

    /// <summary>Called when the hero has been pulled within reach.</summary>
    public event Action? OnHeroPulled;

    /// <summary>Called with a light thing that was pulled in place of the hero. Without it things only protect him.</summary>
    public Action<Unit>? OnThingPulled;

    Stage stage = Stage.Over;
    GraspingThread? thread; // null while nothing is grasped
    float pullTimeLeft; // seconds after which the pull ends in any case

    bool isSpellEnd => stage == Stage.Over;

    /// <summary>Whether it pulls the hero, or soon will.</summary>
    public bool isGrasping => stage == Stage.Pulling || stage == Stage.Reaching && enemy.anim.Progress > NearlyThere;

    public override ClipEvents[] WaitsFor => [("Attack2Start", ["OnSpellPrepareEnd"]), ("Attack2End", ["OnSpellCastEnd"])];
    public override bool isCanTransition => IsHeroInSight && RandomHelper.Dice(chanceToCast) && FindTarget() != null;
    bool IsHeroInSight => enemy.IsPlayerSeen() && enemy.isInPicture;

    /// <summary>Finds what the thread would pull: the hero, a thing before him, or nothing.</summary>
    Unit? FindTarget()
    {
        var obstacle = FindObstacle(height: 0) ?? FindObstacle(KneeHeight);
        if (obstacle == null) return Player;
        return OnThingPulled != null ? obstacle.GetAbove<RoomProperty>() : null;
    }

    SceneObject? FindObstacle(float height)
    {
        var from = enemy.Position + new Vector2(0, height);
        bool isBlocked = Physics.RayCast(from, Player!.Position - enemy.Position, enemy.GetDistanceToPlayer(), castMask, hits) > 0;
        return isBlocked ? hits[0].Object : null;
    }

    public override void Start()
    {
        enemy.agent!.Stop();
        enemy.FlipToAttackDirection();
        stage = Stage.Reaching;
        enemy.anim.Speed = enemy.meleeParams.AtkSpeed;
        enemy.anim.SetBool("Attack2Start", true);
        enemy.sfx?.PlaySound(SoundClipType.Special);
        Glint.Show(enemy);
        thread = new(enemy);
    }

    public override void Update()
    {
        if (stage == Stage.Reaching) thread!.Draw(Player!.Position, enemy.anim.Progress, isStretched: false);
        if (stage == Stage.Pulling)
        {
            thread!.Draw(spell.target.Exists() ? spell.target.Position : Player!.Position, share: 1, isStretched: true);
            CheckSpellCompletion();
        }
        if (isSpellEnd) ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "OnSpellPrepareEnd") BeginPull();
        if (eventName == "OnSpellCastEnd") stage = Stage.Over;
    }

    void BeginPull()
    {
        if (!enemy.IsPlayerSeen() || FindTarget() is not { } target) // something protects the hero now
        {
            EndCast();
            return;
        }
        enemy.anim.ShowEnd("Attack2Start");
        var toTarget = target.Position - enemy.Position;
        bool isHero = target == Player;
        spell.target = target;
        spell.pullPoint = isHero ? enemy.Position : enemy.Position + ThingDistance * toTarget.Normalized();
        stage = Stage.Pulling;
        pullTimeLeft = toTarget.Length() / spell.speed + (isHero ? ExtraPullSeconds : 0);
        spell.Execute();
    }

    /// <summary>Ends the pull when the hero is within reach or no longer seen, or when its time is over.</summary>
    void CheckSpellCompletion()
    {
        bool isHero = spell.target == Player;
        bool isHeroThere = isHero && enemy.IsPlayerInMeleeRange();
        bool mayGoOn = !isHeroThere && enemy.IsPlayerSeen();
        if (mayGoOn) pullTimeLeft -= Time.Delta;
        if (mayGoOn && pullTimeLeft > 0) return;
        spell.Disable();
        EndCast();
        if (!isHero && spell.target.Exists()) OnThingPulled?.Invoke(spell.target);
        if (isHeroThere) OnHeroPulled?.Invoke();
    }

    void EndCast()
    {
        stage = Stage.LettingGo;
        RemoveThread();
        enemy.anim.SetBool("Attack2Start", false);
        enemy.anim.SetBool("Attack2End", true);
    }

    void RemoveThread()
    {
        thread?.Remove();
        thread = null;
    }

    public override void Finish()
    {
        if (stage == Stage.Pulling) spell.Disable();
        stage = Stage.Over;
        RemoveThread();
        enemy.anim.SetBool("Attack2Start", false);
        enemy.anim.SetBool("Attack2End", false);
        enemy.anim.Speed = 1;
    }
}
