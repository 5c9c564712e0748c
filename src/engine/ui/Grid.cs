namespace Engine;

/// <summary>Places its children in equal cells, line by line from the upper left.</summary>
public sealed class Grid : Layout
{
    public Vector2 Cell { get; set => Canvas.Set(ref field, value); } = new(100);
    public Vector2 Spacing { get; set => Canvas.Set(ref field, value); }

    /// <summary>How many stand in a line; 0 for as many as there is room for.</summary>
    public int Columns { get; set => Canvas.Set(ref field, value); }

    public override float PreferredWidth
    {
        get
        {
            int count = Columns > 0 ? Columns : Children.Count;
            return count * Cell.X + Math.Max(0, count - 1) * Spacing.X + Padding.Left + Padding.Right;
        }
    }

    public override float GetPreferredHeight(float width)
    {
        int lines = CountLines(CountColumns(width - Padding.Left - Padding.Right));
        return lines * Cell.Y + Math.Max(0, lines - 1) * Spacing.Y + Padding.Top + Padding.Bottom;
    }

    internal override float GetWidth(Rect child) => Cell.X;
    internal override float GetHeight(Rect child) => Cell.Y;

    private protected override void Place(Vector2 corner, Vector2 space)
    {
        int columns = CountColumns(space.X), usedColumns = Math.Min(columns, Children.Count);
        var step = Cell + Spacing; // from one cell to the next
        var size = new Vector2(usedColumns, CountLines(columns)) * step - Spacing;
        var firstCell = corner + (space - size) * Align + new Vector2(0, size.Y - Cell.Y); // its lower left corner; it is the upper left cell
        for (int i = 0; i < Children.Count; i++) Children[i].Slot = firstCell + new Vector2(i % columns, -(i / columns)) * step;
    }

    int CountColumns(float width)
    {
        const float Rounding = 0.01f;
        return Columns > 0 ? Columns : Math.Max(1, (int)((width + Spacing.X + Rounding) / (Cell.X + Spacing.X)));
    }

    int CountLines(int columns) => (Children.Count + columns - 1) / columns; // rounded up
}
