using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Things of the Marsh and Sons cannery: two belts that run opposite ways, a switch for both, and oil tins on them.</summary>
public static class Cannery
{
    public static readonly Template
        BeltSwitch = new("Innsmouth/BeltSwitch", it =>
        {
            it.BeUsable(Props.Solid("innsmouth", "belt_switch", 0.6f), isOnMap: false);
            it.Add(new BeltSwitch { remark = it.FirstTime("BeltsTurned", Line(Texts.ItSaysForwardOnBothSides)) });
        }),
        OilTins = new("Innsmouth/OilTins", it => it.Add<OilTins>()),
        Tins = new("Traps/OilTins", it =>
        {
            Hazards.ExplosiveBarrel.Extend(it);
            it.Get<SpriteRenderer>()!.Sprite = Sheet.Load("world/innsmouth").Sprites["oil_tins"];
            it.Get<SpriteOrder>()!.isStatic = false;
            it.Get<BoxCollider>()!.IsTrigger = true; // the hero can walk through it
        });

    /// <param name="speed">tiles a second</param>
    internal static Template CarryingUnits(this Template belt, float speed) => belt.With(it =>
    {
        var pictures = Sheet.Load("world/innsmouth").Sprites;
        it.Add(new AnimationLoop
        {
            sprites = [.. Enumerable.Range(0, 12).Select(i => pictures[i == 0 ? "cannery_belt" : $"cannery_belt{i}"])],
            timeDelay = 4 / (speed * Config.pixelsPerUnit) // each picture shows the belt 4 pixels further on
        });
        var carried = it.AddChild("Carried"); // a child, since the belt's own collider is for the sound of steps
        carried.Add(new BoxCollider { Size = new(4.5f, 1.3f), IsTrigger = true });
        carried.Add(new Drift { flow = new(speed, 0) });
        it.Add<CanneryBelt>();
    });
}

/// <summary>A belt that runs where its arrows point: to the right, or to the left if its picture is mirrored.</summary>
public sealed class CanneryBelt : Component
{
    Drift drift = null!;

    public float Speed => drift.flow.X;

    protected override void Wake() => drift = Object.GetBelow<Drift>()!;
    protected override void FirstFrame() => FollowArrows();

    public void Reverse()
    {
        Object.LocalScale = Object.LocalScale with { X = -Object.LocalScale.X };
        FollowArrows();
    }

    void FollowArrows() => drift.flow = new(MathF.Abs(drift.flow.X) * MathF.Sign(Object.LocalScale.X), 0);
}

/// <summary>Turns all belts of its room the other way.</summary>
public sealed class BeltSwitch : Component, IInteractiveItem
{
    public GamePlayEvent remark = null!;

    public bool isActivate => false; // can always be used

    public void Use(UnitPlayer player)
    {
        SoundManager.PlayAt("effects/lever", Position);
        Get<SpriteRenderer>()!.FlipX = !Get<SpriteRenderer>()!.FlipX;
        foreach (var belt in Object.GetAbove<Room>()!.roomPropsContainer.AllBelow<CanneryBelt>()) belt.Reverse();
        remark.Run(this);
    }
}

/// <summary>Tins of lamp oil that travel on one row of belts, then on the other, and blow up when shot. After a while the next ones come.</summary>
public sealed class OilTins : Component
{
    const float CrossingTime = 1.2f, NextTinsTime = 7; // seconds from one row to the other, and after an explosion
    const float HalfBelt = 2.2f; // tiles

    CanneryBelt[] belts = [];
    CanneryBelt? belt; // the one that carries the tins, or carried the last
    SceneObject tins = null!;
    float comeIn; // seconds until there are tins again; 0 or less while there are

    protected override void FirstFrame()
    {
        belts = [.. Object.GetAbove<Room>()!.roomPropsContainer.AllBelow<CanneryBelt>()];
        tins = Cannery.Tins.Instantiate(Position, parent: Object);
    }

    protected override void Frame()
    {
        if (comeIn > 0)
        {
            comeIn -= Time.Delta;
            if (comeIn <= 0) tins = Cannery.Tins.Instantiate(BeginningOfOtherRow(), parent: Object);
            return;
        }
        bool haveBlownUp = !tins.Active || !tins.Get<SpriteRenderer>()!.Enabled;
        if (haveBlownUp)
        {
            comeIn = NextTinsTime;
            return;
        }
        belt = BeltAt(tins.Position)!;
        tins.Position += new Vector2(belt.Speed * Time.Delta, 0);
        if (BeltAt(tins.Position) != null) return;
        tins.Destroy();
        comeIn = CrossingTime;
    }

    CanneryBelt? BeltAt(Vector2 place) =>
        Array.Find(belts, it => MathF.Abs(it.Position.X - place.X) <= HalfBelt + 0.1f && MathF.Abs(it.Position.Y - place.Y) < 1);

    Vector2 BeginningOfOtherRow()
    {
        // the leftmost belt if they run to the right, else the rightmost
        var first = belts.Where(it => it.Position.Y != belt?.Position.Y).OrderBy(it => it.Position.X * it.Speed).First();
        return first.Position - new Vector2(MathF.Sign(first.Speed) * HalfBelt, 0);
    }
}
