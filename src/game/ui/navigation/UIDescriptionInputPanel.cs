namespace LanternsBelow;

/// <summary>The key hints at the bottom of the screen: all that screens and groups of controls have added. On touch screens they are buttons.</summary>
public sealed class UIDescriptionInputPanel : Component
{
    const float Margin = 48;

    /// <summary>The right end of the hints, counted from the lower right corner of the screen.</summary>
    public static readonly Vector2 Corner = new(-Margin, 28);

    static readonly Vector2 BesideWeapon = new(-440, 24); // right end of the hints on the battle screen, whose lower right corner shows the weapon

    public SceneObject contentList = null!;

    /// <summary>A plate behind the hints on the battle screen. Buttons for fingers need none.</summary>
    public Image? background;

    Vector2 corner = Corner;
    readonly List<UIDescriptionInputKey> pool = [];
    readonly Dictionary<DesciptionKey, UIDescriptionInputKey> activeDescriptions = new(10);

    public static UIDescriptionInputPanel? instance { get => field.Living(); private set; }

    public bool IsEmpty => activeDescriptions.Count == 0;

    UIDescriptionInputKey getDescriptionItem => pool.FindOrAdd(it => !it.Whole.Active, () => UIDescriptionInputKey.Build(contentList));

    public static void Build(SceneObject it)
    {
        var list = it.AddElement("Hints", new() { Anchor = new(1, 0), Pivot = new(1, 0), Offset = Corner, Size = new(0, 52), FitsWidth = true });
        list.Add(new Row { Spacing = Margin });
        var plate = list.AddImage("Plate", Panels.Piece("speech"),
            new() { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One, Size = new(32, 24), IsFree = true });
        plate.Border = 3;
        it.Add(new UIDescriptionInputPanel { contentList = list, background = plate });
    }

    public void ShowDescriptionsKey(params ReadOnlySpan<DesciptionKey?> descriptions)
    {
        Place();
        foreach (var hint in descriptions)
        {
            if (hint == null || activeDescriptions.ContainsKey(hint)) continue;
            var row = getDescriptionItem;
            row.Whole.Active = true;
            row.SetDescription(hint);
            activeDescriptions[hint] = row;
        }
        CheckBackgoundImage();
    }

    public void HideDescriptions(params ReadOnlySpan<DesciptionKey?> descriptions)
    {
        foreach (var hint in descriptions)
            if (hint != null && activeDescriptions.Remove(hint, out var row)) row.Whole.Active = false;
        CheckBackgoundImage();
    }

    public void HideAllDescriptions() => HideDescriptions([.. activeDescriptions.Keys]);

    /// <summary>Moves the hints, for a screen with a panel in the lower right corner. When it closes, it has to move them back.</summary>
    public void MoveTo(Vector2 corner)
    {
        this.corner = corner;
        Place();
    }

    static bool IsOverWorld => GameplayUIView.Inst is { screen.isShow: true, isActive: true };

    void Place()
    {
        bool isTouch = GlobalInputManager.currentInputDeviceType == InputDeviceType.Touch;
        contentList.Get<Rect>()!.Offset = !isTouch && IsOverWorld ? BesideWeapon : corner;
        contentList.Get<Rect>()!.Size = new(0, isTouch ? UIDescriptionInputKey.TouchHeight : UIDescriptionInputKey.CapHeight);
        contentList.Get<Row>()!.Spacing = isTouch ? Margin / 2 : Margin;
    }

    /// <summary>Places the hints anew, since another screen may have opened or closed.</summary>
    protected override void LateFrame()
    {
        if (activeDescriptions.Count == 0) return;
        Place();
        CheckBackgoundImage();
    }

    public void CheckBackgoundImage() =>
        background?.Enabled = activeDescriptions.Count > 0 && IsOverWorld && GlobalInputManager.currentInputDeviceType != InputDeviceType.Touch;

    protected override void Wake() => instance = this;
}
