using static LanternsBelow.Props;

namespace LanternsBelow;

/// <summary>Furniture and machines of Mr. Tillinghast's house, room by room. <c>front</c>: how many tiles a thing reaches down the screen.</summary>
public static class TillinghastProps
{
    const string tillinghast = "tillinghast";

    /// <summary>The light of the lamps that make invisible things visible, see <see cref="LanternsBelow.Resonator"/>.</summary>
    static readonly Colour ray = new(0.95f, 0.55f, 1.7f);
    static readonly Colour filament = new(1.35f, 0.98f, 0.6f);

    public static readonly Template
        // in many rooms
        Resonator = Solid(tillinghast, "resonator", width: 0.9f).Lit(flame: new(0, 1.4f), ray, radius: 7.5f).Sparking(new(0, 1.5f), new(0.85f, 0.6f, 1)),
        VioletCircle = new("Props/VioletCircle", it =>
        {
            Flat(tillinghast, "violet_circle").Extend(it);
            it.AddDust(new(9, 6), new(0.6f, 1, 0.85f, 0.8f));
            it.Add<OnlyInResonatorLight>();
        }),
        BatteryJars = Solid(tillinghast, "battery_jars", 2.6f).Lit(new(0, 0.6f), new(0.4f, 0.6f, 1.2f), 3),
        Switchboard = Hung(tillinghast, "switchboard").Lit(new(0, 0.4f), filament, 4),
        BulbStand = Solid(tillinghast, "bulb_stand", 0.5f).Lit(new(0, 1.4f), filament, 4.5f),
        HangingBulbs = Standing(tillinghast, "hanging_bulbs").Lit(new(0, 1.2f), filament, 4),
        Cables = Flat(tillinghast, "cables"), CableCoil = Flat(tillinghast, "cable_coil"),
        LivePlate = Flat(tillinghast, "live_plate", FloorType.Metal), TeaForTwo = Solid(tillinghast, "tea_for_two", 0.9f),
        // the Doorstep
        BootRack = Solid(tillinghast, "boot_rack", 1.2f), MilkBottles = Solid(tillinghast, "milk_bottles", 0.8f),
        BurntShadow = Flat("centrepieces", "burnt_shadow"),
        Gong = Solid(tillinghast, "gong", 1.2f).Lit(new(0, 0.9f), filament, 3.4f),
        // the Hall of Batteries
        Metronome = Solid(tillinghast, "metronome", 1).Lit(new(0.4f, 1.6f), ray, 4.5f), BurntBranches = Flat("centrepieces", "burnt_branches"),
        // the Dining Room with Wires
        WiredTable = Solid(tillinghast, "wired_table", 5.6f, 0.9f, front: 0.4f).Lit(new(0, 0.8f), filament, 6),
        // the Servants' Hall
        BellBoard = Hung(tillinghast, "bell_board").Lit(new(0, 0.2f), filament, 4),
        AnsweredBell = Solid("centrepieces", "answered_bell", 2.3f, 1.2f, front: 0.6f).Covering(),
        BrokenTrays = Flat("centrepieces", "broken_trays"),
        TrayTower = Solid("centrepieces", "tray_tower", 1.5f, 0.7f, front: 0.35f).Lit(new(0, 1.4f), filament, 4).Loose(new(0, 1), new(1.4f, 1.8f), () => new()
        {
            rope = 4, warning = 0.7f, area = new(new(-1.1f, -3), new(1.1f, -0.3f)), becomes = () => BrokenTrays,
            effects = [EffectWords.Read("Physical 12"), EffectWords.Read("Stun 100~2")], // stops them for two seconds
            toHero = [EffectWords.Read("Physical 4"), EffectWords.Read("Stun 100~1")],
            cutSounds = AudioClip.LoadTakes("effects/creak"), sounds = AudioClip.LoadTakes("effects/break_glass"),
        }),
        // the Tennis Gallery
        BallMachine = Solid(tillinghast, "ball_machine", 1.5f, 0.7f, front: 0.35f).Lit(new(0.4f, 0.8f), ray, 3.4f),
        UmpiresChair = Solid("centrepieces", "umpires_chair", 1.6f, 0.9f, front: 0.4f).Lit(new(0, 1.6f), ray, 3.5f),
        TennisNet = Solid(tillinghast, "tennis_net", 0.4f, 2.8f, front: 0).Low(), TennisBalls = Flat(tillinghast, "tennis_balls"),
        TurfEdge = Flat(tillinghast, "turf_edge"), CourtLine = Flat(tillinghast, "court_line"),
        // the Blue Room
        TwinBeds = Solid(tillinghast, "twin_beds", 3, 1.3f, front: 0.7f),
        ReadingLamp = Solid(tillinghast, "reading_lamp", 0.4f).Lit(new(0, 1.1f), new(1.1f, 0.7f, 1.5f), 5.5f),
        // the Aquarium of Air
        AirTank = Solid(tillinghast, "air_tank", 2.3f, 1.1f, front: 0.3f).Lit(new(0, 0.7f), new(0.45f, 0.8f, 1.1f), 3.6f),
        AirTankEel = Solid(tillinghast, "air_tank_eel", 2.3f, 1.1f, front: 0.3f).Lit(new(0, 0.7f), new(0.45f, 0.8f, 1.1f), 3.6f),
        AirTankChest = Solid(tillinghast, "air_tank_chest", 2.3f, 1.1f, front: 0.3f).Lit(new(0, 0.7f), new(0.8f, 0.6f, 1.1f), 3.6f),
        Swimmer = Standing(tillinghast, "swimmer").InResonatorLight(),
        // the Bath of Salts, the Lift, the Small Lamp, and the Blank Page
        BathTub = Solid(tillinghast, "bath_tub", 2.3f, 0.8f, front: 0.4f),
        GrownSalts = Solid("centrepieces", "grown_salts", 2.7f, 0.9f, front: 0.45f).Covering().Lit(new(0, 1), new(0.55f, 0.8f, 1.45f), 6),
        LiftCage = Solid(tillinghast, "lift_cage", 2.1f, 0.6f, front: 0.3f).Lit(new(-0.3f, 1.6f), filament, 5), FloorDial = Flat("centrepieces", "floor_dial"),
        LampChair = Solid(tillinghast, "lamp_chair", 1, 0.6f, front: 0.3f).Lit(new(0, 1.6f), ray, 4.5f),
        BurntBulb = Solid("centrepieces", "burnt_bulb", 2.8f, 0.9f, front: 0.45f).Covering().Lit(new(-0.4f, 0.2f), ray, 3),
        GreatPen = Solid("centrepieces", "great_pen", 0.9f, 0.7f, front: 0.35f),
        // the Attic
        GreatResonator = Solid(tillinghast, "great_resonator", 2.4f, 1.1f, front: 0.6f).Lit(new(0, 1.4f), ray, 11)
            .Sparking(new(0, 1.8f), new(0.85f, 0.6f, 1), 1),
        RoofLight = Flat("centrepieces", "roof_light").Lit(new(0, 0.4f), new(0.42f, 0.56f, 0.95f), 6),
        Chimney = Solid(tillinghast, "chimney", 1.5f, 0.9f, front: 0.45f), Rafter = Solid(tillinghast, "rafter", 3, 0.4f, front: 0.2f).Low();
}
