using LanternsBelow;
using LanternsBelow.ZoneGeneration;

/// <summary>Plans of zones: which rooms a seed chooses, where they lie, and how corridors join them.</summary>
public sealed class ZonePlanTests : FreshWorld
{
    static string Describe(ZoneGenerationState plan) => string.Join("; ",
        plan.rooms.Select(it => $"{it.config.id} {it.pos.x},{it.pos.y}").Concat(plan.corridors.Select(it => $"{it.assignment} {it.rect}")));

    static IEnumerable<ZoneConfig> AllZones() => Assets.LoadAll<ZoneConfig>("Zones");

    /// <summary>Returns the rooms to which a way leads from the first one, without passing a room that is closed.</summary>
    internal static HashSet<RoomDisposition> Reachable(ZoneGenerationState plan, string closed = "")
    {
        HashSet<RoomDisposition> reached = [plan.rooms[0]];
        int before;
        do
        {
            before = reached.Count;
            foreach (var corridor in plan.corridors)
                if (corridor.doors.Any(it => reached.Contains(it.roomDisposition)))
                    reached.UnionWith(corridor.doors.Select(it => it.roomDisposition).Where(it => it.config.id != closed));
        }
        while (reached.Count > before);
        return reached;
    }

    /// <summary>Checks that every room can be reached, that none overlap, and that all required rooms are there.</summary>
    static void Check(ZoneConfig zone, ZoneGenerationState plan)
    {
        Assert.That(Reachable(plan), Has.Count.EqualTo(plan.rooms.Count));
        Assert.That(plan.rooms.Where((it, i) => plan.rooms.Take(i).Any(other => Overlap(it, other))), Is.Empty);
        Assert.That(plan.corridors.SelectMany(it => it.doors).GroupBy(it => (it.roomDisposition, it.area)).Where(it => it.Count() > 1), Is.Empty, "doors with two corridors");
        Assert.That(zone.rooms.Where(it => it.spawnPriority > 0 && !it.isDisabled), Is.SubsetOf(plan.rooms.Select(it => it.config)));
        Assert.That(plan.report.Where(it => it.Log != Log.Message).Select(it => it.Text), Is.Empty);
        Assert.That(plan.corridors.Where(it => RoomsOf(it).Exists(room => room.type == RoomType.First) && RoomsOf(it).Exists(room => room.type == RoomType.Secret)), Is.Empty,
            "a secret behind the first room");
        Assert.That(plan.mainPathCommonRoomsCount, Is.AtMost(2 + Math.Max(zone.pathRoomsRange.Max, zone.rooms.Count(it => it is { spawnPriority: > 0, layer: > 0 }))));
        Assert.That(plan.hasFinalRoom, Is.EqualTo(zone.rooms.Any(it => it.type == RoomType.Final)));

        static bool Overlap(RoomDisposition one, RoomDisposition other) =>
            other.config.area.Overlaps(one.config.area, one.pos.x - other.pos.x, one.pos.y - other.pos.y, gap: 2);
    }

    static List<RoomConfig> RoomsOf(CorridorDisposition corridor) => [.. corridor.doors.Select(it => it.roomDisposition.config)];

    static void AsItIs(DoorArea door) { }

    /// <summary>Returns the Detective's catacombs, where one room has only these doors.</summary>
    static ZoneConfig With(string room, params (DoorOrientation Side, Action<DoorArea> Change)[] doors)
    {
        ZoneConfig zone = CatacombsZones.Detective;
        var changed = RoomConfig.Load(room).WithDoors([.. doors.Select(door =>
        {
            var like = RoomConfig.Load(room).doorAreas.First(it => it.orientation == door.Side);
            var area = like.Around(like.points[0], like.length);
            door.Change(area);
            return area;
        })]);
        zone.rooms = [.. zone.rooms.Select(it => it.id == room ? changed : it)];
        return zone;
    }

    [Test]
    public void ARoomWithFewDoorsIsPlannedOrNamedInAnErrorButNeverWaitedFor()
    {
        var zone = With("catacombs/embalmers_gallery", (DoorOrientation.Left, it => it.isDecorative = true),
            (DoorOrientation.Top, it => it.isDecorative = true), (DoorOrientation.Right, AsItIs), (DoorOrientation.Bottom, AsItIs));
        for (int seed = 0; seed < 100; seed++) Check(zone, ZonePlanner.Plan(zone, seed));
        StartAgain();
        zone = With("catacombs/embalmers_gallery", (DoorOrientation.Left, AsItIs)); // with a single door, no way leads through the room
        for (int seed = 0; seed < 20; seed++) Assert.That(() => ZonePlanner.Plan(zone, seed), Throws.TypeOf<ZonePlanException>().With.Message.Contains("Embalmers' Gallery"));
    }

    [Test]
    public void ARoomThatADoorNamesIsThereOnceAndHasNoOtherWayIn()
    {
        const string Behind = "catacombs/trolley_shed";
        var zone = With("catacombs/embalmers_gallery", (DoorOrientation.Top, it => (it.isObligatory, it.obligRoomName) = (true, Behind)),
            (DoorOrientation.Left, AsItIs), (DoorOrientation.Right, AsItIs), (DoorOrientation.Bottom, AsItIs));
        for (int seed = 0; seed < 200; seed++)
            try
            {
                var plan = ZonePlanner.Plan(zone, seed);
                Assert.That(plan.corridors.Where(it => RoomsOf(it).Exists(room => room.id == Behind)).SelectMany(RoomsOf).Select(it => it.id),
                    Is.EquivalentTo(new[] { "catacombs/embalmers_gallery", Behind }));
            }
            catch (ZonePlanException)
            {
                // no plan for this seed: the next one is tried
            }
    }

    /// <summary>The dentist's rooms lead out of the prologue to the hub, and the first chapter still follows.</summary>
    [TestCase("Annex_WaitingRoom", NextZoneType.Save, "Innsmouth_Thief", 0), TestCase("Innsmouth_Thief", NextZoneType.Random, "Catacombs_Thief", 1)]
    public void ADetourAfterThePrologueCostsNoChapter(string named, NextZoneType then, string next, int chapter)
    {
        UserProfileController.Initialize();
        ZonesManager.InitZoneDatabase(HeroType.Thief);
        ZonesList zones = new("Mansion_Thief_prolog", 5, -1);
        zones.HandleNextZone(NextZoneType.Concrete, named);
        zones.HandleNextZone(then, "");
        if (then == NextZoneType.Save) zones.HandleNextZone(NextZoneType.Random, "");
        Assert.That(zones.cacheCurrentZone, Is.EqualTo(next));
        Assert.That(zones.currentChapter, Is.EqualTo(chapter));
    }

    /// <summary>The nights are the last chapters, wherever the story stands.</summary>
    [TestCase("Legend_Dagon", 3)]
    [TestCase("Legend_Azathoth", 3)]
    [TestCase("Annex_WaitingRoom", 2)]
    public void ANightIsShownAsTheLastChapterAndADetourAsThePresentOne(string zone, int chapter)
    {
        UserProfileController.Initialize();
        ZonesManager.InitZoneDatabase(HeroType.Detective);
        ZonesList zones = new("Mansion_Detective_prolog", 4, -1) { currentChapter = 2, isSaveZone = true };
        zones.HandleNextZone(NextZoneType.Concrete, zone);
        Assert.That(zones.toldChapter, Is.EqualTo(chapter));
    }

    [TestCase(true, 3, TestName = "{m}: from the hub, he stands before its door again")]
    [TestCase(false, 2, TestName = "{m}: from a chapter, he begins that chapter again")]
    public void AHeroWhoDiesInANightBeginsAgainWhereHeWentInFrom(bool isFromHub, int chapter)
    {
        UserProfileController.Initialize();
        ZonesManager.InitZoneDatabase(HeroType.Professor);
        ZonesList zones = new("Mansion_Professor_prolog", 5, 3);
        zones.HandleNextZone(NextZoneType.Random, "");
        if (isFromHub) zones.HandleNextZone(NextZoneType.Save, "");
        zones.HandleNextZone(NextZoneType.Concrete, "Legend_Cthulhu");
        zones.ResetProgressToLastSaveZone();
        Assert.That(zones.currentChapter, Is.EqualTo(chapter));
    }

    [Test]
    public void EveryZoneHasAPlanForAThousandSeeds()
    {
        foreach (var zone in AllZones())
        {
            int failed = 0;
            HashSet<RoomConfig> seen = [];
            for (int seed = 0; seed < 1000; seed++)
                try
                {
                    var plan = ZonePlanner.Plan(zone, seed);
                    Check(zone, plan);
                    seen.UnionWith(plan.rooms.Select(it => it.config));
                }
                catch (ZonePlanException e)
                {
                    if (failed++ == 0) TestContext.Out.WriteLine(e.Message);
                }
            Assert.That(failed, Is.Zero, zone.Id);
            Assert.That(zone.rooms.Where(it => !it.isDisabled && !seen.Contains(it)).Select(it => it.id), Is.Empty, $"{zone.Id}: rooms that are in no plan");
        }
    }

    /// <summary>The folder of the land holds one room; rooms of the catacombs fill the rest.</summary>
    [Test]
    public void ALandCanBePlayedFromItsFirstRoomOn()
    {
        string folder = Directory.CreateDirectory(Path.Combine(Folder, "half_built")).FullName;
        File.WriteAllText($"{folder}/press.json", """{ "name": "Cider Press", "style": "Mansion", "floor": "12x9", "must": true }""");
        Landscape land = new("Half Built", 70, 22, [("Windfall", ["Rat"])]) { folder = OwnRoom("half_built") };
        foreach (var hero in Heroes.All)
        {
            ZoneConfig zone = land.Zone(hero, chapter: 1, text: 2002, pathRooms: (5, 7), sideRooms: (2, 3), secretRooms: (1, 2));
            for (int seed = 0; seed < 50; seed++) Check(zone, ZonePlanner.Plan(zone, seed));
            Assert.That(zone.rooms.Where(it => it.heroes.Length > 0).Select(it => it.type), Is.EqualTo(new[] { RoomType.Final }), "only the last room belongs to a single hero");
        }
    }

    [Test]
    public void EveryZoneHasAPhotograph()
    {
        foreach (var zone in Campaign.All.Select(it => it.Value)
            .SelectMany(it => it.zonesResources.Concat(it.poolResources).Append(it.prologResources!).Append(it.saveZoneResources!)))
            Assert.That(zone.ico, Is.Not.EqualTo(Panels.Piece("photo_unseen")), zone.name);
    }

    [Test]
    public void TheSameSeedGivesTheSamePlanAndUsesNoOtherChance()
    {
        foreach (var zone in AllZones())
        {
            Rng.Seed(1);
            int next = Rng.Int(0, 1000000);
            Rng.Seed(1);
            string first = Describe(ZonePlanner.Plan(zone, 42));
            Assert.That(Rng.Int(0, 1000000), Is.EqualTo(next));
            Assert.That(Describe(ZonePlanner.Plan(zone, 42)), Is.EqualTo(first));
        }
    }

    [Test]
    public void EveryZoneOfTheCampaignHasCreaturesTreasureAndABoss()
    {
        DataBaseManager.Init();
        foreach (var story in Heroes.All.Select(ZonesManager.GetDatabaseOfHero))
            foreach (var zone in story.zonesResources.Append(story.prologResources!).Where(it => !it.name.StartsWith("Legend")))
            {
                var config = Assets.Load<ZoneConfig>(zone.patch)!;
                Assert.That(config.zonePossibleMonsters, Is.Not.Empty.And.All.Matches<ZoneMonstersList>(it => it.zonePossibleMonsters.Length > 1), zone.name);
                var emptyPoints = from template in config.rooms.SelectMany(it => it.enemies).Select(it => it.template).Distinct()
                                  let point = template.Prototype.Get<MonsterSpawnPoint>()
                                  where point != null
                                  from list in config.zonePossibleMonsters
                                  where !Array.Exists(list.zonePossibleMonsters, point.Fits)
                                  select $"{zone.name}: {list.name} has nobody for {template.Name}";
                Assert.That(emptyPoints, Is.Empty);

                var itemsOfChests = Enum.GetValues<ChestType>().Select(it => config.zoneChestProps.GetCommonItemsOfType(it).Count);
                Assert.That(itemsOfChests, Is.All.GreaterThan(3), zone.name);

                var last = LastRoom(config);
                int bosses = last.enemies.Count(it => it.template.Prototype.Get<UnitEnemy>()?.monsterRole == EnemyRole.BigBoss);
                int scenesWithABoss = last.roomProps.Count(it => it.template == MagicCreatureThrone.Template || it.template == CastroController.Template);
                Assert.That(bosses + scenesWithABoss, Is.EqualTo(1), zone.name);
                Assert.That(config.songs, Is.Not.Empty, zone.name);

                var roomsOfTheCatacombs = config.rooms.Where(it => it.id.StartsWith("catacombs/")).Select(it => it.id);
                if (config.landscape != "Catacombs") Assert.That(roomsOfTheCatacombs, Is.Empty, "they stand only in lands that are not finished");
            }
    }

    /// <summary>One chest of each chapter always holds a weapon, since chance alone would leave some without.</summary>
    [Test]
    public void EveryChapterHoldsAWeapon()
    {
        foreach (string zone in Assets.LoadAll<ZoneConfig>("Zones").Where(it => it is { chapter: > 0, zonePossibleMonsters.Length: > 0 }).Select(it => it.Id).ToArray())
        {
            if (zone.StartsWith("Legend") || zone.StartsWith("Annex")) continue;
            Play(zone);
            Assert.That(Zone.roomCatalog.SelectMany(it => it.Object.AllBelow<HoldsWeapon>(inactiveToo: true)).Select(it => it.Get<Chest>()!.additionalItems),
                Has.Exactly(1).Some.InstanceOf<WeaponData>(), zone);
            StartAgain();
        }
    }

    /// <summary>A room for a certain part of the way to the last room.</summary>
    static RoomConfig Layered(int layer, bool must = false) => new() { roomName = "Test", layer = layer, spawnPriority = must ? 1 : 0 };

    /// <param name="rooms">the layer of each room; those with ! must be there</param>
    /// <param name="wanted">how many rooms the way should have</param>
    /// <param name="planned">how many it gets of each layer</param>
    [TestCase("1 2 3", 3, "1, 1, 1")]
    [TestCase("1 2 3", 1, "0, 0, 1")]
    [TestCase("1 2 3 4 5", 2, "1, 0, 0, 0, 1")]
    [TestCase("1 1 1 2 2!", 0, "0, 1")]
    [TestCase("1 1 1 2 2! 2! 2!", 4, "1, 3")]
    [TestCase("1 2", 6, "3, 3")]
    public void EachLayerOfTheWayGetsItsShareOfRooms(string rooms, int wanted, string planned)
    {
        for (int seed = 0; seed < 20; seed++)
        {
            Rng.Seed(seed);
            RoomConfigSet set = new([.. rooms.Split(' ').Select(it => Layered(it[0] - '0', must: it.EndsWith('!')))]);
            string told = "";
            set.GetOptimalMainPathRoomCountForLayers(wanted, text => told = text);
            Assert.That(told, Does.EndWith(": " + planned));
        }
    }

    /// <summary>A door with its lower or left end at this place.</summary>
    static DoorDisposition Opening(DoorOrientation side, int x, int y, int length)
    {
        RoomCoord start = new(x, y), end = side is DoorOrientation.Top or DoorOrientation.Bottom ? new(x + length, y) : new(x, y + length);
        return new(start, end, new() { orientation = side, points = [start, end] });
    }

    [Test]
    public void CorridorsBendWhereTheirDoorsMeet()
    {
        var bent = CorridorDisposition.Bent(Opening(DoorOrientation.Right, x: 10, y: 4, length: 2), Opening(DoorOrientation.Bottom, x: 20, y: 12, length: 3));
        Assert.That(bent.rect1, Is.EqualTo(new MinMaxCoord(10, 23, 4, 6)));
        Assert.That(bent.rect2, Is.EqualTo(new MinMaxCoord(20, 23, 4, 12)));
        Assert.That(bent.rect, Is.EqualTo(new MinMaxCoord(10, 23, 4, 12)));
        Assert.That(bent.bendDir, Is.EqualTo(BendDir.Positive));
        Assert.That(bent.secondElbowOrientation, Is.EqualTo(DoorOrientation.Top));
        Assert.That(bent.IsBentValid(5));
        Assert.That(bent.IsBentValid(7), Is.False);
        Assert.That(IsTaken(24, 3));
        Assert.That(IsTaken(15, 3));
        Assert.That(IsTaken(25, 3), Is.False);
        Assert.That(IsTaken(15, 2), Is.False);

        // whether no room may stand there
        bool IsTaken(int x, int y) => bent.footprint.Any(it => it.Contains(x, y));
    }

    [Test]
    public void AStraightCorridorBeginsAtTheLowerDoor()
    {
        var below = Opening(DoorOrientation.Top, x: 5, y: 10, length: 3);
        var above = Opening(DoorOrientation.Bottom, x: 5, y: 14, length: 3);
        Assert.That(CorridorDisposition.Straight(below, above).rect, Is.EqualTo(new MinMaxCoord(5, 8, 10, 14)));
        Assert.That(CorridorDisposition.Straight(above, below).doors[0], Is.EqualTo(below));
    }

    /// <summary>One of the two possible first rooms has no door, so half of the seeds have no plan.</summary>
    [Test]
    public void ASeedWithoutAPlanIsReplacedByTheNextAndAZoneWithoutAnyPlanLeadsToTheMenu()
    {
        int replaced = 0;
        for (int seed = 0; seed < 6; seed++)
        {
            ZoneConfig zone = CatacombsZones.Detective;
            zone.rooms = [RoomConfig.Load("secret/small_room"), .. zone.rooms.Where(it => it.type is RoomType.First or RoomType.Final)];
            zone.pathRoomsRange = zone.extraRoomsRange = zone.secretRoomsRange = (0, 0);
            zone.zeroLayerRooms = 0;
            ZoneGenerator.useSeed = seed;
            Play(zone.Id);
            if (ZoneGenerator.Instance!.randomSeed != seed) replaced++;
            Assert.That(Zone.roomCatalog, Has.Count.EqualTo(2));
            StartAgain();
        }
        Assert.That(replaced, Is.InRange(1, 5));

        CatacombsZones.Detective.Value.rooms = [.. CatacombsZones.Detective.Value.rooms.Where(it => it.type != RoomType.First)];
        Scene.Load("Gameplay");
        Until(() => Scene.Find<MainMenuManager>() != null, "the menu opens", seconds: 10);
        Assert.That(UIErrorWindow.instance!.message.Text, Is.EqualTo("The way there cannot be found tonight. Try again."));
        Assert.That(log.Single(), Does.StartWith("No seed gives a zone Catacombs_Detective: No enabled first room"));
        log.Clear();
    }

    /// <summary>Draws the plans of zones as pictures, for authors of rooms.</summary>
    [Test, Explicit("draws")]
    public void Draw()
    {
        foreach (var zone in AllZones())
            for (int seed = 1; seed < 3; seed++)
            {
                var plan = ZonePlanner.Plan(zone, seed);
                var all = plan.FindTotalMinRect().Grow(1, 1);
                TestContext.Out.WriteLine($"{zone.Id}, seed {seed}");
                for (int y = all.yMax - 1; y >= all.yMin; y -= 2)
                    TestContext.Out.WriteLine(string.Concat(Enumerable.Range(all.xMin, all.width).Select(x =>
                    {
                        int room = plan.rooms.FindIndex(it => it.config.area.IsFloor(x - it.pos.x, y - it.pos.y));
                        if (room >= 0) return (char)('A' + room);
                        var corridor = plan.corridors.Find(it =>
                            it.assignment == CorridorAssignment.Bent ? it.rect1.Contains(x, y) || it.rect2.Contains(x, y) : it.rect.Contains(x, y));
                        return corridor == null ? ' ' : corridor.isAdditional ? '+' : '.';
                    })));
                for (int i = 0; i < plan.rooms.Count; i++) TestContext.Out.WriteLine($"{(char)('A' + i)} {plan.rooms[i].config.roomName} ({plan.rooms[i].assignment})");
            }
    }

    static RoomConfig LastRoom(ZoneConfig zone) => zone.rooms.Single(it => it.type == RoomType.Final);
}
