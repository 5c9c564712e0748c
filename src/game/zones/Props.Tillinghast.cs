namespace LanternsBelow;

/// <summary>Mr. Tillinghast's apparatus, and who lives in it.</summary>
public static partial class Props
{
    const string tillinghast = "tillinghast";

    /// <summary>Wherever it shines, something else is seen as well.</summary>
    static readonly Colour ray = new(0.95f, 0.55f, 1.7f);
    static readonly Colour filament = new(1.35f, 0.98f, 0.6f);

    public static readonly Template
        VioletCircle = new("Props/VioletCircle", it =>
        {
            Flat(tillinghast, "violet_circle").Extend(it);
            it.AddDust(new(9, 6), new(0.6f, 1, 0.85f, 0.8f));
        }), Resonator = Solid(tillinghast, "resonator", 0.9f).Lit(new(0, 1.4f), ray, 7.5f).Sparking(new(0, 1.5f), new(0.85f, 0.6f, 1)),
        AirTank = Solid(tillinghast, "air_tank", 2.3f, 1.1f, front: 0.3f).Lit(new(0, 0.7f), new(0.45f, 0.8f, 1.1f), 3.6f), AirTankEel = Solid(tillinghast, "air_tank_eel", 2.3f, 1.1f, front: 0.3f).Lit(new(0, 0.7f), new(0.45f, 0.8f, 1.1f), 3.6f),
        AirTankChest = Solid(tillinghast, "air_tank_chest", 2.3f, 1.1f, front: 0.3f).Lit(new(0, 0.7f), new(0.8f, 0.6f, 1.1f), 3.6f),
        BatteryJars = Solid(tillinghast, "battery_jars", 2.6f).Lit(new(0, 0.6f), new(0.4f, 0.6f, 1.2f), 3), Switchboard = Hung(tillinghast, "switchboard").Lit(new(0, 0.4f), filament, 4), BulbStand = Solid(tillinghast, "bulb_stand", 0.5f).Lit(new(0, 1.4f), filament, 4.5f),
        Cables = Flat(tillinghast, "cables"), HangingBulbs = Standing(tillinghast, "hanging_bulbs").Lit(new(0, 1.2f), filament, 4), CableCoil = Flat(tillinghast, "cable_coil"), TeaForTwo = Solid(tillinghast, "tea_for_two", 0.9f), Swimmer = Standing(tillinghast, "swimmer");
}
