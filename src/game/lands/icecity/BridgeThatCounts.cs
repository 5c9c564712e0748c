using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A bridge of ice that bears two crossings, of the hero or of enemies, and breaks at the third.</summary>
public sealed class BridgeThatCounts : Component, ISavedThing
{
    const float HalfLength = 1.05f, HalfWidth = 0.9f, TrembleTime = 0.7f;
    const int MostCrossings = 2;

    readonly Dictionary<Unit, float> cameFrom = []; // the side of each unit that is on it: -1 for the left, 1 for the right
    readonly HashSet<Unit> counted = []; // those of them that have passed the middle
    int crossings;

    /// <summary>Where it lies while it trembles, else null.</summary>
    Vector2? shakenFrom;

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

    public static readonly Template Template = new("IceCity/BridgeThatCounts", it =>
    {
        IceCityProps.IceBridge.Extend(it);
        var tread = it.AddChild("Tread");
        tread.Add(new BoxCollider { Size = new(2 * HalfLength, 2 * HalfWidth), IsTrigger = true });
        tread.Add<Tread>();
        it.Add<BridgeThatCounts>();
    });

    /// <summary>Tells the bridge which units stand on it.</summary>
    sealed class Tread : Component
    {
        protected override void ContactStayed(Collider mine, Collider other)
        {
            if (Feet.Of(other) is { isDead: false } unit) Object.GetAbove<BridgeThatCounts>()!.Feel(unit);
        }

        protected override void ContactEnded(Collider mine, Collider other)
        {
            if (Feet.Of(other) is not { } unit) return;
            var bridge = Object.GetAbove<BridgeThatCounts>()!;
            bridge.cameFrom.Remove(unit);
            bridge.counted.Remove(unit);
        }
    }

    void Feel(Unit unit)
    {
        float side = unit.Position.X - Position.X;
        if (!cameFrom.ContainsKey(unit)) cameFrom[unit] = MathF.Sign(side);
        bool isInTheMiddle = MathF.Abs(side) <= 0.45f;
        if (isBroken || shakenFrom != null || !isInTheMiddle || counted.Contains(unit)) return;
        counted.Add(unit);
        SoundManager.PlayAt("effects/ice_crack", Position, volume: 0.5f + 0.25f * crossings);
        crossings++;
        if (crossings > MostCrossings) StartRoutine(GiveWay());
        if (crossings != MostCrossings) return;
        Get<SpriteRenderer>()!.Colour = new(0.78f, 0.82f, 1);
        Line(Texts.TwoCracks).Run(this);
    }

    IEnumerator<Wait> GiveWay()
    {
        shakenFrom = Object.LocalPosition;
        for (float time = 0; time < TrembleTime; time += Time.Delta)
        {
            Object.LocalPosition = shakenFrom.Value + new Vector2(0, MathF.Round(MathF.Sin(time * 70)) / Config.pixelsPerUnit);
            yield return Wait.Frame;
        }
        Break();
        SoundManager.PlayAt("effects/break_glass", Position);
        CameraManager.Instance?.Shake(1, 0.3f);
        Blast.Show(Bullets.IceBurst, Position);
        foreach (var (unit, side) in cameFrom.ToArray()) Fall(unit, side);
        ZoneManager.instance!.AdjustNavMaps();
    }

    /// <summary>Hurts a unit that was on the bridge, and puts it back on the side that it came from.</summary>
    void Fall(Unit unit, float side)
    {
        if (unit.isDead) return;
        unit.SetDamage(new(DamageType.Physical, 6), this);
        unit.Position = new(Position.X + side * (HalfLength + 0.55f), unit.Position.Y);
    }

    /// <summary>Breaks it at once if the room is left while it trembles.</summary>
    protected override void SwitchedOff()
    {
        if (shakenFrom != null) Break();
    }

    void Break()
    {
        if (shakenFrom is { } it) Object.LocalPosition = it;
        shakenFrom = null;
        isBroken = true;
        Get<SpriteRenderer>()!.Sprite = Sheet.Load("world/icecity").Sprites["crevasse"];
        var gap = Object.AddChild("Gap");
        gap.Layer = Layers.Gap;
        gap.Add(new RoomItem { isLower = true });
        gap.Add(new BoxCollider { Size = new(2, 2) });
    }
}
