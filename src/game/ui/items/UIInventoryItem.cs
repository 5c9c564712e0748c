namespace LanternsBelow;

/// <summary>An item in a slot on a screen. It can be clicked, double-clicked and dragged.</summary>
public sealed class UIInventoryItem : Component, IPress, IDrag
{
    const double timeDelayDoubleClick = 0.2; // seconds at most between two clicks
    const int IndexInSlot = 2; // among the slot's pictures: behind the marks of its rarity

    public ItemData data = null!;
    public UIInventoryItemSlot slot = null!;
    public Label itemNumber = null!;

    public Action<UIInventoryItem, IUIElementType> OnDrop = (_, _) => { };

    /// <summary>OnUse is called for a double click, OnKlick for a single one, both with the number of the slot.</summary>
    public Action<int> OnUse = _ => { }, OnKlick = _ => { };

    double timeLastClick;
    bool isDrag; // whether the last press has become a drag
    Vector2 offset; // of the pointer from its middle, while it is dragged

    public int currentSlot => slot.id;
    public int count { get; private set; } = 1;

    Rect Rect => field ??= Get<Rect>()!;

    public static UIInventoryItem Build(UIInventoryItemSlot slot, ItemData data)
    {
        var it = slot.Object.AddImage("Item", null, Rect.Fill());
        it.Colour = Colour.Clear;
        it.Object.MoveTo(IndexInSlot);
        var icon = it.Object.AddImage("Icon", data.icon, new() { Size = new(96, 96) });
        icon.KeepsShape = true;
        icon.TakesPointer = false;
        var number = it.Object.AddWords("", Rect.At(new(1, 0), new(-12, 12), new(80, Font.Text.Capitals)));
        number.Shadow = Tone.Ink;
        return it.Object.Add(new UIInventoryItem { data = data, slot = slot, itemNumber = number });
    }

    public void SetCount(int count)
    {
        this.count = count;
        itemNumber.Text = count > 1 ? count.ToString() : "";
    }

    /// <summary>Puts it back into its slot.</summary>
    public void ResetPositionAndSize()
    {
        if (Object.Parent == slot.Object) return;
        Object.SetParent(slot.Object, keepPlace: false);
        Object.MoveTo(IndexInSlot);
        Rect.AnchorMin = Vector2.Zero;
        Rect.AnchorMax = Vector2.One;
        Rect.Offset = default;
        Rect.Size = default;
        Get<Image>()!.TakesPointer = true;
    }

    public void Pressed(Key button, bool isDown)
    {
        if (button != Key.MouseLeft) return;
        if (isDown) isDrag = false;
        else if (!isDrag) ClickOnItem();
    }

    public void Dragged(Drag step, Vector2 place)
    {
        if (step == Drag.Start) Lift(place);
        else if (Object.Parent == slot.Object) return; // its screen was closed meanwhile
        else if (step == Drag.Move) Rect.Offset = place - offset;
        else LetGo(place);
    }

    void ClickOnItem()
    {
        bool isDoubleClick = Time.RealNow <= timeLastClick + timeDelayDoubleClick;
        timeLastClick = Time.RealNow;
        if (isDoubleClick) OnUse(currentSlot);
        else OnKlick(currentSlot);
    }

    /// <summary>Moves it above everything else on the screen, and lets the pointer find what lies under it.</summary>
    void Lift(Vector2 place)
    {
        isDrag = true;
        var centre = Rect.Centre;
        offset = place - centre;
        Object.SetParent(Object.GetAbove<Canvas>()!.Object, keepPlace: false);
        Rect.Anchor = Vector2.Zero;
        Rect.Offset = centre;
        Rect.Size = new(SlotFace.Size);
        Get<Image>()!.TakesPointer = false;
    }

    void LetGo(Vector2 place)
    {
        if (Pointer.Find<IUIElementType>(place) is { } target) OnDrop(this, target);
        if (this.Exists()) ResetPositionAndSize(); // it still exists if it could not be moved, or only a part of it
    }
}
