namespace LanternsBelow;

/// <summary>
/// Paws the ground, and comes along a line that everybody can see, until it meets the hero or something that holds. Then it stands there with
/// stars over its head.
/// </summary>
/// <param name="mask">what stops it</param>
public sealed class AvatarRunningAttack(UnitEnemy enemy, Layer mask, string run = "Attack2Start", string blow = "Attack2End") : AvatarSecondAttack(enemy)
{
    const float WarningSeconds = 0.6f, Speed = 13, ShoveForce = 450, BodyRadius = 0.5f, ContactDistance = 1.3f, Farthest = 12;

    static RayHit[] met = new RayHit[1];

    /// <summary>How long a wall holds it, or a thing that stands in its way.</summary>
    public float heldByWall = 1, heldByThing = 2;

    /// <summary>How often it turns at a wall and comes again, before that holds it.</summary>
    public int turns;

    /// <summary>Told which way and how far it is about to come.</summary>
    public event Action<Vector2>? OnAim;

    /// <summary>Told what it has run into.</summary>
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
        SetOut();
    }

    void SetOut()
    {
        isCharging = false;
        isOver = false;
        time = 0;
        float seconds = WarningSeconds + enemy.GetDistanceToPlayer() / Speed;
        way = (Player!.Position - enemy.Position).Normalized();
        bool isMet = Physics.CircleCast(enemy.Position, BodyRadius, way, Farthest, mask, met) > 0;
        (length, obstacle) = isMet ? (met[0].Distance, met[0].Object) : (Farthest, null);
        enemy.FlipSprite(way.X < 0);
        enemy.anim.SetBool(run, true);
        enemy.sfx?.PlaySound(Sounds.SoundClipType.Special);
        mark = ChargeMark.Show(enemy, way * (length + BodyRadius), WarningSeconds);
        OnAim?.Invoke(way * length);
        Glint.Show(enemy);
    }

    public override void Update()
    {
        time += Time.Delta;
        if (isOver) ChangeStateIfPossible();
        else if (isCharging) Run();
        else if (mark.Exists() && time >= WarningSeconds)
        {
            // the mark is gone once it has struck: then it only gets over it
            isCharging = true;
            time = 0;
        }
    }

    public override void SetAnimEvent(string eventName) => isOver |= eventName == "OnAttackEnd";

    public override void Finish()
    {
        isCharging = false;
        Halt();
        enemy.anim.SetBool(blow, false);
        enemy.anim.Speed = 1;
    }

    void Run()
    {
        enemy.body!.Velocity = way * Speed;
        if (enemy.GetDistanceToPlayer() < ContactDistance && mark!.Holds(Player!.Position) && !Player.isDead)
        {
            isCharging = false;
            Halt();
            Strike();
            Player.SetEffect(new Push { value = ShoveForce, vector = way, useVector = true }, enemy.Position);
            enemy.PlayAttackSound();
            enemy.anim.SetBool(blow, true);
        }
        else if (time * Speed >= length)
        {
            Halt();
            bool isHeld = obstacle?.Layer == Layers.Item;
            if (!isHeld && turned++ < turns && enemy.IsPlayerSeen())
            {
                SetOut();
                return;
            }
            CameraManager.Instance?.Shake(1, 0.25f);
            SoundManager.PlayAt("effects/stone_fall", enemy.Position);
            if (obstacle.Exists()) OnStopped?.Invoke(obstacle);
            enemy.Baffle(isHeld ? heldByThing : heldByWall);
        }
    }

    void Halt()
    {
        if (mark.Exists()) mark.Object.Destroy();
        enemy.body!.Velocity = default;
        enemy.anim.SetBool(run, false);
    }
}
