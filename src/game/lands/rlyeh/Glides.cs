namespace LanternsBelow;

/// <summary>Moves something by small hops to where it is sent, round all obstacles. Units can walk through it.</summary>
public sealed class Glides : Component
{
    const float HopTime = 0.28f; // seconds
    const float HopHeight = 0.07f; // tiles

    public float pace = 1.7f; // tiles a second
    public float near = 0.1f; // how many tiles from its goal it stops
    public bool isDrawnLeft; // whether its picture looks to the left
    public Action OnArrived = () => { };

    readonly List<Vector2> corners = []; // of its way; the last one is the goal
    int next; // the corner to which it moves now
    Vector2 place; // on the floor: its position without the hop
    float time;

    public bool isGoing { get; private set; }

    protected override void Wake() => Get<BoxCollider>()!.IsTrigger = true;

    public void GoTo(Vector2 goal)
    {
        if (NavMapManager.Instance is not { } maps) return;
        if (!isGoing) place = Position;
        corners.Clear();
        maps.allObstaclesMap.FindWay(place, goal, corners);
        next = 0;
        isGoing = corners.Count > 0;
    }

    protected override void Frame()
    {
        if (!isGoing || Time.Delta == 0) return;
        time += Time.Delta;
        var corner = corners[next];
        float toTheRight = corner.X - place.X;
        bool isGoingLeft = toTheRight < 0;
        if (MathF.Abs(toTheRight) > 0.2f) Get<SpriteRenderer>()!.FlipX = isGoingLeft != isDrawnLeft; // straight up or down it keeps its side
        place = place.Towards(corner, pace * Time.Delta);
        Position = PixelHelper.SnapToPixel(place + new Vector2(0, HopHeight * MathF.Abs(MathF.Sin(time / HopTime * MathF.PI))));
        if (place == corner && next < corners.Count - 1) next++;
        if (Vector2.Distance(place, corners[^1]) > near) return;
        Halt();
        OnArrived();
    }

    public void Halt()
    {
        if (isGoing) Position = PixelHelper.SnapToPixel(place);
        isGoing = false;
    }

    protected override void SwitchedOff() => Halt();
}
