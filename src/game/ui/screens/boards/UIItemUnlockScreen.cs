namespace LanternsBelow;

/// <summary>An item on the Casting Bench. Items that no hero has found yet are dark.</summary>
public sealed class UIUnlockItemInfo : Selectable, IHover
{
    public SlotFace face = null!;
    public ItemData itemData = null!;
    public Action<ItemData> OnSelectItem = _ => { };

    public override bool WaitsForRest => true;

    public static UIUnlockItemInfo Build(SceneObject grid, ItemData data, Action<ItemData> onSelect)
    {
        var face = grid.AddSlot(new());
        face.Show(data.icon);
        if (!data.isFound)
        {
            face.Icon.IsGrey = true;
            face.Icon.Tint = new(0.42f, 0.44f, 0.66f);
        }
        var place = face.Object.Add(new UIUnlockItemInfo { face = face, itemData = data, OnSelectItem = onSelect, Look = face.Look });
        place.AddSounds();
        return place;
    }

    public void Hovered(bool isOver) => face.Light(isOver);

    public override void Selected(bool isSelected)
    {
        base.Selected(isSelected);
        if (isSelected) OnSelectItem(itemData);
    }
}

/// <summary>The label of the selected item. If no hero has found the item yet, the label says only that.</summary>
public sealed class ItemUnlockInfoWindow : Component
{
    public Image icoItem = null!, kind = null!;
    public Label nameItem = null!, description = null!, price = null!;

    /// <summary>How many of the item the hero has, in his inventory and in storage.</summary>
    public Label owned = null!;

    public static ItemUnlockInfoWindow Build(SceneObject panel)
    {
        var tag = panel.AddTag(new() { Anchor = Vector2.One, Pivot = Vector2.One, Offset = new(-56, -160), Size = new(536, 0), FitsHeight = true });
        tag.Add(new Column { Padding = new(40, 40, 40, 40), Spacing = 24 });
        var icon = tag.AddImage("Icon", null, new() { Size = new(96, 96) });
        return tag.Add(new ItemUnlockInfoWindow
        {
            icoItem = icon, kind = UIItemInfoWindow.AddKind(tag), nameItem = tag.AddParagraph("", Tone.Stamp),
            description = tag.AddParagraph("", Tone.Written), price = tag.AddParagraph("", Tone.Stamp), owned = tag.AddParagraph("", Tone.Note)
        });
    }

    public void ShowItemInfo(ItemData item)
    {
        SetIcoImage(item.icon);
        UIItemInfoWindow.ShowKind(kind, item);
        bool isKnown = item.isFound;
        icoItem.IsGrey = !isKnown;
        icoItem.Tint = isKnown ? Colour.White : new(0.3f, 0.28f, 0.34f);
        nameItem.Text = isKnown ? LocalizationManager.GetText(item.nameId) : "";
        description.Text = LocalizationManager.GetText(isKnown ? item.descriptionId : Texts.NotFoundYet);
        price.Text = isKnown ? ShopCurrency.Investigate.Write(Shop.GetPriceSellItem(item, ShopCurrency.Investigate)) : "";
        int count = PlayerInventoryManager.GetCurrentHeroInventory().CountOf(item) + PlayerInventoryManager.GetCurrentStorageInventory().CountOf(item);
        owned.Text = count > 0 ? LocalizationManager.GetText(Texts.YouHaveSoMany).Fill(count) : "";
    }

    public void SetIcoImage(Sprite? sprite)
    {
        icoItem.Sprite = sprite;
        icoItem.Enabled = sprite != null;
        icoItem.KeepsShape = true;
    }
}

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
