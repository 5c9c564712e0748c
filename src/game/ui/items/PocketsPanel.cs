namespace LanternsBelow;

/// <summary>The hero's side of a screen for two: his bag and, where he may hand over what he wears, that as well.</summary>
public sealed record PocketsPanel(SceneObject panel, SceneObject worn, SceneObject bag, UIMoneyAndInvestigate money)
{
    const int Columns = 6;

    public static PocketsPanel Build(SceneObject screen, bool hasWorn)
    {
        var panel = screen.AddPanel(Rect.At(Vector2.One, new(-48, -32), new(888, 936)));
        panel.Add(new UIElemetType { Type = UIElementTypes.UIBackground });
        panel.AddTitle(Texts.PocketsTitle, Rect.At(new(0, 1), new(56, -56), new(420, 48)));
        var worn = AddSlots("Worn", -160);
        worn.Active = hasWorn;
        if (hasWorn) panel.AddLine(Rect.At(new(0, 1), new(56, -408), new(776, 4)));
        return new(panel, worn, AddSlots("Bag", hasWorn ? -428 : -160), UIMoneyAndInvestigate.Build(panel, new(-56, -60)));

        SceneObject AddSlots(string name, float y)
        {
            var grid = panel.AddElement(name, Rect.At(new(0, 1), new(80, y), new(Columns * 120 - 8, 0)));
            grid.Add(new Grid { Cell = new(SlotFace.Size), Spacing = new(8), Columns = Columns });
            grid.Get<Rect>()!.FitsHeight = true;
            return grid;
        }
    }

    /// <summary>
    /// Makes a place for each thing that can be worn, when the hero is known. Where he keeps on what he wears, only the belt is seen, with the bag.
    /// </summary>
    public UIInventoryItemSlot[] PlaceWorn(Inventory pockets) =>
    [
        .. from it in pockets.equipmentSlots
           let place = !worn.Active && it.slotType == InventorySlotType.Belt ? bag : worn
           select UIInventoryItemSlot.Build(place, new(), it.slotType == InventorySlotType.Key ? null : it.slotType.ToString().ToLowerInvariant()),
    ];
}
