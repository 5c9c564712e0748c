using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using static LanternsBelow.MiniMap.MappedCorridorType;

/// <summary>The map tells what the hero has seen, no more, and takes him there.</summary>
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
        Map.ShowAll(true, false);
        Assert.That(Map.GetCorridorType(secret.props.room, secret.connectedDoor!.props.room), Is.EqualTo(Full));

        static Room Behind(Predicate<Door> isWanted) => Here.allDoors.Find(it => it.connectedDoor != null && isWanted(it))!.connectedDoor!.props.room;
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
        Assert.That(Map.IsMarked(organ.Object), Is.False, "it is no quest because somebody has played on it");
    }

    [TestCase(true, TestName = "by keys")]
    [TestCase(false, TestName = "by mouse")]
    public void TheHeroTravelsToAVisitedRoomAtPeace(bool isByKeys)
    {
        PlayZone();
        var door = Here.allDoors.Find(it => it is { connectedDoor: not null } && !it.IsSecret())!;
        var goal = door.connectedDoor!.props.room;
        goal.isVisited = true;
        goal.enemiesContainer.Active = false;
        GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.miniMapScreen);
        Steps(2, Hands.Holding(default, Key.J));
        Steps(2);
        if (isByKeys)
        {
            Steps(2, Hands.Holding(default,
                door.props.orientation switch { DoorOrientation.Top => Key.Up, DoorOrientation.Bottom => Key.Down, DoorOrientation.Left => Key.Left, _ => Key.Right }));
            Steps(2, Hands.Holding(default, Key.Enter));
            Steps(2);
        }
        else
        {
            var place = Map.PlaceOf(goal) / Canvas.Screen.Size * Camera.Picture;
            Steps(2, Hands.Holding(place));
            Steps(2, Hands.Holding(place, Key.MouseLeft));
            Steps(2, Hands.Holding(place));
        }
        Steps(60);
        Assert.That((Here, GameplayUIManager.Inst.currentActiveelement, GamePlayStateManager.Inst!.getInputState), Is.EqualTo((goal, "Battle", InputCharacterState.Enable)));
    }
}
