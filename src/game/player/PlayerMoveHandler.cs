namespace LanternsBelow;

/// <summary>Turns the input into the velocity of the hero's body, and aligns a standing hero with the pixels.</summary>
public sealed class PlayerMoveHandler
{
    /// <summary>Tiles in a physics step. A walking hero who moves less is blocked.</summary>
    public const float MinVelocity = 0.005f;

    const float WidestDetour = 1.2f; // tiles to the side: a hero this far beside the opening of a door is still led through it
    const float Ahead = 0.3f; // tiles before a hero at which he looks for what blocks him
    const float LeastSlant = 0.3f; // the smaller part of a direction from which on it counts as aslant

    static readonly Layer Solid = Layers.Border | Layers.Item | Layers.Wall | Layers.Gap | Layers.Veil;
    static readonly Collider[] met = new Collider[16];

    readonly UnitPlayer player;
    readonly Body body;
    Vector2 directionMove; // where the hero wants to go; its length, up to 1, is the part of his speed
    Vector2 lastPosition; // at the last physics step

    /// <summary>Tiles a second by which something other than an effect slows the hero, such as the cold.</summary>
    public float slowness;

    /// <summary>Tiles that the hero has moved in the last physics step.</summary>
    public float velocity;

    public PlayerMoveHandler(UnitPlayer player, Body body)
    {
        this.player = player;
        this.body = body;
        player.OnFixedUpdate += Step;
    }

    public void SetVelocity(Vector2 direction) => directionMove = direction.LengthSquared() > 1 ? direction.Normalized() : direction;

    void Step()
    {
        var stats = player.playerStatsManager;
        float speed = Math.Max(1, stats.movementSpeed.Value - slowness);
        body.Velocity = (directionMove + FindWayAround()) * speed * stats.movementSpeedCoefficient.Value;
        velocity = Vector2.Distance(player.Position, lastPosition);
        lastPosition = player.Position;
        if (body.Velocity == default && body.DriftSpeed == 0) player.Position = PixelHelper.SnapToPixel(player.Position);
    }

    /// <summary>
    /// Returns a direction to the side for a hero (H) who walks straight against a door post or a lamp, if he can pass it there:
    /// <code>
    /// ####  ###
    ///   H →
    /// </code>
    /// Things to use or to strike are no obstacles of this kind: they stop him.
    /// </summary>
    Vector2 FindWayAround()
    {
        if (directionMove == default) return default;
        bool isAslant = Math.Min(Math.Abs(directionMove.X), Math.Abs(directionMove.Y)) > LeastSlant; // then he slides along the wall by himself
        bool isMoving = Vector2.Dot(player.Position - lastPosition, directionMove) > MinVelocity;
        if (isAslant || isMoving) return default;
        bool isWall = FindObstacle(default, Layers.Wall | Layers.Border) != null;
        if (!isWall && !IsMereFurniture(FindObstacle(default, Layers.Item))) return default;
        var aside = new Vector2(directionMove.Y, -directionMove.X).Normalized();
        float[] distances = isWall ? [WidestDetour / 2, WidestDetour] : [WidestDetour / 2]; // furniture is narrower than a wall
        foreach (float distance in distances)
        {
            if (FindObstacle(distance * aside, Solid) == null) return aside;
            if (FindObstacle(-distance * aside, Solid) == null) return -aside;
        }
        return default;
    }

    static bool IsMereFurniture(Collider? obstacle) =>
        obstacle != null && obstacle.Object.GetAbove<IInteractiveItem>() == null && obstacle.Object.GetAbove<Struck>() == null;

    /// <summary>Finds what would block the hero in front of a place beside him.</summary>
    Collider? FindObstacle(Vector2 aside, Layer layers)
    {
        int count = Physics.OverlapCircle(player.Position + aside + Ahead * directionMove, player.circleCollider.Radius, layers, met);
        return Array.Find(met[..count], it => !it.IsTrigger);
    }
}
