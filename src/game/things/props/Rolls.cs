using System.Globalization;

namespace LanternsBelow;

/// <summary>A thing on wheels: it rolls along a line, hurts each unit that it meets once, and stops at walls and things that do not break.</summary>
public sealed class Rolls : Component, ISavedThing
{
    const float SecondsToFullSpeed = 0.35f;
    const float WayPast = 0.4f; // tiles that it leaves free on each side of a door: half of what the hero needs

    public float speed = 7; // tiles a second
    public Vector2 half = new(0.9f, 0.4f); // half the width and height of the thing
    public EffectContainer[] effects = [];
    public EffectContainer[]? toHero; // those on the hero, if they differ
    public AudioClip[] sounds = [];
    public bool beginsAnew; // whether the thing stands where it was built when a zone is resumed
    public Action OnStop = () => { };

    static RayHit[] hits = new RayHit[16];

    readonly List<Unit> alreadyHurt = []; // since it set off
    Vector2 direction;
    Vector2? firstPlace; // where the thing stood before it first rolled, relative to its parent; null until then
    float distanceLeft; // tiles
    float timeRolled; // seconds since it set off
    bool isRollingBack; // whether it rolls back out of a doorway

    public bool isRolling => distanceLeft > 0;

    /// <summary>Where the thing stood before it first rolled, in the scene.</summary>
    public Vector2 home => firstPlace is { } it ? Position + it - Object.LocalPosition : Position;

    /// <summary>Saves how far the thing stands from its first place.</summary>
    public string[] savedState
    {
        get
        {
            var moved = beginsAnew ? default : Position - home;
            return moved.Length() > 0.01f ? [moved.X.ToString(CultureInfo.InvariantCulture), moved.Y.ToString(CultureInfo.InvariantCulture)] : [];
        }
        set
        {
            if (value.Length != 2 || !float.TryParse(value[0], CultureInfo.InvariantCulture, out float x)
                || !float.TryParse(value[1], CultureInfo.InvariantCulture, out float y))
                return;
            if (Object.GetAbove<Room>()?.IsPointWithinRoom(home + new Vector2(x, y)) != true) return; // the file is damaged
            firstPlace ??= Object.LocalPosition;
            Object.LocalPosition += new Vector2(x, y);
        }
    }

    /// <summary>Tiles from its middle to its edge in the direction in which it rolls.</summary>
    float Reach => MathF.Abs(direction.X) * half.X + MathF.Abs(direction.Y) * half.Y;

    /// <summary>Tells whether an obstacle stops what rolls: walls, and unbreakable things above knee height. Charging enemies ask the same.</summary>
    public static bool IsStoppedBy(Collider thing)
    {
        if (thing.IsTrigger) return false;
        if ((Layers.Wall | Layers.Border).Has(thing.Object.Layer)) return true;
        bool isLow = thing.Object.GetAbove<RoomItem>() is { isLower: true };
        bool isBreakable = thing.Object.Get<RoomProperty>() != null;
        return Layers.Item.Has(thing.Object.Layer) && !isLow && !isBreakable;
    }

    /// <summary>Sets the thing rolling, unless it rolls already.</summary>
    public void Roll(Vector2 direction, float distance)
    {
        if (isRolling) return;
        isRollingBack = false;
        SetOff(direction.Normalized(), distance);
    }

    void SetOff(Vector2 direction, float distance)
    {
        firstPlace ??= Object.LocalPosition;
        this.direction = direction;
        distanceLeft = distance;
        timeRolled = 0;
        alreadyHurt.Clear();
        SoundManager.PlayAt(sounds, Position);
    }

    protected override void PhysicsStep()
    {
        if (!isRolling) return;
        timeRolled += Time.Delta;
        float step = Math.Min(distanceLeft, speed * Math.Min(1, timeRolled / SecondsToFullSpeed) * Time.Delta);
        if (IsBarred(step))
        {
            Stop();
            return;
        }
        Position += direction * step;
        foreach (var unit in Feet.Within(new(Position - half, Position + half), Layers.Player | Layers.Enemy))
        {
            if (alreadyHurt.Contains(unit)) continue;
            alreadyHurt.Add(unit);
            unit.SetEffects(unit is UnitPlayer ? toHero ?? effects : effects, this);
        }
        distanceLeft -= step;
        if (distanceLeft <= 0.001f) Stop(); // what is left is only rounding
    }

    bool IsBarred(float step)
    {
        int count = Physics.RayCast(Position, direction, Reach + step, Layers.Wall | Layers.Border | Layers.Item, hits);
        return Array.Exists(hits[..count], it => it.Object != Object && IsStoppedBy(it.Collider));
    }

    void Stop()
    {
        distanceLeft = 0;
        // if it stands in a doorway, it rolls back until the hero can pass, but only once
        if (!isRollingBack && Object.GetAbove<Room>()?.allDoors.Find(it => Covers(it.GetPlayerPosition())) is { } door)
        {
            isRollingBack = true;
            float beyondDoor = Vector2.Dot(Position - door.GetPlayerPosition(), direction);
            SetOff(-direction, beyondDoor + Reach + WayPast);
            return;
        }
        ZoneManager.instance?.AdjustNavMaps();
        OnStop();
    }

    bool Covers(Vector2 place) => MathF.Abs(place.X - Position.X) < half.X + WayPast && MathF.Abs(place.Y - Position.Y) < half.Y + WayPast;

    protected override void SwitchedOff() => distanceLeft = 0;
}
