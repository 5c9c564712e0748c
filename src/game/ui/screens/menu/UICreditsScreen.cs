namespace LanternsBelow;

/// <summary>The credits. The text scrolls up while some musicians play beside it, and pictures of the named people appear at the bottom.</summary>
public sealed class UICreditsScreen : Component
{
    /// <summary>A musician, with the seconds since the beginning at which he appears, starts playing, stops, and vanishes.</summary>
    public sealed record MusicianProperty(float showTime, float startPlayTime, float idleTime, float hideTime, UIFigure image, string play);

    public Rect creditsGroup = null!;
    public Label messageView = null!;
    public int textId = Texts.CompanyOfFewPeople;
    public float scrollSpeed = 40, waitBeforeScroll = 1.5f;
    public List<MusicianProperty> musicians = [];
    public Image[] found = [];
    public AudioClip music = null!;

    const float FirstPicture = 14, NextPicture = 1.5f; // seconds until the first picture appears, and from one to the next
    const int PictureCount = 9;

    ScreenKeys keys = null!;
    float creditsHeight, start;
    double startTime;
    bool isFinished;

    public static readonly Template Template = new("UI/CreditsScreen", it =>
    {
        it.Add(new Canvas { Order = CanvasOrder.CreatedScreen });
        it.AddImage("Stage", Sheet.Load("interface/front").Sprites["stage"], Rect.Fill());
        var wall = it.AddElement("Wall", Panels.Pixels(200, 0, 260, 166));
        wall.Add<Viewport>();
        var group = wall.AddElement("Credits", Rect.Across(new(0, -200)));
        group.Add(new Column { Spacing = 72 });
        group.AddTitle(Texts.LanternsBelow, Rect.Across(size: new(0, 48)));
        var screen = new UICreditsScreen { creditsGroup = group.Get<Rect>()!, messageView = group.AddParagraph(""), music = AudioClip.Load("music/credits") };
        UIFigure Add(string who, float x, float y) => UIFigure.Build(it, who, x, y);
        screen.musicians =
        [
            new(1, 4, 46, 60, Add("piper", 66, 168), "IdleSpecial"), new(6, 9, 44, 60, Add("cassilda", 124, 169), "Cast"),
            new(12, 14, 42, 60, Add("yellowking", 96, 179), "Talk"), new(26, 29, 90, 95, Add("tilly", 170, 184), "IdleSpecial"),
        ];
        var pictures = Sheet.Load("interface/found").Sprites;
        screen.found = [.. Enumerable.Range(0, PictureCount).Select(i =>
        {
            var back = pictures[$"back_{i}"];
            return it.AddImage("Found", back, Panels.Pixels(190 + 27 * i - back.Pivot.X, 266 - i % 2 * 5 - back.Pivot.Y, back.Width, back.Height));
        })];
        screen.keys = it.Add(new ScreenKeys(Texts.Back, screen.Finish) { Enabled = true });
        it.Add(screen);
    });

    protected override void Wake()
    {
        messageView.Text = LocalizationManager.GetText(textId);
        startTime = Time.RealNow;
        start = creditsGroup.Offset.Y;
        creditsHeight = creditsGroup.Height + 200;
        GlobalInputManager.SetActiveCursor(CursorType.UI);
        GamePlayStateManager.Inst?.DisableInput(); // a click must not fire the hero's gun
        SoundManager.Instance?.StartMusic(music);
    }

    protected override void Frame()
    {
        float currentTime = (float)(Time.RealNow - startTime);
        foreach (var it in musicians)
        {
            it.image.isShown = currentTime >= it.showTime && currentTime < it.hideTime;
            it.image.Play(currentTime >= it.startPlayTime && currentTime < it.idleTime ? it.play : "Idle");
        }
        for (int i = 0; i < found.Length; i++) found[i].Tint = Colour.White with { A = Math.Clamp(currentTime - FirstPicture - i * NextPicture, 0, 1) };
        if (currentTime < waitBeforeScroll) return;
        creditsGroup.Offset = new(0, start + (currentTime - waitBeforeScroll) * scrollSpeed);
        if (creditsGroup.Offset.Y > creditsHeight) Finish();
    }

    void Finish()
    {
        if (isFinished) return;
        isFinished = true;
        keys.Enabled = false;
        TypeMixerContainer.Instance?.FadeOutVolume(0.44f);
        string next = GameplayUIManager.Inst == null ? SceneLoader.MainMenu : SceneLoader.Outro; // after a finished story, the last scene follows
        UIFade.Instance!.FadeIn(Colour.Black, () => SceneLoader.LoadScene(next), UIFade.TransitionTime);
    }
}
