using static LanternsBelow.Props;

namespace LanternsBelow;

/// <summary>Furniture of Innsmouth's quays and sheds. <c>front</c>: how many tiles a thing reaches down the screen.</summary>
public static class InnsmouthProps
{
    const string innsmouth = "innsmouth";

    internal static Colour kerosene => new(1.85f, 1.15f, 0.5f); // the light of the town's lamps
    static Colour phosphor => new(0.35f, 1.15f, 0.9f); // the light of things from the sea

    public static readonly Template
        HarbourLamp = Solid(innsmouth, "harbour_lamp", width: 0.4f, depth: 0.3f).Lit(flame: new(0.46f, 1.3f), kerosene, radius: 5.2f),
        HarbourBell = Solid(innsmouth, "harbour_bell", 1.1f, 0.3f),
        Bollard = Solid(innsmouth, "bollard", 0.5f, 0.3f).ShotOver(),
        FishCrates = Solid(innsmouth, "fish_crates", 1.6f, 0.6f).OneOf("fish_crates", "fish_crates2", "fish_crates3").Breakable(4)
            .Holding("Cold Coffee", "Chocolate"),
        BusShelter = Solid(innsmouth, "bus_shelter", 3.4f, 0.9f, front: 0.4f).Lit(new(-1.28f, 1.1f), kerosene, 4.5f),
        HangingNet = Veil(innsmouth, "hanging_net", 2.8f),
        NetRack = Solid(innsmouth, "net_rack", 2.2f).Breakable(3, of: "cloth"),
        HarbourSign = Hung(innsmouth, "harbour_sign"),
        AlleyMouth = Hung(innsmouth, "alley_mouth").OneOf("alley_mouth", "alley_mouth2", "alley_mouth").Lit(new(0, 0.4f), new(0.5f, 0.75f, 0.7f), 3),
        HarbourWindow = new("Props/HarbourWindow", it => it.AddChild("Light", at: new(0, -0.7f))
            .Add(new Lamp { Colour = kerosene, Radius = 4, Height = 1.2f, Intensity = 1.2f, Flicker = 0.05f, HasShadows = false })),
        FullWardrobe = Solid(innsmouth, "full_wardrobe", 2.8f, 1, front: 0.5f).Lit(new(0, 0.6f), phosphor, 5),
        BathingMachine = Solid(innsmouth, "bathing_machine", 2.6f, 1.6f, front: 0.9f).Covering().Lit(new(0, 0.4f), kerosene, 4),
        Smack = Moored("smack").Lit(new(0.5f, 2.0f), new(1.2f, 0.8f, 0.4f), 4.5f), Dory = Moored("dory").Lit(new(0, 0.3f), phosphor, 3),
        IceBlock = Solid(innsmouth, "ice_block", 1.2f, 0.7f).Lit(new(0, 0.3f), new(0.3f, 0.6f, 0.95f), 2.6f).With(LanternsBelow.IceBlock.AddTo),
        GuttingPit = Solid(innsmouth, "gutting_pit", 4.6f, 1.4f, front: 0.7f).ShotOver(),
        ChapelOrgan = Solid(innsmouth, "chapel_organ", 3.1f, 0.8f).Lit(new(0, 0.9f), kerosene, 6),
        GoldFont = Solid(innsmouth, "gold_font", 0.9f, 0.6f).Lit(new(0, -0.3f), new(0.25f, 0.8f, 0.6f), 3.4f),
        SeaPew = Solid(innsmouth, "sea_pew", 2.4f).ShotOver(),
        DryStep = Flat(innsmouth, "dry_step", FloorType.Stone).Lit(default, kerosene, 3.5f).With(it => it.Add<DryStep>()),
        Slip = Flat(innsmouth, "slip", FloorType.Water),
        Kerb = Flat(innsmouth, "kerb", FloorType.Stone),
        GoldFootprints = Flat(innsmouth, "gold_footprints"),
        Bubbles = Flat(innsmouth, "bubbles", FloorType.Water).Lit(default, phosphor, 2.4f),
        WetBoards = Flat(innsmouth, "wet_boards", FloorType.Water).Mirroring(),
        SeaFog = new("Air/SeaFog", it =>
        {
            foreach (var (speed, opacity, y, side) in ((float, float, float, int)[])[(0.35f, 0.09f, -9, -1), (0.75f, 0.06f, -7, 1), (0.2f, 0.10f, -5, -1)])
            {
                var bank = it.AddChild("Bank", at: new(side * 24, y));
                bank.LocalScale = new(-side, 1); // the bank on the right is mirrored, so that it moves to the left
                bank.Add(new MovingClouds
                {
                    cloud = Sheet.Load("world/innsmouth").Sprites["fog"], amountTiles = new(3, 5), colour = new(1, 1, 1, opacity),
                    sortingLayer = Sorting.Effects, moveSpeed = speed, disappearGap = 0
                });
            }
            it.Add(new Particles
            {
                Sprites = [Sheet.Load("world/bits").Sprites["rain"]], Rate = 120, Lifetime = (0.4f, 0.6f), Speed = (11, 14), Direction = -97,
                Spread = 0, Area = new(36, 26), Colour = new(0.8f, 0.95f, 1, 0.3f), EndColour = new(0.8f, 0.95f, 1, 0.3f), SortingLayer = Sorting.Effects,
            });
        });

    public static readonly Template
        HandPump = Solid(innsmouth, "hand_pump", 2.3f, 1.1f, front: 0.55f).Lit(new(0.62f, 2.3f), kerosene, 6),
        TwelveInOil = Solid(innsmouth, "twelve_in_oil", 4.5f, 0.9f, front: 0.3f).Lit(new(0, 0.9f), kerosene, 4.6f),
        LateCaller = Solid(innsmouth, "late_caller", 4.4f, 1, front: 0.5f).Lit(new(-2.28f, 1.5f), kerosene, 5.5f),
        SeizedIdol = Solid(innsmouth, "seized_idol", 2.8f, 1.2f, front: 0.6f).Lit(new(0.5f, 1.6f), new(0.2f, 0.55f, 0.45f), 3),
        ArrivedBow = Solid(innsmouth, "arrived_bow", 3.2f, 1, front: 0.6f).Lit(new(-0.34f, 0.4f), kerosene, 5.6f),
        GreatKipper = Solid(innsmouth, "great_kipper", 2.6f, 0.5f, front: 0.25f).Lit(new(0, 0.4f), new(1.5f, 0.7f, 0.3f), 4),
        GreatTrolley = Solid(innsmouth, "great_trolley", 2.4f, 0.7f, front: 0.35f).Lit(new(0.6f, 1.2f), phosphor, 2.8f),
        WellBucket = Solid(innsmouth, "well_bucket", 2, 0.9f, front: 0.3f).Lit(new(0.4f, 0.6f), kerosene, 4.4f),
        TentacleCarpet = Flat("carpets", "tentacle_carpet", FloorType.Carpet),
        EmberGrate = Flat("centrepieces", "ember_grate", FloorType.Metal).Glowing(new(0.95f, 0.56f, 0.32f)),
        EightGutters = Flat("centrepieces", "eight_gutters", FloorType.Water),
        HerringRod = Veil(innsmouth, "herring_rod", 2.8f),
        NoFish = Flat("centrepieces", "no_fish"),
        MoonRoad = Flat("centrepieces", "moon_road"),
        Leviathan = Flat("centrepieces", "leviathan"),
        WellRing = Flat(innsmouth, "well_ring", FloorType.Stone).Lit(new(0, 0.2f), new(2.3f, 2.6f, 2.7f), 6.5f),
        StairRail = Solid(innsmouth, "stair_rail", 3, 0.3f).ShotOver(),
        FloatingCask = Solid(innsmouth, "floating_cask", 0.9f, 0.5f).Breakable(4),
        FishTank = Solid(innsmouth, "fish_tank", 1).Breakable(2, of: "glass").Inhabited().Lit(new(0, 0.3f), phosphor, 3),
        ShedDoor = Hung(innsmouth, "shed_door"),
        LuggageTrolley = Solid(innsmouth, "luggage_trolley", 1.8f, 0.6f, front: 0.3f).With(LanternsBelow.LuggageTrolley.AddTo),
        QuaySteps = Flat(innsmouth, "quay_steps", FloorType.Stone),
        SlipRails = Flat(innsmouth, "slip_rails", FloorType.Metal),
        CanneryBelt = Flat(innsmouth, "cannery_belt", FloorType.Metal).CarryingUnits(1.5f), BeltDrum = Flat(innsmouth, "belt_drum", FloorType.Metal),
        SealingPress = Solid(innsmouth, "sealing_press", 1.9f, 0.6f).Lit(new(0, 0.6f), kerosene, 3.4f),
        SwingingHam = new("Props/SwingingHam", it =>
        {
            it.BeThing("innsmouth/swinging_ham");
            it.Add(new Swaying { reach = 1, seconds = 4.2f });
            it.AddHitBox(new(0, 0.8f), new(0.5f, 0.7f), Layers.Item); // the ham also stops shots
            var shadow = Sheet.Load("world/effects").Sprites["shadow"];
            it.AddChild("Shadow").Add(new SpriteRenderer { Sprite = shadow, Colour = new(0, 0, 0, 0.6f), SortingLayer = Sorting.Floor, Order = 90 });
        });

    /// <summary>The numbered doors of the hotel, GuestDoor41 to GuestDoor47. There is light behind the last one.</summary>
    public static readonly Template[] GuestDoors = [.. Enumerable.Range(41, 6).Select(it => Hung(innsmouth, $"guest_door{it}")),
        Hung(innsmouth, "guest_door47").Lit(new(0, -0.2f), kerosene, 2.2f)];

    /// <summary>Makes a boat that lies in the water beside the quay. It has no collider.</summary>
    static Template Moored(string sprite) => Make(innsmouth, sprite, Sorting.Player, 0, it =>
    {
        it.Add<SpriteOrder>();
        it.Add<Afloat>();
    });
}

/// <summary>Makes a thing rise and sink a little on the water. Things beside each other do not move alike.</summary>
public sealed class Afloat : Component
{
    Vector2 place;

    protected override void FirstFrame() => place = Object.LocalPosition;

    protected override void Frame() =>
        Object.LocalPosition = PixelHelper.SnapToPixel(place + new Vector2(0, 0.05f * MathF.Sin(0.9f * (float)Time.Now + place.X)));
}
