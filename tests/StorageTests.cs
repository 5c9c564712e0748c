using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using static ItemScreenTests;

/// <summary>The storage of the hub, which all heroes share, and the post boxes that lead to it.</summary>
public sealed class StorageTests : FreshWorld
{
    static Inventory Shelves => PlayerInventoryManager.GetCurrentStorageInventory();

    [Test]
    public void NoMessageSaysThatTheHeroHasNoRoomWhileAPileHasSome()
    {
        Open(GamePlayUI.Storage);
        GameUIMessages.OnDisplayText += (text, _) => told.Add(text);
        foreach (var belt in Pockets.allItems.Index().Where(it => it.Item.slotType == InventorySlotType.Belt))
            Pockets.AddNewItem(Pile("Chocolate", 4), belt.Index);
        Shelves.AddNewItem(Pile("Chocolate", 1), 0);
        var shelves = Grid<UIStorageInventory>();
        shelves.allItemSlots[0].Select();
        Steps(2);
        shelves.EquipSelectItem();
        Assert.That(Shelves.allItems[0].item, Is.Null);
        Assert.That(told, Is.Empty);
    }

    [Test]
    public void APostBoxSavesAtItsFirstUseAndCanBeUsedAgain()
    {
        Play("Catacombs_Detective");
        var box = Zone.roomCatalog.Select(it => it.Object.GetBelow<DisposableStorage>(inactiveToo: true)).OfType<DisposableStorage>().First();
        Zone.MoveToRoom(box.Object.GetAbove<Room>()!);
        Zone.CallChangeRoom();
        var trigger = box.Get<UseRoomObjectEventTrigger>()!;
        foreach (bool isFirstUse in (bool[])[true, false])
        {
            Steps(2);
            trigger.Use(Hero);
            Seconds(0.5);
            bool savesWhenItCloses = UIStorage.OnCloseWindow != null;
            Assert.That(savesWhenItCloses, Is.EqualTo(isFirstUse));

            GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.battleScreen);
            Seconds(0.5);
            Assert.That(trigger.isUsed, Is.False);
            Assert.That(MiniMap.instance!.IsMarked(box.Object), Is.False);
        }
    }

    [Test]
    public void ShelvesAlwaysHaveRoomAndKeepTheirOrder()
    {
        Open(GamePlayUI.Storage, "Snub Revolver", "AidKit_Small", "Chocolate");
        Assert.That(Shelves.allItems, Has.Count.EqualTo(30));

        var pockets = Grid<UIPlayerStorageInventory>();
        for (int i = 0; i < 3; i++)
        {
            pockets.allItemSlots[Pockets.equipmentSlots.Count + i].Select();
            Press(Key.Space);
        }
        Assert.That(Shelves.allItems, Has.Count.EqualTo(33));

        Grid<UIStorageInventory>().allItemSlots[2].Select();
        Press(Key.Enter);
        Assert.That(Shelves.allItems.Select(it => it.item?.data?.Id).OfType<string>(), Is.EqualTo(new[] { "AidKit_Small", "Chocolate", "Snub Revolver" }));

        Press(Key.E);
        Assert.That(Where("Snub Revolver"), Is.EqualTo("Weapon"), "From the shelf to the hand");
    }

    [Test]
    public void KeysLeadFromTheBagToNoShelvesThatAreNotSeen()
    {
        Open(GamePlayUI.Storage);
        for (int i = 0; i < 30; i++) Shelves.TryAddItem(Pile("Elephant Gun"));
        Grid<UIPlayerStorageInventory>().allItemSlots[^5].Select(); // in the lowest row
        Steps(2);
        Press(Key.Down);
        Assert.That(Selection.Current, Is.EqualTo(Grid<UIPlayerStorageInventory>().allItemSlots[^5]));

        Press(Key.Left);
        Press(Key.Down);
        Press(Key.Down);
        Press(Key.Down);
        Assert.That(Grid<UIStorageInventory>().Object.GetAbove<Scroll>()!.Progress.Y, Is.LessThan(1), "but among the shelves they do");
    }

    [Test]
    public void AFullStorageGrowsForWhatAHeroLeavesBehind()
    {
        Play();
        for (int i = 0; i < 30; i++) Shelves.TryAddItem(Pile("Elephant Gun"));
        Pockets.TryAddItem(Pile("Chocolate"));
        PlayerInventoryManager.DropAllInventoryItemsToStorage();
        Assert.That(Shelves.CountOf(DataBaseManager.GetItem("Chocolate")!), Is.EqualTo(1));
    }

    /// <summary>Presses keys and clicks at random in the storage screen.</summary>
    [Test]
    public void NothingIsLostOrDoubled([Range(1, 3)] int seed)
    {
        Key[] keys = [Key.E, Key.Enter, Key.Space, Key.Left, Key.Right, Key.Up, Key.Down, Key.MouseLeft, Key.MouseLeft, Key.MouseLeft];
        var random = new Random(seed);
        Open(GamePlayUI.Storage);
        var all = Assets.LoadAll<ItemData>("Data").Where(it => it is not QuestItemData).ToArray();
        for (int i = 0; i < 50; i++) (i < 30 ? Pockets : Shelves).TryAddItem(new() { data = all[random.Next(all.Length)] });
        string before = Count();
        Vector2 pointer = default;
        for (int i = 0; i < 1500; i++)
        {
            if (random.Next(3) == 0) pointer = new(random.Next((int)Camera.Picture.X), random.Next((int)Camera.Picture.Y));
            Steps(random.Next(1, 4), random.Next(3) == 0 ? Hands.Holding(pointer) : Hands.Holding(pointer, keys[random.Next(keys.Length)]));
            Assert.That(Count(), Is.EqualTo(before), $"in step {i}");
            if (GameplayUIManager.Inst!.currentActiveelement != GamePlayUI.Storage) GameplayUIManager.Inst.ShowUIElement(GamePlayUI.Storage); // a click has closed it
        }

        static string Count() => string.Join(", ", from item in Pockets.allItems.Concat(Shelves.allItems).Select(it => it.item).OfType<LocalInventoryItem>()
                                                   group item.count by item.data!.Id into same
                                                   orderby same.Key
                                                   select $"{same.Sum()} {same.Key}");
    }
}
