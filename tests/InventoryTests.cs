using LanternsBelow;

/// <summary>An inventory without its screen: where items go, and how they change places. The slots are those of the Detective, see WeaponSlot.</summary>
public sealed class InventoryTests : FreshWorld
{
    [SetUp]
    public void Collect() => DataBaseManager.Init();

    Inventory Pockets(params (int Slot, string Name, int Count)[] things)
    {
        Inventory made = new(itemDropper: null, HeroPropertyManager.GetHeroProperty(HeroType.Detective)!.inventorySetting, new());
        foreach (var (slot, name, count) in things) made.AddNewItem(Pile(name, count), slot);
        made.OnSetWeapon += it => told.Add(it == null ? "no weapon" : "weapon");
        made.onEquipChange += () => told.Add("equip");
        made.OnItemReturn += slot => told.Add($"return {slot}");
        return made;
    }

    /// <summary>Returns each slot that is taken, with the item and its count.</summary>
    static string Content(Inventory it) =>
        string.Join(", ", it.getInventoryData.items.Where(slot => slot.amount > 0).Select(slot => $"{slot.index} {slot.itemId} {slot.amount}"));

    [TestCase("Snub Revolver", 1, "0 Snub Revolver 1", TestName = "{m}: a weapon goes to hand")]
    [TestCase("Hazel Switch", 1, "12 Hazel Switch 1", TestName = "{m}: another hero's weapon goes to the bag")]
    [TestCase("Gold Tooth", 1, "12 Gold Tooth 1", TestName = "{m}: what is not worn goes to the bag")]
    [TestCase("AidKit_Small", 1, "8 AidKit_Small 1", TestName = "{m}: a kit goes to the belt")]
    [TestCase("Grenade", 3, "7 Grenade 3", TestName = "{m}: a pile stays together")]
    public void ThingsFindTheirPlace(string name, int count, string expected)
    {
        var pockets = Pockets();
        Assert.That(pockets.TryAddItem(Pile(name, count)));
        Assert.That(Content(pockets), Is.EqualTo(expected));
    }

    [Test]
    public void NewPiecesJoinTheSmallestPileOnTheBelt()
    {
        var pockets = Pockets((8, "Chocolate", 2), (9, "Chocolate", 1), (12, "Chocolate", 1));
        pockets.TryAddItem(Pile("Chocolate", 3));
        Assert.That(Content(pockets), Is.EqualTo("8 Chocolate 2, 9 Chocolate 2, 12 Chocolate 1"));
        for (int i = 0; i < 7; i++) pockets.TryAddItem(Pile("Chocolate"));
        Assert.That(Content(pockets), Is.EqualTo("8 Chocolate 5, 9 Chocolate 5, 12 Chocolate 2"));
    }

    [Test]
    public void AFullInventoryTakesNothing()
    {
        var pockets = Pockets([.. Enumerable.Range(12, 20).Select(slot => (slot, "Gold Tooth", 5))]);
        Assert.That(pockets.TryAddItem(Pile("Gold Tooth")), Is.False);
        Assert.That(pockets.TryAddItem(Pile("Toe Tag")), Is.False);
        Assert.That(pockets.TryAddItem(Pile("Crowbar")), Is.False);
    }

    [TestCase(12, 0, "0 Deer Rifle 1, 12 Snub Revolver 1", "weapon", TestName = "{m}: a better gun takes the place of the other")]
    [TestCase(0, 2, "0 Snub Revolver 1, 12 Deer Rifle 1", "return 0", TestName = "{m}: a gun cannot be worn on the head")]
    [TestCase(0, 1, "1 Snub Revolver 1, 12 Deer Rifle 1", "no weapon, equip", TestName = "{m}: a gun that goes to the second slot leaves the hand empty")]
    [TestCase(0, 0, "0 Snub Revolver 1, 12 Deer Rifle 1", "return 0", TestName = "{m}: a thing let go where it was stays")]
    [TestCase(0, 31, "0 Snub Revolver 1, 12 Deer Rifle 1", "return 0", TestName = "{m}: a closed slot takes nothing")]
    public void DraggedThingsLandWhereTheyMay(int from, int to, string expected, string events)
    {
        var pockets = Pockets((0, "Snub Revolver", 1), (12, "Deer Rifle", 1));
        pockets.allItems[31].isOpen = false;
        pockets.ResolveItemDrop(new(from, pockets), new(to, pockets));
        Assert.That(Content(pockets), Is.EqualTo(expected));
        Assert.That(string.Join(", ", told), Does.Contain(events));
    }

    [Test]
    public void WhoeverLooksAtTheEquipmentSeesWhatHasTakenTheOldPlace()
    {
        var pockets = Pockets((0, "Snub Revolver", 1), (12, "Deer Rifle", 1));
        string? worn = null;
        pockets.onEquipChange += () => worn = pockets.allItems[0].item?.data?.Id;
        pockets.ResolveItemDrop(new(0, pockets), new(12, pockets));
        Assert.That(worn, Is.EqualTo("Deer Rifle"));
    }

    [Test]
    public void PilesJoinUpToTheirLimit()
    {
        var pockets = Pockets((12, "Chocolate", 4), (13, "Chocolate", 3));
        pockets.ResolveItemDrop(new(12, pockets), new(13, pockets));
        Assert.That(Content(pockets), Is.EqualTo("12 Chocolate 2, 13 Chocolate 5"));
    }

    [Test]
    public void AnEmptiedPlaceOnTheBeltIsFilledFromTheBag()
    {
        var pockets = Pockets((8, "AidKit_Small", 1), (7, "Grenade", 1), (12, "Chocolate", 1), (13, "AidKit_Big", 1), (14, "AidKit_Small", 2), (15, "Molotov", 4));
        pockets.RemoveItem(8);
        pockets.RemoveItem(7);
        Assert.That(Content(pockets), Is.EqualTo("7 Molotov 4, 8 AidKit_Small 2, 12 Chocolate 1, 13 AidKit_Big 1"));
        pockets.RemoveItem(8);
        pockets.RemoveItem(8);
        Assert.That(Content(pockets), Is.EqualTo("7 Molotov 4, 8 AidKit_Big 1, 12 Chocolate 1"));
    }

    [Test]
    public void AGunFromTheStorageGoesToTheHand()
    {
        var pockets = Pockets();
        Inventory shelf = new(itemDropper: null, PlayerInventoryManager.getStorageSetting, new());
        shelf.AddNewItem(Pile("Deer Rifle"), 4);
        Assert.That(shelf.IsCanUseItem(shelf.allItems[4]), Is.False);
        Assert.That(pockets.TryEquipItem(new(4, shelf), pockets));
        Assert.That(Content(pockets), Is.EqualTo("0 Deer Rifle 1"));
        Assert.That(Content(shelf), Is.Empty);
        Assert.That(told, Does.Contain("weapon"));
    }

    [Test]
    public void SwappingTurnsToTheOtherWeapon()
    {
        var pockets = Pockets((0, "Snub Revolver", 1), (1, "Deer Rifle", 1));
        pockets.TrySwapWeapon();
        Assert.That(Content(pockets), Is.EqualTo("0 Deer Rifle 1, 1 Snub Revolver 1"));
    }

    [Test]
    public void WrongEntriesOfASavedInventoryAreLeftOut()
    {
        InventoryData saved = new()
        {
            money = -5,
            items = [new() { index = 99, itemId = "Ankh", amount = 1 }, new() { index = -1 }, new() { index = 13, itemId = "Chocolate", amount = 3, isOpen = true },
                new() { index = 14, itemId = "Moon", amount = 1 }]
        };
        Inventory made = new(itemDropper: null, HeroPropertyManager.GetHeroProperty(HeroType.Detective)!.inventorySetting, saved);
        Assert.That(Content(made), Is.EqualTo("13 Chocolate 3, 14 Moon 1"), "an unknown item stays, since a newer game may know it");
        Assert.That(made.money, Is.EqualTo(0));
        Assert.That(log, Has.Count.EqualTo(2));
        log.Clear();
    }

    [Test]
    public void ANewHeroFindsInTheStorageWhatTheLastOneCarried()
    {
        UserProfileController.Initialize();
        var profile = UserProfileController.profile!;
        profile.story = new() { heroType = HeroType.Detective };
        var pockets = PlayerInventoryManager.GetCurrentHeroInventory();
        pockets.AddNewItem(Pile("Grenade", 3), 7);
        pockets.AddNewItem(Pile("Elephant Gun", 1), 13);
        pockets.AddNewItem(Pile("Tent Peg", 1), 14);
        foreach (var shelf in PlayerInventoryManager.GetCurrentStorageInventory().bagItems.Where(it => !it.isOccupied)) shelf.item = Pile("Ankh", 1);
        PlayerInventoryManager.DropAllInventoryItemsToStorage();
        PlayerInventoryManager.SaveCurrentStateStorageToUserProfile();
        Assert.That(Stored("Grenade"), Is.EqualTo(5 + 3), "five lie there from the beginning");
        Assert.That(Stored("Elephant Gun"), Is.EqualTo(1), "it finds room, although the storage was full");
        Assert.That(Stored("Tent Peg"), Is.EqualTo(0), "the key of an old door is of no use to the next hero");

        profile.story = new();
        Assert.That(Content(PlayerInventoryManager.GetCurrentHeroInventory()), Is.Empty);

        int Stored(string id) => profile.globalHeroProgress!.storage.items.Where(it => it.itemId == id).Sum(it => it.amount);
    }
}
