using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using LanternsBelow.Localization;
using static ItemScreenTests;

/// <summary>What the hero gets for money, for Findings, which is the other currency, or for items that a person asks for.</summary>
public sealed class TradeTests : FreshWorld
{
    [Test]
    public void AfterThePageOfABoughtBookTheShopIsStillOpen()
    {
        Open(GamePlayUI.battleScreen);
        Pockets.money = 2000;
        Shop.ShowShop(new() { medicSlot = Only("Blessings of Dagon"), keySlot = Only("Chocolate") });
        Seconds(0.5);
        Grid<UIShopWindow>().allItemSlots[0].Select();
        Press(Key.E);
        Press(Key.E);
        Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo(GamePlayUI.UnlockInfo), "a second press right after the first does not close the page");

        Seconds(1);
        Press(Key.Enter);
        Seconds(0.5);
        Grid<UIShopWindow>().allItemSlots[1].Select();
        Press(Key.E);
        Assert.That(GameplayUIManager.Inst.currentActiveelement, Is.EqualTo(GamePlayUI.Shop));
        Assert.That(Where("Chocolate"), Is.EqualTo("Belt"));
        Assert.That(Time.Scale, Is.EqualTo(0));

        static ShopSlotProperty Only(string item) => new() { conreteItem = DataBaseManager.GetItem(item) };
    }

    /// <summary>A bench in the hub makes weapons for Findings.</summary>
    [Test]
    public void TheBenchMakesOnlyWhatWasFoundBefore()
    {
        Open(GamePlayUI.ItemUnlockBoard);
        Pockets.investigate = 500;
        Press(Key.D);
        var label = Scene.Find<ItemUnlockInfoWindow>()!;
        Assert.That(label.nameItem.Text, Is.Empty);
        Assert.That(label.description.Text, Is.EqualTo(LocalizationManager.GetText(Texts.NotFoundYet)));

        Press(Key.E);
        Assert.That(Pockets.investigate, Is.EqualTo(500));

        UIGameCommonButtons.ReturnToButtleScreen();
        var gun = DataBaseManager.GetItem("Elephant Gun")!;
        Pockets.AddNewItem(new() { data = gun }, Pockets.equipmentSlots.Count);
        Pockets.DeleteItem(Pockets.equipmentSlots.Count);
        GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.ItemUnlockBoard);
        Press(Key.E);
        Assert.That(Pockets.investigate, Is.EqualTo(500), "a second press of the key that opened the bench buys nothing");

        Seconds(0.5);
        Press(Key.E);
        Assert.That(label.nameItem.Text, Is.EqualTo(LocalizationManager.GetText(gun.nameId)));
        Assert.That(Where("Elephant Gun"), Is.EqualTo("Weapon"));
        Assert.That(Pockets.investigate, Is.EqualTo(500 - gun.investigateSellValue / 2));
    }

    [Test]
    public void TradeIsPaidFor()
    {
        Open(GamePlayUI.battleScreen, "Snub Revolver");
        ShopProperty seller = new() { buyRatio = 0.5f, medicSlot = new() { conreteItem = DataBaseManager.GetItem("Chocolate") } };
        int price = DataBaseManager.GetItem("Chocolate")!.moneySellValue;
        Pockets.money = price;
        Shop.ShowShop(seller);
        Seconds(0.5);
        Grid<UIShopWindow>().allItemSlots[0].Select();
        Press(Key.E, Key.E);
        Assert.That(Pockets.money, Is.EqualTo(0), "there was money for one piece");
        Assert.That(Where("Chocolate"), Is.EqualTo("Belt"));
        Assert.That(Shop.SellItem(DataBaseManager.GetItem("Chocolate")!, new(Pockets.equipmentSlots.Count + 1, Pockets), ShopCurrency.Money), Is.False,
            "without money, it cannot be dragged out of the shop either");

        Grid<UIShopPlayerInvetory>().allItemSlots[Pockets.equipmentSlots.Count].Select();
        Press(Key.E);
        Assert.That(Pockets.money, Is.EqualTo(DataBaseManager.GetItem("Snub Revolver")!.moneySellValue / 2));
        Assert.That(Where("Snub Revolver"), Is.Empty);
    }

    [Test]
    public void NoSellerHasTheSameThingTwice()
    {
        Play();
        ShopSlotProperty any = new() { itemList = [.. new[] { "Chocolate", "Ankh", "Grenade", "Night-light" }.Select(it => DataBaseManager.GetItem(it)!)] };
        Assert.That(new ShopProperty { medicSlot = any, megicSlot = any, keySlot = any, specialSlot = any }.GenerateItemsForShop(), Is.Unique.And.Length.EqualTo(4));
        Assert.That(new ShopProperty { medicSlot = any }.GenerateItemsForShop(), Is.Empty, "what another seller has already");
    }

    [TestCase(2, true, TestName = "{m}: all that was asked for")]
    [TestCase(1, false, TestName = "{m}: too little")]
    public void ItemsThatAreAskedForAreHandedOver(int presses, bool isEnough)
    {
        string[] items = ["Chocolate", "Night-light"];
        Open(GamePlayUI.battleScreen, items);
        Pockets.allItems.Find(it => it.item?.data?.Id == "Chocolate")!.item!.count = 2; // only one of the two is asked for
        bool? result = null;
        QuestInventory.ShowQuestInventory(new()
        {
            items = [.. items.Select(it => DataBaseManager.GetItem(it)!)], successfulEvents = [Tale.Do(() => result = true)], failedEvents = [Tale.Do(() => result = false)],
        }, sender: null);
        Steps(3);
        Press(Key.Enter);
        Assert.That(result, Is.Null, "Enter does nothing before something was given");

        for (int i = 0; i < presses; i++) Press(Key.E); // hands over one thing after the other
        Press(isEnough ? Key.E : Key.Enter); // once all is there, the same key ends the exchange
        Assert.That(result, Is.EqualTo(isEnough));
        Assert.That(Scene.Find<InventoryItem>()?.itemId, Is.EqualTo(isEnough ? null : "Chocolate"), "what was not enough is given back");
        Assert.That(Scene.All<BubbleScreen>().Exists(it => it.textView.Text == LocalizationManager.GetText(Texts.SomethingIsStillMissing)), Is.Not.EqualTo(isEnough),
            "and a message says why");
    }
}
