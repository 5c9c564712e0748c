using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A stone step with a lamp, which the tide does not flood. In the fight on the <see cref="ReefStairs"/> it blinks, and then is flooded.</summary>
public sealed class DryStep : Component
{
    const float BlinkTime = 0.25f;

    Lamp lamp = null!;

    /// <summary>Whether its lamp is lit, and whether it blinks.</summary>
    public bool isLit = true, isBlinking;

    protected override void Wake() => lamp = Object.GetBelow<Lamp>()!;
    protected override void Frame() => lamp.Enabled = isBlinking ? Time.Now % (2 * BlinkTime) < BlinkTime : isLit;
}

/// <summary>
/// Floods the low floor of a room every 16 seconds while there is a fight. Units in the water are slow, and if they stay there an arm comes up and strikes
/// them. A hero who cannot move is left alone.
/// </summary>
public sealed class Tide : Component
{
    const float TideInterval = 16, WarningTime = 2, HighTime = 6, FirstDelay = 5, WadeTime = 1.1f; // seconds
    const float WadingDrag = 0.5f; // share of the usual drag, on top of it

    public static readonly Template Template = new("Innsmouth/Tide",
        it => it.Add(new Tide { hint = it.FirstTime("TideHeard", Line(Texts.ItClearsItsThroatBefore)) }));

    /// <summary>For how many seconds each unit has been in the water.</summary>
    readonly Dictionary<Unit, float> waders = [];
    GamePlayEvent hint = null!;
    Floodable flood = null!;
    (SceneObject Cask, Vector2 Place)[] casks = [];
    float floodsIn; // seconds until the next flood
    float casksMoved; // tiles
    Room room => Object.GetAbove<Room>()!;

    public bool isHigh => flood.isUnder;

    protected override void FirstFrame()
    {
        flood = Floodable.Over(room, room.Shallows);
        casks = [.. room.Things(InnsmouthProps.FloatingCask.Name).Select(it => (it, it.Position))];
    }

    protected override void SwitchedOn() => floodsIn = FirstDelay;

    protected override void SwitchedOff()
    {
        waders.Clear();
        if (flood.Living() is { } water) water.Fall();
    }

    protected override void Frame()
    {
        MoveCasks();
        if (!room.isLiveMonsters)
        {
            flood.isUnder = false;
            return;
        }
        bool wasWarned = floodsIn <= WarningTime;
        floodsIn -= Time.Delta;
        if (!wasWarned && floodsIn <= WarningTime)
        {
            SoundManager.PlayAt("effects/gurgle", Position);
            hint.Run(this);
        }
        if (floodsIn <= 0)
        {
            floodsIn = TideInterval;
            flood.isUnder = true;
            SoundManager.PlayAt("effects/flood", Position);
        }
        else if (flood.isUnder && floodsIn <= TideInterval - HighTime) flood.isUnder = false;
    }

    /// <summary>Moves the floating casks by up to a tile while the water rises, and back while it falls.</summary>
    void MoveCasks()
    {
        if (casksMoved == flood.Level) return;
        casksMoved = flood.Level;
        foreach (var (cask, place) in casks) cask.Position = PixelHelper.SnapToPixel(place + new Vector2(place.X < Position.X ? casksMoved : -casksMoved, 0));
        if (casksMoved is 0 or 1) ZoneManager.instance?.AdjustNavMaps(); // the casks have stopped
    }

    protected override void PhysicsStep()
    {
        if (!flood.isUnder) return;
        if (PlayerManager.instancePlayer is { } hero) Wade(hero, hero.body);
        foreach (var enemy in room.enemyList)
            if (enemy.body is { IsKinematic: false } body) Wade(enemy, body);
    }

    void Wade(Unit unit, Body body)
    {
        if (unit.isDead || !flood.IsWet(unit.Position) || unit is UnitPlayer hero && !CanMove(hero))
        {
            waders.Remove(unit);
            return;
        }
        body.AddForce(-WadingDrag * body.Velocity * body.Drag * body.Mass);
        float stayed = waders.GetValueOrDefault(unit) + Time.Delta;
        waders[unit] = stayed;
        if (stayed < WadeTime) return;
        TideArm.Reach(room, unit.Position);
        waders[unit] = -WadeTime; // the next arm takes twice as long
    }

    /// <summary>Tells whether the hero could get out of the water: not while he is frozen, slowed, in a dialog or in a roll.</summary>
    public static bool CanMove(UnitPlayer hero) =>
        !hero.isFrozen && !hero.IsInvulnerable() && GamePlayStateManager.IsHeroFree
            && hero.playerStatsManager.movementSpeedCoefficient.Value > 0.3f;
}
