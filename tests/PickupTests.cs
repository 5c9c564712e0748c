using LanternsBelow;

/// <summary>Items that lie on the floor: where they fall, and what happens when the hero picks them up.</summary>
public sealed class PickupTests : FreshWorld
{
    static PickableObject[] Lying => [.. Room.pickableItemsContainer.Children.Select(it => it.Get<PickableObject>()!)];

    /// <summary>Things that are put on at once, or can be used, show a description when they are found.</summary>
    [Test]
    public void FoundThingsThatActAtOnceSayWhatTheyDo()
    {
        PlayAlone();
        GameUIMessages.OnDisplayBubbleText += (text, _) => told.Add(text);
        Assert.That(WordsAtFinding("Woollen Ulster"), Does.Contain("+1 health, 6% less damage from blows and shots."));
        Assert.That(WordsAtFinding("Woollen Ulster"), Is.Not.Empty, "a second one goes into the bag and has no effect");
        Assert.That(WordsAtFinding("Bandage"), Does.Contain("+2 health, cures bleeding."));
        Assert.That(WordsAtFinding("Toe Tag"), Is.Not.Empty);

        string WordsAtFinding(string thing)
        {
            told.Clear();
            ItemDroperHelper.DropItem([ChestItemUtility.MakeItem(thing)], Room, Hero.Position);
            Seconds(1);
            Scene.Find<InventoryItem>()!.Use(Hero);
            Steps(5);
            return told.Single();
        }
    }

    [Test]
    public void WhatTheHeroDropsHeCanPickUpAgain()
    {
        Play();
        var pockets = Hero.inventory;
        pockets.AddNewItem(Pile("Chocolate", 3), BagSlot);
        pockets.DropItem(BagSlot);
        Assert.That(pockets.allItems[BagSlot].isOccupied, Is.False);
        Assert.That(Lying, Has.Length.EqualTo(3));

        Seconds(1);
        Assert.That(Lying.Select(it => it.Position), Is.Unique.And.All.Matches<Vector2>(Room.IsPointWithinRoom));

        foreach (var it in Lying) it.Use(Hero);
        Steps(1);
        Assert.That(pockets.allItems.Sum(it => it.item?.count ?? 0), Is.EqualTo(3));
        Assert.That(Lying, Is.Empty);
    }

    /// <summary>A good chest holds several pieces of a thing to throw, since a single one is gone after one throw. Other chests hold one.</summary>
    [Test]
    public void AGoodChestHoldsAHandfulOfAThingToThrow()
    {
        Play();
        var cards = DataBaseManager.GetItem("Playing Cards")!;
        Check(Chest.Rare, pieces: 6, savedAmount: 6);
        Check(Chest.Furniture, pieces: 1, savedAmount: 0); // 0 stands for a single piece
        Check(StoryThings.Gift("Test/Gift", Chest.Rare, money: 0, []), pieces: 1, savedAmount: 0);

        void Check(Template kind, int pieces, int savedAmount)
        {
            int had = Hero.inventory.CountOf(cards);
            var chest = kind.Instantiate<Chest>(Hero.Position, parent: Room.roomPropsContainer);
            chest.additionalItems = [cards];
            chest.Open();
            Seconds(1);
            Assert.That(ZoneSaveHelper.GetRoomSaveDataOfRoom(Room).pickableItems.Single().amount, Is.EqualTo(savedAmount));

            Lying.Single().Use(Hero);
            Steps(1);
            Assert.That(Hero.inventory.CountOf(cards), Is.EqualTo(had + pieces));
            Assert.That(Lying, Is.Empty);
        }
    }

    /// <summary>Several things may fall at once, as when one blast breaks two cupboards.</summary>
    [Test]
    public void ThingsThatFallAtTheSameTimeLieApart()
    {
        PlayAlone();
        for (int i = 0; i < 7; i++) ItemDroperHelper.DropItem(DataBaseManager.GetItem("Toe Tag")!, Room, Hero.Position);
        Seconds(1);
        Assert.That(Lying.Select(it => it.Position), Is.Unique);
    }

    [Test]
    public void MoneyIsTakenWithFullPocketsAndThingsAreNot()
    {
        Play();
        for (int i = 0; i < Hero.inventory.bagItems.Count; i++) Hero.inventory.AddNewItem(Pile("Gold Tooth", 5), BagSlot + i);
        ItemDroperHelper.DropItem([ChestItemUtility.MakeMoney(300), ChestItemUtility.MakeIntelligence(20), ChestItemUtility.MakeItem("Toe Tag")], Room, Hero.Position);
        Seconds(1);
        foreach (var it in Lying) it.Use(Hero);
        Steps(1);
        Assert.That(Hero.inventory.money, Is.EqualTo(300));
        Assert.That(Hero.inventory.investigate, Is.EqualTo(20));
        Assert.That(Lying, Has.Length.EqualTo(1));
    }

    /// <summary>The use key prefers a thing of the room to items on the floor, so these must not lie close to it.</summary>
    [Test]
    public void WhatFallsBesideSomethingUsableCanBeTaken()
    {
        Play();
        RemoveEnemies();
        var rack = CatacombsScenes.LabelRack.Instantiate(Room.center, parent: Room.roomPropsContainer);
        ItemDroperHelper.DropItem([.. Enumerable.Range(0, 4).Select(_ => ChestItemUtility.MakeItem("Toe Tag"))], Room, rack.Position + new Vector2(0.4f, -0.6f));
        Seconds(1);
        foreach (var it in Lying)
        {
            Hero.Position = it.Position;
            Steps(3);
            Assert.That(PlayerTriggerInteractiveObjects.currentSelectItem, Is.InstanceOf<InventoryItem>(), $"at {it.Position - rack.Position}");
        }
    }

    /// <summary>Items fall beside doors, in corners, and behind cupboards.</summary>
    [TestCase("catacombs/embalmers_gallery"), TestCase("catacombs/chapel_of_rest"), TestCase("mansion/kitchen")]
    public void WhateverFallsLiesWhereTheHeroCanStand(string place)
    {
        PlayAlone(place);
        List<string> lost = [];
        foreach (var from in Room.conf.floorVerts.Select(it => Room.Position + it)
            .Concat(Room.allDoors.SelectMany(it => new[] { it.Position, it.GetPlayerPosition(), 2 * it.GetPlayerPosition() - it.Position })))
        {
            foreach (var it in Lying) it.Object.Destroy();
            Steps(1);
            ItemDroperHelper.DropItem([.. Enumerable.Range(0, 3).Select(_ => ChestItemUtility.MakeItem("Toe Tag"))], Room, from, isHereFree: true);
            Seconds(0.5);
            foreach (var it in Lying)
            {
                Hero.Position = it.Position;
                Steps(3);
                if (PlayerTriggerInteractiveObjects.currentSelectItem is not InventoryItem) lost.Add($"{it.Position - Room.Position} from {from - Room.Position}");
            }
        }
        Assert.That(lost, Is.Empty);
    }

    [Test]
    public void NothingFallsIntoATrap()
    {
        PlayAlone();
        SceneObject[] traps = [.. new[] { -1, 1 }.Select(side => RoomContentTests.Put("Traps/NeedleTrap", new(side, 0)))];
        ItemDroperHelper.DropItem([.. Enumerable.Range(0, 8).Select(_ => ChestItemUtility.MakeItem("Toe Tag"))], Room, Room.center);
        Seconds(1);
        Assert.That(Lying.Min(it => traps.Min(trap => Vector2.Distance(it.Position, trap.Position))), Is.GreaterThan(0.6f));
    }

    [Test]
    public void NothingFallsBehindABody()
    {
        PlayAlone();
        var dead = Room.AddEnemy(NewCultistMelee.Template, Hero.Position - Vector2.UnitY);
        dead.Die();
        Seconds(2);
        ItemDroperHelper.DropItem([.. Enumerable.Range(0, 7).Select(_ => ChestItemUtility.MakeItem("Toe Tag"))], Room, Hero.Position);
        Seconds(1);
        Assert.That(Lying.Where(it => it.Position.Y > dead.Position.Y && dead.spriteRenderer.Bounds.Contains(it.Position)), Is.Empty);
    }

    /// <summary>The use key would prefer such an area to things at the hero's feet.</summary>
    [Test]
    public void AnAreaThatNoticesTheHeroCannotBeUsed()
    {
        Play();
        RemoveEnemies();
        SmallStories.KnockingCoffin.Instantiate(Room.center, parent: Room.roomPropsContainer);
        Hero.Position = Room.center + new Vector2(0, -2.5f);
        Steps(5);
        Assert.That(PlayerTriggerInteractiveObjects.currentSelectItem, Is.Null);
    }

    [Test]
    public void ASavedRoomHasItsThingsBack()
    {
        Play();
        ItemDroperHelper.DropItem([ChestItemUtility.MakeMoney(300), ChestItemUtility.MakeItem("Ankh")], Room, Hero.Position);
        Seconds(1);
        Room.isVisited = true;
        var saved = ZoneSaveHelper.GetRoomSaveDataOfRoom(Room).pickableItems;
        Assert.That(saved, Has.Length.EqualTo(2));
        Assert.That(saved[0].typeItem, Is.EqualTo(PickableItemData.TypeItem.Money));
        Assert.That(saved[0].itemId, Is.Empty);
        Assert.That(saved[0].amount, Is.EqualTo(300));
        Assert.That(saved[1].typeItem, Is.EqualTo(PickableItemData.TypeItem.Item));
        Assert.That(saved[1].itemId, Is.EqualTo("Ankh"));
        Assert.That(saved[1].amount, Is.EqualTo(0));
    }

    [Test]
    public void AWeaponInTheFirstPlaceIsInTheHand()
    {
        Play();
        Give("Elephant Gun");
        Assert.That(Hero.rangedWeapon!.parameters.magazineSize, Is.EqualTo(2));
        Assert.That(Hero.rangedWeapon!.parameters.ReloadTime, Is.EqualTo(2.6f));
        Hero.inventory.DropItem(WeaponSlot);
        Assert.That(Hero.rangedWeapon!.parameters, Is.SameAs(Hero.defaultRangedParams));
    }

    [Test]
    public void WornThingsCountAndDrinksWork()
    {
        Play();
        float limit = Hero.playerStatsManager.healthLimit.Value, speed = Hero.playerStatsManager.movementSpeed.Value;
        Give("Good Waistcoat");
        Give("Running Spikes");
        Steps(2);
        Assert.That(Hero.playerStatsManager.healthLimit.Value, Is.EqualTo(limit + 3).Within(0.001f));
        Assert.That(Hero.playerStatsManager.movementSpeed.Value, Is.EqualTo(speed + 0.8f).Within(0.001f));

        Hero.playerStatsManager.ChangeHealthValue(-12);
        UnitPlayer.debugInvulnerability = true; // the cultists of this room must not kill him
        Give("AidKit_Small");
        float before = Health;
        Hero.inventory.UseBeltSlot(0);
        Seconds(4);
        Assert.That(Health - before, Is.EqualTo(6f).Within(0.001f));
        Assert.That(Hero.inventory.allItems[BeltSlot].isOccupied, Is.False);
    }

    [Test]
    public void HealthThatALowerLimitCutsIsGone()
    {
        PlayAlone();
        float before = Health;
        Give("Glass Heart"); // lowers the limit by 7 while it is worn
        Steps(2);
        Hero.inventory.DeleteItem(Hero.inventory.allItems.FindIndex(it => it.isOccupied));
        Steps(2);
        Assert.That(Health, Is.EqualTo(before - 7));
        Assert.That(Hero.playerStatsManager.healthLimit.Value, Is.EqualTo(before));
    }
}
