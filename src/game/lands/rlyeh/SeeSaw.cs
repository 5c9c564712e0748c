using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// A slab that lies on a stone like a see-saw. A unit that steps onto one end throws the units on the other into the air. Enemies use it, too.
/// </summary>
public sealed class SeeSaw : Component
{
    const float RestTime = 1.2f, FlightTime = 0.55f; // seconds
    const float ArmLength = 1.35f; // tiles from the middle of the slab to that of an end
    const float FlightLength = 4, FlightHeight = 1.7f; // tiles

    static readonly Vector2 halfEnd = new(0.75f, 0.6f); // half the width and height of an end
    static readonly EffectContainer[] landing = [EffectWords.Read("Physical 4"), EffectWords.Read("Stun 60~1")]; // slows by 60 percent for a second

    public static readonly Template Template = new("Rlyeh/SeeSaw", it =>
    {
        RlyehProps.SeeSaw.Extend(it);
        var remark = it.FirstTime("FirstFlight", Line((HeroType.Professor, Texts.GiveMeAPlaceToStand), (HeroType.Ghoul, Texts.ThereAreTwoHundred)));
        it.Add(new SeeSaw { remark = remark });
    });

    readonly Dictionary<Unit, int> ends = []; // the end on which each unit stands, see EndAt
    GamePlayEvent remark = null!;
    double restsUntil;

    protected override void PhysicsStep()
    {
        if (ZoneManager.instance?.actualRoom is not { isLiveMonsters: true } room) return;
        if (PlayerManager.instancePlayer is { isDead: false } hero) Weigh(hero);
        foreach (var it in room.enemyList)
            if (!it.isDead && it.monsterType != EnemyType.Flying) Weigh(it);
    }

    void Weigh(Unit unit)
    {
        int end = EndAt(unit.Position);
        bool hasSteppedOn = end != 0 && end != ends.GetValueOrDefault(unit);
        ends[unit] = end;
        if (hasSteppedOn && Time.Now >= restsUntil) Tip(end);
    }

    /// <summary>Returns which end is at this place: -1 for the left one, 1 for the right one, 0 for neither.</summary>
    int EndAt(Vector2 place)
    {
        int side = MathF.Sign(place.X - Position.X);
        var off = place - Position - new Vector2(side * ArmLength, 0); // from the middle of the end on that side
        return MathF.Abs(off.X) > halfEnd.X || MathF.Abs(off.Y) > halfEnd.Y ? 0 : side;
    }

    /// <param name="end">the one that goes down</param>
    void Tip(int end)
    {
        Unit[] lifted = [.. ends.Where(it => it.Value == -end && it.Key.Exists() && !it.Key.isDead).Select(it => it.Key)];
        if (lifted.Length == 0) return;
        restsUntil = Time.Now + RestTime;
        Get<SpriteRenderer>()!.FlipX = !Get<SpriteRenderer>()!.FlipX;
        SoundManager.PlayAt("effects/stone_fall", Position);
        Blast.Show(Blast.Dust, Position + new Vector2(end * ArmLength, 0));
        CameraManager.Instance?.Shake(force: 1, time: 0.2f);
        foreach (var it in lifted) StartRoutine(Fly(it, direction: -end));
        if (Array.Exists(lifted, it => it is UnitEnemy)) Later(0.8f, remark).Run(this);
    }

    /// <summary>Throws a unit in an arc. It lands half a tile before a wall at the latest.</summary>
    /// <param name="direction">1 to the right, -1 to the left</param>
    IEnumerator<Wait> Fly(Unit unit, int direction)
    {
        var room = Object.GetAbove<Room>()!;
        var from = unit.Position;
        Vector2 way = new(direction, 0);
        float length = FlightLength;
        while (length > 0.5f && !room.IsPointWithinRoom(from + way * (length + 0.5f))) length -= 0.5f;
        var picture = unit.Get<SpriteRenderer>();
        for (float part = 0; part < 1 && !unit.isDead; part += Time.Delta / FlightTime)
        {
            unit.Position = from + new Vector2(way.X * length * part, FlightHeight * AnimHelper.Arc(part));
            picture?.FlipY = part is > 0.3f and < 0.7f; // head down in the middle of the flight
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
