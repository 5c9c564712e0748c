namespace LanternsBelow;

/// <summary>Turns the wanted direction into the body's velocity, and rests a standing hero on whole pixels.</summary>
public sealed class PlayerMoveHandler
{
    /// <summary>The least way in a step: whoever comes less far stands before something.</summary>
    public const float MinVelocity = 0.005f;

    /// <summary>How far off the way through a door he may be to be led there: as far as from where he can still reach it.</summary>
    const float PostReach = 1.2f;

    static readonly Layer Solid = Layers.Border | Layers.Item | Layers.Wall | Layers.Gap | Layers.Veil;
    static readonly Collider[] met = new Collider[16];

    readonly UnitPlayer player;
    readonly Body body;
    Vector2 directionMove, lastPosition;

    /// <summary>By how much slower he walks because of something that is no effect, such as cold feet.</summary>
    public float slowness;

    /// <summary>How far the hero came in the last physics step.</summary>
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
        body.Velocity = (directionMove + Slip()) * Math.Max(1, player.playerStatsManager.movementSpeed.Value - slowness)
            * player.playerStatsManager.movementSpeedCoefficient.Value;
        velocity = Vector2.Distance(player.Position, lastPosition);
        lastPosition = player.Position;
        if (body.Velocity == default && !body.IsAdrift) player.Position = PixelHelper.SnapToPixel(player.Position);
    }

    /// <summary>
    /// Leads somebody who walks straight against the post of a door past it, and past a lamp; but not past what he may want to use or to strike.
    /// </summary>
    Vector2 Slip()
    {
        if (directionMove == default || Math.Min(Math.Abs(directionMove.X), Math.Abs(directionMove.Y)) > 0.3f) return default;
        if (Vector2.Dot(player.Position - lastPosition, directionMove) > MinVelocity) return default;
        bool isWall = Meet(default, Layers.Wall | Layers.Border) != null;
        if (!isWall
            && (Meet(default, Layers.Item) is not { Object: var thing } || thing.GetAbove<IInteractiveItem>() != null || thing.GetAbove<Struck>() != null))
            return default;
        var aside = new Vector2(directionMove.Y, -directionMove.X).Normalized();
        for (float way = PostReach / 2; way <= (isWall ? PostReach : PostReach / 2); way += PostReach / 2)
            if (Meet(way * aside, Solid) == null) return aside;
            else if (Meet(-way * aside, Solid) == null) return -aside;
        return default;
    }

    Collider? Meet(Vector2 aside, Layer of)
    {
        int count = Physics.OverlapCircle(player.Position + aside + 0.3f * directionMove, player.circleCollider.Radius, of, met);
        for (int i = 0; i < count; i++)
            if (!met[i].IsTrigger) return met[i];
        return null;
    }
}
