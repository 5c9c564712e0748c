namespace LanternsBelow;

/// <summary>The key hints at the bottom of the screen: all that screens and groups of controls have added. On touch screens they are buttons.</summary>
public sealed class UIDescriptionInputPanel : Component
{
    const float Margin = 48; // at the right, and between two hints

    /// <summary>The right end of the hints, counted from the lower right corner of the screen.</summary>
    public static readonly Vector2 Corner = new(-Margin, 28);

    static readonly Vector2 BesideWeapon = new(-440, 24); // the same on the battle screen, whose lower right corner shows the weapon

    public SceneObject contentList = null!;
    public Image? background; // a plate behind the hints on the battle screen

    readonly List<UIDescriptionInputKey> pool = [];
    readonly Dictionary<DesciptionKey, UIDescriptionInputKey> activeDescriptions = new(10);
    Vector2 corner = Corner; // where the present screen wants them

    public static UIDescriptionInputPanel? instance { get => field.Living(); private set; }

    public bool IsEmpty => activeDescriptions.Count == 0;

    UIDescriptionInputKey getDescriptionItem => pool.FindOrAdd(it => !it.Whole.Active, () => UIDescriptionInputKey.Build(contentList));

    static bool IsTouch => GlobalInputManager.currentInputDeviceType == InputDeviceType.Touch;
    static bool IsOverWorld => GameplayUIView.Inst is { screen.isShow: true, isActive: true };

    public static void Build(SceneObject it)
    {
        var list = it.AddElement("Hints", Rect.At(new(1, 0), Corner, new(0, UIDescriptionInputKey.CapHeight)));
        list.Get<Rect>()!.FitsWidth = true;
        list.Add(new Row { Spacing = Margin });
        var plate = list.AddImage("Plate", Panels.Piece("speech"), Rect.Fill(new(32, 24)));
        plate.Rect.IsFree = true;
        plate.Border = 3;
        it.Add(new UIDescriptionInputPanel { contentList = list, background = plate });
    }

    protected override void Wake() => instance = this;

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

    /// <summary>Places the hints anew, since another screen may have opened or closed.</summary>
    protected override void LateFrame()
    {
        if (IsEmpty) return;
        Place();
        CheckBackgoundImage();
    }

    void Place()
    {
        var place = contentList.Get<Rect>()!;
        place.Offset = IsOverWorld && !IsTouch ? BesideWeapon : corner;
        place.Size = new(0, IsTouch ? UIDescriptionInputKey.TouchHeight : UIDescriptionInputKey.CapHeight);
        contentList.Get<Row>()!.Spacing = IsTouch ? Margin / 2 : Margin;
    }

    /// <summary>Shows the plate where it is needed: buttons for fingers can be read without one.</summary>
    public void CheckBackgoundImage() => background?.Enabled = !IsEmpty && IsOverWorld && !IsTouch;
}
