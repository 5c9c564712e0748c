namespace LanternsBelow;

/// <summary>A hero who rolls.</summary>
public abstract class RollingHero : UnitPlayer, IFlipProps, IPhysicsStatus
{
    public float distanceFlip, speedFlip, minTimeAnimFlip = 0.3f;
    public FlipPlayerShadow flipShadow = null!;

    protected UnitState flipState = null!;

    float IFlipProps.DistanceFlip { get => distanceFlip; set => distanceFlip = value; }
    float IFlipProps.SpeedFleep { get => speedFlip; set => speedFlip = value; }
    float IFlipProps.minTimeFlip { get => minTimeAnimFlip; set => minTimeAnimFlip = value; }

    public bool isEnablePhysics => currentState != flipState;
}
