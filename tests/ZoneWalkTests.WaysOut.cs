using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using LanternsBelow.ZoneGeneration;

/// <summary>How the hero leaves a zone.</summary>
public sealed partial class ZoneWalkTests
{
    [Test]
    public void TheFinalRoomLetsTheHeroOutWhenItIsQuietAndNotBefore()
    {
        var zones = BeginStory().caseData.zoneList;
        Room.JumpToBossRoom();
        Hero.isInvulnerable = true;
        Steps(60);
        Assert.That(Here.isLiveMonsters);
        static int SignsOfAWayOut() => Scene.All<Image>(inactiveToo: true).Count(it => it.Sprite == Panels.Piece("map_portal"));
        int signs = SignsOfAWayOut();
        var way = Here.GetPortalCoord();
        void StepIn()
        {
            for (int i = 0; i < 240 && !zones.isSaveZone; i++)
            {
                Hero.Position = i % 4 < 2 ? way : way + new Vector2(0, -2); // in and out, since a portal that opens around the hero waits until he comes in anew
                Steps(1);
            }
        }
        StepIn();
        Assert.That(zones.isSaveZone, Is.False);
        Hero.Position = Here.allDoors[0].GetPlayerPosition();
        Clear();
        Steps(600);
        Assert.That(SignsOfAWayOut(), Is.EqualTo(signs + 1), "the map shows it only now");
        Answer(); // closes the picture on the wall
        StepIn();
        Assert.That((zones.isSaveZone, zones.currentChapter), Is.EqualTo((true, 0)));
    }

    /// <summary>The hero has used a ticket, and rolls into the portal before it takes him away.</summary>
    [Test]
    public void WhoUsesAReturnTicketBesideThePortalGoesOneWayOnly()
    {
        var zones = BeginStory().caseData.zoneList;
        Clear();
        Room.JumpToBossRoom();
        Steps(60);
        Clear();
        Steps(600);
        Answer();
        Assert.That(SafeRoomEscape.HasWayOut);
        var (final, way) = (Here, Here.GetPortalCoord());
        Hero.GetEffectManager().SetEffect(new SafeRoomEscape());
        Steps(5);
        for (int i = 0; i < 20; i++)
        {
            Hero.Position = way;
            Steps(1);
        }
        Steps(300);
        Assert.That((zones.isSaveZone, Here == final, Hero.mainSprite.Enabled, GamePlayStateManager.Inst!.getInputState),
            Is.EqualTo((false, false, true, InputCharacterState.Enable)));
    }

    /// <summary>A way out that was hidden grows first, like all others.</summary>
    [Test]
    public void AHiddenWayOutGrowsBeforeItIsOpen()
    {
        Play();
        var way = PortalExit.Home.With(it => it.Get<PortalExit>()!.exitType = ExitType.NonVisibleOnStart).Instantiate<PortalExit>(Here.middle, parent: Here.Object);
        Steps(2);
        Assert.That(way.Object.Active, Is.False);
        way.Open();
        bool IsOpenAfter(int steps)
        {
            Steps(steps);
            return way.Object.Find("Light")!.Active;
        }
        Assert.That((IsOpenAfter(30), IsOpenAfter(30)), Is.EqualTo((false, true)));
    }

    [Test]
    public void ADoorLeadsStraightOnToTheNextChapter()
    {
        var zones = BeginStory().caseData.zoneList;
        var door = DoorZoneExit.Template.Instantiate<DoorZoneExit>(Hero.Position, parent: Here.Object);
        Steps(2);
        door.Use(Hero);
        door.Use(Hero);
        for (int i = 0; i < 120; i++) Steps(1);
        Assert.That((zones.currentChapter, zones.isSaveZone, zones.cacheCurrentZone), Is.EqualTo((1, false, "Graveyard_Detective")));
    }

    /// <summary>The first three zones, as a new player sees them.</summary>
    [Test]
    public void TheFirstHourLeadsFromTheHouseToTheLowerLightAndOnToTheCatacombs()
    {
        string[] Places() => [.. Sheet.Wanted.Where(it => it.StartsWith("world/"))]; // the pictures that this scene has asked for
        Scene.Load("MainMenu");
        Steps(1);
        Assert.That(Places(), Is.SubsetOf(new[] { "world/items" }), "whose pictures a new checkout draws too late");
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
        Steps(120);
        Answer();
        HashSet<Sheet> met = [];
        void LookAround() => met.UnionWith(Scene.All<Animator>().Select(it => it.Animations.Sheet));
        for (; WayTo(it => it.roomType == RoomType.Final) is { } door && Here.roomType != RoomType.Final; GoThrough(door))
        {
            LookAround();
            Clear();
        }
        Hero.Position = Here.center; // where the enemy wakes
        Steps(60);
        for (int i = 0; i < 900 && !GamePlayStateManager.IsHeroFree; i++) Steps(1);
        LookAround();
        var drawnFirst = MansionZone.Inhabitants.Select(it => Sheet.Load("creatures/" + it)).Append(Sheet.Load("world/visuals"));
        Assert.That(met.Except(drawnFirst).Select(it => string.Join(' ', it.Clips.Keys)), Is.Empty, "whose pictures a new checkout draws too late");
        Assert.That(Places(), Is.SubsetOf(MansionZone.Furniture.Append("items").Select(it => "world/" + it)), "which a new checkout draws too late");
        Clear();
        LeaveBy(() => Here.Object.GetBelow<PortalExit>());

        Assert.That((Zone.zoneConfig.Id, zones.isSaveZone), Is.EqualTo(("Save_LowerLight", true)));
        Steps(600);
        Here.Object.GetBelow<SaveRoomLever>()!.Use(Hero);
        Steps(60 * 60); // the tour of the hub
        Answer();
        Assert.That(GamePlayStateManager.Inst!.getInputState, Is.EqualTo(InputCharacterState.Enable));
        LeaveBy(() => Here.Object.GetBelow<PortalExit>());

        Assert.That((Zone.zoneConfig.Id, zones.currentChapter), Is.EqualTo(("Catacombs_Detective", 0)));
    }

    /// <summary>Closing the inventory enables the input, but not if the ticket is taking the hero away.</summary>
    [Test]
    public void WhoUsesAReturnTicketInHisInventoryWalksNoFurther()
    {
        Start("Catacombs_Detective", seed: 1);
        Clear();
        GoThrough(WayTo(_ => true)!);
        Clear();
        var (from, door) = (Here, WayTo(it => it.isVisited)!);
        Hero.isInvulnerable = false;
        door.Use(Hero);
        Hero.Position = door.position;
        ItemActionManager.TryAddItem(new() { data = DataBaseManager.GetItem("Return Ticket") });
        UIBattleScreen.OpenInventory();
        Steps(5);
        Hero.inventory.UseBeltSlot(0);
        GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.battleScreen);
        Steps(35); // the fade begins
        Steps(200, Hands.Holding(default, WayThrough(door)));
        Assert.That((Here != from, Hero.currentState is MovePlayer, Hero.isInvulnerable, Hero.mainSprite.Colour.A), Is.EqualTo((true, true, false, 1f)));
    }
}
