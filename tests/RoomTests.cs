using LanternsBelow;
using LanternsBelow.ZoneGeneration;

/// <summary>Builds every room file as it is played, and looks for places where the hero would get stuck.</summary>
public sealed class RoomTests : FreshWorld
{
    [Test]
    public void ARoomsOwnStyleReplacesPartsOfThatOfItsLandscape()
    {
        var landscape = CatacombsStyles.Tunnel.Value;
        var own = InnsmouthStyles.Lodgings.Value;
        RoomConfig room = new() { baseStyle = landscape, individualStyle = own };
        Assert.That(room.floors, Is.EqualTo(landscape.floor));
        Assert.That(room.walls, Is.EqualTo(own.walls));
        Assert.That(room.GetStrewn(Strewn.Small), Is.EqualTo(landscape.strewn[Strewn.Small]));
        Assert.That(room.GetStrewn(Strewn.Paintings), Is.EqualTo(own.strewn[Strewn.Paintings]));
        Assert.That(room.GetDoorTemplate(DoorOrientation.Top), Is.EqualTo(landscape.topDoor));
        Assert.That(room.GetDoorReplacementTemplates(DoorOrientation.Top), Is.EqualTo(landscape.replaceTopWith));

        room.individualStyle = own.With(it => it.replaceTopWith = []);
        Assert.That(room.GetDoorReplacementTemplates(DoorOrientation.Top), Is.Empty);
    }

    /// <summary>A room file names places for doors. Where no door was built, the room shows what the file names, or else what is usual in the landscape.</summary>
    [Test]
    public void APlaceWithoutItsDoorShowsWhatTheRoomOrElseTheLandscapeNames()
    {
        Play();
        var config = RoomConfig.Load("catacombs/boiler_yard");
        var area = config.doorAreas.Single(it => it.orientation == DoorOrientation.Top);
        AssertShown("BrickedDoor", own: null, isWall: false);
        AssertShown("", own: null, isWall: true);
        AssertShown("Curtain", MansionProps.Curtain, isWall: false);
        AssertShown("Curtain", MansionProps.Curtain, isWall: true);

        // own: what the file names; isWall: whether it wants a bare wall otherwise
        void AssertShown(string shown, Template? own, bool isWall)
        {
            var wish = area.Around(area.points[0], area.length);
            wish.replaceEmptyWith = own;
            wish.replaceEmptyWithWall = isWall;
            var room = ZoneGenerator.Instance!.BuildRoom(new(new(200, 0), config, default), 99);
            var before = room.roomPropsContainer.Children.ToArray();
            room.ReplaceAbsentDoorsWithTemplates([wish]);
            SceneObject[] added = [.. room.roomPropsContainer.Children.Except(before).Where(it => !it.IsDestroyed)];
            Assert.That(string.Concat(added.Select(it => it.Name)), Is.EqualTo(shown));

            room.ReplaceAbsentDoorsWithTemplates([wish]);
            SceneObject[] beside = [.. room.roomPropsContainer.Children.Except([.. before, .. added]).Where(it => !it.IsDestroyed)];
            Assert.That(beside.All(it => !it.Get<Furniture>()!.Area.Overlaps(added[0].Get<Furniture>()!.Area)), "what comes later stands beside it");
            Assert.That(beside, Has.Length.EqualTo(added.Length));
        }
    }

    [Test]
    public void NoLargeCarpetOrInlayLiesInMoreThanThreeRooms()
    {
        string[] sheets = ["world/carpets", "world/centrepieces", "world/inlays", "world/mansion", "world/pellam"];
        var laid = from file in RoomFiles.All
                   where !file.StartsWith("test/", StringComparison.Ordinal)
                   from prop in RoomConfig.Load(file).roomProps.Select(it => it.template).Distinct()
                   let look = prop.Prototype.Get<SpriteRenderer>()
                   where look is { SortingLayer: Sorting.Floor, Sprite.Width: >= 4 * 32 } && sheets.Contains(look.Sprite.Sheet)
                   group file by prop.Path;
        Assert.That(laid, Is.Not.Empty);
        Assert.That(laid.Where(it => it.Count() > 3).Select(it => $"{it.Key}: {string.Join(", ", it)}"), Is.Empty);
    }

    [Test]
    public void ARoomOfTheCatacombsCanStandInEveryLandAndHasItsDoors()
    {
        Play();
        foreach (var land in (Asset<RoomStyle>[])[GraveyardStyles.Graveyard, InnsmouthStyles.Innsmouth, DesertStyles.Desert, JungleStyles.Jungle, IceCityStyles.IceCity,
            RlyehStyles.Rlyeh, NyarlathotepStyles.Nyarlathotep])
        {
            var room = ZoneGenerator.Instance!.BuildRoom(new(new(200, 0), RoomConfig.Load("catacombs/skull_cross").In(land), default), 99);
            foreach (var area in room.conf.doorAreas) room.AddDoor(area).MakeSecret();
            room.Show();
            Steps(1);
            foreach (var door in room.allDoors) door.Open();
            Steps(1);
            Assert.That(room.allDoors.ConvertAll(it => it.Object.Name),
                Is.SupersetOf((string[])[land.Value.topDoor.Name, land.Value.bottomDoor.Name, land.Value.leftRightDoor.Name]));
            room.Object.Destroy();
        }
    }

    /// <summary>The rooms have walls, a fence, a dune and a hedge.</summary>
    [TestCase("catacombs/skull_cross")]
    [TestCase("graveyard/masons_yard")]
    [TestCase("desert/the_dig")]
    [TestCase("jungle/first_tree")]
    public void ASecretDoorLooksLikeTheWallThatItIsIn(string file)
    {
        Play();
        var room = ZoneGenerator.Instance!.BuildRoom(new(new(200, 0), RoomConfig.Load(file), default), 99);
        room.Show();
        Steps(1);
        var wall = Seen();
        foreach (var area in room.conf.doorAreas) room.AddDoor(area).MakeSecret();
        Steps(1);
        Assert.That(room.allDoors, Is.Not.Empty);
        Assert.That(Seen(), Is.EquivalentTo(wall));

        // without the draught that shows some heroes a secret door
        (string, int, int, Vector2)[] Seen() =>
        [
            .. from container in (SceneObject[])[room.wallsContainer, room.borderContainer, room.doorContainer]
               from it in container.AllBelow<SpriteRenderer>()
               where it.Object.GetAbove<DoorSecret>() == null
               select (it.Sprite!.Sheet, it.Sprite.X, it.Sprite.Y, PixelHelper.SnapToPixel(it.Position))
        ];
    }

    /// <summary>The message names the fault, and the place in the file.</summary>
    [TestCase("""  "floor": "0,0 9,0 12,6 0,6"  """, "the floor is slanted from 9,0 to 12,6")]
    [TestCase("""  "floor": "0,0 9,0 9,6 4,6 4,-2 0,-2"  """, "at least four corners, and the lowest and leftmost are 0")]
    [TestCase("""  "floor": "0,0 9,0 9,6 4,6 4,3 12,3 12,9 0,9"  """, "the outline of the floor crosses itself at 9,3")]
    [TestCase("""  "floor": "0,0 9.5,0 9.5,6 0,6"  """, "the corner 9.5,0 of the floor lies inside a tile")]
    [TestCase("""  "floor": "0,0 16,0 16,6 8,6 8,13 0,13", "player": "12,9"  """, "the hero begins at 12,9, and there is no floor")]
    [TestCase("""  "floor": "12x8", "portal": "6,8.5"  """, "the portal opens at 6,8.5, and there is no floor")]
    [TestCase("""  "floor": "12x8", "enemies": ["Spawn 13,2"]  """, "Spawn stands at 13,2, and there is no floor")]
    [TestCase("""  "floor": "12x8", "enemies": ["Heroes/Witch 3,2"]  """, "is a hero, and would obey the player")]
    [TestCase("""  "floor": "12x8", "things": ["Slab 4,50"]  """, "Slab at 4,50 is outside")]
    [TestCase("""  "floor": "12x8", "doors": ["left to catacombs/nowhere"]  """, "there is no room catacombs/nowhere for \"left to catacombs/nowhere\"")]
    [TestCase("""  "floor": "12x8", "doors": ["left as Props/Slab"]  """, "there is no door Props/Slab for \"left as Props/Slab\"")]
    [TestCase("""  "floor": "12x8", "doors": ["top 1-6", "top 4-9", "left 1-6"]  """, "the doors \"top 1-6\" and \"top 4-9\" may stand in each other")]
    [TestCase("""  "floor": "0,0 16,0 16,12 0,12 0,6 5,6 5,8 11,8 11,4 5,4 5,6 0,6", "doors": ["left as Kitchen"]  """, null)]
    public void AMistakeInARoomIsNamedWithItsFile(string text, string? fault)
    {
        string mistake = OwnRoom("mistake");
        try
        {
            File.WriteAllText(RoomFiles.PathOf(mistake), $$"""{ "name": "Mistake", "style": "Catacombs", {{text}} }""");
            RoomConfig.LoadAnew(mistake);
        }
        catch (InvalidDataException e)
        {
            log.Add(e.Message);
        }
        if (fault != null) Assert.That(log.Single(), Does.Contain("mistake.json").And.EndsWith(fault));
        else Assert.That(log, Is.Empty);
        log.Clear();
    }

    /// <summary>Names all things to use that the hero cannot reach from any place where he can stand.</summary>
    static IEnumerable<string> OutOfReach(Room room)
    {
        Steps(2); // the colliders exist after two steps
        foreach (var wireless in room.roomPropsContainer.AllBelow<DagonRadioController>()) wireless.Unlock(); // ends the current that keeps the hero away
        Zone.AdjustNavMaps();
        var map = NavMapManager.Instance!.allObstaclesMap;
        HashSet<object> offered = [];
        var (corner, size) = (room.Position, room.conf.rect.Max);
        for (float y = 0.1f; y < size.Y; y += 0.2f)
            for (float x = 0.25f; x < size.X; x += 0.5f)
            {
                var place = corner + new Vector2(x, y);
                if (map.IsOnFloor(place)) offered.UnionWith(PlayerTriggerInteractiveObjects.FindUsableAt(place));
            }
        return from it in room.roomPropsContainer.AllBelow<IInteractiveItem>()
               where it is Component { IsRunning: true } and not Chest && !it.isActivate && !offered.Contains(it)
               select $"{((Component)it).Object.Name} at {it.position - corner}";
    }

    /// <summary>Names all things that hide a third or more of a door in the upper wall.</summary>
    static IEnumerable<string> BeforeDoors(Room room) =>
        from door in room.allDoors
        where door.props.orientation == DoorOrientation.Top
        from it in room.roomPropsContainer.AllBelow<SpriteRenderer>()
        where it.SortingLayer == Sorting.Player
        let shared = Vector2.Min(it.Bounds.Max, door.position + new Vector2(0.9f, 1.9f)) - Vector2.Max(it.Bounds.Min, door.position - new Vector2(0.9f, 0))
        where shared is { X: > 0, Y: > 0 } && shared.X * shared.Y > 1.8f * 1.9f / 3
        select $"{it.Object.Name} at {it.Position - room.Position}";

    [Test]
    public void StainsFindTheirPlaceOnAWallFullOfFurniture()
    {
        PlayRoom("catacombs/embalmers_gallery");
        Assert.That(Room.stainsContainer.Children.Count(it => it.Name == "BloodWall"), Is.EqualTo(Room.conf.strewn[Strewn.BloodWall]));
    }

    [Test]
    public void InEveryRoomTheHeroReachesAllAndComesInWithoutAnEnemyBesideHim()
    {
        Play();
        foreach (string file in RoomFiles.All)
        {
            var config = RoomConfig.LoadAnew(file);
            for (int turn = 0; turn < 3; turn++) // doors are placed at random
            {
                var room = ZoneGenerator.Instance!.BuildRoom(new(new(200, 0), config, default), 99);
                foreach (var area in config.doorAreas) room.AddDoor(area);
                room.Show();
                Zone.actualRoom = room;
                Assert.That(RoomWalk.FaultsOf(room), Is.Empty, file);
                if (turn == 0) Assert.That(OutOfReach(room), Is.Empty, file);
                Assert.That(BeforeDoors(room), Is.Empty, $"{file}: it hides a door");
                var spawnPoints = room.enemiesContainer.AllBelow<MonsterSpawnPoint>().Where(it => it.monsterType != EnemyType.Special);
                foreach (var enemy in (Component[])[.. room.roomPropsContainer.AllBelow<EggTrap>(), .. spawnPoints])
                {
                    var distances = room.allDoors.Select(it => Vector2.Distance(it.GetPlayerPosition(), enemy.Position));
                    Assert.That(distances, Is.All.GreaterThan(1.5f), $"{file}: {enemy.Object.Name} is too near to a door");
                }
                room.Object.Destroy();
                Steps(1);
            }
        }
    }
}
