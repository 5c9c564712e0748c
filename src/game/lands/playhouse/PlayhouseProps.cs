using static LanternsBelow.Props;

namespace LanternsBelow;

/// <summary>Furniture of the playhouse, room by room. <c>front</c>: how many tiles a thing reaches down the screen.</summary>
public static class PlayhouseProps
{
    const string playhouse = "playhouse";

    static readonly Colour gas = new(1.35f, 0.95f, 0.5f), arc = new(1.25f, 1.15f, 0.9f);

    public static readonly Template
        // in many rooms
        PaintedTower = Solid(playhouse, "painted_tower", 1.4f), PinRail = Solid(playhouse, "pin_rail", 2.9f),
        HouseBack = Solid(playhouse, "house_back", 2.4f, 0.5f, front: 0.3f),
        FlyWeights = Standing(playhouse, "fly_weights"), ThrownRoses = Flat(playhouse, "thrown_roses"),
        GiltStalls = Make(playhouse, "gilt_stalls", Sorting.Walls, 0), BoxSeats = Solid(playhouse, "box_seats", 1.8f, 0.6f, front: 0.2f),
        Poster = Hung(playhouse, "poster"), TwinSuns = Flat("carpets", "twin_suns", FloorType.Carpet),
        StageRail = Solid(playhouse, "stage_rail", 3, 0.3f).Low(), TallMirror = Solid(playhouse, "tall_mirror", 1.2f),
        CostumeRack = Solid(playhouse, "costume_rack", 2.5f).Breakable(6, of: "cloth").Sheer(),
        CostumeRack2 = Solid(playhouse, "costume_rack2", 2.5f).Breakable(6, of: "cloth").Sheer(),
        LimelightPool = new("Props/LimelightPool", it =>
        {
            Flat(playhouse, "limelight_pool").Lit(new(0, 0), arc, 4.6f).Extend(it);
            it.AddChild("Beam")
                .Add(new SpriteRenderer { Sprite = Sheet.Load("world/" + playhouse).Sprites["limelight_beam"], SortingLayer = Sorting.Effects, Glow = 0.7f });
            it.AddDust(new(2.4f, 2.6f), new(1, 0.95f, 0.8f, 0.7f));
        }),
        // the Stage Door
        Doorkeeper = Solid(playhouse, "doorkeeper", 0.8f, 0.5f, front: 0.3f), ClappingKeeper = Standing(playhouse, "doorkeeper_clap"),
        RopeBolt = Standing(playhouse, "rope_bolt").Barring(new(0.4f, 1.5f)),
        HighWheeler = Solid(playhouse, "high_wheeler", 2.6f, 0.5f, front: 0.2f).Covering().Lit(new(0, 1.6f), gas, 4.5f),
        // the Wardrobe
        PaperDragon = Solid(playhouse, "paper_dragon", 3.2f, 0.6f, front: 0.3f).Lit(new(-1, 0.7f), ember, 4),
        StuckShears = Solid(playhouse, "stuck_shears", 1.4f, 0.5f, front: 0.2f).Lit(new(-0.3f, 1.4f), gas, 4.5f),
        CutPattern = Flat("carpets", "cut_pattern", FloorType.Carpet),
        // Dressing Room Three
        DressingTable = Solid(playhouse, "dressing_table", 2.1f, 0.6f, front: 0.3f).Lit(new(0, 1.1f), gas, 5.5f),
        FacesTrunk = Solid("centrepieces", "faces_trunk", 3, 0.7f, front: 0.25f).Covering().Lit(new(0, 0.9f), gas, 4),
        // the Fly Loft
        Batten = Solid(playhouse, "batten", 3.9f, 0.4f, front: 0.2f).Low(),
        PaperMoon = Solid("centrepieces", "paper_moon", 1.7f, 0.5f, front: 0.25f).Covering().Lit(new(-0.3f, 1.2f), new(1.25f, 1.02f, 0.5f), 7),
        // the Prompt Corner
        Prompter = Solid(playhouse, "prompter", 0.8f, 0.6f, front: 0.4f).Lit(new(0.6f, 0.8f), new(0.8f, 0.6f, 0.35f), 2.2f),
        CueWhisper = Solid(playhouse, "cue_whisper", 0.3f),
        ToyTheatre = Solid(playhouse, "toy_theatre", 3.4f, 0.7f, front: 0.35f).Lit(new(0, 0.4f), gas, 6),
        // Below Stage
        StarTrap = Flat(playhouse, "star_trap", FloorType.Wood),
        StageWinch = Solid(playhouse, "stage_winch", 2.4f, 0.9f, front: 0.45f),
        Revolve = Flat("centrepieces", "revolve", FloorType.Wood),
        // the Orchestra
        MusicStand = Solid(playhouse, "music_stand", 0.5f, 0.3f).Breakable(1).Lit(new(0, 1.1f), gas, 2.4f),
        Podium = Solid(playhouse, "podium", 1.4f, 0.7f, front: 0.35f),
        Timpani = Solid(playhouse, "timpani", 1.8f, 0.7f, front: 0.3f), DoubleBass = Solid(playhouse, "double_bass", 0.7f).Breakable(3),
        ScoreCarpet = Flat("carpets", "score_carpet", FloorType.Carpet),
        // the Foyer, Box Five, and the Green Room
        PaleMask = Solid("centrepieces", "pale_mask", 2, 0.8f, front: 0.4f).Covering().Lit(new(0, 0.9f), new(0.9f, 0.75f, 0.5f), 4),
        FallenChandelier = Solid(playhouse, "fallen_chandelier", 4, 1, front: 0.6f).ShotOver().Lit(new(0, 0.8f), gas, 7.5f),
        StandingGown = Solid("centrepieces", "standing_gown", 2, 0.9f, front: 0.45f).Covering().Lit(new(0, 1), gas, 4),
        // the Cloakroom
        CloakCounter = Solid(playhouse, "cloak_counter", 3.4f, 0.7f, front: 0.3f).Lit(new(-0.3f, 1.2f), gas, 4.5f),
        CoatRail = Solid(playhouse, "coat_rail", 3),
        UnfetchedCoat = Solid(playhouse, "unfetched_coat", 1.9f, 0.7f, front: 0.45f).Covering().Lit(new(0, 0.2f), gas, 4.5f),
        TicketFourteen = Flat("carpets", "ticket_fourteen", FloorType.Carpet),
        // the Third Act
        Backcloth = Hung(playhouse, "backcloth").Lit(new(0, 0.6f), new(1.1f, 0.85f, 0.5f), 7),
        Footlights = Solid(playhouse, "footlights", 3, 0.3f).Lit(new(0, 0.5f), gas, 4.5f),
        ArcLight = Solid(playhouse, "arc_light", 0.6f).Lit(new(0, 0.9f), arc, 3.5f),
        PaintedTree = Solid(playhouse, "painted_tree", 1.3f), PaintedTree2 = Solid(playhouse, "painted_tree2", 1.3f),
        PromptBox = Solid(playhouse, "prompt_box", 1.4f, 0.6f, front: 0.3f).Lit(new(0, 0.3f), gas, 2.5f),
        Throne = Solid(playhouse, "throne", 2.4f, 1.1f, front: 0.7f).Lit(new(0, 0.8f), gas, 4),
        StageRunner = Flat(playhouse, "stage_runner", FloorType.Carpet),
        WingDrape = Solid(playhouse, "wing_drape", 1.5f), ChalkCross = Flat(playhouse, "chalk_cross");
}
