using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A bridge of ice. It bears two who cross it, and goes down with the third, whoever that is. The one of stone beside it never breaks.</summary>
public sealed class BridgeThatCounts : Component, IKept
{
    const float HalfLong = 1.05f, HalfWide = 0.9f, GivesWay = 0.7f;
    const int Bears = 2;

    readonly Dictionary<Unit, float> cameFrom = [];
    readonly HashSet<Unit> counted = [];
    int crossings;

    public bool isBroken { get; private set; }

    public string[] kept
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
        it.AddChild("Tread").Add(new BoxCollider { Size = new(2 * HalfLong, 2 * HalfWide), IsTrigger = true });
        it.Find("Tread")!.Add(new Tread());
        it.Add<BridgeThatCounts>();
    });

    /// <summary>Feels who is on it.</summary>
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
        if (isBroken || MathF.Abs(side) > 0.45f || !counted.Add(unit)) return;
        SoundManager.PlayAt(AudioClip.LoadTakes("effects/ice_crack"), Position, 0.5f + 0.25f * crossings);
        if (crossings++ < Bears)
        {
            Get<SpriteRenderer>()!.Colour = crossings == Bears ? new(0.78f, 0.82f, 1) : Colour.White;
            if (crossings == Bears) Line(16341).Run(this);
            return;
        }
        StartRoutine(GiveWay());
    }

    IEnumerator<Wait> GiveWay()
    {
        var place = Object.LocalPosition;
        for (float time = 0; time < GivesWay; time += Time.Delta)
        {
            Object.LocalPosition = place + new Vector2(0, MathF.Round(MathF.Sin(time * 70)) / Config.pixelsPerUnit);
            yield return Wait.Frame;
        }
        Object.LocalPosition = place;
        SoundManager.PlayAt(AudioClip.LoadTakes("effects/break_glass"), Position);
        CameraManager.Instance?.Shake(1, 0.3f);
        Blast.Show(Bullets.IceBurst, Position);
        foreach (var (unit, side) in cameFrom.ToArray()) Fall(unit, side);
        Break();
        ZoneManager.instance!.AdjustNavMaps();
    }

    /// <summary>He climbs out where he came from.</summary>
    void Fall(Unit unit, float side)
    {
        if (unit.isDead) return;
        unit.SetDamage(new(DamageType.Physical, 6), Position);
        unit.Position = new(Position.X + side * (HalfLong + 0.55f), unit.Position.Y);
    }

    void Break()
    {
        isBroken = true;
        Get<SpriteRenderer>()!.Sprite = Sheet.Load("world/icecity").Sprites["crevasse"];
        var gap = Object.AddChild("Gap");
        gap.Layer = Layers.Gap;
        gap.Add(new RoomItem { isLower = true, nothingUnderneath = true });
        gap.Add(new BoxCollider { Size = new(2, 2) });
    }
}

/// <summary>Somebody in the ice, with a label. Shot free, he is on nobody's side, and hits whoever is nearest.</summary>
public static class Specimens
{
    public static readonly Template
        Carpenter = Make("Carpenter", "specimen_ice", 16060, () => Stayers.Carpenter, 16065), Cook = Make("Cook", "specimen_ice", 16061, () => Stayers.Cook, 16066),
        Dog = new("IceCity/Dog", it =>
        {
            it.BeUsable(IceCityProps.SpecimenIceEmpty);
            it.UsedOnce(Sound("effects/touch_glass"), Line(16062));
        });

    static Template Make(string name, string picture, int label, Func<Template> who, int says) => new("IceCity/" + name, it =>
    {
        IceCityProps.SpecimenIce.Breakable(10, "glass").Extend(it);
        it.Add<SpriteOutline>();
        it.UsedOnce(Sound("effects/touch_glass"), Line(label));
        it.Add(new Freed { who = who(), says = says });
    });
}

public sealed class Freed : Component
{
    public Template who = null!;
    public int says;

    protected override void Wake() => Get<RoomProperty>()!.OnDestroy += GetUp;

    void GetUp()
    {
        var one = Object.GetAbove<Room>()!.AddEnemy(who, Position);
        one.Object.Add<NobodysFriend>();
        GameUIMessages.DisplayUnitText(LocalizationManager.GetText(says), new(0.7f, 0.88f, 1), one.Object);
    }
}

/// <summary>Woken too early. While others are nearer than the hero, it is they who get his blows.</summary>
public sealed class NobodysFriend : Component
{
    const float Reach = 1.5f, Every = 1.2f, Blow = 6;

    UnitEnemy self = null!;
    double next;

    protected override void FirstFrame() => self = Get<UnitEnemy>()!;

    protected override void Frame()
    {
        if (self.isDead || Time.Now < next) return;
        next = Time.Now + Every;
        var other = self.room.enemyList.Where(it => it != self && !it.isDead && it.damageReciever.Enabled).MinBy(it => Vector2.Distance(it.Position, Position));
        if (other == null || Vector2.Distance(other.Position, Position) is var far && (far > Reach || far > self.GetDistanceToPlayer())) return;
        self.PlayAttackSound();
        other.SetDamage(new(DamageType.Physical, Blow, DamageMethod.Melee), Position);
    }
}
