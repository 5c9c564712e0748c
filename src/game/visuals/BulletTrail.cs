namespace LanternsBelow;

/// <summary>
/// A streak that flies to where the shot hits. The object is at its head, and the line reaches from there back towards the gun. It never begins in the muzzle,
/// but half a tile before it. If there is no room to fly, a shorter streak is seen in one place.
/// </summary>
public sealed class BulletTrail : Component
{
    const float Gap = 0.5f; // tiles between the muzzle and the streak

    Line lineRenderer = null!;
    SpriteOrder spriteOrder = null!;
    ObjectPoolPool<BulletTrail>? pool;
    Vector2 destination;
    float time; // seconds for which it is seen
    float length; // of the streak, in tiles

    /// <param name="shotDirection">the side to which the gun points: a shot upwards is drawn behind the shooter, all others before him</param>
    public void Init(Vector2 destination, Vector2 directionVector, Direction4 shotDirection, float time, ObjectPoolPool<BulletTrail> pool)
    {
        this.pool = pool;
        this.destination = destination;
        this.time = time;
        lineRenderer.SortingLayer = Sorting.Player;
        bool isUp = shotDirection == Direction4.Up;
        spriteOrder.sortingOrderTweak = isUp ? -1 : 5;
        spriteOrder.referenceSceneObject = isUp ? Object.Find("BottomDepthReference") : null;
        spriteOrder.UpdateOrder();
        Object.LocalScale = Vector2.One;
        float distance = Vector2.Distance(Position, destination);
        if (distance < Gap) pool.Return(this);
        else if (distance < length + Gap) StartRoutine(Stay(part: (distance - Gap) / length));
        else StartRoutine(Fly(Position + directionVector * (length + Gap)));
    }

    protected override void Wake()
    {
        lineRenderer = Get<Line>()!;
        spriteOrder = Get<SpriteOrder>()!;
        length = Vector2.Distance(lineRenderer.Points[0], lineRenderer.Points[1]);
    }

    /// <param name="part">of its length, for which there is room</param>
    IEnumerator<Wait> Stay(float part)
    {
        Object.LocalScale = new(part, 1);
        Position = destination;
        yield return Wait.Seconds(time);
        pool!.Return(this);
    }

    IEnumerator<Wait> Fly(Vector2 from)
    {
        yield return Wait.During(time, part => Position = Vector2.Lerp(from, destination, part));
        pool!.Return(this);
    }
}
