using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Two gates and one way through: a unit or a shot that goes in at one comes out at the other.</summary>
public sealed class ThroughTheGate : Component, IGate
{
    const float HalfDistance = 6, HalfWidth = 3.3f; // tiles
    const float PauseTime = 0.8f; // seconds for which a unit or shot cannot pass again

    public static readonly Template Template = new("Nyarlathotep/OneWayThrough", it =>
    {
        var remark = it.FirstTime("GatesKnown", Later(0.8f, Line(Texts.InAtTheLeftOutAtTheRight)));
        foreach (int side in (int[])[-1, 1])
        {
            var gate = it.AddChild("Gate", new(side * HalfDistance, 0.1f));
            gate.Add(new BoxCollider { Size = new(2 * HalfWidth, 0.24f), IsTrigger = true });
            gate.Add(new ThroughTheGate { side = side, remark = remark });
        }
    });

    static Dictionary<SceneObject, double> passed = []; // the units and shots that have just passed, and until when they cannot pass again
    int side; // -1 is the left gate, 1 the right one
    GamePlayEvent remark = null!;

    Vector2 Way => new(-side * 2 * HalfDistance, 0); // to the other gate

    public Vector2? ShiftBetween(Vector2 from, Vector2 to)
    {
        bool areOnBothSides = from.Y > Position.Y != to.Y > Position.Y;
        return areOnBothSides && MathF.Abs(to.X - Position.X) < HalfWidth ? Way : null;
    }

    protected override void ContactBegan(Collider mine, Collider other)
    {
        var thing = other.Object.GetAbove<Bullet>()?.Object ?? Feet.Of(other)?.Object;
        if (thing == null || thing.Get<Unit>() is { type: UnitType.Item or UnitType.NPC }) return;
        if (passed.TryGetValue(thing, out double until) && Time.Now < until) return;
        passed[thing] = Time.Now + PauseTime;
        if (thing.Get<Bullet>() is { } shot) shot.Shift(Way);
        else thing.Position += Way;
        if (thing.Get<UnitPlayer>() == null) return;
        SoundManager.PlayAt("effects/curtain", thing.Position, volume: 0.6f);
        Blast.Show(Blast.Dust, thing.Position);
        remark.Run(this);
    }

    protected override void SwitchedOn() => Bullet.gates.Add(this);

    protected override void SwitchedOff()
    {
        Bullet.gates.Remove(this);
        passed.Clear();
    }
}
