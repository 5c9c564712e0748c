namespace LanternsBelow;

/// <summary>
/// The strip of key hints. It shows what all screens and groups together have asked for. For fingers, who often have no other way out, they are buttons.
/// </summary>
public sealed class UIDescriptionInputPanel : Component
{
    const float Margin = 48;

    /// <summary>Where the strip ends, seen from the lower right corner of the screen.</summary>
    public static readonly Vector2 Corner = new(-Margin, 28);

    /// <summary>Where the strip ends in a fight, when the corner belongs to the weapon.</summary>
    static readonly Vector2 BesideWeapon = new(-440, 24);

    public SceneObject contentList = null!;

    /// <summary>Lies under the hints where the world would shine through them.</summary>
    public Image? background;

    Vector2 corner = Corner;
    readonly List<UIDescriptionInputKey> pool = [];
    readonly Dictionary<DesciptionKey, UIDescriptionInputKey> activeDescriptions = new(10);

    public static UIDescriptionInputPanel? instance { get => field.Living(); private set; }

    public bool IsEmpty => activeDescriptions.Count == 0;

    UIDescriptionInputKey getDescriptionItem
    {
        get
        {
            if (pool.Find(it => !it.Row.Active) is { } free) return free;
            var row = UIDescriptionInputKey.Build(contentList);
            pool.Add(row);
            return row;
        }
    }

    public static void Build(SceneObject it)
    {
        var list = it.AddElement("Hints",
            new() { AnchorMin = new(1, 0), AnchorMax = new(1, 0), Pivot = new(1, 0), Offset = Corner, Size = new(0, 52), FitsWidth = true });
        list.Add(new Row { Spacing = Margin });
        var plate = list.AddImage("Plate", Panels.Piece("speech"),
            new() { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One, Size = new(32, 24), IsFree = true });
        plate.Border = 3;
        plate.TakesPointer = false;
        it.Add(new UIDescriptionInputPanel { contentList = list, background = plate });
    }

    public void ShowDescriptionsKey(params ReadOnlySpan<DesciptionKey?> descriptions)
    {
        Place();
        foreach (var hint in descriptions)
        {
            if (hint == null || activeDescriptions.ContainsKey(hint)) continue;
            var row = getDescriptionItem;
            row.Row.Active = true;
            row.SetDescription(hint);
            activeDescriptions[hint] = row;
        }
        CheckBackgoundImage();
    }

    public void HideDescriptions(params ReadOnlySpan<DesciptionKey?> descriptions)
    {
        foreach (var hint in descriptions)
            if (hint != null && activeDescriptions.Remove(hint, out var row)) row.Row.Active = false;
        CheckBackgoundImage();
    }

    public void HideAllDescriptions() => HideDescriptions([.. activeDescriptions.Keys]);

    /// <summary>Moves the strip, for a screen that has a panel in that corner. It moves it back when it goes.</summary>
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

    /// <summary>Places the strip anew, since a hint of the world may have come while another screen was open.</summary>
    protected override void LateFrame()
    {
        if (activeDescriptions.Count == 0) return;
        Place();
        CheckBackgoundImage();
    }

    public void CheckBackgoundImage() => background?.Enabled = activeDescriptions.Count > 0 && IsOverWorld;

    protected override void Wake() => instance = this;
}
