namespace LanternsBelow;

/// <summary>The screen "Inventory": what the hero wears and carries, his money, and the effects on him. The game is paused meanwhile.</summary>
public sealed class UIInventoryPlayer : LocalInventoryUIManager, IScreenInit, IScreenShow
{
    // The kinds of slots beside the hero, from above
    static readonly InventorySlotType[] left = [InventorySlotType.Head, InventorySlotType.Amulet, InventorySlotType.Body, InventorySlotType.Legs];
    static readonly InventorySlotType[] right =
        [InventorySlotType.Weapon, InventorySlotType.Weapon, InventorySlotType.Amulet, InventorySlotType.Special, InventorySlotType.Key];

    public SceneObject panel = null!;
    public UISelectionInputGroup slotsGroup = null!;
    public UIMoneyAndInvestigate moneyInfo = null!;
    public UIEffectsPanel effectsPanel = null!;
    public UIMindView mindView = null!;

    readonly List<Label> beltKeys = []; // the names of the keys above the slots of the belt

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
        var label = UIItemInfoWindow.Build<UIGamePlayItemInfoWindow>(panel, new(1240, -160), 536);
        label.wornNow = WornNow.Build(panel, new(600, -652), new(592, 268));
        var screen = new UIInventoryPlayer
        {
            panel = panel, gridCommonSlot = bag, infoWindow = label, paranetCanvas = it.Get<Canvas>()!, slotsGroup = it.Add<UISelectionInputGroup>(),
            moneyInfo = UIMoneyAndInvestigate.Build(panel, new(-56, -44)),
            mindView = UIMindView.Build(panel, new(0, 1), new(1592, -712)),
        };
        screen.effectsPanel = UIInventoryEffectItem.BuildPanel(panel, screen);
        label.Object.MoveTo(int.MaxValue); // a long text covers what stands below it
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
        List<InventorySlotType> freeLeft = [.. left], freeRight = [.. right]; // the places that are still free: one that is taken becomes None
        foreach (var slot in worn)
            if (slot.slotType == InventorySlotType.Belt) yield return AddBeltSlot();
            else if (freeLeft.Contains(slot.slotType)) yield return AddSlotBeside(56, freeLeft, slot.slotType);
            else yield return AddSlotBeside(416, freeRight, slot.slotType);
    }

    UIInventoryItemSlot AddBeltSlot()
    {
        Vector2 place = new(56 + 120 * beltKeys.Count, -712);
        var slot = UIInventoryItemSlot.Build(panel, Rect.At(new(0, 1), place, default));
        beltKeys.Add(panel.AddKeyCap(Rect.At(new(0, 1), place + new Vector2(-8, 28), default)));
        return slot;
    }

    UIInventoryItemSlot AddSlotBeside(float x, List<InventorySlotType> free, InventorySlotType type)
    {
        int row = free.IndexOf(type);
        if (row >= 0) free[row] = InventorySlotType.None;
        Vector2 place = new(x, -160 - 128 * Math.Max(0, row));
        return UIInventoryItemSlot.Build(panel, Rect.At(new(0, 1), place, default), type.ToString().ToLowerInvariant());
    }
}
