using LanternsBelow;
using static RoomContentTests;

/// <summary>What they have, what they ask for it, and how they take offence.</summary>
public sealed class SellerTests : FreshWorld
{
    [TestCase(1f, 10, 50, ExpectedResult = 5f)]
    [TestCase(0.5f, 1, 0, ExpectedResult = 0f)]
    [TestCase(1.5f, 25, 0, ExpectedResult = 37f)]
    public float TheHeroPaysWholeCoins(float ratio, int value, int discount)
    {
        Play();
        var item = DataBaseManager.GetItem("Chocolate")!;
        (item.moneySellValue, Shop.currentProperty) = (value, new() { sellRatio = ratio });
        if (discount > 0)
        {
            var ticket = (ClothesData)DataBaseManager.GetItem("Pawn Ticket")!;
            ticket.effects = [EffectWords.ReadWorn($"ShopDiscount {discount}/0/0/0")];
            ItemActionManager.TryAddItem(new() { data = ticket });
        }
        return Shop.GetPriceSellItem(item, ShopCurrency.Money);
    }

    [Test]
    public void SellersHaveEnoughToOfferAndNothingThatAnotherHas()
    {
        Play("Catacombs_Detective");
        Seller[] sellers = [.. ((Template[])[Sellers.MrsOddy, Sellers.Ardenvell, Sellers.YellowKing])
            .Select(it => it.Instantiate<Seller>(Room.center, parent: Room.roomPropsContainer))];
        ItemData[][] stocks = [.. sellers.Select(it => it.property.GenerateItemsForShop())];
        Assert.That(stocks.Select(it => it.Length), Has.All.InRange(7, 8));
        var drawn = stocks.SelectMany(it => it).Where(it => it is WeaponData or ClothesData).ToArray();
        Assert.That(drawn, Is.Unique);
        Assert.That(sellers[1].property.GenerateItemsForShop(), Is.SameAs(stocks[1]));
    }

    [Test]
    public void AnOffendedSellerLeavesAndTheHeroCanGoOn()
    {
        PlayAlone();
        var seller = (StallSeller)Put("Sellers/ArdenvellSeller").Get<Seller>()!;
        seller.Use(Hero);
        Steps(10);
        Assert.That(GamePlayStateManager.Inst!.getInputState, Is.EqualTo(InputCharacterState.Disable));
        seller.store.SetDamage(new(DamageType.Physical, 1), default);
        Steps(200);
        Assert.That((GamePlayStateManager.Inst.getInputState, seller.Object.Active, GameplayUIManager.Inst!.currentActiveelement),
            Is.EqualTo((InputCharacterState.Enable, false, "Battle")));
    }

    /// <summary>He dies of a wound while the goods are laid out, and something that he carries brings him back.</summary>
    [Test]
    public void NobodyTradesWithTheDying()
    {
        PlayAlone();
        ItemActionManager.TryAddItem(new() { data = DataBaseManager.GetItem("Ankh") });
        Put("Sellers/ArdenvellSeller").Get<Seller>()!.Use(Hero);
        Steps(80);
        Hero.DebugDie(DamageType.Fire);
        Steps(700);
        Assert.That((Hero.isDead, GameplayUIManager.Inst!.currentActiveelement, GamePlayStateManager.Inst!.getInputState),
            Is.EqualTo((false, "Battle", InputCharacterState.Enable)));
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
        Steps(120);
        Assert.That((seller.store.isOpen, seller.store.Object.Children.Count(it => it.Name == "Goods")), Is.EqualTo((true, 3)));
    }
}
