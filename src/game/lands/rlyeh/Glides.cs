namespace LanternsBelow;

/// <summary>Moves something by small hops to where it is sent, round all obstacles. Units can walk through it.</summary>
public sealed class Glides : Component
{
    const float HopTime = 0.28f; // seconds
    const float Hop = 0.07f; // tiles

    public float pace = 1.7f; // tiles a second
    public float near = 0.1f; // how many tiles from its goal it stops
    public bool isDrawnLeft; // whether its picture looks to the left
    public Action OnArrived = () => { };

    readonly List<Vector2> way = [];
    Vector2 place;
    int corner;
    float time;

    public bool isGoing { get; private set; }

    public void GoTo(Vector2 goal)
    {
        if (NavMapManager.Instance is not { } maps) return;
        if (!isGoing) place = Position;
        way.Clear();
        maps.allObstaclesMap.FindWay(place, goal, way);
        corner = 0;
        isGoing = way.Count > 0;
    }

    public void Halt()
    {
        if (isGoing) Position = PixelHelper.SnapToPixel(place);
        isGoing = false;
    }

    protected override void Wake() => Get<BoxCollider>()!.IsTrigger = true;

    protected override void Frame()
    {
        if (!isGoing || Time.Delta == 0) return;
        time += Time.Delta;
        float x = way[corner].X - place.X;
        bool isGoingLeft = x < 0;
        if (MathF.Abs(x) > 0.2f) Get<SpriteRenderer>()!.FlipX = isGoingLeft != isDrawnLeft;
        place = place.Towards(way[corner], pace * Time.Delta);
        Position = PixelHelper.SnapToPixel(place + new Vector2(0, Hop * MathF.Abs(MathF.Sin(time / HopTime * MathF.PI))));
        if (place == way[corner] && corner < way.Count - 1) corner++;
        if (Vector2.Distance(place, way[^1]) > near) return;
        Halt();
        OnArrived();
    }

    protected override void SwitchedOff() => Halt();
}
