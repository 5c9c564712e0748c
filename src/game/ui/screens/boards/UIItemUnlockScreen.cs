namespace LanternsBelow;

/// <summary>The Casting Bench in the hub, with all items of the highest rarity. Those that were found before can be bought for Findings, a currency.</summary>
public sealed class UIItemUnlockScreen : BoardWindow
{
    public SceneObject gridCommonSlot = null!;
    public UISelectionInputGroup slotsGroup = null!;
    public ItemUnlockInfoWindow infoWindow = null!;
    public UIMoneyAndInvestigate moneyInfo = null!;

    readonly ShopProperty terms = new() { currency = ShopCurrency.Investigate, sellRatio = 0.5f };
    readonly DesciptionKey cast;
    ItemData? chosen;

    UIItemUnlockScreen() => cast = new(ActionDescriptionInputType.Use, Texts.Cast) { Clicked = Cast };

    public static void Build(SceneObject it)
    {
        it.Add<ScreenFadeIn>();
        it.AddDark();
        var panel = it.AddPanel(Rect.At(new(0.5f, 1), new(0, -32), new(1824, 936)));
        panel.AddTitle(Texts.CastingBench, Rect.At(new(0, 1), new(56, -40), new(1000, Font.Title.Capitals)));
        panel.AddLine(Rect.At(new(0, 1), new(56, -112), new(1712, 4)));
        panel.AddWords(Texts.AllOfTheseCanTurnUpBelow, Rect.At(new(0, 1), new(56, -784), new(1112, 140)), Tone.Second);
        var scroll = panel.AddScroll(Rect.At(new(0, 1), new(56, -160), new(1112, 592)));
        var grid = scroll.Content!.Object.AddElement("Things", new() { AnchorMin = new(0, 1), AnchorMax = Vector2.One, FitsHeight = true });
        grid.Add(new Grid { Cell = new(SlotFace.Size), Spacing = new(8) });
        scroll.Object.Add(new UIInputScrollFocusHelper { scrollRect = scroll });
        var screen = new UIItemUnlockScreen
        {
            gridCommonSlot = grid, infoWindow = ItemUnlockInfoWindow.Build(panel), moneyInfo = UIMoneyAndInvestigate.Build(panel, new(-56, -44)),
            slotsGroup = it.Add<UISelectionInputGroup>()
        };
        it.Add(new ScreenKeys(Texts.Close, CloseWindow) { Use = screen.Cast });
        it.Add(screen);
    }

    /// <summary>Makes the slots. Found items come first.</summary>
    void LayOut()
    {
        foreach (var old in gridCommonSlot.Children.ToArray()) old.Destroy();
        ItemData[] items = [.. ItemTable.Items.Select(it => DataBaseManager.GetItem(it.Name)!).Where(it => ItemTable.TierOf(it) == "epic")];
        var shelves = PlayerInventoryManager.GetCurrentStorageInventory();
        foreach (var item in items.Where(it => shelves.CountOf(it) > 0)) item.isFound = true; // some items are in storage from the start
        slotsGroup.InitSelectGroup([.. items.OrderBy(it => !it.isFound)
            .Select(it => UIUnlockItemInfo.Build(gridCommonSlot, it, SelectItem).Get<Selectable>()!)]);
    }

    public override void StartShow()
    {
        base.StartShow();
        UISoundsManager.Instance?.PlayPanel();
        Shop.currentProperty = terms;
        moneyInfo.Init();
        LayOut();
        chosen = null;
        slotsGroup.EnableGroup();
    }

    public override void Disable()
    {
        UIDescriptionInputPanel.instance?.HideDescriptions(cast);
        slotsGroup.DisableGroup();
    }

    public void SelectItem(ItemData item)
    {
        chosen = item;
        infoWindow.ShowItemInfo(item);
        if (item.isFound) UIDescriptionInputPanel.instance?.ShowDescriptionsKey(cast);
        else UIDescriptionInputPanel.instance?.HideDescriptions(cast);
    }

    void Cast()
    {
        if (chosen is not { isFound: true } item || PlayerManager.instancePlayer is not { } hero) return;
        if (!Shop.SellItem(hero.inventory, item, terms.currency))
        {
            UIShop.CallNoMoney();
            return;
        }
        UIShop.CallBuySuccessful(Shop.GetPriceSellItem(item, terms.currency), terms.currency);
        infoWindow.ShowItemInfo(item);
    }
}
