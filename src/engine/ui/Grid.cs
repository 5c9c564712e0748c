namespace Engine;

/// <summary>Places its children in equal cells, line by line from the upper left.</summary>
public sealed class Grid : Layout
{
    public Vector2 Cell { get; set => Canvas.Set(ref field, value); } = new(100);
    public Vector2 Spacing { get; set => Canvas.Set(ref field, value); }

    /// <summary>How many stand in a line; 0 for as many as there is room for.</summary>
    public int Columns { get; set => Canvas.Set(ref field, value); }

    int GetColumns(float width) => Columns > 0 ? Columns : Math.Max(1, (int)((width + Spacing.X + 0.01f) / (Cell.X + Spacing.X)));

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
        int columns = GetColumns(width - Padding.Left - Padding.Right), lines = (Children.Count + columns - 1) / columns;
        return lines * Cell.Y + Math.Max(0, lines - 1) * Spacing.Y + Padding.Top + Padding.Bottom;
    }

    internal override float GetWidth(Rect child) => Cell.X;
    internal override float GetHeight(Rect child) => Cell.Y;

    private protected override void Place(Vector2 corner, Vector2 space)
    {
        int columns = GetColumns(space.X), lines = (Children.Count + columns - 1) / columns, used = Math.Min(columns, Children.Count);
        var step = Cell + Spacing;
        var all = new Vector2(used, lines) * step - Spacing;
        var first = corner + (space - all) * Align + new Vector2(0, all.Y - Cell.Y); // the lower left corner of the first cell, which is above
        for (int i = 0; i < Children.Count; i++) Children[i].Slot = first + new Vector2(i % columns, -(i / columns)) * step;
    }
}
