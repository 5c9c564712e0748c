namespace LanternsBelow;

/// <summary>Turns the wanted direction into the body's velocity, and rests a standing hero on whole pixels.</summary>
public sealed class PlayerMoveHandler
{
    /// <summary>Who comes less far in a step stands before something.</summary>
    public const float MinVelocity = 0.005f;

    readonly UnitPlayer player;
    readonly Body body;
    Vector2 directionMove, lastPosition;

    /// <summary>How far the hero came in the last physics step.</summary>
    public float velocity;

    public PlayerMoveHandler(UnitPlayer player, Body body)
    {
        (this.player, this.body) = (player, body);
        player.OnFixedUpdate += Step;
    }

    public void SetVelocity(Vector2 direction) => directionMove = direction.LengthSquared() > 1 ? direction.Normalized() : direction;

    void Step()
    {
        body.Velocity = directionMove * player.playerStatsManager.movementSpeed.Value * player.playerStatsManager.movementSpeedCoefficient.Value;
        velocity = Vector2.Distance(player.Position, lastPosition);
        lastPosition = player.Position;
        if (body.Velocity == default) player.Position = PixelHelper.SnapToPixel(player.Position);
    }
}
