namespace LanternsBelow;

/// <summary>An entry of the Register: an item, which is grey until a hero finds it.</summary>
public sealed class UIInfoBoardItem : Component, ISelect
{
    public Image frame = null!, image = null!;
    public ItemData item = null!;

    /// <summary>The hero who can find the item.</summary>
    public HeroType type = HeroType.None;

    /// <summary>The zone in which he can find it.</summary>
    public ZoneConfigResources? zone;

    public static event Action<UIInfoBoardItem>? OnSelectItem;

    public bool isOpen => item.isFound;

    public static UIInfoBoardItem Build(SceneObject page, Vector2 offset, ItemData item, HeroType type, ZoneConfigResources? place)
    {
        var frame = page.AddImage("Entry", Panels.Piece("entry"), Rect.At(new(0, 1), offset, new(SlotFace.Size)));
        frame.Border = 5;
        var icon = frame.Object.AddImage("Icon", item.icon, new() { Size = new(96, 96) });
        icon.KeepsShape = true;
        var slot = new UIInfoBoardItem { frame = frame, image = icon, item = item, type = type, zone = place };
        frame.Object.Add<Button>().AddSounds();
        return frame.Object.Add(slot);
    }

    public void UpdateImageState()
    {
        image.IsGrey = !isOpen;
        SetSelectSlot(false);
    }

    /// <summary>Shows the entry as selected or not. The board then shows the texts about the selected one.</summary>
    public void SetSelectSlot(bool isActive)
    {
        string piece = isOpen ? "entry_found" : "entry";
        frame.Sprite = Panels.Piece(isActive ? "entry_selected" : piece);
        if (isActive) OnSelectItem?.Invoke(this);
    }

    public void Selected(bool isSelected) => SetSelectSlot(isSelected);
}
