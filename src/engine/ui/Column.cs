namespace Engine;

/// <summary>Places its children one below the other, from above.</summary>
public sealed class Column : Layout
{
    public float Spacing { get; set => Canvas.Set(ref field, value); }

    public override float PreferredWidth
    {
        get
        {
            float widest = 0;
            foreach (var child in Children) widest = Math.Max(widest, child.OwnWidth);
            return widest + Padding.Left + Padding.Right;
        }
    }

    public override float GetPreferredHeight(float width)
    {
        float sum = Padding.Top + Padding.Bottom + Spacing * Math.Max(0, Children.Count - 1);
        foreach (var child in Children) sum += child.OwnHeight;
        return sum;
    }

    internal override float GetWidth(Rect child) => child.AnchorMin.X < child.AnchorMax.X ? child.GetWidth(InnerWidth) : child.OwnWidth;
    internal override float GetHeight(Rect child) => child.OwnHeight;

    private protected override void Place(Vector2 corner, Vector2 space)
    {
        float sum = Spacing * Math.Max(0, Children.Count - 1);
        foreach (var child in Children) sum += child.Height;
        float top = corner.Y + sum + (space.Y - sum) * Align.Y;
        foreach (var child in Children)
        {
            child.Slot = new(corner.X + (space.X - child.Width) * Align.X, top - child.Height);
            top -= child.Height + Spacing;
        }
    }
}
