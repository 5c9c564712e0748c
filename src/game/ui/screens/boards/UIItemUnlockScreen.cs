namespace LanternsBelow;

/// <summary>A thing on the Casting Bench. What has not been seen yet is a shadow.</summary>
public sealed class UIUnlockItemInfo : Component, ISelect
{
    public SlotFace face = null!;
    public ItemData itemData = null!;
    public Action<ItemData> OnSelectItem = _ => { };

    public static UIUnlockItemInfo Build(SceneObject grid, ItemData data, Action<ItemData> onSelect)
    {
        var face = grid.AddSlot(new());
        face.Show(data.icon);
        if (data.isLocked) (face.Icon.IsGrey, face.Icon.Tint) = (true, new(0.25f, 0.25f, 0.35f));
        var button = face.Object.Add<Button>();
        button.Look = face.Look;
        return face.Object.Add(new UIUnlockItemInfo { face = face, itemData = data, OnSelectItem = onSelect });
    }

    public void Selected(bool isSelected)
    {
        if (isSelected) OnSelectItem(itemData);
    }
}

/// <summary>The label of the chosen thing. It says nothing of what nobody has found.</summary>
public sealed class ItemUnlockInfoWindow : Component
{
    public Image icoItem = null!;
    public Label nameItem = null!, description = null!;

    public static ItemUnlockInfoWindow Build(SceneObject panel)
    {
        var claim = panel.AddClaim(new() { AnchorMin = Vector2.One, AnchorMax = Vector2.One, Pivot = Vector2.One, Offset = new(-56, -160), Size = new(536, 0), FitsHeight = true });
        claim.Add(new Column { Padding = new(40, 40, 40, 40), Spacing = 24 });
        var icon = claim.AddImage("Icon", null, new() { Size = new(96, 96) });
        return claim.Add(new ItemUnlockInfoWindow { icoItem = icon, nameItem = claim.AddParagraph("", Tone.Stamp), description = claim.AddParagraph("", Tone.Written) });
    }

    public void ShowItemInfo(ItemData item)
    {
        SetIcoImage(item.icon);
        (icoItem.IsGrey, icoItem.Tint) = (item.isLocked, item.isLocked ? new(0.3f, 0.28f, 0.34f) : Colour.White);
        nameItem.Text = item.isLocked ? "" : LocalizationManager.GetText(item.nameId);
        description.Text = LocalizationManager.GetText(item.isLocked ? 503 : item.descriptionId);
    }

    public void SetIcoImage(Sprite? sprite) => (icoItem.Sprite, icoItem.Enabled, icoItem.KeepsShape) = (sprite, sprite != null, true);
}

/// <summary>The Casting Bench: the rarest things there are, those that were found first.</summary>
public sealed class UIItemUnlockScreen : BoardWindow, IScreenInit
{
    public SceneObject gridCommonSlot = null!;
    public UISelectionInputGroup slotsGroup = null!;
    public ItemUnlockInfoWindow infoWindow = null!;

    public static void Build(SceneObject it)
    {
        it.Add<OutOfTheDark>();
        it.AddDark();
        var panel = it.AddPanel(Rect.At(new(0.5f, 1), new(0, -32), new(1824, 936)));
        panel.AddTitle(752, Rect.At(new(0, 1), new(56, -40), new(1000, Font.Title.Capitals)));
        panel.AddLine(Rect.At(new(0, 1), new(56, -112), new(1712, 4)));
        var scroll = panel.AddScroll(Rect.At(new(0, 1), new(56, -160), new(1112, 720)));
        var grid = scroll.Content!.Object.AddElement("Things", new() { AnchorMin = new(0, 1), AnchorMax = Vector2.One, FitsHeight = true });
        grid.Add(new Grid { Cell = new(SlotFace.Size), Spacing = new(8) });
        scroll.Object.Add(new UIInputScrollFocusHelper { scrollRect = scroll });
        panel.AddWords(753, new() { AnchorMin = new(1, 0), AnchorMax = new(1, 0), Pivot = default, Offset = new(-592, 56), Size = new(536, 0), FitsHeight = true }, Tone.Second);
        it.Add(new UIItemUnlockScreen { gridCommonSlot = grid, infoWindow = ItemUnlockInfoWindow.Build(panel), slotsGroup = it.Add<UISelectionInputGroup>() });
    }

    /// <summary>The found ones first.</summary>
    public void Init()
    {
        var items = ItemTable.Items.Select(it => DataBaseManager.GetItem(it.Name)!).Where(it => ItemTable.TierOf(it) == "epic").OrderBy(it => it.isLocked);
        slotsGroup.InitSelectGroup([.. items.Select(it => UIUnlockItemInfo.Build(gridCommonSlot, it, SelectItem).Get<Selectable>()!)]);
    }

    public override void StartShow()
    {
        base.StartShow();
        UISoundsManager.Instance?.PlayPanel();
        slotsGroup.EnableGroup();
    }

    public override void Disable()
    {
        base.Disable();
        slotsGroup.DisableGroup(true);
    }

    public void SelectItem(ItemData item) => infoWindow.ShowItemInfo(item);
}
