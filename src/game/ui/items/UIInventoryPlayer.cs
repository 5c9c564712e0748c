namespace LanternsBelow;

/// <summary>The screen "Inventory": what the hero wears and carries, his money, and the effects on him. The game is paused meanwhile.</summary>
public sealed class UIInventoryPlayer : LocalInventoryUIManager, IScreenInit, IScreenShow
{
    /// <summary>The kinds of slots at the left and at the right of the hero, from above.</summary>
    static readonly InventorySlotType[] left = [InventorySlotType.Head, InventorySlotType.Amulet, InventorySlotType.Body, InventorySlotType.Legs],
        right = [InventorySlotType.Weapon, InventorySlotType.Weapon, InventorySlotType.Amulet, InventorySlotType.Special, InventorySlotType.Key];

    public SceneObject panel = null!;
    public UISelectionInputGroup slotsGroup = null!;
    public UIMoneyAndInvestigate moneyInfo = null!;
    public UIEffectsPanel effectsPanel = null!;
    public UIMindView mindView = null!;

    readonly List<Label> beltKeys = [];

    /// <summary>The slot that is selected when the screen opens: the first of the bag, which follows those for worn items.</summary>
    int defaultActiveSlot => equipmentSlots.Length;

    public static void Build(SceneObject it)
    {
        it.Add<ScreenFadeIn>();
        it.Add(new ScreenKeys
        {
            Back = Close, Inventory = CloseByInventoryKey,
            Hints = { new(ActionDescriptionInputType.Inventory, Texts.ClosePockets) { padKey = ActionDescriptionInputType.Back, Clicked = Close } }
        });
        it.AddDark().Object.Add(new UIElemetType { Type = UIElementTypes.World });
        var panel = it.AddPanel(Rect.At(new(0.5f, 1), new(0, -32), new(1824, 936)));
        panel.Add(new UIElemetType { Type = UIElementTypes.UIBackground });
        panel.AddTitle(Texts.PocketsTitle, Rect.At(new(0, 1), new(56, -40), new(1000, 48)));
        panel.AddLine(Rect.At(new(0, 1), new(56, -112), new(1712, 4)));
        var figure = panel.AddImage("Hero", null, new() { Anchor = new(0, 1), Pivot = new(0.5f, 0), Offset = new(288, -672) });
        figure.Object.Add(new UIHeroDollView { icon = figure });
        var bag = panel.AddElement("Bag", Rect.At(new(0, 1), new(600, -160), new(592, 592)));
        bag.Add(new Grid { Cell = new(SlotFace.Size), Spacing = new(8), Columns = 5 });
        var screen = new UIInventoryPlayer
        {
            panel = panel, gridCommonSlot = bag, paranetCanvas = it.Get<Canvas>()!, slotsGroup = it.Add<UISelectionInputGroup>(),
            infoWindow = UIItemInfoWindow.Build<UIGamePlayItemInfoWindow>(panel, new(1240, -160), 536),
            moneyInfo = UIMoneyAndInvestigate.Build(panel, new(-56, -44)),
            mindView = UIMindView.Build(panel, new(0, 1), new(1592, -712)),
        };
        ((UIGamePlayItemInfoWindow)screen.infoWindow).wornNow = WornNow.Build(panel, new(600, -652), new(592, 268));
        screen.effectsPanel = UIInventoryEffectItem.BuildPanel(panel, screen);
        screen.infoWindow.Object.MoveTo(int.MaxValue); // a long text covers what stands below it
        it.Add(screen);
    }

    public void Init()
    {
        var pockets = PlayerManager.instancePlayer!.inventory;
        if (equipmentSlots.Length == 0) equipmentSlots = [.. PlaceWorn(pockets.equipmentSlots)];
        Initialize(pockets);
        slotsGroup.InitSelectGroup(allItemSlots);
        moneyInfo.Init();
        effectsPanel.Init();
    }

    public void StartShow()
    {
        GamePlayStateManager.Inst!.StopPlay();
        ShowBeltKeys(GlobalInputManager.currentInputDeviceType);
        mindView.OnShow();
        UISoundsManager.Instance?.PlayPanel();
        inventory.itemDropper = PlayerManager.instancePlayer!.Get<ItemDropper>();
        slotsGroup.EnableGroup(allItemSlots[defaultActiveSlot].Object);
    }

    public override void Disable()
    {
        slotsGroup.DisableGroup();
        mindView.OnHide();
        base.Disable();
    }

    public void ShowInfoEffect(ISpecialEffect effect)
    {
        if (!paranetCanvas.Enabled) return;
        SetActiveInfoWindow(true);
        ((UIGamePlayItemInfoWindow)infoWindow).ShowEffectInfo(effect);
    }

    public static void Close() => UIGameCommonButtons.ReturnToButtleScreen();

    /// <summary>Closes the screen when the key that opened it is pressed again. On a gamepad, that button does something else here.</summary>
    static void CloseByInventoryKey()
    {
        if (GlobalInputManager.currentInputDeviceType != InputDeviceType.XJoystick) Close();
    }

    protected override void SwitchedOn() => GlobalInputManager.OnChangeInputDevice += ShowBeltKeys;
    protected override void SwitchedOff() => GlobalInputManager.OnChangeInputDevice -= ShowBeltKeys;

    void ShowBeltKeys(InputDeviceType device)
    {
        for (int i = 0; i < beltKeys.Count; i++)
        {
            beltKeys[i].Text = UIEquip.GetKey(device, i);
            beltKeys[i].Object.Parent!.Active = device != InputDeviceType.Touch;
        }
    }

    /// <summary>Makes the slots for worn items: those of the belt in a row with their keys, the others beside the hero's figure.</summary>
    IEnumerable<UIInventoryItemSlot> PlaceWorn(List<ItemSlot> worn)
    {
        // the places that are still free: one that is taken becomes None
        var freeLeft = left.ToList();
        var freeRight = right.ToList();
        foreach (var slot in worn)
        {
            if (slot.slotType == InventorySlotType.Belt)
            {
                Vector2 place = new(56 + 120 * beltKeys.Count, -712);
                yield return UIInventoryItemSlot.Build(panel, Rect.At(new(0, 1), place, default));
                beltKeys.Add(panel.AddKeyCap(Rect.At(new(0, 1), place + new Vector2(-8, 28), default)));
                continue;
            }
            bool isLeft = freeLeft.Contains(slot.slotType);
            var free = isLeft ? freeLeft : freeRight;
            int row = free.IndexOf(slot.slotType);
            if (row >= 0) free[row] = InventorySlotType.None;
            Vector2 beside = new(isLeft ? 56 : 416, -160 - 128 * Math.Max(0, row));
            yield return UIInventoryItemSlot.Build(panel, Rect.At(new(0, 1), beside, default), slot.slotType.ToString().ToLowerInvariant());
        }
    }
}

/// <summary>The label of an item in the inventory. Its first key uses the item; if it cannot be used, that key puts it on or takes it off.</summary>
public sealed class UIGamePlayItemInfoWindow : UIItemInfoWindow
{
    public WornNow wornNow = null!;

    protected override void ShowItem(ItemData? data) => wornNow.Show(data);

    /// <summary>The label ends above the photograph and the effects.</summary>
    protected override float Lowest => -704;

    protected override IEnumerable<ItemAction> GetActions(ItemSlot slot)
    {
        if (PlayerManager.instancePlayer?.inventory is not { } pockets) yield break;
        bool isUsed = pockets.IsCanUseItem(slot);
        var wear = isUsed ? ActionDescriptionInputType.Apply : ActionDescriptionInputType.Use; // the key that puts the item on or takes it off
        ItemAction takeOff = new(wear, Texts.TakeOff, inventoryUIWindow.TakeOffSelectItem, isQuiet: true);
        if (slot.slotType is not (InventorySlotType.None or InventorySlotType.Key)) yield return takeOff;
        if (isUsed) yield return new(ActionDescriptionInputType.Use, Texts.UseThing, inventoryUIWindow.UseSelectItem);
        if (pockets.IsCanEquipItem(slot)) yield return new(wear, Texts.PutOn, inventoryUIWindow.EquipSelectItem, isQuiet: true);
        yield return new(ActionDescriptionInputType.Space, Texts.Drop, inventoryUIWindow.DropSelectItem);
    }

    public void ShowEffectInfo(ISpecialEffect effect)
    {
        ShowKind(null);
        int text = VFXTextHelper.GetVFXColorTextContainer(effect).IdText; // effects that heal have no text of their own
        string name = LocalizationManager.GetText(text != 0 ? text : VFXTextHelper.GetVFXColorTextContainer(effect.GetEffectVisualType()).IdText);
        string numbers = effect is GlobalEffectsContainer bundle ? StatWords.Explain(bundle) : "";
        Write(LocalizationManager.GetText(Texts.Effects), numbers == "" ? name : $"{name}\n{numbers}");
        wornNow.Show(null);
        Offer();
    }
}
