using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using static LanternsBelow.MiniMap.MappedCorridorType;

/// <summary>The map shows what the hero has seen, and no more. From it he can travel.</summary>
public sealed class MapTests : FreshWorld
{
    static MiniMap Map => MiniMap.instance!;

    static void PlayZone()
    {
        LanternsBelow.ZoneGeneration.ZoneGenerator.useSeed = 5;
        Play("Catacombs_Detective");
    }

    [Test]
    public void ACorridorIsKnownAsFarAsItWasSeen()
    {
        PlayZone();
        var next = Room.allDoors.Find(it => it.connectedDoor != null && !it.IsSecret())!;
        Assert.That(CorridorBehind(next), Is.EqualTo(Partial));

        next.connectedDoor!.props.room.isVisited = true;
        Map.OnPlayerChangeRoomEnd();
        Assert.That(CorridorBehind(next), Is.EqualTo(Full));

        var secret = Zone.roomCatalog.SelectMany(it => it.allDoors).First(it => it.IsSecret() && it.connectedDoor != null);
        secret.props.room.isVisited = true;
        Map.OnPlayerChangeRoomEnd();
        Map.SetState(Map.stateMini);
        Assert.That(CorridorBehind(secret), Is.EqualTo(Stub), "the map does not show where a secret door leads");

        secret.Open();
        Assert.That(CorridorBehind(secret), Is.EqualTo(Partial));

        Map.ShowAll();
        Assert.That(CorridorBehind(secret), Is.EqualTo(Full));

        static MiniMap.MappedCorridorType CorridorBehind(Door door) => Map.GetCorridorType(door.props.room, door.connectedDoor!.props.room);
    }

    [Test]
    public void TheHerosSignGoesWithHim()
    {
        PlayZone();
        float onTheLeft = SignOfHeroAt(x: -2), onTheRight = SignOfHeroAt(x: 2);
        Assert.That(onTheRight, Is.GreaterThan(onTheLeft));

        static float SignOfHeroAt(float x)
        {
            Hero.Position = Room.center + new Vector2(x, 0);
            Seconds(1);
            return Map.playerContainer.GetBelow<Image>()!.Rect.Centre.X;
        }
    }

    [Test]
    public void WhatLiesAboutIsMarkedUntilItIsTaken()
    {
        PlayZone();
        var item = ChestItemUtility.MakeItem("Chocolate");
        ItemDroperHelper.DropItem([item], Room, Room.center);
        Assert.That(Map.IsMarked(item));

        item.Get<PickableObject>()!.Use(Hero);
        Assert.That(Map.IsMarked(item), Is.False);

        var drawer = new SceneObject("Drawer") { Active = false };
        drawer.SetParent(Room.roomPropsContainer);
        var chest = Chest.Common.Instantiate<Chest>(parent: drawer);
        Assert.That(Map.IsMarked(chest.Object), Is.False, "the player has not seen it yet");

        drawer.Active = true;
        Assert.That(Map.IsMarked(chest.Object));

        chest.Open();
        Assert.That(Map.IsMarked(chest.Object), Is.False);

        var organ = Assets.Load<Template>("Catacombs/PlayableOrgan")!.Instantiate<RoomObjectTrigger>(parent: Room.roomPropsContainer);
        organ.Use(Hero);
        Assert.That(Map.IsMarked(organ.Object), "it can be played again");
    }

    /// <summary>Starts the zone, and returns a door to a visited room without enemies.</summary>
    static Door PlayBesideAVisitedRoom()
    {
        PlayZone();
        var door = Room.allDoors.Find(it => it is { connectedDoor: not null } && !it.IsSecret())!;
        var next = door.connectedDoor!.props.room;
        next.isVisited = true;
        next.enemiesContainer.Active = false;
        return door;
    }

    /// <summary>Opens the map, begins to travel, and chooses the room behind this door.</summary>
    static void TravelThrough(Door door, string means)
    {
        int way = door.props.orientation switch { DoorOrientation.Top => 0, DoorOrientation.Bottom => 1, DoorOrientation.Left => 2, _ => 3 };
        GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.miniMapScreen);
        switch (means)
        {
            case "keys":
                Key[] arrows = [Key.Up, Key.Down, Key.Left, Key.Right];
                Press(Key.J, arrows[way], Key.Enter);
                break;
            case "mouse":
                Press(Key.J);
                Click(Map.PlaceOf(door.connectedDoor!.props.room));
                break;
            case "right stick":
                Pad[] stick = [Pad.RightStickUp, Pad.RightStickDown, Pad.RightStickLeft, Pad.RightStickRight];
                PressPad(Pad.LeftBumper, stick[way], Pad.RightTrigger);
                break;
            case "cross":
                Pad[] cross = [Pad.DPadUp, Pad.DPadDown, Pad.DPadLeft, Pad.DPadRight];
                PressPad(Pad.LeftBumper, cross[way], Pad.RightTrigger);
                break;
        }
        Seconds(1);

        static void PressPad(params Pad[] buttons)
        {
            foreach (var button in buttons)
            {
                Steps(2, HoldingPad(button));
                Steps(2, HoldingPad());
            }
        }
    }

    [Test]
    public void TheHeroTravelsToAVisitedRoomAtPeace([Values("keys", "mouse", "right stick", "cross")] string means)
    {
        var door = PlayBesideAVisitedRoom();
        TravelThrough(door, means);
        Assert.That(Room, Is.SameAs(door.connectedDoor!.props.room));
        Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo(GamePlayUI.battleScreen));
        Assert.That(CanAct);
    }

    [TestCase(true, TestName = "{m}: out of a fight")]
    [TestCase(false, TestName = "{m}: into a fight")]
    public void NobodyTravels(bool isFightHere)
    {
        var door = PlayBesideAVisitedRoom();
        var here = Room;
        var fight = isFightHere ? here : door.connectedDoor!.props.room;
        fight.AddEnemy(Rat.Template, fight.center);
        TravelThrough(door, "keys");
        Assert.That(Room, Is.SameAs(here));
    }

    [Test]
    public void TheHeadingOfTheMapHidesNoQuestionMark()
    {
        PlayZone();
        List<string> hidden = [];
        foreach (var room in Zone.roomCatalog.Where(it => !it.isVisited))
        {
            room.isVisited = true;
            GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.miniMapScreen);
            Steps(2);
            var seen = Map.viewport.Get<Rect>()!.Area; // the heading lies above the viewport
            var marks = Map.roomsContainer.AllBelow<Image>().Where(it => it.Sprite == Panels.Piece("map_secret"));
            if (marks.Any(it => it.Rect.Area.Max.Y > seen.Max.Y)) hidden.Add(room.roomName);
            room.isVisited = false;
            GameplayUIManager.Inst.ShowUIElement(GamePlayUI.battleScreen);
            Steps(2);
        }
        Assert.That(hidden, Is.Empty);
    }
}
