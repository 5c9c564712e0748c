namespace LanternsBelow;

/// <summary>A gate that moves each projectile in it to another place.</summary>
public interface IGate
{
    /// <summary>Returns how far a projectile is moved that flies from one place to the other; null if it does not pass the gate.</summary>
    Vector2? ShiftBetween(Vector2 from, Vector2 to);
}

/// <summary>Lets a projectile fly through gates. Slow ones are shifted when they touch one; fast ones have no contacts, and ask all gates.</summary>
public partial class Bullet
{
    public static List<IGate> gates = []; // those of the present room

    /// <summary>Returns how far the first gate between two places moves the projectile; null if there is none.</summary>
    static Vector2? FindShift(Vector2 from, Vector2 to)
    {
        foreach (var gate in gates)
            if (gate.ShiftBetween(from, to) is { } shift) return shift;
        return null;
    }

    /// <summary>Moves the projectile to another place, where it flies on in the same direction.</summary>
    public void Shift(Vector2 distance)
    {
        Position += distance;
        startPos += distance;
        trajEnd += distance;
        if (!isRaycasting) return;
        // a fast shot casts its ray anew from here, for the rest of its range
        flightDistance -= Vector2.Distance(startPos, Position);
        startPos = Position;
        flownPart = 0;
        PlanFlight();
    }
}
