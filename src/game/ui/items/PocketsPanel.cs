namespace LanternsBelow;

/// <summary>The right side of a <see cref="PocketsScreen"/>: what the hero wears, his bag, his money, and his mind.</summary>
public sealed record PocketsPanel(SceneObject panel, SceneObject worn, SceneObject bag, UIMoneyAndInvestigate money, UIMindView mind)
{
    public static PocketsPanel Build(SceneObject screen)
    {
        var panel = screen.AddPanel(Rect.At(Vector2.One, new(-48, -32), new(888, 936)));
        panel.Add(new UIElemetType { Type = UIElementTypes.UIBackground });
        panel.AddTitle(Texts.PocketsTitle, Rect.At(new(0, 1), new(56, -56), new(420, 48)));
        panel.AddLine(Rect.At(new(0, 1), new(56, -408), new(776, 4)));
        return new(panel, AddSlots("Worn", -160, 6), AddSlots("Bag", -428, 5), UIMoneyAndInvestigate.Build(panel, new(-56, -60)),
            UIMindView.Build(panel, new(0, 1), new(656, -428)));

        SceneObject AddSlots(string name, float y, int columns)
        {
            var grid = panel.AddElement(name, Rect.At(new(0, 1), new(56, y), new(columns * 120 - 8, 0)));
            grid.Add(new Grid { Cell = new(SlotFace.Size), Spacing = new(8), Columns = columns });
            grid.Get<Rect>()!.FitsHeight = true;
            return grid;
        }
    }

    /// <summary>Makes the slots for worn items, which depend on the hero.</summary>
    public UIInventoryItemSlot[] PlaceWorn(Inventory pockets) =>
    [
        .. from it in pockets.equipmentSlots
           let kind = it.slotType is InventorySlotType.Key or InventorySlotType.Belt ? null : it.slotType.ToString().ToLowerInvariant()
           select UIInventoryItemSlot.Build(worn, new(), kind),
    ];
}
