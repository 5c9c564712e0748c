namespace LanternsBelow;

/// <summary>Something that goes by small steps: straight to a place, and along whatever is in its way.</summary>
public sealed class Glides : Component
{
    const float Near = 0.1f, Patience = 0.6f, HopTime = 0.28f, Hop = 0.07f;

    public float pace = 1.7f, radius = 0.34f;

    /// <summary>It is drawn looking to the left.</summary>
    public bool isDrawnLeft;
    public Action OnArrived = () => { };

    static Collider[] met = new Collider[16];

    Vector2 place, goal;
    float stuck, time;

    public bool isGoing { get; private set; }

    public void GoTo(Vector2 place)
    {
        if (!isGoing) this.place = Position;
        (goal, isGoing, stuck) = (place, true, 0);
    }

    public void Halt()
    {
        if (isGoing) Position = PixelHelper.SnapToPixel(place);
        isGoing = false;
    }

    protected override void Frame()
    {
        if (!isGoing || Time.Delta == 0) return;
        time += Time.Delta;
        var step = (goal - place).Normalized() * Math.Min(pace * Time.Delta, Vector2.Distance(goal, place));
        Get<SpriteRenderer>()!.FlipX = step.X < 0 != isDrawnLeft && MathF.Abs(step.X) > 0.2f * pace * Time.Delta || MathF.Abs(step.X) <= 0.2f * pace * Time.Delta && Get<SpriteRenderer>()!.FlipX;
        if (IsFree(place + step)) place += step;
        else if (IsFree(place + step with { Y = 0 })) place += step with { Y = 0 };
        else if (IsFree(place + step with { X = 0 })) place += step with { X = 0 };
        else stuck += Time.Delta;
        Position = PixelHelper.SnapToPixel(place + new Vector2(0, Hop * MathF.Abs(MathF.Sin(time / HopTime * MathF.PI))));
        if (Vector2.Distance(place, goal) > Near && stuck < Patience) return;
        Halt();
        OnArrived();
    }

    bool IsFree(Vector2 at)
    {
        if (Object.GetAbove<Room>() is { } room && !room.IsPointWithinRoom(at)) return false;
        int count = Physics.OverlapCircle(at, radius, Layers.Item | Layers.Wall | Layers.Border | Layers.Gap | Layers.Player, met);
        for (int i = 0; i < count; i++)
            if (!met[i].IsTrigger && met[i].Object != Object) return false;
        return true;
    }

    protected override void SwitchedOff() => Halt();
}
