using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using LanternsBelow.ZoneGeneration;

/// <summary>How the hero leaves a zone.</summary>
public sealed partial class ZoneWalkTests
{
    [Test]
    public void ThePortalOfTheLastRoomOpensWhenAllEnemiesAreDeadAndNotBefore()
    {
        var zones = BeginStory().caseData.zoneList;
        Room.JumpToBossRoom();
        Hero.isInvulnerable = true;
        Seconds(1);
        Assert.That(Room.isLiveMonsters);

        int signs = SignsOfAWayOut();
        var way = Room.GetPortalCoord();
        StepIn();
        Assert.That(zones.isSaveZone, Is.False);

        Hero.Position = Room.allDoors[0].GetPlayerPosition();
        Clear();
        Seconds(10);
        Assert.That(SignsOfAWayOut(), Is.EqualTo(signs + 1), "the map shows it only now");

        Answer(); // closes the picture on the wall
        StepIn();
        Assert.That(zones.isSaveZone);
        Assert.That(zones.currentChapter, Is.Zero);

        static int SignsOfAWayOut() => Scene.All<Image>(inactiveToo: true).Count(it => it.Sprite == Panels.Piece("map_portal"));

        void StepIn()
        {
            for (int i = 0; i < 240 && !zones.isSaveZone; i++)
            {
                Hero.Position = i % 4 < 2 ? way : way + new Vector2(0, -2); // in and out, since a portal that opens around the hero waits until he comes in anew
                Steps(1);
            }
        }
    }

    /// <summary>The hero has used a ticket, and rolls into the portal before it takes him away.</summary>
    [Test]
    public void AHeroWhoUsesATicketBesideThePortalGoesOneWayOnly()
    {
        var zones = BeginStory().caseData.zoneList;
        Clear();
        Room.JumpToBossRoom();
        Seconds(1);
        Clear();
        Seconds(10);
        Answer();
        Assert.That(SafeRoomEscape.HasWayOut);

        var final = Room;
        var way = Room.GetPortalCoord();
        Hero.GetEffectManager().SetEffect(new SafeRoomEscape());
        Steps(5);
        for (int i = 0; i < 20; i++)
        {
            Hero.Position = way;
            Steps(1);
        }
        Seconds(5);
        Assert.That(zones.isSaveZone, Is.False, "the portal has not taken him home");
        Assert.That(Room, Is.Not.EqualTo(final), "the ticket has taken him back");
        Assert.That(Hero.mainSprite.Enabled);
        Assert.That(CanAct);
    }

    /// <summary>A way out that was hidden grows first, like all others.</summary>
    [Test]
    public void AHiddenWayOutGrowsBeforeItIsOpen()
    {
        Play();
        var way = PortalExit.Home.With(it => it.Get<PortalExit>()!.exitType = ExitType.NonVisibleOnStart).Instantiate<PortalExit>(Room.middle, parent: Room.Object);
        Steps(2);
        Assert.That(way.Object.Active, Is.False);

        way.Open();
        var light = way.Object.Find("Light")!;
        Seconds(0.5);
        Assert.That(light.Active, Is.False, "it still grows");

        Seconds(0.5);
        Assert.That(light.Active);
    }

    [Test]
    public void ADoorLeadsStraightOnToTheNextChapter()
    {
        var zones = BeginStory().caseData.zoneList;
        var door = DoorZoneExit.Template.Instantiate<DoorZoneExit>(Hero.Position, parent: Room.Object);
        Steps(2);
        for (int i = 0; i < 2; i++) door.Use(Hero); // a second press must not skip a chapter
        Seconds(2);
        Assert.That(zones.currentChapter, Is.EqualTo(1));
        Assert.That(zones.isSaveZone, Is.False);
        Assert.That(zones.cacheCurrentZone, Is.EqualTo("Graveyard_Detective"));
    }

    /// <summary>The first three zones, as a new player sees them.</summary>
    [Test]
    public void ANewStoryLeadsFromThePrologueToTheHubAndOnToTheFirstChapter()
    {
        string[] Places() => [.. Sheet.Wanted.Where(it => it.StartsWith("world/"))]; // the pictures that this scene has asked for
        Scene.Load("MainMenu");
        Steps(1);
        Assert.That(Places(), Is.SubsetOf(new[] { "world/items" }), "a new checkout draws these pictures too late");

        for (int i = 0; i < 2400 && GamePlayStateManager.Inst is not { isInitialize: true }; i++) Steps(1, i % 40 == 0 ? Hands.Holding(default, Key.Enter) : default);
        var zones = StoryController.currentStory!.caseData.zoneList;
        void LeaveBy(Func<PortalExit?> way)
        {
            var left = ZoneManager.instance;
            for (int i = 0; i < 1200 && ZoneManager.instance == left; i++)
            {
                Answer();
                if (way() is { } exit) Hero.Position = exit.Position + new Vector2(0, i % 4 < 2 ? 0 : -2);
                Steps(1);
            }
            UntilPlayBegins();
        }

        Assert.That(Zone.zoneConfig.Id, Is.EqualTo("Mansion_Detective_prolog"));

        Seconds(2);
        Answer();
        HashSet<Sheet> met = [];
        void LookAround() => met.UnionWith(Scene.All<Animator>().Select(it => it.Animations.Sheet));
        for (; WayTo(it => it.roomType == RoomType.Final) is { } door && Room.roomType != RoomType.Final; GoThrough(door))
        {
            LookAround();
            Clear();
        }
        Hero.Position = Room.center; // where the enemy wakes
        Seconds(1);
        for (int i = 0; i < 900 && !GamePlayStateManager.IsHeroFree; i++) Steps(1);
        LookAround();
        var drawnFirst = MansionZone.Inhabitants.Select(it => Sheet.Load("creatures/" + it)).Append(Sheet.Load("world/visuals"));
        Assert.That(met.Except(drawnFirst).Select(it => string.Join(' ', it.Clips.Names)), Is.Empty, "a new checkout draws these enemies too late");
        Assert.That(Places(), Is.SubsetOf(MansionZone.Furniture.Append("items").Select(it => "world/" + it)), "a new checkout draws the others too late");

        Clear();
        LeaveBy(() => Room.Object.GetBelow<PortalExit>());

        Assert.That(Zone.zoneConfig.Id, Is.EqualTo("Save_LowerLight"));
        Assert.That(zones.isSaveZone);

        Seconds(10);
        Room.Object.GetBelow<SaveRoomLever>()!.Use(Hero);
        Seconds(60); // the tour of the hub
        Answer();
        Assert.That(CanAct);

        LeaveBy(() => Room.Object.GetBelow<PortalExit>());

        Assert.That(Zone.zoneConfig.Id, Is.EqualTo("Catacombs_Detective"));
        Assert.That(zones.currentChapter, Is.Zero);
    }

    /// <summary>Closing the inventory enables the input, but not if the ticket is taking the hero away.</summary>
    [Test]
    public void AHeroWhoUsesATicketInADoorwayWalksNoFurther()
    {
        Start("Catacombs_Detective", seed: 1);
        Clear();
        GoThrough(WayTo(_ => true)!);
        Clear();
        var from = Room;
        var door = WayTo(it => it.isVisited)!;
        Hero.isInvulnerable = false;
        door.Use(Hero);
        Hero.Position = door.position;
        Give("Return Ticket");
        UIBattleScreen.OpenInventory();
        Steps(5);
        Hero.inventory.UseBeltSlot(0);
        GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.battleScreen);
        Steps(35); // the fade begins
        Steps(200, Hands.Holding(default, KeyThrough(door)));
        Assert.That(Room, Is.Not.EqualTo(from));
        Assert.That(Hero.currentState, Is.InstanceOf<MovePlayer>());
        Assert.That(Hero.isInvulnerable, Is.False);
        Assert.That(Hero.mainSprite.Colour.A, Is.EqualTo(1));
    }
}
