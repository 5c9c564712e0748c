namespace LanternsBelow;

/// <summary>A picture that drifts from one place to another, again and again.</summary>
public sealed class UICloudController : Component
{
    public Rect? rcTransform;
    public Vector2 startPosition, finishPosition;
    public float speed = 8;

    /// <summary>Builds a cloud. The night wind takes it to the left, out of the picture, and brings another.</summary>
    /// <param name="at">where it is first, in pixels from the upper left corner</param>
    public static void Build(SceneObject sky, Vector2 at)
    {
        var cloud = Sheet.Load("interface/front").Sprites["cloud"];
        var image = sky.AddImage("Cloud", cloud, Panels.Pixels(at.X, at.Y, cloud.Width, cloud.Height));
        float height = image.Rect.Offset.Y;
        image.Object.Add(new UICloudController { startPosition = new(Canvas.Screen.Size.X, height), finishPosition = new(-cloud.Width * Canvas.Pixel, height) });
    }

    protected override void Wake() => rcTransform ??= Get<Rect>();

    protected override void Frame()
    {
        rcTransform!.Offset = rcTransform.Offset.Towards(finishPosition, speed * Time.Step);
        if (rcTransform.Offset == finishPosition) rcTransform.Offset = startPosition;
    }
}

/// <summary>Shows pictures in turn, by the clock on the wall.</summary>
public sealed class UIImageAnimation : Component
{
    public Sprite[] sprites = [];
    public float timeDelay = 0.25f;
    public bool isRandomStartIndex, isCallFinishAnimation;
    public Action OnFinishAnimation = () => { };

    Image _renderer = null!;
    int currentSprite;
    double lastTime;

    protected override void FirstFrame()
    {
        _renderer = Get<Image>()!;
        currentSprite = isRandomStartIndex ? Rng.Int(0, sprites.Length) : 0;
        lastTime = Time.RealNow;
        _renderer.Sprite = sprites[currentSprite];
    }

    protected override void Frame()
    {
        if (Time.RealNow - lastTime < timeDelay) return;
        lastTime = Time.RealNow;
        if (++currentSprite >= sprites.Length)
        {
            currentSprite = 0;
            if (isCallFinishAnimation) OnFinishAnimation();
        }
        _renderer.Sprite = sprites[currentSprite];
    }
}

/// <summary>Counts a click soon after another as a double one.</summary>
public sealed class UIDoubleClickButton : Component
{
    public Action OnDoubleClick = () => { };
    public float waitSecondClickTime = 0.3f;

    float latTimeClicked = float.NegativeInfinity;

    public void OnClick()
    {
        if (Time.Now < latTimeClicked + waitSecondClickTime) OnDoubleClick();
        else latTimeClicked = (float)Time.Now;
    }
}

/// <summary>A quotation that writes itself, also while the game is paused. Its lines stand still meanwhile.</summary>
public sealed class CitationDisplayManager : Component
{
    const float TypeSpeed = 0.02f;
    const int LettersInAStroke = 4; // nobody types as fast as it is written

    public Label citation = null!;

    readonly AudioClip[] keySounds = AudioClip.LoadTakes("effects/typewriter");

    public IEnumerator<Wait> ShowCitationTypewrite(string text)
    {
        (citation.Text, citation.VisibleLetters) = (text, 0);
        for (var typewriter = new Typewriter(text, TypeSpeed); !typewriter.complete;)
        {
            if (typewriter.DisplayChar() && ++citation.VisibleLetters % LettersInAStroke == 0)
                UISoundsManager.Instance?.PlayUISound(UISoundClipType.None, SoundManager.GetRandomClip(keySounds));
            yield return Wait.Frame;
        }
        citation.VisibleLetters = int.MaxValue;
    }
}
