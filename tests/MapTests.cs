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

    static MiniMap.MappedCorridorType To(Room room) => Map.GetCorridorType(Room, room);

    [Test]
    public void ACorridorIsKnownAsFarAsItWasSeen()
    {
        PlayZone();
        var (open, secret) = (Behind(it => !it.IsSecret()), Zone.roomCatalog.SelectMany(it => it.allDoors).First(it => it.IsSecret() && it.connectedDoor != null));
        Assert.That(To(open), Is.EqualTo(Partial));
        open.isVisited = true;
        Map.OnPlayerChangeRoomEnd();
        Assert.That(To(open), Is.EqualTo(Full));
        secret.props.room.isVisited = true;
        Map.OnPlayerChangeRoomEnd();
        Map.SetState(Map.stateMini);
        Assert.That(Map.GetCorridorType(secret.props.room, secret.connectedDoor!.props.room), Is.EqualTo(Stub), "the map does not show where a secret door leads");
        secret.Open();
        Assert.That(Map.GetCorridorType(secret.props.room, secret.connectedDoor!.props.room), Is.EqualTo(Partial));
        Map.ShowAll();
        Assert.That(Map.GetCorridorType(secret.props.room, secret.connectedDoor!.props.room), Is.EqualTo(Full));

        // the room behind the first door that is wanted
        static Room Behind(Predicate<Door> isWanted) => Room.allDoors.Find(it => it.connectedDoor != null && isWanted(it))!.connectedDoor!.props.room;
    }

    [Test]
    public void TheHerosSignGoesWithHim()
    {
        PlayZone();
        float SignAt(float x)
        {
            Hero.Position = Room.center + new Vector2(x, 0);
            Seconds(1);
            return Map.playerContainer.GetBelow<Image>()!.Rect.Centre.X;
        }
        Assert.That(SignAt(2), Is.GreaterThan(SignAt(-2)));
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

    [TestCase("keys")]
    [TestCase("mouse")]
    [TestCase("right stick")]
    [TestCase("cross")]
    [TestCase("keys", "there", TestName = "{m}: not to a room with enemies")]
    [TestCase("keys", "here", TestName = "{m}: not out of a fight")]
    public void TheHeroTravelsToAVisitedRoomAtPeace(string means, string fight = "")
    {
        PlayZone();
        var door = Room.allDoors.Find(it => it is { connectedDoor: not null } && !it.IsSecret())!;
        var goal = door.connectedDoor!.props.room;
        goal.isVisited = true;
        goal.enemiesContainer.Active = false;
        bool isAtPeace = fight == "";
        if (!isAtPeace) (fight == "here" ? Room : goal).AddEnemy(Assets.Load<Template>("Enemies/Rat")!, (fight == "here" ? Room : goal).center);
        GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.miniMapScreen);
        int way = door.props.orientation switch { DoorOrientation.Top => 0, DoorOrientation.Bottom => 1, DoorOrientation.Left => 2, _ => 3 };
        bool hasPad = means is "right stick" or "cross";
        Press(hasPad ? HoldingPad(Pad.LeftBumper) : Hands.Holding(default, Key.J));
        if (hasPad)
        {
            Pad[] ways = means == "cross" ? [Pad.DPadUp, Pad.DPadDown, Pad.DPadLeft, Pad.DPadRight]
                : [Pad.RightStickUp, Pad.RightStickDown, Pad.RightStickLeft, Pad.RightStickRight];
            Press(HoldingPad(ways[way]));
            Press(HoldingPad(Pad.RightTrigger));
        }
        else if (means == "keys")
        {
            Key[] ways = [Key.Up, Key.Down, Key.Left, Key.Right];
            Press(Hands.Holding(default, ways[way]));
            Press(Hands.Holding(default, Key.Enter));
        }
        else Click(Map.PlaceOf(goal));
        Seconds(1);
        Assert.That(Room == goal, Is.EqualTo(isAtPeace));
        if (isAtPeace)
        {
            Assert.That(GameplayUIManager.Inst.currentActiveelement, Is.EqualTo("Battle"));
            Assert.That(CanAct);
        }

        void Press(Hands hands)
        {
            Steps(2, hands);
            Steps(2, hasPad ? HoldingPad() : default);
        }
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
