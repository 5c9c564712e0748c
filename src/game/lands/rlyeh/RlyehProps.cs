/*
 * Declares R'lyeh's furniture as templates, each built as a chain: a base such as Solid, Flat or
 * Hung gives the picture and footprint, and calls such as Lit, OneOf or With add to it. Some serve
 * as bases elsewhere, as when RlyehFights extends SeeSaw and DeepEnd with behaviour. The bubble
 * lamp, the floor joint and the room-wide RisingDrops share one particle helper. Two things move
 * or change by themselves: the joint follows the room's Pulse through ShinesOnThePulse, and the
 * whale's shadow is carried by SwimsOverhead, which needs only the game clock.
 */
using static LanternsBelow.Props;

namespace LanternsBelow;

/// <summary>Furniture of R'lyeh, a sunken city that is also a ship with passengers. <c>front</c>: how many tiles a thing reaches down the screen.</summary>
public static class RlyehProps
{
    /// <summary>
    /// Serves both as the sheet name given to the base templates and as the end of the path
    /// "world/rlyeh" where sprites are loaded directly, so a change here affects both.
    /// </summary>
    const string rlyeh = "rlyeh";

    /// <summary>
    /// These must stay above the templates. Static fields are set in the order they are written,
    /// and the Lit calls read the colours at once, so a colour moved below would still be unset
    /// when it is passed on. A channel may go over 1, as the red of 1.5 in bubbleLight does.
    /// </summary>
    static readonly Colour deepLight = new(0.3f, 1.1f, 0.85f), bubbleLight = new(1.5f, 0.92f, 0.48f), dawnLight = new(1.1f, 0.72f, 0.84f);

    public static readonly Template
        LetShell = Solid("rlyeh", "let_shell", 3.8f, 0.8f, front: 0.3f).Lit(new(-0.6f, 0.6f), candleLight, 6.5f),
        WrongTriangle = Flat("centrepieces", "wrong_triangle"),
        DeckChair = Solid(rlyeh, "deck_chair", 0.9f, 0.7f, front: 0.5f).OneOf("deck_chair", "deck_chair2", "deck_chair3").Breakable(2),
        BubbleLamp = Solid(rlyeh, "bubble_lamp", 0.4f).Lit(new(0, 1.2f), bubbleLight, 6.2f)
            .With(it => AddRisingDrops(it, at: new(0, 1.4f), area: new(0.3f, 0.2f), rate: 1.2f)),
        LeaningSlab = Solid(rlyeh, "leaning_slab", 1.6f, 0.7f, front: 0.3f).OneOf("leaning_slab", "leaning_slab2").Lit(new(0.1f, 0.5f), deepLight, 3.4f),
        PulseJoint = Flat(rlyeh, "pulse_joint").Lit(new(0, -0.1f), deepLight, 4.6f).Pulsing(),
        DinnerWeed = Standing(rlyeh, "dinner_weed"),
        SeeSaw = Flat(rlyeh, "see_saw"),
        IdolOfCthulhu = Solid(rlyeh, "idol_of_cthulhu", 0.8f, 0.5f, front: 0.25f).With(it => it.Add<StoneReader>()),
        DivingSuit = Solid(rlyeh, "diving_suit", 0.7f),
        DrownedTable = Solid(rlyeh, "drowned_table", 12, 2.4f, front: 1.2f).Lit(new(-3.8f, 1.2f), candleLight, 6),
        TidePool = Flat(rlyeh, "tide_pool", FloorType.Water).Mirroring(),
        TeaTrolley = Solid(rlyeh, "tea_trolley", 1.1f),
        DawnGap = Hung(rlyeh, "dawn_gap").Lit(new(0, -1.6f), dawnLight, 7.5f),
        DawnGapWide = Hung(rlyeh, "dawn_gap_wide").Lit(new(0, -1.9f), dawnLight, 10),
        SunkenLiner = Hung(rlyeh, "sunken_liner"), SeaShoal = Hung(rlyeh, "sea_shoal"),
        DeckSkylight = Flat(rlyeh, "deck_skylight").Lit(new(0, 0), bubbleLight, 4),
        DeckPrism = Flat(rlyeh, "deck_prism").Lit(new(0, 0), dawnLight, 1.6f),
        Shuffleboard = Flat(rlyeh, "shuffleboard"),
        ClockworkDuck = Solid(rlyeh, "clockwork_duck", 0.4f),
        StoneFinger = Solid(rlyeh, "stone_finger", 1.1f, 0.8f, front: 0.4f),
        StarCot = Solid(rlyeh, "star_cot", 1.4f, 0.7f, front: 0.35f).Lit(new(-0.2f, 0.6f), deepLight, 2.4f),
        Steward = Solid(rlyeh, "steward", 0.5f, front: 0.2f),
        TiltedStair = Flat(rlyeh, "tilted_stair", FloorType.Stone),
        BanisterDown = Make(rlyeh, "banister_down", Sorting.Player, order: 0, it =>
        {
            it.Layer = Layers.Gap; // units cannot cross it, but shots and looks pass
            it.Add<SpriteOrder>();
            it.Add<Furniture>();
            // Narrow across the screen and long up and down it, so it closes the way from side to
            // side along 2.9 tiles.
            it.Add(new BoxCollider { Size = new(0.3f, 2.9f) });
        }),
        DeckLip = Flat(rlyeh, "deck_lip"), DeckEnd = Flat(rlyeh, "deck_end"),
        ShallowEnd = Flat(rlyeh, "shallow_end", FloorType.Stone), DeepEnd = Flat(rlyeh, "deep_end", FloorType.Stone).Lit(new(1.9f, -1), deepLight, 3.6f),
        BathRail = Solid(rlyeh, "bath_rail", 2.9f),
        ChangingHut = Solid(rlyeh, "changing_hut", 1.4f, 0.7f, front: 0.35f).OneOf("changing_hut", "changing_hut2").Breakable(8),
        ReadingDesk = Solid(rlyeh, "reading_desk", 1.7f, 0.6f, front: 0.3f).Lit(new(0.5f, 1.1f), deepLight, 2.2f),
        TwinDesk = Solid(rlyeh, "twin_desk", 3.4f, 0.8f, front: 0.3f).Lit(new(0.4f, 1.3f), candleLight, 4),
        IdolShelf = Solid(rlyeh, "idol_shelf", 3.4f, 0.5f),
        PageDrift = Flat(rlyeh, "page_drift"),
        DeckNotice = Solid(rlyeh, "deck_notice", 0.3f),
        VoiceRing = Flat(rlyeh, "voice_ring", FloorType.Stone),
        StarRug = Flat(rlyeh, "star_rug", FloorType.Carpet),
        TravellingWardrobe = Solid(rlyeh, "travelling_wardrobe", 4.1f, 0.7f, front: 0.2f).Lit(new(0.6f, 1.4f), bubbleLight, 4.6f),
        OutgrownHorse = Solid(rlyeh, "outgrown_horse", 3.6f, 1, front: 0.5f).Lit(new(-1.5f, 2), deepLight, 4.6f),
        LuggageNet = Solid(rlyeh, "luggage_net", 1.7f),
        BellRim = Flat(rlyeh, "bell_rim", FloorType.Metal),
        DueSlip = Flat("centrepieces", "due_slip"), TwoHands = Flat("centrepieces", "two_hands", FloorType.Carpet),
        SaloonCarpet = Flat(rlyeh, "saloon_carpet", FloorType.Carpet), BanquetCarpet = Flat(rlyeh, "banquet_carpet", FloorType.Carpet),
        BandFloor = Flat(rlyeh, "band_floor", FloorType.Wood),
        BandChair = Solid(rlyeh, "band_chair", 0.7f), BandChair2 = Solid(rlyeh, "band_chair2", 0.7f),
        BandChair3 = Solid(rlyeh, "band_chair3", 0.7f), BandChair4 = Solid(rlyeh, "band_chair4", 0.7f),
        PrompterHood = Solid(rlyeh, "prompter_hood", 1.7f).Lit(new(0, 0.2f), candleLight, 4),
        GreatDoor = Hung(rlyeh, "great_door").Lit(new(-2.2f, -2), dawnLight, 9),
        StonePalm = Flat(rlyeh, "stone_palm", FloorType.Stone), HandPrint = Flat(rlyeh, "hand_print", FloorType.Stone),
        LaidPlace = Flat(rlyeh, "laid_place"),
        DishCover = Solid(rlyeh, "dish_cover", 0.9f),
        HostsChair = Solid(rlyeh, "hosts_chair", 1.5f, 0.7f, front: 0.3f).Lit(new(0, 2), deepLight, 4),
        ServingHatch = Hung(rlyeh, "serving_hatch").Lit(new(0, -0.4f), candleLight, 4),
        WhaleShadow = new("Props/WhaleShadow", it =>
        {
            // Order 95 lies between the trunks' berths at 8 and their shadows at 100, which share
            // the floor layer.
            it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/" + rlyeh).Sprites["whale_shadow"], SortingLayer = Sorting.Floor, Order = 95 });
            it.Add<SwimsOverhead>();
        }),
        DawnLight = new("Props/DawnLight",
            it => it.AddChild("Light").Add(new Lamp { Colour = new(0.8f, 0.46f, 0.6f), Radius = 6, Height = 1.2f, HasShadows = false })),
        RisingDrops = new("Props/RisingDrops", it => AddRisingDrops(it, at: default, area: new(24, 12), rate: 14));

    /// <summary>Adds drops that fall upwards, so many in a second.</summary>
    static void AddRisingDrops(SceneObject it, Vector2 at, Vector2 area, float rate) => it.AddChild("Drops", at).Add(new Particles
    {
        Rate = rate, Lifetime = (1.6f, 3.2f), Speed = (0.5f, 1.3f), Direction = 90, Spread = 6, Area = area, Scale = (1, 2), Pull = new(0, 0.35f),
        Colour = new(0.62f, 0.95f, 0.85f, 0.8f), EndColour = new(0.9f, 0.75f, 0.8f, 0), Glow = 0.8f, SortingLayer = Sorting.Effects,
    });

    /// <summary>Lets drops come up through a joint in the floor, and light, which grows with each breath of the <see cref="Pulse"/>.</summary>
    static Template Pulsing(this Template joint) => joint.With(it =>
    {
        // ShinesOnThePulse looks this child up by the name "Rays". If the names differ, it finds
        // no rays, and they no longer swell with the breath.
        it.AddChild("Rays").Add(new SpriteRenderer { Sprite = Sheet.Load("world/" + rlyeh).Sprites["pulse_rays"], SortingLayer = Sorting.Effects, Glow = 1 });
        // Needs a Lamp below the object by its first frame, which PulseJoint has because Lit comes
        // before Pulsing in its chain. While there is a pulse, the lamp's intensity is overwritten
        // in each frame: 0.45 between breaths, and 0.45 + 2.6 = 3.05 on the breath itself.
        it.Add<ShinesOnThePulse>();
        // Three drops a second, each living 1.6 to 3.2 seconds, keep about 5 to 10 in the air. The
        // rate is for the whole area, so widening the strip alone would thin them out.
        AddRisingDrops(it, at: default, area: new(2.6f, 0.2f), rate: 3);
    });
}

/// <summary>Makes something large cross the room overhead, from right to left, again and again.</summary>
public sealed class SwimsOverhead : Component
{
    /// <summary>
    /// At the left end the thing jumps back to the right end, 48 tiles away. A smaller reach brings
    /// that jump nearer to the middle, where it may be seen.
    /// </summary>
    const float Reach = 24; // tiles to each side
    /// <summary>
    /// With 48 tiles to cross, this makes 1.2 tiles a second. Changing either constant alone
    /// changes the speed.
    /// </summary>
    const float CrossingTime = 40; // seconds

    float middle;

    /// <summary>
    /// The starting place is kept once, before Frame begins to overwrite X. Measuring from the
    /// current X instead would add each frame's offset to the last.
    /// </summary>
    protected override void FirstFrame() => middle = Object.LocalPosition.X;

    protected override void Frame()
    {
        // The place follows from the clock alone and no steps are added up, so it does not depend
        // on the frame rate, and all such things are equally far along. At 0 seconds the part is
        // 0.5, at 10 it is 0.75, and at 20 it wraps from 1 to 0.
        float part = (float)(Time.Now / CrossingTime + 0.5) % 1; // of the way; it begins in the middle
        // Part 0 gives middle + 24, 0.5 the middle itself and 0.75 middle - 12, so X falls as time
        // passes. Since X is worked out anew each time, the rounding to pixels does not build up.
        Object.LocalPosition = PixelHelper.SnapToPixel(new(middle + Reach * (1 - 2 * part), Object.LocalPosition.Y));
    }
}
