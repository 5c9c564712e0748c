namespace LanternsBelow;

/// <summary>Something on wheels: it runs along a line, hurts each whom it meets once, and stops at walls and hard cover. Where it would bar a door it runs back a little.</summary>
public sealed class Rolls : Component
{
    const float Start = 0.35f, WayPast = 0.4f; // half of what the hero needs

    public float speed = 7;

    /// <summary>How far it reaches to the sides and ahead.</summary>
    public Vector2 half = new(0.9f, 0.4f);
    public EffectContainer[] effects = [];

    /// <summary>What it does to the hero, if that is something else.</summary>
    public EffectContainer[]? toHero;
    public AudioClip[] sounds = [];
    public Action OnStop = () => { };

    static RayHit[] met = new RayHit[16];

    readonly List<Unit> hurt = [];
    Vector2 way;
    float left, time;
    bool isBack;

    public bool isRolling => left > 0;

    float Reach => MathF.Abs(way.X) * half.X + MathF.Abs(way.Y) * half.Y;

    /// <summary>Walls, and whatever is higher than a knee and does not break. What charges asks the same.</summary>
    public static bool IsStoppedBy(Collider thing) => !thing.IsTrigger && ((Layers.Wall | Layers.Border).Has(thing.Object.Layer)
        || Layers.Item.Has(thing.Object.Layer) && thing.Object.GetAbove<RoomItem>() is not { isLower: true } && thing.Object.Get<RoomProperty>() == null);

    public void Roll(Vector2 way, float distance)
    {
        if (isRolling) return;
        isBack = false;
        SetOff(way.Normalized(), distance);
    }

    void SetOff(Vector2 way, float distance)
    {
        (this.way, left, time) = (way, distance, 0);
        hurt.Clear();
        SoundManager.PlayAt(sounds, Position);
    }

    protected override void PhysicsStep()
    {
        if (!isRolling) return;
        float step = Math.Min(left, speed * Math.Min(1, (time += Time.Delta) / Start) * Time.Delta);
        if (IsBarred(step))
        {
            Stop();
            return;
        }
        Position += way * step;
        foreach (var unit in Feet.Within(new(Position - half, Position + half), Layers.Player | Layers.Enemy))
        {
            if (hurt.Contains(unit)) continue;
            hurt.Add(unit);
            Feet.Harm(unit, unit is UnitPlayer ? toHero ?? effects : effects, Position);
        }
        if ((left -= step) <= 0.001f) Stop();
    }

    bool IsBarred(float step)
    {
        int count = Physics.RayCast(Position, way, Reach + step, Layers.Wall | Layers.Border | Layers.Item, met);
        for (int i = 0; i < count; i++)
            if (met[i].Object != Object && IsStoppedBy(met[i].Collider)) return true;
        return false;
    }

    void Stop()
    {
        left = 0;
        if (!isBack && Object.GetAbove<Room>()?.allDoors.Find(it => Covers(it.GetPlayerPosition())) is { } door)
        {
            isBack = true;
            SetOff(-way, Reach + WayPast + Vector2.Dot(Position - door.GetPlayerPosition(), way));
            return;
        }
        ZoneManager.instance?.AdjustNavMaps();
        OnStop();
    }

    bool Covers(Vector2 place) => MathF.Abs(place.X - Position.X) < half.X + WayPast && MathF.Abs(place.Y - Position.Y) < half.Y + WayPast;

    protected override void SwitchedOff() => left = 0;
}
