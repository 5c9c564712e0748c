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
    int changeOfSlots = -1, changeOfChildren = -1; // the counts of Canvas.Changes at which the slots were given and the children listed

    public Edges Padding { get; set => Canvas.Set(ref field, value); }

    /// <summary>Where the contents lie if there is more room than they need: (0, 1) is the upper left corner.</summary>
    public Vector2 Align { get; set => Canvas.Set(ref field, value); } = new(0, 1);

    public abstract float PreferredWidth { get; }
    public abstract float GetPreferredHeight(float width);

    internal abstract float GetWidth(Rect child);
    internal abstract float GetHeight(Rect child);

    /// <summary>Gives each child its slot in the area inside the padding.</summary>
    private protected abstract void Place(Vector2 corner, Vector2 space);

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

    private protected float InnerWidth => Math.Max(0, Get<Rect>()!.Width - Padding.Left - Padding.Right);
    private protected float InnerHeight => Math.Max(0, Get<Rect>()!.Height - Padding.Top - Padding.Bottom);

    internal void Arrange()
    {
        if (changeOfSlots == Canvas.Changes) return;
        Place(new(Padding.Left, Padding.Bottom), new(InnerWidth, InnerHeight));
        changeOfSlots = Canvas.Changes;
    }
}
