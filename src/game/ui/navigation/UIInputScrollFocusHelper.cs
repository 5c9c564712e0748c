namespace LanternsBelow;

/// <summary>Keeps the selected row of a scroll view in sight.</summary>
public sealed class UIInputScrollFocusHelper : Component
{
    const float fixOffsetPadding = 10; // added to the margins of the content

    public Scroll scrollRect = null!;
    public Image? indecatorSelectScrollRect; // seen while a row of this view is selected
    public float paddingUp, paddingDown; // what is seen above or below the selected row

    // The movement. The way from one end of the content to the other counts as 1
    public float moveSpeed = 10; // a second
    public float cof = 0.001f; // the distance from the target at which it ends
    public bool isMove { get; private set; }
    public float targetPos { get; private set; } // 1 at the top

    public void CheckSelectedSceneObject(SceneObject? selected)
    {
        bool isRow = selected != null && scrollRect.Content is { } content && selected != content.Object && selected.IsWithin(content.Object);
        if (isRow) MoveContent(selected!);
        indecatorSelectScrollRect?.Enabled = isRow;
    }

    /// <summary>Starts to scroll to a row, unless all of it is in view.</summary>
    public void MoveContent(SceneObject selected)
    {
        if (selected.Get<Rect>() is not { } row || scrollRect.Content is not { } content) return;
        // all places are counted downwards from the upper edge of the content
        float view = scrollRect.Get<Rect>()!.Height, hidden = content.Height - view;
        if (hidden <= 0) return;
        float seenTop = content.Offset.Y, seenBottom = seenTop + view;
        float top = content.Height - content.ToLocal(row.Area.Max).Y, bottom = top + row.Height;
        float wantedTop;
        if (top < seenTop) wantedTop = top - paddingUp;
        else if (bottom > seenBottom) wantedTop = bottom - view + paddingDown;
        else return;
        isMove = true;
        targetPos = Math.Clamp(1 - wantedTop / hidden, 0, 1);
    }

    protected override void SwitchedOn()
    {
        scrollRect ??= Get<Scroll>()!;
        if (scrollRect.Content?.Get<Layout>() is { } layout)
        {
            paddingUp = layout.Padding.Top + fixOffsetPadding;
            paddingDown = layout.Padding.Bottom + fixOffsetPadding;
        }
        EventSystemSelectController.OnChangedSelect += CheckSelectedSceneObject;
        CheckSelectedSceneObject(Selection.Current?.Object);
        indecatorSelectScrollRect?.Enabled = false;
    }

    protected override void SwitchedOff() => EventSystemSelectController.OnChangedSelect -= CheckSelectedSceneObject;

    protected override void Frame()
    {
        if (!isMove) return;
        float at = scrollRect.Progress.Y, step = moveSpeed * Time.Step;
        scrollRect.Progress = scrollRect.Progress with { Y = MathF.Abs(targetPos - at) <= step ? targetPos : at + MathF.Sign(targetPos - at) * step };
        isMove = MathF.Abs(scrollRect.Progress.Y - targetPos) > cof;
    }
}
