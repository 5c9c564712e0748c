namespace LanternsBelow;

/// <summary>A hero who rolls.</summary>
public abstract class RollingHero : UnitPlayer, IFlipProps, IPhysicsStatus
{
    // A roll
    public float distanceFlip; // tiles, at most
    public float speedFlip; // tiles a second
    public float minTimeAnimFlip = 0.3f; // seconds, at least
    public FlipPlayerShadow flipShadow = null!; // on the furniture under him

    protected UnitState flipState = null!;

    float IFlipProps.DistanceFlip { get => distanceFlip; set => distanceFlip = value; }
    float IFlipProps.SpeedFleep { get => speedFlip; set => speedFlip = value; }
    float IFlipProps.minTimeFlip { get => minTimeAnimFlip; set => minTimeAnimFlip = value; }

    public bool isEnablePhysics => currentState != flipState;
}
