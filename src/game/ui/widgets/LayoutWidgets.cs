using LanternsBelow.Localization;

namespace LanternsBelow;

/// <summary>Keeps screens inside what the display really shows.</summary>
public sealed class UISafeAreaScaler : Component
{
    public Rect?[] screens = [];

    protected override void Wake()
    {
        var (safe, whole) = (Canvas.SafeArea, Canvas.Screen.Size);
        foreach (var screen in screens)
            if (screen != null) (screen.AnchorMin, screen.AnchorMax) = (safe.Min / whole, safe.Max / whole);
    }
}

/// <summary>Chinese needs letters of its own size.</summary>
public sealed class UIChinaSizeTextHelper : Component
{
    public Label? text;
    public int size;

    GameLanguage? prevLanguage;
    float oldSize;
    bool oldResizeForBestFit;

    protected override void Wake()
    {
        text ??= Get<Label>();
        LocalizationManager.OnChangeLanguage += CheckLanguage;
        CheckLanguage();
    }

    protected override void Destroyed() => LocalizationManager.OnChangeLanguage -= CheckLanguage;

    void CheckLanguage()
    {
        var language = LocalizationManager.currentLanguage;
        if (text == null || prevLanguage == language) return;
        if (language == GameLanguage.Chinese)
        {
            (oldSize, oldResizeForBestFit) = (text.FontSize, text.ShrinksToFit);
            (text.FontSize, text.ShrinksToFit) = (size, false);
        }
        else if (prevLanguage == GameLanguage.Chinese) (text.FontSize, text.ShrinksToFit) = (oldSize, oldResizeForBestFit);
        prevLanguage = language;
    }
}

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

/// <summary>A window that grows by as much as its text is higher than at first.</summary>
public sealed class UIElasticWindow : Component
{
    public Rect window = null!, sourseSize = null!;

    float baseWindowWidth, baseSourceSizeWidth;
    bool isInit;

    public void CheckResiza()
    {
        Remember();
        window.Size = new(window.Size.X, baseWindowWidth + Math.Max(0, sourseSize.Height - baseSourceSizeWidth));
    }

    protected override void FirstFrame() => Remember();

    void Remember()
    {
        if (isInit) return;
        (isInit, baseWindowWidth, baseSourceSizeWidth) = (true, window.Height, sourseSize.Height);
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

/// <summary>As high as what is in it, when asked.</summary>
public sealed class UIResizeElementOfContent : Component
{
    public Vector2 Resize()
    {
        var rect = Get<Rect>()!;
        rect.Size = new(rect.Size.X, Object.Children.Where(it => it.Active).Sum(it => it.Get<Rect>()?.Height ?? 0));
        return rect.Extent;
    }
}

/// <summary>Makes one element as large as another, or nothing while that one is lower than a limit.</summary>
public sealed class UIResizeElement : Component
{
    public Rect source = null!, target = null!;
    public float yLowestLimit;

    protected override void LateFrame() => (target.Size, target.Offset) = source.Height < yLowestLimit ? (default, target.Offset) : (source.Extent, source.Offset);
}

/// <summary>Moves a slider along with a scroll view.</summary>
public sealed class UIScrollRectToSLider : Component
{
    public void SetRect(Vector2 rect)
    {
        var slider = Get<Slider>()!;
        slider.Value = slider.IsVertical ? rect.Y : rect.X;
    }
}

/// <summary>The scroll view sleeps while its canvas is hidden.</summary>
public sealed class UISCrollRectObserver : Component
{
    public Canvas canvas = null!;
    public Scroll scrollRect = null!;

    protected override void Frame() => scrollRect.Enabled = canvas.Enabled;
}

/// <summary>Another object is there while this one is.</summary>
public sealed class UIDuplicateActivateObject : Component
{
    public SceneObject targetObject = null!;

    protected override void SwitchedOn() => targetObject.Active = true;
    protected override void SwitchedOff() => targetObject.Active = false;
}
