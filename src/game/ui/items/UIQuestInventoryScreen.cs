namespace LanternsBelow;

/// <summary>The screen "QuestInventory", in which the hero hands over items for a quest. What is left in its slots falls to the floor.</summary>
public sealed class UIQuestInventoryScreen : PocketsScreen
{
    public UIQuestInventoryWindow questWindow = null!;
    public UIQuestPlayerInventory playerInventory = null!;

    protected override LocalInventoryUIManager Theirs => questWindow;
    protected override LocalInventoryUIManager Own => playerInventory;
    protected override int defaultActiveSlot => 12; // the first of the bag

    public static void Build(SceneObject it)
    {
        var panel = BuildPanel(it, UIElementTypes.World);
        var frame = panel.AddPaper(Rect.At(new(0, 1), new(48, -48), new(184, 184)));
        var ground = frame.AddImage("Ground", null, new() { Size = new(152, 152) });
        ground.Colour = Tone.Field;
        var picture = frame.AddImage("Picture", null, new() { Size = new(136, 136) });
        picture.KeepsShape = true;
        var slots = panel.AddElement("Slots", Rect.At(new(0, 1), new(56, -396), new(0, 112)));
        slots.Add(new Row { Spacing = 8 });
        slots.Get<Rect>()!.FitsWidth = true;
        var pockets = PocketsPanel.Build(it);
        var window = new UIQuestInventoryWindow
        {
            gridCommonSlot = slots, paranetCanvas = it.Get<Canvas>()!, infoWindow = UIItemInfoWindow.Build<UIQuestItemInfo>(panel, new(48, -656), 792),
            roomItemPortret = frame, roomItemIco = picture,
            roomItemName = panel.AddTitle("", Rect.At(new(0, 1), new(272, -48), new(560, Words.TwoTitles * Canvas.Pixel))),
            description = panel.AddWords("", Rect.At(new(0, 1), new(272, -132), new(560, 240)), Tone.Second),
        };
        window.buttonAtivate = panel.AddButton(Texts.HandOver, Rect.At(new(0, 1), new(56, -540), default), window.Activate, ActionDescriptionInputType.Apply);
        slots.Add(window);
        it.Add(new UIQuestInventoryScreen
        {
            questWindow = window, pockets = pockets,
            slotsGroup = it.Add<UISelectionInputGroup>(), playerInventory = pockets.panel.Add(new UIQuestPlayerInventory
            {
                gridCommonSlot = pockets.bag, paranetCanvas = it.Get<Canvas>()!,
                infoWindow = UIItemInfoWindow.Build<UIQuestItemInfo>(panel, new(48, -656), 792)
            }),
        });
        window.ActiveButton(false);
    }

    public override void StartShow()
    {
        if (QuestInventory.questData is not { } data) return;
        questWindow.StartShow(data, QuestInventory.questSender);
        playerInventory.request = questWindow;
        Open(data.items.FirstOrDefault());
    }

    public override void Disable()
    {
        if (questWindow.inventory != null) questWindow.RemoveAllItems(isDrop: true);
        base.Disable();
    }
}
