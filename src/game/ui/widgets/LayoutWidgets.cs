namespace LanternsBelow;

/// <summary>Sets the line spacing of a text by its language.</summary>
public sealed class UITextLineSpacingHelper : Component
{
    public readonly record struct FonLineSpacing(GameLanguage font, float lineSpacing);

    public Label? text;
    public FonLineSpacing[] fonts = [];

    protected override void SwitchedOn()
    {
        text ??= Get<Label>();
        LocalizationManager.OnChangeLanguage += CheckLanguage;
        CheckLanguage();
    }

    protected override void SwitchedOff() => LocalizationManager.OnChangeLanguage -= CheckLanguage;

    void CheckLanguage()
    {
        int known = Array.FindIndex(fonts, it => it.font == LocalizationManager.currentLanguage);
        text?.LineSpacing = known < 0 ? 1 : fonts[known].lineSpacing;
    }
}

/// <summary>Keeps elements away from the round corners and the camera of a phone.</summary>
public sealed class UISafeAreaScaler : Component
{
    public Rect?[] screens = [];

    protected override void Wake()
    {
        foreach (var it in screens.OfType<Rect>())
            (it.AnchorMin, it.AnchorMax) = (Canvas.SafeArea.Min / Canvas.Screen.Size, Canvas.SafeArea.Max / Canvas.Screen.Size);
    }
}

/// <summary>Shows a picture without changing its proportions.</summary>
public sealed class UIAspectRatioImage : Component
{
    public Image? image;

    public void SetImage(Sprite? sprite)
    {
        image ??= Get<Image>();
        if (sprite == null || image == null) return;
        image.Sprite = sprite;
        image.KeepsShape = true;
    }
}

/// <summary>Makes the open list of a drop-down high enough for its options.</summary>
public sealed class UIResizeDropdown : Component
{
    public Rect content = null!, sourceItem = null!;
    public DropDown dropdown = null!;
    public float addHeight, most = float.PositiveInfinity;

    protected override void FirstFrame() => content.Size = new(content.Size.X, Math.Min(most, sourceItem.Height * dropdown.Options.Count + addHeight));
}
