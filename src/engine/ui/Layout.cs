namespace Engine;

/// <summary>What a layout keeps free at its sides.</summary>
public readonly record struct Edges(float Left, float Top, float Right, float Bottom)
{
    public static implicit operator Edges(float all) => new(all, all, all, all);
}

/// <summary>
/// Places the elements directly below it one after the other. Those switched off take no room. An element whose anchors span the width (or,
/// in a row, the height) is as wide (or high) as there is room. While a layout is off, its children go by their own anchors.
/// </summary>
public abstract class Layout : Component, IContent
{
    readonly List<Rect> children = [];
    int changeOfSlots = -1, changeOfChildren = -1;

    public Edges Padding { get; set => Canvas.Set(ref field, value); }

    /// <summary>Where the contents lie if there is more room than they need: (0, 1) is the upper left corner.</summary>
    public Vector2 Align { get; set => Canvas.Set(ref field, value); } = new(0, 1);

    public abstract float PreferredWidth { get; }
    public abstract float GetPreferredHeight(float width);

    internal abstract float GetWidth(Rect child);
    internal abstract float GetHeight(Rect child);

    /// <summary>Gives each child its slot; room is what is left inside the padding.</summary>
    private protected abstract void Place(Vector2 corner, Vector2 room);

    private protected List<Rect> Children
    {
        get
        {
            if (changeOfChildren == Canvas.Changes) return children;
            children.Clear();
            for (int i = 0; i < Object.Children.Count; i++)
                if (Object.Children[i] is { Active: true } child && child.Get<Rect>() is { IsFree: false } rect) children.Add(rect);
            changeOfChildren = Canvas.Changes;
            return children;
        }
    }

    private protected float RoomX => Math.Max(0, Get<Rect>()!.Width - Padding.Left - Padding.Right);
    private protected float RoomY => Math.Max(0, Get<Rect>()!.Height - Padding.Top - Padding.Bottom);

    internal void Arrange()
    {
        if (changeOfSlots == Canvas.Changes) return;
        Place(new(Padding.Left, Padding.Bottom), new(RoomX, RoomY));
        changeOfSlots = Canvas.Changes;
    }
}

/// <summary>Places its children side by side, from the left.</summary>
public sealed class Row : Layout
{
    public float Spacing { get; set => Canvas.Set(ref field, value); }

    /// <summary>Makes all children as wide as the widest.</summary>
    public bool IsEven { get; set => Canvas.Set(ref field, value); }

    public override float PreferredWidth
    {
        get
        {
            float sum = 0, widest = 0;
            foreach (var child in Children) (sum, widest) = (sum + child.GetWidth(0), Math.Max(widest, child.GetWidth(0)));
            return (IsEven ? widest * Children.Count : sum) + Spacing * Math.Max(0, Children.Count - 1) + Padding.Left + Padding.Right;
        }
    }

    public override float GetPreferredHeight(float width)
    {
        float highest = 0;
        foreach (var child in Children) highest = Math.Max(highest, child.GetHeight(0));
        return highest + Padding.Top + Padding.Bottom;
    }

    internal override float GetWidth(Rect child)
    {
        float width = child.GetWidth(0);
        if (IsEven) foreach (var other in Children) width = Math.Max(width, other.GetWidth(0));
        return width;
    }

    internal override float GetHeight(Rect child) => child.GetHeight(child.AnchorMin.Y < child.AnchorMax.Y ? RoomY : 0);

    private protected override void Place(Vector2 corner, Vector2 room)
    {
        float sum = Spacing * Math.Max(0, Children.Count - 1);
        foreach (var child in Children) sum += child.Width;
        corner.X += (room.X - sum) * Align.X;
        foreach (var child in Children)
        {
            child.Slot = corner + new Vector2(0, (room.Y - child.Height) * Align.Y);
            corner.X += child.Width + Spacing;
        }
    }
}

/// <summary>Places its children one below the other, from above.</summary>
public sealed class Column : Layout
{
    public float Spacing { get; set => Canvas.Set(ref field, value); }

    public override float PreferredWidth
    {
        get
        {
            float widest = 0;
            foreach (var child in Children) widest = Math.Max(widest, child.GetWidth(0));
            return widest + Padding.Left + Padding.Right;
        }
    }

    public override float GetPreferredHeight(float width)
    {
        float sum = Padding.Top + Padding.Bottom + Spacing * Math.Max(0, Children.Count - 1);
        foreach (var child in Children) sum += child.GetHeight(0);
        return sum;
    }

    internal override float GetWidth(Rect child) => child.GetWidth(child.AnchorMin.X < child.AnchorMax.X ? RoomX : 0);
    internal override float GetHeight(Rect child) => child.GetHeight(0);

    private protected override void Place(Vector2 corner, Vector2 room)
    {
        float sum = Spacing * Math.Max(0, Children.Count - 1);
        foreach (var child in Children) sum += child.Height;
        float top = corner.Y + sum + (room.Y - sum) * Align.Y;
        foreach (var child in Children)
        {
            child.Slot = new(corner.X + (room.X - child.Width) * Align.X, top - child.Height);
            top -= child.Height + Spacing;
        }
    }
}

/// <summary>Places its children in equal cells, line by line from the upper left.</summary>
public sealed class Grid : Layout
{
    public Vector2 Cell { get; set => Canvas.Set(ref field, value); } = new(100);
    public Vector2 Spacing { get; set => Canvas.Set(ref field, value); }

    /// <summary>How many stand in a line; 0 for as many as there is room for.</summary>
    public int Columns { get; set => Canvas.Set(ref field, value); }

    int GetColumns(float room) => Columns > 0 ? Columns : Math.Max(1, (int)((room + Spacing.X + 0.01f) / (Cell.X + Spacing.X)));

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

    private protected override void Place(Vector2 corner, Vector2 room)
    {
        int columns = GetColumns(room.X), lines = (Children.Count + columns - 1) / columns, used = Math.Min(columns, Children.Count);
        var step = Cell + Spacing;
        var all = new Vector2(used, lines) * step - Spacing;
        var topLeft = corner + (room - all) * Align + new Vector2(0, all.Y - Cell.Y);
        for (int i = 0; i < Children.Count; i++) Children[i].Slot = topLeft + new Vector2(i % columns, -(i / columns)) * step;
    }
}
