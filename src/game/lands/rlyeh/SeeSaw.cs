using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// A slab that lies on a stone like a see-saw. A unit that steps onto one end throws the units on the other into the air. Enemies use it, too.
/// </summary>
public sealed class SeeSaw : Component
{
    const float RestTime = 1.2f, FlightTime = 0.55f; // seconds
    const float ArmLength = 1.35f, FlightLength = 4, Height = 1.7f; // tiles

    static readonly Vector2 half = new(0.75f, 0.6f); // half the width and height of each end
    static readonly EffectContainer[] landing = [EffectWords.Read("Physical 4"), EffectWords.Read("Stun 60~1")]; // slows by 60 percent for a second

    public GamePlayEvent remark = null!;

    readonly Dictionary<Unit, int> ends = []; // the end on which each unit stands: -1 is the left one, 0 neither
    double readyTime;

    protected override void PhysicsStep()
    {
        if (ZoneManager.instance?.actualRoom is not { isLiveMonsters: true } room) return;
        if (PlayerManager.instancePlayer is { isDead: false } hero) Weigh(hero);
        foreach (var it in room.enemyList)
            if (!it.isDead && it.monsterType != EnemyType.Flying) Weigh(it);
    }

    /// <summary>Tips the slab when the unit has just stepped onto an end.</summary>
    void Weigh(Unit unit)
    {
        int end = MathF.Sign(unit.Position.X - Position.X);
        var off = unit.Position - Position - new Vector2(end * ArmLength, 0); // from the middle of that end
        if (MathF.Abs(off.X) > half.X || MathF.Abs(off.Y) > half.Y) end = 0;
        bool hasSteppedOn = end != 0 && end != ends.GetValueOrDefault(unit);
        ends[unit] = end;
        if (hasSteppedOn && Time.Now >= readyTime && ends.ContainsValue(-end)) Tip(end);
    }

    void Tip(int end)
    {
        Unit[] lifted = [.. ends.Where(it => it.Value == -end && it.Key.Exists() && !it.Key.isDead).Select(it => it.Key)];
        if (lifted.Length == 0) return;
        readyTime = Time.Now + RestTime;
        Get<SpriteRenderer>()!.FlipX = !Get<SpriteRenderer>()!.FlipX;
        SoundManager.PlayAt("effects/stone_fall", Position);
        Blast.Show(Blast.Dust, Position + new Vector2(end * ArmLength, 0));
        CameraManager.Instance?.Shake(force: 1, time: 0.2f);
        Vector2 way = new(-end, 0);
        foreach (var it in lifted) StartRoutine(Fly(it, way));
        if (Array.Exists(lifted, it => it is UnitEnemy)) Later(0.8f, remark).Run(this);
    }

    /// <summary>Throws a unit in an arc. It lands half a tile before a wall at the latest.</summary>
    IEnumerator<Wait> Fly(Unit unit, Vector2 way)
    {
        var room = Object.GetAbove<Room>()!;
        var from = unit.Position;
        float length = FlightLength;
        while (length > 0.5f && !room.IsPointWithinRoom(from + way * (length + 0.5f))) length -= 0.5f;
        var picture = unit.Get<SpriteRenderer>();
        for (float t = 0; t < 1 && !unit.isDead; t += Time.Delta / FlightTime)
        {
            unit.Position = from + new Vector2(way.X * length * t, Height * AnimHelper.Arc(t));
            picture?.FlipY = t is > 0.3f and < 0.7f;
            yield return Wait.Frame;
        }
        Land(unit, from + way * length);
    }

    void Land(Unit unit, Vector2 place)
    {
        if (!unit.Exists()) return;
        unit.Get<SpriteRenderer>()?.FlipY = false;
        unit.Position = place;
        Blast.Show(Blast.Dust, place);
        if (!unit.isDead) unit.SetEffects(landing, this, place);
    }

    protected override void SwitchedOff() => ends.Clear();
}
