namespace Engine;

/// <summary>Walks its object along the shortest way on a map, or straight on without one. With a body, things stop it, and it plans anew if pushed.</summary>
public class NavAgent : Component
{
    const float ReachedDistance = 0.02f;
    const double TimeToPlanAgain = 0.25;

    readonly List<Vector2> way = [];
    Vector2 destination;
    int next;
    double plannedAt;

    public NavMap? Map { get; set; }

    /// <summary>Units a second. At 0 it stands and keeps its way.</summary>
    public float MaxSpeed { get; set; } = 1;

    protected Body? Body { get; private set; }

    /// <summary>Where it is walking now; zero while it stands.</summary>
    public Vector2 MovingDirection { get; private set; }

    /// <summary>The length of the way that is left, from the call of SetDestination on; 0 if there is no way, or it is done.</summary>
    public float RemainingDistance
    {
        get
        {
            if (next >= way.Count) return 0;
            float distance = Vector2.Distance(Position, way[next]);
            for (int i = next + 1; i < way.Count; i++) distance += Vector2.Distance(way[i - 1], way[i]);
            return distance;
        }
    }

    /// <summary>Plans the way in the same call. A goal off the floor is taken to the nearest place on it.</summary>
    public void SetDestination(Vector2 goal)
    {
        destination = goal;
        next = 0;
        plannedAt = Time.Now;
        if (Map != null) Map.FindWay(Position, goal, way);
        else
        {
            way.Clear();
            way.Add(goal);
        }
        if (way.Count == 0) Stop();
    }

    public void Stop()
    {
        way.Clear();
        Halt();
    }

    protected override void Wake() => Body = Get<Body>();

    protected override void PhysicsStep()
    {
        if (way.Count == 0) return;
        while (next < way.Count && Vector2.Distance(Position, way[next]) < ReachedDistance) next++;
        if (next == way.Count)
        {
            Stop();
            return;
        }
        if (Map != null && Time.Now > plannedAt + TimeToPlanAgain && !Map.IsFree(Position, way[next])) SetDestination(destination);
        if (next >= way.Count) return;
        if (MaxSpeed <= 0)
        {
            Halt();
            return;
        }
        var rest = way[next] - Position;
        MovingDirection = rest.Normalized();
        var velocity = MovingDirection * Math.Min(MaxSpeed, rest.Length() / Time.Delta);
        if (Body is { IsRunning: true, IsKinematic: false }) Body.Velocity = velocity;
        else Position += velocity * Time.Delta;
    }

    protected override void SwitchedOff() => Stop();

    void Halt()
    {
        MovingDirection = default;
        Body?.Velocity = default;
    }
}
