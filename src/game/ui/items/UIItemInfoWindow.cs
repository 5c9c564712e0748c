namespace LanternsBelow;

/// <summary>The label with the texts about the selected item of an inventory, and with the keys that do something with it.</summary>
public abstract class UIItemInfoWindow : Component
{
    const float Margin = 40;
    const float HoleWidth = 84; // the label has a hole at its right side
    const float SignWidth = 72;

    // heights are counted upwards from the upper edge of the panel, so those inside it are below 0
    const float BottomMargin = 20; // between the label and the lower edge of its panel
    const float MostRise = 28; // how far a long label may move up; otherwise it gets a shorter text

    /// <summary>The kinds that have a sign. An item that fits into slots of several kinds has the first one's.</summary>
    static readonly InventorySlotType[] Kinds =
    [
        InventorySlotType.Head, InventorySlotType.Amulet, InventorySlotType.Weapon, InventorySlotType.Body, InventorySlotType.Legs, InventorySlotType.Special,
    ];

    public LocalInventoryUIManager inventoryUIWindow = null!; // the inventory that it belongs to, which carries out the actions
    public Label nameItem = null!, description = null!;
    public Image kind = null!; // the sign of the slot into which the item fits

    ItemAction[] actions = [];
    float top; // usual height of its upper edge

    /// <summary>What the player can do with the item in this slot, in the order of the hints.</summary>
    protected abstract IEnumerable<ItemAction> GetActions(ItemSlot slot);

    /// <summary>What is said before an item's text, such as its price.</summary>
    protected virtual string GetPreface(ItemData data) => "";

    /// <summary>The least height of the label's lower edge. A label that would reach further down moves up.</summary>
    protected virtual float Lowest => BottomMargin - Object.Parent!.Get<Rect>()!.Height;

    /// <summary>Lets a derived label show more about an item.</summary>
    protected virtual void ShowItem(ItemData? data) { }

    /// <summary>Builds a label. It grows downwards with its text, and upwards when it has reached the lower edge of the panel.</summary>
    public static T Build<T>(SceneObject above, Vector2 offset, float width) where T : UIItemInfoWindow, new()
    {
        var label = above.AddTag(new() { Anchor = new(0, 1), Pivot = new(0, 1), Offset = offset, Size = new(width, 0), FitsHeight = true });
        label.Add(new Column { Padding = new(Margin, 36, Margin, 24) });
        var window = new T
        {
            top = offset.Y,
            nameItem = label.AddWords("", new() { Pivot = new(0, 1), Size = new(width - Margin - HoleWidth - SignWidth, 0), FitsHeight = true }, Tone.Stamp),
            kind = AddKind(label),
        };
        label.AddLine(Rect.Across(size: new(0, 4)), Tone.PaperEdge);
        label.AddElement("Gap", new() { Size = new(0, 16) });
        window.description = label.AddParagraph("", Tone.Written);
        label.Add(window);
        label.Add(new ScreenKeys
        {
            Enabled = true, Use = () => window.Press(ActionDescriptionInputType.Use), Apply = () => window.Press(ActionDescriptionInputType.Apply),
            Space = () => window.Press(ActionDescriptionInputType.Space)
        });
        label.Active = false;
        return window;
    }

    /// <summary>Adds the sign of the kind to a label, beside its hole.</summary>
    public static Image AddKind(SceneObject label)
    {
        var kind = label.AddImage("Kind", null,
            new() { Anchor = Vector2.One, Pivot = Vector2.One, Offset = new(-100, -28), Size = new(44, 40), IsFree = true });
        kind.Tint = new(2.4f, 2.1f, 1.8f);
        return kind;
    }

    /// <summary>Shows the sign of the slot into which an item fits; none for items that are only carried, or fit into the belt.</summary>
    public static void ShowKind(Image kind, ItemData? data)
    {
        var place = data == null ? InventorySlotType.None : Array.Find(Kinds, it => Inventory.isEqualSlotType(data.slotType, it));
        kind.Enabled = place != InventorySlotType.None;
        if (kind.Enabled) kind.Sprite = Panels.Piece("kind_" + (data as WeaponData)?.subItemType switch
        {
            WeaponType.Melee => "blade",
            WeaponType.Magic => "candle",
            _ => place.ToString().ToLowerInvariant(),
        });
    }

    public void ShowInfo(ItemSlot itemSlot)
    {
        var data = itemSlot.item?.data;
        ShowKind(data);
        string name = LocalizationManager.GetText(data?.nameId ?? itemSlot.nameId);
        string preface = data == null ? "" : GetPreface(data);
        foreach (string text in ItemWords.AllOf(itemSlot)) // the longest first
        {
            Write(name, preface + text);
            bool hasRoom = Get<Rect>()!.Offset.Y <= top + MostRise;
            if (hasRoom) break;
        }
        ShowItem(data);
        Offer(data == null ? [] : [.. GetActions(itemSlot)]);
    }

    protected void ShowKind(ItemData? data)
    {
        ShowKind(kind, data);
        nameItem.Rect.Size = new(Get<Rect>()!.Size.X - Margin - HoleWidth - (kind.Enabled ? SignWidth : 0), 0);
    }

    protected void Write(string name, string text)
    {
        nameItem.Text = name;
        description.Text = text;
        var label = Get<Rect>()!;
        label.Offset = label.Offset with { Y = Math.Max(top, Lowest + label.Height) };
    }

    /// <summary>Makes these keys work from now on, and no others.</summary>
    protected void Offer(params ItemAction[] offered)
    {
        foreach (var action in actions) UIDescriptionInputPanel.instance?.HideDescriptions(action.hint);
        actions = offered;
        foreach (var action in actions) UIDescriptionInputPanel.instance?.ShowDescriptionsKey(action.hint);
    }

    void Press(ActionDescriptionInputType key) => Array.Find(actions, it => it.Key == key)?.Run();

    protected override void SwitchedOff() => Offer();
}
