namespace LanternsBelow;

/// <summary>The screen "Shop": the seller's goods, and the hero's inventory.</summary>
public sealed class UIShop : PocketsScreen
{
    const float GoodsTop = -272; // upper edge of the goods, counted upwards from that of their panel

    public UIShopWindow shopWindow = null!;
    public UIShopPlayerInvetory playerInventory = null!;
    public Image sellerPortret = null!;
    public Label sellerName = null!, greeting = null!;
    public AudioClip[] soundMoney = AudioClip.LoadTakes("effects/till"), soundSold = AudioClip.LoadTakes("effects/coin"),
        soundInfo = AudioClip.LoadTakes("effects/page_turn");

    public static UIShop? Instance { get => field.Living(); private set; }

    protected override LocalInventoryUIManager Theirs => shopWindow;
    protected override LocalInventoryUIManager Own => playerInventory;

    public static void Build(SceneObject it)
    {
        var panel = BuildPanel(it, UIElementTypes.UIBackground);
        var pockets = PocketsPanel.Build(it);
        var photo = panel.AddImage("Seller", null, Rect.At(new(0, 1), new(48, -48), new(184, 184)));
        photo.KeepsShape = true;
        var scroll = panel.AddScroll(Rect.At(new(0, 1), new(76, GoodsTop), new(792, 344)));
        scroll.Content!.Object.Add(new UIInputScrollFocusHelper { scrollRect = scroll });
        var goods = scroll.Content.Object.AddElement("Goods", Rect.Across());
        goods.Add(new Grid { Cell = new(SlotFace.Size), Spacing = new(88, 60), Columns = 4, Padding = new(0, 0, 0, 60) });
        var ownInfo = UIItemInfoWindow.Build<UIShopPlayerInventoryInfo>(panel, new(48, -628), 792);
        var goodsInfo = UIItemInfoWindow.Build<UIShopInfoWindow>(panel, new(48, -628), 792);
        goodsInfo.wornNow = WornNow.Build(panel, new(256, -48), new(592, 220));
        goodsInfo.words = panel.AddElement("Words", Rect.Fill());
        it.Add(new UIShop
        {
            pockets = pockets, sellerPortret = photo, slotsGroup = it.Add<UISelectionInputGroup>(),
            sellerName = goodsInfo.words.AddTitle("", Rect.At(new(0, 1), new(256, -48), new(600, Words.TwoTitles * Canvas.Pixel))),
            greeting = goodsInfo.words.AddWords("", Rect.At(new(0, 1), new(256, -132), new(592, 128)), Tone.Second),
            shopWindow = goods.Add(new UIShopWindow { gridCommonSlot = goods, paranetCanvas = it.Get<Canvas>()!, infoWindow = goodsInfo }),
            playerInventory = pockets.panel.Add(new UIShopPlayerInvetory
            {
                gridCommonSlot = pockets.bag, paranetCanvas = it.Get<Canvas>()!, infoWindow = ownInfo,
            }),
        });
    }

    public override void Init()
    {
        if (Instance == this) return;
        Instance = this;
        base.Init();
        Own.inventory.OnChangeMoney += _ => shopWindow.ShowPrices();
        Own.inventory.OnChangeInvestigate += _ => shopWindow.ShowPrices();
    }

    public override void StartShow()
    {
        if (Shop.getShopInventory is not { } stock || Shop.currentProperty is not { } shop || playerInventory.inventory == null) return;
        shopWindow.Initialize(stock);
        shopWindow.FillUp();
        sellerPortret.Sprite = shop.portret;
        sellerName.Text = LocalizationManager.GetText(shop.nameId);
        greeting.Text = shop.greetingId == 0 ? "" : LocalizationManager.GetText(shop.greetingId);
        PlaceGreeting(Words.TwoTitles);
        bool reachesGoods = greeting.Rect.Offset.Y - greeting.InkHeight < GoodsTop;
        if (reachesGoods) PlaceGreeting(Words.TwoTitles / 2); // in so little room, the name gets the smaller font
        Open();
        StoryController.currentStory?.achivementData.isUseStore = true;
    }

    /// <param name="nameHeight">the room for the seller's name, in pixels</param>
    void PlaceGreeting(float nameHeight)
    {
        sellerName.Rect.Size = sellerName.Rect.Size with { Y = nameHeight * Canvas.Pixel };
        greeting.StandBelow(sellerName);
    }

    // The messages and sounds of a trade. Here "buy" and "sell" are said of the hero; in Shop, of the shop

    public static void CallNoMoney() => GameUIMessages.DisplayText(Texts.YouCannotAffordIt, ColorHelper.Red);
    public static void CallBuySuccessful(int fundsAmount, ShopCurrency type) => Say(Texts.Spent, "−", fundsAmount, type, Colour.White, Instance?.soundMoney);
    public static void CallSellSuccessful(int fundsAmount, ShopCurrency type) =>
        Say(Texts.Received, "+", fundsAmount, type, ColorHelper.Green, Instance?.soundSold);

    /// <summary>Shows a message such as "Spent $1" or "Findings: −1", and plays the sound of the trade.</summary>
    static void Say(int text, string sign, int amount, ShopCurrency type, Colour colour, AudioClip[]? soundMoney)
    {
        bool isMoney = type == ShopCurrency.Money;
        GameUIMessages.DisplayText(isMoney ? LocalizationManager.GetText(text).Fill(type.Write(amount)) : type.Write(sign + amount), colour);
        UISoundsManager.Instance?.PlayAny(isMoney ? soundMoney : Instance?.soundInfo);
    }
}
