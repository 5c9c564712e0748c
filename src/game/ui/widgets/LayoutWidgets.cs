using LanternsBelow.Localization;

namespace LanternsBelow;

/// <summary>Some letters need more air between their lines.</summary>
public sealed class UITextLineSpacingHelper : Component
{
    /// <summary>Which letters are drawn is up to the language.</summary>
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

/// <summary>A picture that keeps its shape.</summary>
public sealed class UIAspectRatioImage : Component
{
    public Image? image;

    public void SetImage(Sprite? sprite)
    {
        image ??= Get<Image>();
        if (sprite == null || image == null) return;
        (image.Sprite, image.KeepsShape) = (sprite, true);
    }
}

/// <summary>As high as all the words of a list, when it is first seen.</summary>
public sealed class UIResizeDropdown : Component
{
    public Rect content = null!, sourceItem = null!;
    public DropDown dropdown = null!;
    public float addHeight, most = float.PositiveInfinity;

    protected override void FirstFrame() => content.Size = new(content.Size.X, Math.Min(most, sourceItem.Height * dropdown.Options.Count + addHeight));
}
