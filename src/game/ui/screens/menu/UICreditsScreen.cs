using LanternsBelow.Localization;

namespace LanternsBelow;

/// <summary>Who was missing, and who looked. The words go up the wall while a small company plays under the lamp.</summary>
public sealed class UICreditsScreen : Component
{
    /// <summary>When somebody comes, plays, rests and goes; in seconds since the beginning.</summary>
    public sealed record MusicianProperty(float showTime, float startPlayTime, float idleTime, float hideTime, Musician image);

    public Rect creditsGroup = null!;
    public Label messageView = null!;
    public int textId = 720;
    public float scrollSpeed = 40, waitBeforeScroll = 1.5f;
    public List<MusicianProperty> musicians = [];
    public AudioClip music = null!;
    public DesciptionKey chooseEscape = new(ActionDescriptionInputType.Back, 7);

    float creditsHeight, start;
    double startTime;
    bool isFinished;

    static InterfaceActionsKeys Keys => GlobalInputManager.interfaceActions;

    public static readonly Template Template = new("UI/CreditsScreen", it =>
    {
        it.Add(new Canvas { Order = CanvasOrder.Occasion });
        it.AddImage("Landing", Sheet.Load("interface/front").Sprites["landing"], Rect.Fill());
        var wall = it.AddElement("Wall", Panels.Pixels(200, 0, 260, 166));
        wall.Add<Viewport>();
        var group = wall.AddElement("Credits", new() { AnchorMin = new(0, 1), AnchorMax = Vector2.One, Pivot = new(0, 1), Offset = new(0, -200), FitsHeight = true });
        group.Add(new Column { Spacing = 72 });
        group.AddTitle(21, new() { AnchorMin = new(0, 1), AnchorMax = Vector2.One, Pivot = new(0, 1), Size = new(0, 48) });
        var screen = new UICreditsScreen { creditsGroup = group.Get<Rect>()!, messageView = group.AddParagraph(""), music = AudioClip.Load("music/menu_theme") };
        Musician Add(string who, string play, float x, float y) => Musician.Build(it, who, play, x, y);
        screen.musicians =
        [
            new(1, 4, 46, 60, Add("piper", "IdleSpecial", 66, 168)), new(6, 9, 44, 60, Add("cassilda", "Cast", 124, 169)), new(12, 14, 42, 60, Add("yellowking", "Talk", 96, 179)),
            new(26, 29, 90, 95, Add("tilly", "IdleSpecial", 170, 184)),
        ];
        it.Add(screen);
    });

    protected override void Wake()
    {
        messageView.Text = LocalizationManager.GetText(textId);
        (startTime, start) = (Time.RealNow, creditsGroup.Offset.Y);
        creditsHeight = creditsGroup.Height + 200;
        Keys.OnBack += Finish;
        UIDescriptionInputPanel.instance?.ShowDescriptionsKey(chooseEscape);
        SoundManager.Instance?.StartMusic(music);
    }

    protected override void Destroyed() => Unscribe();

    protected override void Frame()
    {
        float currentTime = (float)(Time.RealNow - startTime);
        foreach (var it in musicians)
            it.image.Show(currentTime >= it.showTime && currentTime < it.hideTime, currentTime >= it.startPlayTime && currentTime < it.idleTime);
        if (currentTime < waitBeforeScroll) return;
        creditsGroup.Offset = new(0, start + (currentTime - waitBeforeScroll) * scrollSpeed);
        if (creditsGroup.Offset.Y > creditsHeight) Finish();
    }

    void Finish()
    {
        if (isFinished) return;
        isFinished = true;
        Unscribe();
        TypeMixerContainer.Instance?.FadeOutVolume(0.44f);
        UIFade.Instance!.FadeIn(Colour.Black, SceneLoader.LoadMainMenu, UIFade.TransitionTime);
    }

    void Unscribe()
    {
        UIDescriptionInputPanel.instance?.HideDescriptions(chooseEscape);
        Keys.OnBack -= Finish;
    }
}

/// <summary>Somebody from below, on a screen.</summary>
public sealed class Musician : Component
{
    const float FadeSeconds = 2;

    Clip idle = null!, play = null!;
    Image image = null!, shadow = null!;
    float seen;
    bool isShown, isPlaying;

    /// <param name="x">of the feet, in pixels from the upper left corner</param>
    public static Musician Build(SceneObject it, string who, string play, float x, float y)
    {
        var clips = Sheet.Load("creatures/" + who).Clips;
        var place = it.AddElement(who, Panels.Pixels(x, y, 0, 0));
        return place.Add(new Musician
        {
            idle = clips["Idle"], play = clips[play],
            shadow = place.AddImage("Shadow", Sheet.Load("interface/front").Sprites["shadow"], Panels.Pixels(-16, -4, 32, 8)), image = place.AddImage("Figure", null, new() { AnchorMin = new(0, 1), AnchorMax = new(0, 1), Pivot = new(0, 1) }),
        });
    }

    public void Show(bool isShown, bool isPlaying) => (this.isShown, this.isPlaying) = (isShown, isPlaying);

    protected override void Frame()
    {
        seen = Math.Clamp(seen + (isShown ? 1 : -1) * Time.Step / FadeSeconds, 0, 1);
        image.Tint = shadow.Tint = Colour.White with { A = seen };
        var clip = isPlaying ? play : idle;
        var frames = clip.Frames[-1];
        var sprite = frames[(int)(Time.RealNow * clip.FramesPerSecond) % frames.Length];
        image.Sprite = sprite;
        image.Rect.Size = new Vector2(sprite.Width, sprite.Height) * Canvas.Pixel;
        image.Rect.Offset = new Vector2(-sprite.Pivot.X, sprite.Pivot.Y) * Canvas.Pixel;
    }
}
