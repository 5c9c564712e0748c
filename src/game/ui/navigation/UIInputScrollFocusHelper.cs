namespace LanternsBelow;

/// <summary>Keeps the selected row of a scroll view in sight.</summary>
public sealed class UIInputScrollFocusHelper : Component
{
    const float fixOffsetPadding = 10;

    public Scroll scrollRect = null!;
    public Image? indecatorSelectScrollRect;
    public float paddingUp, paddingDown;
    public float moveSpeed = 10;

    /// <summary>The distance from the target at which the movement ends, as a part of the whole way.</summary>
    public float cof = 0.001f;

    public bool isMove { get; private set; }
    public float targetPos { get; private set; }

    public void CheckSelectedSceneObject(SceneObject? selected)
    {
        bool isRow = selected != null && scrollRect.Content is { } content && selected != content.Object && selected.IsWithin(content.Object);
        if (isRow) MoveContent(selected!);
        indecatorSelectScrollRect?.Enabled = isRow;
    }

    public void MoveContent(SceneObject selected)
    {
        if (selected.Get<Rect>() is not { } row || scrollRect.Content is not { } content) return;
        float view = scrollRect.Get<Rect>()!.Height, hidden = content.Height - view, y = content.Offset.Y;
        float top = content.Height - content.ToLocal(row.Area.Max).Y, bottom = top + row.Height;
        float offset;
        if (top < y) offset = top - paddingUp;
        else if (bottom > y + view) offset = bottom - view + paddingDown;
        else return;
        if (hidden <= 0) return;
        isMove = true;
        targetPos = Math.Clamp(1 - offset / hidden, 0, 1);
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
