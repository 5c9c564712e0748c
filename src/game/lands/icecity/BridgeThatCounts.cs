using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A bridge of ice over a crevasse. It bears two crossings, of the hero or of enemies, and breaks at the third.</summary>
public sealed class BridgeThatCounts : Component, ISavedThing
{
    const int MostCrossings = 2;
    const float HalfLength = 1.05f, HalfWidth = 0.9f; // tiles
    const float MiddleDistance = 0.45f; // tiles from its middle within which a unit is counted
    const float TrembleTime = 0.7f; // seconds before it breaks

    public static readonly Template Template = new("IceCity/BridgeThatCounts", it =>
    {
        IceCityProps.IceBridge.Extend(it);
        var tread = it.AddChild("Tread");
        tread.Add(new BoxCollider { Size = new(2 * HalfLength, 2 * HalfWidth), IsTrigger = true });
        tread.Add<Tread>();
        it.Add<BridgeThatCounts>();
    });

    readonly Dictionary<Unit, float> sides = []; // the side from which each unit on it has come: -1 for the left, 1 for the right
    readonly HashSet<Unit> counted = []; // the units on it that have passed its middle
    int crossings;
    Vector2? placeAtRest; // where it lies, while it trembles; else null

    public bool isBroken { get; private set; }

    public string[] savedState
    {
        get => [isBroken ? "down" : $"{crossings}"];
        set
        {
            if (value is ["down"]) Break();
            else if (value is [var text] && int.TryParse(text, out int number)) crossings = number;
        }
    }

    /// <summary>Tells the bridge which units stand on it.</summary>
    sealed class Tread : Component
    {
        BridgeThatCounts bridge => Object.GetAbove<BridgeThatCounts>()!;

        protected override void ContactStayed(Collider mine, Collider other)
        {
            if (Feet.Of(other) is { isDead: false } unit) bridge.Bear(unit);
        }

        protected override void ContactEnded(Collider mine, Collider other)
        {
            if (Feet.Of(other) is not { } unit) return;
            bridge.sides.Remove(unit);
            bridge.counted.Remove(unit);
        }
    }

    void Bear(Unit unit)
    {
        float fromMiddle = unit.Position.X - Position.X;
        sides.TryAdd(unit, MathF.Sign(fromMiddle));
        bool isGivingWay = isBroken || placeAtRest != null;
        if (isGivingWay || MathF.Abs(fromMiddle) > MiddleDistance || !counted.Add(unit)) return;
        SoundManager.PlayAt("effects/ice_crack", Position, volume: 0.5f + 0.25f * crossings);
        crossings++;
        if (crossings > MostCrossings) StartRoutine(GiveWay());
        else if (crossings == MostCrossings) Warn();
    }

    void Warn()
    {
        Get<SpriteRenderer>()!.Colour = new(0.78f, 0.82f, 1);
        Line(Texts.TwoCracks).Run(this);
    }

    IEnumerator<Wait> GiveWay()
    {
        var place = Object.LocalPosition;
        placeAtRest = place;
        for (float time = 0; time < TrembleTime; time += Time.Delta)
        {
            Object.LocalPosition = place + new Vector2(0, MathF.Round(MathF.Sin(time * 70)) / Config.pixelsPerUnit);
            yield return Wait.Frame;
        }
        Break();
        SoundManager.PlayAt("effects/break_glass", Position);
        CameraManager.Instance?.Shake(1, 0.3f);
        Blast.Show(Bullets.IceBurst, Position);
        foreach (var (unit, side) in sides.ToArray()) LetFall(unit, side);
        ZoneManager.instance!.AdjustNavMaps();
    }

    void Break()
    {
        Object.LocalPosition = placeAtRest ?? Object.LocalPosition;
        placeAtRest = null;
        isBroken = true;
        Get<SpriteRenderer>()!.Sprite = Sheet.Load("world/icecity").Sprites["crevasse"];
        var gap = Object.AddChild("Gap");
        gap.Layer = Layers.Gap;
        gap.Add(new RoomItem { isLower = true });
        gap.Add(new BoxCollider { Size = new(2, 2) });
    }

    /// <summary>Hurts a unit, and puts it back on the side from which it came.</summary>
    void LetFall(Unit unit, float side)
    {
        if (unit.isDead) return;
        unit.SetDamage(new(DamageType.Physical, 6), this);
        unit.Position = new(Position.X + side * (HalfLength + 0.55f), unit.Position.Y);
    }

    /// <summary>Breaks it at once if the hero leaves the room while it trembles.</summary>
    protected override void SwitchedOff()
    {
        if (placeAtRest != null) Break();
    }
}
