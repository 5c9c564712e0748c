namespace LanternsBelow;

/// <summary>Turns the input into the velocity of the hero's body, and aligns a standing hero with the pixels.</summary>
public sealed class PlayerMoveHandler
{
    /// <summary>Tiles in a physics step. A walking hero who moves less is blocked.</summary>
    public const float MinVelocity = 0.005f;

    const float WidestDetour = 1.2f; // tiles to the side: a hero this far beside the opening of a door is still led through it

    static readonly Layer Solid = Layers.Border | Layers.Item | Layers.Wall | Layers.Gap | Layers.Veil;
    static readonly Collider[] met = new Collider[16];

    readonly UnitPlayer player;
    readonly Body body;
    Vector2 directionMove, lastPosition;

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

    /// <summary>Returns a direction that leads a hero around a door post or a lamp that he walks against. Things to use or to strike block him.</summary>
    Vector2 FindWayAround()
    {
        if (directionMove == default) return default;
        bool isAslant = Math.Min(Math.Abs(directionMove.X), Math.Abs(directionMove.Y)) > 0.3f;
        bool isMoving = Vector2.Dot(player.Position - lastPosition, directionMove) > MinVelocity;
        if (isAslant || isMoving) return default;
        bool isWall = FindObstacle(default, Layers.Wall | Layers.Border) != null;
        if (!isWall && !IsMereFurniture(FindObstacle(default, Layers.Item))) return default;
        var aside = new Vector2(directionMove.Y, -directionMove.X).Normalized();
        foreach (float distance in (float[])(isWall ? [WidestDetour / 2, WidestDetour] : [WidestDetour / 2]))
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
        int count = Physics.OverlapCircle(player.Position + aside + 0.3f * directionMove, player.circleCollider.Radius, layers, met);
        return Array.Find(met[..count], it => !it.IsTrigger);
    }
}
