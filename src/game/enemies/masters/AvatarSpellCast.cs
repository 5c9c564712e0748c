namespace LanternsBelow;

/// <summary>A thread grows from its hands to the hero, and then pulls him until he is within reach. Things between them protect him.</summary>
public sealed class AvatarSpellCast(UnitEnemy enemy, PullObject spell, float chanceToCast, Layer castMask) : EnemyState(enemy)
{
    /// <summary>Something may hold the hero while he is pulled. So the pull ends at the latest this long after he should have arrived.</summary>
    const float ExtraPullSeconds = 0.5f;

    const float ThingDistance = 1.1f; // tiles from the enemy to where it pulls a thing
    const float KneeHeight = 0.45f, ThreadSway = 0.22f; // tiles
    const int PointCount = 14; // of the thread

    /// <summary>The thread grows to the hero, pulls him, and is gone while the enemy draws back its hands.</summary>
    enum Stage { Reaching, Pulling, LettingGo, Over }

    static readonly Colour Hand = new(0.95f, 0.6f, 1.45f, 0.6f), Fingertip = new(1.5f, 1.2f, 1.6f);

    static RayHit[] hits = new RayHit[1];

    /// <summary>Called when the hero has been pulled within reach.</summary>
    public event Action? OnHeroPulled;

    /// <summary>Called with a light thing that was pulled in place of the hero. Without it things only protect him.</summary>
    public Action<Unit>? OnThingPulled;

    Line? thread;
    Stage stage = Stage.Over;
    bool isSpellEnd => stage == Stage.Over;
    float pullTimeLeft;

    /// <summary>Whether it pulls the hero, or soon will.</summary>
    public bool isGrasping => stage == Stage.Pulling || stage == Stage.Reaching && enemy.anim.Progress > 0.7f; // the thread has nearly reached him

    public override (string Parameter, string[] Events)[] WaitsFor => [("Attack2Start", ["OnSpellPrepareEnd"]), ("Attack2End", ["OnSpellCastEnd"])];
    public override bool isCanTransition => enemy.IsPlayerSeen() && enemy.isInPicture && RandomHelper.Dice(chanceToCast) && FindTarget() != null;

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
        thread = enemy.Object.AddChild("Thread")
            .Add(new Line { Width = 0.07f, Colour = Hand, EndColour = Fingertip, Glow = 1, SortingLayer = Sorting.Effects });
    }

    public override void Update()
    {
        if (thread != null) DrawThread(thread.Points);
        if (stage == Stage.Pulling) CheckSpellCompletion();
        if (isSpellEnd) ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "OnSpellCastEnd") stage = Stage.Over;
        if (eventName != "OnSpellPrepareEnd") return;
        if (!enemy.IsPlayerSeen() || FindTarget() is not { } found) // something protects the hero now
        {
            EndCast();
            return;
        }
        enemy.anim.ShowEnd("Attack2Start");
        var toTarget = found.Position - enemy.Position;
        spell.target = found;
        spell.pullPoint = found == Player ? enemy.Position : enemy.Position + ThingDistance * toTarget.Normalized();
        stage = Stage.Pulling;
        pullTimeLeft = toTarget.Length() / spell.speed + (found == Player ? ExtraPullSeconds : 0);
        spell.Execute();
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

    void DrawThread(List<Vector2> points)
    {
        bool isPulling = stage == Stage.Pulling;
        var hand = enemy.GetPoint("muzzle", enemy.spriteRenderer.FlipX) - enemy.Position;
        var goal = isPulling && spell.target.Exists() ? spell.target.Position : Player!.Position;
        float share = isPulling ? 1 : enemy.anim.Progress;
        var way = share * (goal + UnitParts.Chest - enemy.Position - hand);
        var aside = ThreadSway * (isPulling ? 0 : 1 - share / 2) * new Vector2(-way.Y, way.X).Normalized(); // the thread sways until it has reached its target
        points.Clear();
        for (int i = 0; i <= PointCount; i++)
        {
            float part = (float)i / PointCount;
            float slack = MathF.Sin(part * MathF.PI); // 0 at both ends of the thread
            float wave = MathF.Sin(8 * part - 12 * (float)Time.Now); // runs along it
            points.Add(hand + part * way + slack * wave * aside);
        }
    }

    void RemoveThread()
    {
        thread?.Object.Destroy();
        thread = null;
    }

    /// <summary>Ends the pull when the hero is within reach or no longer seen, or when its time is over.</summary>
    void CheckSpellCompletion()
    {
        bool isHero = spell.target == Player;
        bool isHeroThere = isHero && enemy.IsPlayerInMeleeRange();
        if (!isHeroThere && enemy.IsPlayerSeen())
        {
            pullTimeLeft -= Time.Delta;
            if (pullTimeLeft > 0) return;
        }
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
}
