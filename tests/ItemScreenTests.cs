using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using LanternsBelow.Localization;

/// <summary>Items on screens: what mouse, keys and gamepad do with them, and where they are then.</summary>
public sealed class ItemScreenTests : FreshWorld
{
    internal static Inventory Pockets => Hero.inventory;

    /// <summary>Returns the slots of an inventory on the screen.</summary>
    internal static T Grid<T>() where T : LocalInventoryUIManager => Scene.Find<T>()!;

    /// <summary>Opens a screen, with these items in the hero's bag.</summary>
    internal static void Open(string screen, params string[] items)
    {
        Play();
        foreach (string item in items) Pockets.AddNewItem(Pile(item), Pockets.equipmentSlots.Count + Array.IndexOf(items, item));
        GameplayUIManager.Inst!.ShowUIElement(screen);
        Steps(3);
    }

    static Vector2 PlaceOf(LocalInventoryUIManager grid, int slot) => grid.allItemSlots[slot].Get<Rect>()!.Centre;

    static void Drag(Vector2 from, Vector2 to)
    {
        Steps(1, MouseAt(from));
        Steps(1, MouseAt(from, Key.MouseLeft));
        Steps(1, MouseAt((from + to) / 2, Key.MouseLeft));
        Steps(1, MouseAt(to, Key.MouseLeft));
        Steps(2, MouseAt(to));
    }

    /// <summary>Returns the kinds of slots in which the hero has this item, and for the bag the number.</summary>
    internal static string Where(string item) =>
        string.Join(", ", Pockets.allItems.Index().Where(it => it.Item.item?.data?.Id == item)
            .Select(it => it.Item.slotType == InventorySlotType.None ? $"bag {it.Index - Pockets.equipmentSlots.Count}" : it.Item.slotType.ToString()));

    [Test]
    public void LongLabelsKeepToTheirPanel()
    {
        Open(GamePlayUI.Storage, "AidKit_Big");
        Grid<UIPlayerStorageInventory>().allItemSlots.Find(it => it.item != null)!.Select();
        Steps(2);
        var label = Grid<UIPlayerStorageInventory>().infoWindow.Get<Rect>()!;
        Assert.That(label.Area.Min.Y, Is.GreaterThan(label.Object.Parent!.Get<Rect>()!.Area.Min.Y));
    }

    [Test]
    public void AGunIsComparedWithTheHerosOwn()
    {
        Open(GamePlayUI.inventoryWindow, "Snub Revolver");
        string own = LocalizationManager.GetText(1004); // the name of the Detective's revolver
        var label = (UIGamePlayItemInfoWindow)Grid<UIInventoryPlayer>().infoWindow;
        Assert.That(label.nameItem.Text, Is.Not.EqualTo(own));
        Assert.That(label.wornNow.text.Text, Does.Contain(own));
        Grid<UIInventoryPlayer>().allItemSlots[0].Select();
        Steps(1);
        Assert.That(label.nameItem.Text, Is.EqualTo(own));
    }

    [Test]
    public void NoLabelCoversOtherThingsInAnyLanguage([Values(GamePlayUI.Storage, GamePlayUI.Shop, GamePlayUI.inventoryWindow)] string screen)
    {
        Open(screen);
        if (screen == GamePlayUI.Shop)
            Shop.ShowShop(new() { currency = ShopCurrency.Investigate, medicSlot = new() { conreteItem = DataBaseManager.GetItem("Chocolate") } });
        LocalInventoryUIManager grid = screen switch
        {
            GamePlayUI.Shop => Grid<UIShopWindow>(),
            GamePlayUI.Storage => Grid<UIStorageInventory>(),
            _ => Grid<UIInventoryPlayer>(),
        };
        var label = grid.infoWindow;
        label.Object.Active = true;
        float lowest = screen switch
        {
            GamePlayUI.Shop => grid.Object.GetBelow<UIItemPrice>()!.priceView.Rect.Area.Min.Y - 172, // the prices of the second row
            GamePlayUI.Storage => grid.Object.GetAbove<Scroll>()!.Get<Rect>()!.Area.Min.Y,
            _ => label.Object.Parent!.Get<Rect>()!.Area.Max.Y - 116, // the line below the heading
        };
        List<string> covering = [];
        foreach (string language in SpeakEachLanguage())
            foreach (var thing in ItemTable.Items)
            {
                Pockets.allItems[^1].item = new() { data = DataBaseManager.GetItem(thing.Name)! };
                label.ShowInfo(Pockets.allItems[^1]);
                if (label.Get<Rect>()!.Area.Max.Y is var top && top > lowest) covering.Add($"{thing.Name}, {language}, by {top - lowest}");
            }
        NoFaultInAnyLanguage(covering);
    }

    [Test]
    public void AThingIsWornCarriedAndThrownAwayWithTheMouse()
    {
        Open(GamePlayUI.inventoryWindow, "Snub Revolver");
        var grid = Grid<UIInventoryPlayer>();
        int bag = Pockets.equipmentSlots.Count;
        Drag(PlaceOf(grid, bag), PlaceOf(grid, bag + 7));
        Assert.That(Where("Snub Revolver"), Is.EqualTo("bag 7"));

        Drag(PlaceOf(grid, bag + 7), PlaceOf(grid, Pockets.allItems.FindIndex(it => it.slotType == InventorySlotType.Head)));
        Assert.That(Where("Snub Revolver"), Is.EqualTo("bag 7"), "A revolver is no hat");

        for (int i = 0; i < 2; i++)
        {
            Steps(2, MouseAt(PlaceOf(grid, bag + 7), Key.MouseLeft));
            Steps(2, MouseAt(PlaceOf(grid, bag + 7)));
        }
        Assert.That(Where("Snub Revolver"), Is.EqualTo("Weapon"), "Two clicks put it on");

        Drag(PlaceOf(grid, slot: 0), new(4, 4));
        Assert.That(Where("Snub Revolver"), Is.Empty);
        Assert.That(Scene.Find<InventoryItem>()?.itemId, Is.EqualTo("Snub Revolver"), "It lies on the floor");
        Assert.That(Scene.Find<UIInventoryItem>(), Is.Null, "Nothing of it is left on the screen");
    }

    [Test]
    public void AnItemThatWasDraggedWhenTheScreenClosedIsBackInItsSlot()
    {
        Open(GamePlayUI.inventoryWindow, "Snub Revolver");
        var grid = Grid<UIInventoryPlayer>();
        int slot = Pockets.equipmentSlots.Count;
        Vector2 way = new(200, 0);
        var place = PlaceOf(grid, slot);
        Steps(1, MouseAt(place));
        Steps(1, MouseAt(place, Key.MouseLeft));
        Steps(1, MouseAt(place + way, Key.MouseLeft));
        Steps(2, MouseAt(place + way, Key.MouseLeft, Key.Escape));
        Steps(2, MouseAt(place + 2 * way, Key.MouseLeft));
        Steps(2, MouseAt(place + 2 * way));
        Assert.That(grid.allItemSlots[slot].item!.Get<Rect>()!.Centre, Is.EqualTo(PlaceOf(grid, slot)));
    }

    [Test]
    public void APointerThatRestsOnAThingReadsItsLabel()
    {
        Open(GamePlayUI.inventoryWindow, "Snub Revolver", "Gold Tooth");
        var grid = Grid<UIInventoryPlayer>();
        int tooth = Pockets.equipmentSlots.Count + 1;
        Steps(6, MouseAt(PlaceOf(grid, tooth)));
        Assert.That(grid.currentSelectSlot!.id, Is.Not.EqualTo(tooth), "a pointer that only passes reads nothing");
        Steps(20, MouseAt(PlaceOf(grid, tooth)));
        Assert.That(grid.currentSelectSlot.id, Is.EqualTo(tooth));
    }

    /// <summary>Clicks a thing, then moves the pointer over other things to the hint and clicks that.</summary>
    static void ClickThenHint(LocalInventoryUIManager grid, int slot, Vector2 over, ActionDescriptionInputType hint)
    {
        Click(PlaceOf(grid, slot));
        Steps(2, MouseAt(over));
        Click(Scene.All<UIDescriptionInputKey>().First(it => it.Object.IsActiveInScene && it.descriptionKey?.key == hint).Get<Rect>()!.Centre);
    }

    [Test]
    public void AKeyHintActsOnTheThingThatWasClicked()
    {
        Open(GamePlayUI.inventoryWindow, "Snub Revolver", "Gold Tooth", "Chocolate");
        int bag = Pockets.equipmentSlots.Count;
        ClickThenHint(Grid<UIInventoryPlayer>(), bag, PlaceOf(Grid<UIInventoryPlayer>(), bag + 1), ActionDescriptionInputType.Space);
        Assert.That(Where("Snub Revolver"), Is.Empty, "it was clicked, and thrown away");
        Assert.That(Where("Gold Tooth"), Is.EqualTo("bag 1"), "the pointer has only passed it");

        Pockets.money = 1000;
        Shop.ShowShop(new() { buyRatio = 0.5f, medicSlot = new() { conreteItem = DataBaseManager.GetItem("AidKit_Small") } });
        Seconds(0.5);
        var goods = Grid<UIShopWindow>();
        var tooth = PlaceOf(Grid<UIShopPlayerInvetory>(), bag + 1);
        ClickThenHint(goods, slot: 0, tooth, ActionDescriptionInputType.Use);
        Assert.That(Where("AidKit_Small"), Is.EqualTo("Belt"), "it was clicked, and bought");
        Assert.That(Where("Gold Tooth"), Is.EqualTo("bag 1"), "nothing was sold");

        Steps(2, MouseAt(tooth));
        Steps(2, MouseAt(tooth, Key.E));
        Assert.That(Where("Gold Tooth"), Is.Empty, "a key means what the pointer has come to");
        Assert.That(Where("AidKit_Small"), Is.EqualTo("Belt"));
    }

    [Test]
    public void ASecondPressWhileAShopOpensSellsNothing()
    {
        Play();
        Pockets.AddNewItem(Pile("Gold Tooth"), BagSlot + 5);
        Shop.ShowShop(new() { buyRatio = 0.5f });
        Steps(3);
        Press(Key.E);
        Assert.That(Where("Gold Tooth"), Is.EqualTo("bag 5"));

        Seconds(0.5);
        Press(Key.E);
        Assert.That(Where("Gold Tooth"), Is.Empty);
    }

    [Test]
    public void ABoughtBookIsKnownAtOnce()
    {
        Open(GamePlayUI.battleScreen);
        Pockets.money = 1000;
        Shop.currentProperty = new();
        Assert.That(Shop.SellItem(Pockets, DataBaseManager.GetItem("Blessings of Dagon")!, ShopCurrency.Money));
        Assert.That(LegenderyInfoItemDatabase.Asset.Value.GetMindPercent(LegenderyInfoItemDatabase.BossesType.Dagon), Is.EqualTo(80));
        Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo(GamePlayUI.UnlockInfo));
    }

    [Test]
    public void KeysPutOnTakeOffAndThrowAway()
    {
        Open(GamePlayUI.inventoryWindow, "Snub Revolver");
        Press(Key.E);
        Assert.That(Where("Snub Revolver"), Is.EqualTo("Weapon"));

        Press(Key.Left);
        Press(Key.E);
        Assert.That(Where("Snub Revolver"), Is.EqualTo("bag 0"));

        Press(Key.Right);
        Press(Key.Space);
        Assert.That(Where("Snub Revolver"), Is.Empty);

        Press(Key.I);
        Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo("Battle"));
    }

    [TestCase("Fire Helmet", "", TestName = "{m}: no note where nothing is worn yet")]
    [TestCase("Crowbar", "Only for: Thief", TestName = "{m}: another hero's weapon names its hero")]
    [TestCase("Rabbits Foot", "", "Collar Stud", TestName = "{m}: no note on what is worn beside another")]
    public void AThingSaysForWhomItIs(string item, string expected, params string[] before)
    {
        Open(GamePlayUI.inventoryWindow, [.. before, item]);
        Grid<UIInventoryPlayer>().allItemSlots.Find(it => it.item?.data.Id == item)!.Select();
        Steps(2);
        Assert.That(Scene.Find<UIInventoryPlayer>()!.Object.GetBelow<WornNow>()!.text.Text, Is.EqualTo(expected));
    }

    [Test]
    public void TheInventoryIsExplainedOnceSomethingIsInIt()
    {
        PlayAlone();
        TutorialController.enable = true;
        Tale.ExplainPockets().Run();
        Seconds(2.5);
        Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.Not.EqualTo(GamePlayUI.helpScreen));

        Pockets.TryAddItem(Pile("Chocolate"));
        Seconds(2.5);
        Assert.That(GameplayUIManager.Inst.currentActiveelement, Is.EqualTo(GamePlayUI.helpScreen));
    }

    /// <summary>The hero gives two pieces of an item to a person who has asked for chocolate.</summary>
    [TestCase("Chocolate", ExpectedResult = "thanks, 1 left")]
    [TestCase("Gold Tooth", ExpectedResult = "no, 2 left")]
    public string OnlyOneOfTheItemsThatAreAskedForIsTaken(string item)
    {
        Open(GamePlayUI.battleScreen, item);
        Pockets.bagItems[0].item!.count = 2;
        string answer = "";
        GamePlayEvent Say(string word) => Tale.Do(() => answer = word);
        QuestInventory.ShowQuestInventory(new() { items = [DataBaseManager.GetItem("Chocolate")!], successfulEvents = [Say("thanks")], failedEvents = [Say("no")] }, sender: null);
        Steps(3);
        for (int i = 0; i < 2; i++)
        {
            Grid<UIQuestPlayerInventory>().allItemSlots[Pockets.equipmentSlots.Count].Select();
            Press(Key.E);
        }
        Press(Key.Enter);
        int left = Room.pickableItemsContainer.Children.Count(it => it.Get<InventoryItem>()?.itemId == item)
            + Pockets.allItems.Sum(it => it.item?.data?.Id == item ? it.item.count : 0);
        return $"{answer}, {left} left";
    }

    [TestCase("MovementSpeed+0.8~30", "Lighter feet")]
    [TestCase("MovementSpeed-1.5~30", "Heavy feet")]
    [TestCase("Health+1*5", "Mending")]
    [TestCase("Poison 0.1*5", "Poisoned")]
    public void WhatActsOnTheHeroCanBeRead(string effect, string said)
    {
        Play();
        Hero.SetEffect(Effect(effect), Hero.Position);
        GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.inventoryWindow);
        Steps(3);
        Scene.All<UIInventoryEffectItem>().Single().Select();
        Assert.That(Grid<UIInventoryPlayer>().infoWindow.description.Text, Is.EqualTo(said));
    }
}
