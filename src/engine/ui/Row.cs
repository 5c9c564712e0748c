namespace Engine;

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
            float sum = Padding.Left + Padding.Right + Spacing * Math.Max(0, Children.Count - 1);
            foreach (var child in Children) sum += GetWidth(child);
            return sum;
        }
    }

    public override float GetPreferredHeight(float width)
    {
        float highest = 0;
        foreach (var child in Children) highest = Math.Max(highest, child.OwnHeight);
        return highest + Padding.Top + Padding.Bottom;
    }

    internal override float GetWidth(Rect child)
    {
        float width = child.OwnWidth;
        if (IsEven) foreach (var other in Children) width = Math.Max(width, other.OwnWidth);
        return width;
    }

    internal override float GetHeight(Rect child) => child.AnchorMin.Y < child.AnchorMax.Y ? child.GetHeight(InnerHeight) : child.OwnHeight;

    private protected override void Place(Vector2 corner, Vector2 space)
    {
        float sum = Spacing * Math.Max(0, Children.Count - 1);
        foreach (var child in Children) sum += child.Width;
        corner.X += (space.X - sum) * Align.X;
        foreach (var child in Children)
        {
            child.Slot = corner + new Vector2(0, (space.Y - child.Height) * Align.Y);
            corner.X += child.Width + Spacing;
        }
    }
}
