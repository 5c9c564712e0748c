
using LanternsBelow;
using static RoomContentTests;

/// <summary>The goods and prices of the sellers, and what happens when they are struck.</summary>
public sealed class SellerTests : ZoneWalk
{
    /// <param name="ratio">how many times the value of an item the seller asks and pays</param>
    /// <param name="worn">percentages from the hero's clothes: how much less he pays, and how much more he gets</param>
    /// <param name="pays">the price for which the hero buys the item</param>
    /// <param name="worth">the price for which he sells it; he gets whole coins</param>
    [TestCase(1f, 10, "50/0", 5, 10f, 10)]
    [TestCase(1f, 10, "0/50", 10, 15f, 15)]
    [TestCase(0.5f, 1, "0/0", 0, 0.5f, 0)]
    [TestCase(1.5f, 25, "0/0", 37, 37.5f, 37)]
    public void TheHeroPaysAndGetsWholeCoins(float ratio, int value, string worn, int pays, float worth, int gets)
    {
        Play();
        var item = DataBaseManager.GetItem("Chocolate")!;
        item.moneySellValue = value;
        Shop.currentProperty = new() { sellRatio = ratio, buyRatio = ratio };
        var ticket = (ClothesData)DataBaseManager.GetItem("Pawn Ticket")!;
        ticket.effects = [EffectWords.ReadWorn($"ShopDiscount {worn}/0/0")];
        ItemActionManager.TryAddItem(new() { data = ticket });
        ItemActionManager.TryAddItem(new() { data = item });
        Assert.That(Shop.GetPriceSellItem(item, ShopCurrency.Money), Is.EqualTo(pays));
        Assert.That(Shop.GetPriceBuyItem(item, ShopCurrency.Money), Is.EqualTo(worth));

        int before = Hero.inventory.money;
        Shop.BuyItem(new(Hero.inventory.allItems.FindIndex(it => it.item?.data == item), Hero.inventory), ShopCurrency.Money); // the shop buys it
        Assert.That(Hero.inventory.money - before, Is.EqualTo(gets));
    }

    [Test]
    public void SellersHaveEnoughToOfferAndNothingThatAnotherHas()
    {
        for (int zone = 0; zone < 4; zone++) // sellers still have enough in the fourth zone
        {
            Play("Catacombs_Detective");
            Seller[] sellers = [.. ((Template[])[MrsOddy.Template, Ardenvell.Template, YellowKing.Template])
                .Select(it => it.Instantiate<Seller>(Room.center, parent: Room.roomPropsContainer))];
            ItemData[][] stocks = [.. sellers.Select(it => it.property.GenerateItemsForShop())];
            Assert.That(stocks.Select(it => it.Length), Has.All.InRange(7, 8));
            var drawn = stocks.SelectMany(it => it).Where(it => it is WeaponData or ClothesData).ToArray();
            Assert.That(drawn, Is.Unique);
            Assert.That(stocks.SelectMany(it => it).Where(it => it.isLocked), Is.Empty, "an item that must be found first is not for sale");
            Assert.That(sellers[1].property.GenerateItemsForShop(), Is.SameAs(stocks[1]), "a seller who is asked again offers the same");
        }
    }

    /// <summary>A seller who is named in an item's row offers it to at least one hero.</summary>
    [Test]
    public void SellersOfferWhatTheTableOfItemsSays()
    {
        (string Name, Template Template)[] sellers = [("Ardenvell", Ardenvell.Template), ("Pike", WidowPike.Template), ("Haddad", MrHaddad.Template),
            ("Immaculata", SisterImmaculata.Template), ("Moss", Voyage.CaptainMoss), ("Oddy", MrsOddy.Template), ("King", YellowKing.Template)];
        (HeroType Hero, string Zone)[] stories = [(HeroType.Detective, "Catacombs_Detective"), (HeroType.Professor, "Desert_Professor"),
            (HeroType.Thief, "Innsmouth_Thief"), (HeroType.Witch, "Graveyard_Witch"), (HeroType.Ghoul, "Graveyard_Ghoul")];
        HashSet<(string Seller, string Item)> offers = [];
        foreach (var (hero, zone) in stories)
        {
            StartAgain();
            BeginStory(zone, hero);
            foreach (var book in Assets.LoadAll<ItemData>("Data").Where(it => it.isLocked)) book.Unlock(); // locked books are not sold
            foreach (var (name, template) in sellers)
            {
                var shop = template.Instantiate<Seller>(Room.center, parent: Room.roomPropsContainer).property;
                foreach (var slot in (ShopSlotProperty[])[shop.medicSlot, shop.megicSlot, shop.keySlot, shop.specialSlot, shop.artefactForPlayerSlot, shop.allArtefactSlot,
                    shop.anyArtefactSlot, shop.lockedArtefactSlot])
                    foreach (var item in slot.itemList.Append(slot.conreteItem).OfType<ItemData>()) offers.Add((name, item.Id));
            }
        }
        var missing = from row in ItemTable.ReadRows(Assets.FullPath("tables/items.tsv"))
                      from place in row.found.Split([", ", "; then "], StringSplitOptions.None)
                      where Array.Exists(sellers, it => it.Name == place) && !offers.Contains((place, row.id))
                      select $"{place} has no {row.id}";
        Assert.That(missing, Is.Empty);
    }

    [Test]
    public void AnOffendedSellerLeavesAndTheHeroCanGoOn()
    {
        PlayAlone();
        var seller = (StallSeller)Put("Sellers/ArdenvellSeller").Get<Seller>()!;
        seller.Use(Hero);
        Steps(10);
        Assert.That(CanAct, Is.False);

        seller.store.SetDamage(new(DamageType.Physical, 1), default);
        Steps(200);
        Assert.That(CanAct);
        Assert.That(seller.Object.Active, Is.False);
        Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo("Battle"));
    }

    /// <summary>The hero dies of a wound while the shop opens, and an item brings him back.</summary>
    [Test]
    public void AShopDoesNotOpenForAHeroWhoDiesMeanwhile()
    {
        PlayAlone();
        Give("Ankh");
        Put("Sellers/ArdenvellSeller").Get<Seller>()!.Use(Hero);
        Steps(80);
        Hero.DebugDie(DamageType.Fire);
        Steps(700);
        Assert.That(Hero.isDead, Is.False);
        Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo("Battle"));
        Assert.That(CanAct);
    }

    [Test]
    public void AStallThatWasLeftWhileItOpenedLaysItsGoodsOutOnce()
    {
        PlayAlone();
        var seller = (StallSeller)Put("Sellers/ArdenvellSeller").Get<Seller>()!;
        seller.Use(Hero);
        Steps(40);
        seller.Object.Active = false;
        Steps(5);
        seller.Object.Active = true;
        seller.Use(Hero);
        Seconds(2);
        Assert.That(seller.store.isOpen);
        Assert.That(seller.store.Object.Children.Count(it => it.Name == "Goods"), Is.EqualTo(3));
    }
}
