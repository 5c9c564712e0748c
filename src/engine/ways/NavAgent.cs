namespace Engine;

/// <summary>Walks its object along the shortest way on a map, or straight on without one. With a body, things stop it, and it plans anew if pushed.</summary>
public class NavAgent : Component
{
    const float ReachedDistance = 0.02f; // units from a turn of the way at which it counts as reached
    const double TimeToPlanAgain = 0.25; // seconds for which a way is kept, even if something stands in it

    readonly List<Vector2> turns = []; // where the way bends, and its end; none while it stands
    int nextTurn; // the one that it is walking to
    Vector2 destination; // as it was asked for, even if that is off the floor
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
            if (nextTurn >= turns.Count) return 0;
            float distance = Vector2.Distance(Position, turns[nextTurn]);
            for (int i = nextTurn + 1; i < turns.Count; i++) distance += Vector2.Distance(turns[i - 1], turns[i]);
            return distance;
        }
    }

    /// <summary>Plans the way in the same call. A goal off the floor is taken to the nearest place on it.</summary>
    public void SetDestination(Vector2 goal)
    {
        destination = goal;
        nextTurn = 0;
        plannedAt = Time.Now;
        if (Map != null) Map.FindWay(Position, goal, turns);
        else
        {
            turns.Clear();
            turns.Add(goal);
        }
        if (turns.Count == 0) Stop();
    }

    /// <summary>Stands still, and forgets the way.</summary>
    public void Stop()
    {
        turns.Clear();
        StandStill();
    }

    protected override void Wake() => Body = Get<Body>();

    protected override void PhysicsStep()
    {
        if (turns.Count == 0) return;
        while (nextTurn < turns.Count && Vector2.Distance(Position, turns[nextTurn]) < ReachedDistance) nextTurn++;
        if (nextTurn == turns.Count)
        {
            Stop();
            return;
        }
        bool mayPlanAgain = Map != null && Time.Now > plannedAt + TimeToPlanAgain;
        if (mayPlanAgain && !Map!.IsFree(Position, turns[nextTurn])) SetDestination(destination); // it was pushed behind something
        if (turns.Count == 0) return; // there is no way any more
        if (MaxSpeed <= 0)
        {
            StandStill();
            return;
        }
        var toTurn = turns[nextTurn] - Position;
        MovingDirection = toTurn.Normalized();
        float speed = Math.Min(MaxSpeed, toTurn.Length() / Time.Delta); // so that it does not walk past the turn in this step
        var velocity = MovingDirection * speed;
        if (Body is { IsRunning: true, IsKinematic: false }) Body.Velocity = velocity;
        else Position += velocity * Time.Delta;
    }

    protected override void SwitchedOff() => Stop();

    void StandStill()
    {
        MovingDirection = default;
        Body?.Velocity = default;
    }
}
