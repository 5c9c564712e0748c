namespace LanternsBelow;

/// <summary>A second way of reaching people, which takes its time between two, and does what the master's shots would do.</summary>
public abstract class AvatarSecondAttack(UnitEnemy enemy) : EnemyState(enemy)
{
    double next;

    protected bool IsTime => Time.Now >= next && enemy.IsPlayerSeen();

    public override void Start()
    {
        next = Time.Now + 1 / enemy.rangedParameters.AtkSpeed;
        enemy.agent!.Stop();
        enemy.FlipToAttackDirection();
    }

    protected void Strike() => enemy.meleeWeapon.AttackUnit(Player!, new() { allDamage = enemy.rangedParameters.allDamage, specialEffects = enemy.rangedParameters.specialEffects });
}

/// <summary>Draws back, follows the hero for a second or two, as fast as he is, and closes its hands. Whoever turns aside in the end is not in them.</summary>
public sealed class AvatarKiteAttack(UnitEnemy enemy) : EnemyState(enemy)
{
    const float Reaches = 3.5f;

    float kitingTime, timeToKite;
    bool isFollowing, isOver;

    public override (string Parameter, string[] Events)[] WaitsFor => [("Attack1Start", ["PhaseOneEnd"]), ("Attack1End", ["AttackTrigger", "PhaseTwoEnd"])];
    public override bool isCanTransition => enemy.IsPlayerSeen() && enemy.GetDistanceToPlayer() <= Reaches;

    public override void Start()
    {
        isFollowing = isOver = false;
        enemy.agent!.Stop();
        enemy.anim.Speed = 2 * enemy.meleeParams.AtkSpeed;
        enemy.anim.SetBool("Attack1Start", true);
        enemy.FlipToAttackDirection();
    }

    public override void Update()
    {
        if (isFollowing) Follow();
        if (isOver || !enemy.IsPlayerSeen()) ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        switch (eventName)
        {
            case "PhaseOneEnd":
                (isFollowing, kitingTime, timeToKite) = (true, 0, Rng.Real(0.7f, 1.6f));
                enemy.agent!.OverrideSpeed(Player!.playerStatsManager.movementSpeed.Value);
                enemy.anim.Speed = 1;
                Change("Attack1Start", "Move");
                break;
            case "AttackTrigger":
                enemy.PlayAttackSound();
                if (enemy.IsPlayerInMeleeRange() && enemy.IsPlayerSeen()) enemy.meleeWeapon.AttackUnit(Player!, enemy.meleeParams);
                break;
            case "PhaseTwoEnd":
                isOver = true;
                break;
        }
    }

    public override void Finish()
    {
        foreach (string clip in (string[])["Attack1Start", "Move", "Attack1End"]) enemy.anim.SetBool(clip, false);
        enemy.anim.Speed = 1;
        enemy.agent!.ResetSpeedOverride();
        enemy.agent.Stop();
    }

    void Follow()
    {
        enemy.agent!.SetDestination(Player!.Center);
        enemy.FlipToAttackDirection();
        if ((kitingTime += Time.Delta) < timeToKite) return;
        isFollowing = false;
        enemy.agent.ResetSpeedOverride(); // the last steps it walks
        enemy.anim.Speed = enemy.meleeParams.AtkSpeed;
        Change("Move", "Attack1End");
        enemy.agent.SetDestination(enemy.Anticipate(enemy.anim.TimeToStrike));
        StrikeMark.Show(enemy, enemy.meleeParams.AtkRange);
    }

    void Change(string from, string to)
    {
        enemy.anim.SetBool(from, false);
        enemy.anim.SetBool(to, true);
    }
}

/// <summary>
/// Paws the ground, and comes along a line that everybody can see, until it meets the hero or something that holds. Then it stands there with
/// stars over its head.
/// </summary>
/// <param name="mask">what stops it</param>
public sealed class AvatarRunningAttack(UnitEnemy enemy, Layer mask, string run = "Attack2Start", string blow = "Attack2End") : AvatarSecondAttack(enemy)
{
    const float Warning = 0.6f, Speed = 13, Shove = 450, HalfWidth = 0.5f, Contact = 1.3f, Bend = 1, Farthest = 12;

    static RayHit[] met = new RayHit[1];

    /// <summary>How long a wall holds it, or a thing that stands in its way.</summary>
    public float heldByWall = 1, heldByThing = 2;

    /// <summary>How often it turns at a wall and comes again, before that holds it.</summary>
    public int turns;

    /// <summary>What it has run into.</summary>
    public event Action<SceneObject>? OnStopped;

    ChargeMark? mark;
    SceneObject? obstacle;
    Vector2 way;
    float time, length;
    int turned;
    bool isCharging, isOver;

    public override (string Parameter, string[] Events)[] WaitsFor => [(blow, ["OnAttackEnd"])];
    public override bool isCanTransition => IsTime && enemy.GetDistanceToPlayer() > enemy.rangedParameters.minShootRange;

    public override void Start()
    {
        base.Start();
        turned = 0;
        Aim();
    }

    void Aim()
    {
        (isCharging, isOver, time) = (false, false, 0);
        way = (enemy.Anticipate(Warning + enemy.GetDistanceToPlayer() / Speed) - enemy.Position).Normalized();
        bool isMet = Physics.CircleCast(enemy.Position, HalfWidth, way, Farthest, mask, met) > 0;
        (length, obstacle) = isMet ? (met[0].Distance, met[0].Object) : (Farthest, null);
        enemy.FlipSprite(way.X < 0);
        enemy.anim.SetBool(run, true);
        enemy.sfx?.PlaySound(Sounds.SoundClipType.Special);
        mark = ChargeMark.Show(enemy, way * length, Warning);
        Glint.Show(enemy);
    }

    public override void Update()
    {
        time += Time.Delta;
        if (isOver) ChangeStateIfPossible();
        else if (isCharging) Run();
        else if (time >= Warning && mark != null)
        {
            mark.Object.Destroy();
            (mark, isCharging, time) = (null, true, 0);
        }
    }

    public override void SetAnimEvent(string eventName) => isOver |= eventName == "OnAttackEnd";

    public override void Finish()
    {
        if (mark.Exists()) mark.Object.Destroy();
        (mark, isCharging) = (null, false);
        Halt();
        enemy.anim.SetBool(blow, false);
        enemy.anim.Speed = 1;
    }

    void Run()
    {
        way = Vector2.Lerp(way, (Player!.Position - enemy.Position).Normalized(), Bend * Time.Delta).Normalized(); // a little, and never round
        enemy.body!.Velocity = way * Speed;
        if (enemy.GetDistanceToPlayer() < Contact && !Player!.isDead)
        {
            isCharging = false;
            Halt();
            Strike();
            Player.SetEffect(new Push { value = Shove, vector = way, useVector = true }, enemy.Position);
            enemy.PlayAttackSound();
            enemy.anim.SetBool(blow, true);
        }
        else if (time * Speed >= length)
        {
            Halt();
            bool isHeld = obstacle?.Layer == Layers.Item;
            if (!isHeld && turned++ < turns && enemy.IsPlayerSeen())
            {
                Aim();
                return;
            }
            CameraManager.Instance?.Shake(1, 0.25f);
            if (obstacle.Exists()) OnStopped?.Invoke(obstacle);
            enemy.Baffle(isHeld ? heldByThing : heldByWall);
        }
    }

    void Halt()
    {
        enemy.body!.Velocity = default;
        enemy.anim.SetBool(run, false);
    }
}

/// <summary>The way that somebody is about to come, drawn on the floor from him on.</summary>
public sealed class ChargeMark : Component
{
    const int UnderFeet = 10000;

    static readonly Template template = new("Effects/ChargeMark", it =>
    {
        it.Add(new Line { Width = 0.9f, SortingLayer = Sorting.EnemyBodies, Order = UnderFeet, Colour = new(1.4f, 0.5f, 0.25f, 0.28f), EndColour = new(1.4f, 0.5f, 0.25f, 0.05f) });
        it.Add<ChargeMark>();
    });

    Vector2 way;
    float time, seconds;

    /// <param name="from">if it is somebody else who comes</param>
    public static ChargeMark Show(UnitEnemy enemy, Vector2 way, float seconds, Vector2? from = null)
    {
        var mark = template.Instantiate<ChargeMark>(from ?? enemy.Position, parent: enemy.room.Object);
        (mark.way, mark.seconds) = (way, seconds);
        return mark;
    }

    /// <summary>How far somebody stands from its middle.</summary>
    public float DistanceTo(Vector2 place)
    {
        float along = Math.Clamp(Vector2.Dot(place - Position, way) / way.LengthSquared(), 0, 1);
        return Vector2.Distance(place, Position + along * way);
    }

    protected override void Frame()
    {
        time += Time.Delta;
        var points = Get<Line>()!.Points;
        points.Clear();
        points.Add(default);
        points.Add(way * Math.Min(1, 2 * time / seconds));
    }
}

/// <summary>Sinks where it stands, and comes up half a step beside the hero, or beside where he is going. The floor boils there first.</summary>
public sealed class AvatarSpecialAttack(UnitEnemy enemy) : AvatarSecondAttack(enemy)
{
    const float Far = 3, Beside = 0.5f, Splash = 0.8f;

    /// <summary>It has sunk, and will come up there.</summary>
    public event Action<Vector2>? OnSunk;

    /// <summary>Calls it to another place than the hero's.</summary>
    public Func<Vector2?>? lure;

    bool isAttacking;

    public override (string Parameter, string[] Events)[] WaitsFor => [("Attack2Start", ["Phase1End"]), ("Attack2End", ["AttackTrigger", "Phase2End"])];
    public override bool isCanTransition => IsTime && (enemy.GetDistanceToPlayer() > Far || RandomHelper.Dice(10));

    public override void Start()
    {
        base.Start();
        isAttacking = true;
        enemy.anim.Speed = enemy.meleeParams.AtkSpeed;
        enemy.anim.SetBool("Attack2Start", true);
    }

    public override void Update()
    {
        if (!isAttacking) ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        switch (eventName)
        {
            case "Phase1End":
                enemy.Position = lure?.Invoke() ?? GetClosestPoint();
                enemy.anim.SetBool("Attack2Start", false);
                enemy.anim.SetBool("Attack2End", true);
                OnSunk?.Invoke(enemy.Position);
                StrikeMark.Show(enemy, Reach);
                break;
            case "Phase2Start":
                enemy.FlipToAttackDirection();
                break;
            case "AttackTrigger":
                enemy.PlayAttackSound();
                if (enemy.IsPlayerSeen() && enemy.GetDistanceToPlayer() <= Reach) Strike();
                break;
            case "Phase2End":
                isAttacking = false;
                break;
        }
    }

    public override void Finish()
    {
        enemy.anim.SetBool("Attack2Start", false);
        enemy.anim.SetBool("Attack2End", false);
        enemy.anim.Speed = 1;
    }

    /// <summary>Water goes further than an arm.</summary>
    float Reach => enemy.meleeParams.AtkRange + Splash;

    Vector2 GetClosestPoint()
    {
        var goal = enemy.Anticipate(0.5f / enemy.meleeParams.AtkSpeed);
        var side = new Vector2(goal.X > enemy.Position.X ? -Beside : Beside, 0);
        return enemy.room.IsPointWithinRoom(goal + side) ? goal + side : enemy.room.IsPointWithinRoom(goal - side) ? goal - side : goal;
    }
}

/// <summary>Holds out its hands, and whoever stands in the open comes. Furniture between them holds him.</summary>
public sealed class AvatarSpellCast(UnitEnemy enemy, PullObject spell, float chanceToCast, Layer castMask) : AvatarSecondAttack(enemy)
{
    const float Slack = 0.5f;

    static RayHit[] met = new RayHit[1];

    /// <summary>It has somebody.</summary>
    public event Action? OnArrived;

    bool isCasting, isSpellEnd;
    float time;

    public override (string Parameter, string[] Events)[] WaitsFor => [("Attack2Start", ["OnSpellPrepareEnd"]), ("Attack2End", ["OnSpellCastEnd"])];
    public override bool isCanTransition => IsTime && !enemy.IsPlayerInMeleeRange() && RandomHelper.Dice(chanceToCast) && IsWayFree;

    bool IsWayFree => Physics.RayCast(enemy.Center, Player!.Center - enemy.Center, enemy.GetDistanceToPlayer(), castMask, met) == 0;

    public override void Start()
    {
        base.Start();
        isCasting = isSpellEnd = false;
        enemy.anim.Speed = enemy.meleeParams.AtkSpeed;
        enemy.anim.SetBool("Attack2Start", true);
        enemy.sfx?.PlaySound(Sounds.SoundClipType.Special);
        Glint.Show(enemy);
    }

    public override void Update()
    {
        if (isCasting) CheckSpellCompletion();
        if (isSpellEnd) ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "OnSpellCastEnd") isSpellEnd = true;
        if (eventName != "OnSpellPrepareEnd") return;
        if (!enemy.IsPlayerSeen() || !IsWayFree) // he has stepped behind something
        {
            Close();
            return;
        }
        enemy.anim.Show("Attack2Start", atEnd: true);
        (spell.target, spell.pullPoint, isCasting) = (Player, enemy.Position, true);
        time = enemy.GetDistanceToPlayer() / spell.speed + Slack;
        spell.Execute();
    }

    public override void Finish()
    {
        if (isCasting) spell.Disable();
        isCasting = false;
        enemy.anim.SetBool("Attack2Start", false);
        enemy.anim.SetBool("Attack2End", false);
        enemy.anim.Speed = 1;
    }

    void CheckSpellCompletion()
    {
        bool isThere = enemy.IsPlayerInMeleeRange();
        if (!isThere && enemy.IsPlayerSeen() && (time -= Time.Delta) > 0) return;
        spell.Disable();
        isCasting = false;
        Close();
        if (!isThere) return;
        Strike();
        OnArrived?.Invoke();
    }

    void Close()
    {
        enemy.anim.SetBool("Attack2Start", false);
        enemy.anim.SetBool("Attack2End", true);
    }
}
