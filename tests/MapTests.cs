using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using static LanternsBelow.MiniMap.MappedCorridorType;

/// <summary>The map shows what the hero has seen, and no more. From it he can travel.</summary>
public sealed class MapTests : FreshWorld
{
    static MiniMap Map => MiniMap.instance!;
    static Room Here => Zone.actualRoom!;

    static void PlayZone()
    {
        LanternsBelow.ZoneGeneration.ZoneGenerator.useSeed = 5;
        Play("Catacombs_Detective");
    }

    static MiniMap.MappedCorridorType To(Room room) => Map.GetCorridorType(Here, room);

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
        Map.ShowHide(true);
        Assert.That(Map.GetCorridorType(secret.props.room, secret.connectedDoor!.props.room), Is.EqualTo(Stub), "It does not give the secret away");
        secret.Open();
        Assert.That(Map.GetCorridorType(secret.props.room, secret.connectedDoor!.props.room), Is.EqualTo(Partial));
        Map.ShowAll();
        Assert.That(Map.GetCorridorType(secret.props.room, secret.connectedDoor!.props.room), Is.EqualTo(Full));

        static Room Behind(Predicate<Door> isWanted) => Here.allDoors.Find(it => it.connectedDoor != null && isWanted(it))!.connectedDoor!.props.room;
    }

    [Test]
    public void TheHerosSignGoesWithHim()
    {
        PlayZone();
        float SignAt(float x)
        {
            Hero.Position = Here.center + new Vector2(x, 0);
            Steps(60);
            return Map.playerContainer.GetBelow<Image>()!.Rect.Centre.X;
        }
        Assert.That(SignAt(2), Is.GreaterThan(SignAt(-2)));
    }

    [Test]
    public void WhatLiesAboutIsMarkedUntilItIsTaken()
    {
        PlayZone();
        var item = ChestItemUtility.MakeItem("Chocolate");
        ItemDroperHelper.DropItem([item], Here, Here.center);
        Assert.That(Map.IsMarked(item));
        item.Get<PickableObject>()!.Use(Hero);
        Assert.That(Map.IsMarked(item), Is.False);

        var drawer = new SceneObject("Drawer") { Active = false };
        drawer.SetParent(Here.roomPropsContainer);
        var chest = Chest.Common.Instantiate<Chest>(parent: drawer);
        Assert.That(Map.IsMarked(chest.Object), Is.False, "nobody knows of it yet");
        drawer.Active = true;
        Assert.That(Map.IsMarked(chest.Object));
        chest.Open();
        Assert.That(Map.IsMarked(chest.Object), Is.False);

        var organ = Assets.Load<Template>("Catacombs/PlayableOrgan")!.Instantiate<RoomObjectTrigger>(parent: Here.roomPropsContainer);
        organ.Use(Hero);
        Assert.That(Map.IsMarked(organ.Object), "it can be played again");
    }

    [TestCase("keys")]
    [TestCase("mouse")]
    [TestCase("right stick")]
    [TestCase("cross")]
    [TestCase("keys", "there", TestName = "but not to where enemies are")]
    [TestCase("keys", "here", TestName = "nor out of a fight")]
    public void TheHeroTravelsToAVisitedRoomAtPeace(string means, string fight = "")
    {
        PlayZone();
        var door = Here.allDoors.Find(it => it is { connectedDoor: not null } && !it.IsSecret())!;
        var goal = door.connectedDoor!.props.room;
        goal.isVisited = true;
        goal.enemiesContainer.Active = false;
        bool isAtPeace = fight == "";
        if (!isAtPeace) (fight == "here" ? Here : goal).AddEnemy(Assets.Load<Template>("Enemies/Rat")!, (fight == "here" ? Here : goal).center);
        GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.miniMapScreen);
        int way = door.props.orientation switch { DoorOrientation.Top => 0, DoorOrientation.Bottom => 1, DoorOrientation.Left => 2, _ => 3 };
        bool hasPad = means is "right stick" or "cross";
        Press(hasPad ? PadHeld(Pad.LeftBumper) : Hands.Holding(default, Key.J));
        if (hasPad)
        {
            Press(PadHeld((means == "cross" ? [Pad.DPadUp, Pad.DPadDown, Pad.DPadLeft, Pad.DPadRight]
                : (Pad[])[Pad.RightStickUp, Pad.RightStickDown, Pad.RightStickLeft, Pad.RightStickRight])[way]));
            Press(PadHeld(Pad.RightTrigger));
        }
        else if (means == "keys")
        {
            Press(Hands.Holding(default, ((Key[])[Key.Up, Key.Down, Key.Left, Key.Right])[way]));
            Press(Hands.Holding(default, Key.Enter));
        }
        else
        {
            var place = Map.PlaceOf(goal) / Canvas.Screen.Size * Camera.Picture;
            Steps(2, Hands.Holding(place));
            Steps(2, Hands.Holding(place, Key.MouseLeft));
            Steps(2, Hands.Holding(place));
        }
        Steps(60);
        Assert.That(Here == goal, Is.EqualTo(isAtPeace));
        if (isAtPeace) Assert.That((GameplayUIManager.Inst.currentActiveelement, GamePlayStateManager.Inst!.getInputState), Is.EqualTo(("Battle", InputCharacterState.Enable)));

        static Hands PadHeld(Pad button) => default(Hands) with { Pad = PadHands.Holding(button) };

        void Press(Hands hands)
        {
            Steps(2, hands);
            Steps(2, hasPad ? default(Hands) with { Pad = PadHands.Holding() } : default);
        }
    }

    [Test]
    public void TheHeadingHidesNoWayOn()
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
        Assert.That(hidden, Is.Empty, "beside where he is, he has found");
    }
}
