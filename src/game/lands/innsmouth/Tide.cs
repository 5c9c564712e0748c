using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// Floods the low floor of a room every 16 seconds while there is a fight. Units in the water are slow, and if they stay there an arm comes up and strikes
/// them. A hero who cannot move is left alone.
/// </summary>
public sealed class Tide : Component
{
    // seconds
    const float TideInterval = 16, HighTime = 6; // from flood to flood, and until the water falls again
    const float FirstDelay = 5, WarningTime = 2; // before the first flood, and before each
    const float WadeTime = 1.1f; // until an arm comes

    const float WadingDrag = 0.5f; // share of the usual drag, on top of it

    public static readonly Template Template = new("Innsmouth/Tide",
        it => it.Add(new Tide { hint = it.FirstTime("TideHeard", Line(Texts.ItClearsItsThroatBefore)) }));

    GamePlayEvent hint = null!;
    Floodable flood = null!;
    (SceneObject Cask, Vector2 Place)[] casks = []; // that float, with their places while the floor is dry
    float casksMoved; // tiles
    float floodsIn; // seconds until the next flood
    readonly Dictionary<Unit, float> wadedFor = []; // seconds for which each unit has been in the water
    Room room => Object.GetAbove<Room>()!;

    public bool isHigh => flood.isUnder;

    protected override void SwitchedOn() => floodsIn = FirstDelay;

    protected override void FirstFrame()
    {
        flood = Floodable.Over(room, room.Shallows);
        casks = [.. room.Things(InnsmouthProps.FloatingCask.Name).Select(it => (it, it.Position))];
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

    /// <summary>Moves the floating casks to the middle by up to a tile while the water rises, and back while it falls.</summary>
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

    /// <summary>Slows a unit in the water, and sends an arm at it if it stays there.</summary>
    void Wade(Unit unit, Body body)
    {
        bool isWading = !unit.isDead && flood.IsWet(unit.Position);
        if (!isWading || unit is UnitPlayer hero && !CanMove(hero))
        {
            wadedFor.Remove(unit);
            return;
        }
        body.AddForce(-WadingDrag * body.Velocity * body.Drag * body.Mass);
        wadedFor[unit] = wadedFor.GetValueOrDefault(unit) + Time.Delta;
        if (wadedFor[unit] < WadeTime) return;
        TideArm.Reach(room, unit.Position);
        wadedFor[unit] = -WadeTime; // the next arm takes twice as long
    }

    /// <summary>Tells whether the hero could get out of the water: not while he is frozen, slowed, in a dialog or in a roll.</summary>
    public static bool CanMove(UnitPlayer hero)
    {
        bool isSlowed = hero.playerStatsManager.movementSpeedCoefficient.Value <= 0.3f;
        return !hero.isFrozen && !isSlowed && !hero.IsInvulnerable() && GamePlayStateManager.IsHeroFree;
    }

    protected override void SwitchedOff()
    {
        wadedFor.Clear();
        if (flood.Living() is { } water) water.Fall();
    }
}
