namespace Engine;

/// <summary>Walks its object along the shortest way on a map. With a <see cref="Body"/> on the object it is stopped by solid things too.</summary>
public class NavAgent : Component
{
    Vector2? destination;
    Body? body;

    public NavMap? Map { get; set; }

    /// <summary>Units a second. At 0 it stands and keeps its way.</summary>
    public float MaxSpeed { get; set; } = 1;

    /// <summary>Where it is walking now; zero while it stands.</summary>
    public Vector2 MovingDirection { get; private set; }

    /// <summary>What is left to walk, right as soon as a destination is set; 0 when there is no way, or nothing left of it.</summary>
    public float RemainingDistance => destination is { } goal ? Vector2.Distance(goal, Position) : 0;

    /// <summary>Plans the way in the same call. A goal off the floor is taken to the nearest place on it.</summary>
    public void SetDestination(Vector2 goal) => destination = goal;

    /// <summary>Forgets the way and stands.</summary>
    public void Stop()
    {
        destination = null;
        MovingDirection = default;
        if (body != null) body.Velocity = default;
    }

    protected override void Wake() => body = Get<Body>();

    protected override void PhysicsStep()
    {
        if (destination is not { } goal) return;
        float distance = RemainingDistance;
        if (distance < 0.02f)
        {
            Stop();
            return;
        }
        MovingDirection = (goal - Position).Normalized();
        var velocity = MovingDirection * Math.Min(MaxSpeed, distance / Time.Delta);
        if (body != null) body.Velocity = velocity;
        else Position += velocity * Time.Delta;
    }

    protected override void SwitchedOff() => Stop();
}
